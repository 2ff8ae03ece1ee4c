// Where trolleys stop. Whoever taps one of them speaks with its keeper.
#pragma once
#include "stage/queries.h"
#include "world/map.h"

#include <optional>

struct obj_Station : Kind<obj_Station> {
  const MapRow* destination = nullptr; // none: all places
  AnyRef keeper; // the story sends one

  void onCreate() override { depth = stage->scene().height - y; }
  void leadTo(const MapRow& destination);
  void leadEverywhere(); // to all places of the island

  void onPress(Pointer) override;
  void onRelease(Pointer) override;

private:
  std::optional<Pointer> pressed;
};
