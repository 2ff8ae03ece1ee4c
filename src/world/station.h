// Where trolleys stop. Whoever taps one of them speaks with its keeper.
#pragma once
#include "story/life.h"
#include "world/map.h"

struct obj_Track_Guardian : Kind<obj_Track_Guardian, story::Actor> {};

struct obj_Station : Kind<obj_Station> {
  void onCreate() override { depth = stage->scene().height - y; }
  void leadTo(const MapRow& destination);
  void leadEverywhere(); // to all places of the island

  void onPress(Pointer) override;
  void onRelease(Pointer) override;

private:
  Ref<story::Actor> keeper;
  std::optional<Pointer> pressed;
};
