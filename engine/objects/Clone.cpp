/*
 * Copies an object with everything below it in two passes. CopyTree makes all objects and
 * components and notes which copy belongs to which original; CopyFields then fills in the fields.
 * The copy is shown only after both, so its hooks find it complete.
 */
#include "engine/objects/World.h"

namespace engine {
namespace {

Object* CopyTree(const Object& original, Object* parent, Copying& copying) {
  Object* copy = Use<World>().Create(original.Name(), parent, original.IsActive());
  // The second pass finds each copy through this entry, so every object must be noted.
  copying.objects[&original] = copy;
  copy->SetTag(original.Tag());
  copy->layer = original.layer;
  copy->transform.SetLocalPosition(original.transform.LocalPosition());
  copy->transform.SetLocalRotation(original.transform.LocalRotation());
  copy->transform.SetLocalScale(original.transform.LocalScale());
  for (auto& component : original.Components()) copy->Add(component->GetType())->SetEnabled(component->IsEnabled());
  for (Object* child : original.Children()) CopyTree(*child, copy, copying);
  return copy;
}

// Fields come second: a reference may point to any part of the copy.
void CopyFields(const Object& original, Copying& copying) {
  Object* copy = copying.owner = copying.objects.at(&original);
  for (size_t i = 0; i < original.Components().size(); ++i) {
    // Components are matched by index, which holds because CopyTree adds them in the order of the
    // original.
    Component *from = original.Components()[i].get(), *to = copy->Components()[i].get();
    const Type& type = from->GetType();
    for (auto& field : type.fields) field.copy(type.cast(from), type.cast(to), copying);
  }
  for (Object* child : original.Children()) CopyFields(*child, copying);
}

Object* CopyHidden(const Object& original, Object* parent) {
  Copying copying;
  Object* copy = CopyTree(original, parent, copying);
  CopyFields(original, copying);
  return copy;
}

}  // namespace

Ref<Object> Clone(Ref<Object> original, Ref<Object> parent) {
  if (!original) return nullptr;
  Object* copy = CopyHidden(*original, parent.Get());
  Use<World>().Show({copy});
  return copy;
}

Ref<Object> Clone(Ref<Object> original, Ref<Object> parent, Vec3 position, Quat rotation) {
  if (!original) return nullptr;
  Object* copy = CopyHidden(*original, parent.Get());
  // Set after the fields and before Show, so that hooks see the copy in its final place. The scale
  // stays that of the original.
  copy->transform.SetPosition(position);
  copy->transform.SetRotation(rotation);
  Use<World>().Show({copy});
  return copy;
}

}  // namespace engine
