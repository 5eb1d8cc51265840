-- Puts a character together from the groups of his drawing. In `<Name>.prefab.lua`:
--
--   return include "characters/person.lua" ("Joe", {
--     always = "hair",                        -- parts that are simply there
--     { "normal smile cry" },                 -- of each choice one part is shown, at first the first
--     { "body armed" },
--     hidden = "Snot lamp lamp/light",        -- parts that wait until somebody asks for them; the light belongs to the
--                                                lamp, and is never seen without it
--     written = "necklace",                   -- parts with letters or numbers, which no mirror turns round
--     looks = "Normal Smile Cry",             -- commands that show the part of their name: Joe_Smile
--     scale = 0.7,                            -- for small ones
--     appears = { call("Only", "normal") },   -- how he looks whenever he comes
--     commands = { Joe_SetArmed = ... },      -- see CharacterRig.h; `given` is the script's argument
--   })
given = "<given>"

local words = " drawing always hidden written looks scale appears leaves alwaysObeys commands loop "

-- Which argument of a call names parts.
local naming = {
  Only = 1, Show = 1, Hide = 1, Flip = 1, Fade = 1, Throb = 1, Glow = 1, Pulse = 1, Calm = 1, Switch = 2, ShowUpTo = 2,
}

local function check(calls, known)
  if type(calls) ~= "table" then return end
  local words = calls.call and calls.call[(naming[calls.call[1]] or 98) + 1] or ""
  for part in words:gmatch("%S+") do
    if not known[part] then error(calls.call[1] .. " finds no part " .. part, 0) end
  end
  for _, call in pairs(calls) do check(call, known) end
end

return function(name, person)
  for word in pairs(person) do
    if type(word) == "string" and not words:find(" " .. word .. " ", 1, true) then
      error("people have no " .. word, 2)
    end
  end
  local drawing, parts, known = person.drawing or "characters/" .. name:sub(1, 1):lower() .. name:sub(2), {}, {}
  local commands = person.commands or {}
  local function add(names, first)
    for path in (names or ""):gmatch("%S+") do
      local owner, part = path:match "^(.-)/?([^/]+)$"
      local siblings = owner == "" and parts or known[owner].children
      known[part] = { name = part, active = first ~= false, children = {},
        SpriteRenderer = { picture = drawing .. "#" .. part, sortingLayer = "NPC" } }
      siblings[#siblings + 1] = known[part]
      if first == "one" then first = false end
    end
  end
  add(person.always)
  local choices = {}
  for i, choice in ipairs(person) do
    choices[i] = choice[1]
    add(choice[1], "one")
  end
  add(person.hidden, false)
  for look in (person.looks or ""):gmatch("%S+") do
    local command = name .. "_" .. look
    commands[command] = commands[command] or { call("Only", look:sub(1, 1):lower() .. look:sub(2)) }
  end
  local written = {}
  for part in (person.written or ""):gmatch("%S+") do written[#written + 1] = "Figure/" .. part end
  check({ commands, person.appears, person.leaves }, known)
  return {
    name = name, scale = person.scale,
    CharacterRig = {
      commands = commands, appears = person.appears, leaves = person.leaves, alwaysObeys = person.alwaysObeys,
    },
    CharacterParts = { choices = choices },
    CharacterMoves = { figure = "Figure", written = written },
    CharacterSounds = { loop = person.loop },
    children = { { name = "Figure", children = parts } },
  }
end
