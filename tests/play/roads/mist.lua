-- What both halves of the road through the mist need. Each place has a play of its own, so here fights are won at once
-- and nobody looks left or right. With JOE=0 he is sent home.
withJoe = os.getenv "JOE" ~= "0"
town = "TheMainStory.VedOvidIrezav"

-- `go` walks on to a place. `told` hears a talk, `beaten` wins a fight, and both check how far the story is then.
-- `blows` cuts a thing until it gives way.
function go(way, place) waitFor(isFree, 20) see(way) tap(way) arrive("MistForest" .. place) end
function told(stage, ...)
  see("Panel", 25) hear(...)
  expect(story(town) == stage, ("%s is at %s, not %s"):format(state(), story(town), stage))
end
function beaten(stage)
  waitFor(winAtOnce, 15) wait(1.5)
  waitFor(function() return sees "Panel" or isFree() end)
  hear()
  expect(story(town) == stage, ("%s is at %s, not %s"):format(state(), story(town), stage))
end
function blows(thing, count)
  see(thing)
  for _ = 1, count do
    if not sees(thing) then return end
    waitFor(function() return player "energy" > 20 end)
    local x, y = place(thing)
    drag({ x - 110, y - 12 }, { x + 110, y + 12 }, 0.1) wait(0.35)
  end
end
