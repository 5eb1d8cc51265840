/*
 * Shows a picture in the box of its object: whole, partly filled, in its own shape or with borders
 * of steady size. The keywords of the blueprint add images to objects: `image` one picture,
 * `drawn` one that also takes its size and place from the drawing, or all groups of a drawing as
 * children. Placing and sorting wait in `reading.Later`. `Draw` works out the part of the box and
 * of the page, and `DrawPart` turns both into one quad.
 */
#include "engine/canvas/Image.h"

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/Painter.h"
#include "engine/graphics/Texture.h"
#include "engine/objects/Blueprint.h"

namespace engine {
namespace {

const Known<Image> known("Image");

constexpr float kMeasure = 1.5f;  // canvas pixels in one of a drawing's, which are those of a 1280 x 720 screen
// A picture of 200 x 100 becomes 300 x 150 on the canvas.
Vec2 NativeSize(const Picture& picture) { return picture.Size() * kMeasure; }
Vec2 DrawnCentre(const Picture& picture) { return Vec2(picture.WorldPlace()) * (kMeasure / picture.Unit()); }

void AddPicture(Object& object, const Data& value, const Data&, Reading& reading) {
  ReadValue(value, object.Add<Image>()->picture, reading);
}

// The nearest parent that stands where it was drawn too, or the whole canvas.
Ref<Image> DrawnAbove(const Object& object, const std::string& drawing) {
  for (Ref<Object> at = object.Parent(); at; at = at->Parent())
    if (Ref<Image> image = at->Get<Image>(); image && image->picture.Name().starts_with(drawing)) return image;
  return nullptr;
}

void StandAsDrawn(Object& object, const Picture& picture, bool keepsPlace) {
  auto layout = object.Get<Layout>();
  if (!layout) layout = object.Add<Layout>();
  if (layout->Stretches()) return;
  if (Same(layout->size, Vec2{})) layout->size = NativeSize(picture);
  if (keepsPlace) return;
  // Keeps the name up to and with the `#`: "menu#ok" gives "menu#", which doesn't match pictures
  // of "menu2".
  Ref<Image> above = DrawnAbove(object, picture.Name().substr(0, picture.Name().find('#') + 1));
  Vec2 outer = above ? NativeSize(above->picture) : Vec2{1920, 1080}, centre = DrawnCentre(picture);
  if (above) centre = centre - DrawnCentre(above->picture);
  // A drawing is measured from its middle, a layout from its anchor to its pivot.
  auto fromMiddle = [](Vec2 size, Vec2 share) { return Vec2{size.x * (share.x - 0.5f), size.y * (share.y - 0.5f)}; };
  // With a centre of (100, 50), a middle pivot and an anchor at the lower left of 1920 x 1080,
  // this is 100 + 960 and 50 + 540.
  layout->position = centre + fromMiddle(layout->size, layout->pivot) - fromMiddle(outer, layout->anchorMin);
}

bool Names(const Data& children, const std::string& picture) {
  // Looks through all depths, so a picture placed deeper down isn't added a second time.
  for (auto& child : children.Items())
    if (child["drawn"].Text() == picture || Names(child["children"], picture)) return true;
  return false;
}

// All pictures of a drawing, in its order, but for those that children show themselves.
void AddDrawing(Object& object, const std::string& name, const Data& whole, Reading& reading) {
  auto drawing = Use<Drawings>().Get(name);
  if (!drawing) return reading.Problem("finds no drawing \"" + name + "\"");
  for (auto& group : drawing->groups) {
    std::string picture = name + "#" + group.name;
    if (!Names(whole["children"], picture))
      Blueprint::Add(Data::Table().Set("name", group.name).Set("drawn", picture), &object, reading);
  }
  reading.Later([&object](Reading&) {
    std::vector<std::pair<int, Object*>> order;
    // Collected first, as moving a child changes the list that is being walked.
    for (Object* child : object.Children())
      if (auto image = child->Get<Image>()) order.push_back({image->picture.Index(), child});
    std::stable_sort(order.begin(), order.end(), [](auto& a, auto& b) { return a.first < b.first; });
    for (size_t i = 0; i < order.size(); ++i) order[i].second->SetSiblingIndex(int(i));
  });
}

void AddDrawn(Object& object, const Data& value, const Data& whole, Reading& reading) {
  if (value.Text().find('#') == std::string::npos) return AddDrawing(object, value.Text(), whole, reading);
  AddPicture(object, value, whole, reading);
  // Read now as a plain bool, so the later step doesn't hold on to `whole`.
  bool keepsPlace = bool(whole["rect"]["position"]);
  reading.Later([&object, keepsPlace](Reading&) {
    if (auto image = object.Get<Image>(); image->picture) StandAsDrawn(object, image->picture, keepsPlace);
  });
}

const Blueprint::Keyword image("image", AddPicture);
const Blueprint::Keyword drawn("drawn", AddDrawn);

// The part of a box that begins at a share of it, and is so large a share.
Rect PartOf(const Rect& box, const Rect& share) {
  return {box.x + box.width * share.x, box.y + box.height * share.y, box.width * share.width,
          box.height * share.height};
}

void DrawPart(Painter& painter, const Picture& picture, const Material* material, const Mat4& place, Rect part, Rect uv,
              Color color) {
  const Rect whole = picture ? picture.Uv() : Rect{0, 0, 1, 1};
  auto corner = [&](float x, float y) {
    Vec2 at{part.x + part.width * x, part.y + part.height * y};
    // Boxes count from below and pages from the top, so the lower corners take the far end of
    // `uv`.
    Vec2 on{uv.x + uv.width * x, uv.y + uv.height * (1 - y)};
    return Vertex{place.Point(at), on, color, whole};
  };
  if (!material && picture.IsLight()) material = &LightMaterial();
  painter.Quad(picture.Page(), material, {corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)});
}

}  // namespace

void Image::OnCreated() {
  auto layout = object->Get<Layout>();
  if (picture && (!layout || (!layout->Stretches() && Same(layout->size, Vec2{})))) SetNativeSize();
}

void Image::SetNativeSize() {
  auto layout = object->Get<Layout>();
  if (!layout) layout = object->Add<Layout>();
  if (picture) layout->size = NativeSize(picture);
}

Material& Image::OwnMaterial() {
  // The first call copies, so other holders of the shared material don't see the changes; later
  // calls return the same one.
  if (!ownsMaterial_) material = material ? material->Copy() : std::make_shared<Material>();
  ownsMaterial_ = true;
  return *material;
}

bool Image::Hides(float alpha) const {
  Rect border = picture.Border();
  // A picture without borders at its sides isn't counted as a sheet, so it hides nothing however
  // solid it looks.
  bool isSheet = !picture || border.x + border.width > 0;
  return isSheet && !material && color.a * tint.a * alpha > 0.9f && fill_ >= 1;
}

void Image::Draw(Painter& painter, const Box& box, float alpha) const {
  Color seen = color * tint;
  seen.a *= alpha;
  if (seen.a <= 0 || fill_ <= 0 || !IsThere()) return;
  const Picture& shown = dress ? dress : picture;
  Rect border = shown.Border();
  if (border.x + border.y + border.width + border.height > 0) return DrawNine(painter, box, seen);
  Rect part = box.area, uv = shown ? shown.Uv() : Rect{0, 0, 1, 1};
  if (keepsShape && shown) {
    Vec2 size = shown.Size();
    // The smaller scale makes all of it fit: 100 x 50 in 300 x 300 becomes 300 x 150, centred.
    float scale = std::min(part.width / size.x, part.height / size.y);
    part = {part.Centre().x - size.x * scale / 2, part.Centre().y - size.y * scale / 2, size.x * scale, size.y * scale};
  }
  // Filled from below: at 0.25 the lowest quarter shows, and since pages count from the top `uv`
  // skips the upper 0.75.
  if (fillsUp) uv.y += uv.height * (1 - fill_), uv.height *= fill_, part.height *= fill_;
  else uv.width *= fill_, part.width *= fill_;
  // Patches describe the whole picture, so a partly filled one is drawn as a single quad.
  if (fill_ < 1 || material || shown.Patches().empty())
    return DrawPart(painter, shown, material.get(), box.place, part, uv, seen);
  // Frames are large and mostly hole.
  for (const Rect& patch : shown.Patches()) {
    // A patch at 0.1 from the top and 0.2 high begins at 0.7 from below.
    Rect upright{patch.x, 1 - patch.y - patch.height, patch.width, patch.height};  // pages count from the top
    DrawPart(painter, shown, nullptr, box.place, PartOf(part, upright), PartOf(uv, patch), seen);
  }
}

// Borders keep the size that they have in the drawing, and shrink together when the whole is smaller than they are.
void Image::DrawNine(Painter& painter, const Box& box, Color seen) const {
  const Picture& shown = dress ? dress : picture;
  Rect uv = shown.Uv(), border = shown.Border(), area = box.area;
  area.width *= fill_;
  Vec2 size = shown.Size();
  float fitsAcross = area.width / std::max(border.x + border.width, 1.f);
  float fitsUp = area.height / std::max(border.y + border.height, 1.f);
  // Borders of 20 and 20 in a width of 30 get 0.75, so each is 15 and the middle column is empty.
  float squeeze = std::min({kMeasure, fitsAcross, fitsUp});
  float xs[] = {0, border.x * squeeze, area.width - border.width * squeeze, area.width};
  float ys[] = {0, border.y * squeeze, area.height - border.height * squeeze, area.height};
  float us[] = {0, border.x / size.x, 1 - border.width / size.x, 1};
  float vs[] = {0, border.y / size.y, 1 - border.height / size.y, 1};
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) {
      Rect part{area.x + xs[column], area.y + ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]};
      // `vs` counts from below and the page from the top, so a row begins at 1 minus its upper
      // edge.
      Rect on = PartOf(uv, {us[column], 1 - vs[row + 1], us[column + 1] - us[column], vs[row + 1] - vs[row]});
      if (part.width > 0 && part.height > 0) DrawPart(painter, shown, material.get(), box.place, part, on, seen);
    }
}

}  // namespace engine
