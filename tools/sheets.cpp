// Contact sheets of everything that is drawn, to look at after work on the drawers:
//
//     build/sheets DIR
//
// writes creatures, actions, icons and all other pictures that have a name, and each room as it looks on entry.
#include "art/creatures.h"
#include "player.h"
#include "stage/font.h"

#include <filesystem>
#include <iostream>

namespace {

// Pictures with their names below, row after row; a full page is written and the next one begun.
class Sheet {
public:
  Sheet(std::string folder, std::string name) : start(std::move(folder) + "/" + std::move(name)) {}
  ~Sheet() { turnPage(); }

  void add(const Image& picture, const std::string& label)
  {
    int wide = std::max(picture.width, textFont.width(label)) + gap, high = picture.height + labelHeight + gap;
    if (x > 0 && x + wide > width) startRow();
    if (y > 0 && y + high > height) turnPage();
    page.draw(picture, x + gap / 2, y + gap / 2);
    textFont.draw(page, x + gap / 2, y + gap / 2 + picture.height + 2, label, white, white);
    x += wide;
    rowHeight = std::max(rowHeight, high);
    isEmpty = false;
  }
  void startRow()
  {
    x = 0;
    y += std::exchange(rowHeight, 0);
  }

private:
  static constexpr int width = 1400, height = 1400, gap = 8, labelHeight = 12;

  void turnPage()
  {
    if (std::exchange(isEmpty, true)) return;
    std::string path = start + (++pages > 1 ? "-" + std::to_string(pages) : "") + ".png";
    if (!page.savePng(path)) std::cerr << "Could not write " << path << "\n";
    page = Image(width, height, rgb(0x4a6a80));
    x = y = rowHeight = 0;
  }

  std::string start;
  Image page{width, height, rgb(0x4a6a80)};
  int x = 0, y = 0, rowHeight = 0, pages = 0;
  bool isEmpty = true;
};

void drawCreatures(const std::string& folder)
{
  Sheet sheet(folder, "creatures");
  for (const Species& species : allSpecies())
    sheet.add(creaturePicture(species.id, "idle").picture(0).image, pictureName(species, "idle").substr(1));
}

void drawActions(const std::string& folder)
{
  Sheet sheet(folder, "actions");
  for (Id species : {Id(3), Id(55), Id(99), Id(197), Id(337), Id(624), Id(740)})
    for (const char* action : {"idle", "walk", "jump", "atk01", "atk02", "atk03", "atkSP", "hurt", "lose", "sleep"}) {
      std::string name = pictureName(*findSpecies(species), action);
      if (!isCreaturePicture(name)) continue;
      const Sprite& sprite = creaturePicture(name);
      sheet.startRow();
      for (int frame = 0; frame < sprite.frames; frame++)
        sheet.add(sprite.picture(frame).image, frame ? std::to_string(frame) : name);
    }
}

// Icons, portraits, buttons and whatever else has a name; families of many frames get sheets of their own.
void drawNamed(const std::string& folder)
{
  Sheet others(folder, "pictures");
  for (const Sprite* sprite : Sprite::all()) {
    std::optional<Sheet> own;
    if (sprite->frames > 60) own.emplace(folder, sprite->name);
    for (int frame = 0; frame < sprite->frames; frame++) {
      const Image& picture = sprite->picture(frame).image;
      std::string number = std::to_string(frame);
      if (picture.width > 0) (own ? *own : others).add(picture, own || frame ? number : sprite->name);
    }
  }
}

void drawRooms(const std::string& folder)
{
  std::filesystem::create_directories(folder);
  for (const Room* room : Room::all()) {
    Player player{*room};
    player.wait(45); // until everybody has settled
    if (!player.picture(folder + "/" + room->name + ".png")) std::cerr << "Could not write " << room->name << "\n";
  }
}

}

int main(int count, char** arguments)
try {
  if (count != 2) throw std::runtime_error("into which folder?");
  std::string folder = arguments[1];
  drawRooms(folder + "/rooms");
  drawCreatures(folder);
  drawActions(folder);
  drawNamed(folder);
} catch (const std::exception& error) {
  std::cerr << "sheets: " << error.what() << "\n";
  return 1;
}
