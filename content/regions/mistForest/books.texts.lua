-- The hypnotist's books, from left to right. Letters lie on a spine; Chinese ones stand, one below the other. So each
-- title has two places, and is written in one of them.
local titles = {
  { "SLEEP", "睡覺", "睡觉" },
  { "DEEPER", "更深一點", "再深一点" },
  { "WHO WERE YOU?", "你以前是誰", "你以前是谁" },
  { "COUNTING", "數數", "数数" },
  { "WAKING (UNREAD)", "醒來　未讀", "醒来　未读" },
  { "SPOONS", "湯匙", "勺子" },
  { "HALF PAST FIVE", "五點半", "五点半" },
  { "MOTHS", "飛蛾", "飞蛾" },
  { "OTHER HEADS", "別人的頭", "别人的头" },
  { "BELLS", "鐘聲", "钟声" },
}

local function upright(title) return (title:gsub(utf8.charpattern, "%0\n"):gsub("\n$", "")) end

local texts = {}
for i, title in ipairs(titles) do
  texts["Book/Lying" .. i] = { en = title[1], zh = "", zh_CN = "" }
  texts["Book/Upright" .. i] = { en = "", zh = upright(title[2]), zh_CN = upright(title[3]) }
end
return texts
