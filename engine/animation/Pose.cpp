/*
 * Finds the parts that a layer moves, remembers how they rest and writes a clip's values onto
 * them. Hold makes a grip for each part and property it finds, and must run before Show. Show
 * samples the tracks into one entry per slot, then works out for every grip what it should show
 * from rest, clip and blend, and Set writes it to the part. Several grips can share a slot, as
 * when a track moves a part with everything below it.
 */
#include "engine/animation/Pose.h"

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/text/WorldText.h"

namespace engine {
namespace {

std::array<float*, 4> Numbers(Color& color) { return {&color.r, &color.g, &color.b, &color.a}; }

std::array<float*, 4> FindColour(const Object& part) {
  if (auto sprite = part.Get<SpriteRenderer>()) return Numbers(sprite->color);
  if (auto image = part.Get<Image>()) return Numbers(image->color);
  if (auto label = part.Get<Label>()) return Numbers(label->color);
  if (auto text = part.Get<WorldText>()) return Numbers(text->color);
  // A group has no colour of its own, so just its alpha can be moved; Set passes over the null
  // entries.
  if (auto group = part.Get<CanvasGroup>()) return {nullptr, nullptr, nullptr, &group->alpha};
  return {};
}

Picture* FindPicture(const Object& part) {
  if (auto sprite = part.Get<SpriteRenderer>()) return &sprite->picture;
  if (auto image = part.Get<Image>()) return &image->picture;
  return nullptr;
}

Values List(Vec3 v) { return {v.x, v.y, v.z}; }

}  // namespace

void Pose::Hold(Object& object, const Rig::Layer& layer) {
  layer_ = &layer, owner_ = &object;
  grips_.clear(), pictures_.clear();
  // These come first, so that the numbers in the keys of Picture tracks are places in this list.
  for (auto& name : layer.pictures) pictures_.push_back(Picture::Find(name));
  for (size_t slot = 0; slot < layer.slots.size(); ++slot) {
    std::string part = layer.slots[slot].part;
    bool all = part == "*" || part.ends_with("/*");
    if (all) part.resize(part.size() - std::min<size_t>(part.size(), 2));
    Object* found = part.empty() || part == "." ? &object : FindBelow(object, part);
    if (found) Take(*found, slot);
    for (size_t i = 0; found && all && i < found->Children().size(); ++i) TakeAll(*found->Children()[i], slot);
  }
  values_.resize(layer.slots.size()), moved_.resize(layer.slots.size());
}

void Pose::TakeAll(Object& part, size_t slot) {
  Take(part, slot);
  for (Object* child : part.Children()) TakeAll(*child, slot);
}

void Pose::Take(Object& part, size_t slot) {
  Grip grip{slot, &part};
  switch (layer_->slots[slot].motion) {
    case Motion::Position: grip.rest = List(part.transform.LocalPosition()); break;
    case Motion::Rotation: grip.rest = List(part.transform.LocalEuler()); break;
    case Motion::Scale: grip.rest = List(part.transform.LocalScale()); break;
    case Motion::Active: grip.rest = {part.IsActive() ? 1.f : 0.f}; break;
    case Motion::Colour: grip.numbers = FindColour(part); break;
    case Motion::FieldOfView:
      if (auto camera = part.Get<Camera>()) grip.numbers = {&camera->fieldOfView};
      break;
    case Motion::Picture:
      if (!(grip.picture = FindPicture(part))) return;
      // The part's own picture goes behind those of the clips: after three clip pictures, the
      // first one at rest is number 3. Going back to rest is then a matter of choosing that
      // number.
      grip.rest = {float(pictures_.size())};
      pictures_.push_back(*grip.picture);
  }
  for (size_t i = 0; i < 4; ++i)
    if (grip.numbers[i]) grip.rest[i] = *grip.numbers[i];
  grip.shown = grip.before = grip.rest;
  grips_.push_back(std::move(grip));
}

void Pose::Leave() {
  // Takes what was last shown, even halfway through a blend, so that an interrupted blend goes on
  // from there without a jump.
  for (auto& grip : grips_) grip.before = grip.shown;
}

void Pose::Show(const Clip& clip, float time, bool loop, float share) {
  // Old numbers may stay in `values_`; Wanted reads just those marked here for the current clip.
  moved_.assign(moved_.size(), {});
  for (auto& track : clip.tracks) {
    float late = time - track.lag;
    // A late part in a loop takes its pose from the end of the round before. With length 1, time
    // 0.1 and lag 0.3, -0.2 becomes 0.8. Without a loop, a negative time shows the first key.
    if (loop && late < 0 && clip.length > 0) late += clip.length * std::ceil(-late / clip.length);
    Values now = track.At(late);
    for (int i = track.first; i < track.first + track.count; ++i) {
      values_[size_t(track.slot)][size_t(i)] = now[size_t(i)];
      moved_[size_t(track.slot)][size_t(i)] = true;
    }
  }
  for (size_t i = 0; i < grips_.size(); ++i) {
    Grip& grip = grips_[i];
    // A part that was cut off or taken away is moved no more.
    if (!grip.part || !grip.part->IsSameOrBelow(owner_.Get())) continue;
    Values wanted = Wanted(grip);
    Motion motion = layer_->slots[grip.slot].motion;
    // Angles blend as plain numbers and not by the shortest way: halfway from 350 to 10 is 180.
    // Active and Picture change at once, since a blended list number would mean some other
    // picture.
    if (share < 1 && motion != Motion::Active && motion != Motion::Picture)
      for (size_t n = 0; n < 4; ++n) wanted[n] = grip.before[n] + (wanted[n] - grip.before[n]) * share;
    grip.shown = wanted;
    Set(grip, motion);
  }
}

Values Pose::Wanted(const Grip& grip) const {
  // Starts from rest, so values that the current clip leaves out go back there. A position resting
  // at 2 with a clip value of 0.5 gives 2.5, and a scale gives 1.
  Values wanted = grip.rest;
  for (size_t i = 0; i < 4; ++i) {
    if (!moved_[grip.slot][i]) continue;
    float value = values_[grip.slot][i];
    switch (layer_->slots[grip.slot].motion) {
      case Motion::Position:
      case Motion::Rotation: wanted[i] += value; break;
      // A part with size or colour 0 takes the value of the clip as it is: multiplied, it would stay invisible.
      case Motion::Scale:
      case Motion::Colour: wanted[i] = (wanted[i] != 0 ? wanted[i] : 1) * value; break;
      default: wanted[i] = value;
    }
  }
  return wanted;
}

// Writes only what changes, so that others needn't work out anew what stands still.
void Pose::Set(const Grip& grip, Motion motion) {
  const Values& to = grip.shown;
  // These are the axes that some clip of the layer moves, not just the current one; otherwise an
  // axis would stay displaced after a change of state.
  const auto& moves = layer_->slots[grip.slot].moves;
  Transform& t = grip.part->transform;
  // Code may move along the axes that no clip touches.
  auto joined = [&](Vec3 now) {
    return Vec3{moves[0] ? to[0] : now.x, moves[1] ? to[1] : now.y, moves[2] ? to[2] : now.z};
  };
  auto differ = [](Vec3 a, Vec3 b) { return a.x != b.x || a.y != b.y || a.z != b.z; };
  if (motion == Motion::Position) {
    if (Vec3 v = joined(t.LocalPosition()); differ(v, t.LocalPosition())) t.SetLocalPosition(v);
  } else if (motion == Motion::Scale) {
    if (Vec3 v = joined(t.LocalScale()); differ(v, t.LocalScale())) t.SetLocalScale(v);
  } else if (motion == Motion::Rotation) {
    // Needs no joining with the present angles, because "rotation" tracks set all three.
    Quat q = Quat::FromEuler({to[0], to[1], to[2]}), now = t.LocalRotation();
    if (q.x != now.x || q.y != now.y || q.z != now.z || q.w != now.w) t.SetLocalRotation(q);
  } else if (motion == Motion::Active) {
    if (grip.part->IsActive() != (to[0] > 0.5f)) grip.part->SetActive(to[0] > 0.5f);
  } else if (motion == Motion::Picture) {
    if (!(*grip.picture == pictures_[size_t(to[0])])) *grip.picture = pictures_[size_t(to[0])];
  } else {
    for (size_t i = 0; i < 4; ++i)
      if (grip.numbers[i] && moves[i]) *grip.numbers[i] = to[i];
  }
}

}  // namespace engine
