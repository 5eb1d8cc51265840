-- Places, fights and characters that came after the lists of game/core/FSMState.h and NPCType.h. They can be named
-- wherever those can. Saved games know them by their numbers: each has one of its own, which never changes.
return {
  FSMState = {},  -- Attic = 1100
  MinionSpawnerType = {},
  BossType = {},
  NPCType = {},
}
