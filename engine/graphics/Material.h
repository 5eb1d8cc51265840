#pragma once
#include <memory>
#include <string>

#include "engine/core/Math.h"
#include "engine/core/Ref.h"
#include "engine/data/Convert.h"

namespace engine {

// How a surface looks: values of the sprite program by name (`_HSVAAdjust`, `_FadeAmount`). What is not set is
// neutral and costs nothing. Materials are named in data (`content/<area>/*.material.lua`) and shared by name; they
// start from their data at every scene load.
class Material : public Referable {
 public:
  virtual ~Material() = default;
  virtual void SetFloat(const std::string& name, float value) = 0;
  virtual void SetVector(const std::string& name, Color value) = 0;
  virtual float GetFloat(const std::string& name) const = 0;
  virtual Color GetVector(const std::string& name) const = 0;
  // "HOLOGRAM_ON" and the like.
  virtual void SetKeyword(const std::string& keyword, bool on) = 0;
  virtual std::shared_ptr<Material> Copy() const = 0;
};

using MaterialRef = std::shared_ptr<Material>;

// The shared material of that name; an unknown one is a problem and gives the plain look.
MaterialRef FindMaterial(const std::string& name);

template <> struct Convert<MaterialRef> {
  static void Read(const Data& data, MaterialRef& value, Reading& reading);
  static Data Write(const MaterialRef& value);
};

}  // namespace engine
