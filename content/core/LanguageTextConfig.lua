-- Letters are measured on a canvas 1080 high. Chinese letters fill their square, so they are set a little smaller.
local sizes = {
  MenuTextSize = 46, tabSize = 38, itemListTextSize = 38, itemDescSize = 40, descPopUpTextSize = 42,
  logicItemDescTextSize = 44, journalTitleTextSize = 46, journalTextSize = 40, settingsTitleTextSize = 54,
  settingsSubTitleTextSize = 42, settingsSubTitle2TextSize = 38, settingsDescTextSize = 32, saveDateTextSize = 34,
  saveLocationTextSize = 42, saveLoadWarningTextSize = 42, savePlaytimeTextSize = 34, questListTextSize = 38,
  questContextSize = 38, questContextPopUPTextSize = 36, attributesPersonalityTextSize = 42,
  attributesDetailTextSize = 38, npcName = 44, npcDesc = 32, trueFactTitle = 38, npcFact = 32, locationTextSize = 48,
  subTitleSize = 42, portraitNameSize = 40, responseSize = 42, TutorialTextSize = 46, destinationText = 44,
  yesOrNoText = 42, alterTextSize = 40, BossPopupSize = 62,
}

local function row(language, font, share)
  local row = { language = language, font = font, boldFont = font:gsub("[^,]+", "%0 Bold") }
  for name, size in pairs(sizes) do row[name] = math.floor(size * share + 0.5) end
  return row
end

return { textSettings = {
  row("en", "Vollkorn", 1),
  row("zh", "Vollkorn, Noto Serif CJK TC", 0.92),
  row("zh_CN", "Vollkorn, Noto Serif CJK SC", 0.92),
} }
