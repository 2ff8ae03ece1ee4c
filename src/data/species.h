// Every kind of creature, one row each. The same row serves pets, wild creatures, opponents, recruits, hatchlings,
// evolutions and the encyclopedia. Names repeat: only the id identifies. Ids with a fraction are special forms.
#pragma once
#include "data/id.h"

#include <span>
#include <string>
#include <string_view>

enum class Growth { Baby1 = 1, Baby2, Rookie, Champion, Ultimate, Mega, Ultra, Leader, NoLevel, Armor };
enum class Family { None, Dragon, Beast, Insect, Holy, Bird, Aquatic, Machine, Dark, Plant, count };
enum class Attribute { None, Vaccine, Virus, Data, Unknown };
enum class Element { Fire, Ice, Earth, Light, PitchBlack, Steel, Thunder, Water, Wind, Wood, Neutral, count };

// clang-format off
enum class Technique {
  None, Melee, Ranged, Pulverizer, Surge, Bomb, Multishot, Combo, DoubleHit, FuriousMelee, BlastingMelee, RangedBomb
};
// clang-format on

// A stat is (base + individual value) * level + training. Spirit shortens the rest after a move.
struct BaseStats {
  int hp = 0, attack = 0, specialAttack = 0, defence = 0, specialDefence = 0, spirit = 0;

  bool operator==(const BaseStats&) const = default;
};

enum class Companion { None, Bird, Crystal };

// How it moves on the maps. Poses are parts of picture names; a form shows idle when it eats or, but for FormAngry, is
// angry.
struct WildLook {
  enum Pose {
    Walks,
    Glides, // walks in its idle picture, which is also its collision shape
    IdleShape, // only the collision shape is idle
    FormAngry, // a form with an angry picture of its own
    Sided, // separate pictures to the right and to the left
    Single // one picture for idle and walk; all end in _B
  };
  struct Pace { // frames a step; all else 0.4
    double eating = 0.2, happy = 0.2, angry = 0.2, hurt = 0.4, captured = 0.2;
  };

  bool met = true; // false: nobody meets it in the wild
  Pose pose = Walks;
  double speed = 2; // pixels a step
  Pace pace = {};
  double experienceBoost = 1;
  std::string_view absentFrom = {}; // a room that it leaves at once
};

// How it lives at home.
struct PetLook {
  struct Pace { // frames a step; 0 changes nothing
    double eat = 0, happy = 0, angry = 0, praised = 0, scolded = 0, play = 0, playFrames4To14 = 0;
  };

  double stars = 1; // where the knocked-out stars circle, in thirds of its width
  double walk = 3, run = 4; // pixels a step
  int sadSteps = 30;
  std::string_view play = "atk01"; // its pose at the ball
  int kickFrame = 4; // of that pose; the ball flies in this frame and the next
  int lastFrame = 0; // of the same; 0: the picture's last
  bool glides = false; // walks in its idle picture
  bool stamps = false; // heavy steps shake the room
  bool endsIdle = false; // shows its idle picture at the end of play
  bool hasCompanion = false;
  Pace pace = {};
};

struct Species {
  Id id;
  std::string_view name; // a variant carries its colour in brackets: "Tromvel (Black)"
  Growth stage = Growth::Rookie;
  Family family = Family::None;
  Attribute attribute = Attribute::None;
  Element element = Element::Neutral;
  int size = 3; // 1 giant, 2 large, 3 usual, 4 small
  Technique techniques[2] = {};
  BaseStats base = {};
  double might = 1; // its techniques count so much, as they land seldom or always; build/arena --balance tells
  int armour = -1; // super armour at the start of a battle; -1 none
  Companion companion = Companion::None; // fights at its side
  std::string_view pictures = {}; // "d657_*_M" with the pose for the star; "d657_*" if empty
  int voice = 0; // its cries, 1 to 81
  int animeVoice = 0; // other cries, while Save::AnimeVoice is on
  Family egg = Family::None; // whose eggs hatch it: plain ones a Baby1, reinforced ones a Baby2
  WildLook wild = {};
  PetLook pet = {};
  bool inBook = true; // has an entry in the encyclopedia
  Id usualForm = {}; // of those who keep this greater one from fight to fight, until they lose
};

std::span<const Species> allSpecies(); // by id
const Species* findSpecies(Id id); // a form without a row is its whole species; null when there is none
Id usualFormOf(Id species); // itself, for most

Species inSkin(const Species& species, int skin); // skin 1, and any that it doesn't have, is the species itself
bool hasSkin(Id species, int skin);
Species inBook(const Species& species); // as the encyclopedia has it: a few entries differ

std::string pictureName(const Species& species, std::string_view pose); // "d3_idle", to be shown by creaturePicture
