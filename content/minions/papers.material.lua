-- Other papers for minions that are drawn once: hue, saturation and light are moved, the shapes stay.
return {
  NightEye = { _HSVAAdjust = { 0.03, -0.12, -0.3, 0 } },
  RustyEye = { _Color = { 1, 0.66, 0.36, 1 }, _Emission = 0.25 },
  CharredWheel = { _HSVAAdjust = { 0.02, -0.55, -0.02, 0 }, _Ink = 0.4 },
  CharredLantern = { _HSVAAdjust = { 0.01, -0.1, -0.06, 0 }, _Ink = 0.35 },
  InkedWool = { _Ink = 0.4 },
  WeddingDress = { _HSVAAdjust = { 0.62, -0.3, 0.19, 0 } },
  OldCaterpillar = { _HSVAAdjust = { -0.07, 0.06, 0.02, 0 }, _Ink = 0.33 },
  NightEyeElite = { _HSVAAdjust = { 0.03, -0.12, -0.3, 0 }, _Ink = 0.6 },
  MoonEye = { _Color = { 1, 0.4, 0.46, 1 }, _Ink = 0.3 },
  FrostEye = { _Color = { 0.8, 0.95, 1, 1 }, _HSVAAdjust = { 0, -0.1, 0.12, 0 } },
  BadMushroom = { _HSVAAdjust = { -0.2, 0, -0.12, 0 }, _HSVRangeMin = 0.88, _Ink = 0.5 },
  MossyMouse = { _Color = { 0.66, 0.98, 0.5, 1 }, _Emission = 0.08 },
  PencilEye = { _HSVAAdjust = { 0, -0.85, 0.02, 0 } },
}
