#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Physics2D.h"
#include "engine/tweens/Sequence.h"
#include "game/minions/MinionMonsterBase.h"
#include "game/minions/SpiderWeb.h"

using namespace engine;

namespace game {
namespace {

// A weaver who comes down on her thread. She stands on habit: without legs she does everything as before.
class Spider : public MinionMonsterBase {
 public:
  Ref<SpiderWebController> spiderWebController;
  Ref<RetrieveWebString> retrieveWebString;

  void OnCreated() override {
    MinionMonsterBase::OnCreated();
    spiderWebController->SetWebHP(Figure("webHP") * toughness);
  }

  // Who stays up on her thread throws her shadow on the floor all the same.
  void OnStart() override {
    MinionMonsterBase::OnStart();
    constexpr Vec3 kDown{0, -3, 0};
    Vec3 here = object->transform.Position();
    auto ground = LineCast({here, here + kDown}, Layers(Layer::Enviroment));
    Object* shadow = FindBelow(*object, "Shadow");
    if (shadow && !ground.empty()) shadow->transform.SetPosition({here.x, ground.front().enter.y, here.z});
  }

  // Called by her clips: the web, and when she comes nearer than the others of her wave.
  void ThrowSpiderWeb() {
    Sound("spiderWebJet");
    spiderWebController->ThrowSpiderWeb();
  }
  void SetSRMonsterSkill() { SetLayer(SortingLayer::MonsterSkill); }
  void SetSrMonster() { SetLayer(SortingLayer::Monster); }
  // ... and when she has landed.
  void ShowEntityComplete() {
    retrieveWebString->UpdateWebstring();
    StartBattle();
  }

  template <class V> static void Describe(V& v) {
    BASE(MinionMonsterBase);
    FIELDS(spiderWebController, retrieveWebString);
    OPERATIONS(ThrowSpiderWeb, SetSRMonsterSkill, SetSrMonster, ShowEntityComplete);
  }

 protected:
  // She curls up first; then her legs fall outwards.
  void Dead(AttackType type) override {
    constexpr double kCurlsUp = 0.4;
    Sound("eyemonsterDie");
    MinionMonsterBase::Dead(type);
    spiderWebController->FadeOutAll();
    retrieveWebString->FadeOut();
    for (auto& drip : object->All<ParticleSystem>()) drip->Stop();
    rootAnimator->SetEnabled(true);
    rootAnimator->speed = 1;
    Fire("Dead");
    Sequence().Wait(kCurlsUp).Call([this] { RemoveAll(); }).Link(object);
  }

 private:
  void SetLayer(SortingLayer layer) {
    for (auto& sprite : object->All<SpriteRenderer>()) sprite->sortingLayer = layer;
  }
};

const Known<Spider> known("Spider");

}  // namespace
}  // namespace game
