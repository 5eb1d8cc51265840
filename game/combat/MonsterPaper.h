#pragma once
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"

namespace game {

// How the sheets of a monster look. Of several reasons the strongest holds: what is about to tear blinks, what killer
// vision seeks out glows, what was struck shows its bare back. Whatever ends gives way to what still holds.
class MonsterPaper {
 public:
  // All sheets below an object, and what they are made of; null is what the drawing shows.
  void Take(engine::Object& monster, engine::MaterialRef own);
  // Moves the hue, saturation and light of all of them.
  void Dye(engine::Color shift);
  // Each frame.
  void Step();

  void Arrive(float seconds) { Fade(1, 0, seconds); }  // all as one, fibre by fibre
  void Leave(float seconds) { Fade(0, 1, seconds); }
  void Strike(const engine::Ref<engine::SpriteRenderer>& sprite, float seconds);
  void Electrify(float seconds);  // all of them
  void Electrify(const engine::Ref<engine::SpriteRenderer>& sprite, float seconds);
  // The parts where it can be torn glow in killer vision, and take no other sign of a blow meanwhile.
  void Lock(const engine::Ref<engine::SpriteRenderer>& sprite);
  void SetKillerVision(bool isOn) { isVisionOn_ = isOn; }
  // It is about to come off, and says so from now on.
  void ReadyToBroken(const engine::Ref<engine::SpriteRenderer>& sprite);
  bool IsTearing(const engine::Ref<engine::SpriteRenderer>& sprite) const;
  // It comes off now. What is left of it, whole or in pieces, wears its own paper and nothing else.
  void LetGo(const engine::Ref<engine::SpriteRenderer>& sprite);

 private:
  struct Sheet {
    engine::Ref<engine::SpriteRenderer> sprite;
    bool isLock = false, isBroken = false, isFree = false;
    double struckUntil = -1, electrifiedUntil = -1;
  };
  Sheet* Of(const engine::Ref<engine::SpriteRenderer>& sprite);
  const engine::MaterialRef& Look(const Sheet& sheet) const;
  engine::MaterialRef Copy() const;
  void Fade(float from, float to, float seconds);
  void Show();

  std::vector<Sheet> sheets_;
  engine::MaterialRef own_, damage_, lightning_;
  engine::MaterialRef fading_, glowing_, tearing_;  // copies of its own, made when they are needed
  float fade_ = 0, fadeTo_ = 0, fadeSpeed_ = 0;  // 0: all there, 1: gone
  float vision_ = 0;
  bool isVisionOn_ = false;
};

}  // namespace game
