#pragma once
#include <cairo.h>

#include <cstdint>
#include <memory>

// A picture in memory, drawn with cairo: colours with their alpha multiplied in, or alpha alone.
class Surface {
 public:
  Surface(int width, int height, bool alphaOnly = false);
  int Width() const { return width_; }
  int Height() const { return height_; }
  int Channels() const { return channels_; }
  uint8_t* Row(int y) { return pixels_ + size_t(y) * stride_; }
  const uint8_t* Row(int y) const { return const_cast<Surface*>(this)->Row(y); }
  cairo_surface_t* Get() const { return surface_.get(); }
  // Call it after changing rows by hand.
  void Touched() { cairo_surface_mark_dirty(surface_.get()); }

  Surface Alpha() const;
  // The same picture out of focus, made smaller by `shrink` when that can't be seen.
  Surface Blurred(double deviation, int& shrink) const;

 private:
  Surface Smaller(int by) const;
  std::shared_ptr<cairo_surface_t> surface_;
  int width_, height_, channels_;
  uint8_t* pixels_;
  size_t stride_;
};

// Draws on a surface.
class Pen {
 public:
  explicit Pen(const Surface& on) : cairo_(cairo_create(on.Get()), cairo_destroy) {}
  operator cairo_t*() const { return cairo_.get(); }

 private:
  std::unique_ptr<cairo_t, void (*)(cairo_t*)> cairo_;
};
