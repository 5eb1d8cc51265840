/*
 * Sets texts into boxes and checks the letters' places, the size chosen and the number of letters,
 * then how plain numbers are written. Set takes text, style and box together; size and count are
 * asked right after it, while Boxes is read after Prepare.
 */
#include <gtest/gtest.h>

#include "engine/core/Services.h"
#include "engine/text/Letters.h"
#include "engine/text/Numbers.h"
#include "engine/text/TextBlock.h"

using namespace engine;

namespace {

class Texts : public testing::Test {
 protected:
  Services services;
  TextBlock block;
  TextStyle style;
  // The letters' boxes, line by line.
  std::vector<std::vector<Rect>> Lines(const std::string& text, Vec2 box) {
    block.Set(text, style, box, 1);
    block.Prepare();
    std::vector<std::vector<Rect>> lines;
    for (auto& r : block.Boxes()) {
      // A box that starts further left than the one before it opens a new line. Each new line gets
      // its first box at once, so back().back() always finds one.
      if (lines.empty() || r.x < lines.back().back().x) lines.emplace_back();
      lines.back().push_back(r);
    }
    return lines;
  }
};

}  // namespace

TEST_F(Texts, EveryLanguageStaysInItsBox) {
  const char* texts[] = {
      "You said one fish, one boat. Now the boat wants a fish too. My brother is over there, waiting.",
      "你說一條魚換一條船。現在船也要吃魚了。我弟弟就在對岸，潮水可不等人。",
      "你说一条鱼换一条船。现在船也要吃鱼了。我弟弟就在对岸，潮水可不等人。"};
  for (auto* text : texts)
    for (float width : {150.f, 211.f, 300.f, 417.f}) {
      auto lines = Lines(text, {width, 0});
      EXPECT_GT(lines.size(), 1u);
      for (auto& line : lines) EXPECT_LE(line.back().x + line.back().width, width + 1) << text;
    }
}

TEST_F(Texts, LinesEndWhereTheyMay) {
  // A closing mark may not begin a line nor an opening one end it, a space stays with the word
  // before it, and a double dash is not torn apart.
  struct Case { char32_t before, after; bool may; } cases[] = {
      {U'你', U'說', true}, {U'岸', U'，', false}, {U'，', U'潮', true}, {U'「', U'等', false}, {U'等', U'」', false},
      {'a', 'b', false}, {' ', 'b', true}, {'a', ' ', false}, {'-', 'b', true}, {'3', U'次', true}, {U'—', U'—', false}};
  for (auto& [before, after, may] : cases) EXPECT_EQ(MayBreak(before, after), may) << int(before) << " " << int(after);
}

TEST_F(Texts, ATextThatIsTooLongIsSetSmaller) {
  style.size = 40, style.smallest = 10;
  block.Set("Nobody reads the small print, which is why it is small.", style, {200, 60}, 1);
  EXPECT_LE(block.Size().y, 60.01f);
  EXPECT_LT(block.UsedSize(), 40);
  float used = block.UsedSize();
  // A higher box gives larger letters again, so the size is worked out anew at each Set and not
  // carried on from the last.
  block.Set("Nobody reads the small print, which is why it is small.", style, {200, 90}, 1);
  EXPECT_GT(block.UsedSize(), used);
}

TEST_F(Texts, MoreLettersThanOnePageHoldsDontStopTheGame) {
  std::string text;
  // Each letter is written as three bytes of UTF-8: 0x4e00 becomes e4 b8 80.
  for (unsigned letter = 0x4e00; letter < 0x4e00 + 2500; ++letter)
    text += {char(0xe0 | letter >> 12), char(0x80 | (letter >> 6 & 0x3f)), char(0x80 | (letter & 0x3f))};
  style.size = 60;
  block.Set(text, style, {3000, 0}, 1);
  int tries = 0;
  // While Upload returns false the block is prepared again, five times at most. tries counts the
  // refusals, so reaching 5 means it never settled.
  do block.Prepare();
  while (!Use<Fonts>().Upload() && ++tries < 5);
  EXPECT_LT(tries, 5);
  EXPECT_EQ(block.Boxes().size(), 2500u);
}

TEST_F(Texts, ColoursAreNoLetters) {
  block.Set("a <color=#ff0000>re</color>d", style, {}, 1);
  // The tags are not counted but the space is: a, space, r, e, d.
  EXPECT_EQ(block.Count(), 5u);
  block.Set("a < b <color=#12", style, {}, 1);  // what is no colour stays
  EXPECT_EQ(block.Count(), 16u);
}

// Fractions keep seven digits, whole numbers keep all of theirs without an exponent, and minus
// zero loses its sign. 0.1f, slightly more than 0.1 as a double, still reads 0.1.
TEST(Numbers, ReadPlainly) {
  struct Case { double value; const char* text;
  } cases[] = {{0.5, "0.5"}, {12, "12"},       {100.0 / 3, "33.33333"},
               {-0.0, "0"},  {1e6, "1000000"}, {123456789, "123456789"},
               {0.1f, "0.1"}};
  for (auto& [value, text] : cases) EXPECT_EQ(PlainNumber(value), text);
}
