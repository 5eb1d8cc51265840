-- Whoever ran again has him in his boot.
return include "regions/desert/night.lua" ("MistForestDesert2RunAway2", {
  feet = { 812, 566 }, depth = 4.45, size = 1.8, build = 2, state = 4, isLit = true,
  dress = { bootFront = { sprite = { sortingLayer = "Monster", order = 90 } }, boot = {} },
  morning = "if Bool('SideQuests.Cycle.LentHimTheBoot') then WalkOut('boot bootFront', 9, 0, 2) end",
  functions = { ShakeOutTheBoot = [[
    Swing('boot bootFront Demon', 30, 1.4) Tell('Demon', 'ParticleSystem.Play', true)
    PlayOneShot('demonScream') PlayOneShot('throwSandTo')
  ]] },
})
