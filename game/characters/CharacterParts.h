#pragma once
#include <string>
#include <vector>

#include "engine/graphics/SpriteRenderer.h"

namespace game {

// The sheets that a character is made of: faces, bodies and what lies over them. Several parts are named in one text.
class CharacterParts : public engine::Component {
 public:
  // Shows one part in place of the others of its choice.
  void Only(std::string part);
  // The part that a number of the story has come to: "age30 200 age50 3400 age70" changes at 200 and at 3400.
  void OnlyAt(std::string parts, std::string variable);
  void Show(std::string parts) { Switch(true, parts); }
  void Hide(std::string parts) { Switch(false, parts); }
  void Switch(bool isOn, std::string parts);
  // Shows those up to a number, counted from 0; none goes away again.
  void ShowUpTo(int last, std::string parts);
  // A part comes or goes; it starts from nothing when it was hidden.
  void Fade(std::string part, float alpha, float seconds);
  // One beat of a heart: the part swells and is gone.
  void Throb(std::string part);
  // Changes how a part's paper looks: "_Emission", "_OutlineAlpha" and the like.
  void Glow(std::string part, std::string value, float to, float seconds);
  // The same for the whole character, from one value to another.
  void GlowAll(std::string value, float from, float to, float seconds);
  // Flares up, then goes on between two values until `Calm`.
  void Pulse(std::string part, std::string value, float first, float second);
  void Calm(std::string part);
  // Shows the other side of everything.
  void Flip(std::string parts);

  template <class V> static void Describe(V& v) {
    FIELDS(choices);
    OPERATIONS(Only, OnlyAt, Show, Hide, Switch, ShowUpTo, Fade, Throb, Glow, GlowAll, Pulse, Calm, Flip);
  }

 private:
  engine::Ref<engine::Object> Part(const std::string& name) const;
  engine::Ref<engine::SpriteRenderer> Sprite(const std::string& part) const;

  std::vector<std::string> choices;  // "normal cry sad": at most one of them is shown
};

}  // namespace game
