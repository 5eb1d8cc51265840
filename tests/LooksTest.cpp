#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Composition.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/World.h"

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
    float scale = height / std::max(sprite->picture.Size().y * sprite->picture.Unit(), 1e-6f);
    object->transform.SetPosition(place);
    object->transform.SetLocalScale({scale, scale, 1});
    return sprite;
  }
  static void Save(const std::string& name) { Graphics::SavePicture(BUILT "/" + name + ".png"); }
};

TEST_F(Looks, EveryValueOfAMaterialIsSeen) {
  struct Row { const char* name; Color values[3]; const char* keyword = nullptr; };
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
  constexpr int kWide = 80, kHigh = 140;
  constexpr float kPixel = 1.1547f * 3 / 720;
  auto corner = [](int place) { return Vec2{float(40 + place % 15 * kWide), float(place / 15 * kHigh)}; };
  int place = 0;
  for (auto& row : rows)
    for (auto& value : row.values) {
      Vec2 at = corner(place++);
      auto sprite = Sprite("minions/caterpillar#head", {(at.x + 40 - 640) * kPixel, (360 - 60 - at.y) * kPixel, 0}, 0.42f);
      sprite->OwnMaterial().SetVector(row.name, value);
      if (row.keyword) sprite->OwnMaterial().SetKeyword(row.keyword, true);
    }
  for (int i = 0; i < 30; ++i) Time::Advance();
  Graphics::DrawFrame();
  Save("looks");
  auto pixels = Graphics::SmallPicture(1280, 720);
  auto difference = [&](Vec2 a, Vec2 b) {
    long sum = 0;
    for (int y = 0; y < kHigh; ++y)
      for (int x = 0; x < kWide * 4; ++x)
        sum += std::abs(pixels[size_t((int(a.y) + y) * 1280 + int(a.x)) * 4 + size_t(x)] - pixels[size_t((int(b.y) + y) * 1280 + int(b.x)) * 4 + size_t(x)]);
    return sum;
  };
  place = 0;
  for (auto& row : rows) {
    EXPECT_GT(difference(corner(place), corner(place + 1)), 5000) << row.name;
    EXPECT_GT(difference(corner(place), corner(place + 2)), 5000) << row.name;
    place += 3;
  }
}
