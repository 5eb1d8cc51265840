#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

// A witness who speaks with his hands. While they cover the face that he hasn't got, blows lose their force.
class GhostFaceless : public MinionMonsterBase {
 public:
  // Called by his clips.
  void DefenseOn() { isDefense_ = true; }
  void DefenseOff() { isDefense_ = false; }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    OPERATIONS(DefenseOn, DefenseOff);
  }

 protected:
  void PartHit(MonsterPart& part, const Blow& blow) override {
    Blow felt = blow;
    if (isDefense_) felt.damage *= 1 - Figure("damageReduction");
    MinionMonsterBase::PartHit(part, felt);
  }

 private:
  bool isDefense_ = false;
};

const Known<GhostFaceless> known("GhostFaceless");

}  // namespace
}  // namespace game
