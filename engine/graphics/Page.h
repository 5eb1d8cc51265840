#pragma once
#include <atomic>
#include <map>
#include <memory>

#include "engine/graphics/Texture.h"

namespace engine {

struct Drawing;

// A page of a drawing on its way from the disk to the graphics card.
class Page {
 public:
  explicit Page(size_t number) : number_(number) {}
  // Decodes it and finds out which parts of its pictures have anything on them; safe on any thread.
  void Read(const Drawing& drawing);
  // Brings it to the card; on a thread that may.
  void Upload();
  bool IsRead() const { return isRead_; }
  bool IsUploaded() const { return isUploaded_; }
  // Hands the finished page to its drawing, on the game's own thread. One that somebody couldn't wait for stays.
  void Join(Drawing& drawing);

 private:
  const size_t number_;
  Texture::Pixels whole_;
  std::map<size_t, std::vector<Rect>> patches_, middles_;  // by the pictures' numbers
  std::unique_ptr<Texture> texture_;
  std::atomic<bool> isRead_ = false, isUploaded_ = false;
};

}  // namespace engine
