/*
 * Turns paths from data into objects, and finds what stands for an original in its copy.
 * ReadReference only queues the lookup. Resolve later climbs from the owner through its parents,
 * searching the whole tree below each one before it turns to the roots, so the nearest ancestor
 * with a match wins.
 */
#include "engine/objects/References.h"

namespace engine {

Object* FindBelow(const Object& from, const std::string& path) {
  if (Ref<Object> child = from.Child(path)) return child.Get();
  for (Object* child : from.Children())
    if (Object* found = FindBelow(*child, path)) return found;
  return nullptr;
}

Object* Resolve(const std::string& path, Object* owner) {
  for (Object* from = owner; from; from = from->Parent().Get())
    if (Object* found = FindBelow(*from, path)) return found;
  std::string first = path.substr(0, path.find('/'));
  // From the newest object to the oldest: a scene that is being built finds its own objects before kept ones.
  auto& roots = Use<World>().Roots();
  for (size_t i = roots.size(); i-- > 0;) {
    if (roots[i]->Name() == path) return roots[i];
    // Without a slash `first` is the whole path and the test above has returned already, so
    // `substr` can't start past the end.
    if (roots[i]->Name() == first)
      if (Ref<Object> child = roots[i]->Child(path.substr(first.size() + 1))) return child.Get();
  }
  for (size_t i = roots.size(); i-- > 0;)
    if (Object* found = FindBelow(*roots[i], path)) return found;
  return nullptr;
}

void ReadReference(const Data& data, Reading& reading, std::function<bool(Object*)> aim) {
  if (!data.IsText()) return reading.Problem("is no path to an object");
  bool isOwned = reading.owner != nullptr;
  reading.Later([=, path = data.Text(), owner = Ref<Object>(reading.owner)](Reading& r) {
    // Tells data whose object is gone by now, which is dropped silently, from data that never had
    // an owner.
    if (isOwned && !owner) return;
    Object* object = Resolve(path, owner.Get());
    if (!aim(object)) r.Problem("finds no \"" + path + "\"" + (object ? " of the right class" : ""));
  });
}

Object* CopyOf(Object* original, const Copying& copying) {
  auto copy = copying.objects.find(original);
  return copy == copying.objects.end() ? nullptr : copy->second;
}

Component* CopyOf(Component* original, const Copying& copying) {
  Object* copy = original ? CopyOf(original->object.Get(), copying) : nullptr;
  if (!copy) return nullptr;
  // Components are matched by their place in the list, so a copy must hold them in the original's
  // order.
  for (size_t i = 0; i < copy->Components().size(); ++i)
    if (original->object->Components()[i].get() == original) return copy->Components()[i].get();
  return nullptr;
}

}  // namespace engine
