// Creating and finding instances, from any handler or function.
#pragma once
#include "platform/current.h"
#include "stage/stage.h"

#include <limits>

// The create handler runs at once; set what differs right after it:
//     create<obj_Puff>(x, y).alpha = 0.5;
// From its create handler on the instance counts in all queries. Its first step is the next one.
template <class K> K& create(double x, double y)
{
  stage->setBirthplace(x, y);
  auto instance = std::make_unique<K>();
  K& kept = *instance;
  stage->add(std::move(instance), kindOf<K>());
  return kept;
}

// for (obj_Coco& coco : all<obj_Coco>()) ...
template <class K> class all {
public:
  all() : members(stage->scene().of(kindOf<K>())), size(members.size()) {}

  class Iterator {
  public:
    Iterator(const all& range, size_t at) : range(range), at(at) { skipGone(); }
    K& operator*() const { return static_cast<K&>(*range.members[at]); }
    Iterator& operator++()
    {
      at++;
      skipGone();
      return *this;
    }
    bool operator!=(const Iterator& other) const { return at != other.at; }

  private:
    void skipGone()
    {
      while (at < range.size && range.members[at]->isGone()) at++;
    }
    const all& range;
    size_t at;
  };
  Iterator begin() const { return {*this, 0}; }
  Iterator end() const { return {*this, size}; }

private:
  const std::vector<Instance*>& members;
  size_t size;
};

template <class K> int count() { return stage->scene().count(kindOf<K>()); }
template <class K> bool exists() { return count<K>() > 0; }

// The oldest one, or null.
template <class K> K* oldest()
{
  for (K& instance : all<K>()) return &instance;
  return nullptr;
}

// The one whose x and y lie nearest to the point, or null.
template <class K> K* nearest(double x, double y)
{
  K* found = nullptr;
  double least = std::numeric_limits<double>::infinity();
  for (K& instance : all<K>())
    if (double across = instance.x - x, down = instance.y - y, gap = across * across + down * down; gap < least)
      least = gap, found = &instance;
  return found;
}

// The one in front at that point, or null; the oldest of those at one depth.
template <class K> K* topmostAt(double x, double y)
{
  K* found = nullptr;
  for (K& instance : all<K>())
    if (instance.covers(x, y) && (!found || instance.depth < found->depth)) found = &instance;
  return found;
}

template <class K> K* Instance::touchingAt(double x, double y) const
{
  Box own = boxAt(x, y);
  for (K& other : all<K>())
    if (touchesFrom(own, x, y, other) && &other != this) return &other;
  return nullptr;
}

template <class K> double Instance::gapTo() const
{
  double least = std::numeric_limits<double>::infinity();
  for (K& other : all<K>())
    if (&other != this) least = std::min(least, gapTo(other));
  return least;
}

template <class K> K* Instance::blockedBy()
{
  K* other = touching<K>();
  if (other) x = xBefore, y = yBefore;
  return other;
}
