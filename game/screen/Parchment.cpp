/*
 * Holds a page of text up to the reader and takes it away again. Show fills the label, unrolls the
 * sheet and makes the talk wait. PutAside then either rolls the sheet up through Hide or, while a
 * talk is active, leaves it smaller at the side and lets the talk go on, until HideAfterTalk
 * clears it away. SetBeingRead keeps isBeingRead_, veil, feather, the talk's pause and the
 * broadcast in step.
 */
#include "game/screen/Parchment.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/input/Pointers.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<Parchment> known("Parchment");

constexpr Vec2 kInHand{0, 40}, kAside{-612, 97};  // before the reader, and where neither words nor answers lie
constexpr float kAsideSize = 0.74f;
constexpr Vec3 kRolledUp{1, 0.06f, 1};
constexpr double kBeforePress = 0.5;  // nobody who hurries through a talk skips a letter

}  // namespace

void Parchment::AwakeInit() {
  Subscribe<LanguageChange>(this, &Parchment::UpdateMenu);
  Dialogue::Ended().Subscribe(this, &Parchment::HideAfterTalk);
  KeyboardScreens::Add(this, &Parchment::IsBeingRead, &Parchment::OnKey);
}

void Parchment::Release() {
  // A page that goes while it is being read would otherwise leave the talk paused.
  if (isBeingRead_ && Services::Running()) Dialogue::Pause(Dialogue::kPanel, false);
}

// It is in nobody's hands before it is seen.
void Parchment::OnFrame() {
  // Each awaited frame pushes the deadline on, so the half second counts from the last of them:
  // awaited until 3.0, it can be put aside from 3.5.
  if (isBeingRead_ && Canvases::IsAwaited(object->Get<Canvas>().Get())) readyAt_ = Time::realNow + kBeforePress;
}

void Parchment::Show(std::string field) {
  tableField = field;
  ChangeLanguage();
  page->SetActive(true);
  SetBeingRead(true);
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, true);
  readyAt_ = Time::realNow + kBeforePress;
  // The sheet may still be on its way aside or rolling up. Old tweens would pull against the new
  // placement, and the end of a roll-up would switch the page off again.
  KillTweensOf(sheet.Get());
  KillTweensOf(&sheet->object->transform);
  sheet->position = kInHand;
  sheet->object->transform.SetLocalScale(kRolledUp);
  Scale(&sheet->object->transform, 1, 0.4).Ease(OutBack);
  if (playReadSound) Play("ReadParchment");
}

void Parchment::Hide() {
  if (!page->IsActive()) return;
  if (playReadSound) Play("touchedPaper");
  SetBeingRead(false);
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, false);
  KillTweensOf(&sheet->object->transform);
  Scale(&sheet->object->transform, kRolledUp, 0.2).Ease(InCubic).OnEnd([page = page] { page->SetActive(false); });
}

void Parchment::SetBeingRead(bool isBeingRead) {
  isBeingRead_ = isBeingRead;
  veil->SetActive(isBeingRead);
  feather->SetActive(isBeingRead);
  Dialogue::Pause(Dialogue::kPanel, isBeingRead);
  Broadcast(PageInHand{isBeingRead});
}

void Parchment::PutAside() {
  bool isPulled = Use<Pointers>().main.IsStroke();  // who wants to unroll it further doesn't mean to put it away
  if (!isBeingRead_ || isPulled || Time::realNow < readyAt_) return;
  Play("dialogueContinue");
  if (!Dialogue::IsActive()) return Hide();
  // Busy::closeUp stays set while the page lies aside; Hide clears it.
  SetBeingRead(false);
  MoveAnchored(sheet, kAside, 0.35).Ease(OutCubic);
  KillTweensOf(&sheet->object->transform);
  Scale(&sheet->object->transform, kAsideSize, 0.35).Ease(OutCubic);
}

bool Parchment::OnKey(Key key) {
  if (key == Key::Enter || key == Key::Exit) PutAside();
  return true;
}

void Parchment::HideAfterTalk() {
  // A page still being read outlives the talk; the next press finds no talk and hides it.
  if (!Dialogue::IsActive() && !isBeingRead_) Hide();
}

void Parchment::ChangeLanguage() {
  LanguageTextConfig::Dress(*descText, &TextSettings::logicItemDescTextSize);
  descText->key = tableField;
}

}  // namespace game
