#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/Scroll.h"
#include "engine/objects/References.h"

namespace game {

// A large sheet over the book: a picture, a text that was too long for its page, or a few words in large letters.
class BookPopup : public engine::Component {
 public:
  void ShowText(const std::string& text);
  void ShowPicture(const engine::Picture& picture);
  void Close();
  // For keys: moves a long text up or down.
  void Scroll(int by) { scroll->SetPlace(engine::Clamp01(scroll->Place() - 0.25f * float(by))); }
  bool IsOpen() const { return panel->IsActive(); }

  template <class V> static void Describe(V& v) {
    FIELDS(panel, words, fewWords, scroll, image);
    OPERATIONS(Close);
  }

 private:
  void Open(engine::Ref<engine::Object> part);

  engine::Ref<engine::Object> panel;
  engine::Ref<engine::Label> words, fewWords;
  engine::Ref<engine::ScrollArea> scroll;
  engine::Ref<engine::Image> image;
};

// The looking glass of a page: it leaps up when it is used, and rests again later or when the sheet is put away.
class Magnifier : public engine::Component {
 public:
  void OnCreated() override;
  void OnDisabled() override { Rest(0); }
  void Rest(double time);
  template <class V> static void Describe(V&) {}

 private:
  void Leap();
  engine::Vec3 size_;
};

}  // namespace game
