#pragma once
#include <string>
#include <vector>

#include "Drawing.h"

// A finished picture of a group and where it lies in the drawing.
struct Raster {
  int width = 0, height = 0;
  std::vector<unsigned char> rgba;  // from the top row down
  double x = 0, y = 0, drawnWidth = 0, drawnHeight = 0;  // in pixels of the drawing
};

// Draws one group: its layers over each other, then the grain of the paper.
Raster DrawGroup(const Script& script, const Group& group);
// Writes a PNG file.
void WritePng(const std::string& path, int width, int height, const unsigned char* rgba);
