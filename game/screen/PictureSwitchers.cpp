/*
 * Changes what is drawn: numbered pictures on a canvas or in the world, a glow on sprites, and the
 * part of the window a camera fills. The picture switchers share one path: OnFrame notices a new
 * spriteID, SetImageSprite fetches the entry, and the subclass's Show puts it on its component.
 * ScreenRatio sets the viewport anew only when the window's size has changed.
 */
#include "game/screen/PictureSwitchers.h"

#include "engine/canvas/Canvases.h"
#include "engine/graphics/Graphics.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

static const Known<UIImageChanger> knownImage("UIImageChanger");
static const Known<UISpriteChanger> knownSprite("UISpriteChanger");
static const Known<ScreenRatio> knownRatio("ScreenRatio");
static const Known<ResetScrollBar> knownReset("ResetScrollBar");

Picture PictureSwitcher::GetTexture(int id) const {
  return id >= 0 && size_t(id) < changeSpriteList.size() ? changeSpriteList[size_t(id)] : Picture();
}

bool PictureSwitcher::SetImageSprite(int idx) {
  Picture picture = GetTexture(idx);
  if (picture) Show(picture);
  return bool(picture);
}

void PictureSwitcher::OnFrame() {
  if (!isAutoChange || spriteID == oldSpriteID) return;
  // Remembered even when the entry is a gap, so a gap is tried once and the former picture stays.
  oldSpriteID = spriteID;
  SetImageSprite(spriteID);
}

void UIImageChanger::Show(const Picture& picture) {
  auto image = ImageComponent();
  if (!image) return;
  image->picture = picture;
  if (isUseNativeSize) image->SetNativeSize();
}

void UISpriteChanger::Show(const Picture& picture) {
  if (auto sprite = ImageComponent()) sprite->picture = picture;
}

static void Glow(Ref<SpriteRenderer> sr, float ramp, float glow, float blend) {
  if (!sr) return;
  Material& look = sr->OwnMaterial();
  MaterialFloat(look, "_ColorRampBlend", ramp, 1);
  MaterialFloat(look, "_OverlayGlow", glow, 1);
  MaterialFloat(look, "_OverlayBlend", blend, 1);
}

void GetSpriteUVOnAtlas::SetKillerVisionMat(Ref<SpriteRenderer> sr) {
  if (!sr) return;
  for (auto name : {"_ColorRampBlend", "_OverlayGlow", "_OverlayBlend"}) sr->OwnMaterial().SetFloat(name, 0);
  Glow(sr, 1, 10, 0.3f);
}
void GetSpriteUVOnAtlas::SetVisionBack(Ref<SpriteRenderer> sr) { Glow(sr, 0, 0, 0); }

void ScreenRatio::Fit() {
  constexpr float kNarrowest = 16 / 9.f, kWidest = Canvases::kWidest;
  Vec2 size = Graphics::Size();
  if (!mainCamera || Same(size, size_)) return;
  size_ = size;
  float ratio = size.x / size.y;
  // A 4:3 window has 1.333 / 1.778 = 0.75, so the picture takes three quarters of the height and
  // starts at 0.125. The small slack keeps rounding from putting thin bars on a 16:9 window.
  if (ratio < kNarrowest - 1e-4f) SetCameraScaleHeightRect(ratio / kNarrowest);
  else if (ratio > kWidest) SetCameraSacleWidthRect(kWidest / ratio);
  else mainCamera->viewport = {0, 0, 1, 1};
}

}  // namespace game
