#pragma once
#include <deque>
#include <vector>

#include "engine/core/Event.h"
#include "engine/objects/References.h"

namespace game {

// Spiders that wait to be called, two at a time: the spider queen's own.
class SpiderManager : public engine::Component {
 public:
  engine::Event<> OnAllDead;  // those that were shown last are gone

  void ShowSpiders();
  // At once: those that fight, and those that wait.
  void KillAll();
  // A companion strikes one of those that fight. False when there is none; else `targetPos` is where it is seen.
  bool CompanionAttack(float damage, engine::Vec3& targetPos);

  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(spiderArray, posA, posB);
    OPERATIONS(ShowSpiders, KillAll);
  }

 private:
  engine::Ref<engine::Object> GetSpider(engine::Vec3 place);
  std::vector<engine::Ref<engine::Object>> spiderArray;  // each holds one spider, and is off
  engine::Vec3 posA, posB;
  std::deque<engine::Ref<engine::Object>> spiderQueue;
  engine::Ref<engine::Object> spiderA, spiderB;
  bool isShowing = false;
};

}  // namespace game
