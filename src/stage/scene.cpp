/*
 * Keeps the instances of one room: a single vector owns them, and a list for each kind, base kinds
 * included, points at them. Removal takes two stages: markGone lowers the counts at once, and
 * sweep later drops the pointers and frees the instances. Those who stay move to another scene
 * through takeThoseWhoStay and adopt, which rebuilds the lists.
 */
#include "stage/scene.h"

#include "stage/room.h"

#include <algorithm>

Scene::Scene(const Room& room)
    : room(&room), width(room.width), height(room.height), persistent(room.persistent), backdrop(room.backdrop),
      lists(KindInfo::all().size())
{}

void Scene::add(std::unique_ptr<Instance> instance)
{
  instance->scene = this;
  for (const KindInfo* kind = instance->info; kind; kind = kind->base) {
    lists[size_t(kind->number)].members.push_back(instance.get());
    lists[size_t(kind->number)].alive++;
  }
  instances.push_back(std::move(instance));
}

void Scene::markGone(Instance& instance)
{
  anyGone = true;
  for (const KindInfo* kind = instance.info; kind; kind = kind->base) lists[size_t(kind->number)].alive--;
}

void Scene::sweep()
{
  if (!std::exchange(anyGone, false)) return;
  // The lists come first: their test reads the instances, which the last erase frees.
  for (List& list : lists)
    if (list.members.size() != size_t(list.alive))
      std::erase_if(list.members, [](const Instance* i) { return i->isGone(); });
  std::erase_if(instances, [](const auto& i) { return i->isGone(); });
}

std::vector<std::unique_ptr<Instance>> Scene::takeThoseWhoStay()
{
  std::vector<std::unique_ptr<Instance>> staying;
  // Needs a sweep before it, since adopt counts whatever is left here as alive.
  for (auto& instance : instances)
    if (instance->stays && !instance->isGone()) staying.push_back(std::move(instance));
  std::erase(instances, nullptr);
  adopt({});
  return staying;
}

void Scene::adopt(std::vector<std::unique_ptr<Instance>> newcomers)
{
  auto everybody = std::exchange(instances, {});
  std::ranges::move(newcomers, std::back_inserter(everybody));
  // Puts the mix of two rooms back in order of age, which oldest relies on.
  std::ranges::sort(everybody, {}, [](const auto& i) { return i->serial; });
  for (List& list : lists) list = {};
  for (auto& instance : everybody) add(std::move(instance));
}
