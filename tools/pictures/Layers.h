#pragma once
#include "Drawing.h"
#include "Surface.h"

struct Box {
  double left = 0, top = 0, right = 0, bottom = 0;
  bool Empty() const { return right <= left || bottom <= top; }
};

// A group as it lies on the table: its layers over each other. Pixel (0, 0) is the upper left corner of `box`.
struct Pile {
  Surface surface;
  Box box;  // in pixels of the drawing
};

Pile DrawLayers(const Script& script, const Group& group);
