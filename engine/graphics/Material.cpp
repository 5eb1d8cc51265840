#include "engine/graphics/Material.h"

#include <algorithm>
#include <map>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/scenes/Scenes.h"

namespace engine {
namespace {

struct Parameter { const char* name; int parts; Color neutral; };

constexpr Parameter kParameters[] = {
    {"_Color", 4, {1, 1, 1, 1}},
    {"_TintColor", 4, {1, 1, 1, 1}},
    {"_Alpha", 1, {1}},
    {"_HSVAAdjust", 4, {0, 0, 0, 0}},
    {"_HSLAAdjust", 4, {0, 0, 0, 0}},
    {"_HSVRangeMin", 1, {0}},
    {"_ColorRampBlend", 1, {0}},
    {"_OverlayGlow", 1, {1}},
    {"_OverlayBlend", 1, {0}},
    {"_OverlayColor", 4, {0.3f, 0.6f, 1, 1}},
    {"_UVRect", 4, {0, 0, 1, 1}},
    {"_UVScale", 4, {1, 1, 0, 0}},
    {"_FlashAmount", 1, {0}},
    {"_Ink", 1, {0}},
    {"_Emission", 1, {0}},
    {"_OutlineColor", 4, {1, 1, 1, 1}},
    {"_OutlineAlpha", 1, {0}},
    {"_OutlineDistortAmount", 1, {0}},
    {"_FadeAmount", 1, {-0.1f}},
    {"_DisAmount", 1, {-2}},
    {"_Level", 1, {0}},
    {"_Edges", 1, {0.01f}},
    {"_PixelateSize", 1, {512}},
    {"_BlurIntensity", 1, {0}},
    {"_CircleHole_Size_1", 1, {0}},
    {"_CircleHole_Dist_1", 1, {0}},
    {"_CircleHole_PosX_1", 1, {0.5f}},
    {"_GlitchAmount", 1, {0}},
    {"_HologramStripesSpeed", 1, {0}},
    {"_HologramBlend", 1, {0}},
    {"_ShakeBending", 1, {0}},
    {"HOLOGRAM_ON", 1, {0}},
    {"GLITCH_ON", 1, {0}},
    {"DOODLE_ON", 1, {0}},
    {"WATER_ON", 1, {0}},
};
static_assert(std::size(kParameters) <= Material::kMostParameters);

int IndexOf(const std::string& name) {
  for (size_t i = 0; i < std::size(kParameters); ++i)
    if (name == kParameters[i].name) return int(i);
  return -1;
}

constexpr const char* kWater[] = {"_WaterLocalUvX", "_WaterLocalUvZ", "_WaterLocalUvNX", "_WaterLocalUvNZ"};
struct Water { Color shift{0, 0, 0, 0}; };

// One look of a data file: Lightning = { _FlashAmount = 0.4, additive = true }
Material ReadMaterial(const std::string& name, const Data& values, Reading& reading) {
  Material material;
  material.name = name;
  for (auto& [key, value] : values.Named()) {
    if (key == "additive") material.additive = value.Bool();
    else if (IndexOf(key) < 0) reading.Problem("materials have no " + key);
    else if (value.IsBool()) material.SetKeyword(key, value.Bool());
    else if (value.IsNumber()) material.SetFloat(key, float(value.Number()));
    else {
      Color color;
      ReadValue(value, color, reading);
      material.SetVector(key, color);
    }
  }
  return material;
}

class SharedMaterials : public Referable {
 public:
  SharedMaterials() {
    for (auto& file : Files::Ending(".material.lua")) {
      Reading reading(file);
      for (Data materials = LoadLua(file); auto& [name, values] : materials.Named()) {
        auto scope = reading.In(name);
        Material written = ReadMaterial(name, values, reading);
        all_[name] = {written.Copy(), written};
      }
    }
    Scenes::Cleared().Subscribe(this, &SharedMaterials::Reset);
  }
  MaterialRef Find(const std::string& name) const {
    auto found = all_.find(name);
    return found == all_.end() ? nullptr : found->second.now;
  }

 private:
  struct Look { MaterialRef now; Material written; };
  // What a scene did to them ends with it.
  void Reset() {
    for (auto& [name, look] : all_) *look.now = look.written;
  }
  std::map<std::string, Look> all_;
};

}  // namespace

Material::Material() {
  for (size_t i = 0; i < std::size(kParameters); ++i) values_[i] = kParameters[i].neutral;
}

void Material::SetVector(const std::string& n, Color value) {
  int index = IndexOf(n);
  if (index >= 0) values_[size_t(index)] = value;
  else Log::Warning("Materials have no ", n);
}

Color Material::GetVector(const std::string& n) const {
  int index = IndexOf(n);
  return index >= 0 ? values_[size_t(index)] : Color{0, 0, 0, 0};
}

// Whether any of these isn't neutral.
template <size_t N> static bool Any(const std::array<Color, Material::kMostParameters>& values, const int (&which)[N]) {
  return std::any_of(std::begin(which), std::end(which), [&](int i) {
    auto &value = values[size_t(i)], &neutral = kParameters[i].neutral;
    return value.r != neutral.r || (kParameters[i].parts == 4 && !(value == neutral));
  });
}

bool Material::Spreads() const {
  static const int kThese[] = {IndexOf("_OutlineAlpha"), IndexOf("_BlurIntensity"), IndexOf("_ShakeBending"),
                               IndexOf("_PixelateSize"), IndexOf("GLITCH_ON"), IndexOf("DOODLE_ON"),
                               IndexOf("WATER_ON")};
  return Any(values_, kThese);
}

bool Material::Leaves() const {
  static const int kThese[] = {IndexOf("_FadeAmount"), IndexOf("_DisAmount"), IndexOf("_Level"),
                               IndexOf("_CircleHole_Size_1"), IndexOf("_CircleHole_PosX_1")};
  return Any(values_, kThese);
}

bool Material::Colours() const {
  static const int kThese[] = {IndexOf("_HSVAAdjust"), IndexOf("_HSLAAdjust"), IndexOf("_ColorRampBlend"),
                               IndexOf("_OverlayBlend"), IndexOf("HOLOGRAM_ON"), IndexOf("_Emission"),
                               IndexOf("_FlashAmount"), IndexOf("_Ink")};
  return Any(values_, kThese);
}

std::string Material::Defines() {
  std::string text;
  for (size_t i = 0; i < std::size(kParameters); ++i)
    text += Text("#define ", kParameters[i].name, " values[", i, "]", kParameters[i].parts == 1 ? ".x" : "", "\n");
  return text;
}

MaterialRef FindMaterial(const std::string& name) { return Use<SharedMaterials>().Find(name); }

void SetGlobalFloat(const std::string& name, float value) {
  for (int i = 0; i < 4; ++i)
    if (name == kWater[i]) return void((&Use<Water>().shift.r)[i] = value);
  Log::Warning("Materials share no ", name);
}

const Color& WaterShift() { return Use<Water>().shift; }

const Material& LightMaterial() {
  struct Light { Material material; Light() { material.additive = true; } };
  return Use<Light>().material;
}

void Convert<MaterialRef>::Read(const Data& data, MaterialRef& value, Reading& reading) {
  value = FindMaterial(data.Text());
  if (!value) reading.Problem("finds no material \"" + data.Text() + "\"");
}

}  // namespace engine
