-- The town on the last night of the last age. Whoever died in the story stands there in bone, and his own death sits
-- beside him and wags its tail.
--   include "regions/bloodMoon/lastNight.lua" ("BloodMoonInn", {
--     dead = { "VascoDeath", inScene = "VascoDeathInScene", death = "VascosDeath", talk = "Vasco", when = ... }, ...
--   })
-- Somebody with `when` stands there only then; his death sits there anyway. `above` is what lies behind his head when he
-- speaks ("sky"). All other words are those of places/place.lua.

-- Twice to and fro, and a rest; each in a time of its own. One who has heard a whistle holds still for two seconds.
local function wags(pause)
  local beats = { 0, 0, 0.12, -24, "OutQuad", 0.3, 6, "InOutSine", 0.45, -20, "InOutSine", 0.7, 0, "InOutSine" }
  return { rig = {
    parameters = { "Listens" }, first = "Wags",
    states = {
      Wags = { loop = true, clip = { length = 0.7 + pause, tracks = { ["."] = { rotation = beats } } } },
      Listens = { clip = { length = 2 } },
    },
    transitions = { { on = "Listens", to = "Listens" }, { from = "Listens", to = "Wags" } },
  } }
end

return function(name, o)
  o.functions, o.taps, o.dress, o.rules = o.functions or {}, o.taps or {}, o.dress or {}, o.rules or {}
  if o.dead then
    local who, inScene, tail = o.dead[1], o.dead.inScene, o.dead.death .. "Tail"
    local words = { speaker = who, inScene = inScene, tail = tail, above = o.dead.above or "sky" }
    local function named(order) return (order:gsub("%$(%a+)", words)) end
    local title = who:sub(1, 1):upper() .. who:sub(2)
    -- He gets up from his place and comes forward; his death stays where it is and watches him go. The strip with the
    -- words doesn't cover his head. `Vanish` comes first, so that he isn't also seen sitting there when he is called
    -- back early.
    o.functions[title .. "Speaks"] = {
      on = named "Vanish('$inScene', 0) Appear('$speaker', 1) WalkIn('$speaker', -1.5, 0, 1) Spare('$above')",
      off = named [[
        Vanish('$speaker', 1) WalkOut('$speaker', 1.5, 0, 1)
        wait 0.8
        Appear('$inScene', 0.3)
      ]],
    }
    o.functions[title .. "FadeIn"] = title .. "Speaks(true)"
    o.functions[title .. "FadeOut"] = title .. "Speaks(false)"
    o.taps[inScene] = "TheTimeTraveler/BloodMoon/Dead/" .. o.dead.talk
    o.dress[who] = { sprite = { sortingLayer = "NPC" } }
    o.dress[tail] = { Animator = wags(0.5 + #who % 4 * 0.6) }
    if o.dead.when then table.insert(o.rules, { when = ("not (%s)"):format(o.dead.when), hide = inScene }) end
    table.insert(o.rules, {
      when = "Bool('TheMainStory.TheTimeTraveler.WhistledForDeath')", run = named "Cue('$tail', 'Listens')",
    })
    o.dead = nil
  end
  o.dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/" .. name, o.dress)
  for _, group in ipairs(include("regions/bloodMoon/" .. name .. ".atlas.lua").groups) do
    if group.name == "ground" then o.dress.ground = { depth = 9.5 } end  -- houses stand on the street, not in it
  end
  o.air = o.dress.ground and "bloodMoonAmb" or "bloodMoonIndoorAmb"
  o.isClear = true  -- the deaths listen, too
  return include "places/place.lua" ("regions/bloodMoon/" .. name, o)
end
