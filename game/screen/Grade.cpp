/*
 * Finds colour recipes by name and works one out into a table that gives a new colour for each of
 * a grid of old ones.
 */
#include "game/screen/Grade.h"

#include "engine/core/Services.h"
#include "engine/data/LuaData.h"

using namespace engine;

namespace game {
namespace {

struct Grades {
  std::map<std::string, Grade> all;
  Grades() {
    Reading reading("screen/grades.lua");
    ReadValue(LoadLua("screen/grades.lua"), all, reading);
  }
};

}  // namespace

const Grade& GradeNamed(const std::string& name) {
  static const Grade kNone{{}, {}, {}, 0, 1, 1, 0};
  auto& all = Use<Grades>().all;
  auto found = all.find(name);
  return found == all.end() ? kNone : found->second;
}

ColorTable Grade::Table() const {
  ColorTable table;
  for (size_t i = 0; i < table.size(); ++i) {
    // Red runs fastest, then green, then blue: entry 291 = 3 + 2 * 16 + 1 * 256 is 3/15, 2/15,
    // 1/15.
    Color c{float(i % 16) / 15, float(i / 16 % 16) / 15, float(i / 256) / 15, 1};
    float light = c.r * 0.3f + c.g * 0.59f + c.b * 0.11f;
    Color toned = light < 0.5f ? Lerp(shadows, middle, light * 2) : Lerp(middle, lights, light * 2 - 1);
    c = Lerp(c, toned, tint);
    auto finish = [&](float v) {
      // The light is that of the colour before toning; saturation 0 makes all three channels equal
      // to it.
      v = light + (v - light) * saturation;
      return static_cast<unsigned char>(Clamp01((v - 0.5f) * contrast + 0.5f + brightness) * 255 + 0.5f);
    };
    table[i] = {finish(c.r), finish(c.g), finish(c.b), 255};
  }
  return table;
}

}  // namespace game
