#include "encyclopedia/entries.h"

#include "art/creature/design.h"
#include "art/creatures.h"
#include "battle/abilities/catalogue.h"

#include <algorithm>

namespace {

struct Profile {
  int species;
  std::string_view text;
};
// A profile tells nothing that the picture, the moves or the evolutions belie.
constexpr Profile profiles[] = {
#include "encyclopedia/profiles_001.inc"
#include "encyclopedia/profiles_200.inc"
#include "encyclopedia/profiles_400.inc"
#include "encyclopedia/profiles_700.inc"
};
static_assert(std::ranges::is_sorted(profiles, std::ranges::less_equal(), &Profile::species),
              "profiles stand in the order of the species' numbers, each number once");

// clang-format off
constexpr TechniqueWords techniques[] = { // in the order of Technique
    {},
    {"Melee", "Regular physical attack.#> Deals ''Attack'' damage.#> Uses Melee status condition mods."},
    {"Ranged", "Regular projectile attack.#> Deals ''Sp.Attack'' damage.#> Uses Ranged status condition mods."},
    {"Pulverizer", "Middle ranged attack.#> Fairly split damage.#> Deals ''Sp.Attack'' damage.#"
     "> Uses Ranged status condition mods."},
    {"Surge", "Short ranged attack.#> Deals ''Sp.Attack'' damage.#> Deals residual damage.#"
     "> Uses Melee status condition mods."},
    {"Bomb", "Special projectile attack.#> Explodes in a Surge Attack in contact with the ground.#"
     "> Deals ''Sp.Attack'' damage.#> Uses Melee status condition mods."},
    {"Multishot", "Shoots multiple projectiles.#> Split damage.#> Deals ''Sp.Attack'' damage.#"
     "> Uses Ranged status condition mods."},
    {"Combo", "Multiple physical attacks.#> Split damage.#> Deals ''Attack'' damage.#"
     "> Uses Melee status condition mods."},
    {"Double Hit", "Regular physical attack.#Also shoots a projectile.#"
     "> Deals ''Attack'' and ''Sp.Attack'' damage.#> Uses Melee and Ranged status condition mods."},
    {"Furious Melee", "Melee and Surge attack.#> Deals ''Attack'' and ''Sp.Attack'' damage.#"
     "> Deals residual damage.#> Uses Melee status condition mods."},
    {"Blasting Melee", "Regular physical attack.#Also creates a simple blast.#"
     "> Deals ''Attack'' and ''Sp.Attack'' damage.#> Uses Melee and Ranged status condition mods."},
    {"Ranged Bomb", "Explosive projectile attack.#> Explodes in a Surge Attack in contact with anything.#"
     "> Deals ''Sp.Attack'' damage.#> Uses Melee status condition mods."},
};
// clang-format on
static_assert(std::size(techniques) == size_t(Technique::RangedBomb) + 1);

struct Sitting {
  int species;
  std::string_view picture;
};
constexpr Sitting withoutPlainIdle[] = {{651, "d651_idle_R"}, {759, "d759_idle_walk_B"}};

}

std::string_view profileOf(Id species)
{
  auto row = std::ranges::lower_bound(profiles, species.whole(), {}, &Profile::species);
  return row != std::end(profiles) && row->species == species.whole() ? row->text : "";
}

std::string abilityTextOf(Id species)
{
  const battle::Ability* ability = battle::abilityOf(species);
  if (!ability) return "Has no special ability.";
  return "- " + std::string(ability->name) + " -##" + std::string(ability->text);
}

std::string creditsOf(Id species)
{
  return "*Painted by Zanthor itself#*Body plan: " + std::string(art::archetypeNameOf(*findSpecies(species)));
}

const Sprite& bookPictureOf(Id species)
{
  auto other = std::ranges::find(withoutPlainIdle, species.whole(), &Sitting::species);
  return other != std::end(withoutPlainIdle) ? creaturePicture(other->picture) : creaturePicture(species, "idle");
}

const TechniqueWords& wordsFor(Technique technique) { return techniques[size_t(technique)]; }
