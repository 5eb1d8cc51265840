-- Vazev: a hood of blank paper. Whoever draws a face into it says more than he knows himself.
require "characters/hooded"
figure()

hooded { paper = "#efe8dc", ink = "#232a4a", shade = "#5a5a7c", skin = "#c9a088", red = "#c8283e", eyes = "#8fd0ff",
  hair = "#20223e",
  mood = { -4, 3, 0.8, -0.25, 3, 1, 0.1, 0, 0.85 } }
