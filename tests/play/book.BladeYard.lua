-- The book by mouse, then by touch: it marks what is new, opens every page, and makes way for talks and fights.
see "BookButton"
wait(0.5)
expect(not sees "BookIsNew", "nothing is new yet")
order [[AcquireItem("Katana", false)]]
see("Strip", 1)  -- tells of news
tap "BookButton" wait(0.2) tap "Items" wait(0.1)
expect(sees "Katana", "the bag opens at something that lies in it, not at the empty place of the coins")
tap "Journal" wait(0.1) tap "Close"
expect(not sees "Close" and sees "BookButton", "a book that is put away waits until its picture has gone")
wait(0.2)
order [[AddJournal(0, "Journal1_1") AddQuest("JoesDream", "JoesDream_1") AddCoin(105)]]
order [[AddJournal(1, "Journal2_1") SetQuestAbandoned("TheMovingStatue")]]
wait(0.1)
expect(sees "BookIsNew", "the button tells of news")

for _, device in ipairs { "mouse", "touch" } do
  use(device)
  tap "BookButton" wait(0.2)
  expect(sees "Ved Ovid Irezav", "it opens on the journal")
  tap "Leaf2" wait(0.1)
  expect(sees "The missing woman")
  tap "Glass" wait(0.2)
  tap "Back" wait(0.2)
  tap "Quests" wait(0.1) tap "Quest1" wait(0.1)
  expect(sees "Joe has a map to a treasure, a running nose and no sword. I have a sword. Day 3, at the fountain.")
  tap "Attributes" wait(0.1) tap "Courage" wait(0.1)
  tap "Items" wait(0.1)
  tap "Item1" wait(0.1)
  expect(sees "105", "coins are counted")
  tap "Item2" wait(0.1)
  expect(sees "Katana")
  tap "Map" wait(0.1) tap "Team" wait(0.1)
  expect(sees "TeamTab" and not sees "Leaf1", "the team has no leaves")
  tap "Journal" wait(0.1)
  expect(sees "The missing woman", "the leaf that was open is open still")
  tap "Leaf1" wait(0.1)
  tap "Close" wait(0.2)
  expect(not sees "Ved Ovid Irezav" and not sees "BookIsNew")
end

-- By keys one entry after the other, and to the sides the next tab.
order [[AcquireItem("DrakeJournalName1", false)]]
tap "BookButton" wait(0.2) tap "Items" wait(0.1) tap "Item1" wait(0.1)
press "Down" wait(0.1)
expect(sees "Item2" and not sees "105", "the katana isn't counted")
press "Left" wait(0.1)
expect(sees "Courage")
tap "Close" wait(0.2)

-- Who joins is on the team's page, until he leaves.
order [[AddCompanion("Vasco") AddCompanion("Rosebeth")]]
tap "BookButton" wait(0.2) tap "Team" wait(1)
expect(sees "Vasco" and sees "Rosebeth", "a card for each companion")
tap "Vasco" see "WHAT? Sorry. What?" hear()
tap "BookButton" wait(0.2)
order [[RemoveCompanion("Vasco")]]
tap "Team" wait(0.1)
expect(sees "Rosebeth" and not sees "Vasco", "he is gone")
tap "Journal" wait(0.1) tap "Close" wait(0.2)

tap "BookButton" wait(0.2)
order [[Battle(true)]] wait(0.2)
expect(not sees "Ved Ovid Irezav", "a fight closes the book")
order [[Battle(false)]] wait(1.1)
tap "BookButton" wait(0.2)
expect(sees "Ved Ovid Irezav", "afterwards it opens again")

-- The same with keys: the quest that was chosen, a closer look at it, and back out of both.
press "Right" press "Return" wait(0.2)
expect(sees "Back", "Enter holds the looking glass")
press "Escape" wait(0.1)
expect(not sees "Back" and sees "QuestTab", "one press puts one thing away")
press "Right" press "Right" press "Up" wait(0.1)
expect(sees "Coin", "one row up in the bag")
press "Escape" wait(0.2)
expect(not sees "QuestTab")
