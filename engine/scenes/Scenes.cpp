#include "engine/scenes/Scenes.h"

#include "engine/core/Files.h"
#include "engine/objects/Blueprint.h"

namespace engine {

void Scenes::Prepare(const std::string& name) {
  auto& self = Use<Scenes>();
  std::string file = Files::Named(name + ".scene.lua");
  self.aheadName_ = name;
  self.ahead_.emplace(file.empty() ? name + ".scene.lua" : file);
}

void Scenes::Load(const std::string& name) {
  auto& self = Use<Scenes>();
  if (!self.ahead_ || self.aheadName_ != name) Prepare(name);
  self.next_ = name;
  self.preparation_ = std::exchange(self.ahead_, {});
}

bool Scenes::IsDone() { return !Use<Scenes>().preparation_; }
const std::string& Scenes::Current() { return Use<Scenes>().current_; }
bool Scenes::Exists(const std::string& name) { return !Files::Named(name + ".scene.lua").empty(); }
Event<>& Scenes::Cleared() { return Use<Scenes>().cleared_; }

void Scenes::Begin() {
  if (!preparation_ || !preparation_->IsReady()) return;
  Preparation ready = std::move(*preparation_);
  preparation_.reset();
  current_ = next_;
  isDamaged_ = !ready.Result().IsTable();
  // The old scene ends before the new one is built: signals that old objects send at their end must not reach new ones.
  Use<World>().DestroyScene();
  Use<World>().Free();
  cleared_();
  Blueprint::BuildScene(ready.Result(), ready.File());
}

}  // namespace engine
