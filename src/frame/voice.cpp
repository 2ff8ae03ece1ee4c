#include "frame/voice.h"

#include "data/sounds/cries.h"
#include "data/species.h"
#include "state/save.h"

int voiceOf(const Creature& c)
{
  const Species* species = c.isCreature() ? findSpecies(c.vekk) : nullptr;
  if (!species) return 0;
  if (save->AnimeVoice && species->animeVoice) return alternativeVoice(species->animeVoice);
  return inSkin(*species, c.Skin).voice;
}

void cry(Mood mood) { cry(save->active(), mood); }

void cry(const Creature& c, Mood mood)
{
  int voice = voiceOf(c);
  if (voice && save->VekkanVoice) audio->play(voiceSound(voice, mood));
}
