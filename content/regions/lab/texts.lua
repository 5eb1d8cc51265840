return {
  ["Location/Lab"] = { en = "The Laboratory", zh = "實驗室", zh_CN = "实验室" },
  ["Location/InsideTimeMachine"] = { en = "A Sofa between the Ages", zh = "兩個世代之間的沙發", zh_CN = "两个纪元之间的沙发" },
  -- On his plans.
  ["Lab/PartNumber"] = { en = "9", zh = "9", zh_CN = "9" },
  ["Lab/Conscience"] = { en = "conscience", zh = "良心", zh_CN = "良心" },
  ["Lab/Smaller"] = { en = "smaller!", zh = "再小一點！", zh_CN = "再小一点！" },
  -- What Igor's computer says each morning.
  ["Lab/ThreeDays"] = {
    en = "THE WORLD ENDS\nIN 3 DAYS\n\n[ SAVE ]   [ LATER ]\nDid you find this helpful?",
    zh = "世界將於 3 天後結束\n\n[ 存檔 ]   [ 稍後 ]\n這則訊息對您有幫助嗎？",
    zh_CN = "世界将在 3 天后结束\n\n[ 保存 ]   [ 稍后提醒 ]\n这条消息对您有帮助吗？",
  },
  ["Lab/TwoDays"] = {
    en = "THE WORLD ENDS\nIN 2 DAYS\n\n[ SAVE ]   [          ]",
    zh = "世界將於 2 天後結束\n\n[ 存檔 ]   [        ]",
    zh_CN = "世界将在 2 天后结束\n\n[ 保存 ]   [            ]",
  },
  ["Lab/MakeRoom"] = {
    en = "THE WORLD ENDS\nIN 2 DAYS\n\nPLEASE MAKE ROOM FIRST",
    zh = "世界將於 2 天後結束\n\n空間不足，請先整理世界",
    zh_CN = "世界将在 2 天后结束\n\n空间不足，请先清理世界",
  },
}
