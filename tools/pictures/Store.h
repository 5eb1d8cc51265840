#pragma once
#include <filesystem>
#include <string>

#include "../Shelf.h"

// Finished drawings, kept for all checkouts of this machine by what they were made from.
class Store {
 public:
  Store();
  // The folder with the atlas of a drawing; draws it first if nobody has yet. `drew` tells.
  std::filesystem::path Get(const std::string& content, const std::string& file, bool& drew) const;
  // Throws away what nobody has asked for in a month.
  void Tidy() const;

 private:
  std::filesystem::path Draw(const std::string& content, const std::string& file, bool& drew) const;
  Shelf shelf_;
};
