-- The one who is wide awake has dyed his straw.
strawIsBlack = true
require "bosses/ninjaWithSword.drawing"
