#include "game/menus/AttributesPage.h"

#include <cstdio>

#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/FountainConfig.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<AttributesPage> known("AttributesPage");

using Player = const PlayerData&;
using Level = FountainConfig::LevelUp;

std::string Write(float value, int digits) {
  char text[24];
  std::snprintf(text, sizeof(text), "%.*f", digits, double(value));
  return text;
}
std::string Percent(float share) { return Write(share * 100, 1) + " %"; }

constexpr const char* kAttributes[] = {"Courage", "Aggressive", "Energetic", "Calm", "Insight"};
constexpr Level FountainConfig::*kLevels[] = {&FountainConfig::courage, &FountainConfig::aggressive,
                                              &FountainConfig::energetic, &FountainConfig::calm,
                                              &FountainConfig::insight};

// A bar that is half full for a beginner, and full when he has gained so much.
float Grown(float value, float beginner, float gain) { return (value - beginner) / gain + 0.5f; }

// A number of a fight. It lights up for each attribute whose levels raise `raised`.
struct Detail {
  const char* key;
  float Level::*raised;
  std::string (*value)(Player);
  float (*bar)(Player);  // some have one
};
constexpr Detail kDetails[] = {
    {"MaxHP", &Level::maxHP,
     [](Player p) { return Write(p.maxHP, 1); }, [](Player p) { return Grown(p.maxHP, 100, 600); }},
    {"MaxStamina", &Level::maxEnergy,
     [](Player p) { return Write(p.maxEnergy, 1); }, [](Player p) { return Grown(p.maxEnergy, 100, 100); }},
    {"StaminaRegRate", &Level::energyGen, [](Player p) { return Write(p.energyReg, 1); }, nullptr},
    {"DamageReduction", &Level::defense,
     [](Player p) { return Percent(p.defense); }, [](Player p) { return p.defense * 2; }},
    {"Attack", &Level::attackPower,
     [](Player p) { return Write(p.SlashDamage, 1); }, [](Player p) { return Grown(p.SlashDamage, 20, 20); }},
    {"MagicPower", &Level::magicPower,
     [](Player p) { return Write(p.magicPower, 1); }, [](Player p) { return Grown(p.magicPower, 30, 30); }},
    {"TeamBonus", &Level::teamBonus, [](Player p) { return Percent(p.teamBonus); }, [](Player p) { return p.teamBonus; }},
    {"LSCD", &Level::lsCD, [](Player p) { return Write(p.lightningStrikeCD, 1); }, nullptr},
    {"LSDamage", &Level::magicPower, LightningDamage, nullptr},
};

}  // namespace

std::string LightningDamage(Player p) {
  return Write(p.LightningStrikeDamage(0), 0) + " - " + Write(p.LightningStrikeDamage(p.maxEnergy), 0);
}

void AttributesPage::OnCreated() {
  for (size_t i = 0; i < attributes.size(); ++i)
    attributes[i]->GetButton()->Add(this, [this, i] { Highlight(int(i)); });
}

void AttributesPage::Fill() {
  for (size_t i = 0; i < attributes.size(); ++i) {
    attributes[i]->text->text = Localize(kAttributes[i]);
    attributes[i]->number->text = std::to_string(Use<StoryStore>().Int(std::string("Attributes.") + kAttributes[i]));
  }
  Player player = PlayerData::Instance();
  for (size_t i = 0; i < details.size(); ++i) {
    const Detail& detail = kDetails[i];
    details[i]->text->text = Localize(detail.key);
    details[i]->number->text = detail.value(player);
    details[i]->picture->object->Parent()->SetActive(detail.bar);
    if (detail.bar) details[i]->picture->SetFill(detail.bar(player));
  }
  ResetAttributeColor();
}

void AttributesPage::Step(int by) {
  if (int to = highlighted_ + by; to >= 0 && to < int(attributes.size())) Highlight(to);
}

void AttributesPage::Highlight(int attribute) {
  if (attribute >= 0) Play("clickItem");
  highlighted_ = attribute;
  for (int i = 0; i < int(attributes.size()); ++i) attributes[size_t(i)]->chosen->SetActive(i == attribute);
  for (size_t i = 0; i < details.size(); ++i) {
    bool isRaised = attribute >= 0 && Config<FountainConfig>().*kLevels[attribute].*kDetails[i].raised != 0;
    details[i]->chosen->SetActive(isRaised);
  }
}

}  // namespace game
