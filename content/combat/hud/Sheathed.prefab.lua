-- What the scabbard says beside it to whoever draws a line with a sheathed blade.
local strip = include "screen/strip.lua" ({ 1, 1 }, { -176, -153 }, 860)
strip.name, strip.CanvasGroup = "Sheathed", { alpha = 0, touchable = false }
strip.children[1].Label.key = "TutorialSheathed"
strip.children[1].Lettering = { size = "alterTextSize" }
return strip
