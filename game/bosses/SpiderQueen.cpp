/*
 * Runs the spider queen's part of a boss fight on top of MonsterBase. ChangeAction either tries a
 * drawn action or calls Jump, which sets isAway and so suspends ChildUpdate. She returns when
 * spiderManager raises OnAllDead, which leads to JumpBack. RunAway uses the same flag together
 * with isDead, so that JumpBack leaves her away for good.
 */
#include "game/bosses/SpiderQueen.h"

#include <algorithm>

#include "engine/tweens/Sequence.h"

using namespace engine;

namespace game {
namespace {

const Known<SpiderQueen> known("SpiderQueen");

// Jumps of both kinds count towards this, those at a health mark and those for want of anything to
// serve.
constexpr int MAX_SPIDER_SUMMONING_WAVE = 2;

}  // namespace

void SpiderQueen::OnCreated() {
  MonsterBase::OnCreated();
  for (auto& web : webs) web->SetWebHP(Figure("webHP"));
  spiderManager->OnAllDead.Subscribe(this, &SpiderQueen::JumpBack);
}

void SpiderQueen::ChildUpdate() {
  if (isAway) return;
  MonsterBase::ChildUpdate();
  constexpr float kIsCalled = 0.6f;
  // The flag is exchanged only once the health test has passed, so onHalfHP fires a single time:
  // with maxHP 1000, on the first update at 600 or less.
  if (currentHP <= kIsCalled * maxHP && !std::exchange(isOnHalfHP, true)) onHalfHP();
}

// ---------------------------------------------------------------- what she serves

void SpiderQueen::ThrowSpiderWebEvent() {
  Sound("spiderQueenWeb");
  for (auto& web : webs) web->ThrowSpiderWeb();
}

void SpiderQueen::PlayPortalSpellEvent() {
  Sound("spiderQueenSpecialAttack");
  portalSpell->Play();
}

void SpiderQueen::ServeWithout(const std::string& trigger, const NameIn<&Texts::Has>& words) {
  for (auto& action : actions) {
    if (action.trigger != trigger || HasOneOf(action.needs)) continue;
    Say(words);
  }
}

void SpiderQueen::ChangeAction() {
  bool mayJump = spiderSummoning < MAX_SPIDER_SUMMONING_WAVE;
  if (mayJump && WantsToJump()) return Jump();
  std::string wanted = Draw();
  // If the drawn action isn't ready and CanServe finds nothing either, a remaining jump takes its
  // place. With both jumps spent, the drawn action is tried regardless.
  if (mayJump && !IsReady(wanted) && !CanServe()) return Jump();
  Try(wanted);
}

// Each of the two marks counts once, however much one blow took.
bool SpiderQueen::WantsToJump() {
  // A blow from 80% to 30% passes both marks, but this return leaves isForceToCallJump35
  // untouched, so the second jump waits for a later ChangeAction.
  if (currentHP <= 0.75f * maxHP && !std::exchange(isForceToCallJump75, true)) return true;
  if (currentHP <= 0.35f * maxHP && !std::exchange(isForceToCallJump35, true)) return true;
  return false;
}

// With cutlery or by candlelight; she can always spit.
bool SpiderQueen::CanServe() {
  // Actions without needs are left out, or they could keep her from jumping.
  auto isThere = [this](auto& action) { return !action.needs.empty() && HasOneOf(action.needs); };
  return std::any_of(actions.begin(), actions.end(), isThere);
}

// ---------------------------------------------------------------- her children

void SpiderQueen::Jump() {
  isAway = true;
  ++spiderSummoning;
  rootAnimator->SetBool("IsJump", true);
  for (auto& web : webs) web->FadeOutAll();
  Say("QueenCallsChildren");
}

void SpiderQueen::CallSpider() {
  Sound("spiderQueenWeb");
  constexpr double kComeIn = 1;
  After(kComeIn, [this] { spiderManager->ShowSpiders(); });
}

void SpiderQueen::JumpBack() {
  if (isDead && !isExecuted) StopMusic();  // she had fled, and now nobody is left
  if (isDead) return;
  isAway = false;
  rootAnimator->SetBool("IsJump", false);
}

void SpiderQueen::RunAway() {
  // isExecuted stays as it is; by that JumpBack tells a flight from an execution and stops the
  // music.
  isDead = isAway = true;
  MusicPhase(2);
  rootAnimator->SetBool("IsJump", true);
  Fire("RunAway");
  StopPortalSpellEvent();
  for (auto& web : webs) web->FadeOutAll();
  CriticalStrike();
}

Vec3 SpiderQueen::CompanionAttack(float damage) {
  if (!isAway) return MonsterBase::CompanionAttack(damage);
  Vec3 at = object->transform.Position();
  // While she is away the companion's damage goes to the spiders, though the position returned is
  // still hers.
  spiderManager->CompanionAttack(damage, at);
  return at;
}

// ---------------------------------------------------------------- her end

void SpiderQueen::ExecutionStart() {
  MonsterBase::ExecutionStart();
  StopPortalSpellEvent();
  spiderManager->KillAll();
  for (auto& web : webs) web->FadeOutAll();
}

// She is laid down one after the other, like knives. The tablecloth comes last, over all of it.
void SpiderQueen::FallApart() {
  // Courses are name prefixes, so one call removes each part whose name begins with it. The
  // captured pointer outlives this function because the callers pass string literals.
  auto lay = [this](const char* course) {
    return [this, course] {
      for (auto& [name, part] : parts)
        if (name.starts_with(course)) Remove(part.skin);
    };
  };
  Hide("eyes");
  Drop("bell");
  Sequence table;
  table.Call(lay("head")).Call(lay("tooth")).Call(lay("body1")).Call(lay("body2")).Call(lay("body3"));
  // Counted from the start, the crown goes at 0.1 seconds, the left legs at 0.2, the right legs at
  // 0.35, and the cloth follows directly.
  table.Wait(0.1).Call(lay("crown")).Wait(0.1).Call(lay("leftLeg")).Wait(0.15).Call(lay("rightLeg"));
  table.Call([this] { SpreadOverAll("body4", {1.25f, 0.36f}, 0.28f); }).Link(object);
}

}  // namespace game
