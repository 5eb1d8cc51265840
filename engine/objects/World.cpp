/*
 * Links objects into a tree, indexes them by name, tag and class, and calls the hooks of their
 * components. Create makes an object that is still hidden; Show walks its tree, and Update, Appear
 * and Refresh lead to OnCreated, then OnEnabled. Start calls OnStart for those that wait, and the
 * frame hooks reach only components that are running and started. Destroy hides, tells and unlinks
 * a tree but leaves the memory to Free, so that loops over copied lists still hold valid pointers.
 */
#include "engine/objects/World.h"

#include <algorithm>

#include "engine/objects/Routine.h"

namespace engine {

World::~World() {
  DestroyRoots([](Object&) { return true; });
  Free();
}

Object* World::Create(const std::string& name, Object* parent, bool active) {
  auto* object = new Object;
  object->name_ = name, object->id_ = ++lastId_, object->active_ = active;
  object->transform.owner_ = object;
  Index(*object, true);
  // It begins as a root even with a parent, since Hang takes it out of the list it is in.
  roots_.push_back(object);
  if (parent) Hang(*object, parent);
  return object;
}

void World::Hang(Object& object, Object* parent) {
  // Under a parent it is kept if either of the two was. A root that stays a root doesn't change,
  // but one that leaves its parent for the roots is no longer kept.
  bool keeps = parent ? parent->kept_ || object.kept_ : object.kept_ && !object.parent_;
  std::erase(object.parent_ ? object.parent_->children_ : roots_, &object);
  object.parent_ = parent;
  (parent ? parent->children_ : roots_).push_back(&object);
  if (keeps != object.kept_) object.SetKept(keeps);
}

void World::Index(Object& object, bool in) {
  // "Untagged" has no list, so a search for that tag finds nothing.
  for (auto* list : {&names_[object.name_], object.tag_ == "Untagged" ? nullptr : &tags_[object.tag_]}) {
    if (!list) continue;
    if (in) list->push_back(&object);
    else std::erase(*list, &object);
  }
}

void World::Add(Component& component) {
  component.number_ = ++lastNumber_;
  classes_[typeid(component)].live.push_back(&component);
  if (component.type_->frames) {
    frames_.push_back(&component);
    // A new number is the highest, so appending keeps the order, except for a kept component,
    // which belongs before the others.
    unsorted_ |= component.object->kept_;
  }
  if (component.type_->steps) {
    steps_.push_back(&component);
    unsorted_ |= component.object->kept_;
  }
  if (component.object->shown_) Appear({&component});
}

// One living component answers for its whole class, and the answer is remembered for each kind
// asked about.
bool World::Class::Is(Kind kind) {
  if (live.empty()) return false;
  auto known = is.find(kind.type);
  if (known == is.end()) known = is.emplace(kind.type, kind.has(live.front())).first;
  return known->second;
}

Component* World::First(Kind kind) {
  Component* first = nullptr;
  for (auto& [type, same] : classes_) {
    if (!same.Is(kind)) continue;
    auto shown = std::ranges::find_if(same.live, [](Component* component) { return component->object->IsShown(); });
    // Each list is in the order of numbers, so its first shown component has its lowest; the
    // classes then compete by number.
    if (shown != same.live.end() && (!first || (*shown)->number_ < first->number_)) first = *shown;
  }
  return first;
}

std::vector<Component*> World::AllOf(Kind kind) {
  std::vector<Component*> all;
  for (auto& [type, same] : classes_)
    if (same.Is(kind)) all.insert(all.end(), same.live.begin(), same.live.end());
  std::ranges::sort(all, {}, &Component::number_);
  return all;
}

void World::Show(const std::vector<Object*>& roots) {
  std::vector<Ref<Component>> appeared;
  for (Object* root : roots) Update(*root, appeared);
  Appear(appeared);
}

void World::Update(Object& object, std::vector<Ref<Component>>& appeared) {
  bool shown = object.active_ && !object.dying_ && (!object.parent_ || object.parent_->shown_);
  if (shown == object.shown_) return;
  object.shown_ = shown, object.appearances_ += shown;
  for (size_t i = 0; i < object.components_.size(); ++i) {
    Component& component = *object.components_[i];
    if (shown) appeared.push_back(&component);
    else {
      // `shown_` is false by now, so this leads to OnDisabled. Routines are ended even if the
      // component was not running.
      Refresh(component);
      Use<Routines>().EndAll(component);
    }
  }
  // Walks a copy, as the hooks called on the way may change the list of children.
  for (auto children = object.children_; Object* child : children) Update(*child, appeared);
}

void World::Appear(const std::vector<Ref<Component>>& appeared) {
  for (auto& component : appeared)
    if (component && !component->created_) {
      // Set before the call, so that a hook that leads back here doesn't create it a second time.
      component->created_ = true;
      component->OnCreated();
    }
  for (auto& component : appeared)
    if (component) Refresh(*component);
}

void World::Refresh(Component& component) {
  bool running = component.enabled_ && component.object->shown_;
  // A component that is not created yet waits: Appear comes back here after OnCreated.
  if (running == component.running_ || !component.created_) return;
  component.running_ = running;
  if (running && !component.started_) waiting_.push_back(&component);
  if (running) return component.OnEnabled();
  component.OnDisabled();
  ended_(component);
}

void Component::SetEnabled(bool enabled) {
  enabled_ = enabled;
  if (object) Use<World>().Refresh(*this);
}

void World::Destroy(Object& object) {
  if (object.dying_) return;
  object.dying_ = true;
  // Update counts `dying_` as hidden, so the whole tree is disabled before any of it hears
  // OnDestroyed.
  Show({&object});
  std::vector<Ref<Component>> all = object.All<Component>();
  for (auto& component : all)
    if (component && component->created_) component->OnDestroyed();
  std::erase(object.parent_ ? object.parent_->children_ : roots_, &object);
  Forget(object);
  dead_.push_back(&object);
}

void World::Forget(Object& object) {
  Index(object, false);
  object.dying_ = true;
  for (auto& component : object.components_) {
    Component& gone = *component;
    std::erase(classes_[typeid(gone)].live, &gone);
    Use<Routines>().EndAll(*component);
    // Empties the references to it, which is also how Free recognizes dead components.
    component->Referable::Forget();
  }
  object.transform.Referable::Forget();
  object.Referable::Forget();
  for (Object* child : object.children_) Forget(*child);
}

void World::DestroyScene() {
  DestroyRoots([](Object& root) { return !root.kept_; });
}

// Objects that others create in their `OnDestroyed` are destroyed as well.
template <class Which> void World::DestroyRoots(Which which) {
  // Each round takes what the hooks of the last one left; the limit ends the loop when objects
  // keep making new ones.
  constexpr int kRounds = 8;
  bool more = true;
  for (int round = 0; more && round < kRounds; ++round) {
    more = false;
    for (auto roots = roots_; Object* root : roots)
      if (!root->dying_ && which(*root)) {
        Destroy(*root);
        more = true;
      }
  }
}

void World::Free() {
  if (dead_.empty()) return;
  auto gone = [](Component* component) { return !Ref<Component>(component); };
  // Must come before the deletion, because the test still reads the components.
  std::erase_if(frames_, gone);
  std::erase_if(steps_, gone);
  // The list grows while the index runs, so children of children are reached, too.
  for (size_t i = 0; i < dead_.size(); ++i)
    for (Object* child : dead_[i]->children_) dead_.push_back(child);
  for (auto dead = std::move(dead_); Object* object : dead) delete object;
  dead_.clear();
}

void World::Start() {
  if (unsorted_) {
    // Kept number 7 with 2 and 5 that are not kept gives 7, 2, 5.
    auto order = [](Component* a, Component* b) {
      return a->object->kept_ != b->object->kept_ ? a->object->kept_ : a->number_ < b->number_;
    };
    // Drops the forgotten components first: their `object` is empty, and the order reads it.
    Free();
    std::sort(frames_.begin(), frames_.end(), order);
    std::sort(steps_.begin(), steps_.end(), order);
    unsorted_ = false;
  }
  // Components that these calls switch on start in the next frame.
  size_t count = waiting_.size();
  for (size_t i = 0; i < count; ++i) {
    // A reference of its own, as OnStart may make `waiting_` grow and move. A component switched
    // off meanwhile is skipped; Refresh queues it again.
    Ref<Component> component = waiting_[i];
    if (component && component->running_ && !component->started_) {
      component->started_ = true;
      component->OnStart();
    }
  }
  waiting_.erase(waiting_.begin(), waiting_.begin() + long(count));
}

template <class Hook> void World::Each(const std::vector<Component*>& list, Hook hook) {
  for (size_t i = 0, count = list.size(); i < count; ++i)
    if (list[i]->running_ && list[i]->started_) hook(*list[i]);
}

void World::FixedStep() { Each(steps_, [](Component& component) { component.OnFixedStep(); }); }
void World::Frame() { Each(frames_, [](Component& component) { component.OnFrame(); }); }

void World::Quit() {
  for (auto roots = roots_; Object* root : roots)
    for (auto& component : root->All<Component>())
      if (component && component->created_) component->OnQuit();
}

Object* World::Find(const std::string& name) const {
  auto found = names_.find(name);
  if (found == names_.end()) return nullptr;
  for (Object* object : found->second)
    if (object->shown_) return object;
  return nullptr;
}

std::vector<Ref<Object>> World::Tagged(const std::string& tag) const {
  std::vector<Ref<Object>> shown;
  if (auto found = tags_.find(tag); found != tags_.end())
    for (Object* object : found->second)
      if (object->shown_) shown.push_back(object);
  // The index follows the order in which objects were entered, so the order of creation is
  // restored by id.
  std::sort(shown.begin(), shown.end(), [](auto& a, auto& b) { return a->Id() < b->Id(); });
  return shown;
}

Ref<Object> Create(const std::string& name, Ref<Object> parent) {
  Object* object = Use<World>().Create(name, parent.Get());
  Use<World>().Show({object});
  return object;
}

void Destroy(Ref<Object> object) {
  if (object) Use<World>().Destroy(*object);
}

Ref<Object> Find(const std::string& name) { return Use<World>().Find(name); }
std::vector<Ref<Object>> FindByTag(const std::string& tag) { return Use<World>().Tagged(tag); }

}  // namespace engine
