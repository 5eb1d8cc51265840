/*
 * Applies levels of an attribute to the player's statistics. Each statistic moves by its own step
 * times the number of levels and is then held within the bounds that `PlayerData` gives for it. No
 * statistic depends on another here, so the order of the lines doesn't matter.
 */
#include "game/core/FountainConfig.h"

namespace game {

static const KnownConfig<FountainConfig> known("FountainConfig");

// Taking levels back isn't an exact undo once a bound was hit. With an upper bound of 100 and a
// step of 10, a value of 95 rises to 100, and one level down then leaves 90, not 95.
void FountainConfig::LevelUp::Apply(PlayerBaseSettings& player, int levels) const {
  auto raise = [levels](float& value, float step, Bounds bounds) {
    // The whole change is added before the clamp, so three levels with a step of 5 add 15 at once.
    // Zero levels add nothing but still bring a value that lies outside back within its bounds.
    value = bounds.Clamp(value + step * float(levels));
  };
  raise(player.maxHP, maxHP, PlayerData::kHP);
  raise(player.maxEnergy, maxEnergy, PlayerData::kEnergy);
  raise(player.energyReg, energyGen, PlayerData::kEnergyReg);
  raise(player.defense, defense, PlayerData::kDefense);
  raise(player.SlashDamage, attackPower, PlayerData::kAttack);
  raise(player.magicPower, magicPower, PlayerData::kMagicPower);
  // Added like the others, so a level that is to lower this value needs a negative step in the
  // data.
  raise(player.lightningStrikeCD, lsCD, PlayerData::kLSCD);
  raise(player.teamBonus, teamBonus, PlayerData::kTeamBonus);
}

}  // namespace game
