-- Somebody who doesn't know the game taps, drags and presses whatever comes to hand. Nothing may break, and no place may
-- hold him for ever.
math.randomseed(7)
local keys = { "Return", "Space", "Escape", "Up", "Down", "Left", "Right", "I", "E", "W", "Q", "O", "Tab", "pad:a", "pad:b", "pad:y", "pad:start" }

local function anywhere() return { math.random(1, 1279), math.random(1, 719) } end

local function doSomething()
  local mood = math.random()
  if mood < 0.4 then tap(anywhere())
  elseif mood < 0.6 then drag(anywhere(), anywhere(), math.random() / 2)
  elseif mood < 0.95 then press(keys[math.random(#keys)])
  else use(math.random() < 0.5 and "touch" or "mouse") wait(math.random()) end
end

-- The title has a way out of the game: from there he always begins anew.
local function beginAnew()
  if sees("NewGame") then tap("NewGame") else press("Escape") end
  wait(0.3)
end

local known, places, last, stay = {}, 0, nil, 0
for _ = 1, 4000 do
  if state() == "MainMenu" then beginAnew() else doSomething() end
  local now = state()
  stay = now == last and stay + 1 or 0
  last = now
  expect(stay < 2500, "can't get out of " .. now)
  if not known[now] then known[now], places = true, places + 1 end
end
expect(places > 5, "saw only " .. places .. " places")
