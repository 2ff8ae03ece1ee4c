// The entries stand in one file for each hundred ids, fighters_001.cpp and so on. They are written in this order, so
// an entry can copy those of lower ranges.
#pragma once

namespace battle {

void fighters1to100();
void fighters101to200();
void fighters201to300();
void fighters301to400();
void fighters401to500();
void fighters501to600();
void fighters601to700();
void fighters701to800();

}
