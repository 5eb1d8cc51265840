#include "engine/canvas/Image.h"

#include "engine/graphics/Painter.h"
#include "engine/graphics/Texture.h"
#include "engine/objects/Blueprint.h"

namespace engine {
namespace {

const Known<Image> known("Image");

// image = "menus/book#page" gives an object a picture on its canvas, and its size unless `rect` has one.
const Blueprint::Keyword image("image", [](Object& object, const Data& value, const Data&, Reading& reading) {
  ReadValue(value, object.Add<Image>()->picture, reading);
});

void DrawPart(Painter& painter, const Image& image, const Mat4& place, Rect part, Rect uv, Color tint) {
  const Rect whole = image.picture ? image.picture.Uv() : Rect{0, 0, 1, 1};
  auto corner = [&](float x, float y) {
    return Vertex{place.Point({part.x + part.width * x, part.y + part.height * y}), {uv.x + uv.width * x, uv.y + uv.height * (1 - y)}, tint, whole};
  };
  painter.Quad(image.picture.Page(), image.material.get(), {corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)});
}

}  // namespace

void Image::OnCreated() {
  if (picture && !object->Get<Layout>()) SetNativeSize();
}

void Image::SetNativeSize() {
  auto layout = object->Get<Layout>();
  if (!layout) layout = object->Add<Layout>();
  layout->size = picture.Size();
}

Material& Image::OwnMaterial() {
  if (!ownsMaterial_) material = material ? material->Copy() : std::make_shared<Material>();
  ownsMaterial_ = true;
  return *material;
}

void Image::Draw(Painter& painter, const Box& box, float alpha) const {
  Color tint = color.WithAlpha(color.a * alpha);
  if (tint.a <= 0 || fill_ <= 0) return;
  Rect border = picture.Border();
  if (border.x + border.y + border.width + border.height > 0) return DrawNine(painter, box, tint);
  Rect part = box.area, uv = picture ? picture.Uv() : Rect{0, 0, 1, 1};
  if (keepsShape && picture) {
    Vec2 size = picture.Size();
    float scale = std::min(part.width / size.x, part.height / size.y);
    part = {part.Centre().x - size.x * scale / 2, part.Centre().y - size.y * scale / 2, size.x * scale, size.y * scale};
  }
  if (fillsUp) uv.y += uv.height * (1 - fill_), uv.height *= fill_, part.height *= fill_;
  else uv.width *= fill_, part.width *= fill_;
  DrawPart(painter, *this, box.place, part, uv, tint);
}

void Image::DrawNine(Painter& painter, const Box& box, Color tint) const {
  Rect uv = picture.Uv(), border = picture.Border(), area = box.area;
  area.width *= fill_;
  Vec2 size = picture.Size();
  // Left, bottom, right, top; borders shrink together when the whole is smaller than they are.
  float squeeze = std::min({1.f, area.width / std::max(border.x + border.width, 1.f), area.height / std::max(border.y + border.height, 1.f)});
  float xs[] = {0, border.x * squeeze, area.width - border.width * squeeze, area.width};
  float ys[] = {0, border.y * squeeze, area.height - border.height * squeeze, area.height};
  float us[] = {0, border.x / size.x, 1 - border.width / size.x, 1}, vs[] = {0, border.y / size.y, 1 - border.height / size.y, 1};
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) {
      Rect part{area.x + xs[column], area.y + ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]};
      Rect on{uv.x + uv.width * us[column], uv.y + uv.height * (1 - vs[row + 1]), uv.width * (us[column + 1] - us[column]), uv.height * (vs[row + 1] - vs[row])};
      if (part.width > 0 && part.height > 0) DrawPart(painter, *this, box.place, part, on, tint);
    }
}

}  // namespace engine
