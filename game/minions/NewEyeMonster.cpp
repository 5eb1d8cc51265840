#include "engine/core/Time.h"
#include "engine/tweens/Tween.h"
#include "game/combat/Damage.h"
#include "game/combat/Hovering.h"
#include "game/combat/Projectile.h"
#include "game/core/AudioConfig.h"
#include "game/minions/MinionConfigs.h"
#include "game/minions/MinionMonsterBase.h"

using namespace engine;

namespace game {
namespace {

// An eye in a ruff of knives that drifts about and throws shadows. Without its three fans of blades it can only look.
class NewEyeMonster : public Minion<NewEyeMonsterConfig> {
 public:
  Ref<Object> Center;            // the iris, where the shadow comes from
  Ref<Projectile> shadowMissle;

  void OnCreated() override {
    MinionMonsterBase::OnCreated();
    shadowMissle->object->Get<Damage>()->SetDamage(Figure("shadowMissleDamage") * strength, Figure("shadowMissleBlockDamage") * strength);
  }

  bool CheckCripple() { return IsBroken("A1") && IsBroken("B1") && IsBroken("C1"); }

  // Its clip says when the shutter opens.
  void Shoot() {
    Vec3 from = Center->transform.Position();
    Sound("newEyemonsterCast");
    ShowIncomingAttack(from);
    shadowMissle->Fly(from);
  }

  template <class V> static void Describe(V& v) {
    MinionMonsterBase::Describe(v);
    FIELDS(Center, shadowMissle);
    OPERATIONS(Shoot);
  }

 protected:
  void ChildUpdate() override {
    if (CheckCripple() && State() == "Charge") Fire("Stagger");
    MinionMonsterBase::ChildUpdate();
  }

  void ChangeAction() override {
    if (!CheckCripple()) Monster::ChangeAction();
  }

  void Staggered() override {
    MinionMonsterBase::Staggered();
    shadowMissle->object->SetActive(false);
  }

  // Nothing holds it together any more. The blades sink slowly, the eye fast, and they stay where they fall.
  void Dead(AttackType type) override {
    constexpr double kStays = 0.08;
    FinalKillAndSlowMotion(type, Center->transform.Position());
    Sound("eyemonsterDie");
    object->Get<Hovering>()->Stop();
    EmitSouls();
    RemoveAll();
    object->Parent()->SetTag("Dead");
    After(kStays, [this] { object->Parent()->SetActive(false); }).Link(object);
  }
};

const Known<NewEyeMonster> known("NewEyeMonster");

}  // namespace
}  // namespace game
