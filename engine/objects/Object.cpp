/*
 * Holds what an object does with its name, switch, components and place in the tree. Changes that
 * concern the world are passed on to it: names and tags to its index, parents through Hang,
 * visibility through Show. Searches for components all go through Walk, which visits objects
 * upwards or downwards until it is told to stop.
 */
#include "engine/objects/Object.h"

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/objects/World.h"

namespace engine {

void Object::SetName(const std::string& name) {
  // Taken out while the old name still stands and put back under the new one; the index would
  // otherwise keep an entry for a name that the object no longer has.
  Use<World>().Index(*this, false);
  name_ = name;
  Use<World>().Index(*this, true);
}

void Object::SetTag(const std::string& tag) {
  Use<World>().Index(*this, false);
  tag_ = tag;
  Use<World>().Index(*this, true);
}

void Object::SetActive(bool active) {
  active_ = active;
  Use<World>().Show({this});
}

Component* Object::Add(const Type& type) {
  Component* component = type.make();
  // Type and owner must be set before the world hears of the component. The type is kept by
  // address and has to outlive it.
  component->type_ = &type;
  component->object = this;
  components_.emplace_back(component);
  Use<World>().Add(*component);
  return component;
}

void Object::SetParent(Ref<Object> parent, bool keepPose) {
  // Hanging an object below itself would close a circle, and every walk up or down the tree would
  // run forever.
  if (parent.Get() == parent_ || (parent && parent->IsSameOrBelow(this))) return;
  // Read before the move, because afterwards they would be measured from the new parent.
  Vec3 position = transform.Position(), scale = transform.Scale();
  Quat rotation = transform.Rotation();
  Use<World>().Hang(*this, parent.Get());
  transform.Moved();
  if (keepPose) {
    transform.SetPosition(position);
    transform.SetRotation(rotation);
    // A scale of 2 in the world below a parent of scale 4 becomes 2 / 4 = 0.5. Where the parent's
    // scale is 0 no share exists, and the world's value is taken.
    Vec3 outer = parent ? parent->transform.Scale() : Vec3{1, 1, 1};
    auto share = [](float whole, float part) { return part != 0 ? whole / part : whole; };
    transform.SetLocalScale({share(scale.x, outer.x), share(scale.y, outer.y), share(scale.z, outer.z)});
  }
  Use<World>().Show({this});
}

// Calls `visit` on each object of the direction until it returns true.
template <class Visit> static bool Walk(const Object& from, Where where, bool hidden, Visit visit) {
  // A hidden object is only passed over; the walk still goes on to its parent or children.
  if ((hidden || from.IsShown()) && visit(from)) return true;
  if (where == Where::Above) return from.Parent() && Walk(*from.Parent(), where, hidden, visit);
  if (where == Where::Below)
    for (size_t i = 0; i < from.Children().size(); ++i)
      if (Walk(*from.Children()[i], where, hidden, visit)) return true;
  return false;
}

Component* Object::First(Kind kind, Where where, bool hidden) const {
  Component* first = nullptr;
  Walk(*this, where, hidden, [&](const Object& object) {
    for (auto& component : object.components_) {
      if (!kind.has(component.get())) continue;
      first = component.get();
      return true;
    }
    return false;
  });
  return first;
}

std::vector<Component*> Object::Each(Kind kind, Where where, bool hidden) const {
  std::vector<Component*> all;
  Walk(*this, where, hidden, [&](const Object& object) {
    for (auto& component : object.components_)
      if (kind.has(component.get())) all.push_back(component.get());
    return false;
  });
  return all;
}

Ref<Object> Object::Child(const std::string& path) const {
  size_t slash = path.find('/');
  for (Object* child : children_) {
    // For "Body/Arm" this compares "Body", then looks for "Arm" below. If that fails, the next
    // child called "Body" gets its turn.
    if (path.compare(0, slash, child->name_) || (slash == path.npos && path.size() != child->name_.size())) continue;
    Ref<Object> found = slash == path.npos ? child : child->Child(path.substr(slash + 1));
    if (found) return found;
  }
  return nullptr;
}

void Object::SetSiblingIndex(int index) {
  if (!parent_) return;
  auto& siblings = parent_->children_;
  siblings.erase(std::find(siblings.begin(), siblings.end(), this));
  // The index counts without the object itself: A moved to 1 in A, B, C gives B, A, C. Too small
  // or too large an index means first or last.
  siblings.insert(siblings.begin() + std::clamp(index, 0, int(siblings.size())), this);
}

Ref<Object> Object::Root() {
  Object* root = this;
  while (root->parent_) root = root->parent_;
  return root;
}

bool Object::IsSameOrBelow(const Object* ancestor) const {
  // False for a null ancestor, as the climb ends at the root.
  return this == ancestor || (parent_ && parent_->IsSameOrBelow(ancestor));
}

void Object::SetKept(bool kept) {
  kept_ = kept;
  Use<World>().Reorder();
  for (Object* child : children_) child->SetKept(kept);
}

std::string Object::Path() const { return (parent_ ? parent_->Path() + "/" : "") + name_; }

}  // namespace engine
