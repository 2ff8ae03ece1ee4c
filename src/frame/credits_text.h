// 173 lines: the scroll of the credits ends with the last one.
#pragma once
#include <string_view>

constexpr std::string_view creditsText =
    R"(A Vekkan World production, produced by Ostavel Maelis

- Dreamed up by -
Ostavel Maelis
Puljell
Mirela of the Terminal
Tobias the Late

- Story -
Jydova
Old Mougrul
Leavburk
Saishurk
The Log-In Chronicle

- Eggs and hatching -
Thylbobb
Gernova
Quithun
Krioxwina
Nobody sneezed

- Creatures at home -
Faifop
Wipek
Sashez
Hyshire
Fionane
Bygev

- Creatures in the wild -
Zouvsel
Rasthilpop
Steknehek
Stiogost
Mioxfire
Hailzost

- Fights -
Baekbax
Vuleth
Shosturk
Ploudez
Trutrek

- The endless waves -
Nuxkos
Kruhyx
Overlord DIDI, unwillingly

- Maps and rails -
Stainhop, Track Guardian
Quyzrire, Track Guardian
Laindar
Mekix
Bogrix

- Server City -
Jofane
Stuslova
Naiplova
Kraiszire
Mesjul

- Log-In Village -
Brypop
Shuvlorn
Fovquobb
Paipyxgant

- Dungeons, dust and bugs -
Bruzjoufax
Jaekwiokyx
Three hundred lost torches

- Shops and good prices -
Wandering Merchant
The keeper with the awning
Faifop's cousin

- Kitchen -
Dusk Berries by Naiplova
Fish by the Wave Coast
Soup by nobody in particular

- Music -
The Choir of Kernel Zone
Four frogs from Slippery Swamp
A flute found in Boot Jungle

- Cries and voices -
All who hissed, chirped and roared
Thylbobb, twice

- Tried it before you -
The children of Log-In Village
The Keplars of the first terminal
A very patient egg

- In the leading roles -
Gozvina
Daiksez
Nypux
Lextez
Staelmova
Hailpyx
Tioslurk
Fyrteth
Qualquyx
Waishis
Vernotop
Bynquant

- In the air -
Lamez
Jaivshorn
Thiosbant

- In the water -
Ridioxtel
Kraizdost
Jaeztez

- Behind the trees -
Byntek
Brionzux
Duvnek
Vetun

- Knocked out, and well again -
Pioquyrhux
Kasost
Quywyx

- Evolved while we were filming -
Dryvheafyx
Krudros
Jalwos
Pexbun

- Encyclopedia -
Written by Laindar
Read aloud by Jofane
Corrected by a Staelmova

- Decorations -
Curtains by Fionane
Carpets by Hyshire
Holes in the carpets by Kasost

- Weather -
Sunshine by Dina Plains
Snow by Snow Land
Rain by mistake

- Lost and found -
One trolley ticket
A left winged boot
Half a map
The other half

- Asleep during the whole production -
A Vetun
Another Vetun
The night watch

- Thanks -
To everybody who feeds before fighting
To everybody who sweeps up afterwards
To those who came back after a defeat
To those who read every sign
To the creature on your device
And to you, Keplar)";
