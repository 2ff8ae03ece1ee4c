// Where trolleys stop. Whoever taps one of them speaks with its keeper.
#pragma once
#include "art/props/station.h"
#include "world/map.h"
#include "world/wild_taps.h"

struct obj_Station : Kind<obj_Station, obj_Landmark> {
  const MapRow* destination = nullptr; // none: all places
  AnyRef keeper; // the story sends one

  void onCreate() override { depth = stage->scene().height - y + art::platformDepth; } // things may stand on it
  void leadTo(const MapRow& destination);
  void leadEverywhere(); // to all places of the island

  void onPressAnywhere(Pointer) override;
  std::string_view prompt() const override { return keeper ? "" : "Travel"; } // its keeper is used instead
  void use() override;
};
