-- A strip that hangs in from above while a talk goes on: over no face, no words and no answer.
local screens = include "core/screens.lua"
return {
  name = "Statistics",
  AdMobManager = {},
  GlobalStatistics = { statisticsCanvas = "Share", statisticsStrip = "Share/Strip",
    statisticsText = "Share/Strip/Words" },
  children = { {
    name = "Share",
    Canvas = { order = screens.statistics, enabled = false },
    children = { {
      name = "Strip",
      rect = { anchor = { 0.5, 1 }, position = { 0, -14 }, size = { 980, 92 } },
      CanvasGroup = { alpha = 0, touchable = false },
      image = "screen/hud#news",
      children = { {
        name = "Words",
        rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 6 }, size = { -90, -20 } },
        Label = { size = 34, smallest = 22, align = "centre", vertical = "middle", color = "#2a1a2c" },
      } },
    } },
  } },
}
