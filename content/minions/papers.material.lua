-- Other papers for minions that are drawn once: hue, saturation and light are moved, the shapes stay.
return {
  NightEye = { _HSVAAdjust = { 0.03, -0.12, -0.3, 0 } },
  RustyEye = { _HSVAAdjust = { 0.42, 0.02, -0.08, 0 } },
  CharredWheel = { _HSVAAdjust = { 0.02, -0.55, -0.02, 0 }, _Ink = 0.4 },
  CharredLantern = { _HSVAAdjust = { 0.01, -0.1, -0.06, 0 }, _Ink = 0.35 },
  InkedWool = { _Ink = 0.4 },
  WeddingDress = { _HSVAAdjust = { 0.62, -0.3, 0.19, 0 } },
  PencilEye = { _HSVAAdjust = { 0, -0.85, 0.02, 0 } },
}
