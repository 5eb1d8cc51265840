-- What somebody who plays the whole game tells about it: what each fight took, and what each chapter brought.
local diary = { fights = 0, deaths = 0, given_up = 0 }

function diary.fight(result, fight, him)
  diary.fights = diary.fights + 1
  if result == "DIED" then diary.deaths = diary.deaths + 1 end
  print(("      %s %s in %s: %.0f s, %d cuts, %d in a row, %d blows, %d parried, lost %.0f of %.0f"):format(result,
    fight.foe, fight.place, now() - fight.since, him.cuts, him.row, him.blows, him.parried, him.lost, player "maxHP"))
end

function diary.giveUp()
  diary.given_up = diary.given_up + 1
  print "      GIVES UP, and is let through"
end

local chapter
local function purse() return order [[return Item("Coin")]] end
local function level()
  local sum = -50  -- each begins at 10
  for _, name in ipairs { "Courage", "Aggressive", "Energetic", "Calm", "Insight" } do
    sum = sum + story("Attributes." .. name)
  end
  return sum
end

function diary.begin(name)
  diary.endChapter()
  chapter = { name = name, since = now(), coins = purse(), earned = 0, spent = 0 }
  chapter.fights, chapter.deaths = diary.fights, diary.deaths
end

-- After each place: coins come and go within a chapter.
function diary.count()
  if not chapter then diary.begin "The rest of the chapter" end  -- a saved game goes on
  local gained = purse() - chapter.coins
  if gained > 0 then chapter.earned = chapter.earned + gained else chapter.spent = chapter.spent - gained end
  chapter.coins = chapter.coins + gained
  chapter.strength = ("level %d, health %.0f, blade %.1f"):format(level(), player "maxHP", player "SlashDamage")
end

function diary.endChapter()
  if not chapter then return end
  print(("%s: %.0f minutes, %d fights, %d deaths, %d coins earned, %d spent, %d left, %s"):format(chapter.name,
    (now() - chapter.since) / 60, diary.fights - chapter.fights, diary.deaths - chapter.deaths, chapter.earned,
    chapter.spent, chapter.coins, chapter.strength))
end

function diary.close()
  diary.endChapter()
  if diary.fights > 0 then
    print(("%d fights, %d deaths, %d fights given up"):format(diary.fights, diary.deaths, diary.given_up))
  end
end

return diary
