// What skill points buy: 39 skills on 44 nodes, in five pages of three rows. A skill acts wherever the game asks
// `knows` (state/skills.h).
#pragma once
#include "state/skills.h"

#include <span>
#include <string>

constexpr std::string_view skillPages[] = {"Hunting", "Care", "Out and about", "Spoils", "Dungeons"};

struct SkillNode {
  Skill ID;
  int Div; // its step, from 1; 0 for a skill without steps
  double stores; // the skill's rank from then on
  int Page, row, XX, YY; // rows count from 1
  std::string_view name, picture, text; // the picture in the words of art/items

  int price() const { return 3 * row; }
  bool isLearned() const { return rankOf(ID) >= stores; }
  std::string waitsFor() const; // what has to be learned first; empty for nothing
  std::string whyNot() const; // empty: it can be learned
  void learn() const;
};

std::span<const SkillNode> allSkillNodes();
bool isRowOpen(int page, int row); // by any learned node of the row above
