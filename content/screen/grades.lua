-- What the light of the whole stage can turn to. The three tones replace the picture's own by the share `tint`.
return {
  ninjaSpell = { shadows = "#0a0618", middle = "#5a2f8a", lights = "#e9d2ff", tint = 0.62, contrast = 1.15 },
  mushroomPoison = { shadows = "#0c2414", middle = "#7fae2c", lights = "#f8f6a0", tint = 0.55, saturation = 1.25 },
  inMemory = {
    shadows = "#2c2018", middle = "#a58a68", lights = "#fff4dc", tint = 0.85, contrast = 0.86, brightness = 0.03,
  },
  travelAtLightSpeed = { shadows = "#04102e", middle = "#2f8fe0", lights = "#f4ffff", tint = 0.7, contrast = 1.3 },
  raining = {
    shadows = "#101a28", middle = "#63788c", lights = "#d8e4ea", tint = 0.5, saturation = 0.75, brightness = -0.04,
  },
  evening = { shadows = "#2a1030", middle = "#c86848", lights = "#ffe2a0", tint = 0.45, saturation = 1.1 },
  bloodMoon = { shadows = "#14030a", middle = "#9a2028", lights = "#ffd8b0", tint = 0.6, contrast = 1.12 },
  jumpFromMountain = {
    shadows = "#0e1830", middle = "#7890b8", lights = "#ffffff", tint = 0.65, saturation = 0.6, brightness = 0.05,
  },
  desertChase = { shadows = "#3a1420", middle = "#d88a3a", lights = "#fff2c0", tint = 0.5, contrast = 1.12 },
  -- Only a breath: its places have been bleached where they are drawn.
  joeFuture = { shadows = "#2c2a44", middle = "#c89c88", lights = "#fff6e4", tint = 0.14, saturation = 0.96,
    brightness = 0.01 },
}
