-- What a trade screen says; the places themselves name their goods.
return {
  TradeBuy = { en = "Pay", zh = "付錢", zh_CN = "付钱" },
  TradeReset = { en = "Put back", zh = "放回去", zh_CN = "放回去" },
  TradeDone = { en = "Paid, and yours:", zh = "銀貨兩訖，歸你了：", zh_CN = "钱货两清，归你了：" },
}
