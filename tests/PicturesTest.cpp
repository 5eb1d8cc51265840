// The picture build, tried from outside: scripts in, atlases out.
#include <gtest/gtest.h>

#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <sstream>

#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/data/Workshop.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/OwnPng.h"
#include "engine/graphics/Page.h"
#include "engine/graphics/Picture.h"
#include "tests/ScratchFolder.h"

namespace fs = std::filesystem;

namespace {

// Each test writes drawing scripts into a scratch folder, lets the PICTURES program draw them as a
// process of its own, and judges it by its exit status, its error text and the files it leaves
// under out.
class Pictures : public ::testing::Test {
 protected:
  // The scratch content must hold the kit, as Draw names no other content folder. The parent
  // folder is made first, because the recursive copy makes only the last part of its path.
  Pictures() {
    fs::create_directory(folder_ / "content");
    fs::copy("content/kit", folder_ / "content/kit", fs::copy_options::recursive);
  }

  // The require line goes before the script, so an error names a line one higher than the script's
  // own: its third line is reported as 4.
  void Write(const std::string& name, const std::string& script) {
    folder_.Write("content/area/" + name + ".drawing.lua", "require \"paper\"\n" + script);
  }
  // Draws all scripts; gives what it said about errors, or nothing.
  std::string Draw(const std::string& before = "", const std::string& option = "") {
    std::string at = folder_.string();
    // The cache lies in the scratch folder too, so no test sees the pictures of another one, while
    // several Draws within one test share it.
    setenv("XDG_CACHE_HOME", (at + "/cache").c_str(), 1);
    // Both texts are pasted in as they are: what comes before must end with "; " and an option
    // with a space. Only the error stream is caught.
    int status =
        std::system((before + PICTURES " " + option + at + "/content " + at + "/out 2>" + at + "/errors").c_str());
    std::stringstream errors;
    errors << std::ifstream(folder_ / "errors").rdbuf();
    // Status and words must agree: a failure without a message and a message without a failure
    // both count as errors here.
    EXPECT_EQ(status == 0, errors.str().empty()) << errors.str();
    return errors.str();
  }
  // A missing atlas gives an empty text, which is how the tests see that nothing was drawn.
  std::string Atlas(const std::string& name) {
    std::stringstream text;
    text << std::ifstream(folder_ / "out/area" / (name + ".atlas.lua")).rdbuf();
    return text.str();
  }
  // Runs the atlas as Lua and counts its groups from zero, in the order in which the script made
  // them.
  engine::Data Group(const std::string& name, size_t index) {
    std::string error;
    return engine::RunLua(Atlas(name), name, &error)["groups"].Items().at(index);
  }

  engine::Services services_;
  ScratchFolder folder_;
};

TEST_F(Pictures, LieWhereTheDrawingPutsThem) {
  // Half seen shapes, transforms and shapes beyond the frame once lost their place.
  Write("places", R"(
    drawing { scale = 2, grain = 0 }
    group("plain", function() add(shape("M100 200H300V260H100Z", "#ff0000")) end)
    group("pale", function() add(shape("M-250 100H-150V160H-250Z", "#ff0000", { opacity = 0.5 })) end)
    group("moved", function() at(400, 300, 2, 0, 1, function() add(shape("M0 0H50V20H0Z", "#ff0000")) end) end)
    group("window", function() inside("M500 500H600V550H500Z", function() add(everywhere("#ff0000")) end) end))");
  ASSERT_EQ(Draw(), "");
  // Places and sizes are in the drawing's own units, whatever its scale. The moved shape is 50 by
  // 20 and doubled, so 100 by 40 is due; the window cuts an endless fill down to 100 by 50.
  const double expected[][4] = {{100, 200, 200, 60}, {-250, 100, 100, 60}, {400, 300, 100, 40}, {500, 500, 100, 50}};
  for (size_t i = 0; i < std::size(expected); ++i) {
    engine::Data group = Group("places", i);
    const char* const fields[] = {"x", "y", "width", "height"};
    for (int f = 0; f < 4; ++f)
      EXPECT_NEAR(group[fields[f]].Number(), expected[i][f], 0.6) << group["name"].Text() << ' ' << fields[f];
    // The width on the page is in pixels: with a scale of 2, the plain shape's 200 becomes 400.
    EXPECT_NEAR(group["pw"].Number(), expected[i][2] * 2, 1.5);
  }
}

// Both scripts share their first two groups. The third, 500 by 700, may not move them on their
// page, or adding it would change atlases that were fine before.
TEST_F(Pictures, ThatAreApartLeaveTheOthersWhereTheyWere) {
  std::string talks = R"(
    drawing { grain = 0 }
    group("body", function() add(shape("M100 200H300V560H100Z", "#ff0000")) end)
    group("head", function() add(shape("M100 100H220V180H100Z", "#ff0000")) end))";
  Write("before", talks);
  Write("after", talks + R"(
    group("stands", { apart = true }, function() add(shape("M400 0H900V700H400Z", "#ff0000")) end))");
  ASSERT_EQ(Draw(), "");
  for (size_t i = 0; i < 2; ++i)
    for (const char* field : {"page", "px", "py"})
      EXPECT_EQ(Group("after", i)[field].Number(), Group("before", i)[field].Number()) << i << field;
  EXPECT_EQ(Group("after", 2)["page"].Number(), 2);
}

TEST_F(Pictures, NameTheDrawingAndTheLineOfAnErrorAndDrawTheOthers) {
  Write("bad", "drawing()\ngroup(\"a\", function()\n  sheet(disc(0, 0, 9, \"#fff\"), { roug = 2 })\nend)");
  Write("good", "drawing()\ngroup(\"a\", function() add(disc(20, 20, 9, \"#ffffff\")) end)");
  EXPECT_NE(Draw().find("area/bad.drawing.lua:4:"), std::string::npos);
  EXPECT_NE(Atlas("good"), "");
}

// A picture cut short must not pass for a finished one, whether the writing failed or the file
// shrank later, though the script stays the same throughout.
TEST_F(Pictures, ThatWereCutShortAreDrawnAnew) {
  Write("noise", R"(drawing() group("a", function() add(everywhere("#808080")) end))");
  auto isWhole = [&] {
    return fs::exists(folder_ / "out/area/noise.0.png") && fs::file_size(folder_ / "out/area/noise.0.png") > 100'000;
  };
  // Ignoring XFSZ makes a write beyond the limit fail instead of killing the program. In sh the
  // limit counts blocks of 512 bytes, so 100 of them are 51,200 bytes, about half of what isWhole
  // asks for.
  EXPECT_NE(Draw("trap '' XFSZ; ulimit -f 100; "), "") << "a disk without room";
  EXPECT_EQ(Draw(), "");
  EXPECT_TRUE(isWhole());
  fs::resize_file(folder_ / "out/area/noise.0.png", 5000);
  EXPECT_EQ(Draw(), "");
  EXPECT_TRUE(isWhole());
}

TEST_F(Pictures, AreReadInTheGamesOwnQuickWay) {
  Write("two", R"(drawing() group("a", function() add(disc(90, 50, 40, "#ff8040", { opacity = 0.5 })) end))");
  ASSERT_EQ(Draw(), "");
  std::string file = (folder_ / "out/area/two.0.png").string();
  std::ostringstream bytes;
  bytes << std::ifstream(file, std::ios::binary).rdbuf();
  auto quick = engine::ReadOwnPng(file), usual = engine::Texture::DecodeBytes(bytes.str());
  // Two empty pictures would be equal as well, so there must be pixels before the bytes are
  // compared.
  ASSERT_GT(usual.width * usual.height, 0);
  ASSERT_EQ(quick.width, usual.width);
  ASSERT_EQ(quick.height, usual.height);
  EXPECT_EQ(std::memcmp(quick.rgba.get(), usual.rgba.get(), size_t(usual.width) * size_t(usual.height) * 4), 0);
}

TEST_F(Pictures, ThatShowAnotherOneAtNightChangeWithIt) {
  auto day = [](int x) {
    return "drawing()\ngroup(\"a\", function() add(disc(" + std::to_string(x) + ", 50, 9, \"#ffffff\")) end)";
  };
  // The name reaches require through a function, so reading the script's text for require lines
  // would not show what it depends on.
  Write("night", "local function again(other) require(other) end\nagain(\"area/day.drawing\")");
  for (int x : {50, 250}) {
    Write("day", day(x));
    ASSERT_EQ(Draw(), "");
    // The night script never changes, only the day's does. A disc of radius 9 round 50 begins at
    // 41, and round 250 at 241.
    EXPECT_NEAR(Group("night", 0)["x"].Number(), x - 9, 1.5);
  }
}

TEST_F(Pictures, WithoutAnEndAreGivenUp) {
  Write("endless", "drawing()\nwhile true do end");
  EXPECT_NE(Draw().find("area/endless.drawing.lua:3: it runs for ever"), std::string::npos);
}

TEST_F(Pictures, OfLaterPlacesAreDrawnWhenTheGameNeedsThem) {
  Write("later", "drawing()\ngroup(\"a\", function() add(disc(20, 20, 9, \"#ffffff\")) end)");
  EXPECT_EQ(Draw("", "--first "), "");
  ASSERT_EQ(Atlas("later"), "");
  engine::Files::AddRoot(folder_ / "content");
  engine::Files::AddRoot(folder_ / "out");
  // Nothing has drawn it and no workshop is open, so this must come before Open, after which the
  // same name can be found.
  EXPECT_FALSE(engine::Drawings::Exists("area/later"));
  engine::Workshop::Open(PICTURES, folder_ / "content", folder_ / "out");
  engine::Use<engine::Drawings>().onlyNames = true;
  engine::Picture picture = engine::Picture::Find("area/later#a");
  ASSERT_TRUE(picture);
  // The file is cut down behind the game's back. Reading the page has to notice this and have it
  // drawn again.
  fs::resize_file(folder_ / "out/area/later.0.png", 60);
  engine::Page(0).Read(*engine::Use<engine::Drawings>().Get("area/later"));
  EXPECT_GT(fs::file_size(folder_ / "out/area/later.0.png"), 60u) << "one that was damaged since is drawn anew";
  EXPECT_FALSE(engine::Drawings::Exists("area/nowhere"));
}

// The second Draw must clear away the atlas of a script that is gone, or the game would still find
// it.
TEST_F(Pictures, VanishWithTheirScript) {
  Write("short", "drawing()\ngroup(\"a\", function() add(disc(20, 20, 9, \"#ffffff\")) end)");
  Draw();
  fs::remove(folder_ / "content/area/short.drawing.lua");
  Draw();
  EXPECT_EQ(Atlas("short"), "");
}

}  // namespace
