#pragma once
#include <map>
#include <set>
#include <string>

#include "engine/animation/Clip.h"
#include "engine/writing/KnownNames.h"
#include "game/combat/Monster.h"

namespace game {

// Reads a monster as a strict editor does: what its prefab and its clips name must be there, in its drawing, its rig
// and its figures.
class MonsterCheck {
 public:
  // What all monsters together bear and deal, with a file that says so, and what of it they ask for. Variants share the
  // figures of their kind, and needn't ask for all of them.
  struct Figures {
    std::map<std::string, std::string> said;
    std::set<std::string> asked;
    // Reports those for which nobody asks; `code` has the names that the game's code mentions.
    void ReportIdle(const engine::KnownNames& code) const;
  };

  MonsterCheck(const Monster& monster, const std::string& file, Figures& all)
      : monster_(monster), file_(file), all_(all) {}
  void Read();
  // For a monster that is busy as its fight begins: `doing` and `LookUp` must be triggers of its rig.
  void ReadBusy(const std::string& doing);

 private:
  void ReadPart(const std::string& name, const MonsterPart& part);
  void ReadAttack(const std::string& name, const MonsterAttack& attack);
  void ReadAction(const MonsterAction& action);
  void ReadClips();
  void ReadCalls(const std::string& place, const MonsterCalls& marks);
  void ReadCall(const std::string& place, const engine::AnimationCall& call);

  // Each reports what isn't there. No name is no mistake.
  void ExpectPart(const std::string& place, const std::string& name);
  void ExpectSkin(const std::string& place, const std::string& name);
  void ExpectObject(const std::string& place, const std::string& name);
  void ExpectAttack(const std::string& place, const std::string& name);
  void ExpectFigure(const std::string& place, const std::string& name);
  void ExpectInRig(const std::string& place, const std::string& name);
  void ExpectSoundOf(const std::string& place, const std::string& name);
  void Report(const std::string& place, const std::string& text);

  const Monster& monster_;
  const std::string& file_;
  Figures& all_;
};

}  // namespace game
