// Draws whole places, larger than any view: build/atlas FOLDER [ROOM...]
#include "player.h"
#include "stage/painter.h"
#include "world/map.h"

#include <chrono>
#include <filesystem>
#include <iostream>

namespace {

Image overview(const Room& room)
{
  Player player(room);
  Scene& scene = stage->scene();
  Image all(int(scene.width), int(scene.height));
  std::vector<const Instance*> shown;
  for (const auto& instance : scene.everyone())
    if (instance->visible && !instance->pinned) shown.push_back(instance.get());
  std::ranges::stable_sort(shown, std::ranges::greater(), &Instance::depth);
  scene.view = {};
  Painter painter(all, 0, 0);
  for (const Instance* instance : shown) instance->onDraw(painter);
  return all;
}

}

int main(int count, char** arguments)
{
  if (count < 2) return std::cerr << "atlas FOLDER [ROOM...]\n", 1;
  std::filesystem::create_directories(arguments[1]);
  std::vector<std::string> wanted(arguments + 2, arguments + count);
  for (const MapRow& map : maps()) {
    if (!wanted.empty() && std::ranges::find(wanted, map.room->name) == wanted.end()) continue;
    auto start = std::chrono::steady_clock::now();
    Image image = overview(*map.room);
    std::chrono::duration<double, std::milli> time = std::chrono::steady_clock::now() - start;
    std::cout << map.room->name << ", " << int(time.count()) << " ms\n";
    if (!image.savePng(std::string(arguments[1]) + "/" + map.room->name + ".png")) return 1;
  }
}
