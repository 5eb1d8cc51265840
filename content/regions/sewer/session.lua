-- Where the mice are in session. Before a fight the speaker's desk is carried off, and afterwards it is brought back, a
-- little crooked.
--   session("Sewer1Right", { spawner = "SewerMouseLv1_1_2", done = "Sewer.isSewer1RightBattleDone", ... }, { ... })
-- The fight is said as in every place; `done` is the variable of the story that ends it for good.
return function(name, fight, o)
  fight.when = ("not Bool('%s')"):format(fight.done) .. (fight.when and " and " .. fight.when or "")
  fight.music, fight.delay = "sewerBattle", fight.delay or 0.7
  fight.run = "PlayOneShot('bangDoor') Appear('feet', 0) WalkOut('bound gavel feet', -6, 0, 1)"
  fight.won = ([[
    Set('%s', true) WalkIn('bound gavel feet', -6, 0, 1.8) Turn('bound', -4, 1.8)
    wait 2
    Vanish('feet', 0.2)
  ]]):format(fight.done) .. (fight.won or "")
  fight.done = nil
  o.fights, o.taps = { fight }, { bound = "Castle/Sewer/Desk" }
  return include "regions/sewer/sewer.lua" (name, o)
end
