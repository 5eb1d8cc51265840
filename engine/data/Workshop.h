#pragma once
#include <filesystem>
#include <mutex>
#include <set>
#include <string>
#include <vector>

namespace engine {

// Draws what the build hasn't come to yet: the game begins as soon as the pictures of its first minutes are there.
// Whoever enters a place early waits for its pictures behind the black screen.
class Workshop {
 public:
  // The program that draws, the content that it draws from, and the folder where it lays the pictures. Without this
  // call the game takes only what is there.
  static void Open(const std::filesystem::path& tool, const std::filesystem::path& content,
                   const std::filesystem::path& output);
  // Whether a drawing isn't there but can be made.
  static bool Misses(const std::string& drawing);
  // Makes these and waits for them; safe on any thread. One that can't be drawn is not tried again.
  static void Draw(const std::vector<std::string>& drawings);
  // Draws one anew of which a file is gone or damaged, and waits for it; safe on any thread.
  static void Renew(const std::string& drawing, const std::filesystem::path& damaged);

 private:
  std::filesystem::path tool_, content_, output_;
  std::mutex mutex_;
  std::set<std::string> tried_;
};

}  // namespace engine
