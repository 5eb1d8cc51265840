#pragma once
#include <vector>

#include "Raster.h"

// The scissors' way round the paper of a picture: closed paths as x, y, x, y ... in pixels of the drawing, the largest
// first. Shadows don't count, small gaps and holes are ignored. The game touches and cuts things along these.
std::vector<std::vector<double>> OutlineOf(const Raster& raster);
