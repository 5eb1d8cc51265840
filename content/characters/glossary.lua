-- What things are called in each language, so that a player finds them again. `never` lists what translators wrote
-- before they agreed: `--check` finds it. Names of people stand in actors.lua.
return {
  { en = "Joy Valley", zh = "歡樂谷", zh_CN = "欢乐谷" },
  { en = "inn", zh = "旅店", zh_CN = "客栈", never = { zh = { "客棧", "旅館" }, zh_CN = { "旅店", "旅馆" } } },
  { en = "nave", zh = "正堂", zh_CN = "正堂", never = { zh = { "大堂" }, zh_CN = { "大堂" } } },
  { en = "confession room", zh = "告解室", zh_CN = "忏悔室", never = { zh = { "懺悔室" }, zh_CN = { "告解室" } } },
  { en = "fountain", zh = "噴泉", zh_CN = "喷泉", never = { zh = { "噴水池" }, zh_CN = { "喷水池" } } },
  { en = "weapon shop", zh = "武器店", zh_CN = "兵器铺", never = { zh_CN = { "武器店", "武器铺" } } },
  { en = "general store", zh = "雜貨店", zh_CN = "杂货铺", never = { zh_CN = { "杂货店" } } },
  { en = "cellar", zh = "地窖", zh_CN = "地窖", never = { zh = { "地下室" }, zh_CN = { "地下室" } } },
  { en = "steps", zh = "台階", zh_CN = "台阶", never = { zh = { "臺階" } } },
  { en = "windmill road", zh = "風車路", zh_CN = "风车路" },
  { en = "mushroom forest", zh = "蘑菇森林", zh_CN = "蘑菇森林" },
  { en = "mist forest", zh = "迷霧森林", zh_CN = "迷雾森林", never = { zh = { "霧林" }, zh_CN = { "雾林" } } },
  { en = "red house", zh = "紅屋", zh_CN = "红房子" },
  { en = "shrine", zh = "神社", zh_CN = "神社" },
  { en = "airship", zh = "飛船", zh_CN = "飞艇", never = { zh = { "飛艇" }, zh_CN = { "飞船" } } },
  { en = "time machine", zh = "時光機", zh_CN = "时光机", never = { zh = { "時間機器" }, zh_CN = { "时间机器" } } },

  { en = "age", zh = "世代", zh_CN = "纪元", never = { zh = { "紀元" }, zh_CN = { "世代" } } },
  { en = "Blood Moon", zh = "血月", zh_CN = "血月", never = { zh = { "紅月" }, zh_CN = { "红月" } } },
  { en = "Dark Blood Disease", zh = "黑血病", zh_CN = "黑血病" },
  { en = "hemomorph elixir", zh = "靈藥", zh_CN = "灵药" },
  { en = "relic", zh = "聖物", zh_CN = "圣物", never = { zh_CN = { "遗物" } } },
  { en = "coin", zh = "硬幣", zh_CN = "硬币", never = { zh = { "銅板" }, zh_CN = { "子儿", "钢镚" } } },
  { en = "bench for two", zh_CN = "双人长椅", never = { zh_CN = { "双人长凳" } } },
  { en = "invitation", zh_CN = "请柬", never = { zh_CN = { "请帖", "邀请函" } } },
  { en = "ferry", zh = "渡輪", zh_CN = "渡船" },
  { en = "pray", zh = "禱告", zh_CN = "祷告", never = { zh = { "祈禱" }, zh_CN = { "祈祷" } } },
  { en = "vow", zh = "誓約", zh_CN = "誓约", never = { zh = { "發願" }, zh_CN = { "发愿" } } },

  -- Letters and words of the other side of the strait.
  { never = {
    zh = { "这", "们", "说", "会儿", "信息", "視頻", "質量", "屏幕", "早上好", "土豆", "鼠標" },
    zh_CN = { "這", "們", "說", "妳", "牠", "資訊", "影片", "螢幕", "滑鼠", "马铃薯", "OK 绷" },
  } },
}
