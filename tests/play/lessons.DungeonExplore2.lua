-- The first fights tell what hands can do, one thing at a time, and each hint stays until it was done or read.
local guarded = "Hold your hand up. It hurts less than your face."
local lightning = "Call lightning. Then touch whoever deserves it."
local vision = "Look harder. Seams show, and every cut costs half."
local late = "Now raise your hand late, just before it lands."
local mode = "Tap the small sword up there. Now every tap cuts."

arrive "DungeonExplore2"
waitFor(function() return enemy().parts end)
wait(1)
expect(not sees(guarded), "first things first: cutting")
local function part(name)
  for _, one in ipairs(enemy().parts) do if one.name == name then return one end end
end
slash(part "A2" or part "A1", 110, 0)
see(guarded)
see "Right click"  -- he plays with the mouse alone
hold "mouse:right" wait(0.3) release "mouse:right"
see(lightning)
press "Q"
local eye = part "eyeBall"
pointer("down", eye.x, eye.y) frame() frame() pointer("up", eye.x, eye.y)
see(vision)
axis("righttrigger", 1) frame() axis("righttrigger", 0) frame()
expect(player "isVisionOn" == 1, "a pad's trigger opens no eyes")
see(late)
waitFor(function() return enemy().warned and enemy().warned < 0.05 end, 20)
wait(0.25) hold "Space" wait(0.5) release "Space"
waitFor(function() return not sees(late) end)
wait(1)
expect(not sees(mode), "with keys every press cuts anyway")
pointer("move", 640, 300)
see(mode)
-- Who cuts by hand has no use for this one: he needn't do it, and isn't told again.
waitFor(function()
  weaken(100)
  return not sees(mode)
end, 12)
expect(story "FightLessons" == 31)
win()
see "Forward"
