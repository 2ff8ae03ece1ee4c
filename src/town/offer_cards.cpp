#include "town/offer_cards.h"

#include "art/parts/stall.h"
#include "art/signs/signs.h"
#include "belongings/item_words.h"
#include "data/leaders.h"
#include "data/pictures/icons.h"
#include "stage/stage.h"
#include "state/save.h"
#include "town/expeditions.h"

using namespace art;

namespace {

constexpr int besideCell = 48;

void drawCentred(Image& view, const Image& picture, int x, int y)
{
  view.draw(picture, x - picture.width / 2, y - picture.height / 2);
}

void writeHeading(Image& view, art::Box card, std::string_view words)
{
  if (titleFont.width(words) <= card.width) writeTitle(view, card.x, card.y, words);
  else write(view, card.x, card.y + 3, fitted(words, card.width));
}

// What is wanted, and whether it is there.
void drawNeed(Image& view, art::Box row, const Image& icon, std::string_view name, std::string_view count, bool isMet,
              bool isCountPlain = false)
{
  Colour verdict = isMet ? metColour : notMetColour;
  int y = row.y + (row.height - 7) / 2, right = row.x + row.width;
  drawCentred(view, shelfSized(icon), row.x + 8, row.y + row.height / 2);
  write(view, row.x + 20, y, fitted(name, row.width - 37 - textFont.width(count)));
  write(view, right - 13, y, count, {isCountPlain ? white : verdict, Right});
  drawSign(view, right - signSize, y - 1, isMet ? "check" : "cross", verdict);
}

void drawMaterials(Image& view, art::Box row, const Offer& offer)
{
  bool isUpgrade = offer.trade == Trade::Building;
  for (auto [item, count] : offer.materials) {
    std::string amounts = std::to_string(save->Mitem[item]) + "/" + std::to_string(count);
    drawNeed(view, row, itemIcon(item), findItem(item)->name, isUpgrade ? "(" + amounts + ")" : amounts,
             save->Mitem[item] >= count, isUpgrade);
    row.y += row.height;
  }
}

// Only its shape, as long as a material is short.
void drawProduct(Image& view, art::Box card, const Offer& offer, int bob)
{
  bool isInReach = std::ranges::all_of(offer.materials, [](auto need) { return save->Mitem[need.item] >= need.count; });
  drawCell(view, {card.x, card.y + 18, 40, 40}, Cell::Marked);
  const Image& picture = pictureOf(offer);
  drawCentred(view, isInReach ? picture : silhouette(picture, mix(rim, black, 0.5)), card.x + 20, card.y + 39 - bob);
}

void drawItemCard(Image& view, art::Box card, const Offer& offer)
{
  const Item& item = *findItem(offer.number);
  int x = card.x + besideCell;
  write(view, x, card.y + 23, "Has: " + grouped(save->Mitem[item.id]));
  std::string price = grouped(offer.price) + " Bits";
  write(view, x, card.y + 35, offer.trade == Trade::Crafting ? "Fee: " + price : price + " each", {paleGold});
  if (offer.trade == Trade::Wandering) write(view, x, card.y + 47, std::to_string(offer.stock) + " left", asLabel);
  int y = writeParagraph(view, card.x, card.y + 65, card.width, item.description, asLabel) + 4;
  for (const std::string& effect : effectsOf(item)) y = writeParagraph(view, card.x, y, card.width, effect) + 1;
}

void drawSkillCard(Image& view, art::Box card, const Offer& offer)
{
  const LeaderSkill& skill = *findLeaderSkill(offer.number);
  writeParagraph(view, card.x + besideCell, card.y + 21, card.width - besideCell, skill.text);
  int donor = donorFor(skill.id);
  write(view, card.x, card.y + 68, "Drawn from the Leader", asLabel);
  drawNeed(view, {card.x, card.y + 79, card.width, 18}, speciesIcon(skill.species), findSpecies(skill.species)->name,
           donor ? "Lv " + std::to_string(save->slot[donor].level) : "", donor);
  writeParagraph(view, card.x, card.y + 103, card.width,
                 "It stays with you, as an ordinary " + std::string(findSpecies(skill.recipe.becomes)->name) + ".",
                 asLabel);
}

void drawUpgradeCard(Image& view, art::Box card, const Offer& offer)
{
  const BusinessRow& row = rowOf(Business(offer.number));
  writeHeading(view, card, row.title);
  write(view, card.x, card.y + 19, "Owner: " + std::string(row.owner), asLabel);
  drawStars(view, card.x + card.width - row.topLevel() * 10, card.y + 18, {levelOf(row.business), row.topLevel()});
  drawMaterials(view, {card.x, card.y + 34, card.width, 18}, offer);
}

// The new goods hop and are named, one after the other.
void drawNewGoods(Image& view, art::Box foot, const std::vector<int>& items)
{
  constexpr int stepsPerName = 45;
  size_t named = size_t(stage->steps() / stepsPerName) % items.size();
  write(view, foot.x, foot.y + 3, "New: ", asLabel);
  write(view, foot.x + textFont.width("New: "), foot.y + 3, findItem(items[named])->name);
  for (size_t i = 0; i < items.size(); i++)
    drawCentred(view, shelfSized(itemIcon(items[i])), foot.x + 10 + int(i) * 20, foot.y + 23 - 2 * (i == named));
}

void drawBetterTrip(Image& view, art::Box foot, ExpeditionKind kind)
{
  constexpr int minute = 30 * 60;
  auto minutes = [=](int above) { return std::to_string((durationOf(kind, above) + minute - 1) / minute); };
  write(view, foot.x, foot.y + 3, "More finds, back in " + minutes(1) + " minutes, not " + minutes(0));
  write(view, foot.x, foot.y + 17, "Fee: " + grouped(feeOf(kind, 1)) + " Bits, not " + grouped(feeOf(kind)), asLabel);
}

void drawGains(Image& view, art::Box foot, Business business)
{
  int level = levelOf(business) + 1;
  std::vector<int> items = itemsAddedAt(business, level);
  if (!items.empty()) return drawNewGoods(view, foot, items);
  using enum ExpeditionKind;
  for (ExpeditionKind kind : {Logging, Quarry, Diving, Loot})
    if (businessOf(kind) == business) return drawBetterTrip(view, foot, kind);
  write(view, foot.x, foot.y + 3, "What it brings", asLabel);
  auto skills = std::ranges::count(allLeaderSkills(), level, [](auto& skill) { return skill.recipe.stationLevel; });
  write(view, foot.x, foot.y + 17, std::to_string(skills) + " more leader skills to craft");
}

}

const Image& pictureOf(const Offer& offer)
{
  static const Image nothing;
  if (offer.isItem()) return itemIcon(offer.number);
  return offer.trade == Trade::Leaders ? speciesIcon(findLeaderSkill(offer.number)->species) : nothing;
}

void drawOfferRow(Image& view, art::Box row, const Offer& offer, State state)
{
  bool isGone = offer.state == Offer::Gone, isUpgrade = offer.trade == Trade::Building;
  bool isTicked = offer.state == Offer::Open && !offer.materials.empty() && !lackFor(offer, 1).what;
  std::string price = !isGone ? grouped(offer.price) : offer.isItem() ? "Sold out" : "Learned";
  if (isUpgrade) price = ""; // their titles take the whole row
  if (offer.state != Offer::Open) state = isGone ? State::Rest : State::Disabled;
  else if (state == State::Rest && !isUpgrade && offer.price > purseFor(offer.trade)) state = State::Disabled;
  drawListRow(view, row, shelfSized(pictureOf(offer)), offer.name, price, state);

  if (isGone && offer.isItem()) shade(view, row, colour(Grey, Shadow), 0.5);
  else if (isGone) shade(view, row, colour(Teal, Deep), 0.35);
  if (!isTicked) return;
  int x = row.x + row.width - (isUpgrade ? 12 : textFont.width(price) + 17);
  if (state == State::Selected) drawSign(view, x, row.y + 3, "check", colour(Green, Shadow), noShadow);
  else drawSign(view, x, row.y + 3, "check", paleGold, colour(Teal, Outline));
}

void drawOfferCard(Image& view, art::Box card, const Offer& offer, int bob)
{
  if (offer.trade == Trade::Building) return drawUpgradeCard(view, card, offer);
  writeHeading(view, card, offer.name);
  drawProduct(view, card, offer, bob);
  if (offer.isItem()) drawItemCard(view, card, offer);
  else drawSkillCard(view, card, offer);
}

void drawOfferFoot(Image& view, art::Box foot, const Offer& offer)
{
  if (offer.trade == Trade::Building) drawGains(view, foot, Business(offer.number));
  else drawMaterials(view, {foot.x, foot.y, foot.width, foot.height / 2}, offer);
}

void drawPrice(Image& view, int right, int y, Trade trade, long price, Colour colour)
{
  if (trade != Trade::Leaders) return drawAmount(view, right, y, grouped(price), colour);
  write(view, right, y, grouped(price), {colour, Right});
  drawCentred(view, shelfSized(itemIcon(leaderEssence)), right + 9, y + 3);
}
