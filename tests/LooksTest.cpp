/*
 * Draws frames through the offscreen video driver and judges them by their pixels. SetUp opens a
 * window of 1280 x 720 and puts a camera three units in front of the origin; the tests add single
 * sprites or whole drawings, call Graphics::DrawFrame and read the result with
 * Graphics::SmallPicture. What they read is held against a neutral sheet, an earlier frame or the
 * same drawing made by an outside command. The later tests turn to the loading of pages, the
 * effects of the whole screen and the shortcuts of drawing, which must not show.
 */
#include <gtest/gtest.h>
#include <png.h>

#include <chrono>
#include <numeric>
#include <thread>

#include "engine/app/Application.h"
#include "engine/canvas/Canvases.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Composition.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/ScenePictures.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/graphics/Texture.h"
#include "engine/objects/World.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Tween.h"
#include "game/screen/Grade.h"
#include "tests/Build.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// Draws real pictures without a display. Each test leaves its sheet beside the build, to be looked at.
class Looks : public testing::Test {
 protected:
  Services services;
  Ref<Camera> camera;

  void SetUp() override {
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    Time::Reset();
    Files::AddRoot(BUILT "/content");
    Files::AddRoot("content");
    ASSERT_TRUE(Graphics::Open("Looks", 1280, 720, WindowMode::Window));
    auto eye = Create("Eye");
    eye->transform.SetPosition({0, 0, -3});
    camera = eye->Add<Camera>();
    camera->background = {0.16f, 0.2f, 0.34f, 1};
    Use<World>().Show({eye.Get()});
  }
  static Ref<SpriteRenderer> Sprite(const std::string& picture, Vec3 place, float height) {
    auto object = Create("Sheet");
    auto sprite = object->Add<SpriteRenderer>();
    sprite->picture = Picture::Find(picture);
    EXPECT_TRUE(sprite->picture) << picture;
    // The height is in world units, so a sheet comes out equally tall whatever its size in pixels.
    // The lower bound keeps a picture without height from dividing by zero.
    float scale = height / std::max(sprite->picture.Size().y * sprite->picture.Unit(), 1e-6f);
    object->transform.SetPosition(place);
    object->transform.SetLocalScale({scale, scale, 1});
    return sprite;
  }
  // All sheets of a drawing, each where it belongs.
  static void Show(const std::string& name) {
    auto drawing = Use<Drawings>().Get(name);
    ASSERT_TRUE(drawing);
    for (auto& group : drawing->groups) {
      auto object = Create(group.name);
      auto sprite = object->Add<SpriteRenderer>();
      sprite->picture = Picture::Find(name + "#" + group.name);
      // The joint is counted in the picture's own units, so Unit scales it before it is added to
      // the place in the world.
      object->transform.SetPosition(sprite->picture.WorldPlace() + sprite->picture.Joint() * sprite->picture.Unit());
    }
  }
  // Red, green and blue without alpha, with rows counted from the top. Pixel (640, 360) starts at
  // byte (360 * 1280 + 640) * 4 = 1845760.
  static std::vector<int> Pixel(int x, int y) {
    auto all = Graphics::SmallPicture(1280, 720);
    return std::vector<int>(all.begin() + (y * 1280 + x) * 4, all.begin() + (y * 1280 + x) * 4 + 3);
  }
  // How far the last picture is from a drawing as its script draws it at once, in steps of 255.
  static double DifferenceFromDrawing(const std::string& name) {
    std::string file = BUILT "/drawn.png";
    EXPECT_EQ(std::system((PICTURES " --show content " + name + " " + file).c_str()), 0);
    auto drawn = Texture::Decode(file);
    auto seen = Graphics::SmallPicture(drawn.width, drawn.height);
    double sum = 0;
    for (size_t i = 0; i < seen.size(); ++i) sum += std::abs(seen[i] - drawn.rgba[i]);
    // The mean over all bytes, alpha included. A drawing that couldn't be read has no width and
    // counts as the greatest difference, so that it can't pass for a match.
    return drawn.width ? sum / double(seen.size()) : 255;
  }
  static constexpr int kUnseen = 6;  // of 255
  // The largest difference of any single byte, where a mean would hide one wrong spot. It runs
  // over the length of a, so b must be at least as long.
  static int MostDifference(const std::vector<unsigned char>& a, const std::vector<unsigned char>& b) {
    return std::transform_reduce(a.begin(), a.end(), b.begin(), 0, [](int x, int y) { return std::max(x, y); },
                                 [](int x, int y) { return std::abs(x - y); });
  }
  static void Save(const std::string& name) { Graphics::SavePicture(BUILT "/" + name + ".png"); }
};

TEST_F(Looks, EveryValueOfAMaterialIsSeen) {
  // Some show only together with another.
  struct Row { const char* name; Color values[3]; const char* with = nullptr; Color by{1}; };
  // The first of the three values is the one the other two are compared with, so it has to be the
  // one that changes least. The value named by "with" is set on all three sheets alike and so
  // makes no difference of its own.
  const Row rows[] = {
      {"_Color", {{1, 1, 1, 1}, {0.5f, 0.8f, 1, 1}, {1, 0.4f, 0.3f, 0.7f}}},
      {"_Alpha", {{1}, {0.6f}, {0.2f}}},
      {"_HSVAAdjust", {{0, 0, 0, 0}, {0, 0, 0.3f, 0}, {0.4f, 0.2f, -0.1f, -0.3f}}},
      {"_HSLAAdjust", {{0, 0, 0, 0}, {0, -0.5f, 0.2f, 0}, {0.3f, 0.1f, -0.2f, 0}}},
      {"_ColorRampBlend", {{0}, {0.5f}, {1}}},
      {"_OverlayBlend", {{0}, {0.3f}, {1}}},
      {"_FlashAmount", {{0}, {0.4f}, {0.9f}}},
      {"_Emission", {{0}, {0.7f}, {2}}},
      {"_OutlineAlpha", {{0}, {0.5f}, {1}}},
      {"_FadeAmount", {{-0.1f}, {0.35f}, {0.7f}}},
      {"_DisAmount", {{-2}, {-0.3f}, {0.6f}}},
      {"_Level", {{0}, {0.35f}, {0.65f}}},
      {"_OutlineDistortAmount", {{0}, {0.5f}, {1}}, "_OutlineAlpha"},
      {"_OutlineColor", {{1, 1, 1, 1}, {1, 0.7f, 0.1f, 1}, {0.9f, 0.1f, 0.2f, 1}}, "_OutlineAlpha"},
      {"_TintColor", {{1, 1, 1, 1}, {1, 0.6f, 0.9f, 1}, {0.4f, 0.4f, 1, 0.6f}}},
      {"_HSVRangeMin", {{0}, {0.15f}, {1}}, "_HSVAAdjust", {0.4f, 0, 0, 0}},
      {"_OverlayGlow", {{0}, {2}, {10}}, "_OverlayBlend"},
      {"_Edges", {{0.01f}, {0.05f}, {0.1f}}, "_Level", {0.35f}},
      {"_CircleHole_Dist_1", {{0}, {0.3f}, {0.8f}}, "_CircleHole_Size_1", {0.3f}},
      {"_PixelateSize", {{512}, {40}, {8}}},
      {"_BlurIntensity", {{0}, {15}, {45}}},
      {"_CircleHole_Size_1", {{0}, {0.3f}, {0.7f}}},
      {"_CircleHole_PosX_1", {{0.5f}, {-0.2f}, {-0.7f}}},
      {"_GlitchAmount", {{0}, {5}, {20}}, "GLITCH_ON"},
      {"_HologramBlend", {{0}, {0.5f}, {1}}, "HOLOGRAM_ON"},
      {"DOODLE_ON", {{0}, {1}, {1}}},
      {"WATER_ON", {{0}, {1}, {1}}},
      {"_ShakeBending", {{0}, {0.4f}, {-0.8f}}},
  };
  // In a grid of whole pixels, so that each sheet can be compared with its neutral neighbour.
  constexpr int kWide = 80, kHigh = 116;
  // World units for one pixel at depth 0: the view is taken to be 1.1547 high at distance 1, the
  // camera stands 3 away and the picture has 720 rows, which gives about 0.0048.
  constexpr float kPixel = 1.1547f * 3 / 720;
  // Cell 16 is the second in the second line, at (120, 116). Fifteen cells in a line are five
  // whole rows of three, so a row is never split. Six lines of 116 fit into 720, which makes room
  // for 90 cells; the 28 rows here take 84.
  auto corner = [](int place) { return Vec2{float(40 + place % 15 * kWide), float(place / 15 * kHigh)}; };
  int place = 0;
  for (auto& row : rows)
    for (auto& value : row.values) {
      Vec2 at = corner(place++);
      // Turns a cell's middle into world units, counted from the middle of the picture and with y
      // upwards. Cell 0 lies 560 pixels to the left and 298 up, at about (-2.69, 1.43).
      auto sprite = Sprite("minions/caterpillar#head", {(at.x + 40 - 640) * kPixel, (360 - 62 - at.y) * kPixel, 0}, 0.42f);
      sprite->OwnMaterial().SetVector(row.name, value);
      if (row.with) sprite->OwnMaterial().SetVector(row.with, row.by);
    }
  for (int i = 0; i < 30; ++i) Time::Advance();
  Graphics::DrawFrame();
  Save("looks");
  auto pixels = Graphics::SmallPicture(1280, 720);
  // Adds up the differences of all bytes in two cells of 80 x 116 pixels. That is 37120 bytes, so
  // the 5000 asked for below is a mean of about 0.13 a byte: enough to tell a change from none,
  // not to judge how it looks.
  auto difference = [&](Vec2 a, Vec2 b) {
    long sum = 0;
    for (int y = 0; y < kHigh; ++y)
      for (int x = 0; x < kWide * 4; ++x)
        sum += std::abs(pixels[size_t((int(a.y) + y) * 1280 + int(a.x)) * 4 + size_t(x)] - pixels[size_t((int(b.y) + y) * 1280 + int(b.x)) * 4 + size_t(x)]);
    return sum;
  };
  place = 0;
  for (auto& row : rows) {
    // The second and third sheets are each held against the first but not against each other,
    // which is why a mere switch may have the same value twice.
    EXPECT_GT(difference(corner(place), corner(place + 1)), 5000) << row.name;
    EXPECT_GT(difference(corner(place), corner(place + 2)), 5000) << row.name;
    place += 3;
  }
}

TEST_F(Looks, SpritesWithAMaskAreSeenOnlyThroughIt) {
  constexpr float kPixel = 1.1547f * 3 / 720;
  auto seen = Sprite("minions/caterpillar#head", {}, 400 * kPixel), hole = Sprite("minions/caterpillar#head", {}, 100 * kPixel);
  // The hole is switched off so that it isn't painted itself; it must still work as a mask.
  seen->mask = hole, hole->SetEnabled(false);
  seen->color = {1, 0, 0, 1};
  Graphics::DrawFrame();
  auto behind = Pixel(100, 100);
  EXPECT_NE(Pixel(640, 370), behind);
  // This pixel lies 80 to the left of the middle: within the sheet of 400 pixels, but outside the
  // mask, which is only 100 high. Without the mask the same pixel shows the sheet again.
  EXPECT_EQ(Pixel(560, 370), behind);
  seen->mask = nullptr;
  Graphics::DrawFrame();
  EXPECT_NE(Pixel(560, 370), behind);
}

TEST_F(Looks, WhoTurnsRoundSeesTheNearInFrontOfTheFar) {
  Sprite("minions/caterpillar#head", {0, 0, 1}, 1)->color = {1, 0, 0, 1};
  Sprite("minions/caterpillar#head", {0, 0, -1}, 1)->color = {0, 0, 1, 1};
  // From z = -3 the blue sheet at -1 is the nearer one, from z = 3 the red one at 1. An order
  // fixed by z alone would pass on one side and fail on the other.
  for (float side : {-1.f, 1.f}) {
    camera->object->transform.SetPosition({0, 0, 3 * side});
    camera->object->transform.LookAt({});
    Graphics::DrawFrame();
    auto seen = Pixel(640, 370);
    EXPECT_EQ(seen[0] > seen[2], side > 0);
  }
}

// Scripts step and draw by themselves. Players have the loop, which does both until the game ends.
TEST_F(Looks, TheLoopShowsWhatItsStepsHaveChanged) {
  After(0.1, [this] { camera->background = {1, 0, 0, 1}; });
  After(0.2, [] { Application::Quit(); });
  // Nothing here draws by hand: the pixel read afterwards is red only if the loop has drawn again
  // between the change at 0.1 and the end at 0.2.
  RunFrames();
  EXPECT_EQ(Pixel(640, 360), (std::vector{255, 0, 0}));
}

// The drawing is the layout: the resting camera sees it as it was drawn, and near sheets move more when it walks.
TEST_F(Looks, DrawingsStandAsTheyWereDrawn) {
  Show("regions/dungeon/cell");
  for (auto& sprite : AllOf<SpriteRenderer>()) {
    // Place is the middle of a sheet, so half its size is taken off to get the corner at the top
    // left. The drawing counts y downwards and the screen upwards, hence the 720 - y below.
    Vec2 size = sprite->picture.Size(), drawn = sprite->picture.Place() - size / 2;
    Rect box = sprite->LocalBounds();
    Vec2 seen = camera->WorldToScreen(sprite->object->transform.ToWorld(Vec2{box.x, box.y + box.height}));
    EXPECT_NEAR(seen.x, drawn.x, 0.05f) << sprite->picture.Name();
    EXPECT_NEAR(720 - seen.y, drawn.y, 0.05f) << sprite->picture.Name();
  }
  Graphics::DrawFrame();
  Save("atRest");
  // The corners above only show that the sheets stand right; this compares the painted picture,
  // which may be off by less than 3 of 255 on average.
  EXPECT_LT(DifferenceFromDrawing("regions/dungeon/cell"), 3);
  camera->object->transform.SetPosition({0.4f, 0, -1.7f});
  Graphics::DrawFrame();
  Save("aStepIn");
  auto far = Picture::Find("regions/dungeon/cell#hills").WorldPlace(), near = Picture::Find("regions/dungeon/cell#chain").WorldPlace();
  // How many pixels a step of 0.4 to the side covers at the depth of the hills. At the depth of
  // the chain it must cover more than three times as many.
  float farShift = std::fabs(camera->WorldToScreen({0.4f, 0, far.z}).x - camera->WorldToScreen({0, 0, far.z}).x);
  EXPECT_LT(farShift * 3, std::fabs(camera->WorldToScreen({0.4f, 0, near.z}).x - camera->WorldToScreen({0, 0, near.z}).x));
}

// Does by hand what loading needs in each frame, until the drawing is whole, and returns the
// number of rounds. It gives up after 10000 rounds without failing, so a caller has to check the
// result if that matters.
static int Await(const Drawing& drawing) {
  int frames = 0;
  for (; !drawing.IsLoaded() && frames < 10000; ++frames) {
    Background::Deliver(), Use<Drawings>().Step();
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  return frames;
}

TEST_F(Looks, PagesThatArriveBitByBitAreWhole) {
  auto draw = [] {
    Show("regions/dungeon/cell");
    Graphics::DrawFrame();
    auto picture = Graphics::SmallPicture(1280, 720);
    for (auto& sprite : AllOf<SpriteRenderer>()) Destroy(sprite->object);
    // The sheets have to be gone before the lambda is called again, or the second picture would
    // hold both sets.
    Use<World>().Free();
    return picture;
  };
  auto atOnce = draw();
  Data name = "regions/dungeon/cell#bed";
  auto cell = Use<Drawings>().Prepare(PicturesIn(name)).at(0);
  // More than five rounds show that the pages really came in pieces. Had they come in one go, the
  // comparison that follows would prove nothing about it.
  EXPECT_GT(Await(*cell), 5);
  EXPECT_TRUE(draw() == atOnce);
}

// Held all the time, as the book and the people of the last scenes are.
TEST_F(Looks, PagesGoWithTheSceneWhenNobodyWantsThem) {
  const std::string bed = "regions/dungeon/cell#bed";
  Picture picture = Picture::Find(bed);
  auto cell = Use<Drawings>().Get("regions/dungeon/cell");
  // Looks up the page on which the picture's group lies and asks whether it is loaded, without
  // going through the picture, whose own question may start the loading.
  auto isThere = [&] { return bool(cell->pages[size_t(cell->groups[size_t(picture.Index())].page)]); };
  auto isThereAfterAScene = [&] {
    Await(*cell);
    // Raises by hand the signal for a cleared scene. The wait before it matters: a page that is
    // still on its way would look like one that was let go.
    Scenes::Cleared()();
    return isThere();
  };
  EXPECT_FALSE(picture.IsThere()) << "a canvas opens, and asks";
  // Asking brings the page in but doesn't hold it, so the next change of scene takes it away
  // again.
  EXPECT_FALSE(isThereAfterAScene());
  // Prepare holds the page over a change of scene until LetGo is called with the same name.
  Use<Drawings>().Prepare({bed});
  EXPECT_TRUE(isThereAfterAScene());
  Use<Drawings>().LetGo({bed});
  EXPECT_FALSE(isThereAfterAScene());

  ScratchFolder folder;
  folder.Write("Next.scene.lua", R"(return { objects = { { name = "next", picture = "regions/dungeon/cell#bed" } } })");
  Files::AddRoot(folder);
  Scenes::Prepare("Next");
  while (!isThere()) Background::Deliver(), Use<Drawings>().Step();
  // From here on only the prepared scene still wants the page. If the change of scene dropped all
  // that isn't held by name, the next scene would open without it.
  Use<Drawings>().LetGo({bed});
  Scenes::Load("Next");
  for (int i = 0; i < 10000 && !Scenes::IsDone(); ++i) Background::Deliver(), Use<Scenes>().Begin();
  ASSERT_TRUE(Find("next"));
  EXPECT_TRUE(isThere()) << "the old scene let it go, and the next one wants it";
}

// All that can happen to the whole picture, at a beginning, a middle and an end.
TEST_F(Looks, EveryEffectOfTheScreenIsSeen) {
  Show("regions/dungeon/cell");
  camera->composed = true;
  Graphics::SetWindow(640, 360, WindowMode::Window);
  using Change = std::function<void(Composition&, float)>;
  auto grade = [](const char* name) {
    // The colour table is set apart from the Composition, so the reset before each shot doesn't
    // take it away; it only turns lut off.
    return Change([name](Composition& c, float share) { c.lut = true, c.lutAmount = share, SetColorTable(game::GradeNamed(name).Table()); });
  };
  const std::pair<const char*, Change> effects[] = {
      {"masked blur", [mask = Picture::Find("regions/dungeon/cell#page")](Composition& c, float s) { c.blur = true, c.passes = 4, c.blurAmount = s, c.blurMask = mask; }},
      {"tint", [](Composition& c, float s) { c.filter = true, c.color = Lerp(Color{}, Color{1, 0.6f, 0.3f, 1}, s); }},
      {"brightness", [](Composition& c, float s) { c.filter = true, c.brightness = s / 2; }},
      {"fish eye", [](Composition& c, float s) { c.chroma = true, c.fishEye = s; }},
      {"coloured vignette", [](Composition& c, float s) { c.vignetteColor = {0.7f * s, 0.1f, 0.2f, 1}, c.vignetteAmount = 0.9f, c.vignetteSoftness = 0.3f; }},
      {"blur", [](Composition& c, float s) { c.blur = true, c.passes = 1 + int(s * 3), c.blurAmount = 1; }},
      {"killer vision", [](Composition& c, float s) { c.bloom = true, c.passes = 2, c.bloomDiffuse = 0.96f, c.bloomColor = Color{0, 0.06f, 1, 1} * (3 * s), c.bloomData = {0.25f, 0.125f, 0.25f, 2}; }},
      {"return", [](Composition& c, float s) { c.bloom = true, c.passes = 4, c.bloomColor = Color{0.75f, 0.88f, 1, 1} * (5 * s), c.bloomData = {0, 0, 0, 25000}; }},
      {"filter", [](Composition& c, float s) { c.filter = true, c.contrast = 1 + s, c.saturation = 1 - s; }},
      {"sharpen", [](Composition& c, float s) { c.sharpen = true, c.centralFactor = 1 + 3.2f * s, c.sideFactor = 0.8f * s; }},
      {"chroma", [](Composition& c, float s) { c.chroma = true, c.offset = 20 * s, c.fishEye = 0.1f * s; }},
      {"distortion", [](Composition& c, float s) { c.distortion = true, c.lensDistortion = -s; }},
      {"vignette", [](Composition& c, float s) { c.vignetteAmount = 1 - s, c.vignetteSoftness = 1 - s - Clamp(s, 0.2f, 0.6f); }},
      {"lens", [](Composition& c, float s) { c.lens = {true, {0.6f, 0.55f}, 720 / 1280.f, 0.06f * s * s, 1}; }},
      {"blood", [](Composition& c, float s) { c.blood = s; }},
      {"ninjaSpell", grade("ninjaSpell")}, {"mushroomPoison", grade("mushroomPoison")}, {"inMemory", grade("inMemory")},
      {"travelAtLightSpeed", grade("travelAtLightSpeed")}, {"raining", grade("raining")}, {"evening", grade("evening")},
      {"bloodMoon", grade("bloodMoon")}, {"jumpFromMountain", grade("jumpFromMountain")}, {"desertChase", grade("desertChase")},
      {"joeFuture", grade("joeFuture")}};
  // 25 effects at three strengths are 75 shots, and 6 x 13 cells hold 78. One more effect still
  // fits; after that kRows has to grow, or the copying below runs past the end of the sheet.
  constexpr int kWide = 320, kHigh = 180, kColumns = 6, kRows = 13;
  std::vector<unsigned char> sheet(size_t(kWide * kHigh * kColumns * kRows * 4), 255);
  auto shot = [] {
    Graphics::DrawFrame();
    return Graphics::SmallPicture(kWide, kHigh);
  };
  auto plain = shot();
  int place = 0;
  for (auto& [name, change] : effects)
    for (float share : {0.2f, 0.6f, 1.f}) {
      // Starts from nothing each time, so that a shot shows one effect and not the sum of those
      // before it.
      ScreenEffects() = {};
      change(ScreenEffects(), share);
      auto small = shot();
      // One differing byte is enough here; whether an effect looks right is left to whoever opens
      // the sheet.
      EXPECT_NE(small, plain) << name;
      // Copies line by line, because a line of the sheet runs through six shots. Shot 8 goes into
      // the third column of the second row and begins at pixel (640, 180).
      for (int y = 0; y < kHigh; ++y)
        std::copy_n(&small[size_t(y * kWide * 4)], kWide * 4, &sheet[size_t(((place / kColumns * kHigh + y) * kColumns + place % kColumns) * kWide * 4)]);
      ++place;
    }
  png_image file{.version = PNG_IMAGE_VERSION, .format = PNG_FORMAT_RGBA};
  file.width = kWide * kColumns, file.height = kHigh * kRows;
  // A stride of 0 lets libpng work it out from the width and the format, which suits rows without
  // gaps.
  png_image_write_to_file(&file, BUILT "/effects.png", 0, sheet.data(), 0, nullptr);
}

// Scripts take a picture only now and then; what opened between two of them must not begin to open then.
TEST_F(Looks, WhatHasOpenedIsWholeInTheFirstPictureThatSomebodyTakes) {
  Use<Canvases>().Connect();
  camera->interface = true;
  Build(R"({ name = "card", Canvas = {}, rect = "fill", ComesAndGoes = { comes = "fades" }, Image = { color = "#ffffff" } })");
  // Steps and arranges without drawing, as a script does between two pictures, so that the fade
  // has to run on although no frame is painted.
  for (int i = 0; i < 30; ++i) StepFrame(), Use<Canvases>().ArrangePicture();
  Graphics::DrawFrame();
  // Full white means that the card has wholly faded in; a fade that began with the first drawing
  // would still let the background through.
  EXPECT_EQ(Pixel(640, 360), (std::vector<int>{255, 255, 255}));
}

// Plain sheets are drawn in quicker ways, and what lies wholly under paper isn't painted; nobody may see that. Sheets
// with a look of their own are painted whole.
TEST_F(Looks, WhatIsHiddenIsMissedByNobody) {
  Show("regions/dungeon/cell");
  // These four are the cases in which a sheet covers less than, or something other than, its plain
  // rectangle: half transparent, flipped, turned and seen through a mask. Taking one of them for
  // solid paper would leave a gap behind it.
  Sprite("regions/dungeon/cell#bed", {0.5f, 0.3f, 0.5f}, 1)->color.a = 0.5f;
  Sprite("regions/dungeon/cell#door", {-0.6f, 0, 0.4f}, 1.4f)->flipX = true;
  Sprite("regions/dungeon/cell#room", {0.9f, -0.5f, 0.3f}, 0.9f)->object->transform.SetLocalEuler({0, 0, 30});
  Sprite("regions/dungeon/cell#room", {0.2f, 0.2f, 0.2f}, 0.8f)->mask = Sprite("regions/dungeon/cell#bed", {0, 0, 0.2f}, 0.8f);
  Graphics::DrawFrame();
  auto quick = Graphics::SmallPicture(1280, 720);
  // Asking for a material of its own takes each sheet off the quicker way. The additive flag
  // follows the picture, so that light is still added and both frames should look alike.
  for (auto& sprite : AllOf<SpriteRenderer>()) sprite->OwnMaterial().additive = sprite->picture.IsLight();
  Graphics::DrawFrame();
  EXPECT_LE(MostDifference(Graphics::SmallPicture(1280, 720), quick), kUnseen);
}

// Sheets that stand still are kept as a picture; nobody may see when.
TEST_F(Looks, WhatStandsStillLooksTheSameHoweverLong) {
  Show("regions/dungeon/cell");
  // Draws that many more frames and returns the last. The comparisons below are exact, because a
  // kept picture has to match the painted one byte for byte.
  auto after = [](int pictures) {
    for (int i = 0; i < pictures; ++i) Graphics::DrawFrame();
    return Graphics::SmallPicture(640, 360);
  };
  auto before = after(1);
  EXPECT_TRUE(after(90) == before);
  // A shift must show in the very next frame, so a kept picture may not outlive it. Moving the
  // sheet back must bring the first picture again at once, with no trace of the shifted one.
  for (const char* name : {"bed", "room"}) {
    Transform& sheet = Find(name)->transform;
    Vec3 place = sheet.LocalPosition();
    sheet.SetLocalPosition(place + Vec3{0.4f, 0, 0});
    auto shifted = after(1);
    EXPECT_FALSE(shifted == before) << name;
    EXPECT_TRUE(after(90) == shifted) << name;
    sheet.SetLocalPosition(place);
    EXPECT_TRUE(after(1) == before) << name;
  }
  // A picture kept for the old size of the window would no longer fit, so the standing still is
  // tried once more at a new size.
  Graphics::SetWindow(800, 600, WindowMode::Window);
  auto smaller = after(1);
  EXPECT_TRUE(after(90) == smaller);
}
