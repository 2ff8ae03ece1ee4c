/*
 * Keeps the measurements of the skeletons in one constant table and hands them out by skeleton and
 * growth stage. An entry joins a plan to one or more rows of proportions; planOf reads the plan,
 * and proportionsOf picks a row and returns it as a copy. Skeletons may share a plan and differ
 * only in their numbers, as Upright, Person and Robot do. The table is filled while the program
 * starts, so static initialisers in other source files must not rely on it.
 */
#include "art/creature/choices.h"

#include <map>
#include <vector>

// clang-format off
namespace art {
using enum Growth;
namespace {

// A row is read by position, twelve numbers in the order of the column heads above the table. A
// number left out in the middle shifts all that follow, and the compiler accepts it.
struct SkeletonRows {
  Plan plan;
  // Must hold at least one row, because the clamp in proportionsOf needs a last one to fall back
  // on.
  std::vector<Proportions> stages; // from rookie on; the last one also serves the later stages
};

// The columns are those of Proportions:
//  head  torso  hips  chest  leg    thick  arm   thick  neck  thick  angle  tail
const std::map<Skeleton, SkeletonRows> skeletons = {
  {Skeleton::Upright, {Plan::Upright, {
    {6.6, 4.4, 4.5, 3.9,  6.8, 2.2,  6.6, 1.5,  0.8, 2.4,  0.25, 12.8},
    {5.6, 6.4, 4.7, 4.7,  9.6, 2.5,  8.8, 1.9,  1.4, 2.5,  0.25, 15.6},
    {4.7, 7.4, 4.3, 5.1, 11.6, 2.5, 10.4, 2.0,  1.4, 2.3,  0.25, 17.6},
    {4.1, 8.2, 4.1, 5.4, 13.2, 2.6, 12.0, 2.1,  1.3, 2.2,  0.25, 19.2}}}},
  {Skeleton::Person, {Plan::Upright, {
    {6.6, 4.4, 3.5, 3.5,  7.3, 1.63,  6.6, 1.17, 0.8, 1.44, 0.08, 12.8},
    {5.5, 6.4, 2.9, 3.3, 10.4, 1.85,  8.8, 1.48, 1.4, 1.50, 0.08, 15.6},
    {4.6, 7.4, 2.6, 3.6, 12.5, 1.85, 10.4, 1.56, 1.4, 1.38, 0.08, 17.6},
    {4.0, 8.2, 2.5, 3.8, 14.3, 1.92, 12.0, 1.64, 1.3, 1.32, 0.08, 19.2}}}},
  {Skeleton::Robot, {Plan::Upright, {
    {6.0, 4.6, 3.6, 4.3,  7.0, 2.1,  6.8, 1.7,  0.6, 1.8,  0.1, 12.8},
    {5.5, 6.4, 3.8, 5.2, 10.0, 2.5,  9.0, 2.1,  0.9, 1.8,  0.1, 15.6},
    {4.8, 7.4, 3.9, 5.8, 12.0, 2.7, 10.6, 2.3,  0.9, 1.8,  0.1, 17.6},
    {4.4, 8.2, 4.1, 6.3, 13.6, 2.9, 12.2, 2.5,  0.9, 1.8,  0.1, 19.2}}}},
  {Skeleton::FourLegged, {Plan::FourLegged, {
    {6.2,  7.0, 3.9, 4.0,  5.6, 1.6, 0, 0,  1.0, 2.3,  0.7,  9},
    {5.0,  9.5, 4.1, 4.7,  8.2, 1.8, 0, 0,  2.4, 2.5,  0.7, 12},
    {4.5, 11.0, 4.5, 5.3,  9.6, 2.0, 0, 0,  3.0, 2.6,  0.7, 14},
    {4.1, 12.0, 4.7, 5.8, 10.8, 2.2, 0, 0,  3.4, 2.7,  0.7, 16}}}},
  {Skeleton::Serpent, {Plan::Serpent, {
    {6.0, 14, 3.2, 3.9,  6.8, 2.2, 0,    0,  0, 0,  0, 11},
    {4.8, 19, 3.6, 4.7,  9.6, 2.5, 5, 1.2,  0, 0,  0, 15},
    {4.6, 24, 4.0, 5.1, 11.6, 2.5, 6, 1.4,  0, 0,  0, 18}}}},
  {Skeleton::Bird, {Plan::Bird, {
    {5.8,  4.0, 5.0, 3.9, 4.5, 1.1, 0, 1.6,  0.5, 2.4,  0.35,  7},
    {4.4,  5.5, 5.0, 4.6, 6.5, 1.3, 0, 1.6,  2.0, 2.4,  0.35, 11},
    {4.75, 5.9, 5.4, 5.0, 7.0, 1.3, 0, 1.6,  2.0, 2.4,  0.35, 12}}}},
  {Skeleton::Insect, {Plan::Insect, {
    {5.0, 7.5,  5.0, 4.0, 6.0, 1, 0, 1.3,  0, 0,  0, 13},
    {4.2, 8.25, 5.5, 4.4, 6.6, 1, 0, 1.3,  0, 0,  0, 13}}}},
  {Skeleton::Caterpillar, {Plan::Caterpillar, {{5.6, 14, 3.6, 4, 6, 1, 0, 0,  3.2, 0,  0, 4}}}},
  {Skeleton::Fish, {Plan::Fish, {
    {6, 5, 7.0, 4, 3, 0, 0, 0,  0, 0,  0, 10},
    {6, 5, 7.7, 4, 3, 0, 0, 0,  0, 0,  0, 11},
    {6, 5, 8.4, 4, 3, 0, 0, 0,  0, 0,  0, 12}}}},
  {Skeleton::Crab, {Plan::Crab, {{4, 5, 7, 4, 7, 1.2, 9, 1.7,  0, 0,  0, 13}}}},
  {Skeleton::Tentacled, {Plan::Tentacled, {{7, 5, 4.6, 4, 9, 1.7, 0, 1.4,  0, 0,  0, 13}}}},
  {Skeleton::Robe, {Plan::Robed, {
    {6.0,  7, 4.6, 3.2, 4, 0, 5.5, 1.2,  0.0, 0,  0, 13},
    {4.8, 11, 5.4, 4.0, 6, 0, 8.0, 1.4,  2.5, 0,  0, 13},
    {4.2, 14, 6.0, 3.8, 7, 0, 9.5, 1.4,  2.5, 0,  0, 13}}}},
  {Skeleton::Tree, {Plan::Tree, {{5.5, 12, 5, 4, 5, 2, 8, 1.6,  0, 0,  0, 13}}}},
  {Skeleton::Orb, {Plan::Orb, {{7, 5, 4.6, 4, 6, 0, 7, 1.4,  0, 0,  0, 13}}}},
  {Skeleton::Tank, {Plan::Tank, {
    {4, 5, 7, 4, 9, 2.5, 0, 1.7,  0.4, 0,  0, 13},
    {4, 5, 7, 4, 9, 2.5, 8, 1.7,  0.4, 0,  0, 13}}}},
  {Skeleton::Newborn, {Plan::Ball, {{8.5, 5, 3.6, 4, 0.7, 1.6, 0, 1.3,  0.0, 0,  0, 8}}}},
  {Skeleton::Toddler, {Plan::Ball, {{8.2, 5, 3.6, 5, 1.2, 1.8, 3, 1.4,  6.2, 0,  0, 10}}}},
};

}

// A skeleton without an entry makes at() throw std::out_of_range.
Plan planOf(Skeleton skeleton) { return skeletons.at(skeleton).plan; }

Proportions proportionsOf(Skeleton skeleton, Growth stage)
{
  const std::vector<Proportions>& stages = skeletons.at(skeleton).stages;
  // The distance from Rookie is the index of the row. Stages before Rookie come out negative and
  // get row 0. Bird has three rows, so a stage three steps past Rookie asks for row 3 and gets row
  // 2.
  return stages[std::clamp(int(stage) - int(Rookie), 0, int(stages.size()) - 1)];
}

}
