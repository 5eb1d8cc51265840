/*
 * Sells attribute levels for coins and shows what they do to the player's statistics. Two tables
 * carry it: kAttributes ties each attribute to its level-ups in the config, and kStatistics says
 * how each resulting value is read, written and drawn. After works out the statistics for a choice
 * on a copy, so Preview and Bars can show them without touching the player. Give applies the same
 * result for good and keeps the count in the story store, from which Price and Wares read.
 */
#include "game/regions/city/UILogicFountain.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/FountainConfig.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/menus/AttributesPage.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicFountain> known("UILogicFountain");

using Levels = FountainConfig::LevelUp FountainConfig::*;
// The member pointer picks the attribute's list of level-ups out of whichever config is loaded.
struct Attribute { const char *name, *picture; Levels levels; };
// The order matters: the index in this table is also the index in Wares and in Chosen, so After
// and Give find the attribute by it.
constexpr Attribute kAttributes[] = {{"Courage", "heart", &FountainConfig::courage},
                                     {"Aggressive", "flame", &FountainConfig::aggressive},
                                     {"Energetic", "bolt", &FountainConfig::energetic},
                                     {"Calm", "drop", &FountainConfig::calm},
                                     {"Insight", "eye", &FountainConfig::insight}};

// What attributes are good for. A bar is half full for a beginner, or empty where he begins with nothing.
struct Statistic {
  const char* key;
  // A pointer to the member, so that one row can read the value from the player and from the copy
  // that After makes.
  float PlayerBaseSettings::*value;
  Bounds bounds;
  bool isShare = false, hasBar = true;
};
// Stands on its own because Explained adds it to the text of MaxStamina. Having no bar, it is left
// out by Bars and put in brackets by Summary.
constexpr Statistic kStaminaRegRate{"StaminaRegRate", &PlayerBaseSettings::energyReg, PlayerData::kEnergyReg,
                                    false, false};
constexpr Statistic kStatistics[] = {{"MaxHP", &PlayerBaseSettings::maxHP, PlayerData::kHP},
                                     {"MaxStamina", &PlayerBaseSettings::maxEnergy, PlayerData::kEnergy},
                                     kStaminaRegRate,
                                     {"DamageReduction", &PlayerBaseSettings::defense, PlayerData::kDefense, true},
                                     {"Attack", &PlayerBaseSettings::SlashDamage, PlayerData::kAttack},
                                     {"MagicPower", &PlayerBaseSettings::magicPower, PlayerData::kMagicPower},
                                     {"TeamBonus", &PlayerBaseSettings::teamBonus, PlayerData::kTeamBonus, true}};

float Fullness(const Statistic& statistic, float value) {
  // With bounds of 100 and 300, a value of 200 gives a share of 0.5. A statistic with isShare
  // shows that as half a bar, any other as 0.75, since its least value already fills half.
  float share = (value - statistic.bounds.least) / (statistic.bounds.most - statistic.bounds.least);
  return statistic.isShare ? share : 0.5f + share / 2;
}

// With spaces at which no line ends (\u00a0): a percent sign stays with its number.
std::string Written(const Statistic& statistic, float value) {
  char text[24];
  // Four significant digits at most, without trailing zeros: a share of 0.125 is written as 12.5
  // and a percent sign.
  std::snprintf(text, sizeof text, "%.4g%s", double(statistic.isShare ? value * 100 : value),
                statistic.isShare ? "\u00a0%" : "");
  return text;
}

std::string InBrackets(const std::string& text) { return Localize("BracketOpens") + text + Localize("BracketCloses"); }
std::string Line(const std::string& key, const std::string& value) { return Localize(key) + "  " + value; }
std::string Line(const Statistic& statistic) {
  return Line(statistic.key, Written(statistic, PlayerData::Instance().*statistic.value));
}

// What a statistic is worth now, with all that follows from it.
std::string Explained(const Statistic& statistic) {
  const PlayerData& player = PlayerData::Instance();
  std::string text = Written(statistic, player.*statistic.value), key = statistic.key;
  if (key == "MaxStamina") text += "\n" + Line(kStaminaRegRate);
  if (key == "Attack") text += InBrackets(Localize("DamagePer10Stamina"));
  if (key == "MagicPower") {
    text += "\n" + Line("LSCD", std::to_string(std::lround(player.lightningStrikeCD)));
    text += "\n" + Line("LSDamage", LightningDamage(player));
  }
  return text;
}

std::string Variable(size_t attribute) { return std::string("Attributes.") + kAttributes[attribute].name; }

// One line for each statistic that differs.
std::string Changes(const PlayerBaseSettings& before, const PlayerBaseSettings& after) {
  std::string text;
  for (auto& statistic : kStatistics) {
    // The written texts are compared, not the numbers: a change from 100 to 100.04 reads 100 both
    // times and gets no line.
    std::string was = Written(statistic, before.*statistic.value), is = Written(statistic, after.*statistic.value);
    if (was != is) text += Localize(statistic.key) + "  " + was + "\u00a0→\u00a0" + is + "\n";
  }
  return text;
}

}  // namespace

std::vector<Ware> UILogicFountain::Wares() {
  std::vector<Ware> wares;
  for (size_t i = 0; i < std::size(kAttributes); ++i) {
    Ware ware;
    ware.name = Localize(kAttributes[i].name);
    ware.about = Localize(std::string(kAttributes[i].name) + "Desc");
    ware.picture = Picture::Find(std::string("menus/book#") + kAttributes[i].picture);
    ware.has = Use<StoryStore>().Int(Variable(i));
    ware.most = kHighestAttribute;
    wares.push_back(ware);
  }
  return wares;
}

int UILogicFountain::Price(int, int before) const {
  // The price depends on how many wishes came before, whichever attribute they went to: with 3
  // spent and 2 chosen now, the next costs prices[5]. Past the limit or the end of the list the
  // answer is -1.
  size_t wish = size_t(Use<StoryStore>().Int("Attributes.NumSpent") + before);
  auto& prices = Config<FountainConfig>().coinCost;
  return wish < size_t(kMostWishes) && wish < prices.size() ? prices[wish] : -1;
}

PlayerBaseSettings UILogicFountain::After(const Chosen& chosen) {
  // Copies the base settings out of the player, so the level-ups below change nothing but the
  // copy.
  PlayerBaseSettings player = PlayerData::Instance();
  for (size_t i = 0; i < chosen.size(); ++i)
    if (chosen[i]) (Config<FountainConfig>().*kAttributes[i].levels).Apply(player, chosen[i]);
  return player;
}

std::string UILogicFountain::Preview(const Chosen& chosen) const {
  return Changes(PlayerData::Instance(), After(chosen));
}

std::vector<TradeBar> UILogicFountain::Bars(const Chosen& chosen) const {
  std::vector<TradeBar> bars;
  PlayerBaseSettings after = After(chosen);
  for (auto& statistic : kStatistics) {
    if (!statistic.hasBar) continue;
    float now = PlayerData::Instance().*statistic.value, then = after.*statistic.value;
    // The text explains the present value; only the second fullness follows the choice.
    bars.push_back({Localize(statistic.key), Explained(statistic), Fullness(statistic, now), Fullness(statistic, then)});
  }
  return bars;
}

std::string UILogicFountain::Summary() const {
  std::string text;
  for (auto& statistic : kStatistics) {
    // The rate comes right after MaxStamina in the table, so its brackets end up on that line.
    if (statistic.hasBar) text += (text.empty() ? "" : "\n") + Line(statistic);
    else text += InBrackets(Line(statistic));
  }
  return text;
}

std::string UILogicFountain::Give(const Chosen& chosen) {
  auto& story = Use<StoryStore>();
  // The copy must be taken before TakeStatistics, or Changes would compare the new values with
  // themselves.
  PlayerBaseSettings before = PlayerData::Instance();
  PlayerData::Instance().TakeStatistics(After(chosen));
  // Comes after TakeStatistics so that it works with the new statistics.
  PlayerData::Instance().ResetHPAndEnergy();
  int wishes = story.Int("Attributes.NumSpent");
  for (size_t i = 0; i < chosen.size(); ++i) {
    // Chosen holds how many levels are added, not the level reached, and their sum goes into
    // NumSpent, which sets the next price.
    story.Set(Variable(i), story.Int(Variable(i)) + chosen[i]);
    wishes += chosen[i];
  }
  story.Set("Attributes.NumSpent", wishes);
  UIProxy::Call(&UILogicCompanion::FillCompanionInfo);
  Play("LevelUp");
  UIProxy::Call(&UILogicPlayer::PlayLevelUp);
  constexpr int kRoom = 4;  // lines that fit below the words of the water; with more, all letters would shrink
  std::string changes = Changes(before, PlayerData::Instance());
  // Changes ends each line with a line break, so counting these counts the lines. With 4 the
  // heading stays; with 5 it is dropped to make room.
  bool isRoom = std::count(changes.begin(), changes.end(), '\n') <= kRoom;
  return isRoom ? Localize("LevelUp") + "\n" + changes : changes;
}

}  // namespace game
