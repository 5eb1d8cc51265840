-- What the settings and the saves say. The two Chinese texts are written for two readers, not turned letter by letter.
local texts = {
  Yes = { en = "Yes", zh = "是", zh_CN = "是" },
  No = { en = "No", zh = "否", zh_CN = "否" },
  AllRight = { en = "All right", zh = "知道了", zh_CN = "知道了" },

  HintChoose = { en = "choose", zh = "選擇", zh_CN = "选择" },
  HintBack = { en = "back", zh = "返回", zh_CN = "返回" },
  HintWalkOn = { en = "walk on", zh = "繼續走", zh_CN = "继续走" },
  HintTab = { en = "next part", zh = "下一類", zh_CN = "下一类" },
  HintLeaf = { en = "next page", zh = "下一頁", zh_CN = "下一页" },
  HintMagnify = { en = "look closer", zh = "放大看", zh_CN = "放大看" },
  HintTake = { en = "take, then pay", zh = "先拿，再付錢", zh_CN = "先拿，再付钱" },
  HintPutBack = { en = "put all back", zh = "全部放回", zh_CN = "全部放回" },
  HintPlace = { en = "next place", zh = "下一處", zh_CN = "下一处" },
  HintGoThere = { en = "go there", zh = "去那裡", zh_CN = "去那里" },
  HintTear = { en = "tear out", zh = "撕掉", zh_CN = "撕掉" },

  -- settings
  UISettings = { en = "Text", zh = "文字", zh_CN = "文字" },
  AudioSettings = { en = "Sound", zh = "聲音", zh_CN = "声音" },
  ResolutionSettings = { en = "Picture", zh = "畫面", zh_CN = "画面" },
  controlSettings = { en = "Keys", zh = "按鍵", zh_CN = "按键" },
  SettingExit = { en = "Leave", zh = "離開", zh_CN = "离开" },
  Language = { en = "Language", zh = "語言", zh_CN = "语言" },
  SubtitleSize = { en = "Size of subtitles", zh = "字幕大小", zh_CN = "字幕大小" },
  SubtitleSample = {
    en = "You will read a lot of this. Be kind to your eyes.",
    zh = "這種字你會讀很多。對眼睛好一點。",
    zh_CN = "这样的字你要读很多，对眼睛好一点。",
  },
  SubtitleSampleName = { en = "Somebody", zh = "某人", zh_CN = "某人" },
  SettingsMaster = { en = "All sounds", zh = "總音量", zh_CN = "总音量" },
  SettingsMusic = { en = "Music", zh = "音樂", zh_CN = "音乐" },
  SettingsAmbience = { en = "Wind and weather", zh = "環境聲", zh_CN = "环境音" },
  SettingsSFX = { en = "Steps and steel", zh = "音效", zh_CN = "音效" },
  ScreenMode = { en = "Screen", zh = "顯示方式", zh_CN = "显示模式" },
  Windowed = { en = "Windowed", zh = "視窗", zh_CN = "窗口" },
  ["Full screen"] = { en = "Full screen", zh = "全螢幕", zh_CN = "全屏" },
  Resolution = { en = "Size", zh = "解析度", zh_CN = "分辨率" },
  RecommendedRatio = {
    en = "The stage was cut for 16 : 9. A wider window only shows more curtain.",
    zh = "舞台是照 16：9 裁的。再寬，就只多看到一點布幕。",
    zh_CN = "舞台按 16:9 裁好。画面再宽，多出来的也只是幕布。",
  },
  ApplyButton = { en = "Use these", zh = "套用", zh_CN = "应用" },
  KeyBook = { en = "Open the book", zh = "打開書", zh_CN = "打开书" },
  KeyKatana = { en = "Draw or sheathe", zh = "拔刀／收刀", zh_CN = "拔刀 / 收刀" },
  KeyHealing = { en = "Healing", zh = "治癒", zh_CN = "治疗" },
  KeyLightningBlade = { en = "Lightning blade", zh = "雷刃", zh_CN = "雷刃" },
  KeyBloodVein = { en = "Blood vein", zh = "血脈", zh_CN = "血脉" },
  KeyLightningStrike = { en = "Lightning strike", zh = "雷擊", zh_CN = "落雷" },
  KeyKillerVision = { en = "Killer vision", zh = "殺意之眼", zh_CN = "杀意之眼" },
  KeyBlock = { en = "Block", zh = "格擋", zh_CN = "格挡" },
  KeyAttackMode = { en = "Way of fighting", zh = "戰鬥方式", zh_CN = "战斗方式" },
  Default = { en = "All keys as they were", zh = "恢復預設按鍵", zh_CN = "恢复默认按键" },
  ResetToDefault = { en = "Every key is where it was.", zh = "按鍵都回到原位了。", zh_CN = "按键已恢复默认。" },
  PressKey = { en = "Press something ...", zh = "請按鍵……", zh_CN = "请按键……" },
  KeyCuts = { en = "That one cuts. Take another.", zh = "這個鍵要留著揮刀，換一個吧。", zh_CN = "这个键得留着挥刀，换一个吧。" },
  ReturnToMenu = { en = "Back to the title", zh = "回到標題", zh_CN = "返回标题" },
  ["ReturnToTheMainMenu?"] = {
    en = "Back to the title? What you haven't saved at a bottle with a letter is lost.",
    zh = "要回到標題嗎？\n看到瓶中信就能儲存，沒存下的事都會消失。",
    zh_CN = "返回标题？\n遇到瓶中信就能存档，没存的经历会丢失。",
  },
  ["LeaveTheGame?"] = {
    en = "Leave the game? What you haven't saved at a bottle with a letter is lost.",
    zh = "要離開遊戲嗎？\n看到瓶中信就能儲存，沒存下的事都會消失。",
    zh_CN = "退出游戏？\n遇到瓶中信就能存档，没存的经历会丢失。",
  },

  -- saving and loading
  Save = { en = "Save", zh = "儲存", zh_CN = "存档" },
  Load = { en = "Load", zh = "讀取", zh_CN = "读档" },
  SaveWarning = { en = "Write the story down here?", zh = "要把故事寫在這一頁嗎？", zh_CN = "把故事写在这一页？" },
  ["OverwriteWarning "] = {
    en = "Another story stands here. Write over it?",
    zh = "這一頁已經有故事了。要蓋過去嗎？",
    zh_CN = "这一页已经写过故事，要覆盖吗？",
  },
  LoadWarrning = {
    en = "Go back to this page? What you did since your last save is lost.",
    zh = "要回到這一頁嗎？上次儲存之後的事都會消失。",
    zh_CN = "回到这一页？上次存档之后的经历会丢失。",
  },
  GoOnFromPage = { en = "Go on from this page?", zh = "要從這一頁繼續嗎？", zh_CN = "从这一页继续？" },
  DeleteWarrning = { en = "Tear out this page", zh = "要撕掉這一頁嗎", zh_CN = "撕掉这一页" },
  File = { en = "File", zh = "紀錄", zh_CN = "存档" },
  Progress = { en = "Progress", zh = "進度", zh_CN = "进度" },

  PageBeforeWarning = {
    en = "This page is damaged. The one that stood here before it is whole. Put it back?",
    zh = "這一頁受損了，不過上一次寫的還完好。要放回來嗎？",
    zh_CN = "这一页已损坏，但上一次写的还完好。要放回来吗？",
  },

  -- when it can't be done
  ["This save is damaged."] = {
    en = "This page can't be read: it is damaged.",
    zh = "這一頁受損，讀不出來了。",
    zh_CN = "这一页已损坏，无法读取。",
  },
  ["This save is incomplete."] = {
    en = "Part of this page is missing.", zh = "這一頁缺了一角，無法讀取。", zh_CN = "这一页内容不完整，无法读取。",
  },
  ["This save comes from a newer game."] = {
    en = "This page was written by a newer game.",
    zh = "這一頁是較新版本的遊戲寫的。",
    zh_CN = "这一页来自更新版本的游戏。",
  },
  ["This save leads to a place that doesn't exist."] = {
    en = "This page leads to a place that isn't there.",
    zh = "這一頁通往一個不存在的地方。",
    zh_CN = "这一页通向一个不存在的地方。",
  },
  ["Not now."] = { en = "Not now: you are on your way.", zh = "現在不行，你還在路上。", zh_CN = "现在不行，你正在赶路。" },
  ["The game could not be saved"] = {
    en = "Nothing was written. What stood here before is still there.",
    zh = "沒有寫成。原本的紀錄還在。",
    zh_CN = "没有写成，原来的存档还在。",
  },
  ["No space left on device"] = { en = "The disk is full.", zh = "磁碟已滿。", zh_CN = "磁盘已满。" },
  ["Permission denied"] = {
    en = "The folder doesn't let the game write.",
    zh = "遊戲沒有寫入資料夾的權限。",
    zh_CN = "游戏没有写入该文件夹的权限。",
  },
  ["Read-only file system"] = { en = "The disk can only be read.", zh = "磁碟是唯讀的。", zh_CN = "磁盘是只读的。" },

  -- the places where one can save
  Dungeon1_3 = { en = "Dungeon, the Sellsword's Cell", zh = "地牢．傭兵的牢房", zh_CN = "地牢·佣兵的牢房" },
  Island1_1 = { en = "The Beach Below the Jail", zh = "牢門口的沙灘", zh_CN = "监狱底下的海滩" },
  ["Location/InnIndoor"] = { en = "The Inn", zh = "旅店", zh_CN = "客栈" },
  ["Location/JapaneseShrine"] = { en = "The Shrine", zh = "神社", zh_CN = "神社" },
  ["Location/MistForestBottomTreeHouses"] = { en = "Mist Forest, Tree Houses", zh = "迷霧森林．樹屋", zh_CN = "迷雾森林·树屋" },
  ["Location/MistForestMiddleMaze1"] = { en = "Mist Forest, above the Basket", zh = "迷霧森林．吊籃之上", zh_CN = "迷雾森林·吊篮之上" },
  ["Location/SewerStarting"] = { en = "The Sewers", zh = "下水道", zh_CN = "下水道" },
  ["Location/CastleFountainRoom"] = { en = "Castle, the Fountain Room", zh = "城堡．噴泉廳", zh_CN = "城堡·喷泉厅" },
  ["Location/CastleTowerPuzzle1"] = { en = "Castle, Foot of the Tower", zh = "城堡．塔底", zh_CN = "城堡·塔底" },
  ["Location/CastleTowerControlRoom"] = { en = "Castle, the Control Room", zh = "城堡．控制室", zh_CN = "城堡·控制室" },
  ["Location/ToMistForest4"] = { en = "Road to the Mist Forest", zh = "前往迷霧森林的路", zh_CN = "通往迷雾森林的路" },
}

for i = 1, 6 do
  texts["Day " .. i] = { en = "Day " .. i, zh = "第 " .. i .. " 天", zh_CN = "第 " .. i .. " 天" }
  texts["Night " .. i] = { en = "Night " .. i, zh = "第 " .. i .. " 夜", zh_CN = "第 " .. i .. " 夜" }
end
return texts
