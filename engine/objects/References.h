#pragma once
#include "engine/objects/World.h"

namespace engine {

// Looks a path up as a program looks up a name: below the owner first, then below each of its parents, then among
// all objects. Gives null when there is none.
Object* Resolve(const std::string& path, Object* owner = nullptr);
// The first object of that path anywhere below another one.
Object* FindBelow(const Object& from, const std::string& path);

// References in data are paths. They are looked up once everything that was read together exists: from the object whose
// data names them, or among all objects when it is a talk that names them. `aim` takes what was found, or null, and says
// whether it is of the right class.
void ReadReference(const Data& data, Reading& reading, std::function<bool(Object*)> aim);
// What stands for an object or a component in a copy; null when it lies outside of what is copied.
Object* CopyOf(Object* original, const Copying& copying);
Component* CopyOf(Component* original, const Copying& copying);

template <class T> requires std::is_base_of_v<Object, T> || std::is_base_of_v<Component, T>
struct Convert<Ref<T>> {
  static void Read(const Data& data, Ref<T>& value, Reading& reading) {
    ReadReference(data, reading, [&value](Object* object) {
      if constexpr (std::is_same_v<T, Object>) value = object;
      else value = object ? object->Get<T>(Where::Below) : nullptr;
      return bool(value);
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
    if (auto* copy = CopyOf(from.Get(), copying)) to = dynamic_cast<T*>(copy);
  }
};

}  // namespace engine
