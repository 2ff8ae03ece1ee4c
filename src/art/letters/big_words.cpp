/*
 * Makes a sprite of a word in tube letters under a key of text and zoom, with room around it for
 * the rims and the origin in the middle; "DEFEAT" and "MISS" turn icy.
 */
#include "art/letters/big_words.h"

#include "art/easel.h"
#include "art/letters/tubes.h"

namespace art {

const Sprite& bigWord(std::string_view letters, double zoom)
{
  std::string word(letters);
  return keptSprite("word " + word + " " + std::to_string(zoom), [=] {
    TubeStyle style{.zoom = zoom, .thickness = 4.8};
    if (word == "DEFEAT" || word == "MISS") style.front = Ice, style.behind = Navy;
    int width = tubeWidth(word, style) + 24, height = int(40 * zoom) + 24;
    auto paint = [=](Image& image, int) { drawTubes(easel(), image, width / 2, height - 12, word, style); };
    return SpriteRow{.size = {width, height}, .origin = {width / 2., height / 2.}, .paint = paint};
  });
}

}
