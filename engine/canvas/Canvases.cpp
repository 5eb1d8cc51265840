/*
 * Turns the trees of canvas objects into one list in drawing order, and draws, touches and reads
 * from it. `Arrange` walks from each outermost canvas down, handing a copy of the view to every
 * child, then sorts what it found by order. `Draw` takes this list forwards, while `Touch` and
 * `FindReadable` take it backwards to meet the front first. Each call of `Arrange` builds `shown_`
 * and `sorted_` anew, so pointers from an earlier call are no longer good.
 */
#include "engine/canvas/Canvases.h"

#include <algorithm>

#include "engine/canvas/CanvasPainter.h"
#include "engine/canvas/ComesAndGoes.h"
#include "engine/graphics/Drawable.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"
#include "engine/objects/World.h"
#include "engine/scenes/Scenes.h"
#include "engine/text/Fonts.h"

namespace engine {
namespace {

Box Window() {
  float scale = Canvases::Scale();
  Rect area = Canvases::Area();
  return {Mat4::Place({area.x, 0, 0}, {}, {scale, scale, 1}), {0, 0, area.width / scale, area.height / scale}};
}

Ref<Component> HandlerOn(const Object& object) {
  for (auto& component : object.Components())
    if (component->IsRunning() && dynamic_cast<PointerHandler*>(component.get())) return component.get();
  return nullptr;
}

}  // namespace

// Wide windows are measured by their height, narrow ones by their width.
float Canvases::Scale() {
  Vec2 window = Graphics::Size();
  // A window of 2400 x 1080 gives 1; one of 1280 x 1024 gives 0.667, and its canvas is then 1920 x
  // 1536.
  return window.x / window.y > 16.f / 9 ? window.y / 1080 : window.x / 1920;
}

Rect Canvases::Area() {
  Vec2 window = Graphics::Size();
  // At 3000 x 1000 this leaves 2000, which begins at 500.
  float width = std::min(window.x, kWidest * window.y);
  return {(window.x - width) / 2, 0, width, window.y};
}

Vec2 Canvases::OnCanvas(Vec2 screen) { return (screen - Vec2{Area().x, 0}) / Scale(); }

// What a component is to a canvas depends on its class alone, and asking the language each time takes long.
Canvases::Kind Canvases::KindOf(Component& component) {
  auto [kind, isNew] = kinds_.try_emplace(&component.GetType());
  if (isNew)
    kind->second = {dynamic_cast<Layout*>(&component) != nullptr, dynamic_cast<CanvasPart*>(&component) != nullptr,
                    dynamic_cast<Element*>(&component) != nullptr, dynamic_cast<Drawable*>(&component) != nullptr};
  return kind->second;
}

void Canvases::Walk(Object& object, CanvasView view) {
  if (!object.IsShown()) return;
  const Layout* layout = nullptr;
  for (auto& component : object.Components())
    if (KindOf(*component).isLayout) layout = static_cast<Layout*>(component.get());
  view.box = view.box.Inner(object, layout);
  // Comes after the layout, since `ClipToBox` and `ComesAndGoes` need the object's own box. A part
  // that returns false drops the object and all below it.
  for (auto& component : object.Components())
    if (KindOf(*component).isPart && !static_cast<CanvasPart*>(component.get())->Frames(view)) return;
  for (auto& component : object.Components()) {
    if (!component->IsRunning()) continue;
    Kind kind = KindOf(*component);
    if (kind.isElement) shown_.push_back({view, &object, static_cast<Element*>(component.get()), nullptr});
    if (!kind.isDrawable) continue;
    auto* drawable = static_cast<Drawable*>(component.get());
    drawable->onCanvas = true;
    shown_.push_back({view, &object, nullptr, drawable});
  }
  for (Object* child : object.Children()) Walk(*child, view);
}

const std::vector<const Canvases::Shown*>& Canvases::Arrange() {
  shown_.clear(), sorted_.clear();
  CanvasView whole;
  whole.box = Window();
  if (Area().x > 0) whole.ClipToBox();
  // A canvas inside another is reached by that one's walk and would otherwise be shown twice.
  for (Canvas* canvas : canvases_)
    if (!canvas->object->Parent() || !canvas->object->Parent()->Get<Canvas>(Where::Above)) Walk(*canvas->object, whole);
  // Pointers are taken once the walk is over, because a growing `shown_` moves its items.
  for (auto& item : shown_) sorted_.push_back(&item);
  // Within one order the address decides; as all lie in one vector, that is the order of the walk,
  // parents before children.
  std::sort(sorted_.begin(), sorted_.end(),
            [](auto* a, auto* b) { return a->order != b->order ? a->order < b->order : a < b; });
  AwaitPictures();
  return sorted_;
}

void Canvases::Connect() {
  Graphics::SetOverlay([this](Painter& painter) { Draw(painter); });
  Input::AddSurface(100, [this](Vec2 screen) { return Touch(screen); });
  // What was read for open canvases has gone with the scene.
  Scenes::Cleared().Subscribe(this, [this] {
    for (Canvas* canvas : canvases_) canvas->AwaitPictures();
  });
}

// A thing of the world stands on a canvas as large as the resting camera would show it at depth 0.
static Mat4 PlaceOf(const CanvasView& view, const Object& object) {
  constexpr float kMetre = 1080 / (1.1547f * 3);
  return view.box.place * Mat4::Place({}, {}, {kMetre, kMetre, kMetre}) * object.transform.World().Inverse();
}

// What opens for the first time in a scene is seen once all its pictures are there.
void Canvases::AwaitPictures() {
  // All are taken as ready first, so that one missing picture below is enough to hold a canvas
  // back, whichever item comes last.
  for (auto* item : sorted_)
    if (item->patient) item->patient->pictures_ = Canvas::Pictures::There;
  for (auto* item : sorted_)
    if (item->patient && item->element && !item->element->IsThere())
      item->patient->pictures_ = Canvas::Pictures::Coming;
}

bool Canvases::IsAwaited(const Canvas* canvas) {
  return canvas && canvas->IsEnabled() && canvas->pictures_ == Canvas::Pictures::Coming;
}

const std::vector<const Canvases::Shown*>& Canvases::ArrangePicture() {
  Arrange();
  std::erase_if(sorted_, [](auto* item) { return IsAwaited(item->patient); });
  ++picture_;
  // Goes through the list without awaited canvases: what waits doesn't begin to come in until it
  // is seen.
  for (size_t i = 0; i < sorted_.size(); ++i)
    if (ComesAndGoes* passing = sorted_[i]->passing) passing->Begin(picture_, {sorted_[i]->order, i});
  return sorted_;
}

// Sorted from front to back, since `DrawLeaving` takes them from the end.
void Canvases::FindLeaving() {
  leaving_.clear();
  for (auto* one : passing_)
    if (one->IsLeaving(picture_)) leaving_.push_back(one);
    else one->Forget();
  std::sort(leaving_.begin(), leaving_.end(), [](auto* a, auto* b) { return a->layer_ > b->layer_; });
}

// Draws what is leaving from canvases of a lower order than `below`, over all that stays on them.
void Canvases::DrawLeaving(CanvasPainter& painter, int below) {
  for (; !leaving_.empty() && leaving_.back()->layer_.first < below; leaving_.pop_back()) leaving_.back()->DrawLast(painter);
}

void Canvases::Draw(Painter& window) {
  auto& painter = Use<CanvasPainter>();
  auto& items = ArrangePicture();
  // Starts again with every element when `Upload` returns false, so drawing begins after a round
  // that it has accepted.
  do {
    for (auto* item : items)
      if (item->element) item->element->Prepare(item->box);
  } while (!Use<Fonts>().Upload());
  // Must follow `ArrangePicture`, which marks what is still open, and precede drawing, since
  // `Forget` empties what `Show` then fills.
  FindLeaving();
  painter.Begin(window);
  const Rect* clip = nullptr;
  for (auto* item : items) {
    if (!leaving_.empty() && leaving_.back()->layer_.first < item->order) {
      DrawLeaving(painter, item->order);
      // `DrawLast` has taken the clip away, so this must be forgotten too, or the next item's clip
      // might not be set.
      clip = nullptr;
    }
    const Rect* wanted = item->clipped ? &item->clip : nullptr;
    // Each `Clip` ends the groups gathered so far, so equal clips aren't set again.
    if (wanted != clip && !(wanted && clip && *wanted == *clip)) painter.Clip(wanted);
    clip = wanted;
    painter.SetPassing(item->passing);
    if (item->element) item->element->Draw(painter, item->box, item->alpha);
    else {
      Mat4 place = PlaceOf(*item, *item->object);
      painter.SetPlace(&place);
      item->drawable->Draw(painter);
      painter.SetPlace(nullptr);
    }
    painter.SetPassing(nullptr);
  }
  DrawLeaving(painter, INT_MAX);
  painter.Clip(nullptr);
}

static bool Reaches(const Canvases::Shown& item, Vec2 screen) {
  return item.element && (!item.clipped || item.clip.Contains(screen)) && item.element->Takes(item.box, screen);
}

Ref<Component> Canvases::Touch(Vec2 screen) {
  auto& items = Arrange();
  for (auto item = items.rbegin(); item != items.rend(); ++item) {
    if (!(*item)->touchable || !Reaches(**item, screen)) continue;
    Ref<Component> handler = HandlerOn(*(*item)->object);
    if (!handler && !(*item)->element->blocks) continue;
    // The waiting canvas itself answers, so the touch doesn't reach what lies behind.
    if (IsAwaited((*item)->patient)) return (*item)->patient->object->Get<Canvas>().Get();
    if (handler) return handler;
    // What blocks without an answer leaves it to the nearest parent that has one, and otherwise
    // takes the touch itself.
    for (Ref<Object> at = (*item)->object->Parent(); at; at = at->Parent())
      if (Ref<Component> handler = HandlerOn(*at)) return handler;
    return (*item)->element;
  }
  return nullptr;
}

// Whether it hides what is behind it, or takes its touches.
static bool IsCover(const Canvases::Shown& item) {
  // Needs an element; both callers ask `Reaches` first, which is false without one.
  if (item.element->Hides(item.alpha) || item.element->blocks) return true;
  return item.touchable && HandlerOn(*item.object);
}

// On the screen, and behind nothing that covers it.
bool Canvases::IsSeen(const Shown& item, Vec2 at) {
  Vec2 window = Graphics::Size();
  bool isInside = Rect{0, 0, window.x, window.y}.Contains(at) && (!item.clipped || item.clip.Contains(at));
  if (item.alpha < 0.05f || IsAwaited(item.patient) || !isInside) return false;
  // Finds the item by its address, so it must come from the present list and not be a copy.
  for (auto above = std::find(sorted_.begin(), sorted_.end(), &item) + 1; above != sorted_.end(); ++above) {
    const Shown& other = **above;
    // A button's label doesn't hide the button, nor the button its label.
    bool isOfSameThing = other.object->IsSameOrBelow(item.object) || item.object->IsSameOrBelow(other.object);
    if (!isOfSameThing && Reaches(other, at) && IsCover(other)) return false;
  }
  return true;
}

std::optional<Canvases::Shown> Canvases::FindReadable(const std::string& wanted) {
  auto& items = Arrange();
  // Texts are tried on the whole list before names, so a text further back wins over a name in
  // front.
  for (bool byText : {true, false})
    for (auto item = items.rbegin(); item != items.rend(); ++item) {
      const Shown& shown = **item;
      if (!shown.element || (byText ? shown.element->ReadableText() : shown.object->Name()) != wanted) continue;
      if (IsSeen(shown, shown.box.Centre())) return shown;
    }
  return {};
}

bool Canvases::Covers(Vec2 screen) {
  for (auto* item : Arrange())
    if (Reaches(*item, screen) && IsCover(*item)) return true;
  return false;
}

// Climbs to the top first and applies the layouts on the way back down, starting with the
// outermost canvas; parents above it are left out. When no canvas is found `box` stays as it was.
static bool FindBox(const Object& object, Box& box) {
  Ref<Object> parent = object.Parent();
  bool inside = parent && FindBox(*parent, box);
  if (!inside && !object.Get<Canvas>()) return false;
  box = box.Inner(object, object.Get<Layout>().Get());
  return true;
}

bool Canvases::BoxOf(const Object& object, Box& box) {
  box = Window();
  return FindBox(object, box);
}

}  // namespace engine
