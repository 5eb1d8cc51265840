-- Settings, book and saves, once with the mouse and once with a finger.
local here = "CastleTowerControlRoom"

for _, hand in ipairs { "mouse", "touch" } do
  use(hand)
  arrive(here)
  wait(0.5)

  -- A volume and the language change at once, and both are there when the screen opens again.
  tap("Settings") see("Leave")
  tap("Sound") see("Music")
  drag("Bead", "Music")
  see("0 %")
  tap("Text") see("Language")
  tap("More") see("繁體中文")
  tap("Close") gone("繁體中文")
  tap("Settings") see("繁體中文")
  tap("聲音") see("0 %")
  drag("Bead", "100 %")
  tap("文字") wait(0.1) tap("Less") see("English")
  tap("Leave") tap("Back to the title") see("Yes")
  tap("No") gone("Yes")
  tap("Close") gone("Language")

  -- The book opens on every page.
  tap("BookButton") wait(0.3)
  for _, page in ipairs { "QuestTab", "AttributesTab", "ItemTab", "MapTab", "TeamTab",
    "JournalTab" } do tap(page) wait(0.1)
  end
  tap("Close") wait(0.3)

  -- Written, written over, torn out, and gone back to.
  tap("bottle") see("Slot1")
  tap("Slot1") see("Write the story down here?")
  tap("No") gone("Yes")
  expect(not sees("Remove"), "nothing was written")
  tap("Slot3") see("Yes")
  local yes = { place("Yes") }
  tap("No") wait(0.6)
  tap(yes) wait(0.1) tap(yes) wait(0.3)
  expect(sees("Yes") and not sees("Remove"), "the second half of a double click answers")
  tap("No") gone("Yes")
  for _, question in ipairs { "Write the story down here?", "Another story stands here. Write over it?" } do
    tap("Slot1") see(question)
    tap("Yes") see("Remove")
  end
  -- Another window writes on an empty page while one thinks.
  tap("Slot3") see("Write the story down here?")
  io.open(saves() .. "/slot-2.json", "w"):write("{}"):close()
  tap("Yes") see("Another story stands here. Write over it?")
  tap("No") gone("Yes")
  os.remove(saves() .. "/slot-2.json")
  tap("Slot2") see("Yes") tap("Yes") wait(1.2)
  tap("Remove") see("Tear out this page (File 2) ?")
  tap("Yes") gone("Yes")
  order [[AddCompanion("Guganza") SetMouseMask(true)]]
  tap("Load") wait(0.3)
  tap("Slot2") wait(0.2)
  expect(not sees("Yes"), "an empty page can't be loaded")
  tap("Slot1") see("Yes")
  tap("Yes")
  waitFor(function() return state() ~= here end, 5)
  arrive(here)
  order [[NPCFadeIn("Guganza", 0)]] wait(0.5)
  expect(shown("pos1") and not shown("mouseMask"), "he still wears what he put on after this page")
  order [[NPCFadeOut("Guganza", 0)]] wait(0.5)
  tap("bottle") see("Remove") tap("Remove") see("Yes") tap("Yes") gone("Remove")
  drag("Slot5", "Slot1") see("Slot8")
  tap("Close") gone("Slot8")
end

-- A phone that is held upright has bars above and below; a finger still meets what it sees.
window(720, 1080)
tap("Settings") see("Leave") tap("Leave") tap("Back to the title") see("Yes") tap("Yes")
arrive "MainMenu"
