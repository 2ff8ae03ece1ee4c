// Something that is the Keplar's already but still lies in a room, shown or waiting: the data of a caught creature, a
// trap that has not sprung. Rooms are not saved, so a save holds it as if it had been picked up.
#pragma once
#include "state/save.h"

#include <memory>

class Unclaimed {
public:
  Unclaimed();
  Unclaimed(const Unclaimed&) = delete;
  virtual ~Unclaimed();

  static std::unique_ptr<Save> addedTo(const Save&); // a copy; the running game stays as it is

protected:
  virtual void claim() const = 0; // changes nothing but `save`

private:
  const Save* owner = &*save;
  Unclaimed* next;
};
