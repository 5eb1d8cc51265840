-- The window is closed in the middle of a fight, while a boss's spells still hum. A build with --sanitize tells whether
-- everything ends in the right order.
arrive "DungeonExplore1"
waitFor(function() return fight "TheSaintBoss" end, 20)
waitFor(function() weaken(100) return plays "TheSaintHumanShapeMissile" end, 30)
