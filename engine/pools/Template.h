#pragma once
#include "engine/objects/References.h"

namespace engine {

// Something to make copies of. In data it is a prefab ("combat/HitSpark"), or the path of an object that stands ready
// in the scene, switched off.
class Template {
 public:
  Template() = default;
  Template(Ref<Object> original) : object_(std::move(original)) {}
  explicit Template(std::string prefab) : prefab_(std::move(prefab)) {}

  explicit operator bool() const { return object_ || !prefab_.empty(); }
  // The original. A prefab is built on its first use and lies hidden until no scene has asked for it for a while.
  Ref<Object> Original() const;
  // Begins to read a prefab and all that it shows; true once it is there, so that the first use costs nothing. Scenes
  // do so by themselves with every prefab that their data names. With `keep` it stays for the whole run.
  bool Prepare(bool keep = false) const;
  // The file of a prefab, named as in data; empty when there is none.
  static std::string FileOf(const std::string& prefab);

 private:
  friend struct Convert<Template>;
  Ref<Object> object_;
  std::string prefab_;
};

template <> struct Convert<Template> {
  static void Read(const Data& data, Template& value, Reading& reading);
  static Data Write(const Template& value) {
    return value.prefab_.empty() ? WriteValue(value.object_) : Data(value.prefab_);
  }
  static void Copy(const Template& from, Template& to, Copying& copying) {
    to.prefab_ = from.prefab_;
    CopyValue(from.object_, to.object_, copying);
  }
};

}  // namespace engine
