#pragma once
#include <filesystem>
#include <unordered_map>

#include "engine/audio/SoundEvent.h"

namespace engine {

// All sounds of the content, by path, read from the tables `*.events.lua` when the first is asked for.
class SoundEvents {
 public:
  SoundEvents();

  struct Entry : SoundEvent {
    std::vector<std::filesystem::path> paths;  // of the files, else of the layers
    size_t turn = 0;                           // counts the starts
    long heardIn = -1;                         // the frame of the last one-shot
    // The next of the files, and how many half tones higher it sounds than written.
    const std::filesystem::path* NextFile();
    float NextPitch() const;
    // Whether there is something to hear. Late sounds come while the game runs.
    bool IsReady();
  };
  // An unknown or empty path is a silence without an end.
  Entry& operator[](const std::string& path);
  bool Has(const std::string& path) const { return entries_.count(path); }

 private:
  std::unordered_map<std::string, Entry> entries_;
  Entry silence_;
};

}  // namespace engine
