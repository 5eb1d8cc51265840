#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

constexpr int kMostPowder = 3;
constexpr float kHarder = 0.7f;  // a jump, for each row of dots that burns

// A picker who tasted the harvest. He shakes powder from his cap, until the next jump comes down all the harder. Under
// his coat he is soft; without his cap he can only jump.
class Mushroom : public MinionMonsterBase {
 public:
  // Called by its clips.
  void PowderAttackOn() {
    attackStack_ = std::min(attackStack_ + 1, kMostPowder);
    Show("power" + std::to_string(attackStack_));
  }
  void Jump() { isJumping_ = true; }
  void Land() { isJumping_ = false; }
  void JumpAttackEvent() {
    attacks["jump"].share = 1 + kHarder * float(attackStack_);
    Strike("jump");
    attackStack_ = 0;
    PowderAttackOff();
  }
  // When the cap falls: what burns on it goes into the next jump all the same.
  void LoseHead() {
    PowderAttackOff();
    Fire("NoHead");
    actionTimer = 0;
  }

  // Companions must undress him, too.
  Vec3 CompanionAttack(float damage) override {
    if (IsBroken("bodySkin")) return MinionMonsterBase::CompanionAttack(damage);
    MonsterPart& skin = *Part("bodySkin");
    PartHit(skin, {damage, AttackType::companion});
    return skin.bone->transform.Position();
  }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    OPERATIONS(PowderAttackOn, Jump, Land, JumpAttackEvent, LoseHead);
  }

 protected:
  void ChangeAction() override { Try(attackStack_ == kMostPowder ? "JumpAttack" : Draw()); }

  // A coat has its share of all that one slash crosses, as he has himself.
  void PartHit(MonsterPart& part, const Blow& blow) override {
    Blow felt = blow;
    if (&part == Part("bodySkin")) felt.damage = GetReducedDamage(blow);
    MinionMonsterBase::PartHit(part, felt);
  }

  // In the air nothing stops him for good.
  void Staggered() override {
    if (isJumping_) Freeze();
    else MinionMonsterBase::Staggered();
  }

  void Dead(AttackType type) override {
    PowderAttackOff();
    MinionMonsterBase::Dead(type);
  }

 private:
  void PowderAttackOff() {
    for (int row = 1; row <= kMostPowder; ++row) Hide("power" + std::to_string(row));
  }

  int attackStack_ = 0;
  bool isJumping_ = false;
};

const Known<Mushroom> known("Mushroom");

}  // namespace
}  // namespace game
