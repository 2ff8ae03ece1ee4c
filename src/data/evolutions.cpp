/*
 * Keeps the evolution, fusion and armour data in three compile-time tables and hands it out as
 * read-only views or as lists built from it. Evolution rows are grouped by source species and
 * sorted on it, a rule the build checks, because evolutionsOf finds a species' rows by binary
 * search. The armour table is read from end to end by holdersOf instead, and the fusion table is
 * passed out whole. namesOf uses none of the tables: it turns ids into one line of text through
 * findSpecies. The tables never change at run time, so reading them needs no set-up.
 */
#include "data/evolutions.h"

#include <algorithm>

namespace {
using Family::Dark, Family::Plant;
using Family::Dragon, Family::Beast, Family::Insect, Family::Holy, Family::Bird, Family::Aquatic, Family::Machine;
using enum Evolution::Care;

// clang-format off
constexpr Evolution table[] = {
    {.from = 1, .into = 2, .level = 2}, // Poulnev
    {.from = 1, .into = 277, .level = 3, .friendship = 10}, // Nekrobb
    {.from = 1, .into = 237, .level = 3, .care = Well}, // Stohytreth
    {.from = 2, .into = 3, .level = 5}, // Puljell
    {.from = 2, .into = 21, .level = 6, .points = {{Dragon, 4}}}, // Gixthar
    {.from = 2, .into = 592, .level = 7, .points = {{Dragon, 7}}, .wins = 15}, // Fytheth
    {.from = 2, .into = 4, .level = 9, .points = {{Dragon, 10}}, .wins = 20, .hidden = true}, // Puljell (Black)
    {.from = 3, .into = 5, .level = 18}, // Wikpux
    {.from = 3, .into = 62, .level = 21, .points = {{Dragon, 20}}}, // Thaisrina (Blue)
    {.from = 3, .into = 53, .level = 20, .points = {{Beast, 20}}}, // Tykmaisjis
    {.from = 3, .into = 35, .level = 25, .points = {{Dragon, 30}}, .friendship = 35}, // Nysrynjina
    {.from = 3, .into = 41, .level = 28, .points = {{Dragon, 45}, {Bird, 15}}, .friendship = 45, .hidden = true},
    {.from = 4, .into = 34, .level = 18}, // Wikpux (Blue)
    {.from = 4, .into = 63, .level = 22, .points = {{Dragon, 20}}}, // Thaisrina (Green)
    {.from = 4, .into = 247, .level = 22, .points = {{Beast, 20}}}, // Zylhux
    {.from = 4, .into = 253, .level = 24, .points = {{Dragon, 25}}, .wins = 40}, // Stakbax
    {.from = 4, .into = 255, .level = 28, .points = {{Dragon, 45}, {Bird, 15}}, .wins = 50, .hidden = true},
    {.from = 5, .into = 92, .level = 34}, // Lextez
    {.from = 5, .into = 85, .level = 38, .points = {{Dragon, 45}}}, // Rasthilpop
    {.from = 5, .into = 89, .level = 41, .points = {{Dragon, 50}}, .friendship = 50}, // Vaivpun
    {.from = 5, .into = 726, .level = 46, .points = {{Dragon, 75}}, .friendship = 60, .hidden = true}, // Sourez
    {.from = 6, .into = 39, .level = 18}, // Boukpop
    {.from = 6, .into = 478, .level = 20, .points = {{Machine, 20}}}, // Braedell
    {.from = 6, .into = 38, .level = 25, .points = {{Machine, 30}}, .care = Well}, // Thioplire
    {.from = 6, .into = 435, .level = 28, .points = {{Machine, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 7, .into = 573, .level = 18}, // Gankish
    {.from = 7, .into = 42, .level = 22, .points = {{Dragon, 20}}}, // Souzful
    {.from = 7, .into = 357, .level = 26, .points = {{Dragon, 35}}, .friendship = 35}, // Thebrok
    {.from = 7, .into = 249, .level = 28, .points = {{Dragon, 35}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 7, .into = 575, .level = 28, .points = {{Dragon, 45}}, .item = 140}, // Kasost
    {.from = 8, .into = 46, .level = 18}, // Shylpun
    {.from = 8, .into = 45, .level = 21, .points = {{Aquatic, 20}}}, // Lourkith
    {.from = 8, .into = 250, .level = 26, .points = {{Aquatic, 35}}, .friendship = 35}, // Trutrek
    {.from = 8, .into = 563, .level = 28, .points = {{Dragon, 35}, {Aquatic, 15}}, .care = Well, .hidden = true},
    {.from = 9, .into = 570, .level = 5}, // Muvgel
    {.from = 9, .into = 25, .level = 6, .points = {{Holy, 4}}}, // Muvgel
    {.from = 9, .into = 13, .level = 7, .points = {{Holy, 7}}, .care = Well}, // Dryrnek
    {.from = 9, .into = 15, .level = 9, .points = {{Holy, 10}}, .friendship = 20, .hidden = true}, // Quathek
    {.from = 10, .into = 20, .level = 5}, // Quithun
    {.from = 10, .into = 18, .level = 6, .points = {{Dark, 4}}}, // Wairzeth
    {.from = 10, .into = 571, .level = 7, .points = {{Dark, 7}}, .wins = 15}, // Leavburk
    {.from = 10, .into = 415, .level = 9, .points = {{Dark, 10}, {Aquatic, 4}}, .wins = 20, .hidden = true}, // Maelshux
    {.from = 11, .into = 14, .level = 5}, // Sheandell
    {.from = 11, .into = 13, .level = 6, .points = {{Holy, 4}}}, // Dryrnek
    {.from = 11, .into = 22, .level = 7, .points = {{Beast, 7}}, .care = Well}, // Thikjek
    {.from = 11, .into = 226, .level = 9, .points = {{Bird, 10}}, .friendship = 10, .wins = 10, .hidden = true},
    {.from = 12, .into = 27, .level = 5}, // Ruvwax
    {.from = 12, .into = 29, .level = 6, .points = {{Bird, 4}}}, // Brarfova
    {.from = 12, .into = 598, .level = 7, .points = {{Bird, 7}}, .care = Well}, // Nealrek
    {.from = 12, .into = 694, .level = 9, .points = {{Bird, 10}, {Machine, 4}}, .care = Well, .hidden = true},
    {.from = 13, .into = 656, .level = 18}, // Solnek
    {.from = 13, .into = 66, .level = 21, .points = {{Beast, 20}}}, // Lanfar
    {.from = 13, .into = 51, .level = 26, .points = {{Holy, 35}}, .friendship = 35}, // Krioxwina
    {.from = 13, .into = 754, .level = 28, .points = {{Dark, 35}, {Bird, 15}}, .care = Well, .hidden = true}, // Daepith
    {.from = 14, .into = 50, .level = 18}, // Jonire
    {.from = 14, .into = 66, .level = 21, .points = {{Beast, 20}}}, // Lanfar
    {.from = 14, .into = 742, .level = 25, .points = {{Beast, 30}}, .friendship = 35}, // Raendek
    {.from = 14, .into = 67, .level = 28, .points = {{Beast, 45}, {Dragon, 15}}, .friendship = 45, .hidden = true},
    {.from = 15, .into = 607, .level = 18}, // Jykshis
    {.from = 15, .into = 51, .level = 22, .points = {{Holy, 20}}}, // Krioxwina
    {.from = 15, .into = 55, .level = 25, .points = {{Holy, 30}}, .friendship = 35}, // Wodop
    {.from = 15, .into = 588, .level = 28, .points = {{Dark, 45}}, .wins = 50, .hidden = true}, // Thorzurk
    {.from = 16, .into = 419, .level = 18}, // Truwell
    {.from = 16, .into = 247, .level = 22, .points = {{Beast, 20}}}, // Zylhux
    {.from = 16, .into = 64, .level = 24, .points = {{Beast, 25}}, .care = Well}, // Staemux
    {.from = 16, .into = 661, .level = 28, .points = {{Beast, 35}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 17, .into = 47, .level = 18}, // Turthek
    {.from = 17, .into = 65, .level = 21, .points = {{Dark, 20}}}, // Haejazshar
    {.from = 17, .into = 754, .level = 24, .points = {{Dark, 25}}, .care = Well}, // Daepith
    {.from = 17, .into = 49, .level = 28, .points = {{Dark, 35}}, .wins = 50, .hidden = true}, // Saishurk
    {.from = 18, .into = 56, .level = 18}, // Triquel
    {.from = 18, .into = 755, .level = 22, .points = {{Machine, 20}}}, // Pexbun
    {.from = 18, .into = 65, .level = 25, .points = {{Dark, 30}}, .wins = 40}, // Haejazshar
    {.from = 18, .into = 588, .level = 28, .points = {{Dark, 45}}, .wins = 50, .hidden = true}, // Thorzurk
    {.from = 19, .into = 47, .level = 18}, // Turthek
    {.from = 19, .into = 753, .level = 20, .points = {{Dark, 20}}}, // Feagyx
    {.from = 19, .into = 49, .level = 24, .points = {{Dark, 25}}, .wins = 40}, // Saishurk
    {.from = 19, .into = 57, .level = 28, .points = {{Dark, 45}}, .care = Hungry, .hidden = true}, // Louzkith
    {.from = 20, .into = 65, .level = 18}, // Haejazshar
    {.from = 20, .into = 753, .level = 20, .points = {{Dark, 20}}}, // Feagyx
    {.from = 20, .into = 588, .level = 26, .points = {{Dark, 35}}, .wins = 40}, // Thorzurk
    {.from = 20, .into = 52, .level = 28, .points = {{Dark, 45}}, .care = Well, .hidden = true}, // Jurquyx
    {.from = 21, .into = 32, .level = 18}, // Gonbix
    {.from = 21, .into = 36, .level = 21, .points = {{Dragon, 20}}}, // Paizeth
    {.from = 21, .into = 733, .level = 25, .points = {{Dragon, 30}}, .care = Well}, // Stakbax (Orange)
    {.from = 21, .into = 723, .level = 28, .points = {{Dragon, 35}, {Insect, 15}}, .care = Well, .hidden = true},
    {.from = 22, .into = 64, .level = 18}, // Staemux
    {.from = 22, .into = 50, .level = 21, .points = {{Beast, 20}}}, // Jonire
    {.from = 22, .into = 420, .level = 26, .points = {{Beast, 35}}, .wins = 40}, // Mikek
    {.from = 22, .into = 635, .level = 28, .points = {{Beast, 40}}, .item = 149}, // Nozshyx
    {.from = 23, .into = 664, .level = 18}, // Kazwell
    {.from = 23, .into = 654, .level = 22, .points = {{Beast, 20}}}, // Stexrop
    {.from = 23, .into = 50, .level = 25, .points = {{Beast, 30}}, .friendship = 35}, // Jonire
    {.from = 23, .into = 70, .level = 28, .points = {{Beast, 45}, {Machine, 15}}, .care = Well, .hidden = true},
    {.from = 24, .into = 70, .level = 18}, // Vaerlux
    {.from = 24, .into = 664, .level = 21, .points = {{Beast, 20}}}, // Kazwell
    {.from = 24, .into = 573, .level = 24, .points = {{Dragon, 25}}, .care = Well}, // Gankish
    {.from = 24, .into = 71, .level = 28, .points = {{Beast, 40}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 25, .into = 55, .level = 18}, // Wodop
    {.from = 25, .into = 54, .level = 21, .points = {{Holy, 20}}}, // Krealjev
    {.from = 25, .into = 51, .level = 26, .points = {{Holy, 35}}, .friendship = 35}, // Krioxwina
    {.from = 25, .into = 44, .level = 28, .points = {{Dragon, 35}, {Holy, 15}}, .friendship = 45, .hidden = true},
    {.from = 26, .into = 664, .level = 18}, // Kazwell
    {.from = 26, .into = 531, .level = 20, .points = {{Beast, 20}}}, // Seabrant
    {.from = 26, .into = 715, .level = 24, .points = {{Beast, 25}}, .care = Well}, // Thiopel
    {.from = 26, .into = 577, .level = 28, .points = {{Beast, 45}}, .item = 143}, // Hiozmobb
    {.from = 27, .into = 75, .level = 18}, // Wizbux
    {.from = 27, .into = 377, .level = 20, .points = {{Bird, 20}}}, // Boukzez
    {.from = 27, .into = 762, .level = 26, .points = {{Bird, 35}}, .friendship = 35}, // Triovsux
    {.from = 27, .into = 60, .level = 28, .points = {{Bird, 40}, {Dark, 15}}, .friendship = 45, .hidden = true},
    {.from = 28, .into = 524, .level = 18}, // Fulhux
    {.from = 28, .into = 53, .level = 20, .points = {{Beast, 20}}}, // Tykmaisjis
    {.from = 28, .into = 70, .level = 26, .points = {{Beast, 35}}, .care = Well}, // Vaerlux
    {.from = 28, .into = 723, .level = 28, .points = {{Dragon, 35}, {Insect, 15}}, .care = Well, .hidden = true},
    {.from = 29, .into = 75, .level = 18}, // Wizbux
    {.from = 29, .into = 68, .level = 20, .points = {{Bird, 20}}}, // Dryhish
    {.from = 29, .into = 60, .level = 25, .points = {{Bird, 30}}, .friendship = 35}, // Fiknax
    {.from = 29, .into = 62, .level = 28, .points = {{Dragon, 40}, {Bird, 15}}, .friendship = 45, .hidden = true},
    {.from = 30, .into = 45, .level = 18}, // Lourkith
    {.from = 30, .into = 250, .level = 22, .points = {{Aquatic, 20}}}, // Trutrek
    {.from = 30, .into = 46, .level = 26, .points = {{Aquatic, 35}}, .friendship = 35}, // Shylpun
    {.from = 30, .into = 658, .level = 28, .points = {{Aquatic, 35}}, .item = 162}, // Quywyx
    {.from = 31, .into = 614, .level = 18}, // Greatul
    {.from = 31, .into = 33, .level = 22, .points = {{Machine, 20}}}, // Jybun
    {.from = 31, .into = 84, .level = 26, .points = {{Machine, 35}}, .care = Well}, // Fypish
    {.from = 31, .into = 755, .level = 28, .points = {{Machine, 45}, {Beast, 15}}, .wins = 50, .hidden = true},
    {.from = 32, .into = 89, .level = 34}, // Vaivpun
    {.from = 32, .into = 97, .level = 38, .points = {{Dragon, 45}}}, // Steztobb
    {.from = 32, .into = 736, .level = 42, .points = {{Dragon, 55}}, .care = Well}, // Boulish (Orange)
    {.from = 32, .into = 685, .level = 46, .points = {{Dragon, 65}}, .item = 142}, // Diorshux
    {.from = 33, .into = 146, .level = 34}, // Lazpant
    {.from = 33, .into = 88, .level = 37, .points = {{Machine, 40}}}, // Faixtun
    {.from = 33, .into = 125, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Kivtheklel
    {.from = 33, .into = 385, .level = 46, .points = {{Machine, 75}}, .care = Well, .hidden = true}, // Guthun
    {.from = 34, .into = 86, .level = 34}, // Rasthilpop (Virus)
    {.from = 34, .into = 91, .level = 38, .points = {{Dragon, 45}}}, // Boulish
    {.from = 34, .into = 548, .level = 42, .points = {{Dragon, 55}}, .wins = 60}, // Rasthilpop
    {.from = 34, .into = 87, .level = 46, .points = {{Dark, 70}}, .care = Hurt, .hidden = true}, // Zaedrek
    {.from = 35, .into = 92, .level = 34}, // Lextez
    {.from = 35, .into = 726, .level = 38, .points = {{Dragon, 45}}}, // Sourez
    {.from = 35, .into = 89, .level = 41, .points = {{Dragon, 50}}, .friendship = 50}, // Vaivpun
    {.from = 35, .into = 117, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .friendship = 60, .hidden = true},
    {.from = 36, .into = 97, .level = 34}, // Steztobb
    {.from = 36, .into = 103, .level = 36, .points = {{Dragon, 35}}}, // Jaeztez
    {.from = 36, .into = 125, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Kivtheklel
    {.from = 36, .into = 736, .level = 46, .points = {{Dragon, 70}, {Insect, 20}}, .care = Well, .hidden = true},
    {.from = 37, .into = 146, .level = 34}, // Lazpant
    {.from = 37, .into = 95, .level = 38, .points = {{Machine, 45}}}, // Viothane
    {.from = 37, .into = 589, .level = 43, .points = {{Dark, 60}}, .wins = 60}, // Naikquel
    {.from = 37, .into = 685, .level = 46, .points = {{Dragon, 65}}, .item = 142}, // Diorshux
    {.from = 38, .into = 95, .level = 34}, // Viothane
    {.from = 38, .into = 385, .level = 38, .points = {{Machine, 45}}}, // Guthun
    {.from = 38, .into = 96, .level = 43, .points = {{Beast, 60}}, .care = Well}, // Stuvop
    {.from = 38, .into = 113, .level = 46, .points = {{Dark, 75}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 39, .into = 122, .level = 34}, // Stiogost
    {.from = 39, .into = 385, .level = 38, .points = {{Machine, 45}}}, // Guthun
    {.from = 39, .into = 88, .level = 42, .points = {{Machine, 55}}, .wins = 60}, // Faixtun
    {.from = 39, .into = 743, .level = 46, .points = {{Machine, 65}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 41, .into = 119, .level = 34}, // Plivoxar
    {.from = 41, .into = 124, .level = 37, .points = {{Dragon, 40}}}, // Kylwul
    {.from = 41, .into = 525, .level = 43, .points = {{Dragon, 60}}, .friendship = 50}, // Staiplel
    {.from = 41, .into = 350, .level = 46, .points = {{Dragon, 75}}, .friendship = 35, .wins = 45, .hidden = true},
    {.from = 42, .into = 484, .level = 34}, // Syjoukrurk
    {.from = 42, .into = 350, .level = 38, .points = {{Dragon, 45}}}, // Deathane
    {.from = 42, .into = 103, .level = 41, .points = {{Dragon, 50}}, .care = Well}, // Jaeztez
    {.from = 42, .into = 756, .level = 46, .points = {{Machine, 70}}, .friendship = 60, .hidden = true}, // Zaifobb
    {.from = 44, .into = 124, .level = 34}, // Kylwul
    {.from = 44, .into = 525, .level = 38, .points = {{Dragon, 45}}}, // Staiplel
    {.from = 44, .into = 105, .level = 41, .points = {{Holy, 50}}, .friendship = 50}, // Pekane
    {.from = 44, .into = 117, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .friendship = 60, .hidden = true},
    {.from = 45, .into = 99, .level = 34}, // Widax
    {.from = 45, .into = 144, .level = 38, .points = {{Aquatic, 45}}}, // Hioznith
    {.from = 45, .into = 423, .level = 42, .points = {{Aquatic, 55}}, .wins = 60}, // Styplurk
    {.from = 45, .into = 691, .level = 46, .points = {{Dragon, 75}, {Aquatic, 20}}, .care = Well, .hidden = true},
    {.from = 46, .into = 100, .level = 34}, // Bygev
    {.from = 46, .into = 467, .level = 37, .points = {{Aquatic, 40}}}, // Stavgorn
    {.from = 46, .into = 144, .level = 43, .points = {{Aquatic, 60}}, .care = Well}, // Hioznith
    {.from = 46, .into = 423, .level = 46, .points = {{Aquatic, 70}}, .wins = 75, .hidden = true}, // Styplurk
    {.from = 47, .into = 106, .level = 34}, // Plulrith
    {.from = 47, .into = 107, .level = 36, .points = {{Dark, 35}}}, // Stainhop
    {.from = 47, .into = 652, .level = 42, .points = {{Dark, 55}}, .wins = 60}, // Reakwar
    {.from = 47, .into = 110, .level = 46, .points = {{Dark, 75}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 48, .into = 138, .level = 34}, // Staelmova
    {.from = 48, .into = 112, .level = 37, .points = {{Dark, 40}}}, // Vuleth
    {.from = 48, .into = 126, .level = 41, .points = {{Dark, 50}}, .wins = 60}, // Plyjix
    {.from = 48, .into = 670, .level = 46, .points = {{Aquatic, 70}}, .wins = 75, .hidden = true}, // Brikpina
    {.from = 49, .into = 106, .level = 34}, // Plulrith
    {.from = 49, .into = 126, .level = 36, .points = {{Dark, 35}}}, // Plyjix
    {.from = 49, .into = 107, .level = 41, .points = {{Dark, 50}}, .wins = 60}, // Stainhop
    {.from = 49, .into = 87, .level = 46, .points = {{Dark, 70}}, .care = Hurt, .hidden = true}, // Zaedrek
    {.from = 50, .into = 129, .level = 34}, // Wisdane
    {.from = 50, .into = 131, .level = 36, .points = {{Beast, 35}}}, // Dreltar
    {.from = 50, .into = 647, .level = 42, .points = {{Beast, 55}}, .care = Well}, // Stelizgira
    {.from = 50, .into = 132, .level = 46, .points = {{Beast, 65}, {Machine, 20}}, .friendship = 60, .hidden = true},
    {.from = 51, .into = 121, .level = 34}, // Nursun
    {.from = 51, .into = 105, .level = 36, .points = {{Holy, 35}}}, // Pekane
    {.from = 51, .into = 497, .level = 42, .points = {{Holy, 55}}, .friendship = 50}, // Saxrina
    {.from = 51, .into = 342, .level = 46, .points = {{Dark, 75}}, .care = Hurt, .hidden = true},
    {.from = 52, .into = 128, .level = 34}, // Kasdun
    {.from = 52, .into = 652, .level = 37, .points = {{Dark, 40}}}, // Reakwar
    {.from = 52, .into = 261, .level = 43, .points = {{Dark, 60}}, .care = Well}, // Brypop
    {.from = 52, .into = 136, .level = 46, .points = {{Dark, 75}}, .care = Hungry, .hidden = true}, // Dykworn
    {.from = 53, .into = 139, .level = 34}, // Puquop
    {.from = 53, .into = 647, .level = 37, .points = {{Beast, 40}}}, // Stelizgira
    {.from = 53, .into = 133, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Draizkorn (Warden)
    {.from = 53, .into = 589, .level = 46, .points = {{Dark, 75}, {Dragon, 20}}, .wins = 75, .hidden = true},
    {.from = 54, .into = 497, .level = 34}, // Saxrina
    {.from = 54, .into = 121, .level = 36, .points = {{Holy, 35}}}, // Nursun
    {.from = 54, .into = 105, .level = 41, .points = {{Holy, 50}}, .friendship = 50}, // Pekane
    {.from = 54, .into = 351, .level = 46, .points = {{Holy, 70}}, .friendship = 35, .wins = 45, .hidden = true},
    {.from = 55, .into = 105, .level = 34}, // Pekane
    {.from = 55, .into = 121, .level = 36, .points = {{Holy, 35}}}, // Nursun
    {.from = 55, .into = 133, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Draizkorn (Warden)
    {.from = 55, .into = 351, .level = 46, .points = {{Holy, 70}}, .friendship = 35, .wins = 45, .hidden = true},
    {.from = 56, .into = 589, .level = 34}, // Naikquel
    {.from = 56, .into = 113, .level = 38, .points = {{Dark, 45}}}, // Brylvev
    {.from = 56, .into = 126, .level = 41, .points = {{Dark, 50}}, .wins = 60}, // Plyjix
    {.from = 56, .into = 342, .level = 46, .points = {{Dark, 75}}, .care = Hurt, .hidden = true},
    {.from = 57, .into = 261, .level = 34}, // Brypop
    {.from = 57, .into = 112, .level = 37, .points = {{Dark, 40}}}, // Vuleth
    {.from = 57, .into = 136, .level = 43, .points = {{Dark, 60}}, .care = Hungry}, // Dykworn
    {.from = 57, .into = 107, .level = 46, .points = {{Dark, 65}}, .wins = 75, .hidden = true}, // Stainhop
    {.from = 58, .into = 135, .level = 34}, // Dreltar (Black)
    {.from = 58, .into = 142, .level = 36, .points = {{Beast, 35}}}, // Draizkorn
    {.from = 58, .into = 93, .level = 42, .points = {{Beast, 55}}, .wins = 60}, // Taezpire
    {.from = 58, .into = 637, .level = 46, .points = {{Beast, 75}}, .item = 150}, // Tatuvun
    {.from = 59, .into = 260, .level = 34}, // Naivobb
    {.from = 59, .into = 467, .level = 37, .points = {{Aquatic, 40}}}, // Stavgorn
    {.from = 59, .into = 144, .level = 43, .points = {{Aquatic, 60}}, .care = Well}, // Hioznith
    {.from = 59, .into = 663, .level = 46, .points = {{Aquatic, 75}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 60, .into = 120, .level = 34}, // Kekzobb
    {.from = 60, .into = 149, .level = 36, .points = {{Bird, 35}}}, // Vaibul
    {.from = 60, .into = 763, .level = 42, .points = {{Bird, 55}}, .friendship = 50}, // Faidane
    {.from = 60, .into = 117, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .friendship = 60, .hidden = true},
    {.from = 61, .into = 140, .level = 34}, // Zoulhop
    {.from = 61, .into = 137, .level = 36, .points = {{Insect, 35}}}, // Weazhirop (Blue)
    {.from = 61, .into = 118, .level = 42, .points = {{Bird, 55}}, .care = Well}, // Vizvire
    {.from = 61, .into = 581, .level = 46, .points = {{Insect, 75}}, .item = 153}, // Laenel
    {.from = 62, .into = 124, .level = 34}, // Kylwul
    {.from = 62, .into = 119, .level = 36, .points = {{Dragon, 35}}}, // Plivoxar
    {.from = 62, .into = 85, .level = 43, .points = {{Dragon, 60}}, .friendship = 50}, // Rasthilpop
    {.from = 62, .into = 525, .level = 46, .points = {{Dragon, 75}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 63, .into = 125, .level = 34}, // Kivtheklel
    {.from = 63, .into = 123, .level = 38, .points = {{Dragon, 45}}}, // Wulfost
    {.from = 63, .into = 86, .level = 42, .points = {{Dragon, 55}}, .wins = 60}, // Rasthilpop (Virus)
    {.from = 63, .into = 734, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 64, .into = 93, .level = 34}, // Taezpire
    {.from = 64, .into = 139, .level = 38, .points = {{Beast, 45}}}, // Puquop
    {.from = 64, .into = 128, .level = 43, .points = {{Beast, 60}}, .care = Well}, // Kasdun
    {.from = 64, .into = 108, .level = 46, .points = {{Beast, 70}, {Dark, 20}}, .wins = 75, .hidden = true},
    {.from = 65, .into = 138, .level = 34}, // Staelmova
    {.from = 65, .into = 107, .level = 36, .points = {{Dark, 35}}}, // Stainhop
    {.from = 65, .into = 126, .level = 41, .points = {{Dark, 50}}, .wins = 60}, // Plyjix
    {.from = 65, .into = 589, .level = 46, .points = {{Dark, 75}, {Dragon, 20}}, .wins = 75, .hidden = true},
    {.from = 66, .into = 139, .level = 34}, // Puquop
    {.from = 66, .into = 131, .level = 36, .points = {{Beast, 35}}}, // Dreltar
    {.from = 66, .into = 129, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Wisdane
    {.from = 66, .into = 578, .level = 46, .points = {{Beast, 70}}, .item = 144}, // Zastire
    {.from = 67, .into = 131, .level = 34}, // Dreltar
    {.from = 67, .into = 479, .level = 36, .points = {{Beast, 35}}}, // Brionzux
    {.from = 67, .into = 145, .level = 42, .points = {{Beast, 55}}, .friendship = 50}, // Wuswaigros
    {.from = 67, .into = 92, .level = 46, .points = {{Dragon, 70}}, .friendship = 60, .hidden = true}, // Lextez
    {.from = 68, .into = 118, .level = 34}, // Vizvire
    {.from = 68, .into = 763, .level = 37, .points = {{Bird, 40}}}, // Faidane
    {.from = 68, .into = 352, .level = 42, .points = {{Bird, 55}}, .friendship = 30, .wins = 35}, // Jenshira
    {.from = 68, .into = 636, .level = 46, .points = {{Bird, 65}}, .item = 147}, // Dioquok
    {.from = 69, .into = 131, .level = 34}, // Dreltar
    {.from = 69, .into = 133, .level = 36, .points = {{Beast, 35}}}, // Draizkorn (Warden)
    {.from = 69, .into = 145, .level = 42, .points = {{Beast, 55}}, .friendship = 50}, // Wuswaigros
    {.from = 69, .into = 637, .level = 46, .points = {{Beast, 75}}, .item = 150}, // Tatuvun
    {.from = 70, .into = 96, .level = 34}, // Stuvop
    {.from = 70, .into = 132, .level = 36, .points = {{Beast, 35}}}, // Krouxthith
    {.from = 70, .into = 479, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Brionzux
    {.from = 70, .into = 95, .level = 46, .points = {{Machine, 75}}, .care = Well, .hidden = true}, // Viothane
    {.from = 71, .into = 96, .level = 34}, // Stuvop
    {.from = 71, .into = 128, .level = 38, .points = {{Beast, 45}}}, // Kasdun
    {.from = 71, .into = 108, .level = 42, .points = {{Beast, 55}}, .wins = 60}, // Bruzjoufax
    {.from = 71, .into = 113, .level = 46, .points = {{Dark, 75}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 73, .into = 93, .level = 34}, // Taezpire
    {.from = 73, .into = 129, .level = 36, .points = {{Beast, 35}}}, // Wisdane
    {.from = 73, .into = 128, .level = 43, .points = {{Beast, 60}}, .care = Well}, // Kasdun
    {.from = 73, .into = 117, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .friendship = 60, .hidden = true},
    {.from = 75, .into = 527, .level = 34}, // Hezaexpax
    {.from = 75, .into = 120, .level = 37, .points = {{Bird, 40}}}, // Kekzobb
    {.from = 75, .into = 352, .level = 42, .points = {{Bird, 55}}, .friendship = 30, .wins = 35}, // Jenshira
    {.from = 75, .into = 124, .level = 46, .points = {{Dragon, 70}, {Bird, 20}}, .friendship = 60, .hidden = true},
    {.from = 77, .into = 118, .level = 34}, // Vizvire
    {.from = 77, .into = 535, .level = 36, .points = {{Bird, 35}}}, // Guxbira
    {.from = 77, .into = 527, .level = 43, .points = {{Bird, 60}}, .friendship = 50}, // Hezaexpax
    {.from = 77, .into = 97, .level = 46, .points = {{Dragon, 75}, {Beast, 20}}, .care = Well, .hidden = true},
    {.from = 78, .into = 119, .level = 34}, // Plivoxar
    {.from = 78, .into = 91, .level = 38, .points = {{Dragon, 45}}}, // Boulish
    {.from = 78, .into = 726, .level = 43, .points = {{Dragon, 60}}, .friendship = 50}, // Sourez
    {.from = 78, .into = 735, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .wins = 75, .hidden = true},
    {.from = 80, .into = 120, .level = 34}, // Kekzobb
    {.from = 80, .into = 535, .level = 36, .points = {{Bird, 35}}}, // Guxbira
    {.from = 80, .into = 497, .level = 42, .points = {{Holy, 55}}, .friendship = 50}, // Saxrina
    {.from = 80, .into = 726, .level = 46, .points = {{Dragon, 75}}, .friendship = 60, .hidden = true}, // Sourez
    {.from = 82, .into = 140, .level = 34}, // Zoulhop
    {.from = 82, .into = 462, .level = 36, .points = {{Insect, 35}}}, // Poupeasina
    {.from = 82, .into = 111, .level = 43, .points = {{Plant, 60}}, .wins = 60}, // Kaishel
    {.from = 82, .into = 150, .level = 46, .points = {{Insect, 70}}, .friendship = 60, .hidden = true},
    {.from = 84, .into = 115, .level = 34}, // Mesjul
    {.from = 84, .into = 146, .level = 36, .points = {{Machine, 35}}}, // Lazpant
    {.from = 84, .into = 756, .level = 42, .points = {{Machine, 55}}, .friendship = 50}, // Zaifobb
    {.from = 84, .into = 691, .level = 46, .points = {{Dragon, 75}, {Aquatic, 20}}, .care = Well, .hidden = true},
    {.from = 85, .into = 347, .level = 52}, // Pashez
    {.from = 85, .into = 168, .level = 57, .points = {{Dragon, 65}}}, // Mufek
    {.from = 85, .into = 151, .level = 61, .points = {{Dragon, 75}}, .friendship = 65}, // Briolsok
    {.from = 85, .into = 353, .level = 66, .points = {{Dragon, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 86, .into = 737, .level = 52}, // Jalwos
    {.from = 86, .into = 168, .level = 57, .points = {{Dragon, 65}}}, // Mufek
    {.from = 86, .into = 152, .level = 62, .points = {{Dragon, 80}}, .friendship = 90}, // Saeleth
    {.from = 86, .into = 360, .level = 66, .points = {{Dragon, 85}}, .wins = 110, .hidden = true},
    {.from = 87, .into = 294, .level = 52}, // Railpith
    {.from = 87, .into = 657, .level = 56, .points = {{Dark, 60}}}, // Nybosev
    {.from = 87, .into = 528, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Jodevfova
    {.from = 87, .into = 179, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Hutell
    {.from = 88, .into = 650, .level = 52}, // Kokkilobb
    {.from = 88, .into = 154, .level = 57, .points = {{Machine, 65}}}, // Zolwax
    {.from = 88, .into = 156, .level = 61, .points = {{Machine, 75}}, .wins = 90}, // Beazun
    {.from = 88, .into = 744, .level = 66, .points = {{Machine, 85}, {Insect, 30}}, .friendship = 80, .hidden = true},
    {.from = 89, .into = 644, .level = 52}, // Rostira
    {.from = 89, .into = 347, .level = 55, .points = {{Dragon, 55}}}, // Pashez
    {.from = 89, .into = 151, .level = 61, .points = {{Dragon, 75}}, .friendship = 65}, // Briolsok
    {.from = 89, .into = 686, .level = 66, .points = {{Dragon, 85}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 91, .into = 644, .level = 52}, // Rostira
    {.from = 91, .into = 737, .level = 55, .points = {{Dragon, 55}}}, // Jalwos
    {.from = 91, .into = 376, .level = 61, .points = {{Dragon, 75}}, .wins = 90}, // Thahire
    {.from = 91, .into = 388, .level = 66, .points = {{Dragon, 105}}, .wins = 110, .hidden = true}, // Thavsish
    {.from = 92, .into = 347, .level = 52}, // Pashez
    {.from = 92, .into = 644, .level = 56, .points = {{Dragon, 60}}}, // Rostira
    {.from = 92, .into = 151, .level = 61, .points = {{Dragon, 75}}, .friendship = 65}, // Briolsok
    {.from = 92, .into = 353, .level = 66, .points = {{Dragon, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 93, .into = 160, .level = 52}, // Hailpyx
    {.from = 93, .into = 199, .level = 55, .points = {{Beast, 55}}}, // Lekthop (Black)
    {.from = 93, .into = 659, .level = 61, .points = {{Beast, 75}}, .friendship = 65}, // Reaxhis
    {.from = 93, .into = 186, .level = 66, .points = {{Dark, 95}, {Plant, 30}}, .wins = 110, .hidden = true}, // Reangek
    {.from = 95, .into = 156, .level = 52}, // Beazun
    {.from = 95, .into = 154, .level = 57, .points = {{Machine, 65}}}, // Zolwax
    {.from = 95, .into = 189, .level = 60, .points = {{Machine, 70}}, .care = Well}, // Tyltane
    {.from = 95, .into = 163, .level = 66, .points = {{Machine, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 96, .into = 464, .level = 52}, // Brouzvyx
    {.from = 96, .into = 204, .level = 57, .points = {{Beast, 65}}}, // Grodrumeth
    {.from = 96, .into = 160, .level = 61, .points = {{Beast, 75}}, .wins = 90}, // Hailpyx
    {.from = 96, .into = 161, .level = 66, .points = {{Beast, 95}, {Machine, 30}}, .friendship = 80, .hidden = true},
    {.from = 97, .into = 403, .level = 52}, // Kriokorn
    {.from = 97, .into = 166, .level = 55, .points = {{Dragon, 55}}}, // Tivzezjux
    {.from = 97, .into = 376, .level = 61, .points = {{Dragon, 75}}, .wins = 90}, // Thahire
    {.from = 97, .into = 202, .level = 66, .points = {{Dragon, 85}, {Bird, 30}}, .care = Well, .hidden = true},
    {.from = 99, .into = 170, .level = 52}, // Laevop
    {.from = 99, .into = 172, .level = 56, .points = {{Dragon, 60}}}, // Zunez
    {.from = 99, .into = 649, .level = 61, .points = {{Machine, 75}}, .care = Well}, // Laquost
    {.from = 99, .into = 559, .level = 66, .points = {{Aquatic, 105}, {Machine, 30}}, .care = Well, .hidden = true},
    {.from = 100, .into = 171, .level = 52}, // Mikkell
    {.from = 100, .into = 170, .level = 57, .points = {{Aquatic, 65}}}, // Laevop
    {.from = 100, .into = 172, .level = 61, .points = {{Dragon, 75}}, .care = Well}, // Zunez
    {.from = 100, .into = 559, .level = 66, .points = {{Aquatic, 105}, {Machine, 30}}, .care = Well, .hidden = true},
    {.from = 103, .into = 403, .level = 52}, // Kriokorn
    {.from = 103, .into = 376, .level = 56, .points = {{Dragon, 60}}}, // Thahire
    {.from = 103, .into = 166, .level = 60, .points = {{Dragon, 70}}, .care = Well}, // Tivzezjux
    {.from = 103, .into = 353, .level = 66, .points = {{Dragon, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 104, .into = 171, .level = 52}, // Mikkell
    {.from = 104, .into = 262, .level = 55, .points = {{Aquatic, 55}}}, // Denlok
    {.from = 104, .into = 509, .level = 60, .points = {{Holy, 70}}, .friendship = 65}, // Gistant
    {.from = 104, .into = 650, .level = 66, .points = {{Machine, 105}, {Insect, 30}}, .wins = 110, .hidden = true},
    {.from = 105, .into = 207, .level = 52}, // Trouzpell (Virtue)
    {.from = 105, .into = 192, .level = 57, .points = {{Holy, 65}}}, // Graivdira
    {.from = 105, .into = 521, .level = 60, .points = {{Holy, 70}}, .friendship = 65}, // Tivsev
    {.from = 105, .into = 164, .level = 66, .points = {{Holy, 85}}, .friendship = 80, .hidden = true}, // Stuslova
    {.from = 106, .into = 590, .level = 52}, // Pioquyrhux
    {.from = 106, .into = 294, .level = 55, .points = {{Dark, 55}}}, // Railpith
    {.from = 106, .into = 200, .level = 61, .points = {{Dark, 75}}, .care = Tired}, // Naekfez: Sleep Mode
    {.from = 106, .into = 208, .level = 66, .points = {{Dark, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 107, .into = 182, .level = 52}, // Tioslurk
    {.from = 107, .into = 345, .level = 56, .points = {{Dark, 60}}}, // Demon
    {.from = 107, .into = 210, .level = 60, .points = {{Dark, 70}}, .friendship = 65}, // Trouzpell (Vice)
    {.from = 107, .into = 541, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Theakhira
    {.from = 108, .into = 199, .level = 52}, // Lekthop (Black)
    {.from = 108, .into = 160, .level = 56, .points = {{Beast, 60}}}, // Hailpyx
    {.from = 108, .into = 659, .level = 61, .points = {{Beast, 75}}, .friendship = 65}, // Reaxhis
    {.from = 108, .into = 180, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Peanquost
    {.from = 110, .into = 187, .level = 52}, // Wiojix
    {.from = 110, .into = 184, .level = 56, .points = {{Dark, 60}}}, // Grykost
    {.from = 110, .into = 650, .level = 62, .points = {{Machine, 80}}, .wins = 90}, // Kokkilobb
    {.from = 110, .into = 379, .level = 66, .points = {{Dragon, 85}, {Insect, 30}}, .wins = 110, .hidden = true},
    {.from = 111, .into = 769, .level = 52}, // Giwul
    {.from = 111, .into = 358, .level = 55, .points = {{Plant, 55}}}, // Roumira
    {.from = 111, .into = 167, .level = 62, .points = {{Plant, 80}}, .care = Well}, // Tisjurk
    {.from = 111, .into = 667, .level = 66, .points = {{Plant, 85}, {Aquatic, 30}}, .wins = 110, .hidden = true},
    {.from = 112, .into = 187, .level = 52}, // Wiojix
    {.from = 112, .into = 591, .level = 57, .points = {{Dark, 65}}}, // Wezux
    {.from = 112, .into = 768, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Tretrorn
    {.from = 112, .into = 751, .level = 66, .points = {{Dark, 105}, {Holy, 30}}, .care = Well, .hidden = true},
    {.from = 113, .into = 182, .level = 52}, // Tioslurk
    {.from = 113, .into = 526, .level = 56, .points = {{Dark, 60}}}, // Duvnek
    {.from = 113, .into = 590, .level = 60, .points = {{Dark, 70}}, .wins = 90}, // Pioquyrhux
    {.from = 113, .into = 159, .level = 66, .points = {{Machine, 95}, {Dark, 30}}, .wins = 110, .hidden = true},
    {.from = 115, .into = 159, .level = 52}, // Rearoudrok
    {.from = 115, .into = 649, .level = 56, .points = {{Machine, 60}}}, // Laquost
    {.from = 115, .into = 384, .level = 62, .points = {{Machine, 80}}, .wins = 90}, // Muldiotix
    {.from = 115, .into = 156, .level = 66, .points = {{Machine, 95}}, .wins = 110, .hidden = true}, // Beazun
    {.from = 117, .into = 653, .level = 52}, // Haezrire
    {.from = 117, .into = 201, .level = 57, .points = {{Dragon, 65}}}, // Faebrell
    {.from = 117, .into = 155, .level = 60, .points = {{Dragon, 70}}, .friendship = 65}, // Riobax
    {.from = 117, .into = 360, .level = 66, .points = {{Dragon, 85}}, .wins = 110, .hidden = true},
    {.from = 118, .into = 665, .level = 52}, // Saxnyx
    {.from = 118, .into = 358, .level = 55, .points = {{Plant, 55}}}, // Roumira
    {.from = 118, .into = 399, .level = 60, .points = {{Plant, 70}}, .care = Well}, // Lounhurk
    {.from = 118, .into = 167, .level = 66, .points = {{Plant, 105}}, .care = Well, .hidden = true}, // Tisjurk
    {.from = 119, .into = 201, .level = 52}, // Faebrell
    {.from = 119, .into = 485, .level = 56, .points = {{Dragon, 60}}}, // Feangira
    {.from = 119, .into = 194, .level = 61, .points = {{Dragon, 75}}, .friendship = 65}, // Tendruvik
    {.from = 119, .into = 155, .level = 66, .points = {{Dragon, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 120, .into = 197, .level = 52}, // Drealgos
    {.from = 120, .into = 665, .level = 55, .points = {{Bird, 55}}}, // Saxnyx
    {.from = 120, .into = 195, .level = 62, .points = {{Bird, 80}}, .friendship = 65}, // Breldeth
    {.from = 120, .into = 302, .level = 66, .points = {{Bird, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 121, .into = 536, .level = 52}, // Babell
    {.from = 121, .into = 176, .level = 56, .points = {{Holy, 60}}}, // Laindar
    {.from = 121, .into = 192, .level = 62, .points = {{Holy, 80}}, .friendship = 65}, // Graivdira
    {.from = 121, .into = 203, .level = 66, .points = {{Holy, 95}}, .care = Well, .hidden = true}, // Fyrteth
    {.from = 122, .into = 189, .level = 52}, // Tyltane
    {.from = 122, .into = 650, .level = 57, .points = {{Machine, 65}}}, // Kokkilobb
    {.from = 122, .into = 156, .level = 61, .points = {{Machine, 75}}, .wins = 90}, // Beazun
    {.from = 122, .into = 384, .level = 66, .points = {{Machine, 105}, {Dark, 30}}, .wins = 110, .hidden = true},
    {.from = 123, .into = 653, .level = 52}, // Haezrire
    {.from = 123, .into = 202, .level = 55, .points = {{Dragon, 55}}}, // Sashez
    {.from = 123, .into = 379, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Mukraeplun
    {.from = 123, .into = 201, .level = 66, .points = {{Dragon, 105}, {Bird, 30}}, .friendship = 80, .hidden = true},
    {.from = 124, .into = 202, .level = 52}, // Sashez
    {.from = 124, .into = 201, .level = 57, .points = {{Dragon, 65}}}, // Faebrell
    {.from = 124, .into = 194, .level = 61, .points = {{Dragon, 75}}, .friendship = 65}, // Tendruvik
    {.from = 124, .into = 155, .level = 66, .points = {{Dragon, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 125, .into = 376, .level = 52}, // Thahire
    {.from = 125, .into = 403, .level = 55, .points = {{Dragon, 55}}}, // Kriokorn
    {.from = 125, .into = 168, .level = 62, .points = {{Dragon, 80}}, .wins = 90}, // Mufek
    {.from = 125, .into = 388, .level = 66, .points = {{Dragon, 105}}, .wins = 110, .hidden = true}, // Thavsish
    {.from = 126, .into = 294, .level = 52}, // Railpith
    {.from = 126, .into = 162, .level = 57, .points = {{Dark, 65}}}, // Quinost
    {.from = 126, .into = 657, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Nybosev
    {.from = 126, .into = 768, .level = 66, .points = {{Dark, 95}}, .wins = 110, .hidden = true}, // Tretrorn
    {.from = 128, .into = 204, .level = 52}, // Grodrumeth
    {.from = 128, .into = 380, .level = 56, .points = {{Beast, 60}}}, // Graithek
    {.from = 128, .into = 659, .level = 61, .points = {{Beast, 75}}, .friendship = 65}, // Reaxhis
    {.from = 128, .into = 181, .level = 66, .points = {{Holy, 85}, {Dark, 30}}, .care = Well, .hidden = true}, // Gavmel
    {.from = 129, .into = 204, .level = 52}, // Grodrumeth
    {.from = 129, .into = 496, .level = 55, .points = {{Beast, 55}}}, // Fonvobb
    {.from = 129, .into = 191, .level = 60, .points = {{Beast, 70}}, .care = Well}, // Pleshar
    {.from = 129, .into = 164, .level = 66, .points = {{Holy, 85}}, .friendship = 80, .hidden = true}, // Stuslova
    {.from = 131, .into = 205, .level = 52}, // Lekthop
    {.from = 131, .into = 204, .level = 57, .points = {{Beast, 65}}}, // Grodrumeth
    {.from = 131, .into = 496, .level = 60, .points = {{Beast, 70}}, .friendship = 65}, // Fonvobb
    {.from = 131, .into = 211, .level = 66, .points = {{Beast, 105}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 132, .into = 464, .level = 52}, // Brouzvyx
    {.from = 132, .into = 160, .level = 56, .points = {{Beast, 60}}}, // Hailpyx
    {.from = 132, .into = 496, .level = 60, .points = {{Beast, 70}}, .friendship = 65}, // Fonvobb
    {.from = 132, .into = 161, .level = 66, .points = {{Beast, 95}, {Machine, 30}}, .friendship = 80, .hidden = true},
    {.from = 133, .into = 471, .level = 52}, // Maestez
    {.from = 133, .into = 206, .level = 56, .points = {{Beast, 60}}}, // Fionane
    {.from = 133, .into = 204, .level = 62, .points = {{Beast, 80}}, .care = Well}, // Grodrumeth
    {.from = 133, .into = 211, .level = 66, .points = {{Beast, 105}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 134, .into = 358, .level = 52}, // Roumira
    {.from = 134, .into = 359, .level = 55, .points = {{Plant, 55}}}, // Mekix
    {.from = 134, .into = 167, .level = 62, .points = {{Plant, 80}}, .care = Well}, // Tisjurk
    {.from = 134, .into = 701, .level = 66, .points = {{Plant, 95}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 135, .into = 199, .level = 52}, // Lekthop (Black)
    {.from = 135, .into = 160, .level = 56, .points = {{Beast, 60}}}, // Hailpyx
    {.from = 135, .into = 659, .level = 61, .points = {{Beast, 75}}, .friendship = 65}, // Reaxhis
    {.from = 135, .into = 541, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Theakhira
    {.from = 136, .into = 187, .level = 52}, // Wiojix
    {.from = 136, .into = 208, .level = 57, .points = {{Dark, 65}}}, // Grozshurk
    {.from = 136, .into = 182, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Tioslurk
    {.from = 136, .into = 179, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Hutell
    {.from = 137, .into = 463, .level = 52}, // Faifop
    {.from = 137, .into = 209, .level = 55, .points = {{Insect, 55}}}, // Siplez
    {.from = 137, .into = 189, .level = 60, .points = {{Machine, 70}}, .care = Well}, // Tyltane
    {.from = 137, .into = 759, .level = 66, .points = {{Insect, 105}, {Machine, 30}}, .wins = 110, .hidden = true},
    {.from = 138, .into = 162, .level = 52}, // Quinost
    {.from = 138, .into = 541, .level = 57, .points = {{Dark, 65}}}, // Theakhira
    {.from = 138, .into = 180, .level = 62, .points = {{Dark, 80}}, .wins = 90}, // Peanquost
    {.from = 138, .into = 528, .level = 66, .points = {{Dark, 95}}, .wins = 110, .hidden = true}, // Jodevfova
    {.from = 139, .into = 191, .level = 52}, // Pleshar
    {.from = 139, .into = 471, .level = 57, .points = {{Beast, 65}}}, // Maestez
    {.from = 139, .into = 206, .level = 61, .points = {{Beast, 75}}, .care = Well}, // Fionane
    {.from = 139, .into = 202, .level = 66, .points = {{Dragon, 85}, {Bird, 30}}, .care = Well, .hidden = true},
    {.from = 140, .into = 463, .level = 52}, // Faifop
    {.from = 140, .into = 769, .level = 56, .points = {{Plant, 60}}}, // Giwul
    {.from = 140, .into = 183, .level = 60, .points = {{Insect, 70}}, .friendship = 40, .wins = 55}, // Polant
    {.from = 140, .into = 759, .level = 66, .points = {{Insect, 105}, {Machine, 30}}, .wins = 110, .hidden = true},
    {.from = 142, .into = 160, .level = 52}, // Hailpyx
    {.from = 142, .into = 659, .level = 56, .points = {{Beast, 60}}}, // Reaxhis
    {.from = 142, .into = 590, .level = 60, .points = {{Dark, 70}}, .wins = 90}, // Pioquyrhux
    {.from = 142, .into = 200, .level = 66, .points = {{Dark, 95}}, .care = Tired, .hidden = true},
    {.from = 144, .into = 170, .level = 52}, // Laevop
    {.from = 144, .into = 172, .level = 56, .points = {{Dragon, 60}}}, // Zunez
    {.from = 144, .into = 171, .level = 61, .points = {{Aquatic, 75}}, .friendship = 65}, // Mikkell
    {.from = 144, .into = 649, .level = 66, .points = {{Machine, 95}, {Aquatic, 30}}, .care = Well, .hidden = true},
    {.from = 145, .into = 205, .level = 52}, // Lekthop
    {.from = 145, .into = 380, .level = 56, .points = {{Beast, 60}}}, // Graithek
    {.from = 145, .into = 175, .level = 61, .points = {{Beast, 75}}, .friendship = 40, .wins = 55}, // Shosturk
    {.from = 145, .into = 204, .level = 66, .points = {{Beast, 105}}, .care = Well, .hidden = true}, // Grodrumeth
    {.from = 146, .into = 154, .level = 52}, // Zolwax
    {.from = 146, .into = 649, .level = 56, .points = {{Machine, 60}}}, // Laquost
    {.from = 146, .into = 153, .level = 62, .points = {{Machine, 80}}, .friendship = 65}, // Draezost
    {.from = 146, .into = 752, .level = 66, .points = {{Dark, 95}, {Beast, 30}}, .care = Well, .hidden = true},
    {.from = 149, .into = 665, .level = 52}, // Saxnyx
    {.from = 149, .into = 197, .level = 56, .points = {{Bird, 60}}}, // Drealgos
    {.from = 149, .into = 181, .level = 60, .points = {{Holy, 70}}, .care = Well}, // Gavmel
    {.from = 149, .into = 210, .level = 66, .points = {{Dark, 85}}, .friendship = 80, .hidden = true},
    {.from = 150, .into = 463, .level = 52}, // Faifop
    {.from = 150, .into = 209, .level = 55, .points = {{Insect, 55}}}, // Siplez
    {.from = 150, .into = 183, .level = 60, .points = {{Insect, 70}}, .friendship = 40, .wins = 55}, // Polant
    {.from = 150, .into = 759, .level = 66, .points = {{Insect, 105}, {Machine, 30}}, .wins = 110, .hidden = true},
    {.from = 151, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 152, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 152, .into = 518, .level = 90, .points = {{Holy, 125}, {Beast, 40}}, .wins = 175, .hidden = true},
    {.from = 153, .into = 349, .level = 74}, // Thiosbant
    {.from = 154, .into = 349, .level = 74}, // Thiosbant
    {.from = 154, .into = 651, .level = 90, .points = {{Machine, 110}, {Insect, 40}}, .wins = 175, .hidden = true},
    {.from = 155, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 155, .into = 296, .level = 90, .points = {{Dragon, 125}}, .friendship = 95, .item = 584},
    {.from = 155, .into = 330, .level = 90, .points = {{Dragon, 140}, {Dark, 40}}, .friendship = 95, .hidden = true},
    {.from = 156, .into = 349, .level = 74}, // Thiosbant
    {.from = 156, .into = 651, .level = 90, .points = {{Machine, 110}, {Insect, 40}}, .wins = 175, .hidden = true},
    {.from = 158, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 158, .into = 343, .level = 90, .points = {{Dark, 110}}, .wins = 175, .hidden = true},
    {.from = 159, .into = 349, .level = 74}, // Thiosbant
    {.from = 160, .into = 597, .level = 74}, // Forwop
    {.from = 160, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 161, .into = 362, .level = 74}, // Brainpez
    {.from = 162, .into = 335, .level = 74}, // Vedrira
    {.from = 163, .into = 651, .level = 74}, // Vaigros
    {.from = 163, .into = 299, .level = 90, .points = {{Holy, 140}}, .friendship = 95, .hidden = true}, // Sealhobb
    {.from = 164, .into = 299, .level = 74}, // Sealhobb
    {.from = 164, .into = 489, .level = 90, .points = {{Holy, 140}}, .friendship = 95, .hidden = true},
    {.from = 166, .into = 362, .level = 74}, // Brainpez
    {.from = 166, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 167, .into = 518, .level = 74}, // Beanpok
    {.from = 167, .into = 333, .level = 90, .points = {{Plant, 110}}, .care = Well, .item = 584}, // Tisjurk: Flare Mode
    {.from = 168, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 168, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 170, .into = 362, .level = 74}, // Brainpez
    {.from = 171, .into = 299, .level = 74}, // Sealhobb
    {.from = 172, .into = 362, .level = 74}, // Brainpez
    {.from = 175, .into = 597, .level = 74}, // Forwop
    {.from = 176, .into = 299, .level = 74}, // Sealhobb
    {.from = 176, .into = 660, .level = 90, .points = {{Holy, 125}}, .friendship = 95, .item = 408},
    {.from = 177, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 177, .into = 299, .level = 90, .points = {{Holy, 140}}, .friendship = 95, .hidden = true}, // Sealhobb
    {.from = 179, .into = 362, .level = 74}, // Brainpez
    {.from = 180, .into = 518, .level = 74}, // Beanpok
    {.from = 180, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 181, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 181, .into = 790, .level = 90, .points = {{Holy, 125}}, .care = Well, .item = 395}, // Gavmel: Shrine Mode
    {.from = 182, .into = 335, .level = 74}, // Vedrira
    {.from = 182, .into = 378, .level = 70, .points = {{Dark, 75}}, .wins = 90}, // Tioslurk: Blast Mode
    {.from = 183, .into = 335, .level = 74}, // Vedrira
    {.from = 184, .into = 518, .level = 74}, // Beanpok
    {.from = 186, .into = 518, .level = 74}, // Beanpok
    {.from = 186, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 187, .into = 518, .level = 74}, // Beanpok
    {.from = 188, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 188, .into = 557, .level = 90, .points = {{Holy, 125}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 189, .into = 651, .level = 74}, // Vaigros
    {.from = 191, .into = 597, .level = 74}, // Forwop
    {.from = 191, .into = 331, .level = 70, .points = {{Beast, 80}}, .care = Well, .item = 584}, // Pleshar: Flare Mode
    {.from = 192, .into = 299, .level = 74}, // Sealhobb
    {.from = 192, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 194, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 194, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 195, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 195, .into = 334, .level = 90, .points = {{Bird, 140}}, .friendship = 95, .item = 584},
    {.from = 197, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 197, .into = 299, .level = 90, .points = {{Holy, 140}}, .friendship = 95, .hidden = true}, // Sealhobb
    {.from = 198, .into = 518, .level = 74}, // Beanpok
    {.from = 198, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 199, .into = 597, .level = 74}, // Forwop
    {.from = 200, .into = 335, .level = 74}, // Vedrira
    {.from = 200, .into = 346, .level = 90, .points = {{Dark, 125}}, .care = Hurt, .hidden = true},
    {.from = 201, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 201, .into = 362, .level = 90, .points = {{Dragon, 140}, {Holy, 40}}, .care = Well, .hidden = true},
    {.from = 202, .into = 362, .level = 74}, // Brainpez
    {.from = 203, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 203, .into = 789, .level = 90, .points = {{Holy, 125}}, .care = Well, .item = 395}, // Fyrteth: Shrine Mode
    {.from = 204, .into = 597, .level = 74}, // Forwop
    {.from = 205, .into = 597, .level = 74}, // Forwop
    {.from = 206, .into = 299, .level = 74}, // Sealhobb
    {.from = 206, .into = 775, .level = 70, .points = {{Beast, 80}}, .care = Well, .item = 398},
    {.from = 207, .into = 299, .level = 74}, // Sealhobb
    {.from = 207, .into = 300, .level = 90, .points = {{Holy, 140}, {Dark, 40}}, .friendship = 95, .hidden = true},
    {.from = 208, .into = 335, .level = 74}, // Vedrira
    {.from = 208, .into = 300, .level = 90, .points = {{Holy, 140}, {Dark, 40}}, .friendship = 95, .hidden = true},
    {.from = 209, .into = 651, .level = 74}, // Vaigros
    {.from = 209, .into = 299, .level = 90, .points = {{Holy, 140}}, .friendship = 95, .hidden = true}, // Sealhobb
    {.from = 210, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 210, .into = 343, .level = 90, .points = {{Dark, 110}}, .wins = 175, .hidden = true},
    {.from = 211, .into = 299, .level = 74}, // Sealhobb
    {.from = 211, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 213, .into = 214, .level = 2}, // Kiosmezgix
    {.from = 213, .into = 275, .level = 3, .friendship = 10}, // Mukux
    {.from = 213, .into = 10, .level = 3, .care = Well}, // Louxkek
    {.from = 214, .into = 225, .level = 5}, // Viohek
    {.from = 214, .into = 23, .level = 6, .points = {{Beast, 4}}}, // Posfek
    {.from = 214, .into = 31, .level = 7, .points = {{Machine, 7}}, .care = Well}, // Staesheth
    {.from = 214, .into = 16, .level = 9, .points = {{Beast, 10}, {Dark, 4}}, .wins = 20, .hidden = true}, // Daiksez
    {.from = 215, .into = 221, .level = 5}, // Nearzish
    {.from = 215, .into = 223, .level = 6, .points = {{Beast, 4}}}, // Qualquyx
    {.from = 215, .into = 28, .level = 7, .points = {{Beast, 7}}, .care = Well}, // Wainful
    {.from = 215, .into = 714, .level = 9, .points = {{Beast, 10}}, .friendship = 10, .wins = 10, .hidden = true},
    {.from = 216, .into = 30, .level = 5}, // Nypux
    {.from = 216, .into = 231, .level = 6, .points = {{Aquatic, 4}}}, // Muvquire
    {.from = 216, .into = 229, .level = 7, .points = {{Aquatic, 7}}, .wins = 15}, // Thairmane
    {.from = 216, .into = 594, .level = 9, .points = {{Aquatic, 10}}, .care = Well, .hidden = true}, // Trixtell
    {.from = 217, .into = 572, .level = 5}, // Thyfux
    {.from = 217, .into = 31, .level = 6, .points = {{Machine, 4}}}, // Staesheth
    {.from = 217, .into = 747, .level = 7, .points = {{Machine, 7}}, .care = Well}, // Povgonfok
    {.from = 217, .into = 739, .level = 9, .points = {{Machine, 10}, {Dragon, 4}}, .care = Well, .hidden = true},
    {.from = 218, .into = 69, .level = 18}, // Jofane
    {.from = 218, .into = 70, .level = 22, .points = {{Beast, 20}}}, // Vaerlux
    {.from = 218, .into = 66, .level = 25, .points = {{Beast, 30}}, .care = Well}, // Lanfar
    {.from = 218, .into = 635, .level = 28, .points = {{Beast, 40}}, .item = 149}, // Nozshyx
    {.from = 219, .into = 58, .level = 18}, // Jofane (Black)
    {.from = 219, .into = 71, .level = 21, .points = {{Beast, 20}}}, // Dread Vaerlux
    {.from = 219, .into = 420, .level = 26, .points = {{Beast, 35}}, .wins = 40}, // Mikek
    {.from = 219, .into = 635, .level = 28, .points = {{Beast, 40}}, .item = 149}, // Nozshyx
    {.from = 220, .into = 35, .level = 18}, // Nysrynjina
    {.from = 220, .into = 42, .level = 22, .points = {{Dragon, 20}}}, // Souzful
    {.from = 220, .into = 248, .level = 24, .points = {{Dragon, 25}}, .friendship = 35}, // Kourdis
    {.from = 220, .into = 483, .level = 28, .points = {{Dragon, 45}}, .friendship = 45, .hidden = true}, // Zeavtez
    {.from = 221, .into = 66, .level = 18}, // Lanfar
    {.from = 221, .into = 579, .level = 21, .points = {{Beast, 20}}}, // Gernova
    {.from = 221, .into = 524, .level = 25, .points = {{Beast, 30}}, .friendship = 35}, // Fulhux
    {.from = 221, .into = 577, .level = 28, .points = {{Beast, 45}}, .item = 143}, // Hiozmobb
    {.from = 222, .into = 377, .level = 18}, // Boukzez
    {.from = 222, .into = 77, .level = 21, .points = {{Bird, 20}}}, // Winhire
    {.from = 222, .into = 563, .level = 24, .points = {{Dragon, 25}}, .care = Well}, // Gryxsant
    {.from = 222, .into = 762, .level = 28, .points = {{Bird, 45}}, .friendship = 45, .hidden = true}, // Triovsux
    {.from = 223, .into = 50, .level = 18}, // Jonire
    {.from = 223, .into = 705, .level = 21, .points = {{Beast, 20}}}, // Zaershell
    {.from = 223, .into = 67, .level = 26, .points = {{Beast, 35}}, .friendship = 35}, // Riozhost
    {.from = 223, .into = 577, .level = 28, .points = {{Beast, 45}}, .item = 143}, // Hiozmobb
    {.from = 224, .into = 664, .level = 18}, // Kazwell
    {.from = 224, .into = 715, .level = 20, .points = {{Beast, 20}}}, // Thiopel
    {.from = 224, .into = 705, .level = 25, .points = {{Beast, 30}}, .friendship = 35}, // Zaershell
    {.from = 224, .into = 66, .level = 28, .points = {{Beast, 40}, {Bird, 15}}, .care = Well, .hidden = true}, // Lanfar
    {.from = 225, .into = 579, .level = 18}, // Gernova
    {.from = 225, .into = 585, .level = 20, .points = {{Beast, 20}}}, // Krolful
    {.from = 225, .into = 531, .level = 24, .points = {{Beast, 25}}, .wins = 40}, // Seabrant
    {.from = 225, .into = 654, .level = 28, .points = {{Beast, 45}}, .care = Well, .hidden = true}, // Stexrop
    {.from = 226, .into = 75, .level = 18}, // Wizbux
    {.from = 226, .into = 68, .level = 20, .points = {{Bird, 20}}}, // Dryhish
    {.from = 226, .into = 762, .level = 26, .points = {{Bird, 35}}, .friendship = 35}, // Triovsux
    {.from = 226, .into = 634, .level = 28, .points = {{Insect, 35}}, .item = 146}, // Garlira
    {.from = 227, .into = 250, .level = 18}, // Trutrek
    {.from = 227, .into = 251, .level = 21, .points = {{Aquatic, 20}}}, // Paernell
    {.from = 227, .into = 46, .level = 26, .points = {{Aquatic, 35}}, .friendship = 35}, // Shylpun
    {.from = 227, .into = 658, .level = 28, .points = {{Aquatic, 35}}, .item = 162}, // Quywyx
    {.from = 229, .into = 440, .level = 18}, // Brousfix
    {.from = 229, .into = 252, .level = 20, .points = {{Aquatic, 20}}}, // Hadryx
    {.from = 229, .into = 466, .level = 26, .points = {{Aquatic, 35}}, .wins = 40}, // Kiovwish
    {.from = 229, .into = 417, .level = 28, .points = {{Aquatic, 40}, {Machine, 15}}, .care = Well, .hidden = true},
    {.from = 230, .into = 251, .level = 18}, // Paernell
    {.from = 230, .into = 59, .level = 20, .points = {{Aquatic, 20}}}, // Leaxkok
    {.from = 230, .into = 250, .level = 26, .points = {{Aquatic, 35}}, .friendship = 35}, // Trutrek
    {.from = 230, .into = 466, .level = 28, .points = {{Aquatic, 45}}, .wins = 50, .hidden = true}, // Kiovwish
    {.from = 231, .into = 252, .level = 18}, // Hadryx
    {.from = 231, .into = 251, .level = 21, .points = {{Aquatic, 20}}}, // Paernell
    {.from = 231, .into = 59, .level = 24, .points = {{Aquatic, 25}}, .wins = 40}, // Leaxkok
    {.from = 231, .into = 466, .level = 28, .points = {{Aquatic, 45}}, .wins = 50, .hidden = true}, // Kiovwish
    {.from = 232, .into = 37, .level = 18}, // Shuzrant
    {.from = 232, .into = 53, .level = 20, .points = {{Beast, 20}}}, // Tykmaisjis
    {.from = 232, .into = 52, .level = 26, .points = {{Dark, 35}}, .care = Well}, // Jurquyx
    {.from = 232, .into = 780, .level = 28, .points = {{Dark, 40}}, .item = 166}, // Rirlar
    {.from = 233, .into = 253, .level = 18}, // Stakbax
    {.from = 233, .into = 373, .level = 20, .points = {{Dragon, 20}}}, // Wikpux
    {.from = 233, .into = 78, .level = 26, .points = {{Dragon, 35}}, .wins = 40}, // Red Rixrova
    {.from = 233, .into = 448, .level = 28, .points = {{Dragon, 40}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 234, .into = 235, .level = 2}, // Futreth
    {.from = 234, .into = 2, .level = 3, .friendship = 10}, // Poulnev
    {.from = 234, .into = 11, .level = 3, .care = Well}, // Razshish
    {.from = 235, .into = 592, .level = 5}, // Fytheth
    {.from = 235, .into = 233, .level = 6, .points = {{Dragon, 4}}}, // Mougrul
    {.from = 235, .into = 668, .level = 7, .points = {{Dragon, 7}}, .friendship = 15}, // Roxzakop
    {.from = 235, .into = 232, .level = 9, .points = {{Dark, 10}, {Dragon, 4}}, .care = Well, .hidden = true},
    {.from = 236, .into = 237, .level = 2}, // Stohytreth
    {.from = 236, .into = 235, .level = 3, .friendship = 10}, // Futreth
    {.from = 236, .into = 275, .level = 3, .care = Well}, // Mukux
    {.from = 237, .into = 7, .level = 5}, // Shaebek
    {.from = 237, .into = 220, .level = 6, .points = {{Dragon, 4}}}, // Drydorn
    {.from = 237, .into = 482, .level = 7, .points = {{Dragon, 7}}, .friendship = 15}, // Dytrosvok
    {.from = 237, .into = 758, .level = 9, .points = {{Dragon, 10}}, .friendship = 20, .hidden = true}, // Puxgok
    {.from = 238, .into = 239, .level = 2}, // Shevire
    {.from = 238, .into = 280, .level = 3, .friendship = 10}, // Heajira
    {.from = 238, .into = 241, .level = 3, .care = Well}, // Wysjax
    {.from = 239, .into = 243, .level = 5}, // Plurbell
    {.from = 239, .into = 671, .level = 6, .points = {{Insect, 4}}}, // Zesdikquev
    {.from = 239, .into = 460, .level = 7, .points = {{Insect, 7}}, .wins = 15}, // Gezis
    {.from = 239, .into = 245, .level = 9, .points = {{Insect, 10}}, .friendship = 10, .wins = 10, .hidden = true},
    {.from = 240, .into = 246, .level = 5}, // Taswane
    {.from = 240, .into = 599, .level = 6, .points = {{Plant, 4}}}, // Dylane
    {.from = 240, .into = 473, .level = 7, .points = {{Plant, 7}}, .care = Well}, // Shuxkozfar
    {.from = 240, .into = 593, .level = 9, .points = {{Plant, 10}, {Bird, 4}}, .care = Well, .hidden = true},
    {.from = 241, .into = 473, .level = 5}, // Shuxkozfar
    {.from = 241, .into = 246, .level = 6, .points = {{Plant, 4}}}, // Taswane
    {.from = 241, .into = 593, .level = 7, .points = {{Plant, 7}}, .care = Well}, // Braivlek
    {.from = 241, .into = 599, .level = 9, .points = {{Plant, 10}}, .care = Well, .hidden = true}, // Dylane
    {.from = 242, .into = 39, .level = 18}, // Boukpop
    {.from = 242, .into = 695, .level = 21, .points = {{Machine, 20}}}, // Fuvgant
    {.from = 242, .into = 614, .level = 26, .points = {{Machine, 35}}, .wins = 40}, // Greatul
    {.from = 242, .into = 781, .level = 28, .points = {{Machine, 35}}, .wins = 50, .hidden = true}, // Thaerar
    {.from = 243, .into = 461, .level = 18}, // Jiosant
    {.from = 243, .into = 82, .level = 20, .points = {{Insect, 20}}}, // Plyvop
    {.from = 243, .into = 254, .level = 25, .points = {{Insect, 30}}, .wins = 40}, // Baekbax
    {.from = 243, .into = 580, .level = 28, .points = {{Insect, 45}}, .item = 152}, // Jovis
    {.from = 244, .into = 257, .level = 18}, // Gingenthos
    {.from = 244, .into = 430, .level = 20, .points = {{Insect, 20}}}, // Staivel
    {.from = 244, .into = 586, .level = 24, .points = {{Insect, 25}}, .friendship = 35}, // Fyxdez
    {.from = 244, .into = 580, .level = 28, .points = {{Insect, 45}}, .item = 152}, // Jovis
    {.from = 245, .into = 82, .level = 18}, // Plyvop
    {.from = 245, .into = 61, .level = 22, .points = {{Insect, 20}}}, // Thofith
    {.from = 245, .into = 586, .level = 24, .points = {{Insect, 25}}, .friendship = 35}, // Fyxdez
    {.from = 245, .into = 634, .level = 28, .points = {{Insect, 35}}, .item = 146}, // Garlira
    {.from = 246, .into = 258, .level = 18}, // Barwost
    {.from = 246, .into = 259, .level = 22, .points = {{Plant, 20}}}, // Laikrova
    {.from = 246, .into = 61, .level = 26, .points = {{Insect, 35}}, .friendship = 20, .wins = 25}, // Thofith
    {.from = 246, .into = 600, .level = 28, .points = {{Plant, 40}, {Holy, 15}}, .care = Well, .hidden = true},
    {.from = 247, .into = 93, .level = 34}, // Taezpire
    {.from = 247, .into = 135, .level = 36, .points = {{Beast, 35}}}, // Dreltar (Black)
    {.from = 247, .into = 108, .level = 42, .points = {{Beast, 55}}, .wins = 60}, // Bruzjoufax
    {.from = 247, .into = 142, .level = 46, .points = {{Beast, 65}, {Dark, 20}}, .wins = 75, .hidden = true},
    {.from = 248, .into = 726, .level = 34}, // Sourez
    {.from = 248, .into = 92, .level = 37, .points = {{Dragon, 40}}}, // Lextez
    {.from = 248, .into = 117, .level = 41, .points = {{Dragon, 50}}, .friendship = 50}, // Ruxquymova
    {.from = 248, .into = 85, .level = 46, .points = {{Dragon, 75}}, .friendship = 60, .hidden = true}, // Rasthilpop
    {.from = 249, .into = 369, .level = 34}, // Haizlis
    {.from = 249, .into = 103, .level = 36, .points = {{Dragon, 35}}}, // Jaeztez
    {.from = 249, .into = 350, .level = 43, .points = {{Dragon, 60}}, .friendship = 30, .wins = 35}, // Deathane
    {.from = 249, .into = 734, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 250, .into = 100, .level = 34}, // Bygev
    {.from = 250, .into = 467, .level = 37, .points = {{Aquatic, 40}}}, // Stavgorn
    {.from = 250, .into = 104, .level = 41, .points = {{Aquatic, 50}}, .friendship = 50}, // Pluzvire
    {.from = 250, .into = 423, .level = 46, .points = {{Aquatic, 70}}, .wins = 75, .hidden = true}, // Styplurk
    {.from = 251, .into = 260, .level = 34}, // Naivobb
    {.from = 251, .into = 423, .level = 37, .points = {{Aquatic, 40}}}, // Styplurk
    {.from = 251, .into = 387, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Waextell
    {.from = 251, .into = 99, .level = 46, .points = {{Aquatic, 70}}, .care = Well, .hidden = true}, // Widax
    {.from = 252, .into = 260, .level = 34}, // Naivobb
    {.from = 252, .into = 99, .level = 37, .points = {{Aquatic, 40}}}, // Widax
    {.from = 252, .into = 387, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Waextell
    {.from = 252, .into = 663, .level = 46, .points = {{Aquatic, 75}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 253, .into = 91, .level = 34}, // Boulish
    {.from = 253, .into = 86, .level = 37, .points = {{Dragon, 40}}}, // Rasthilpop (Virus)
    {.from = 253, .into = 548, .level = 42, .points = {{Dragon, 55}}, .wins = 60}, // Rasthilpop
    {.from = 253, .into = 735, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .wins = 75, .hidden = true},
    {.from = 254, .into = 140, .level = 34}, // Zoulhop
    {.from = 254, .into = 462, .level = 36, .points = {{Insect, 35}}}, // Poupeasina
    {.from = 254, .into = 150, .level = 42, .points = {{Insect, 55}}, .friendship = 50}, // Weazhirop (Red)
    {.from = 254, .into = 111, .level = 46, .points = {{Plant, 75}}, .wins = 75, .hidden = true}, // Kaishel
    {.from = 255, .into = 119, .level = 34}, // Plivoxar
    {.from = 255, .into = 123, .level = 38, .points = {{Dragon, 45}}}, // Wulfost
    {.from = 255, .into = 387, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Waextell
    {.from = 255, .into = 727, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .wins = 75, .hidden = true}, // Sadrix
    {.from = 257, .into = 150, .level = 34}, // Weazhirop (Red)
    {.from = 257, .into = 137, .level = 36, .points = {{Insect, 35}}}, // Weazhirop (Blue)
    {.from = 257, .into = 462, .level = 41, .points = {{Insect, 50}}, .wins = 60}, // Poupeasina
    {.from = 257, .into = 581, .level = 46, .points = {{Insect, 75}}, .item = 153}, // Laenel
    {.from = 258, .into = 134, .level = 34}, // Tokgish
    {.from = 258, .into = 111, .level = 38, .points = {{Plant, 45}}}, // Kaishel
    {.from = 258, .into = 140, .level = 42, .points = {{Insect, 55}}, .wins = 60}, // Zoulhop
    {.from = 258, .into = 118, .level = 46, .points = {{Bird, 70}, {Plant, 20}}, .care = Well, .hidden = true},
    {.from = 259, .into = 134, .level = 34}, // Tokgish
    {.from = 259, .into = 601, .level = 36, .points = {{Plant, 35}}}, // Jaixgith
    {.from = 259, .into = 118, .level = 42, .points = {{Bird, 55}}, .care = Well}, // Vizvire
    {.from = 259, .into = 111, .level = 46, .points = {{Plant, 75}}, .wins = 75, .hidden = true}, // Kaishel
    {.from = 260, .into = 262, .level = 52}, // Denlok
    {.from = 260, .into = 539, .level = 55, .points = {{Holy, 55}}}, // Theazbun
    {.from = 260, .into = 184, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Grykost
    {.from = 260, .into = 769, .level = 66, .points = {{Plant, 95}, {Beast, 30}}, .wins = 110, .hidden = true}, // Giwul
    {.from = 261, .into = 187, .level = 52}, // Wiojix
    {.from = 261, .into = 591, .level = 57, .points = {{Dark, 65}}}, // Wezux
    {.from = 261, .into = 186, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Reangek
    {.from = 261, .into = 751, .level = 66, .points = {{Dark, 105}, {Holy, 30}}, .care = Well, .hidden = true},
    {.from = 262, .into = 349, .level = 74}, // Thiosbant
    {.from = 263, .into = 264, .level = 2}, // Paxfez
    {.from = 263, .into = 10, .level = 3, .friendship = 10}, // Louxkek
    {.from = 263, .into = 288, .level = 3, .care = Well}, // Braelsek
    {.from = 264, .into = 19, .level = 5}, // Keakrop
    {.from = 264, .into = 17, .level = 6, .points = {{Dark, 4}}}, // Jaekwiokyx
    {.from = 264, .into = 16, .level = 7, .points = {{Beast, 7}}, .wins = 15}, // Daiksez
    {.from = 264, .into = 265, .level = 9, .points = {{Dark, 10}}, .care = Hungry, .hidden = true}, // Diosdar
    {.from = 265, .into = 57, .level = 18}, // Louzkith
    {.from = 265, .into = 52, .level = 22, .points = {{Dark, 20}}}, // Jurquyx
    {.from = 265, .into = 49, .level = 24, .points = {{Dark, 25}}, .wins = 40}, // Saishurk
    {.from = 265, .into = 780, .level = 28, .points = {{Dark, 40}}, .item = 166}, // Rirlar
    {.from = 266, .into = 216, .level = 2}, // Quaqueth
    {.from = 266, .into = 290, .level = 3, .friendship = 10}, // Newel
    {.from = 266, .into = 267, .level = 3, .care = Well}, // Brunez
    {.from = 267, .into = 224, .level = 5}, // Bruthok
    {.from = 267, .into = 26, .level = 6, .points = {{Beast, 4}}}, // Zefar
    {.from = 267, .into = 24, .level = 7, .points = {{Beast, 7}}, .care = Well}, // Vaixfira
    {.from = 267, .into = 22, .level = 9, .points = {{Beast, 10}, {Aquatic, 4}}, .care = Well, .hidden = true},
    {.from = 268, .into = 269, .level = 2}, // Shaekmyx
    {.from = 268, .into = 217, .level = 3, .friendship = 10}, // Styksez
    {.from = 268, .into = 273, .level = 3, .care = Well}, // Bynquant
    {.from = 269, .into = 6, .level = 5}, // Vavun
    {.from = 269, .into = 569, .level = 6, .points = {{Machine, 4}}}, // Vavun (Black)
    {.from = 269, .into = 738, .level = 7, .points = {{Machine, 7}}, .friendship = 15}, // Kosjun
    {.from = 269, .into = 367, .level = 9, .points = {{Dragon, 10}, {Machine, 4}}, .care = Well, .hidden = true},
    {.from = 270, .into = 217, .level = 2}, // Styksez
    {.from = 270, .into = 457, .level = 3, .friendship = 10}, // Rervith
    {.from = 270, .into = 239, .level = 3, .care = Well}, // Shevire
    {.from = 271, .into = 457, .level = 2}, // Rervith
    {.from = 271, .into = 269, .level = 3, .friendship = 10}, // Shaekmyx
    {.from = 271, .into = 455, .level = 3, .care = Well}, // Janrish
    {.from = 272, .into = 273, .level = 2}, // Bynquant
    {.from = 272, .into = 264, .level = 3, .friendship = 10}, // Paxfez
    {.from = 272, .into = 240, .level = 3, .care = Well}, // Wiokelfek
    {.from = 273, .into = 17, .level = 5}, // Jaekwiokyx
    {.from = 273, .into = 232, .level = 6, .points = {{Dark, 4}}}, // Zolbearwok
    {.from = 273, .into = 415, .level = 7, .points = {{Dark, 7}}, .wins = 15}, // Maelshux
    {.from = 273, .into = 265, .level = 9, .points = {{Dark, 10}}, .care = Hungry, .hidden = true}, // Diosdar
    {.from = 274, .into = 275, .level = 2}, // Mukux
    {.from = 274, .into = 267, .level = 3, .friendship = 10}, // Brunez
    {.from = 274, .into = 280, .level = 3, .care = Well}, // Heajira
    {.from = 275, .into = 26, .level = 5}, // Zefar
    {.from = 275, .into = 23, .level = 6, .points = {{Beast, 4}}}, // Posfek
    {.from = 275, .into = 221, .level = 7, .points = {{Beast, 7}}, .care = Well}, // Nearzish
    {.from = 275, .into = 416, .level = 9, .points = {{Beast, 10}, {Dark, 4}}, .wins = 20, .hidden = true},
    {.from = 276, .into = 277, .level = 2}, // Nekrobb
    {.from = 276, .into = 237, .level = 3, .friendship = 10}, // Stohytreth
    {.from = 276, .into = 214, .level = 3, .care = Well}, // Kiosmezgix
    {.from = 277, .into = 233, .level = 5}, // Mougrul
    {.from = 277, .into = 514, .level = 6, .points = {{Dragon, 4}}}, // Zutok
    {.from = 277, .into = 596, .level = 7, .points = {{Beast, 7}}, .friendship = 10, .wins = 10}, // Bobrok
    {.from = 277, .into = 731, .level = 9, .points = {{Dragon, 10}, {Dark, 4}}, .wins = 20, .hidden = true}, // Veatorn
    {.from = 278, .into = 280, .level = 2}, // Heajira
    {.from = 278, .into = 239, .level = 3, .friendship = 10}, // Shevire
    {.from = 278, .into = 457, .level = 3, .care = Well}, // Rervith
    {.from = 280, .into = 244, .level = 5}, // Nuxkos
    {.from = 280, .into = 245, .level = 6, .points = {{Insect, 4}}}, // Hoxsane
    {.from = 280, .into = 567, .level = 7, .points = {{Insect, 7}}, .wins = 15}, // Jidrell
    {.from = 280, .into = 702, .level = 9, .points = {{Insect, 10}, {Beast, 4}}, .wins = 20, .hidden = true}, // Lounwyx
    {.from = 281, .into = 241, .level = 2}, // Wysjax
    {.from = 281, .into = 240, .level = 3, .friendship = 10}, // Wiokelfek
    {.from = 281, .into = 280, .level = 3, .care = Well}, // Heajira
    {.from = 282, .into = 290, .level = 2}, // Newel
    {.from = 282, .into = 452, .level = 3, .friendship = 10}, // Byntek
    {.from = 282, .into = 269, .level = 3, .care = Well}, // Shaekmyx
    {.from = 283, .into = 284, .level = 2}, // Brizwina
    {.from = 283, .into = 12, .level = 3, .friendship = 10}, // Zislobb
    {.from = 283, .into = 217, .level = 3, .care = Well}, // Styksez
    {.from = 284, .into = 29, .level = 5}, // Brarfova
    {.from = 284, .into = 226, .level = 6, .points = {{Bird, 4}}}, // Naquorn
    {.from = 284, .into = 222, .level = 7, .points = {{Bird, 7}}, .friendship = 15}, // Fovquobb
    {.from = 284, .into = 757, .level = 9, .points = {{Bird, 10}}, .friendship = 20, .hidden = true}, // Raizvire
    {.from = 285, .into = 12, .level = 2}, // Zislobb
    {.from = 285, .into = 284, .level = 3, .friendship = 10}, // Brizwina
    {.from = 285, .into = 215, .level = 3, .care = Well}, // Mioltel
    {.from = 287, .into = 288, .level = 2}, // Braelsek
    {.from = 287, .into = 215, .level = 3, .friendship = 10}, // Mioltel
    {.from = 287, .into = 214, .level = 3, .care = Well}, // Kiosmezgix
    {.from = 288, .into = 218, .level = 5}, // Biolfop
    {.from = 288, .into = 28, .level = 6, .points = {{Beast, 4}}}, // Wainful
    {.from = 288, .into = 24, .level = 7, .points = {{Beast, 7}}, .care = Well}, // Vaixfira
    {.from = 288, .into = 219, .level = 9, .points = {{Beast, 10}, {Aquatic, 4}}, .wins = 20, .hidden = true},
    {.from = 289, .into = 288, .level = 2}, // Braelsek
    {.from = 289, .into = 11, .level = 3, .friendship = 10}, // Razshish
    {.from = 289, .into = 12, .level = 3, .care = Well}, // Zislobb
    {.from = 290, .into = 227, .level = 5}, // Kraentek
    {.from = 290, .into = 230, .level = 6, .points = {{Aquatic, 4}}}, // Hasquell
    {.from = 290, .into = 595, .level = 7, .points = {{Aquatic, 7}}, .care = Well}, // Krerpun
    {.from = 290, .into = 594, .level = 9, .points = {{Aquatic, 10}}, .care = Well, .hidden = true}, // Trixtell
    {.from = 291, .into = 452, .level = 2}, // Byntek
    {.from = 291, .into = 216, .level = 3, .friendship = 10}, // Quaqueth
    {.from = 291, .into = 288, .level = 3, .care = Well}, // Braelsek
    {.from = 292, .into = 240, .level = 2}, // Wiokelfek
    {.from = 292, .into = 241, .level = 3, .friendship = 10}, // Wysjax
    {.from = 292, .into = 290, .level = 3, .care = Well}, // Newel
    {.from = 293, .into = 267, .level = 2}, // Brunez
    {.from = 293, .into = 215, .level = 3, .friendship = 10}, // Mioltel
    {.from = 293, .into = 9, .level = 3, .care = Well}, // Baikjeth
    {.from = 294, .into = 335, .level = 74}, // Vedrira
    {.from = 294, .into = 765, .level = 90, .points = {{Dragon, 110}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 300, .into = 557, .level = 95, .points = {{Holy, 100}}, .wins = 105, .item = 408}, // Sealhobb Onyx Fall
    {.from = 302, .into = 362, .level = 74}, // Brainpez
    {.from = 331, .into = 597, .level = 74}, // Forwop
    {.from = 331, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 337, .into = 335, .level = 74}, // Vedrira
    {.from = 337, .into = 765, .level = 84, .points = {{Dragon, 90}}, .wins = 140}, // Lasvire: Destroy Mode
    {.from = 337, .into = 557, .level = 90, .points = {{Holy, 125}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 338, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 338, .into = 343, .level = 90, .points = {{Dark, 110}}, .wins = 175, .hidden = true},
    {.from = 342, .into = 345, .level = 52}, // Demon
    {.from = 342, .into = 338, .level = 57, .points = {{Holy, 65}}}, // Tysjish
    {.from = 342, .into = 210, .level = 60, .points = {{Dark, 70}}, .friendship = 65}, // Trouzpell (Vice)
    {.from = 342, .into = 158, .level = 66, .points = {{Holy, 105}}, .wins = 110, .hidden = true}, // Thaeshis
    {.from = 342, .into = 561, .level = 66, .points = {{Dark, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 345, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 345, .into = 343, .level = 90, .points = {{Dark, 110}}, .wins = 175, .hidden = true},
    {.from = 347, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 348, .into = 349, .level = 74}, // Thiosbant
    {.from = 348, .into = 597, .level = 90, .points = {{Beast, 110}, {Machine, 40}}, .care = Well, .hidden = true},
    {.from = 350, .into = 485, .level = 52}, // Feangira
    {.from = 350, .into = 653, .level = 55, .points = {{Dragon, 55}}}, // Haezrire
    {.from = 350, .into = 166, .level = 60, .points = {{Dragon, 70}}, .care = Well}, // Tivzezjux
    {.from = 350, .into = 353, .level = 66, .points = {{Dragon, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 351, .into = 207, .level = 52}, // Trouzpell (Virtue)
    {.from = 351, .into = 776, .level = 57, .points = {{Holy, 65}}}, // Wipek
    {.from = 351, .into = 158, .level = 62, .points = {{Holy, 80}}, .wins = 90}, // Thaeshis
    {.from = 351, .into = 203, .level = 66, .points = {{Holy, 95}}, .care = Well, .hidden = true}, // Fyrteth
    {.from = 352, .into = 195, .level = 52}, // Breldeth
    {.from = 352, .into = 665, .level = 55, .points = {{Bird, 55}}}, // Saxnyx
    {.from = 352, .into = 354, .level = 61, .points = {{Bird, 75}}, .friendship = 40, .wins = 55}, // Kroldez
    {.from = 352, .into = 648, .level = 66, .points = {{Machine, 95}, {Bird, 30}}, .friendship = 80, .hidden = true},
    {.from = 353, .into = 355, .level = 74}, // Tarquith: Fighter Mode
    {.from = 353, .into = 356, .level = 90, .points = {{Holy, 110}}, .friendship = 95, .item = 598},
    {.from = 354, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 354, .into = 334, .level = 90, .points = {{Bird, 140}}, .friendship = 95, .item = 584},
    {.from = 357, .into = 484, .level = 34}, // Syjoukrurk
    {.from = 357, .into = 119, .level = 36, .points = {{Dragon, 35}}}, // Plivoxar
    {.from = 357, .into = 350, .level = 43, .points = {{Dragon, 60}}, .friendship = 30, .wins = 35}, // Deathane
    {.from = 357, .into = 726, .level = 46, .points = {{Dragon, 75}}, .friendship = 60, .hidden = true}, // Sourez
    {.from = 358, .into = 518, .level = 74}, // Beanpok
    {.from = 358, .into = 333, .level = 90, .points = {{Plant, 110}}, .care = Well, .hidden = true},
    {.from = 359, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 359, .into = 333, .level = 90, .points = {{Plant, 110}}, .care = Well, .hidden = true},
    {.from = 360, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 360, .into = 355, .level = 90, .points = {{Dragon, 140}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 364, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 364, .into = 300, .level = 86, .points = {{Holy, 110}}, .friendship = 75}, // Sealhobb Onyx
    {.from = 364, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 366, .into = 362, .level = 74}, // Brainpez
    {.from = 366, .into = 518, .level = 85, .points = {{Holy, 100}}, .wins = 140}, // Beanpok
    {.from = 366, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 367, .into = 368, .level = 18}, // Ridioxtel
    {.from = 367, .into = 546, .level = 21, .points = {{Dragon, 20}}}, // Touvquar
    {.from = 367, .into = 573, .level = 24, .points = {{Dragon, 25}}, .care = Well}, // Gankish
    {.from = 367, .into = 249, .level = 28, .points = {{Dragon, 35}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 368, .into = 369, .level = 34}, // Haizlis
    {.from = 368, .into = 736, .level = 37, .points = {{Dragon, 40}}}, // Boulish (Orange)
    {.from = 368, .into = 734, .level = 42, .points = {{Dragon, 55}}, .wins = 60}, // Pelmel
    {.from = 368, .into = 95, .level = 46, .points = {{Machine, 75}}, .care = Well, .hidden = true}, // Viothane
    {.from = 369, .into = 166, .level = 52}, // Tivzezjux
    {.from = 369, .into = 168, .level = 57, .points = {{Dragon, 65}}}, // Mufek
    {.from = 369, .into = 370, .level = 60, .points = {{Holy, 70}}, .care = Well}, // Briostek
    {.from = 369, .into = 403, .level = 66, .points = {{Dragon, 85}, {Beast, 30}}, .care = Well, .hidden = true},
    {.from = 370, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 370, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 373, .into = 548, .level = 34}, // Rasthilpop
    {.from = 373, .into = 86, .level = 37, .points = {{Dragon, 40}}}, // Rasthilpop (Virus)
    {.from = 373, .into = 589, .level = 43, .points = {{Dark, 60}}, .wins = 60}, // Naikquel
    {.from = 373, .into = 727, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .wins = 75, .hidden = true}, // Sadrix
    {.from = 376, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 376, .into = 518, .level = 90, .points = {{Holy, 125}, {Beast, 40}}, .wins = 175, .hidden = true},
    {.from = 377, .into = 118, .level = 34}, // Vizvire
    {.from = 377, .into = 527, .level = 38, .points = {{Bird, 45}}}, // Hezaexpax
    {.from = 377, .into = 120, .level = 42, .points = {{Bird, 55}}, .friendship = 50}, // Kekzobb
    {.from = 377, .into = 763, .level = 46, .points = {{Bird, 70}, {Holy, 20}}, .friendship = 60, .hidden = true},
    {.from = 378, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 378, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 379, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 379, .into = 651, .level = 90, .points = {{Machine, 110}, {Insect, 40}}, .wins = 175, .hidden = true},
    {.from = 380, .into = 597, .level = 74}, // Forwop
    {.from = 384, .into = 349, .level = 74}, // Thiosbant
    {.from = 384, .into = 765, .level = 90, .points = {{Dragon, 110}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 385, .into = 154, .level = 52}, // Zolwax
    {.from = 385, .into = 156, .level = 56, .points = {{Machine, 60}}}, // Beazun
    {.from = 385, .into = 153, .level = 62, .points = {{Machine, 80}}, .friendship = 65}, // Draezost
    {.from = 385, .into = 159, .level = 66, .points = {{Machine, 95}, {Dark, 30}}, .wins = 110, .hidden = true},
    {.from = 387, .into = 172, .level = 52}, // Zunez
    {.from = 387, .into = 653, .level = 55, .points = {{Dragon, 55}}}, // Haezrire
    {.from = 387, .into = 360, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Tarquith: Dragon Mode (Black)
    {.from = 387, .into = 184, .level = 66, .points = {{Dark, 95}, {Aquatic, 30}}, .wins = 110, .hidden = true},
    {.from = 388, .into = 362, .level = 74}, // Brainpez
    {.from = 399, .into = 299, .level = 74}, // Sealhobb
    {.from = 399, .into = 333, .level = 90, .points = {{Plant, 110}}, .care = Well, .hidden = true},
    {.from = 403, .into = 362, .level = 74}, // Brainpez
    {.from = 403, .into = 597, .level = 90, .points = {{Beast, 110}, {Machine, 40}}, .care = Well, .hidden = true},
    {.from = 415, .into = 48, .level = 18}, // Dorhish
    {.from = 415, .into = 47, .level = 21, .points = {{Dark, 20}}}, // Turthek
    {.from = 415, .into = 420, .level = 26, .points = {{Beast, 35}}, .wins = 40}, // Mikek
    {.from = 415, .into = 753, .level = 28, .points = {{Dark, 35}}, .wins = 50, .hidden = true}, // Feagyx
    {.from = 416, .into = 247, .level = 18}, // Zylhux
    {.from = 416, .into = 419, .level = 21, .points = {{Beast, 20}}}, // Truwell
    {.from = 416, .into = 73, .level = 25, .points = {{Beast, 30}}, .friendship = 35}, // Lazneth
    {.from = 416, .into = 661, .level = 28, .points = {{Beast, 35}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 417, .into = 144, .level = 34}, // Hioznith
    {.from = 417, .into = 99, .level = 37, .points = {{Aquatic, 40}}}, // Widax
    {.from = 417, .into = 663, .level = 43, .points = {{Aquatic, 60}}, .care = Well}, // Piskish
    {.from = 417, .into = 369, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 419, .into = 135, .level = 34}, // Dreltar (Black)
    {.from = 419, .into = 93, .level = 37, .points = {{Beast, 40}}}, // Taezpire
    {.from = 419, .into = 142, .level = 41, .points = {{Beast, 50}}, .wins = 60}, // Draizkorn
    {.from = 419, .into = 107, .level = 46, .points = {{Dark, 65}}, .wins = 75, .hidden = true}, // Stainhop
    {.from = 420, .into = 145, .level = 34}, // Wuswaigros
    {.from = 420, .into = 135, .level = 36, .points = {{Beast, 35}}}, // Dreltar (Black)
    {.from = 420, .into = 142, .level = 41, .points = {{Beast, 50}}, .wins = 60}, // Draizkorn
    {.from = 420, .into = 670, .level = 46, .points = {{Aquatic, 70}}, .wins = 75, .hidden = true}, // Brikpina
    {.from = 421, .into = 172, .level = 52}, // Zunez
    {.from = 421, .into = 202, .level = 55, .points = {{Dragon, 55}}}, // Sashez
    {.from = 421, .into = 170, .level = 62, .points = {{Aquatic, 80}}, .care = Well}, // Laevop
    {.from = 421, .into = 649, .level = 66, .points = {{Machine, 95}, {Aquatic, 30}}, .care = Well, .hidden = true},
    {.from = 423, .into = 262, .level = 52}, // Denlok
    {.from = 423, .into = 170, .level = 57, .points = {{Aquatic, 65}}}, // Laevop
    {.from = 423, .into = 175, .level = 61, .points = {{Beast, 75}}, .friendship = 40, .wins = 55}, // Shosturk
    {.from = 423, .into = 184, .level = 66, .points = {{Dark, 95}, {Aquatic, 30}}, .wins = 110, .hidden = true},
    {.from = 430, .into = 137, .level = 34}, // Weazhirop (Blue)
    {.from = 430, .into = 150, .level = 37, .points = {{Insect, 40}}}, // Weazhirop (Red)
    {.from = 430, .into = 601, .level = 41, .points = {{Plant, 50}}, .care = Well}, // Jaixgith
    {.from = 430, .into = 743, .level = 46, .points = {{Machine, 65}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 431, .into = 137, .level = 34}, // Weazhirop (Blue)
    {.from = 431, .into = 140, .level = 37, .points = {{Insect, 40}}}, // Zoulhop
    {.from = 431, .into = 146, .level = 41, .points = {{Machine, 50}}, .care = Well}, // Lazpant
    {.from = 431, .into = 581, .level = 46, .points = {{Insect, 75}}, .item = 153}, // Laenel
    {.from = 435, .into = 122, .level = 34}, // Stiogost
    {.from = 435, .into = 385, .level = 38, .points = {{Machine, 45}}}, // Guthun
    {.from = 435, .into = 756, .level = 42, .points = {{Machine, 55}}, .friendship = 50}, // Zaifobb
    {.from = 435, .into = 95, .level = 46, .points = {{Machine, 75}}, .care = Well, .hidden = true}, // Viothane
    {.from = 440, .into = 104, .level = 34}, // Pluzvire
    {.from = 440, .into = 260, .level = 38, .points = {{Aquatic, 45}}}, // Naivobb
    {.from = 440, .into = 423, .level = 42, .points = {{Aquatic, 55}}, .wins = 60}, // Styplurk
    {.from = 440, .into = 110, .level = 46, .points = {{Dark, 75}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 448, .into = 735, .level = 34}, // Gykynrorn
    {.from = 448, .into = 123, .level = 38, .points = {{Dragon, 45}}}, // Wulfost
    {.from = 448, .into = 727, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Sadrix
    {.from = 448, .into = 87, .level = 46, .points = {{Dark, 70}}, .care = Hurt, .hidden = true}, // Zaedrek
    {.from = 452, .into = 8, .level = 5}, // Bogrix
    {.from = 452, .into = 227, .level = 6, .points = {{Aquatic, 4}}}, // Kraentek
    {.from = 452, .into = 222, .level = 7, .points = {{Bird, 7}}, .friendship = 15}, // Fovquobb
    {.from = 452, .into = 453, .level = 9, .points = {{Dragon, 10}, {Aquatic, 4}}, .care = Well, .hidden = true},
    {.from = 453, .into = 563, .level = 18}, // Gryxsant
    {.from = 453, .into = 36, .level = 21, .points = {{Dragon, 20}}}, // Paizeth
    {.from = 453, .into = 45, .level = 25, .points = {{Aquatic, 30}}, .care = Well}, // Lourkith
    {.from = 453, .into = 724, .level = 28, .points = {{Dragon, 45}, {Bird, 15}}, .care = Well, .hidden = true},
    {.from = 454, .into = 455, .level = 2}, // Janrish
    {.from = 454, .into = 9, .level = 3, .friendship = 10}, // Baikjeth
    {.from = 454, .into = 284, .level = 3, .care = Well}, // Brizwina
    {.from = 455, .into = 25, .level = 5}, // Muvgel
    {.from = 455, .into = 223, .level = 6, .points = {{Beast, 4}}}, // Qualquyx
    {.from = 455, .into = 15, .level = 7, .points = {{Holy, 7}}, .friendship = 15}, // Quathek
    {.from = 455, .into = 757, .level = 9, .points = {{Bird, 10}}, .friendship = 20, .hidden = true}, // Raizvire
    {.from = 456, .into = 457, .level = 2}, // Rervith
    {.from = 456, .into = 217, .level = 3, .friendship = 10}, // Styksez
    {.from = 456, .into = 452, .level = 3, .care = Well}, // Byntek
    {.from = 457, .into = 242, .level = 5}, // Gaevrykgel
    {.from = 457, .into = 605, .level = 6, .points = {{Machine, 4}}}, // Vorhire
    {.from = 457, .into = 694, .level = 7, .points = {{Bird, 7}}, .care = Well}, // Grithobb
    {.from = 457, .into = 773, .level = 9, .points = {{Dragon, 10}, {Machine, 4}}, .wins = 20, .hidden = true},
    {.from = 460, .into = 254, .level = 18}, // Baekbax
    {.from = 460, .into = 82, .level = 20, .points = {{Insect, 20}}}, // Plyvop
    {.from = 460, .into = 461, .level = 24, .points = {{Insect, 25}}, .wins = 40}, // Jiosant
    {.from = 460, .into = 634, .level = 28, .points = {{Insect, 35}}, .item = 146}, // Garlira
    {.from = 461, .into = 462, .level = 34}, // Poupeasina
    {.from = 461, .into = 137, .level = 36, .points = {{Insect, 35}}}, // Weazhirop (Blue)
    {.from = 461, .into = 150, .level = 42, .points = {{Insect, 55}}, .friendship = 50}, // Weazhirop (Red)
    {.from = 461, .into = 110, .level = 46, .points = {{Dark, 75}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 462, .into = 463, .level = 52}, // Faifop
    {.from = 462, .into = 650, .level = 57, .points = {{Machine, 65}}}, // Kokkilobb
    {.from = 462, .into = 183, .level = 60, .points = {{Insect, 70}}, .friendship = 40, .wins = 55}, // Polant
    {.from = 462, .into = 759, .level = 66, .points = {{Insect, 105}, {Machine, 30}}, .wins = 110, .hidden = true},
    {.from = 463, .into = 651, .level = 74}, // Vaigros
    {.from = 464, .into = 349, .level = 74}, // Thiosbant
    {.from = 464, .into = 597, .level = 90, .points = {{Beast, 110}, {Machine, 40}}, .care = Well, .hidden = true},
    {.from = 466, .into = 467, .level = 34}, // Stavgorn
    {.from = 466, .into = 104, .level = 36, .points = {{Aquatic, 35}}}, // Pluzvire
    {.from = 466, .into = 387, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Waextell
    {.from = 466, .into = 100, .level = 46, .points = {{Aquatic, 75}}, .friendship = 60, .hidden = true}, // Bygev
    {.from = 467, .into = 171, .level = 52}, // Mikkell
    {.from = 467, .into = 170, .level = 57, .points = {{Aquatic, 65}}}, // Laevop
    {.from = 467, .into = 262, .level = 60, .points = {{Aquatic, 70}}, .wins = 90}, // Denlok
    {.from = 467, .into = 559, .level = 66, .points = {{Aquatic, 105}, {Machine, 30}}, .care = Well, .hidden = true},
    {.from = 471, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 471, .into = 597, .level = 90, .points = {{Beast, 110}, {Machine, 40}}, .care = Well, .hidden = true},
    {.from = 473, .into = 750, .level = 18}, // Broxjost
    {.from = 473, .into = 259, .level = 22, .points = {{Plant, 20}}}, // Laikrova
    {.from = 473, .into = 258, .level = 26, .points = {{Plant, 35}}, .wins = 40}, // Barwost
    {.from = 473, .into = 61, .level = 28, .points = {{Insect, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 475, .into = 204, .level = 52}, // Grodrumeth
    {.from = 475, .into = 787, .level = 56, .points = {{Beast, 60}}}, // Jatrurk
    {.from = 475, .into = 464, .level = 62, .points = {{Beast, 80}}, .friendship = 65}, // Brouzvyx
    {.from = 475, .into = 348, .level = 66, .points = {{Beast, 85}, {Machine, 30}}, .care = Well, .hidden = true},
    {.from = 478, .into = 756, .level = 34}, // Zaifobb
    {.from = 478, .into = 743, .level = 36, .points = {{Machine, 35}}}, // Rivlyzshel
    {.from = 478, .into = 124, .level = 42, .points = {{Dragon, 55}}, .friendship = 50}, // Kylwul
    {.from = 478, .into = 673, .level = 46, .points = {{Machine, 70}}, .friendship = 35, .wins = 45, .hidden = true},
    {.from = 479, .into = 464, .level = 52}, // Brouzvyx
    {.from = 479, .into = 206, .level = 56, .points = {{Beast, 60}}}, // Fionane
    {.from = 479, .into = 496, .level = 60, .points = {{Beast, 70}}, .friendship = 65}, // Fonvobb
    {.from = 479, .into = 161, .level = 66, .points = {{Beast, 95}, {Machine, 30}}, .friendship = 80, .hidden = true},
    {.from = 482, .into = 357, .level = 18}, // Thebrok
    {.from = 482, .into = 483, .level = 22, .points = {{Dragon, 20}}}, // Zeavtez
    {.from = 482, .into = 573, .level = 24, .points = {{Dragon, 25}}, .care = Well}, // Gankish
    {.from = 482, .into = 44, .level = 28, .points = {{Dragon, 35}, {Holy, 15}}, .friendship = 45, .hidden = true},
    {.from = 483, .into = 484, .level = 34}, // Syjoukrurk
    {.from = 483, .into = 756, .level = 37, .points = {{Machine, 40}}}, // Zaifobb
    {.from = 483, .into = 350, .level = 43, .points = {{Dragon, 60}}, .friendship = 30, .wins = 35}, // Deathane
    {.from = 483, .into = 369, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 484, .into = 485, .level = 52}, // Feangira
    {.from = 484, .into = 347, .level = 55, .points = {{Dragon, 55}}}, // Pashez
    {.from = 484, .into = 201, .level = 62, .points = {{Dragon, 80}}, .friendship = 65}, // Faebrell
    {.from = 484, .into = 177, .level = 66, .points = {{Dragon, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 485, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 485, .into = 355, .level = 90, .points = {{Dragon, 140}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 496, .into = 597, .level = 74}, // Forwop
    {.from = 496, .into = 764, .level = 90, .points = {{Bird, 110}, {Holy, 40}}, .friendship = 95, .hidden = true},
    {.from = 497, .into = 536, .level = 52}, // Babell
    {.from = 497, .into = 776, .level = 57, .points = {{Holy, 65}}}, // Wipek
    {.from = 497, .into = 192, .level = 62, .points = {{Holy, 80}}, .friendship = 65}, // Graivdira
    {.from = 497, .into = 181, .level = 66, .points = {{Holy, 85}, {Dark, 30}}, .care = Well, .hidden = true}, // Gavmel
    {.from = 509, .into = 299, .level = 74}, // Sealhobb
    {.from = 514, .into = 32, .level = 18}, // Gonbix
    {.from = 514, .into = 733, .level = 21, .points = {{Dragon, 20}}}, // Stakbax (Orange)
    {.from = 514, .into = 36, .level = 25, .points = {{Dragon, 30}}, .care = Well}, // Paizeth
    {.from = 514, .into = 696, .level = 28, .points = {{Dragon, 40}}, .care = Well, .hidden = true}, // Zutok (King)
    {.from = 521, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 521, .into = 651, .level = 90, .points = {{Machine, 110}, {Insect, 40}}, .wins = 175, .hidden = true},
    {.from = 524, .into = 139, .level = 34}, // Puquop
    {.from = 524, .into = 131, .level = 36, .points = {{Beast, 35}}}, // Dreltar
    {.from = 524, .into = 132, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Krouxthith
    {.from = 524, .into = 527, .level = 46, .points = {{Bird, 75}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 525, .into = 194, .level = 52}, // Tendruvik
    {.from = 525, .into = 201, .level = 57, .points = {{Dragon, 65}}}, // Faebrell
    {.from = 525, .into = 379, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Mukraeplun
    {.from = 525, .into = 177, .level = 66, .points = {{Dragon, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 526, .into = 518, .level = 74}, // Beanpok
    {.from = 527, .into = 665, .level = 52}, // Saxnyx
    {.from = 527, .into = 195, .level = 57, .points = {{Bird, 65}}}, // Breldeth
    {.from = 527, .into = 521, .level = 60, .points = {{Holy, 70}}, .friendship = 65}, // Tivsev
    {.from = 527, .into = 302, .level = 66, .points = {{Bird, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 528, .into = 335, .level = 74}, // Vedrira
    {.from = 528, .into = 765, .level = 90, .points = {{Dragon, 110}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 531, .into = 475, .level = 34}, // Taekjop
    {.from = 531, .into = 135, .level = 36, .points = {{Beast, 35}}}, // Dreltar (Black)
    {.from = 531, .into = 786, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Geanwith
    {.from = 531, .into = 103, .level = 46, .points = {{Dragon, 65}, {Beast, 20}}, .care = Well, .hidden = true},
    {.from = 535, .into = 197, .level = 52}, // Drealgos
    {.from = 535, .into = 195, .level = 57, .points = {{Bird, 65}}}, // Breldeth
    {.from = 535, .into = 665, .level = 60, .points = {{Bird, 70}}, .friendship = 65}, // Saxnyx
    {.from = 535, .into = 686, .level = 66, .points = {{Dragon, 85}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 536, .into = 299, .level = 74}, // Sealhobb
    {.from = 536, .into = 300, .level = 90, .points = {{Holy, 140}, {Dark, 40}}, .friendship = 95, .hidden = true},
    {.from = 539, .into = 518, .level = 74}, // Beanpok
    {.from = 541, .into = 335, .level = 74}, // Vedrira
    {.from = 541, .into = 518, .level = 90, .points = {{Holy, 125}, {Beast, 40}}, .wins = 175, .hidden = true},
    {.from = 545, .into = 370, .level = 52}, // Briostek
    {.from = 545, .into = 188, .level = 56, .points = {{Holy, 60}}}, // Stigova
    {.from = 545, .into = 198, .level = 62, .points = {{Holy, 80}}, .wins = 90}, // Myxduvrop
    {.from = 545, .into = 164, .level = 66, .points = {{Holy, 85}}, .friendship = 80, .hidden = true}, // Stuslova
    {.from = 546, .into = 734, .level = 34}, // Pelmel
    {.from = 546, .into = 369, .level = 37, .points = {{Dragon, 40}}}, // Haizlis
    {.from = 546, .into = 125, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Kivtheklel
    {.from = 546, .into = 88, .level = 46, .points = {{Machine, 70}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 547, .into = 535, .level = 34}, // Guxbira
    {.from = 547, .into = 527, .level = 38, .points = {{Bird, 45}}}, // Hezaexpax
    {.from = 547, .into = 545, .level = 41, .points = {{Holy, 50}}, .care = Well}, // Noltek
    {.from = 547, .into = 369, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 548, .into = 168, .level = 52}, // Mufek
    {.from = 548, .into = 360, .level = 55, .points = {{Dragon, 55}}}, // Tarquith: Dragon Mode (Black)
    {.from = 548, .into = 379, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Mukraeplun
    {.from = 548, .into = 384, .level = 66, .points = {{Machine, 105}, {Dark, 30}}, .wins = 110, .hidden = true},
    {.from = 559, .into = 362, .level = 74}, // Brainpez
    {.from = 561, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 561, .into = 343, .level = 90, .points = {{Dark, 110}}, .wins = 175, .hidden = true},
    {.from = 563, .into = 421, .level = 34}, // Neaxnobb
    {.from = 563, .into = 691, .level = 38, .points = {{Dragon, 45}}}, // Trevfire
    {.from = 563, .into = 387, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Waextell
    {.from = 563, .into = 145, .level = 46, .points = {{Beast, 70}, {Aquatic, 20}}, .friendship = 60, .hidden = true},
    {.from = 567, .into = 254, .level = 18}, // Baekbax
    {.from = 567, .into = 431, .level = 20, .points = {{Insect, 20}}}, // Heazmeth
    {.from = 567, .into = 461, .level = 24, .points = {{Insect, 25}}, .wins = 40}, // Jiosant
    {.from = 567, .into = 634, .level = 28, .points = {{Insect, 35}}, .item = 146}, // Garlira
    {.from = 568, .into = 748, .level = 18}, // Degorn
    {.from = 568, .into = 478, .level = 20, .points = {{Machine, 20}}}, // Braedell
    {.from = 568, .into = 672, .level = 26, .points = {{Machine, 35}}, .friendship = 20, .wins = 25}, // Hahel
    {.from = 568, .into = 435, .level = 28, .points = {{Machine, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 569, .into = 39, .level = 18}, // Boukpop
    {.from = 569, .into = 695, .level = 21, .points = {{Machine, 20}}}, // Fuvgant
    {.from = 569, .into = 33, .level = 26, .points = {{Machine, 35}}, .wins = 40}, // Jybun
    {.from = 569, .into = 781, .level = 28, .points = {{Machine, 35}}, .wins = 50, .hidden = true}, // Thaerar
    {.from = 570, .into = 656, .level = 18}, // Solnek
    {.from = 570, .into = 607, .level = 22, .points = {{Holy, 20}}}, // Jykshis
    {.from = 570, .into = 54, .level = 25, .points = {{Holy, 30}}, .friendship = 35}, // Krealjev
    {.from = 570, .into = 55, .level = 28, .points = {{Holy, 40}}, .friendship = 45, .hidden = true}, // Wodop
    {.from = 571, .into = 753, .level = 18}, // Feagyx
    {.from = 571, .into = 56, .level = 20, .points = {{Dark, 20}}}, // Triquel
    {.from = 571, .into = 588, .level = 26, .points = {{Dark, 35}}, .wins = 40}, // Thorzurk
    {.from = 571, .into = 49, .level = 28, .points = {{Dark, 35}}, .wins = 50, .hidden = true}, // Saishurk
    {.from = 572, .into = 37, .level = 18}, // Shuzrant
    {.from = 572, .into = 84, .level = 22, .points = {{Machine, 20}}}, // Fypish
    {.from = 572, .into = 614, .level = 26, .points = {{Machine, 35}}, .wins = 40}, // Greatul
    {.from = 572, .into = 703, .level = 28, .points = {{Machine, 35}, {Dark, 15}}, .care = Well, .hidden = true},
    {.from = 573, .into = 484, .level = 34}, // Syjoukrurk
    {.from = 573, .into = 421, .level = 36, .points = {{Dragon, 35}}}, // Neaxnobb
    {.from = 573, .into = 736, .level = 42, .points = {{Dragon, 55}}, .care = Well}, // Boulish (Orange)
    {.from = 573, .into = 369, .level = 46, .points = {{Dragon, 70}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 575, .into = 92, .level = 34}, // Lextez
    {.from = 575, .into = 89, .level = 36, .points = {{Dragon, 35}}}, // Vaivpun
    {.from = 575, .into = 576, .level = 46, .points = {{Dragon, 75}}, .item = 141}, // Daegyx
    {.from = 575, .into = 685, .level = 46, .points = {{Dragon, 65}}, .item = 142}, // Diorshux
    {.from = 576, .into = 347, .level = 52}, // Pashez
    {.from = 576, .into = 644, .level = 56, .points = {{Dragon, 60}}}, // Rostira
    {.from = 576, .into = 686, .level = 60, .points = {{Dragon, 70}}, .friendship = 40, .wins = 55}, // Quyxthez
    {.from = 576, .into = 353, .level = 66, .points = {{Dragon, 105}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 577, .into = 139, .level = 34}, // Puquop
    {.from = 577, .into = 129, .level = 36, .points = {{Beast, 35}}}, // Wisdane
    {.from = 577, .into = 133, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Draizkorn (Warden)
    {.from = 577, .into = 578, .level = 46, .points = {{Beast, 70}}, .item = 144}, // Zastire
    {.from = 578, .into = 191, .level = 52}, // Pleshar
    {.from = 578, .into = 206, .level = 56, .points = {{Beast, 60}}}, // Fionane
    {.from = 578, .into = 471, .level = 62, .points = {{Beast, 80}}, .care = Well}, // Maestez
    {.from = 578, .into = 211, .level = 66, .points = {{Beast, 105}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 579, .into = 475, .level = 34}, // Taekjop
    {.from = 579, .into = 96, .level = 38, .points = {{Beast, 45}}}, // Stuvop
    {.from = 579, .into = 647, .level = 42, .points = {{Beast, 55}}, .care = Well}, // Stelizgira
    {.from = 579, .into = 103, .level = 46, .points = {{Dragon, 65}, {Beast, 20}}, .care = Well, .hidden = true},
    {.from = 580, .into = 137, .level = 34}, // Weazhirop (Blue)
    {.from = 580, .into = 150, .level = 37, .points = {{Insect, 40}}}, // Weazhirop (Red)
    {.from = 580, .into = 462, .level = 41, .points = {{Insect, 50}}, .wins = 60}, // Poupeasina
    {.from = 580, .into = 581, .level = 46, .points = {{Insect, 75}}, .item = 153}, // Laenel
    {.from = 581, .into = 209, .level = 52}, // Siplez
    {.from = 581, .into = 463, .level = 57, .points = {{Insect, 65}}}, // Faifop
    {.from = 581, .into = 183, .level = 60, .points = {{Insect, 70}}, .friendship = 40, .wins = 55}, // Polant
    {.from = 581, .into = 189, .level = 66, .points = {{Machine, 85}, {Insect, 30}}, .care = Well, .hidden = true},
    {.from = 585, .into = 129, .level = 34}, // Wisdane
    {.from = 585, .into = 647, .level = 37, .points = {{Beast, 40}}}, // Stelizgira
    {.from = 585, .into = 786, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Geanwith
    {.from = 585, .into = 479, .level = 46, .points = {{Beast, 65}, {Machine, 20}}, .friendship = 60, .hidden = true},
    {.from = 586, .into = 150, .level = 34}, // Weazhirop (Red)
    {.from = 586, .into = 140, .level = 37, .points = {{Insect, 40}}}, // Zoulhop
    {.from = 586, .into = 134, .level = 43, .points = {{Plant, 60}}, .care = Well}, // Tokgish
    {.from = 586, .into = 756, .level = 46, .points = {{Machine, 70}}, .friendship = 60, .hidden = true}, // Zaifobb
    {.from = 588, .into = 652, .level = 34}, // Reakwar
    {.from = 588, .into = 107, .level = 36, .points = {{Dark, 35}}}, // Stainhop
    {.from = 588, .into = 113, .level = 43, .points = {{Dark, 60}}, .wins = 60}, // Brylvev
    {.from = 588, .into = 342, .level = 46, .points = {{Dark, 75}}, .care = Hurt, .hidden = true},
    {.from = 589, .into = 526, .level = 52}, // Duvnek
    {.from = 589, .into = 345, .level = 56, .points = {{Dark, 60}}}, // Demon
    {.from = 589, .into = 184, .level = 61, .points = {{Dark, 75}}, .wins = 90}, // Grykost
    {.from = 589, .into = 360, .level = 66, .points = {{Dragon, 85}}, .wins = 110, .hidden = true},
    {.from = 590, .into = 335, .level = 74}, // Vedrira
    {.from = 591, .into = 518, .level = 74}, // Beanpok
    {.from = 592, .into = 373, .level = 18}, // Wikpux
    {.from = 592, .into = 34, .level = 21, .points = {{Dragon, 20}}}, // Wikpux (Blue)
    {.from = 592, .into = 253, .level = 24, .points = {{Dragon, 25}}, .wins = 40}, // Stakbax
    {.from = 592, .into = 575, .level = 28, .points = {{Dragon, 45}}, .item = 140}, // Kasost
    {.from = 593, .into = 259, .level = 18}, // Laikrova
    {.from = 593, .into = 600, .level = 21, .points = {{Plant, 20}}}, // Brivquith
    {.from = 593, .into = 66, .level = 25, .points = {{Beast, 30}}, .care = Well}, // Lanfar
    {.from = 593, .into = 634, .level = 28, .points = {{Insect, 35}}, .item = 146}, // Garlira
    {.from = 594, .into = 45, .level = 18}, // Lourkith
    {.from = 594, .into = 417, .level = 21, .points = {{Aquatic, 20}}}, // Jakquek
    {.from = 594, .into = 251, .level = 25, .points = {{Aquatic, 30}}, .wins = 40}, // Paernell
    {.from = 594, .into = 658, .level = 28, .points = {{Aquatic, 35}}, .item = 162}, // Quywyx
    {.from = 595, .into = 417, .level = 18}, // Jakquek
    {.from = 595, .into = 70, .level = 22, .points = {{Beast, 20}}}, // Vaerlux
    {.from = 595, .into = 440, .level = 24, .points = {{Aquatic, 25}}, .wins = 40}, // Brousfix
    {.from = 595, .into = 38, .level = 28, .points = {{Machine, 40}}, .care = Well, .hidden = true}, // Thioplire
    {.from = 596, .into = 705, .level = 18}, // Zaershell
    {.from = 596, .into = 53, .level = 20, .points = {{Beast, 20}}}, // Tykmaisjis
    {.from = 596, .into = 67, .level = 26, .points = {{Beast, 35}}, .friendship = 35}, // Riozhost
    {.from = 596, .into = 575, .level = 28, .points = {{Dragon, 45}}, .item = 140}, // Kasost
    {.from = 598, .into = 80, .level = 18}, // Thoumux
    {.from = 598, .into = 77, .level = 21, .points = {{Bird, 20}}}, // Winhire
    {.from = 598, .into = 547, .level = 24, .points = {{Bird, 25}}, .care = Well}, // Zaestell
    {.from = 598, .into = 733, .level = 28, .points = {{Dragon, 40}}, .care = Well, .hidden = true}, // Stakbax (Orange)
    {.from = 599, .into = 259, .level = 18}, // Laikrova
    {.from = 599, .into = 258, .level = 22, .points = {{Plant, 20}}}, // Barwost
    {.from = 599, .into = 750, .level = 24, .points = {{Plant, 25}}, .wins = 40}, // Broxjost
    {.from = 599, .into = 600, .level = 28, .points = {{Plant, 40}, {Holy, 15}}, .care = Well, .hidden = true},
    {.from = 600, .into = 601, .level = 34}, // Jaixgith
    {.from = 600, .into = 134, .level = 38, .points = {{Plant, 45}}}, // Tokgish
    {.from = 600, .into = 121, .level = 41, .points = {{Holy, 50}}, .friendship = 50}, // Nursun
    {.from = 600, .into = 133, .level = 46, .points = {{Beast, 65}, {Holy, 20}}, .care = Well, .hidden = true},
    {.from = 601, .into = 359, .level = 52}, // Mekix
    {.from = 601, .into = 399, .level = 55, .points = {{Plant, 55}}}, // Lounhurk
    {.from = 601, .into = 701, .level = 61, .points = {{Plant, 75}}, .friendship = 65}, // Taelzyquax
    {.from = 601, .into = 667, .level = 66, .points = {{Plant, 85}, {Aquatic, 30}}, .wins = 110, .hidden = true},
    {.from = 605, .into = 781, .level = 18}, // Thaerar
    {.from = 605, .into = 39, .level = 20, .points = {{Machine, 20}}}, // Boukpop
    {.from = 605, .into = 695, .level = 25, .points = {{Machine, 30}}, .wins = 40}, // Fuvgant
    {.from = 605, .into = 38, .level = 28, .points = {{Machine, 40}}, .care = Well, .hidden = true}, // Thioplire
    {.from = 607, .into = 121, .level = 34}, // Nursun
    {.from = 607, .into = 497, .level = 37, .points = {{Holy, 40}}}, // Saxrina
    {.from = 607, .into = 351, .level = 42, .points = {{Holy, 55}}, .friendship = 30, .wins = 35}, // Vaerdax
    {.from = 607, .into = 342, .level = 46, .points = {{Dark, 75}}, .care = Hurt, .hidden = true},
    {.from = 614, .into = 146, .level = 34}, // Lazpant
    {.from = 614, .into = 385, .level = 38, .points = {{Machine, 45}}}, // Guthun
    {.from = 614, .into = 88, .level = 42, .points = {{Machine, 55}}, .wins = 60}, // Faixtun
    {.from = 614, .into = 673, .level = 46, .points = {{Machine, 70}}, .friendship = 35, .wins = 45, .hidden = true},
    {.from = 631, .into = 746, .level = 5}, // Thioplire
    {.from = 631, .into = 747, .level = 6, .points = {{Machine, 4}}}, // Povgonfok
    {.from = 631, .into = 568, .level = 7, .points = {{Machine, 7}}, .friendship = 15}, // Vetun
    {.from = 631, .into = 738, .level = 9, .points = {{Machine, 10}}, .friendship = 20, .hidden = true}, // Kosjun
    {.from = 634, .into = 140, .level = 34}, // Zoulhop
    {.from = 634, .into = 137, .level = 36, .points = {{Insect, 35}}}, // Weazhirop (Blue)
    {.from = 634, .into = 601, .level = 41, .points = {{Plant, 50}}, .care = Well}, // Jaixgith
    {.from = 634, .into = 636, .level = 46, .points = {{Bird, 65}}, .item = 147}, // Dioquok
    {.from = 635, .into = 145, .level = 34}, // Wuswaigros
    {.from = 635, .into = 131, .level = 36, .points = {{Beast, 35}}}, // Dreltar
    {.from = 635, .into = 637, .level = 46, .points = {{Beast, 75}}, .item = 150}, // Tatuvun
    {.from = 635, .into = 670, .level = 46, .points = {{Aquatic, 70}}, .wins = 75, .hidden = true}, // Brikpina
    {.from = 636, .into = 195, .level = 52}, // Breldeth
    {.from = 636, .into = 665, .level = 55, .points = {{Bird, 55}}}, // Saxnyx
    {.from = 636, .into = 354, .level = 61, .points = {{Bird, 75}}, .friendship = 40, .wins = 55}, // Kroldez
    {.from = 636, .into = 201, .level = 66, .points = {{Dragon, 105}, {Bird, 30}}, .friendship = 80, .hidden = true},
    {.from = 637, .into = 380, .level = 52}, // Graithek
    {.from = 637, .into = 175, .level = 56, .points = {{Beast, 60}}}, // Shosturk
    {.from = 637, .into = 471, .level = 62, .points = {{Beast, 80}}, .care = Well}, // Maestez
    {.from = 637, .into = 354, .level = 66, .points = {{Bird, 95}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 644, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 645, .into = 140, .level = 34}, // Zoulhop
    {.from = 645, .into = 462, .level = 36, .points = {{Insect, 35}}}, // Poupeasina
    {.from = 645, .into = 146, .level = 41, .points = {{Machine, 50}}, .care = Well}, // Lazpant
    {.from = 645, .into = 111, .level = 46, .points = {{Plant, 75}}, .wins = 75, .hidden = true}, // Kaishel
    {.from = 647, .into = 348, .level = 52}, // Hulveskar
    {.from = 647, .into = 204, .level = 57, .points = {{Beast, 65}}}, // Grodrumeth
    {.from = 647, .into = 191, .level = 60, .points = {{Beast, 70}}, .care = Well}, // Pleshar
    {.from = 647, .into = 162, .level = 66, .points = {{Dark, 105}}, .wins = 110, .hidden = true}, // Quinost
    {.from = 648, .into = 651, .level = 74}, // Vaigros
    {.from = 648, .into = 764, .level = 90, .points = {{Bird, 110}, {Holy, 40}}, .friendship = 95, .hidden = true},
    {.from = 649, .into = 349, .level = 74}, // Thiosbant
    {.from = 650, .into = 651, .level = 74}, // Vaigros
    {.from = 650, .into = 349, .level = 90, .points = {{Machine, 125}}, .wins = 175, .hidden = true}, // Thiosbant
    {.from = 652, .into = 294, .level = 52}, // Railpith
    {.from = 652, .into = 541, .level = 57, .points = {{Dark, 65}}}, // Theakhira
    {.from = 652, .into = 208, .level = 62, .points = {{Dark, 80}}, .friendship = 40, .wins = 55}, // Grozshurk
    {.from = 652, .into = 591, .level = 66, .points = {{Dark, 105}}, .care = Well, .hidden = true}, // Wezux
    {.from = 653, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 653, .into = 687, .level = 70, .points = {{Dragon, 75}}, .care = Well, .item = 576},
    {.from = 654, .into = 475, .level = 34}, // Taekjop
    {.from = 654, .into = 647, .level = 37, .points = {{Beast, 40}}}, // Stelizgira
    {.from = 654, .into = 786, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Geanwith
    {.from = 654, .into = 97, .level = 46, .points = {{Dragon, 75}, {Beast, 20}}, .care = Well, .hidden = true},
    {.from = 655, .into = 466, .level = 18}, // Kiovwish
    {.from = 655, .into = 57, .level = 22, .points = {{Dark, 20}}}, // Louzkith
    {.from = 655, .into = 658, .level = 28, .points = {{Aquatic, 35}}, .item = 162}, // Quywyx
    {.from = 655, .into = 780, .level = 28, .points = {{Dark, 40}}, .item = 166}, // Rirlar
    {.from = 656, .into = 545, .level = 34}, // Noltek
    {.from = 656, .into = 497, .level = 37, .points = {{Holy, 40}}}, // Saxrina
    {.from = 656, .into = 121, .level = 41, .points = {{Holy, 50}}, .friendship = 50}, // Nursun
    {.from = 656, .into = 261, .level = 46, .points = {{Dark, 75}}, .care = Well, .hidden = true}, // Brypop
    {.from = 657, .into = 335, .level = 74}, // Vedrira
    {.from = 658, .into = 144, .level = 34}, // Hioznith
    {.from = 658, .into = 467, .level = 37, .points = {{Aquatic, 40}}}, // Stavgorn
    {.from = 658, .into = 104, .level = 41, .points = {{Aquatic, 50}}, .friendship = 50}, // Pluzvire
    {.from = 658, .into = 100, .level = 46, .points = {{Aquatic, 75}}, .friendship = 60, .hidden = true}, // Bygev
    {.from = 659, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 659, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 661, .into = 135, .level = 34}, // Dreltar (Black)
    {.from = 661, .into = 108, .level = 37, .points = {{Beast, 40}}}, // Bruzjoufax
    {.from = 661, .into = 479, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Brionzux
    {.from = 661, .into = 662, .level = 31, .points = {{Beast, 30}}, .wins = 40, .item = 586}, // Waelazgez: Armed Mode
    {.from = 662, .into = 479, .level = 34}, // Brionzux
    {.from = 662, .into = 96, .level = 38, .points = {{Beast, 45}}}, // Stuvop
    {.from = 662, .into = 142, .level = 41, .points = {{Beast, 50}}, .wins = 60}, // Draizkorn
    {.from = 662, .into = 113, .level = 46, .points = {{Dark, 75}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 663, .into = 262, .level = 52}, // Denlok
    {.from = 663, .into = 649, .level = 56, .points = {{Machine, 60}}}, // Laquost
    {.from = 663, .into = 170, .level = 62, .points = {{Aquatic, 80}}, .care = Well}, // Laevop
    {.from = 663, .into = 559, .level = 66, .points = {{Aquatic, 105}, {Machine, 30}}, .care = Well, .hidden = true},
    {.from = 664, .into = 647, .level = 34}, // Stelizgira
    {.from = 664, .into = 475, .level = 38, .points = {{Beast, 45}}}, // Taekjop
    {.from = 664, .into = 129, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Wisdane
    {.from = 664, .into = 133, .level = 46, .points = {{Beast, 65}, {Holy, 20}}, .care = Well, .hidden = true},
    {.from = 665, .into = 764, .level = 74}, // Lasvire: Holy Mode
    {.from = 665, .into = 334, .level = 90, .points = {{Bird, 140}}, .friendship = 95, .item = 584},
    {.from = 666, .into = 597, .level = 74}, // Forwop
    {.from = 666, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 667, .into = 381, .level = 74}, // Sealhobb Variant S
    {.from = 668, .into = 5, .level = 18}, // Wikpux
    {.from = 668, .into = 248, .level = 20, .points = {{Dragon, 20}}}, // Kourdis
    {.from = 668, .into = 35, .level = 25, .points = {{Dragon, 30}}, .friendship = 35}, // Nysrynjina
    {.from = 668, .into = 722, .level = 28, .points = {{Dragon, 40}}, .friendship = 45, .hidden = true}, // Hainzugis
    {.from = 669, .into = 420, .level = 18}, // Mikek
    {.from = 669, .into = 48, .level = 21, .points = {{Dark, 20}}}, // Dorhish
    {.from = 669, .into = 69, .level = 26, .points = {{Beast, 35}}, .friendship = 35}, // Jofane
    {.from = 669, .into = 635, .level = 28, .points = {{Beast, 40}}, .item = 149}, // Nozshyx
    {.from = 670, .into = 199, .level = 52}, // Lekthop (Black)
    {.from = 670, .into = 667, .level = 55, .points = {{Plant, 55}}}, // Kaishel
    {.from = 670, .into = 175, .level = 61, .points = {{Beast, 75}}, .friendship = 40, .wins = 55}, // Shosturk
    {.from = 670, .into = 666, .level = 66, .friendship = 50, .wins = 65, .hidden = true}, // Gaigrane
    {.from = 671, .into = 586, .level = 18}, // Fyxdez
    {.from = 671, .into = 257, .level = 21, .points = {{Insect, 20}}}, // Gingenthos
    {.from = 671, .into = 61, .level = 26, .points = {{Insect, 35}}, .friendship = 20, .wins = 25}, // Thofith
    {.from = 671, .into = 672, .level = 28, .points = {{Machine, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 672, .into = 122, .level = 34}, // Stiogost
    {.from = 672, .into = 673, .level = 37, .points = {{Machine, 40}}}, // Hahel
    {.from = 672, .into = 743, .level = 41, .points = {{Machine, 50}}, .friendship = 50}, // Rivlyzshel
    {.from = 672, .into = 581, .level = 46, .points = {{Insect, 75}}, .item = 153}, // Laenel
    {.from = 673, .into = 189, .level = 52}, // Tyltane
    {.from = 673, .into = 648, .level = 56, .points = {{Machine, 60}}}, // Briovpeth
    {.from = 673, .into = 650, .level = 62, .points = {{Machine, 80}}, .wins = 90}, // Kokkilobb
    {.from = 673, .into = 674, .level = 66, .points = {{Machine, 95}}, .friendship = 50, .wins = 65, .hidden = true},
    {.from = 674, .into = 362, .level = 74}, // Brainpez
    {.from = 685, .into = 347, .level = 52}, // Pashez
    {.from = 685, .into = 686, .level = 55, .points = {{Dragon, 55}}}, // Quyxthez
    {.from = 685, .into = 353, .level = 62, .points = {{Dragon, 80}}, .friendship = 40, .wins = 55},
    {.from = 685, .into = 388, .level = 66, .points = {{Dragon, 105}}, .wins = 110, .hidden = true}, // Thavsish
    {.from = 686, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 686, .into = 355, .level = 90, .points = {{Dragon, 140}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 687, .into = 362, .level = 74}, // Brainpez
    {.from = 687, .into = 355, .level = 90, .points = {{Dragon, 140}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 691, .into = 172, .level = 52}, // Zunez
    {.from = 691, .into = 202, .level = 55, .points = {{Dragon, 55}}}, // Sashez
    {.from = 691, .into = 692, .level = 61, .points = {{Holy, 75}}, .care = Well}, // Vodraevdun
    {.from = 691, .into = 380, .level = 66, .points = {{Beast, 95}, {Aquatic, 30}}, .care = Well, .hidden = true},
    {.from = 692, .into = 300, .level = 74}, // Sealhobb Onyx
    {.from = 692, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 694, .into = 547, .level = 18}, // Zaestell
    {.from = 694, .into = 60, .level = 21, .points = {{Bird, 20}}}, // Fiknax
    {.from = 694, .into = 68, .level = 24, .points = {{Bird, 25}}, .friendship = 20, .wins = 25}, // Dryhish
    {.from = 694, .into = 368, .level = 28, .points = {{Dragon, 40}, {Machine, 15}}, .care = Well, .hidden = true},
    {.from = 695, .into = 88, .level = 34}, // Faixtun
    {.from = 695, .into = 122, .level = 37, .points = {{Machine, 40}}}, // Stiogost
    {.from = 695, .into = 756, .level = 42, .points = {{Machine, 55}}, .friendship = 50}, // Zaifobb
    {.from = 695, .into = 110, .level = 46, .points = {{Dark, 75}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 696, .into = 89, .level = 34}, // Vaivpun
    {.from = 696, .into = 726, .level = 38, .points = {{Dragon, 45}}}, // Sourez
    {.from = 696, .into = 736, .level = 42, .points = {{Dragon, 55}}, .care = Well}, // Boulish (Orange)
    {.from = 696, .into = 685, .level = 46, .points = {{Dragon, 65}}, .item = 142}, // Diorshux
    {.from = 701, .into = 299, .level = 74}, // Sealhobb
    {.from = 701, .into = 333, .level = 90, .points = {{Plant, 110}}, .care = Well, .hidden = true},
    {.from = 702, .into = 645, .level = 18}, // Lerfire
    {.from = 702, .into = 431, .level = 20, .points = {{Insect, 20}}}, // Heazmeth
    {.from = 702, .into = 82, .level = 24, .points = {{Insect, 25}}, .wins = 40}, // Plyvop
    {.from = 702, .into = 750, .level = 28, .points = {{Plant, 35}, {Beast, 15}}, .wins = 50, .hidden = true},
    {.from = 703, .into = 95, .level = 34}, // Viothane
    {.from = 703, .into = 385, .level = 38, .points = {{Machine, 45}}}, // Guthun
    {.from = 703, .into = 128, .level = 43, .points = {{Beast, 60}}, .care = Well}, // Kasdun
    {.from = 703, .into = 126, .level = 46, .points = {{Dark, 65}}, .wins = 75, .hidden = true}, // Plyjix
    {.from = 705, .into = 131, .level = 34}, // Dreltar
    {.from = 705, .into = 139, .level = 38, .points = {{Beast, 45}}}, // Puquop
    {.from = 705, .into = 132, .level = 41, .points = {{Beast, 50}}, .friendship = 50}, // Krouxthith
    {.from = 705, .into = 578, .level = 46, .points = {{Beast, 70}}, .item = 144}, // Zastire
    {.from = 712, .into = 713, .level = 2}, // Kryxlux
    {.from = 712, .into = 10, .level = 3, .friendship = 10}, // Louxkek
    {.from = 712, .into = 11, .level = 3, .care = Well}, // Razshish
    {.from = 713, .into = 714, .level = 5}, // Wodop
    {.from = 713, .into = 20, .level = 6, .points = {{Dark, 4}}}, // Quithun
    {.from = 713, .into = 416, .level = 7, .points = {{Beast, 7}}, .wins = 15}, // Treazolpar
    {.from = 713, .into = 571, .level = 9, .points = {{Dark, 10}}, .wins = 20, .hidden = true}, // Leavburk
    {.from = 714, .into = 715, .level = 18}, // Thiopel
    {.from = 714, .into = 247, .level = 22, .points = {{Beast, 20}}}, // Zylhux
    {.from = 714, .into = 55, .level = 25, .points = {{Holy, 30}}, .friendship = 35}, // Wodop
    {.from = 714, .into = 577, .level = 28, .points = {{Beast, 45}}, .item = 143}, // Hiozmobb
    {.from = 715, .into = 475, .level = 34}, // Taekjop
    {.from = 715, .into = 786, .level = 36, .points = {{Beast, 35}}}, // Geanwith
    {.from = 715, .into = 133, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Draizkorn (Warden)
    {.from = 715, .into = 142, .level = 46, .points = {{Beast, 65}, {Dark, 20}}, .wins = 75, .hidden = true},
    {.from = 719, .into = 720, .level = 2}, // Kraenmek
    {.from = 719, .into = 277, .level = 3, .friendship = 10}, // Nekrobb
    {.from = 719, .into = 273, .level = 3, .care = Well}, // Bynquant
    {.from = 720, .into = 721, .level = 5}, // Kosyweth
    {.from = 720, .into = 225, .level = 6, .points = {{Beast, 4}}}, // Viohek
    {.from = 720, .into = 731, .level = 7, .points = {{Dragon, 7}}, .wins = 15}, // Veatorn
    {.from = 720, .into = 773, .level = 9, .points = {{Dragon, 10}, {Machine, 4}}, .wins = 20, .hidden = true},
    {.from = 721, .into = 722, .level = 18}, // Hainzugis
    {.from = 721, .into = 724, .level = 22, .points = {{Dragon, 20}}}, // Beasheth
    {.from = 721, .into = 723, .level = 24, .points = {{Dragon, 25}}, .care = Well}, // Shuvlorn
    {.from = 721, .into = 725, .level = 28, .points = {{Dragon, 35}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 722, .into = 726, .level = 34}, // Sourez
    {.from = 722, .into = 89, .level = 36, .points = {{Dragon, 35}}}, // Vaivpun
    {.from = 722, .into = 92, .level = 42, .points = {{Dragon, 55}}, .friendship = 50}, // Lextez
    {.from = 722, .into = 525, .level = 46, .points = {{Dragon, 75}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 723, .into = 736, .level = 34}, // Boulish (Orange)
    {.from = 723, .into = 525, .level = 38, .points = {{Dragon, 45}}}, // Staiplel
    {.from = 723, .into = 726, .level = 43, .points = {{Dragon, 60}}, .friendship = 50}, // Sourez
    {.from = 723, .into = 88, .level = 46, .points = {{Machine, 70}, {Insect, 20}}, .wins = 75, .hidden = true},
    {.from = 724, .into = 123, .level = 34}, // Wulfost
    {.from = 724, .into = 124, .level = 37, .points = {{Dragon, 40}}}, // Kylwul
    {.from = 724, .into = 727, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Sadrix
    {.from = 724, .into = 636, .level = 46, .points = {{Bird, 65}}, .item = 147}, // Dioquok
    {.from = 725, .into = 727, .level = 34}, // Sadrix
    {.from = 725, .into = 735, .level = 36, .points = {{Dragon, 35}}}, // Gykynrorn
    {.from = 725, .into = 117, .level = 41, .points = {{Dragon, 50}}, .friendship = 50}, // Ruxquymova
    {.from = 725, .into = 652, .level = 46, .points = {{Dark, 70}}, .wins = 75, .hidden = true}, // Reakwar
    {.from = 726, .into = 151, .level = 52}, // Briolsok
    {.from = 726, .into = 194, .level = 56, .points = {{Dragon, 60}}}, // Tendruvik
    {.from = 726, .into = 728, .level = 62, .points = {{Dragon, 80}}, .friendship = 65}, // Mywina
    {.from = 726, .into = 155, .level = 66, .points = {{Dragon, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 727, .into = 737, .level = 52}, // Jalwos
    {.from = 727, .into = 360, .level = 55, .points = {{Dragon, 55}}}, // Tarquith: Dragon Mode (Black)
    {.from = 727, .into = 729, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Kaekthek
    {.from = 727, .into = 657, .level = 66, .points = {{Dark, 95}}, .wins = 110, .hidden = true}, // Nybosev
    {.from = 728, .into = 299, .level = 74}, // Sealhobb
    {.from = 728, .into = 764, .level = 90, .points = {{Bird, 110}, {Holy, 40}}, .friendship = 95, .hidden = true},
    {.from = 729, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 730, .into = 735, .level = 34}, // Gykynrorn
    {.from = 730, .into = 548, .level = 37, .points = {{Dragon, 40}}}, // Rasthilpop
    {.from = 730, .into = 727, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Sadrix
    {.from = 730, .into = 87, .level = 46, .points = {{Dark, 70}}, .care = Hurt, .hidden = true}, // Zaedrek
    {.from = 731, .into = 732, .level = 18}, // Grusbok
    {.from = 731, .into = 448, .level = 21, .points = {{Dragon, 20}}}, // Sunjiplez
    {.from = 731, .into = 725, .level = 24, .points = {{Dragon, 25}}, .wins = 40}, // Zurburk
    {.from = 731, .into = 730, .level = 28, .points = {{Dragon, 45}, {Dark, 15}}, .wins = 50, .hidden = true},
    {.from = 732, .into = 735, .level = 34}, // Gykynrorn
    {.from = 732, .into = 91, .level = 38, .points = {{Dragon, 45}}}, // Boulish
    {.from = 732, .into = 734, .level = 42, .points = {{Dragon, 55}}, .wins = 60}, // Pelmel
    {.from = 732, .into = 727, .level = 46, .points = {{Dragon, 65}, {Dark, 20}}, .wins = 75, .hidden = true}, // Sadrix
    {.from = 733, .into = 736, .level = 34}, // Boulish (Orange)
    {.from = 733, .into = 89, .level = 36, .points = {{Dragon, 35}}}, // Vaivpun
    {.from = 733, .into = 97, .level = 43, .points = {{Dragon, 60}}, .care = Well}, // Steztobb
    {.from = 733, .into = 85, .level = 46, .points = {{Dragon, 75}}, .friendship = 60, .hidden = true}, // Rasthilpop
    {.from = 734, .into = 168, .level = 52}, // Mufek
    {.from = 734, .into = 737, .level = 55, .points = {{Dragon, 55}}}, // Jalwos
    {.from = 734, .into = 376, .level = 61, .points = {{Dragon, 75}}, .wins = 90}, // Thahire
    {.from = 734, .into = 384, .level = 66, .points = {{Machine, 105}, {Dark, 30}}, .wins = 110, .hidden = true},
    {.from = 735, .into = 737, .level = 52}, // Jalwos
    {.from = 735, .into = 653, .level = 55, .points = {{Dragon, 55}}}, // Haezrire
    {.from = 735, .into = 729, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Kaekthek
    {.from = 735, .into = 388, .level = 66, .points = {{Dragon, 105}}, .wins = 110, .hidden = true}, // Thavsish
    {.from = 736, .into = 202, .level = 52}, // Sashez
    {.from = 736, .into = 166, .level = 55, .points = {{Dragon, 55}}}, // Tivzezjux
    {.from = 736, .into = 379, .level = 60, .points = {{Dragon, 70}}, .wins = 90}, // Mukraeplun
    {.from = 736, .into = 388, .level = 66, .points = {{Dragon, 105}}, .wins = 110, .hidden = true}, // Thavsish
    {.from = 737, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 737, .into = 335, .level = 90, .points = {{Dark, 110}}, .friendship = 55, .wins = 105, .hidden = true},
    {.from = 738, .into = 781, .level = 18}, // Thaerar
    {.from = 738, .into = 748, .level = 21, .points = {{Machine, 20}}}, // Degorn
    {.from = 738, .into = 39, .level = 24, .points = {{Machine, 25}}, .wins = 40}, // Boukpop
    {.from = 738, .into = 435, .level = 28, .points = {{Machine, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 739, .into = 37, .level = 18}, // Shuzrant
    {.from = 739, .into = 695, .level = 21, .points = {{Machine, 20}}}, // Fuvgant
    {.from = 739, .into = 703, .level = 24, .points = {{Machine, 25}}, .care = Well}, // Naevwira
    {.from = 739, .into = 696, .level = 28, .points = {{Dragon, 40}}, .care = Well, .hidden = true}, // Zutok (King)
    {.from = 742, .into = 131, .level = 34}, // Dreltar
    {.from = 742, .into = 129, .level = 36, .points = {{Beast, 35}}}, // Wisdane
    {.from = 742, .into = 786, .level = 41, .points = {{Beast, 50}}, .care = Well}, // Geanwith
    {.from = 742, .into = 743, .level = 46, .points = {{Machine, 65}, {Insect, 20}}, .friendship = 60, .hidden = true},
    {.from = 743, .into = 189, .level = 52}, // Tyltane
    {.from = 743, .into = 648, .level = 56, .points = {{Machine, 60}}}, // Briovpeth
    {.from = 743, .into = 163, .level = 60, .points = {{Machine, 70}}, .friendship = 65}, // Brojuxthix
    {.from = 743, .into = 744, .level = 66, .points = {{Machine, 85}, {Insect, 30}}, .friendship = 80, .hidden = true},
    {.from = 744, .into = 362, .level = 74}, // Brainpez
    {.from = 745, .into = 631, .level = 2}, // Theasbul
    {.from = 745, .into = 269, .level = 3, .friendship = 10}, // Shaekmyx
    {.from = 745, .into = 9, .level = 3, .care = Well}, // Baikjeth
    {.from = 746, .into = 38, .level = 18}, // Thioplire
    {.from = 746, .into = 478, .level = 20, .points = {{Machine, 20}}}, // Braedell
    {.from = 746, .into = 84, .level = 26, .points = {{Machine, 35}}, .care = Well}, // Fypish
    {.from = 746, .into = 748, .level = 28, .points = {{Machine, 40}, {Holy, 15}}, .care = Well, .hidden = true},
    {.from = 747, .into = 748, .level = 18}, // Degorn
    {.from = 747, .into = 695, .level = 21, .points = {{Machine, 20}}}, // Fuvgant
    {.from = 747, .into = 84, .level = 26, .points = {{Machine, 35}}, .care = Well}, // Fypish
    {.from = 747, .into = 672, .level = 28, .points = {{Machine, 45}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 748, .into = 756, .level = 34}, // Zaifobb
    {.from = 748, .into = 146, .level = 36, .points = {{Machine, 35}}}, // Lazpant
    {.from = 748, .into = 743, .level = 41, .points = {{Machine, 50}}, .friendship = 50}, // Rivlyzshel
    {.from = 748, .into = 545, .level = 46, .points = {{Holy, 65}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 750, .into = 111, .level = 34}, // Kaishel
    {.from = 750, .into = 134, .level = 38, .points = {{Plant, 45}}}, // Tokgish
    {.from = 750, .into = 601, .level = 41, .points = {{Plant, 50}}, .care = Well}, // Jaixgith
    {.from = 750, .into = 140, .level = 46, .points = {{Insect, 70}, {Plant, 20}}, .wins = 75, .hidden = true},
    {.from = 751, .into = 362, .level = 74}, // Brainpez
    {.from = 752, .into = 518, .level = 74}, // Beanpok
    {.from = 753, .into = 106, .level = 34}, // Plulrith
    {.from = 753, .into = 138, .level = 38, .points = {{Dark, 45}}}, // Staelmova
    {.from = 753, .into = 652, .level = 42, .points = {{Dark, 55}}, .wins = 60}, // Reakwar
    {.from = 753, .into = 126, .level = 46, .points = {{Dark, 65}}, .wins = 75, .hidden = true}, // Plyjix
    {.from = 754, .into = 138, .level = 34}, // Staelmova
    {.from = 754, .into = 110, .level = 38, .points = {{Dark, 45}}}, // Trinzedrek
    {.from = 754, .into = 124, .level = 42, .points = {{Dragon, 55}}, .friendship = 50}, // Kylwul
    {.from = 754, .into = 342, .level = 46, .points = {{Dark, 75}}, .care = Hurt, .hidden = true},
    {.from = 755, .into = 115, .level = 34}, // Mesjul
    {.from = 755, .into = 146, .level = 36, .points = {{Machine, 35}}}, // Lazpant
    {.from = 755, .into = 385, .level = 43, .points = {{Machine, 60}}, .care = Well}, // Guthun
    {.from = 755, .into = 261, .level = 46, .points = {{Dark, 75}}, .care = Well, .hidden = true}, // Brypop
    {.from = 756, .into = 648, .level = 52}, // Briovpeth
    {.from = 756, .into = 163, .level = 55, .points = {{Machine, 55}}}, // Brojuxthix
    {.from = 756, .into = 153, .level = 62, .points = {{Machine, 80}}, .friendship = 65}, // Draezost
    {.from = 756, .into = 485, .level = 66, .points = {{Dragon, 95}}, .friendship = 80, .hidden = true}, // Feangira
    {.from = 757, .into = 762, .level = 18}, // Triovsux
    {.from = 757, .into = 377, .level = 20, .points = {{Bird, 20}}}, // Boukzez
    {.from = 757, .into = 80, .level = 24, .points = {{Bird, 25}}, .friendship = 35}, // Thoumux
    {.from = 757, .into = 357, .level = 28, .points = {{Dragon, 45}}, .friendship = 45, .hidden = true}, // Thebrok
    {.from = 758, .into = 357, .level = 18}, // Thebrok
    {.from = 758, .into = 42, .level = 22, .points = {{Dragon, 20}}}, // Souzful
    {.from = 758, .into = 41, .level = 26, .points = {{Dragon, 35}}, .friendship = 35}, // Rixrova
    {.from = 758, .into = 483, .level = 28, .points = {{Dragon, 45}}, .friendship = 45, .hidden = true}, // Zeavtez
    {.from = 759, .into = 362, .level = 74}, // Brainpez
    {.from = 760, .into = 761, .level = 5}, // Tryxmish
    {.from = 760, .into = 27, .level = 6, .points = {{Bird, 4}}}, // Ruvwax
    {.from = 760, .into = 757, .level = 7, .points = {{Bird, 7}}, .friendship = 15}, // Raizvire
    {.from = 760, .into = 758, .level = 9, .points = {{Dragon, 10}}, .friendship = 20, .hidden = true}, // Puxgok
    {.from = 761, .into = 762, .level = 18}, // Triovsux
    {.from = 761, .into = 75, .level = 21, .points = {{Bird, 20}}}, // Wizbux
    {.from = 761, .into = 68, .level = 24, .points = {{Bird, 25}}, .friendship = 20, .wins = 25}, // Dryhish
    {.from = 761, .into = 41, .level = 28, .points = {{Dragon, 45}, {Bird, 15}}, .friendship = 45, .hidden = true},
    {.from = 762, .into = 763, .level = 34}, // Faidane
    {.from = 762, .into = 527, .level = 38, .points = {{Bird, 45}}}, // Hezaexpax
    {.from = 762, .into = 352, .level = 42, .points = {{Bird, 55}}, .friendship = 30, .wins = 35}, // Jenshira
    {.from = 762, .into = 124, .level = 46, .points = {{Dragon, 70}, {Bird, 20}}, .friendship = 60, .hidden = true},
    {.from = 763, .into = 195, .level = 52}, // Breldeth
    {.from = 763, .into = 665, .level = 55, .points = {{Bird, 55}}}, // Saxnyx
    {.from = 763, .into = 176, .level = 61, .points = {{Holy, 75}}, .friendship = 65}, // Laindar
    {.from = 763, .into = 302, .level = 66, .points = {{Bird, 85}, {Holy, 30}}, .friendship = 80, .hidden = true},
    {.from = 768, .into = 765, .level = 74}, // Lasvire: Destroy Mode
    {.from = 768, .into = 381, .level = 90, .points = {{Holy, 140}}, .wins = 175, .hidden = true}, // Sealhobb Variant S
    {.from = 769, .into = 518, .level = 74}, // Beanpok
    {.from = 773, .into = 774, .level = 18}, // Hi-Nomobb
    {.from = 773, .into = 546, .level = 21, .points = {{Dragon, 20}}}, // Touvquar
    {.from = 773, .into = 34, .level = 25, .points = {{Dragon, 30}}, .wins = 40}, // Wikpux (Blue)
    {.from = 773, .into = 249, .level = 28, .points = {{Dragon, 35}}, .friendship = 25, .wins = 30, .hidden = true},
    {.from = 774, .into = 734, .level = 34}, // Pelmel
    {.from = 774, .into = 88, .level = 37, .points = {{Machine, 40}}}, // Faixtun
    {.from = 774, .into = 125, .level = 41, .points = {{Dragon, 50}}, .wins = 60}, // Kivtheklel
    {.from = 774, .into = 385, .level = 46, .points = {{Machine, 75}}, .care = Well, .hidden = true}, // Guthun
    {.from = 775, .into = 597, .level = 74}, // Forwop
    {.from = 775, .into = 518, .level = 90, .points = {{Holy, 125}, {Beast, 40}}, .wins = 175, .hidden = true},
    {.from = 776, .into = 299, .level = 74}, // Sealhobb
    {.from = 776, .into = 356, .level = 90, .points = {{Holy, 110}}, .friendship = 95, .item = 598},
    {.from = 778, .into = 349, .level = 74}, // Thiosbant
    {.from = 778, .into = 651, .level = 84, .points = {{Machine, 90}}, .wins = 140}, // Vaigros
    {.from = 778, .into = 765, .level = 90, .points = {{Dragon, 110}, {Dark, 40}}, .wins = 175, .hidden = true},
    {.from = 780, .into = 112, .level = 34}, // Vuleth
    {.from = 780, .into = 138, .level = 38, .points = {{Dark, 45}}}, // Staelmova
    {.from = 780, .into = 126, .level = 41, .points = {{Dark, 50}}, .wins = 60}, // Plyjix
    {.from = 780, .into = 136, .level = 46, .points = {{Dark, 75}}, .care = Hungry, .hidden = true}, // Dykworn
    {.from = 781, .into = 385, .level = 34}, // Guthun
    {.from = 781, .into = 95, .level = 38, .points = {{Machine, 45}}}, // Viothane
    {.from = 781, .into = 122, .level = 42, .points = {{Machine, 55}}, .wins = 60}, // Stiogost
    {.from = 781, .into = 113, .level = 46, .points = {{Dark, 75}, {Machine, 20}}, .wins = 75, .hidden = true},
    {.from = 782, .into = 783, .level = 2}, // Quakdok
    {.from = 782, .into = 214, .level = 3, .friendship = 10}, // Kiosmezgix
    {.from = 782, .into = 235, .level = 3, .care = Well}, // Futreth
    {.from = 783, .into = 784, .level = 5}, // Porgux
    {.from = 783, .into = 225, .level = 6, .points = {{Beast, 4}}}, // Viohek
    {.from = 783, .into = 596, .level = 7, .points = {{Beast, 7}}, .friendship = 10, .wins = 10}, // Bobrok
    {.from = 783, .into = 702, .level = 9, .points = {{Insect, 10}, {Beast, 4}}, .wins = 20, .hidden = true}, // Lounwyx
    {.from = 784, .into = 785, .level = 18}, // Geakpis
    {.from = 784, .into = 654, .level = 22, .points = {{Beast, 20}}}, // Stexrop
    {.from = 784, .into = 585, .level = 24, .points = {{Beast, 25}}, .friendship = 35}, // Krolful
    {.from = 784, .into = 742, .level = 28, .points = {{Beast, 40}}, .friendship = 45, .hidden = true}, // Raendek
    {.from = 785, .into = 786, .level = 34}, // Geanwith
    {.from = 785, .into = 139, .level = 38, .points = {{Beast, 45}}}, // Puquop
    {.from = 785, .into = 475, .level = 43, .points = {{Beast, 60}}, .care = Well}, // Taekjop
    {.from = 785, .into = 96, .level = 46, .points = {{Beast, 75}, {Machine, 20}}, .care = Well, .hidden = true},
    {.from = 786, .into = 787, .level = 52}, // Jatrurk
    {.from = 786, .into = 204, .level = 57, .points = {{Beast, 65}}}, // Grodrumeth
    {.from = 786, .into = 403, .level = 60, .points = {{Dragon, 70}}, .care = Well}, // Kriokorn
    {.from = 786, .into = 752, .level = 66, .points = {{Dark, 95}, {Beast, 30}}, .care = Well, .hidden = true},
    {.from = 787, .into = 597, .level = 74}, // Forwop
    {.from = 787, .into = 788, .level = 70, .points = {{Beast, 70}}, .care = Hungry}, // Jatrurk: Fury Mode
    {.from = 788, .into = 335, .level = 74}, // Vedrira
    {.from = 788, .into = 597, .level = 90, .points = {{Beast, 110}, {Machine, 40}}, .care = Well, .hidden = true},
};

// Each row names a result, a chip, a level and two to eight materials. The chip follows the number
// of materials: rows with two carry 75 and rows with three or more carry 76. So 355, with 353 and
// 360, has chip 75, while 362, with four materials, has chip 76; a third material added to a row
// of two breaks that pattern unless the chip changes too. Rows run in rising order of .level, from
// 55 to 100, and not of .into, and no assertion checks this. C++ wants the named fields in the
// order the struct declares them.
constexpr Fusion fusions[] = {
    {.into = 766, .chip = 76, .level = 55, .materials = {32, 733, 722, 373}},
    {.into = 693, .chip = 75, .level = 60, .materials = {132, 115}},
    {.into = 697, .chip = 75, .level = 60, .materials = {119, 150}},
    {.into = 699, .chip = 75, .level = 60, .materials = {121, 95}},
    {.into = 700, .chip = 75, .level = 60, .materials = {106, 786}},
    {.into = 704, .chip = 75, .level = 60, .materials = {145, 261}},
    {.into = 707, .chip = 75, .level = 60, .materials = {662, 387}},
    {.into = 709, .chip = 75, .level = 60, .materials = {479, 111}},
    {.into = 698, .chip = 76, .level = 60, .materials = {756, 146, 385}},
    {.into = 751, .chip = 76, .level = 60, .materials = {17, 18, 19, 20, 265, 571}},
    {.into = 706, .chip = 76, .level = 60, .materials = {662, 67, 419, 579, 585, 654, 664, 705}},
    {.into = 711, .chip = 76, .level = 65, .materials = {385, 115, 691}},
    {.into = 674, .chip = 75, .level = 70, .materials = {672, 673}},
    {.into = 559, .chip = 76, .level = 70, .materials = {99, 144, 663}},
    {.into = 764, .chip = 75, .level = 85, .materials = {302, 177}},
    {.into = 765, .chip = 75, .level = 85, .materials = {729, 768}},
    {.into = 362, .chip = 76, .level = 85, .materials = {166, 172, 202, 403}},
    {.into = 355, .chip = 75, .level = 90, .materials = {353, 360}},
    {.into = 381, .chip = 75, .level = 95, .materials = {299, 300}},
    {.into = 778, .chip = 76, .level = 100, .materials = {337, 364, 366}},
};

// The first value is the item, and it is not a unique key: 607, 619, 623, 625 and 627 have two
// rows each, so a lookup has to go on after its first hit. An id may repeat inside a list: the
// second row of 623 has 740 twice and 741 once, and dropping the repeat would turn three entries
// into two. That row is also the only one to give a fourth value; the others take the struct's
// default for that member. The values carry no field names, so a change in the order of Armour's
// members changes what every row means.
constexpr Armour armours[] = {
    {607, {7, 233}, {303}}, {607, {226}, {316}},
    {609, {7, 224}, {304}},
    {611, {226}, {306}},
    {613, {226}, {307}},
    {615, {225}, {308}},
    {617, {225}, {309}},
    {619, {13}, {310}}, {619, {225}, {779}},
    {621, {223, 714}, {311}},
    {623, {226}, {312}}, {623, {245}, {740, 740, 741}, Family::Holy},
    {625, {7}, {305}}, {625, {225, 568}, {323}},
    {627, {7}, {256}}, {627, {14, 22}, {313}},
};
// clang-format on
static_assert(std::ranges::is_sorted(table, {}, &Evolution::from), "evolutions stand in the order of .from");

}

// Rows come in rising order of .from and are sorted by nothing else. To learn what leads to a
// species, walk the whole span: 13, for one, is reached from 9 at level 7 and from 11 at level 6.
// A position in the span is not a species number, since a source can have several rows and some
// numbers, such as 40, 299 and 765, have none: element 3 is already the first row of species 2.
// The span refers to the static table itself and stays valid for the whole run of the program.
std::span<const Evolution> allEvolutions() { return table; }

// Gives the rows that start from one species as a slice of the table. For 1 these are three rows,
// leading to 2, 277 and 237. The number varies: 153 has one row, 342 has five and 299 has none.
// Rows keep their table order, which is not the order of levels: those of 3 go 18, 21, 20, 25, 28,
// and 182 has 74 before 70. A level does not single out a row either, as 342 has two at 66.
// Nothing is filtered here, so rows marked .hidden come back too and the caller has to weigh every
// condition.
std::span<const Evolution> evolutionsOf(Id species)
{
  // The binary search is right only while the table is sorted on the key it compares, which is
  // what the static_assert above guards; a row out of place could otherwise be missed without any
  // error. The empty braces keep the default less-than, and the projection sets each row's .from
  // against the key, so no dummy Evolution is needed. The key is built from species.whole(), not
  // from species itself, and it is that value which must equal a .from, all of which are written
  // as whole numbers. For key 2 the range covers elements 3 to 6, between the three rows of 1 and
  // the first row of 3.
  auto range = std::ranges::equal_range(table, Id(species.whole()), {}, &Evolution::from);
  // The local range holds only two positions in the static table, so the span built from them
  // stays good after this function returns. On a miss both positions are the same, at the place
  // where such rows would stand: for 299 that is between the last row of 294 and the row of 300.
  // The span is then empty, but its data pointer is not null, so a caller should test empty()
  // before it reads the first element.
  return {range.begin(), range.end()};
}

// Leaves all matching to the caller. A material can serve several results, so a search by material
// must not stop at the first hit: 385 is listed for 698 and for 711, and 662 for 707 and for 706.
// A result can be an evolution target as well: 764 is listed here with 302 and 177 at level 85,
// and the evolution table also reaches it from 151 at level 74. To find all the ways to a species,
// both tables have to be read.
std::span<const Fusion> allFusions() { return fusions; }

// Gives the rows whole, for callers that need to know which holder goes with the other values of
// its row; holdersOf joins the rows of an item and loses that link. Rows with the same item stand
// next to each other and items rise from 607 to 627, though no assertion checks it. Only odd items
// occur, and some occur twice, so a row cannot be found by counting from 607.
std::span<const Armour> allArmours() { return armours; }

// Goes through every armour row and joins the holders of those whose item matches, in table order.
// For 607 two rows match, so the result is the holders of the first followed by the holders of the
// second; 609 draws on a single row. An item without a row, such as 608, gives an empty vector and
// no error. The caller gets its own copy of the ids, unlike the spans returned by the functions
// above, and may sort or change it without touching the table.
std::vector<Id> holdersOf(int item)
{
  // A new vector and not a span, because the holders of one item can be spread over two rows and
  // then do not lie side by side in the table.
  std::vector<Id> holders;
  // There is no break after a match, since a second row for the item may follow: stopping early
  // would lose the holders in the second row of 607, 619, 623, 625 or 627. Inserting at the end
  // keeps the ids already gathered in front, which is what makes the result follow the table. The
  // loop relies on no order among the rows, so it would still find them all if the two rows of an
  // item were moved apart.
  for (const Armour& armour : armours)
    if (armour.item == item) holders.insert(holders.end(), armour.holders.begin(), armour.holders.end());
  // The ids are neither sorted nor made unique: one that is listed twice, in a single row or
  // across two rows of the item, comes back twice. A caller that counts holders has to allow for
  // that.
  return holders;
}

// Builds one line of text by looking up each id in turn and putting a comma and a space between
// the names. Order and repeats follow the input, so an id given twice has its name printed twice.
// Each id must be one that findSpecies can resolve, as the name is read straight from its result.
// The vector from holdersOf can be passed in directly, since it converts to a span of const ids
// and, as a temporary, lives until the call is over; the returned string is a copy and does not
// depend on it.
std::string namesOf(std::span<const Id> species)
{
  // Also serves as the loop's sign that no name has been written yet, so it has to start out
  // empty. With a heading put in here first, the text would get a comma before its first name.
  std::string names;
  // The right-hand side is worked out before += appends it, so names.empty() sees only the text of
  // earlier turns. With three ids the first turn adds a bare name and the next two add a comma, a
  // space and a name, which makes two separators and none at the end. The std::string around the
  // name is needed because the separator is a plain character pointer, and + joins text only if
  // one side is a string. The test looks at the text and not at a count, so after a leading empty
  // name the next one gets no comma either.
  for (Id id : species) names += (names.empty() ? "" : ", ") + std::string(findSpecies(id)->name);
  // A single id gives its name with no comma, and an empty span gives an empty string, so a caller
  // that wants some other wording for "none" has to test for that itself.
  return names;
}
