#pragma once
#include "engine/objects/World.h"

namespace engine {

// Looks a path up as a program looks up a name: below the owner first, then below each of its parents, then among
// all objects. Gives null when there is none.
Object* Resolve(const std::string& path, Object* owner = nullptr);
// The first object of that path anywhere below another one.
Object* FindBelow(const Object& from, const std::string& path);

// References in data are paths. They are looked up once everything that was read together exists: from the object whose
// data names them, or among all objects when it is a talk that names them.
template <class T> requires std::is_base_of_v<Object, T> || std::is_base_of_v<Component, T>
struct Convert<Ref<T>> {
  static void Read(const Data& data, Ref<T>& value, Reading& reading) {
    if (!data.IsText()) return reading.Problem("is no path to an object");
    bool isOwned = reading.owner != nullptr;
    reading.Later([&value, isOwned, path = data.Text(), owner = Ref<Object>(reading.owner)](Reading& r) {
      if (isOwned && !owner) return;
      Object* object = Resolve(path, owner.Get());
      if constexpr (std::is_same_v<T, Object>) value = object;
      else value = object ? object->Get<T>(Where::Below) : nullptr;
      if (!value) r.Problem("finds no \"" + path + "\"" + (object ? " of the right class" : ""));
    });
  }
  static Data Write(const Ref<T>& value) {
    if (!value) return {};
    if constexpr (std::is_same_v<T, Object>) return value->Path();
    else return value->object->Path();
  }
  // A reference inside the copied tree follows into the copy.
  static void Copy(const Ref<T>& from, Ref<T>& to, Copying& copying) {
    to = from;
    if (!from) return;
    const Object* target;
    if constexpr (std::is_same_v<T, Object>) target = from.Get();
    else target = from->object.Get();
    auto copy = copying.objects.find(target);
    if (copy == copying.objects.end()) return;
    if constexpr (std::is_same_v<T, Object>) to = copy->second;
    else for (size_t i = 0; i < target->Components().size(); ++i)
      if (target->Components()[i].get() == static_cast<Component*>(from.Get()))
        to = dynamic_cast<T*>(copy->second->Components()[i].get());
  }
};

}  // namespace engine
