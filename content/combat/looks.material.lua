-- What a sheet looks like for a moment: when the blade or lightning strikes it, and to eyes that seek where to strike.
-- Whoever changes values over time takes a copy of its own.
return {
  Damage = { _Color = { 1, 0.72, 0.66, 1 }, _Emission = 0.6, _FlashAmount = 0.4 },
  Lightning = {
    _ColorRampBlend = 0.75, _Emission = 0.35, _OverlayColor = "#a8dcff", _OverlayGlow = 2, _OverlayBlend = 0.5,
  },
  KillerVision = { _ColorRampBlend = 1, _OverlayColor = "#5fb4ff", _OverlayGlow = 0, _OverlayBlend = 0 },
  Outline = { _OutlineColor = "#ffd27a", _OutlineAlpha = 1 },
  -- For things that flash in their own colours: third value of `_HSVAAdjust`.
  HSVFlash = {},
}
