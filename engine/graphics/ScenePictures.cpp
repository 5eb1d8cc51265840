#include "engine/graphics/ScenePictures.h"

#include <algorithm>
#include <memory>
#include <set>

#include "engine/core/Background.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/data/Workshop.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"
#include "engine/scenes/Preparation.h"

namespace engine {

// Any text that names a drawing counts: asking each component for its pictures would mean building the scene first.
static void Scan(const Data& data, std::set<std::string>& found, int depth) {
  if (data["patient"].Bool() || data["Canvas"]["patient"].Bool()) return;
  if (data.IsText() && data.Text().find('/') != std::string::npos && data.Text().size() < 120)
    if (!found.contains(data.Text()) && Drawings::Exists(Drawing::NameIn(data.Text()))) found.insert(data.Text());
  for (auto& item : data.Items()) Scan(item, found, depth);
  for (auto& [key, value] : data.Named()) {
    if (key == "prefab" && depth < 8) Scan(LoadLua(value.Text() + ".prefab.lua"), found, depth + 1);
    else Scan(value, found, depth);
  }
}

std::vector<std::string> PicturesIn(const Data& data) {
  std::set<std::string> names;
  Scan(data, names, 0);
  return {names.begin(), names.end()};
}

std::vector<std::string> PicturesOf(const Object& object) {
  std::vector<std::string> names;
  for (auto& sprite : object.All<SpriteRenderer>()) names.push_back(sprite->picture.Name());
  return names;
}

// What a scene shows. Drawings that the build hasn't come to yet are made first.
static const Preparation::Register kPictures([](const Data& data) -> std::function<bool()> {
  struct Waiting {
    bool isDrawn = false;
    std::vector<std::shared_ptr<Drawing>> drawings;
  };
  auto waiting = std::make_shared<Waiting>();
  std::vector<std::string> names = PicturesIn(data), missing;
  for (auto& name : names)
    if (std::string drawing = Drawing::NameIn(name); Workshop::Misses(drawing)) missing.push_back(drawing);
  missing.erase(std::unique(missing.begin(), missing.end()), missing.end());
  auto read = [waiting, names] {
    waiting->drawings = Use<Drawings>().Prepare(names);
    waiting->isDrawn = true;
  };
  if (missing.empty()) read();
  else Background::Run([missing] { Workshop::Draw(missing); }, read);
  return [waiting, names, isDark = data["isDark"].Bool()] {
    auto isThere = [isDark](auto& drawing) { return isDark || drawing->IsLoaded(); };
    if (!waiting->isDrawn || !std::all_of(waiting->drawings.begin(), waiting->drawings.end(), isThere)) return false;
    Use<Drawings>().Prepare(names);  // meanwhile the old scene may have let some of them go
    return true;
  };
});

// A scene that says `isDark` begins before its pictures have come: nobody sees it yet.
static const Blueprint::SceneKeyword kDark("isDark", [](const Data&, const Data&, Object*, Reading&) {});

// A `patient` object is seen late in its scene: whoever shows it prepares its pictures when that comes near.
static const Blueprint::Keyword kPatient("patient", [](Object&, const Data&, const Data&, Reading&) {});

}  // namespace engine
