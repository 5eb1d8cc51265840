#include "engine/graphics/Picture.h"

#include "engine/core/Services.h"
#include "engine/graphics/Drawings.h"

namespace engine {

Picture Picture::Find(const std::string& name) {
  Picture picture;
  std::string file = Drawing::NameIn(name);
  if (!Drawings::Exists(file)) return picture;
  auto drawing = Use<Drawings>().Get(file);
  int index = drawing ? drawing->Find(file.size() < name.size() ? name.substr(file.size() + 1) : "") : -1;
  if (index < 0) return picture;
  picture.drawing_ = drawing, picture.index_ = index, picture.name_ = name;
  return picture;
}

static const Drawing::Group& GroupOf(const std::shared_ptr<const Drawing>& drawing, int index) {
  static const Drawing::Group kEmpty;
  return drawing ? drawing->groups[size_t(index)] : kEmpty;
}

const Texture& Picture::Page() const {
  if (!drawing_) return Texture::White();
  size_t number = size_t(GroupOf(drawing_, index_).page);
  auto& page = drawing_->pages[number];
  return page ? *page : Use<Drawings>().PageNow(*drawing_, number);
}

bool Picture::IsThere() const {
  size_t page = size_t(GroupOf(drawing_, index_).page);
  if (!drawing_ || drawing_->pages[page]) return true;
  Use<Drawings>().Fetch(drawing_, page);
  return false;
}

Rect Picture::Uv() const { return GroupOf(drawing_, index_).uv; }
Vec2 Picture::Size() const { return {GroupOf(drawing_, index_).place.width, GroupOf(drawing_, index_).place.height}; }
Vec2 Picture::Place() const { return GroupOf(drawing_, index_).place.Centre(); }
float Picture::Depth() const { return GroupOf(drawing_, index_).depth; }
bool Picture::IsLight() const { return GroupOf(drawing_, index_).light; }
bool Picture::Solid() const { return GroupOf(drawing_, index_).solid; }
const std::vector<std::vector<Vec2>>& Picture::Outline() const { return GroupOf(drawing_, index_).outline; }
const std::vector<Rect>& Picture::Patches() const { return GroupOf(drawing_, index_).patches; }
const std::vector<Rect>& Picture::Middles() const { return GroupOf(drawing_, index_).middles; }
Rect Picture::Border() const { return GroupOf(drawing_, index_).border; }
float Picture::Unit() const { return drawing_ ? drawing_->Unit(Depth()) : 0.01f; }

Vec2 Picture::Joint() const {
  auto& group = GroupOf(drawing_, index_);
  if (!group.hasJoint) return {};
  Vec2 fromCentre = group.joint - group.place.Centre();
  return {fromCentre.x, -fromCentre.y};
}

Vec3 Picture::WorldPlace() const {
  if (!drawing_) return {};
  Vec2 at = Place() - drawing_->frame / 2;
  return {at.x * Unit(), -at.y * Unit(), Depth()};
}

void Convert<Picture>::Read(const Data& data, Picture& value, Reading& reading) {
  value = Picture::Find(data.Text());
  if (!value && !(data.IsText() && data.Text().empty())) reading.Problem("finds no picture \"" + data.Text() + "\"");
}

}  // namespace engine
