#pragma once
#include <filesystem>
#include <vector>

#include "Raster.h"

// Packs the pictures of a drawing onto pages and writes these as 0.png, 1.png ... beside atlas.lua, which says where
// each picture lies, on its page and in the drawing. "NAME" stands there for the name that the drawing gets when it is
// laid into a build folder.
void WriteAtlas(const std::filesystem::path& folder, const Script& script, const std::vector<Raster>& rasters);
