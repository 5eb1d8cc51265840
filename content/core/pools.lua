-- The pools that live for the whole run; all others go with their scene. `ready` says how many copies of a prefab are
-- made ahead, while the title is on show, so that nothing has to be read in a fight.
local function of(area, counts)
  local ready = {}
  for name, count in pairs(counts) do ready[area .. name] = count end
  return ready
end

return {
  Basic = {
    kept = true,
    ready = of("combat/", {
      IncomingAttack = 5, BlockSpark = 2, ParryBurst = 2, CutFlesh = 6, CutMetal = 3, CutWood = 3, SliceHit = 4,
      BloodDirectional = 5, Blood = 3, BloodSplat = 9, HeadOffBlood = 1, KillSparks = 3, LightningKill = 2, Click = 2,
      RunOutOfPower = 1, WindBlastSmall = 3, WindBlast = 1, WindBlastLarge = 1, LightningStrike = 1,
      LightningString = 3,
      LightningSlash = 2, LightningBladeExplosion = 2, CriticalStrike = 1, ExecutionCast = 1, FinalExplosion = 1,
      BodyExplosion = 1, Shockwave = 1, ShadowBurst = 2,
    }),
  },
  Rewards = { kept = true, ready = { ["combat/Coin"] = 5 } },
  CompanionSkill = {
    kept = true,
    ready = of("combat/Companion", { Punch = 2, Heal = 1, Shot = 1, Lance = 1, Spell = 1 }),
  },
  MinionUI = { kept = true, ready = { ["minions/MinionHealth"] = 5 } },
}
