-- Somebody who comes into a dream in coarse blocks.
return { Sharpening = { _PixelateSize = 4 } }
