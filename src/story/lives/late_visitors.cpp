// Those who come to Server City long after the others.
#include "story/patterns.h"
#include "town/store.h"

using namespace story;

namespace {

// ---- Hopova checks everything once more ------------------------------------------------------------------------------

constexpr Speaker hopova{127};

const Joiner hopovaInHiding{
    .who = {hopova, "d675_lose"},
    .quest = builderWhoGaveUp,
    .lines = {"Don't lean on that wall. I haven't checked it. I don't check things any more.",
              "Well, I have checked it. Twice. But not professionally.",
              "Yes, Hopova. The engineer. I built half of Server City, and you have seen which half: the flat one.",
              "I stood in the square that day and watched my towers go, in the order in which I had put them up.",
              "I must have cut a corner somewhere. I have been through all the sums again, down here, in the dark.",
              "I can't find it. That is what frightens me. If I can't find it, I would do it again.",
              "Kivtheklel sent you? To say that I am soft, I suppose. He said it very clearly the first time.",
              "The joints? What about the joints?",
              Pose{"d675_idle"},
              "Say that again, slowly. With the numbers.",
              "All of them? The beams bent double, and the joints HELD?",
              "But then the load was over forty times the plan. Nobody builds for forty.",
              "Then it wasn't a mistake. It was just a giant.",
              "How does he even know? He would have had to dig out every one, and look.",
              "...Behind the shed.",
              "He kept them. That great lump kept them, and he couldn't walk over here and say so.",
              "No, he couldn't, could he? No more than I could walk over there.",
              "One moment. I am checking whether I am happy. Yes. Once more. Yes.",
              "There is a city to be put up, {name}, and this time I shall build for fifty.",
              "Come to the construction site in Server City. Bring a hard hat."},
    .joins = {.step = 4}};

const Shopkeeper hopovaOnSite{
    .who = {hopova, "d675_idle"},
    .quest = builderWhoGaveUp,
    .store = constructionSite,
    .welcome = {"{name}! Mind the string. It took me all morning to be sure of that string.",
                "I have seen Kivtheklel. We stood behind his shed and looked at the joints for a while.",
                "He said 'good joints'. I said 'good digging'. I have never known him so emotional.",
                "We are sharing a lunch box again.",
                "Now, to business. The shops of this city were put up in a hurry. So were those of Log-In Village.",
                "They stand. I have checked. But they could be so much more than standing.",
                "Bring me Bits and materials, and I upgrade any business in either town.",
                "A better building holds more and better goods, and sends out better expeditions.",
                "The plan shows what each step costs and what it brings. It is correct.",
                "I'll just run through it once more while you read."}};

const Cast cast({
    {69, Giver, InDungeon{10}, hopovaInHiding, during(builderWhoGaveUp, 2, 2)},
    {83, Resident, town::Spot::Hopova, hopovaOnSite, from(builderWhoGaveUp, 4)},
});

}
