-- Titles, buttons and captions of the menus.
return {
  MenuContinue = { en = "Continue", zh = "繼續旅程", zh_CN = "接着玩" },
  MenuNewGame = { en = "New Game", zh = "新的旅程", zh_CN = "新游戏" },
  Settings = { en = "Settings", zh = "設定", zh_CN = "设置" },
  ExitGame = { en = "Quit", zh = "離開", zh_CN = "退出" },
  MenuBottomText = { en = "Six days. One sword. Some fish.", zh = "六天，一把刀，幾條魚。", zh_CN = "六天时间，一把刀，外加几条鱼。" },
}
