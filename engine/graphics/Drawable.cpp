#include "engine/graphics/Drawable.h"

#include "engine/core/Services.h"

namespace engine {

namespace {
struct DrawableList { std::vector<Drawable*> all; };
}  // namespace

Drawable::Drawable() { Use<DrawableList>().all.push_back(this); }

Drawable::~Drawable() {
  if (Services::Running()) std::erase(Use<DrawableList>().all, this);
}

const std::vector<Drawable*>& Drawable::All() { return Use<DrawableList>().all; }

Material& Drawable::OwnMaterial() {
  if (!ownsMaterial_) material = material ? material->Copy() : std::make_shared<Material>();
  ownsMaterial_ = true;
  return *material;
}

}  // namespace engine
