#pragma once
#include "game/core/UIProxy.h"
#include "game/screen/UILogicMovement.h"

namespace game {

// The steps that lead out of a scene, each an operation of its class. What isn't named has no arrow.
template <class Scene> struct Exits {
  void (Scene::*forward)() = nullptr;
  void (Scene::*left)() = nullptr;
  void (Scene::*right)() = nullptr;
  void (Scene::*backward)() = nullptr;
};

// Gives a scene its arrows, in place of all that it had, those of its data included:
//   OfferExits(this, {.forward = &Cave::GoOn, .backward = &Cave::TurnBack});
template <class Scene> void OfferExits(Scene* scene, std::type_identity_t<Exits<Scene>> exits = {}) {
  auto action = [scene](void (Scene::*step)()) { return step ? engine::Callback(scene, step) : engine::Callback(); };
  UIProxy::Call(&UILogicMovement::RemoveListeners);
  UIProxy::Call(&UILogicMovement::SetGuide, scene);
  UIProxy::Call(&UILogicMovement::AssignButtons, action(exits.forward), action(exits.left),
                action(exits.right), action(exits.backward));
}

}  // namespace game
