#include "game/bosses/BossConfigs.h"

namespace game {

static const KnownConfig<CentaurConfig> centaur("CentaurConfig");
static const KnownConfig<DemonConfig> demon("DemonConfig");
static const KnownConfig<FrogConfig> frog("FrogConfig");
static const KnownConfig<HarpyConfig> harpy("HarpyConfig");
static const KnownConfig<KnightConfig> knight("KnightConfig");
static const KnownConfig<LizardConfig> lizard("LizardConfig");
static const KnownConfig<NewPigWarriorConfig> pig("NewPigWarriorConfig");
static const KnownConfig<NinjaConfig> ninja("NinjaConfig");
static const KnownConfig<NinjaWithSwordConfig> swordNinja("NinjaWithSwordConfig");
static const KnownConfig<SpiderQueenConfig> queen("SpiderQueenConfig");
static const KnownConfig<TheSaintBossConfig> saint("TheSaintBossConfig");
static const KnownConfig<TimeMachineBossConfig> machine("TimeMachineBossConfig");

DemonConfig DemonConfig::AtLevel(int level) const {
  DemonConfig risen = *this;
  float factor = 1 + increasePercentage / 100 * float(level);
  for (float* value : {&risen.HP, &risen.hairHP, &risen.weaponHP, &risen.headHP, &risen.leftUpperArmHP,
                       &risen.rightUpperArmHP, &risen.rightLegHP, &risen.poisePoint, &risen.slashDamage,
                       &risen.clawDamage, &risen.stompDamage})
    *value *= factor;
  return risen;
}

}  // namespace game
