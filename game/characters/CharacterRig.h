#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/animation/Clip.h"

namespace game {

// Something that a character does: calls of operations on its object, with pauses in seconds between them:
//   { call("Fade", "lizardSkin", 1, 1), 7, call("Fade", "lizardSkin", 0, 1) }
// "<given>" among the arguments, or in place of a pause, stands for what the script hands over.
struct CharacterAct {
  struct Step { double time; bool waits; engine::AnimationCall call; };  // `waits`: as long again as the script says
  std::vector<Step> steps;

  void Play(engine::Ref<engine::Object> character, const engine::Data& given) const;
};

// What scripts can make a character do, as data: each command is one act, or two of which the script's argument
// chooses: { on = ..., off = ... }.
struct CharacterCommand {
  CharacterAct act, on, off;

  void Run(engine::Ref<engine::Object> character, const engine::Data& given) const;
};

// Ties a character to the conversations. Its commands exist while it is shown; those of a character that must obey
// behind the scenes as well (`alwaysObeys`) as long as it lives.
class CharacterRig : public engine::Component {
 public:
  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;
  void OnDestroyed() override;

  template <class V> static void Describe(V& v) { FIELDS(commands, appears, leaves, alwaysObeys); }

 private:
  void Obey();
  void Forget();

  std::map<std::string, CharacterCommand> commands;
  CharacterAct appears, leaves;  // how it looks whenever it comes, and what ends when it goes
  bool alwaysObeys = false;
};

}  // namespace game

namespace engine {

template <> struct Convert<game::CharacterAct> {
  static void Read(const Data& data, game::CharacterAct& value, Reading& reading);
  static Data Write(const game::CharacterAct&) { return {}; }
};
template <> struct Convert<game::CharacterCommand> {
  static void Read(const Data& data, game::CharacterCommand& value, Reading& reading);
  static Data Write(const game::CharacterCommand&) { return {}; }
};

}  // namespace engine
