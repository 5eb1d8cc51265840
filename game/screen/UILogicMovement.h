#pragma once
#include <array>
#include <optional>

#include "engine/canvas/Button.h"
#include "engine/core/Callback.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "game/core/JustShown.h"
#include "game/core/UILogicBase.h"

namespace game {

// The four arrows that lead out of a scene. They hide by themselves while the player is busy, fights, talks or reads.
class UILogicMovement : public UILogicBase {
 public:
  enum Direction { Forward, Left, Right, Backward };

  // Offers the exits of a scene, in place of those before; an empty action leaves its arrow hidden.
  void AssignButtons(engine::Callback forward, engine::Callback left, engine::Callback right,
                     engine::Callback backward);
  // Shows or hides arrows at once and leaves their actions.
  void ShowButtons(bool up, bool left, bool down, bool right);
  void HideAll();
  // Takes every action off the arrows too.
  void RemoveListeners();
  // Who gives the arrows now, so that he may change them as the story goes on.
  void SetGuide(engine::Referable* guide) { guide_ = guide; }
  bool IsOfferedBy(const engine::Referable* guide) const { return guide_ == guide; }
  // Puts an arrow before its way out, in canvas pixels from the middle of the screen. Assigning puts it back.
  void Place(Direction direction, engine::Vec2 place);
  void PlaceForward(engine::Vec2 place) { Place(Forward, place); }
  engine::Ref<engine::Object> Arrow(Direction direction) const { return buttons[direction]->object; }
  // Where the first arrow stands that is there.
  std::optional<engine::Vec2> FirstPlace() const;
  // With `false` only a finger can press that arrow: its key moves something else. `AssignButtons` gives the key back.
  void SetHearsKeys(Direction direction, bool hearsKeys) { hearsKeys_[direction] = hearsKeys; }
  // What keys and pad do.
  void MoveForwardButtonInvoke() { Invoke(Forward); }
  void MoveLeftButtonInvoke() { Invoke(Left); }
  void MoveBackwardButtonInvoke() { Invoke(Backward); }
  void MoveRightButtonInvoke() { Invoke(Right); }
  // Whether that arrow can be pressed now.
  bool Offers(Direction direction) const { return isAvailable_ && buttons[direction]->object->IsActive(); }
  // The same, with a key.
  bool HearsKey(Direction direction) const { return Offers(direction) && hearsKeys_[direction]; }

  void OnFrame() override;

  template <class V> static void Describe(V& v) { FIELDS(movementCanvas, buttons, bursts); }

 protected:
  void AwakeInit() override;

 private:
  void TurnOn(Direction direction, bool isOn);
  void Unfold(Direction direction);
  void Press(Direction direction);
  void Invoke(Direction direction);
  void PlayPS(Direction direction);
  void KillPending();

  engine::Ref<engine::Canvas> movementCanvas;
  std::array<engine::Ref<engine::Button>, 4> buttons;  // in the order of `Direction`
  std::array<engine::Ref<engine::ParticleSystem>, 4> bursts;  // beside the arrows, which are gone at once
  std::array<engine::Callback, 4> actions_;
  std::array<engine::Sequence, 4> pending_;
  std::array<engine::Vec2, 4> usual_;  // where they stand unless a scene says otherwise
  engine::Ref<engine::Referable> guide_;
  std::array<bool, 4> hearsKeys_{true, true, true, true};
  bool isAvailable_ = false;
  JustShown shown_;
};

}  // namespace game
