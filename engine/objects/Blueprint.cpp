/*
 * Turns tables of data into objects of the world. Prefabs come first: an object's table is laid
 * over that of its prefab until no prefab is left. Then Add creates the object, reads its fields
 * one by one and goes on with its children. One Reading goes through the whole build and gathers
 * its problems and the steps put off until later; Build and BuildScene finish it before they show
 * anything. Fields beyond the built-in ones come from two maps of keywords, filled before `main`.
 */
#include "engine/objects/Blueprint.h"

#include <map>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/LuaData.h"

namespace engine {
namespace {

// Built at the first call, since Keyword objects register before `main` and the order between
// source files isn't fixed. A plain global map might not exist yet by then.
std::map<std::string, Blueprint::Handler>& Keywords() {
  static std::map<std::string, Blueprint::Handler> keywords;
  return keywords;
}
std::map<std::string, Blueprint::SceneHandler>& SceneKeywords() {
  static std::map<std::string, Blueprint::SceneHandler> keywords;
  return keywords;
}

// A single number stands for a turn about z, or for the same size along all axes.
Vec3 ReadVector(const Data& data, Vec3 single, Reading& reading) {
  // rotation = 90 gives {0, 0, 1} * 90, so {0, 0, 90}; scale = 2 gives {2, 2, 2}.
  if (data.IsNumber()) {
    float factor = 1;
    ReadValue(data, factor, reading);
    return single * factor;
  }
  Vec3 value;
  ReadValue(data, value, reading);
  return value;
}

// Reports what isn't of this kind; for fields that were read before.
template <class T> void Expect(const Data& data, Reading& reading) {
  T value{};
  ReadValue(data, value, reading);
}
void ExpectObjects(const Data& data, Reading& reading) {
  if (!data.IsTable() || !data.Named().empty()) reading.Problem("is no list of objects: { { name = ... }, ... }");
}

void ReadComponent(Object& object, const Type& type, const Data& data, Reading& reading) {
  Component* component = object.Add(type);
  // `enabled` is the component's own switch and no field of its class, so it is taken out of a
  // copy before the class reads the rest.
  Data fields = data;
  if (const Data& enabled = data["enabled"]) {
    auto scope = reading.In("enabled");
    Expect<bool>(enabled, reading);
    component->SetEnabled(enabled.Bool(true));
    fields.Remove("enabled");
  }
  type.Read(fields, type.cast(component), reading);
}

// Tries the built-in fields first, then the keywords, then the component classes, so an earlier
// kind wins when names are the same. `name`, `prefab`, `active` and `children` are only checked
// here, as Add deals with them itself.
void ReadField(Object& object, const std::string& key, const Data& value, const Data& whole, Reading& reading) {
  auto scope = reading.In(key);
  if (key == "name" || key == "prefab") return Expect<std::string>(value, reading);
  if (key == "active") return Expect<bool>(value, reading);
  if (key == "children") return ExpectObjects(value, reading);
  if (key == "tag") {
    Expect<std::string>(value, reading);
    return object.SetTag(value.Text());
  }
  if (key == "layer") return ReadValue(value, object.layer, reading);
  if (key == "position") return object.transform.SetLocalPosition(ReadVector(value, {}, reading));
  if (key == "rotation") return object.transform.SetLocalEuler(ReadVector(value, {0, 0, 1}, reading));
  if (key == "scale") return object.transform.SetLocalScale(ReadVector(value, {1, 1, 1}, reading));
  if (auto keyword = Keywords().find(key); keyword != Keywords().end())
    return keyword->second(object, value, whole, reading);
  // An abstract class has no `make` and is reported like an unknown name.
  const Type* type = Type::Named(key);
  if (!type || !type->make) return reading.Problem("there is no component and no field of that name");
  // A list stands for several components of the class.
  if (value.Items().empty() || !value.Named().empty()) return ReadComponent(object, *type, value, reading);
  // Box = { {}, {} } makes two components and Box = {} one; a table that has named fields as well
  // as items also counts as one.
  for (auto& one : value.Items()) ReadComponent(object, *type, one, reading);
}

// Goes down into tables field by field: { a = 1, b = 2 } below { b = 5 } gives { a = 1, b = 5 }.
// As soon as one side has list items the upper one replaces the lower, so { 1, 2 } below { 3 }
// gives { 3 }.
Data Joined(const Data& below, const Data& above) {
  if (!below.IsTable() || !above.IsTable() || !above.Items().empty() || !below.Items().empty()) return above;
  Data joined = below;
  for (auto& [key, value] : above.Named()) joined.Set(key, Joined(below[key], value));
  return joined;
}

// Children that both know by name are joined, others come behind.
Data JoinedChildren(const Data& below, const Data& above) {
  Data joined = Data::Table();
  Data::List more = above.Items();
  for (auto child : below.Items()) {
    for (size_t i = 0; i < more.size(); ++i)
      if (more[i]["name"].IsText() && more[i]["name"].Text() == child["name"].Text()) {
        // Joined would replace one list of children by the other, so their join is worked out from
        // both sides first and put back afterwards.
        Data children = JoinedChildren(child["children"], more[i]["children"]);
        child = Joined(child, more[i]);
        child.Set("children", children);
        // The next item moves into place i, so i steps back. At 0 it wraps around, and the loop's
        // ++i brings it to 0 again.
        more.erase(more.begin() + long(i--));
      }
    joined.Add(child);
  }
  for (auto& child : more) joined.Add(child);
  return joined;
}

constexpr int kDeepest = 64;

// Data of a prefab with what the object says over it: tables are joined, all else is replaced.
Data Over(const Data& prefab, const Data& object) {
  Data joined = Joined(prefab, object);
  joined.Set("children", JoinedChildren(prefab["children"], object["children"]));
  return joined;
}

// What an object says over what its prefab says, and over the prefab of that prefab. When one can't be read, the rest
// stays as it is and `problem` tells why.
Data WithPrefab(Data data, std::string& problem) {
  // Each round lays `data` over its prefab, whose own `prefab` field then leads to the next round.
  // Up to 64 are joined this way; a name that is still there after that counts as a circle.
  for (int steps = 0; data["prefab"].IsText(); ++steps) {
    std::string file = data["prefab"].Text() + ".prefab.lua", error;
    if (steps == kDeepest) error = "is made of itself";
    else if (Files::Find(file).empty()) error = "there is no such file";
    Data prefab = error.empty() ? RunLua(Files::Read(file), file, &error) : Data();
    if (error.empty() && !prefab.IsTable()) error = "returns no table";
    if (!error.empty()) {
      problem = "its prefab " + file + ": " + error;
      return data;
    }
    // If it stayed, it would win over the name inside the prefab, and the same file would be run
    // again until the limit.
    data.Remove("prefab");
    data = Over(prefab, data);
  }
  return data;
}

// The same for each object of a list, and for all below them. What is wrong shows again when they are built.
Data AllWithPrefabs(const Data& list, int depth = 0) {
  // A prefab that has itself among its children would never come to an end. Past this depth the
  // list is handed back as it is.
  if (!list.IsTable() || depth > kDeepest) return list;
  Data all = Data::Table();
  for (auto& item : list.Items()) {
    std::string problem;
    Data object = WithPrefab(item, problem);
    if (object["children"]) object.Set("children", AllWithPrefabs(object["children"], depth + 1));
    all.Add(object);
  }
  for (auto& [name, value] : list.Named()) all.Set(name, value);
  return all;
}

// 0 for no object, 1 for a root, 2 for its child.
int DepthOf(const Object* object) { return object ? 1 + DepthOf(object->Parent().Get()) : 0; }

}  // namespace

// A name given twice keeps the handler that came last.
Blueprint::Keyword::Keyword(const char* name, Handler handler) { Keywords()[name] = std::move(handler); }
Blueprint::SceneKeyword::SceneKeyword(const char* name, SceneHandler handler) {
  SceneKeywords()[name] = std::move(handler);
}

// Add joins prefabs as well, but runs no file for an object that has lost its `prefab` field here.
// Where a prefab failed the field stays, so Add meets the same problem and reports it.
Data Blueprint::Assembled(const Data& data) {
  std::string problem;
  Data whole = WithPrefab(data, problem);
  for (const char* list : {"objects", "children"})
    if (whole[list]) whole.Set(list, AllWithPrefabs(whole[list]));
  return whole;
}

// Shows nothing by itself: whoever calls it must finish the reading and then call Show.
Object* Blueprint::Add(const Data& given, Object* parent, Reading& reading) {
  std::string problem;
  Data data = WithPrefab(given, problem);
  std::string name = data["name"].IsText() ? data["name"].Text() : "object";
  auto scope = reading.In(name);
  if (!problem.empty()) reading.Problem(problem);
  Object* object = Use<World>().Create(name, parent, data["active"].Bool(true));
  // Calls read from here on take this object as their owner. The one before is put back at the
  // end, since Add runs inside itself and inside scene keywords.
  Object* outer = std::exchange(reading.owner, object);
  if (!data.Items().empty()) reading.Problem("objects below it stand in children = { ... }");
  // A place that is written here wins over the one that a picture brings along, so it is read last.
  for (bool isTurnOfPlaces : {false, true})
    for (auto& [key, value] : data.Named()) {
      bool isPlace = key == "position" || key == "rotation" || key == "scale";
      if (isPlace == isTurnOfPlaces) ReadField(*object, key, value, data, reading);
    }
  // Parents that were there before the build count too. An object at depth 65 is still made but
  // gets no children, which ends a prefab that contains itself.
  if (DepthOf(object) > kDeepest) reading.Problem("lies too deep: does a prefab contain itself?");
  else for (auto& child : data["children"].Items()) Add(child, object, reading);
  reading.owner = outer;
  return object;
}

Ref<Object> Blueprint::Build(const Data& data, const std::string& file, Ref<Object> parent) {
  Reading reading(file);
  Object* object = Add(data, parent.Get(), reading);
  // Steps put off until now, such as finding the target of a call, need all objects to exist. Show
  // must wait for them, as it can run hooks.
  reading.Finish();
  Use<World>().Show({object});
  return object;
}

void Blueprint::BuildScene(const Data& scene, const std::string& file, Ref<Object> parent) {
  Reading reading(file);
  // Show is handed the roots from this index on, so those that stood here before the build are
  // left out.
  size_t before = Use<World>().Roots().size();
  if (!scene.Items().empty()) reading.Problem("the objects of a scene stand in objects = { ... }");
  if (scene["objects"]) {
    auto scope = reading.In("objects");
    ExpectObjects(scene["objects"], reading);
  }
  for (auto& object : scene["objects"].Items()) Add(object, parent.Get(), reading);
  // Keywords run after all of `objects`, wherever they stand in the table, so handlers find those
  // objects made but not yet shown.
  for (auto& [key, value] : scene.Named()) {
    if (key == "objects") continue;
    auto scope = reading.In(key);
    auto keyword = SceneKeywords().find(key);
    if (keyword == SceneKeywords().end()) reading.Problem("scenes have no field of that name");
    else keyword->second(value, scene, parent.Get(), reading);
  }
  reading.Finish();
  auto& roots = Use<World>().Roots();
  Use<World>().Show(std::vector<Object*>(roots.begin() + long(before), roots.end()));
}

}  // namespace engine
