#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Slider.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"

namespace game {

// Shows one of a list of pictures by its number. Writing `spriteID` changes it with the next frame.
class PictureSwitcher : public engine::Component {
 public:
  bool isAutoChange = true;
  int spriteID = 0;
  std::vector<engine::Picture> changeSpriteList;  // may have gaps

  // Shows an entry and leaves the number; false when there is none.
  bool SetImageSprite(int idx);
  void SetImageSpriteImmediate(int idx) {
    if (SetImageSprite(idx)) spriteID = idx;
  }
  // The entry; an empty picture when there is none.
  engine::Picture GetTexture(int id) const;

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(isAutoChange, spriteID, changeSpriteList);
    OPERATIONS(SetImageSpriteImmediate);
  }

 protected:
  virtual void Show(const engine::Picture& picture) = 0;

 private:
  int oldSpriteID = -1;
};

// On a canvas.
class UIImageChanger : public PictureSwitcher {
 public:
  bool isUseNativeSize = false;
  engine::Ref<engine::Image> ImageComponent() const { return object->Get<engine::Image>(); }
  template <class V> static void Describe(V& v) {
    PictureSwitcher::Describe(v);
    FIELDS(isUseNativeSize);
  }

 protected:
  void Show(const engine::Picture& picture) override;
};

// In the world.
class UISpriteChanger : public PictureSwitcher {
 public:
  engine::Ref<engine::SpriteRenderer> ImageComponent() const { return object->Get<engine::SpriteRenderer>(); }

 protected:
  void Show(const engine::Picture& picture) override;
};

// The blue glow in which killer vision shows a sprite, and the way back.
struct GetSpriteUVOnAtlas {
  static void SetKillerVisionMat(engine::Ref<engine::SpriteRenderer> sr);
  static void SetVisionBack(engine::Ref<engine::SpriteRenderer> sr);
};

// Keeps a camera's picture between 16:9 and 2:1, so that nobody looks past the scenery: dark bars fill the rest.
class ScreenRatio : public engine::Component {
 public:
  void SetCameraScaleHeightRect(float scaleheight) {
    mainCamera->viewport = {0, (1 - scaleheight) / 2, 1, scaleheight};
  }
  void SetCameraSacleWidthRect(float scalewidth) { mainCamera->viewport = {(1 - scalewidth) / 2, 0, scalewidth, 1}; }
  void OnCreated() override {
    mainCamera = object->Get<engine::Camera>();
    Fit();
  }
  void OnFrame() override { Fit(); }  // windows are pulled into other shapes
  template <class V> static void Describe(V&) {}

 private:
  void Fit();
  engine::Ref<engine::Camera> mainCamera;
  engine::Vec2 size_;
};

// Scrolls a list back to its top.
class ResetScrollBar : public engine::Component {
 public:
  engine::Ref<engine::Scrollbar> scrollbar;
  void ResetScrollbar() { scrollbar->SetValue(1); }
  template <class V> static void Describe(V& v) {
    FIELDS(scrollbar);
    OPERATIONS(ResetScrollbar);
  }
};

}  // namespace game
