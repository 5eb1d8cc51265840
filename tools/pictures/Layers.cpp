#include "Layers.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <vector>

namespace {

Box Grown(Box b, double by) { return {b.left - by, b.top - by, b.right + by, b.bottom + by}; }
Box Common(Box a, Box b) {
  return {std::max(a.left, b.left), std::max(a.top, b.top), std::min(a.right, b.right), std::min(a.bottom, b.bottom)};
}
Box Whole(Box a, Box b) {
  if (a.Empty()) return b;
  return b.Empty() ? a
                   : Box{std::min(a.left, b.left), std::min(a.top, b.top), std::max(a.right, b.right),
                         std::max(a.bottom, b.bottom)};
}

// How far the effects of a layer reach beyond its shapes, in pixels of the drawing.
double Reach(const Layer& layer) {
  const auto& s = layer.shadow;
  double shadow = s.dark > 0 ? s.soft * 3 + std::max(std::abs(s.x), std::abs(s.y)) : 0;
  return 2 + layer.scale * std::max(shadow, layer.blur * 3);
}

// The SVG of a group, of which single layers are drawn.
class Document {
 public:
  // `all` is what may be seen of it; beyond its view librsvg drops shapes that aren't opaque.
  Document(Box all, const Group& group) : left_(all.left - kMargin), top_(all.top - kMargin), name_(group.name) {
    view_ = {0, 0, all.right - all.left + 2 * kMargin, all.bottom - all.top + 2 * kMargin};
    auto text = [](double n) { return std::to_string(n) + ' '; };
    std::string svg =
        "<svg xmlns=\"http://www.w3.org/2000/svg\" xmlns:xlink=\"http://www.w3.org/1999/xlink\" width=\"" +
        text(view_.width) + "\" height=\"" + text(view_.height) + "\" viewBox=\"" + text(left_) + text(top_) +
        text(view_.width) + text(view_.height) + "\"><defs>" + group.defs + "</defs>" + group.svg + "</svg>";
    GError* error = nullptr;
    GInputStream* stream = g_memory_input_stream_new_from_data(svg.data(), gssize(svg.size()), nullptr);
    handle_ = rsvg_handle_new_from_stream_sync(stream, nullptr, RSVG_HANDLE_FLAG_UNLIMITED, nullptr, &error);
    g_object_unref(stream);
    Check(handle_ != nullptr, error);
  }
  ~Document() { g_object_unref(handle_); }
  Document(const Document&) = delete;

  Box Extent(size_t layer) const {
    RsvgRectangle ink{}, logical{};
    GError* error = nullptr;
    Check(rsvg_handle_get_geometry_for_layer(handle_, Id(layer).c_str(), &view_, &ink, &logical, &error), error);
    return {left_ + ink.x, top_ + ink.y, left_ + ink.x + ink.width, top_ + ink.y + ink.height};
  }
  void Draw(cairo_t* cairo, size_t layer) const {
    GError* error = nullptr;
    cairo_translate(cairo, left_, top_);
    Check(rsvg_handle_render_layer(handle_, cairo, Id(layer).c_str(), &view_, &error), error);
  }

 private:
  static std::string Id(size_t layer) { return "#l" + std::to_string(layer + 1); }
  void Check(bool fine, GError* error) const {
    if (fine) return;
    std::string why = error ? error->message : "no reason given";
    g_clear_error(&error);
    throw std::runtime_error("group " + name_ + " can't be drawn: " + why);
  }
  static constexpr double kMargin = 64;
  double left_, top_;
  RsvgRectangle view_;
  RsvgHandle* handle_ = nullptr;
  std::string name_;
};

class Painter {
 public:
  Painter(const Document& document, double scale, const Surface& on, Box box)
      : document_(document), scale_(scale), pen_(on), box_(box) {
    cairo_scale(pen_, scale, scale);
    cairo_translate(pen_, -box.left, -box.top);
  }

  // Begins a pile of its own, of which only what lies in `part` will be kept.
  void Open(Box part) {
    piles_.push_back(Snapped(Common(part, box_)));
    part = piles_.back();
    cairo_save(pen_);
    cairo_rectangle(pen_, part.left, part.top, std::max(0., part.right - part.left),
                    std::max(0., part.bottom - part.top));
    cairo_clip(pen_);
    cairo_push_group(pen_);
  }

  void Paint(const Layer& layer, size_t index, Box extent) {
    if (layer.kind == Layer::Inside || layer.kind == Layer::Outside) return Close(layer, index);
    Box part = Common(Grown(extent, Reach(layer)), box_);
    if (part.Empty()) return;
    part = Snapped(part);
    Surface picture = Draw(index, part);
    if (layer.kind == Layer::Sheet) PaintSheet(layer, picture, part);
    else PaintSoft(layer, picture, part);
  }

 private:
  // Layers begin on whole pixels, or they would be smeared where they are put down.
  Box Snapped(Box part) const {
    auto down = [&](double n, double from) { return from + std::floor((n - from) * scale_) / scale_; };
    auto up = [&](double n, double from) { return from + std::ceil((n - from) * scale_) / scale_; };
    return {down(part.left, box_.left), down(part.top, box_.top), up(part.right, box_.left), up(part.bottom, box_.top)};
  }

  Surface Draw(size_t index, Box part) {
    Surface surface(int(std::ceil((part.right - part.left) * scale_)),
                    int(std::ceil((part.bottom - part.top) * scale_)));
    Pen pen(surface);
    cairo_scale(pen, scale_, scale_);
    cairo_translate(pen, -part.left, -part.top);
    document_.Draw(pen, index);
    return surface;
  }

  // Lays a surface over a part of the drawing, moved by (x, y).
  void Lay(const Surface& surface, Box part, double x, double y, double shrink, Colour* ink, double share) {
    cairo_save(pen_);
    cairo_translate(pen_, part.left + x, part.top + y);
    cairo_scale(pen_, shrink / scale_, shrink / scale_);
    if (ink) {
      cairo_set_source_rgba(pen_, ink->r, ink->g, ink->b, share);
      cairo_mask_surface(pen_, surface.Get(), 0, 0);
    } else {
      cairo_set_source_surface(pen_, surface.Get(), 0, 0);
      if (shrink == 1) cairo_pattern_set_filter(cairo_get_source(pen_), CAIRO_FILTER_NEAREST);
      cairo_paint_with_alpha(pen_, share);
    }
    cairo_restore(pen_);
  }

  void PaintShadow(const Layer& layer, const Surface& alpha, Box part, double distance, double soft) {
    Colour colour = layer.shadow.colour;
    int shrink;
    Surface shadow = alpha.Blurred(soft * layer.scale * scale_, shrink);
    Lay(shadow, part, layer.shadow.x * distance * layer.scale, layer.shadow.y * distance * layer.scale, shrink, &colour,
        layer.shadow.dark);
  }

  // The sliver of a sheet that a shift of it leaves bare.
  void PaintEdge(const Layer::Edge& edge, double scale, const Surface& alpha, Box part) {
    if (edge.share <= 0 || (edge.x == 0 && edge.y == 0)) return;
    Surface sliver(alpha.Width(), alpha.Height(), true);
    Pen pen(sliver);
    cairo_set_source_surface(pen, alpha.Get(), 0, 0);
    cairo_paint(pen);
    cairo_set_operator(pen, CAIRO_OPERATOR_DEST_OUT);
    cairo_set_source_surface(pen, alpha.Get(), edge.x * scale * scale_, edge.y * scale * scale_);
    cairo_pattern_set_extend(cairo_get_source(pen), CAIRO_EXTEND_PAD);  // a sheet goes on where the drawing ends
    cairo_paint(pen);
    Colour colour = edge.colour;
    Lay(sliver, part, 0, 0, 1, &colour, edge.share);
  }

  void PaintSheet(const Layer& layer, const Surface& picture, Box part) {
    Surface alpha = picture.Alpha();
    if (layer.shadow.dark > 0) {  // one that is cast, and one where the sheet touches what lies beneath
      PaintShadow(layer, alpha, part, 1, layer.shadow.soft);
      PaintShadow(layer, alpha, part, 0.3, std::max(0.8, layer.shadow.soft * 0.22));
    }
    Lay(picture, part, 0, 0, 1, nullptr, 1);
    PaintEdge(layer.rim, layer.scale, alpha, part);
    PaintEdge(layer.edge, layer.scale, alpha, part);
  }

  void PaintSoft(const Layer& layer, const Surface& picture, Box part) {
    if (layer.shines) cairo_set_operator(pen_, CAIRO_OPERATOR_SCREEN);
    int shrink = 1;
    double blur = layer.blur * layer.scale * scale_;
    Lay(blur > 0.3 ? picture.Blurred(blur, shrink) : picture, part, 0, 0, shrink, nullptr, layer.share);
    cairo_set_operator(pen_, CAIRO_OPERATOR_OVER);
  }

  void Close(const Layer& layer, size_t index) {
    Box part = piles_.back();
    piles_.pop_back();
    if (!part.Empty()) {
      Surface shape = Draw(index, part);
      cairo_set_operator(pen_, layer.kind == Layer::Inside ? CAIRO_OPERATOR_DEST_IN : CAIRO_OPERATOR_DEST_OUT);
      Lay(shape, part, 0, 0, 1, nullptr, 1);
      cairo_set_operator(pen_, CAIRO_OPERATOR_OVER);
    }
    cairo_pop_group_to_source(pen_);
    cairo_paint(pen_);
    cairo_restore(pen_);
  }

  const Document& document_;
  double scale_;
  Pen pen_;
  Box box_;
  std::vector<Box> piles_;  // those that are open
};

// The layer that closes the pile which another one opens.
size_t Closing(const std::vector<Layer>& layers, size_t open) {
  size_t at = open, depth = 0;
  do {
    if (layers[at].kind == Layer::Open) ++depth;
    if (layers[at].kind == Layer::Inside || layers[at].kind == Layer::Outside) --depth;
    ++at;
  } while (depth > 0);
  return at - 1;
}

}  // namespace

Pile DrawLayers(const Script& script, const Group& group) {
  double sides = script.width * script.beyond[0], ends = script.height * script.beyond[1];
  Box all{-sides, -ends, script.width + sides, script.height + ends}, box;
  Document document(all, group);
  std::vector<Box> extents;
  for (size_t i = 0; i < group.layers.size(); ++i) {
    extents.push_back(document.Extent(i));
    if (!extents[i].Empty()) box = Whole(box, Common(Grown(extents[i], Reach(group.layers[i])), all));
  }
  if (box.Empty()) throw std::runtime_error("group " + group.name + " is empty");
  Surface surface(int(std::ceil((box.right - box.left) * group.scale)),
                  int(std::ceil((box.bottom - box.top) * group.scale)));
  Painter painter(document, group.scale, surface, box);
  for (size_t i = 0; i < group.layers.size(); ++i)
    if (group.layers[i].kind != Layer::Open) painter.Paint(group.layers[i], i, extents[i]);
    else if (size_t end = Closing(group.layers, i); group.layers[end].kind == Layer::Inside)
      painter.Open(Grown(extents[end], 1));
    else painter.Open(box);
  cairo_surface_flush(surface.Get());
  return {surface, box};
}
