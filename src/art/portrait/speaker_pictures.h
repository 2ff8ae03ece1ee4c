// Who is seen in which portrait.
#pragma once
#include <iterator>

namespace art {

// Creatures by the name of a picture, which also tells their mood. The others are people.
// clang-format off
constexpr const char* speakers[] = {
  "d574_idle", nullptr, "d67_idle", "d245_idle", "d473_idle", "d31_idle", "d82_idle", "d579_idle", "d29_idle", "d901_idle",
  "d36_idle", "d583_idle", "d584_idle", "d402_idle", "d585_idle", "d586_idle", "d587_idle", "d246_idle", "d241_idle", "d79_idle",
  "d19_idle", nullptr, "d33_idle", "d350_idle", "d52_idle", "d447_idle", nullptr, "d37_idle", "d45_idle", "d88_idle",
  "d125_idle", "d583_idle_B", "d252_idle", "d227_idle", "d259_idle", "d377_idle", "d466_idle", "d106_idle", "d92_idle", "d35_idle",
  "d105_idle", "d111_idle", "d59_idle", "d123_idle", "d260_idle", "d251_idle", "d144_idle", "d68_idle", "d145_idle", "d91_idle",
  "d902_idle", "d602_idle", "d603_idle", "d604_idle", "d605_idle", "d593_idle", "d2_idle", "d216_idle", "d229_idle", "d41_idle",
  "d237_idle", "d280_idle", "d214_idle", "b2_idle", "b4_idle", "b34_idle", "b86_idle", "b152_idle", "d571_idle", nullptr,
  "d606_idle", "d608_idle", "d609_idle", "d610_idle", "d221_idle", "d215_idle", "d469_idle", "d32_idle", "d611_idle", "d565_win",
  "d564_idle", "d565_sad", "d612_idle", "d613_idle", "d614_idle", "d615_idle", "d616_idle", "d239_idle", "d617_idle", "d527_idle",
  "d149_idle", "d107_idle", "d618_idle", "d619_idle", "d103_idle", "d600_idle", "d570_idle", "d38_idle", "d247_idle", "d179_idle",
  "d620_idle", "d630_idle", "d433_idle", "d233_idle", "d290_idle", "d288_idle", "d13_idle", "d244_idle", "d226_idle", "d11_idle",
  "d30_idle", "d631_idle", "d632_idle", "d373_idle", "d642_idle", "d217_idle", "d51_idle", "d112_idle", "d903_idle", "d164_idle",
  nullptr, "d3_win", "d4_idle", "d8_idle", "d676_idle", "d100_idle", "d675_idle", nullptr, "d682_idle", "b20_idle",
  "b579_idle", "b17_idle", "b49_idle", "d211_idle", "d683_idle", "d904_idle", "d599_idle", "d250_idle", "d687_idle", "d653_idle",
  "d115_idle", "d176_idle", "d108_idle", "d633_idle", "d708_idle", "d122_idle", "d7_idle", "d723_idle", "d222_idle", "d749_idle",
  "d261_idle", "d463_idle", "d766_idle", "d299_idle", "d305_idle", "d202_idle", "b87_idle", "b185_idle", "d206_idle", "d364_idle",
  "d366_idle", "d337_idle", "b69_idle", "b58_idle", "d776_idle", "d777_idle", "d207_idle", "d351_idle", "d121_idle", "d405_idle",
  "d607_idle", "d778_idle", "b152_idle", "b233_idle",
};
// clang-format on

constexpr int speakerCount = std::size(speakers); // from 1

constexpr const char* speakerPicture(int number) // "d33_idle"; null for people
{
  return number >= 1 && number <= speakerCount ? speakers[number - 1] : nullptr;
}

}
