#include "engine/graphics/Camera.h"

#include "engine/graphics/Batch.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/World.h"

namespace engine {

namespace {
const Known<Camera> known("Camera");
struct CameraList { std::vector<Camera*> all; };
}  // namespace

Camera::Camera() { Use<CameraList>().all.push_back(this); }
Camera::~Camera() {
  if (Services::Running()) std::erase(Use<CameraList>().all, this);
}
const std::vector<Camera*>& Camera::All() { return Use<CameraList>().all; }

Ref<Camera> Camera::Main() {
  for (auto& object : FindByTag("MainCamera"))
    if (Ref<Camera> camera = object->Get<Camera>()) return camera;
  return nullptr;
}

std::vector<SortingLayer> Camera::LayerNames() const {
  std::vector<SortingLayer> layers;
  for (auto& name : Names(SortingLayer{}))
    if (sortingLayers >> name.value & 1) layers.push_back(SortingLayer(name.value));
  return layers;
}

void Camera::SetLayerNames(std::vector<SortingLayer> layers) {
  sortingLayers = 0;
  for (auto layer : layers) sortingLayers |= 1u << int(layer);
}

Rect Camera::Pixels() const {
  Vec2 window = Graphics::Size();
  return {viewport.x * window.x, viewport.y * window.y, viewport.width * window.x, viewport.height * window.y};
}

Mat4 Camera::View() const {
  Rect pixels = Pixels();
  // The near plane is close because hits show right before the camera, the far one distant because debris flies far.
  return Mat4::Perspective(fieldOfView, pixels.width / pixels.height, 0.05f, 2000) *
         object->transform.World().Inverse();
}

Vec3 Camera::Ahead() const {
  Vec3 way = object->transform.World().Direction({0, 0, 1});
  return std::fabs(way.x) > std::fabs(way.z) ? Vec3{way.x < 0 ? -1.f : 1.f, 0, 0} : Vec3{0, 0, way.z < 0 ? -1.f : 1.f};
}

Vec2 Camera::WorldToScreen(Vec3 world) const {
  Vec3 seen = object->transform.ToLocal(world);
  Rect pixels = Pixels();
  float f = pixels.height / 2 / std::tan(fieldOfView * kDegrees / 2), z = std::max(seen.z, 0.0001f);
  return Vec2{seen.x * f / z, seen.y * f / z} + pixels.Centre();
}

Vec3 Camera::ScreenToWorld(Vec2 screen, float z) const {
  Rect pixels = Pixels();
  float f = pixels.height / 2 / std::tan(fieldOfView * kDegrees / 2);
  Vec2 away = (screen - pixels.Centre()) / f;
  Vec3 eye = object->transform.Position(), ray = object->transform.World().Direction({away.x, away.y, 1});
  if (std::fabs(ray.z) < 1e-6f) return eye;
  return eye + ray * ((z - eye.z) / ray.z);
}

void Camera::Draw(Batch& batch, std::span<Drawable* const> sorted) const {
  batch.Begin(View());
  for (Drawable* drawable : sorted)
    if (Sees(*drawable)) drawable->Draw(batch);
  batch.End();
}

}  // namespace engine
