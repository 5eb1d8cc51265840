#pragma once
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "engine/core/Event.h"
#include "engine/core/Services.h"
#include "engine/objects/Object.h"

namespace engine {

// All objects of the running game, their order and their life cycle. Games use the functions below the class.
class World {
 public:
  ~World();
  // A new object that is not shown yet: `Show` announces it when its components are there.
  Object* Create(const std::string& name, Object* parent, bool active = true);
  // Brings what is shown in line with the switches, for all these trees together: everything new is created before
  // anything is enabled.
  void Show(const std::vector<Object*>& roots);
  void Destroy(Object& object);
  // Destroys everything that is not kept.
  void DestroyScene();

  // The phases of a frame.
  void Start();
  void FixedStep();
  void Frame();
  void Free();
  // Tells everything that the game ends.
  void Quit();

  // Raised for every component that is hidden or switched off, after it heard so itself.
  Event<Component&>& Ended() { return ended_; }

  const std::vector<Object*>& Roots() const { return roots_; }
  // Goes up with every component: who found none of a class needs to look again only when this has changed.
  long ComponentsMade() const { return lastNumber_; }
  Object* Find(const std::string& name) const;
  std::vector<Ref<Object>> Tagged(const std::string& tag) const;
  // The first shown component of a class; null when there is none.
  Component* First(Kind kind);
  // All of a class, hidden ones too, in the order of their making.
  std::vector<Component*> AllOf(Kind kind);

 private:
  friend class Object;
  friend class Component;
  using Index_ = std::unordered_map<std::string, std::vector<Object*>>;
  // All living components of one class, and what else that class is.
  struct Class {
    std::vector<Component*> live;
    std::unordered_map<std::type_index, bool> is;
    bool Is(Kind kind);
  };

  void Add(Component& component);
  void Hang(Object& object, Object* parent);
  void Index(Object& object, bool in);
  void Reorder() { unsorted_ = true; }
  void Refresh(Component& component);
  void Update(Object& object, std::vector<Ref<Component>>& appeared);
  void Appear(const std::vector<Ref<Component>>& appeared);
  void Forget(Object& object);
  template <class Which> void DestroyRoots(Which which);
  template <class Hook> void Each(const std::vector<Component*>& list, Hook hook);

  std::vector<Object*> roots_;
  Index_ names_, tags_;
  std::unordered_map<std::type_index, Class> classes_;
  std::vector<Ref<Component>> waiting_;     // enabled, but not started yet
  std::vector<Component*> frames_, steps_;  // kept ones first, then by creation
  std::vector<Object*> dead_;
  Event<Component&> ended_;
  bool unsorted_ = false;
  int lastId_ = 0;
  long lastNumber_ = 0;
};

// A new object, shown at once unless its parent is hidden.
Ref<Object> Create(const std::string& name, Ref<Object> parent = {});
// A copy of an object and all below it. It keeps the template's own switch: a template that is off stays off.
Ref<Object> Clone(Ref<Object> original, Ref<Object> parent = {});
Ref<Object> Clone(Ref<Object> original, Ref<Object> parent, Vec3 position, Quat rotation = {});
// Ends an object and all below it at once; an empty reference is fine.
void Destroy(Ref<Object> object);
// The first shown object of that name.
Ref<Object> Find(const std::string& name);
// All shown objects with a tag, in the order of their creation.
std::vector<Ref<Object>> FindByTag(const std::string& tag);
// The first shown component of a class, wherever it is.
template <class T> Ref<T> First() { return dynamic_cast<T*>(Use<World>().First(KindOf<T>())); }

// All components of a class, hidden ones too, in the order of their making.
template <class T> std::vector<Ref<T>> AllOf() {
  std::vector<Ref<T>> all;
  for (Component* component : Use<World>().AllOf(KindOf<T>())) all.push_back(dynamic_cast<T*>(component));
  return all;
}

}  // namespace engine
