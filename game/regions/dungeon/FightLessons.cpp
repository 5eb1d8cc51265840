#include <cmath>

#include "engine/canvas/Canvas.h"
#include "engine/core/Time.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/BattleManager.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

constexpr float kFade = 4;  // a quarter of a second, in and out
constexpr float kReading = 10;  // seconds; whoever hasn't done it by then wants to see whom he fights
constexpr float kKnocks = 1.6f;  // seconds between two knocks of the button that is meant
constexpr char kLearnt[] = "FightLessons";

// What a player has done once, he knows. In the order of the hints.
using Proof = bool (*)(const PlayerData& player);
constexpr Proof kProofs[] = {
    [](const PlayerData& player) { return player.isBlock; },
    [](const PlayerData& player) { return player.currentLSTimer < player.lightningStrikeCD; },
    [](const PlayerData& player) { return player.isKillerVisionOn; },
    [](const PlayerData& player) { return player.parryBufferStack > 0; },
    [](const PlayerData& player) { return !player.isAttackModeManual; },
};
constexpr int kVision = 2, kTaps = 4;

// Tells in the first fights what hands can do besides cutting. Each child is a hint. One is shown at a time, once
// somebody has been cut, until the player has done it or had time to read it; what he hasn't done comes again in the
// next fight. It holds nobody, and who does a thing unasked isn't told.
class FightLessons : public Component {
 public:
  void OnFrame() override {
    Learn();
    bool isFighting = IsFighting();
    if (!isFighting) read_ = 0;
    int wanted = isFighting ? NextHint() : -1;
    if (wanted == kVision) PlayerData::Instance().currentKillVisionPoint = PlayerData::Instance().maxKillerVisionPoint;
    Turn(wanted);
    Knock();
  }

  template <class V> static void Describe(V& v) { FIELDS(buttons); }

 private:
  void Learn() {
    const PlayerData& player = PlayerData::Instance();
    if (!player.IsBattle()) return;
    int learnt = 0;
    for (size_t i = 0; i < std::size(kProofs); i++) learnt |= int(kProofs[i](player)) << i;
    Remember(learnt);
    hasCut_ |= player.hasHitATrigger;
  }

  void Remember(int lessons) {
    int before = Use<StoryStore>().Int(kLearnt);
    if ((before | lessons) != before) Use<StoryStore>().Set(kLearnt, before | lessons);
  }

  // Whoever cuts by hand has no use for taps: he needn't be told twice.
  void HasRead(int hint) {
    read_ |= 1 << hint;
    if (hint == kTaps) Remember(1 << hint);
  }

  bool IsFighting() const {
    const PlayerData& player = PlayerData::Instance();
    const BattleManager& battle = BattleManager::Instance();
    return hasCut_ && !player.isExecutionOn && !player.isOnConversation &&
           (battle.HasMinionTarget() || battle.HasBossTarget());
  }

  int NextHint() const {
    int done = Use<StoryStore>().Int(kLearnt) | read_, hint = 0;
    while (done >> hint & 1) hint++;
    bool isKnown = hint == kTaps && shown_ != kTaps && Input::IsByKeys();  // with keys every press cuts anyway
    return !isKnown && hint < int(std::size(kProofs)) ? hint : -1;
  }

  // The old hint fades before the next one comes.
  void Turn(int wanted) {
    CanvasGroup& group = *object->Get<CanvasGroup>();
    float step = float(Time::delta) * kFade;
    group.alpha = Clamp01(group.alpha + (wanted == shown_ && shown_ >= 0 ? step : -step));
    if (shown_ >= 0 && (stands_ += float(Time::delta)) > kReading) HasRead(shown_);
    if (wanted == shown_ || group.alpha > 0) return;
    if (shown_ >= 0) object->Child(size_t(shown_))->SetActive(false);
    if (wanted >= 0) object->Child(size_t(wanted))->SetActive(true);
    shown_ = wanted;
    stands_ = 0;
  }

  // Whoever plays by hand sees which button it is about.
  void Knock() {
    if (shown_ < 0 || std::fmod(stands_, kKnocks) >= Time::delta) return;
    Punch(Shakeable::Size(&buttons.at(size_t(shown_))->transform), {0.35f, 0.35f, 0}, 0.7, 4);
  }

  std::vector<Ref<Object>> buttons;  // one for each hint
  bool hasCut_ = false;
  int shown_ = -1;
  int read_ = 0;      // in this fight, one bit for each
  float stands_ = 0;  // seconds
};

const Known<FightLessons> known("FightLessons");

}  // namespace
}  // namespace game
