#include "game/combat/MonsterPaper.h"

#include <algorithm>
#include <cmath>

#include "engine/core/Time.h"

using namespace engine;

namespace game {
namespace {

// Values of the sprite program between which a sheet comes and goes.
constexpr float kThere = -0.1f, kGone = 1;
constexpr float kBlink = 0.6f;  // seconds from one flash of a torn part to the next

}  // namespace

void MonsterPaper::Take(Object& monster, MaterialRef own) {
  own_ = std::move(own);
  damage_ = FindMaterial("Damage");
  lightning_ = FindMaterial("Lightning");
  for (auto& sprite : monster.All<SpriteRenderer>()) sheets_.push_back({sprite});
  Show();
}

void MonsterPaper::Dye(Color shift) {
  own_ = Copy();
  own_->SetVector("_HSVAAdjust", shift);
  fading_ = glowing_ = nullptr;
  Show();
}

MonsterPaper::Sheet* MonsterPaper::Of(const Ref<SpriteRenderer>& sprite) {
  auto found = std::find_if(sheets_.begin(), sheets_.end(), [&](auto& sheet) { return sheet.sprite == sprite; });
  return found == sheets_.end() ? nullptr : &*found;
}

MaterialRef MonsterPaper::Copy() const { return own_ ? own_->Copy() : std::make_shared<Material>(); }

void MonsterPaper::Lock(const Ref<SpriteRenderer>& sprite) {
  if (Sheet* sheet = Of(sprite)) sheet->isLock = true;
}

void MonsterPaper::Strike(const Ref<SpriteRenderer>& sprite, float seconds) {
  if (Sheet* sheet = Of(sprite)) sheet->struckUntil = Time::now + seconds;
  Show();
}

void MonsterPaper::Electrify(float seconds) {
  for (auto& sheet : sheets_) sheet.electrifiedUntil = Time::now + seconds;
  Show();
}

void MonsterPaper::Electrify(const Ref<SpriteRenderer>& sprite, float seconds) {
  if (Sheet* sheet = Of(sprite)) sheet->electrifiedUntil = Time::now + seconds;
  Show();
}

void MonsterPaper::ReadyToBroken(const Ref<SpriteRenderer>& sprite) {
  if (Sheet* sheet = Of(sprite)) sheet->isBroken = true;
  if (tearing_) return;
  tearing_ = Copy();
  tearing_->SetFloat("_OutlineAlpha", 1);
}

bool MonsterPaper::IsTearing(const Ref<SpriteRenderer>& sprite) const {
  return std::any_of(sheets_.begin(), sheets_.end(),
                     [&](auto& sheet) { return sheet.sprite == sprite && sheet.isBroken && !sheet.isFree; });
}

void MonsterPaper::LetGo(const Ref<SpriteRenderer>& sprite) {
  if (Sheet* sheet = Of(sprite)) sheet->isFree = true;
  if (sprite) sprite->material = own_;
}

void MonsterPaper::Fade(float from, float to, float seconds) {
  fade_ = from;
  fadeTo_ = to;
  fadeSpeed_ = 1 / seconds;
  fading_ = Copy();
  Step();
}

void MonsterPaper::Step() {
  float passed = float(Time::delta);
  if (fading_) {
    fade_ = fadeTo_ > fade_ ? std::min(fade_ + passed * fadeSpeed_, fadeTo_)
                            : std::max(fade_ - passed * fadeSpeed_, fadeTo_);
    fading_->SetFloat("_FadeAmount", kThere + (kGone - kThere) * fade_);
    if (fade_ == 0 && fadeTo_ == 0) fading_ = nullptr;
  }
  if (isVisionOn_ || vision_ > 0) {
    vision_ = Clamp01(vision_ + (isVisionOn_ ? passed : -passed));
    if (!glowing_) glowing_ = Copy();
    glowing_->SetFloat("_ColorRampBlend", vision_);
    glowing_->SetFloat("_OverlayGlow", 10 * vision_);
    glowing_->SetFloat("_OverlayBlend", 0.3f * vision_);
  }
  if (tearing_) {
    Color colours = own_ ? own_->GetVector("_HSVAAdjust") : Color{0, 0, 0, 0};
    colours.b += 0.1f - 0.2f * std::cos(float(Time::now) * 2 * kPi / kBlink);
    tearing_->SetVector("_HSVAAdjust", colours);
  }
  Show();
}

const MaterialRef& MonsterPaper::Look(const Sheet& sheet) const {
  if (fading_) return fading_;
  if (sheet.isFree) return own_;
  if (sheet.isBroken) return tearing_;
  if (sheet.isLock && vision_ > 0) return glowing_;
  if (Time::now < sheet.struckUntil) return damage_;
  if (Time::now < sheet.electrifiedUntil) return lightning_;
  return own_;
}

void MonsterPaper::Show() {
  for (auto& sheet : sheets_)
    if (sheet.sprite) {
      const MaterialRef& look = Look(sheet);
      if (sheet.sprite->material != look) sheet.sprite->material = look;
    }
}

}  // namespace game
