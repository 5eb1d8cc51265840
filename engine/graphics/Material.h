#pragma once
#include <array>
#include <memory>
#include <string>

#include "engine/core/Math.h"
#include "engine/core/Ref.h"
#include "engine/data/Convert.h"

namespace engine {

// How a surface looks: values of the sprite program by name (`_HSVAAdjust`, `_FadeAmount`). What is not set is
// neutral. Materials are named in data (`<area>/*.material.lua`) and shared by all who name them; at every scene load
// they start from their data again.
class Material : public Referable {
 public:
  Material();
  void SetFloat(const std::string& name, float value) { SetVector(name, {value, 0, 0, 0}); }
  void SetVector(const std::string& name, Color value);
  float GetFloat(const std::string& name) const { return GetVector(name).r; }
  Color GetVector(const std::string& name) const;
  // "HOLOGRAM_ON" and the like.
  void SetKeyword(const std::string& keyword, bool on) { SetFloat(keyword, on); }
  // Whether it reads more of the picture than the place that it draws, and so beyond its edge: outlines, blur, bending.
  bool Spreads() const;
  // Whether something of the picture is gone: torn, dissolved, burnt, wiped away.
  bool Leaves() const;
  // Whether its colours are others than the picture's, by more than a tint.
  bool Colours() const;
  std::shared_ptr<Material> Copy() const { return std::make_shared<Material>(*this); }

  std::string name;
  bool additive = false;  // light: it adds to what lies behind

  // What the sprite program reads.
  static constexpr int kMostParameters = 40;
  const std::array<Color, kMostParameters>& Values() const { return values_; }
  // "#define _FadeAmount values[12].x" for each parameter.
  static std::string Defines();

 private:
  std::array<Color, kMostParameters> values_;
};

using MaterialRef = std::shared_ptr<Material>;

// The shared material of that name; null when there is none.
MaterialRef FindMaterial(const std::string& name);
// The look of everything that is drawn as light.
const Material& LightMaterial();
// A value that all materials share: how far the two ripples of the water have drifted (`_WaterLocalUvX`, `...Z`,
// `...NX`, `...NZ`). Materials with `WATER_ON` show it.
void SetGlobalFloat(const std::string& name, float value);
const Color& WaterShift();

template <> struct Convert<MaterialRef> {
  static void Read(const Data& data, MaterialRef& value, Reading& reading);
  static Data Write(const MaterialRef& value) { return value ? Data(value->name) : Data(); }
};

}  // namespace engine
