#include "engine/app/Application.h"

#include <SDL.h>
#include <unistd.h>

#include <cstdlib>
#include <ctime>

#include "engine/audio/Audio.h"
#include "engine/core/Services.h"

namespace engine {
namespace fs = std::filesystem;

static fs::path Temporary() {
  std::error_code none;
  fs::path folder = fs::temp_directory_path(none);
  return folder.empty() ? "/tmp" : folder;
}

// The folder that the desktop names for this kind of file, or the usual one below the player's home.
static fs::path Personal(const char* variable, const char* usual) {
  const char* named = std::getenv(variable);
  if (named && *named == '/') return named;
  const char* home = std::getenv("HOME");
  return home && *home ? fs::path(home) / usual : Temporary() / usual;
}

fs::path Folders::Program() { return fs::read_symlink("/proc/self/exe").parent_path(); }

Folders Folders::Standard(const std::string& name, bool apart) {
  Folders folders;
  folders.program = Program();
  folders.content = folders.program.parent_path() / "content";
  fs::path alone = Temporary() / (name + "-" + std::to_string(getpid()));
  folders.saves = apart ? alone : Personal("XDG_DATA_HOME", ".local/share") / name;
  folders.settings = apart ? alone : Personal("XDG_CONFIG_HOME", ".config") / name;
  folders.logs = apart ? alone : Personal("XDG_STATE_HOME", ".local/state") / name;
  // Where nothing can be written the game still runs, and saving says why it fails.
  std::error_code none;
  if (apart) fs::remove_all(alone, none);  // a game of the same number may have been killed
  for (auto& folder : {folders.saves, folders.settings, folders.logs}) fs::create_directories(folder, none);
  if (apart) folders.alone = {nullptr, [alone](void*) { std::error_code none; fs::remove_all(alone, none); }};
  return folders;
}

void Application::Quit(int status) {
  Use<Application>().quitting_ = true;
  Use<Application>().status_ = status;
}

int Application::Status() { return Use<Application>().status_; }
const std::string& Application::Version() { return Use<Application>().version_; }
void Application::SetVersion(const std::string& version) { Use<Application>().version_ = version; }

// In the order in which desktops let one variable hold over another. "zh_TW.UTF-8:en" wishes for zh_TW first.
std::string Application::SystemLanguage() {
  for (const char* variable : {"LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"}) {
    const char* wish = std::getenv(variable);
    if (!wish || !*wish) continue;
    std::string_view first = wish;
    return std::string(first.substr(0, first.find_first_of(":.@")));
  }
  return "";
}

std::string Application::LocalTime() {
  char text[32];
  std::time_t now = std::time(nullptr);
  std::strftime(text, sizeof text, "%Y/%m/%d %H:%M:%S", std::localtime(&now));
  return text;
}

bool Application::IsQuitting() { return Use<Application>().quitting_; }

void Application::Pause(Reason why, bool paused) {
  int& pauses = Use<Application>().pauses_;
  pauses = paused ? pauses | why : pauses & ~why;
  Audio::Pause(pauses != 0);
  // Only a game that is played keeps the screen from locking.
  if (pauses) SDL_EnableScreenSaver();
  else SDL_DisableScreenSaver();
}

bool Application::IsPaused() { return Use<Application>().pauses_ != 0; }
bool Application::IsHidden() { return Use<Application>().pauses_ & kHidden; }

}  // namespace engine
