#pragma once
#include <functional>
#include <string>

#include "engine/objects/World.h"

namespace engine {

// Makes objects from data. An object is a table: `name`, `tag`, `layer`, `active`, `position`, `rotation`, `scale`,
// `prefab`, `children`, and one table for each component, named after its class. Everything made by one call sees
// its references filled in before any hook runs.
class Blueprint {
 public:
  // One object with all below it; the result is announced unless a parent or its own switch hides it.
  static Ref<Object> Build(const Data& data, const std::string& file, Ref<Object> parent = {});
  // A whole scene: { objects = { ... } }, and the keywords of a scene. Below a hidden parent nothing of it acts.
  static void BuildScene(const Data& scene, const std::string& file, Ref<Object> parent = {});

  // An object or a scene with its prefabs already joined, which is quicker to build. Any thread may ask.
  static Data Assembled(const Data& data);

  // Teaches objects (or scenes) one more lower-case field, such as `picture`. Called before `main`, by `Keyword`.
  using Handler = std::function<void(Object& object, const Data& value, const Data& whole, Reading&)>;
  using SceneHandler = std::function<void(const Data& value, const Data& scene, Object* parent, Reading&)>;
  struct Keyword { Keyword(const char* name, Handler handler); };
  struct SceneKeyword { SceneKeyword(const char* name, SceneHandler handler); };

  // For scene keywords that add objects of their own while the scene is built.
  static Object* Add(const Data& data, Object* parent, Reading& reading);
};

}  // namespace engine
