#include "engine/data/Workshop.h"

#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {
namespace fs = std::filesystem;
namespace {

void RunAndWait(std::vector<std::string> words) {
  std::vector<char*> arguments;
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);
  pid_t child = 0;
  if (posix_spawn(&child, arguments[0], nullptr, nullptr, arguments.data(), environ) == 0) waitpid(child, nullptr, 0);
}

}  // namespace

void Workshop::Open(const fs::path& tool, const fs::path& content, const fs::path& output) {
  auto& self = Use<Workshop>();
  std::error_code none;
  if (!fs::exists(tool, none)) return;
  self.tool_ = tool;
  self.content_ = content;
  self.output_ = output;
}

bool Workshop::Misses(const std::string& drawing) {
  auto& self = Use<Workshop>();
  if (self.tool_.empty() || !Files::Find(drawing + ".atlas.lua").empty() ||
      Files::Find(drawing + ".drawing.lua").empty())
    return false;
  std::lock_guard lock(self.mutex_);
  return !self.tried_.contains(drawing);
}

void Workshop::Draw(const std::vector<std::string>& drawings) {
  auto& self = Use<Workshop>();
  std::vector<std::string> words = {self.tool_.string(), "--now", self.content_.string(), self.output_.string()};
  words.insert(words.end(), drawings.begin(), drawings.end());
  RunAndWait(words);
  std::error_code none;
  for (auto& drawing : drawings) {
    fs::path made = self.output_ / drawing;
    for (auto& entry : fs::directory_iterator(made.parent_path(), none))
      if (std::string file = entry.path().filename().string(); file.starts_with(made.filename().string() + "."))
        Files::Add((fs::path(drawing).parent_path() / file).generic_string(), entry.path());
    if (Files::Find(drawing + ".atlas.lua").empty())  // the log belongs to the game's own thread
      Background::Run([] {}, [drawing] { Log::Info("There is no picture of ", drawing); });
    std::lock_guard lock(self.mutex_);
    self.tried_.insert(drawing);
  }
}

// The output holds links to what the tool keeps. Where a kept file is missing, the tool draws again.
void Workshop::Renew(const std::string& drawing, const fs::path& damaged) {
  bool wasDrawn = !Files::Find(drawing + ".atlas.lua").empty();
  if (Use<Workshop>().tool_.empty() || !wasDrawn) return;
  std::error_code none;
  fs::remove(fs::canonical(damaged, none), none);
  Draw({drawing});
}

}  // namespace engine
