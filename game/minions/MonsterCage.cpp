#include "engine/animation/Animator.h"
#include "engine/pools/Template.h"
#include "game/combat/Monster.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

// Holds one monster of the exhibition: ./play --scene monsters. It does what it is told, and can be cut as often as
// anybody likes, since there is always another one.
class MonsterCage : public Component {
 public:
  Template monster;
  Vec3 place;

  // Another one in its stead, or the same anew.
  void Put(const std::string& prefab) {
    Clear();
    monster = Template(prefab);
    Open();
  }
  // One of its moves, by the trigger of its rig.
  void Do(const std::string& trigger) {
    if (Ref<Monster> held = Held()) held->object->Get<Animator>()->SetTrigger(trigger);
  }
  // Lets it act as in a fight, where it can be blocked, and tames it again.
  void Free() {
    bool isFree = !PlayerData::Instance().IsBattle();
    PlayerData::Instance().SetBattle(isFree);
    if (Ref<Monster> held = Held()) held->WaitFirst(isFree ? -kTame : kTame);
  }

  void OnEnabled() override { Open(); }
  void OnDisabled() override { Clear(); }
  template <class V> static void Describe(V& v) {
    FIELDS(monster, place);
    OPERATIONS(Put, Do, Free);
  }

 private:
  static constexpr float kTame = 1e5f;  // seconds in which it does nothing of its own accord

  void Open() {
    made_ = Clone(monster.Original());
    if (!made_) return;
    made_->transform.SetPosition(place);
    made_->SetActive(true);
    if (Ref<Monster> held = Held()) held->WaitFirst(kTame);
  }
  void Clear() {
    if (made_) Destroy(made_);
    PlayerData::Instance().SetBattle(false);
    made_ = nullptr;
  }
  Ref<Monster> Held() const { return made_ ? made_->Get<Monster>(Where::Below) : nullptr; }

  Ref<Object> made_;
};

const Known<MonsterCage> known("MonsterCage");

}  // namespace
}  // namespace game
