-- Settings, book and saves, once with the keyboard and once with a pad.
local here = "CastleTowerControlRoom"

for _, keys in ipairs {
  { up = "Up", down = "Down", left = "Left", right = "Right", enter = "Return", exit = "Escape", remove = "Delete",
    settings = "Escape", book = "I", next = "Tab" },
  { up = "pad:dpup", down = "pad:dpdown", left = "pad:dpleft", right = "pad:dpright", enter = "pad:a", exit = "pad:b",
    remove = "pad:x", settings = "pad:start", book = "pad:y", next = "pad:rightshoulder" },
} do
  local function go(...) for _, key in ipairs { ... } do press(keys[key]) wait(0.05) end end
  arrive(here)
  wait(0.5)

  -- Down to the sound, onto its page, and the music a step lower; the language; and a way back that is not taken.
  go "settings" see("Settings")
  go("up", "up", "up", "up", "down", "enter", "down", "left") see("95 %")
  go("right", "exit", "up", "enter", "right") see("繁體中文")
  go("left") see("English")
  go("exit", "down", "down", "down", "down", "enter", "enter") see("Yes")
  go "enter" gone("Yes")
  go("exit", "exit") gone("Language")

  -- What cuts, leads back and opens the settings is nobody else's: the line for healing stays as it was.
  go("settings", "up", "enter", "down", "down") see("Healing")
  for _, key in ipairs { "enter", "exit", "settings" } do
    go "enter" see("Press something ...")
    go(key) gone("Press something ...")
    expect(sees "Healing" and sees "That one cuts. Take another." == (key == "enter"), key .. " is not told apart")
    gone "That one cuts. Take another."
  end

  -- A new key for it, and all as they were. (The pad has its own.)
  if keys.settings == "Escape" then
    go "enter" press("K") see("K")
    go("down", "down", "down", "down", "down", "down", "down", "enter") gone("K")
  end
  go("exit", "exit") gone("Healing")

  -- The player may put the book on a key that also moves the ring. Once the book is open, that key turns its pages.
  for _, key in ipairs { "next", "right" } do
    go("settings", "enter", "enter", key)
    expect(key == "next" or sees "→", "what has an arrow on it is called by an English word")
    go("exit", "exit") gone("Healing")
    go(key) see("Journal")
    expect(not sees "What they want from you", key .. " opens it and turns a page at once")
    go(key) see("What they want from you")
    go "exit" gone("JournalTab")
  end
  go("settings", "enter")
  for _ = 1, 9 do go "down" end
  go("enter", "exit", "exit") gone("Healing")

  go "book" see("JournalTab")
  for _ = 1, 5 do go "right" end
  if keys.exit == "Escape" then expect(sees "Escape back", "the last part offers a next one") end
  go "exit" gone("JournalTab")

  -- Written, written over, torn out, and gone back to. Enter pressed twice changes nothing.
  local function openSaves() go("next", "left", "enter") see("Slot1") end  -- the computer, and beside it the bottle
  openSaves()
  go("enter", "enter") wait(0.2)
  expect(not sees("Remove"), "two presses write nothing")
  go("enter", "left", "enter") see("Remove")
  go("enter") see("Another story stands here. Write over it?")
  go("left", "enter") gone("Yes")
  go("down", "enter", "left", "enter") wait(1.2)
  go("remove") see("Tear out this page (File 2) ?")
  go("left", "enter") gone("Yes")
  go("right", "right", "left") wait(0.2)  -- to the page for loading, back, and there again
  go("enter", "left", "enter")
  waitFor(function() return state() ~= here end, 5)
  arrive(here)
  wait(0.5)
  openSaves()
  go("remove", "left", "enter") gone("Remove")
  go "exit" gone("Slot1")
end

-- A stick that is held half-way by a hand that trembles takes one step.
press "pad:start" see("Healing")
for i = 1, 6 do axis("lefty", i % 2 == 0 and -0.48 or -0.492) frame() end
axis("lefty", 0) frame()
expect(sees "Use these", "it runs on")
