// A weak handle to an instance; it turns empty in the moment when that instance is removed. Use it for every
// instance that is remembered beyond the running handler:
//
//     Ref<obj_Ball> Target;
//     if (Target) Target->hspeed = 0;
//
// An instance of a frozen room is not gone: its handles stay good, and its fields can be written.
#pragma once
#include <cassert>
#include <utility>

struct Instance;

class AnyRef {
public:
  AnyRef() = default;
  explicit AnyRef(Instance*);
  AnyRef(const AnyRef& other) : life(other.life)
  {
    if (life) life->holders++;
  }
  AnyRef& operator=(AnyRef other)
  {
    std::swap(life, other.life);
    return *this;
  }
  ~AnyRef()
  {
    if (life && --life->holders == 0) delete life;
  }

  explicit operator bool() const { return life && life->instance; }
  bool isLost() const { return life && !life->instance; } // it led to somebody who has gone
  Instance* instance() const { return life ? life->instance : nullptr; }
  bool operator==(const AnyRef& other) const { return instance() == other.instance(); }

private:
  friend struct Instance;
  struct Life {
    Instance* instance;
    int holders;
  };
  Life* life = nullptr;
};

template <class K> class Ref : public AnyRef {
public:
  Ref() = default;
  Ref(K* instance) : AnyRef(instance) {}
  Ref(K& instance) : AnyRef(&instance) {}

  K* get() const { return static_cast<K*>(instance()); }
  K* operator->() const
  {
    assert(get() && "an empty handle was used");
    return get();
  }
  K& operator*() const { return *operator->(); }
};
