-- What a trade screen says.
return {
  Traits = { en = "Traits", zh = "性格", zh_CN = "性格" },
  TradeReset = { en = "Put back", zh = "放回去", zh_CN = "放回去" },
  -- Round a remark after a number.
  BracketOpens = { en = " (", zh = "（", zh_CN = "（" }, BracketCloses = { en = ")", zh = "）", zh_CN = "）" },
  DamagePer10Stamina = { en = "for 10 stamina", zh = "每 10 點體力", zh_CN = "每 10 点耐力" },
}
