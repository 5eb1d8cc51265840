#pragma once
#include <filesystem>
#include <string>

#include "../Shelf.h"
#include "Drawing.h"

// Finished drawings, kept for all checkouts of this machine by what they were made from.
class Store {
 public:
  // With `hurry`, all cores work on each drawing, for somebody who waits for this one.
  explicit Store(bool hurry = false);
  // The folder with the atlas of a drawing; nothing when nobody has drawn it yet, or it lies there damaged.
  std::filesystem::path Find(const std::string& content, const std::string& file) const;
  // The same, but what is missing is drawn.
  std::filesystem::path Get(const std::string& content, const std::string& file) const;
  // Throws away what was not used for long when all of it takes too much room.
  void Tidy() const;

 private:
  std::filesystem::path NoteOf(const std::string& content, const std::string& file) const;
  void Draw(const std::filesystem::path& folder, const Script& script) const;

  Shelf shelf_;
  mutable Sources sources_;
  bool hurry_;
};
