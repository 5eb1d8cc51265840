#pragma once
#include <memory>
#include <string>
#include <typeindex>
#include <vector>

#include "engine/objects/Component.h"
#include "engine/objects/Layer.h"
#include "engine/objects/Transform.h"

namespace engine {

// Where to look for a component, seen from an object.
enum class Where { Here, Below, Above };  // "below" is the object itself first, then depth first

// A class of components, or an interface of theirs, that somebody looks for.
struct Kind {
  std::type_index type;
  bool (*has)(Component*);
};
template <class T> Kind KindOf() {
  return {typeid(T), [](Component* component) { return dynamic_cast<T*>(component) != nullptr; }};
}

// A thing in the world: a name, a place, children and the components that make it do something.
class Object : public Referable {
 public:
  const std::string& Name() const { return name_; }
  void SetName(const std::string& name);
  const std::string& Tag() const { return tag_; }
  void SetTag(const std::string& tag);
  int Id() const { return id_; }
  Layer layer = Layer::Default;
  Transform transform;

  // The object's own switch. Switching off hides everything below it and ends its routines.
  void SetActive(bool active);
  bool IsActive() const { return active_; }
  // Its own switch and that of all its parents.
  bool IsShown() const { return shown_; }
  // How often it has come to be shown; tells whether it was hidden meanwhile.
  int Appearances() const { return appearances_; }
  // True while the last hooks run, when it or a parent is destroyed.
  bool IsEnding() const { return dying_ || (parent_ && parent_->IsEnding()); }

  // The first component of a class, interfaces included; hidden objects count only when asked for.
  template <class T> Ref<T> Get(Where where = Where::Here, bool hidden = true) const {
    return dynamic_cast<T*>(First(KindOf<T>(), where, hidden));
  }
  template <class T> std::vector<Ref<T>> All(Where where = Where::Below, bool hidden = true) const {
    std::vector<Ref<T>> all;
    for (Component* found : Each(KindOf<T>(), where, hidden)) all.push_back(dynamic_cast<T*>(found));
    return all;
  }
  template <class T> Ref<T> Add() { return static_cast<T*>(Add(TypeOf<T>())); }
  Component* Add(const Type& type);

  Ref<Object> Parent() const { return parent_; }
  // Keeps its pose in the world, or takes over the parent's when told not to.
  void SetParent(Ref<Object> parent, bool keepPose = true);
  const std::vector<Object*>& Children() const { return children_; }
  Ref<Object> Child(size_t index) const { return index < children_.size() ? children_[index] : nullptr; }
  // A child by name, or one below it by path: "Body/Arm".
  Ref<Object> Child(const std::string& path) const;
  // Puts it among the other children of its parent; 0 is the first.
  void SetSiblingIndex(int index);
  Ref<Object> Root();
  bool IsSameOrBelow(const Object* ancestor) const;
  const std::vector<std::unique_ptr<Component>>& Components() const { return components_; }

  // A kept object, with all below it, outlives the scene. What is taken out of it belongs to the scene again.
  void Keep() { SetKept(true); }
  bool IsKept() const { return kept_; }
  // "Castle/Hall/Door", for messages.
  std::string Path() const;

 private:
  friend class World;
  friend class Transform;
  void SetKept(bool kept);
  Component* First(Kind kind, Where where, bool hidden) const;
  std::vector<Component*> Each(Kind kind, Where where, bool hidden) const;

  std::string name_, tag_ = "Untagged";
  int id_ = 0, appearances_ = 0;
  Object* parent_ = nullptr;
  std::vector<Object*> children_;
  std::vector<std::unique_ptr<Component>> components_;
  bool active_ = true, shown_ = false, kept_ = false, dying_ = false;
};

}  // namespace engine
