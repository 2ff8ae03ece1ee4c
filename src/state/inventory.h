// The Keplar's belongings.
#pragma once

bool scr_itempick(int item); // takes one more; false when there is no cell for it
