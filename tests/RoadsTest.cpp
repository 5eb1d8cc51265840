/*
 * Checks that a mushroom counts once, by its number, and that numbers outside the range are
 * refused without changing the count.
 */
#include <gtest/gtest.h>

#include "engine/core/Services.h"
#include "game/regions/mushroomForest/MushroomCounter.h"

using namespace game;

TEST(Mushrooms, EachCountsOnceAndOnlyThoseThatGrow) {
  engine::Services services;
  EXPECT_TRUE(MushroomCounter::MarkRedMushroom(0));
  EXPECT_FALSE(MushroomCounter::MarkRedMushroom(0));
  EXPECT_FALSE(MushroomCounter::MarkRedMushroom(6));
  EXPECT_FALSE(MushroomCounter::MarkWhiteMushroom(-1));
  EXPECT_EQ(MushroomCounter::redMushroomNum(), 1);
  // Red number 0 is already marked, so its second marking changes nothing. The set is complete
  // only after the last pass has marked both colours.
  for (int number = 0; number < MushroomCounter::kOfEach; ++number) {
    EXPECT_FALSE(MushroomCounter::IsAllMushroomsCollected());
    MushroomCounter::MarkRedMushroom(number);
    MushroomCounter::MarkWhiteMushroom(number);
  }
  EXPECT_TRUE(MushroomCounter::IsAllMushroomsCollected());
}
