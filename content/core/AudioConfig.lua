-- Each sound that the game asks for (game/core/AudioConfig.h) plays the recipe of its own name; content/sounds has
-- them. One that shall play another stands here: AuraButton = "MenuClick".
return {}
