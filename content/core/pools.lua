-- The pools that live for the whole run; all others go with their scene. `ready` says how many copies of a prefab are
-- made ahead, while the title is on show, so that nothing has to be read in a fight: ready = { ["combat/HitSpark"] = 4 }
return {
  Basic = { kept = true },
  Rewards = { kept = true },
  CompanionSkill = { kept = true },
  MinionUI = { kept = true },
}
