#pragma once
#include <cairo.h>

#include <cstdint>
#include <memory>

// A picture in memory, drawn with cairo: colours with their alpha multiplied in, or alpha alone.
class Surface {
 public:
  Surface(int width, int height, bool alphaOnly = false);
  int Width() const { return cairo_image_surface_get_width(surface_.get()); }
  int Height() const { return cairo_image_surface_get_height(surface_.get()); }
  int Channels() const { return cairo_image_surface_get_format(surface_.get()) == CAIRO_FORMAT_A8 ? 1 : 4; }
  uint8_t* Row(int y) { return cairo_image_surface_get_data(surface_.get()) + y * cairo_image_surface_get_stride(surface_.get()); }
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
};

// Draws on a surface.
class Pen {
 public:
  explicit Pen(const Surface& on) : cairo_(cairo_create(on.Get()), cairo_destroy) {}
  operator cairo_t*() const { return cairo_.get(); }

 private:
  std::unique_ptr<cairo_t, void (*)(cairo_t*)> cairo_;
};
