// Rooms, sprites and sounds are objects with a name. A header declares them and one file defines each:
//
//     extern const Sprite spr_Ball;
//     const Sprite spr_Ball = define<spr_Ball>({.size = {14, 14}, .paint = paintBall});
//
// A misspelt name does not compile, a missing definition does not link, and the tests see it when both names of a
// definition differ. Fields hold them as SpriteRef, SoundRef and RoomRef, where `none` is an invisible sprite, a silent
// sound or no room. Things that come in families, such as the cries of all creatures, are made without a variable:
// Sprite(name, row). Whoever makes them keeps them to the end.
#pragma once
#include <deque>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

template <class T> class Asset {
public:
  const std::string name;

  static const std::vector<const T*>& all() { return list(); } // those made by define
  static const T* find(std::string_view name) // for names out of files; empty when there is none
  {
    for (const T* asset : list())
      if (asset->name == name) return asset;
    return nullptr;
  }
  Asset(const Asset&) = delete;

  // For families that are listed in tables: found by name like the others, and kept to the end.
  template <class Row> static const T& keep(std::string name, Row row)
  {
    static std::deque<T> kept;
    const T& asset = kept.emplace_back(std::move(name), std::move(row));
    list().push_back(&asset);
    return asset;
  }

protected:
  explicit Asset(std::string name) : name(std::move(name)) {}
  Asset(std::string_view name, const T* self) : name(name) { list().push_back(self); }

private:
  static std::vector<const T*>& list()
  {
    static std::vector<const T*> assets;
    return assets;
  }
};

// The name of a variable, as the compiler writes it.
template <const auto& Thing> constexpr std::string_view nameOf()
{
  std::string_view text = __PRETTY_FUNCTION__; // ... [with const auto& Thing = spr_Ball; ...]
  text.remove_prefix(text.find("Thing = ") + 8);
  text = text.substr(0, text.find_first_of(";]"));
  return text.substr(text.rfind(':') + 1);
}

template <const auto& Thing, class T = std::remove_cvref_t<decltype(Thing)>> T define(typename T::Row row)
{
  return T(nameOf<Thing>(), &Thing, std::move(row));
}

struct None {};
constexpr None none;

template <class T> class AssetRef {
public:
  AssetRef(None = {}) {}
  AssetRef(const T& asset) : asset(&asset) {}
  AssetRef(const T&&) = delete;

  const T& operator*() const { return asset ? *asset : T::nothing(); }
  const T* operator->() const { return &**this; }
  explicit operator bool() const { return asset; }
  bool operator==(const AssetRef&) const = default;

private:
  const T* asset = nullptr;
};
