-- Wood, steel and cloth fall apart under a drag, by mouse and by touch; a tap and a drag beside them do no harm.
local function isWhole(name) return sees(name) end

see "door"
tap("katana")
drag({ 520, 120 }, { 640, 420 })
wait(0.3)
for _, name in ipairs { "door", "window", "katana", "blanket" } do expect(isWhole(name), name .. " is whole") end

drag({ 20, 260 }, { 240, 380 })
wait(0.2)
expect(not isWhole("door"), "the door is cut")
expect(isWhole("window"), "only the door is cut")

use("touch")
drag({ 1000, 140 }, { 600, 300 })
wait(0.2)
expect(not isWhole("window"), "the window is cut")
drag({ 300, 460 }, { 440, 420 })
wait(0.2)
expect(not isWhole("katana"), "the katana is cut")
