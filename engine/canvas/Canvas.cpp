#include "engine/canvas/Canvas.h"

#include <algorithm>

#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"
#include "engine/objects/Blueprint.h"
#include "engine/objects/World.h"
#include "engine/text/Fonts.h"
#include "engine/text/WorldText.h"

namespace engine {
namespace {

const Known<Layout> layout("Layout");
const Known<Canvas> canvas("Canvas");
const Known<CanvasGroup> group("CanvasGroup");
const Known<CanvasMask> mask("CanvasMask");

// rect = { anchor = { 1, 1 }, position = { -40, -40 }, size = { 88, 88 } }, or rect = "fill".
const Blueprint::Keyword rect("rect", [](Object& object, const Data& value, const Data&, Reading& reading) {
  auto made = object.Add<Layout>();
  if (value.Text() == "fill") made->anchorMin = {0, 0}, made->anchorMax = {1, 1}, made->size = {0, 0};
  else TypeOf<Layout>().Read(value, made.Get(), reading);
});

Vec2 Share(Vec2 of, Vec2 share) { return {of.x * share.x, of.y * share.y}; }

Box BoxIn(const Box& parent, const Object& object) {
  auto place = object.Get<Layout>();
  const Transform& t = object.transform;
  if (!place) return {parent.place * Mat4::Place(t.LocalPosition(), t.LocalRotation(), t.LocalScale()), parent.area};
  Vec2 low{parent.area.x, parent.area.y}, whole{parent.area.width, parent.area.height};
  Vec2 from = Share(whole, place->anchorMin), to = Share(whole, place->anchorMax);
  Vec2 size = to - from + place->size;
  Vec2 at = low + from + Share(to - from, place->pivot) + place->position + Vec2(t.LocalPosition());
  return {parent.place * Mat4::Place({at, 0}, t.LocalRotation(), t.LocalScale()),
          {-size.x * place->pivot.x, -size.y * place->pivot.y, size.x, size.y}};
}

Rect ScreenArea(const Box& box) {
  Vec2 low = box.ToScreen({box.area.x, box.area.y}), high = box.ToScreen({box.area.x + box.area.width, box.area.y + box.area.height});
  return {std::min(low.x, high.x), std::min(low.y, high.y), std::fabs(high.x - low.x), std::fabs(high.y - low.y)};
}

Rect Common(const Rect& a, const Rect& b) {
  float x = std::max(a.x, b.x), y = std::max(a.y, b.y);
  return {x, y, std::max(0.f, std::min(a.x + a.width, b.x + b.width) - x), std::max(0.f, std::min(a.y + a.height, b.y + b.height) - y)};
}

}  // namespace

// Wide windows are measured by their height, narrow ones by their width.
float Canvases::Scale() {
  Vec2 window = Graphics::Size();
  return window.x / window.y > 16.f / 9 ? window.y / 1080 : window.x / 1920;
}

void Canvases::Walk(Object& object, Frame frame) {
  if (!object.IsShown()) return;
  frame.box = BoxIn(frame.box, object);
  for (auto& component : object.Components()) {
    if (auto* inner = dynamic_cast<Canvas*>(component.get())) {
      if (!inner->IsEnabled()) return;
      if (inner->ownOrder) frame.order = inner->order;
    } else if (auto* fade = dynamic_cast<CanvasGroup*>(component.get())) {
      frame.alpha *= fade->alpha, frame.touchable &= fade->touchable;
    } else if (dynamic_cast<CanvasMask*>(component.get())) {
      Rect area = ScreenArea(frame.box);
      frame.clip = frame.clipped ? Common(frame.clip, area) : area, frame.clipped = true;
    }
  }
  if (frame.alpha <= 0) return;
  for (auto& component : object.Components())
    if (auto* element = dynamic_cast<Element*>(component.get()); element && element->IsRunning())
      shown_.push_back({element, frame.box, frame.alpha, frame.order, frame.touchable, frame.clip, frame.clipped});
  for (Object* child : object.Children()) Walk(*child, frame);
}

const std::vector<Canvases::Shown>& Canvases::Arrange() {
  shown_.clear();
  float scale = Scale();
  Vec2 window = Graphics::Size();
  Frame whole;
  whole.box = {Mat4::Place({}, {}, {scale, scale, 1}), {0, 0, window.x / scale, window.y / scale}};
  for (auto& top : AllOf<Canvas>())
    if (!top->object->Parent() || !top->object->Parent()->Get<Canvas>(Where::Above)) Walk(*top->object, whole);
  std::stable_sort(shown_.begin(), shown_.end(), [](auto& a, auto& b) { return a.order < b.order; });
  return shown_;
}

void Canvases::Connect() {
  Graphics::BeforeFrame().Subscribe(this, &Canvases::PrepareTexts);
  Graphics::SetOverlay([this](Painter& painter) {
    auto& items = Arrange();
    const Rect* clip = nullptr;
    for (auto& item : items) {
      const Rect* wanted = item.clipped ? &item.clip : nullptr;
      if (wanted || clip) painter.Clip(clip = wanted);
      item.element->Draw(painter, item.box, item.alpha);
    }
    if (clip) painter.Clip(nullptr);
  });
  Input::AddSurface(100, [this](Vec2 screen) { return Touch(screen); });
}

// Letters that are new this frame reach the graphics card before anything is drawn.
void Canvases::PrepareTexts() {
  for (auto& item : Arrange()) item.element->Prepare(item.box);
  for (auto& text : AllOf<WorldText>())
    if (text->IsRunning()) text->Prepare();
  Use<Fonts>().Upload();
}

static Ref<Component> HandlerAbove(const Object& object) {
  for (const Object* at = &object; at; at = at->Parent().Get())
    for (auto& component : at->Components())
      if (component->IsRunning() && dynamic_cast<PointerHandler*>(component.get())) return component.get();
  return nullptr;
}

Ref<Component> Canvases::Touch(Vec2 screen) {
  auto& items = Arrange();
  for (auto item = items.rbegin(); item != items.rend(); ++item) {
    if (!item->touchable || (item->clipped && !item->clip.Contains(screen))) continue;
    bool handles = dynamic_cast<PointerHandler*>(item->element) != nullptr;
    if ((!handles && !item->element->blocks) || !item->element->Takes(item->box, screen)) continue;
    if (handles) return item->element;
    Ref<Component> above = HandlerAbove(*item->element->object);
    return above ? above : item->element;
  }
  return nullptr;
}

std::optional<Canvases::Shown> Canvases::FindReadable(const std::string& wanted) {
  Rect window{0, 0, Graphics::Size().x, Graphics::Size().y};
  for (bool byText : {true, false}) {
    auto items = Arrange();
    for (auto item = items.rbegin(); item != items.rend(); ++item) {
      const Object& object = *item->element->object;
      Vec2 centre = item->box.Centre();
      if ((byText ? item->element->ReadableText() : object.Name()) != wanted || item->alpha < 0.05f) continue;
      if (!window.Contains(centre) || (item->clipped && !item->clip.Contains(centre))) continue;
      // Whatever else takes the touch there hides it from a player.
      Ref<Component> top = Touch(centre);
      if (!top || top->object->IsSameOrBelow(&object) || object.IsSameOrBelow(top->object.Get())) return *item;
    }
  }
  return {};
}

bool Canvases::BoxOf(const Object& object, Box& box) {
  if (!object.IsShown()) return false;
  std::vector<const Object*> way;
  for (const Object* at = &object; at; at = at->Parent().Get()) way.push_back(at);
  float scale = Scale();
  Vec2 window = Graphics::Size();
  box = {Mat4::Place({}, {}, {scale, scale, 1}), {0, 0, window.x / scale, window.y / scale}};
  bool inside = false;
  for (size_t i = way.size(); i-- > 0;) {
    inside |= bool(way[i]->Get<Canvas>());
    if (inside) box = BoxIn(box, *way[i]);
  }
  return inside;
}

}  // namespace engine
