/*
 * Gives scene props their less simple answers: a picture drawn at random, blinking on a timer, and
 * reactions to contacts. The contact handlers first check what has come in, then run calls, change
 * its tag or switch it off.
 */
#include "game/screen/Props.h"

#include "engine/core/Random.h"
#include "engine/core/Time.h"

using namespace engine;

namespace game {
namespace {

const Known<FlagController> flag("FlagController");
const Known<FlagController2> flag2("FlagController2");
const Known<BowlAndStick> bowl("BowlAndStick");
const Known<PaperBox> box("PaperBox");
const Known<AtStart> start("AtStart");
const Known<SpriteChanger> changer("SpriteChanger");
const Known<TurnOnAndOff> blinking("TurnOnAndOff");
const Known<ItemDropEnviromentTrigger> drop("ItemDropEnviromentTrigger");
const Known<EnableInRelease> release("EnableInRelease");
const Known<GroundTrigger> ground("GroundTrigger");
const Known<DisableObjectTrigger> disable("DisableObjectTrigger");

}  // namespace

void SpriteChanger::RandomChangeSprite() {
  auto sprite = object->Get<SpriteRenderer>();
  if (sprite && !sprites.empty()) sprite->picture = sprites[size_t(Random::Int(0, int(sprites.size())))];
}

void TurnOnAndOff::OnFrame() {
  constexpr double kSlack = 1e-5;
  timer_ += Time::delta;
  // The slack absorbs rounding in the summed frame times, which could put a switch off by a frame.
  // With an interval of 5 and a random extra of 1.2 it switches at 6.2, then draws a new extra for
  // the next phase.
  if (timer_ + kSlack < (isOn ? onInterval : offInterval) + randomInterval) return;
  isOn = !isOn;
  component->SetActive(isOn);
  randomInterval = Random::Float(0, randomOffset);
  timer_ = 0;
}

void ItemDropEnviromentTrigger::OnTriggerEnter2D(const Contact2D& contact) {
  if (!contact.other || contact.other->object->layer != Layer::Enviroment) return;
  // insert reports whether the id is new, so a thing that leaves and comes back runs nothing.
  bool isNew = triggerItems.insert(contact.otherObject).second;
  if (isNew) onAction.Run();
}

void GroundTrigger::OnCollisionBegin2D(const Contact2D& contact) {
  if (isSetToUntagged && contact.other) contact.other->object->SetTag("Untagged");
}

void DisableObjectTrigger::OnTriggerEnter2D(const Contact2D& contact) {
  if (contact.other && contact.other->object->layer == layerMask) contact.other->object->SetActive(false);
}

}  // namespace game
