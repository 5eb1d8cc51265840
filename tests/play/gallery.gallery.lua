-- A walk through the gallery: each room is seen, and its exhibits answer. Pictures of all rooms lie in
-- /tmp/vazev-gallery when that folder exists.
local function show(name)
  if os.rename("/tmp/vazev-gallery", "/tmp/vazev-gallery") then picture("/tmp/vazev-gallery/" .. name .. ".png") end
end

see "Singing bowl"
see "Right"
for _, thing in ipairs { "Rim", "flapLeft", "Flag4", "Lamp" } do tap(thing) wait(0.2) show(thing) end

local rooms = {
  { "Rain to light", "Rain ends" }, {}, {}, {}, { "Shaking", "Jumping", "Changing", "Numbered", "Splat", "Fading" },
  {}, { "Push the thread" }, {}, {}, { "Stop the cart" },
  { "Bows", "Turns", "Hops", "Shrugs", "Next picture", "Stop the fence", "Stop the lanterns" },
  { "Long volley", "Kill volley" },
  { "Blinks", "Is seen", "Guests bow" },
  { "Blur", "No blur", "Drunk", "Dreams", "Drug", "Open eyes", "Back to life", "As before" },
  { "raining", "bloodMoon", "No colours" },
  { "Hit", "Strong hit", "Pushed", "Boing", "Walk on", "Walk left", "Walk right", "At rest" },
  { "Place", "Shout", "Killer vision", "No vision", "Wound" }, { "Ten coins" },
  { "Menu hint", "Slice hint", "Control hint" },
}
for i, buttons in ipairs(rooms) do
  tap "Right"
  see "Right"
  wait(1) show("room" .. i)
  for _, button in ipairs(buttons) do
    local x, y = place(button)
    tap(i == 5 and { x, y - 64 } or button)  -- the movers hang above their names
    wait(button:find "Walk" and 1.1 or 0.5) show(("room%d-%s"):format(i, button))
  end
end
wait(5)  -- the last hint goes by itself
tap "Right"
see "Singing bowl"
see "Left"
tap "Left"
see "Menu hint"

-- Coins turn into wishes by keys, by pad and by pointer; what isn't paid costs nothing.
see "Left"
tap "Left"
see "Ten coins"
tap "Ten coins"
tap "The fountain" see "Ware1"
press "Return" wait(0.1) see "20  →  17"
press "Left" wait(0.1) see "20"
press "pad:a" wait(0.1) press "pad:a" wait(0.1) see "17"
tap "More2" wait(0.1) tap "Accept" wait(0.1) see "14"
tap "More3" wait(0.1) see "14  →  11"
press "Escape" gone "Ware1"
tap "The fountain" see "14"
