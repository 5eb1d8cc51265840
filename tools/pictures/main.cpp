// Draws pictures from the scripts in content/**/*.drawing.lua.
//   pictures CONTENT OUTPUT                      draws what has changed and lays the atlases where the game looks for them
//   pictures --show CONTENT NAME PNG [STATE...]  draws one as a whole, to look at; tools/pictures/draw calls it
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <fstream>
#include <mutex>
#include <set>
#include <sstream>

#include "Parallel.h"
#include "Show.h"
#include "Store.h"

namespace fs = std::filesystem;

namespace {

constexpr std::string_view kDrawing = ".drawing.lua", kAtlas = ".atlas.lua";

// What the first minutes of the game need comes first; the regions follow in the order of the story.
size_t Turn(const std::string& name) {
  static const char* const kFirst[] = {"core/", "menus/", "screen/", "combat/", "regions/dungeon/", "characters/", "minions/", "regions/island/", "regions/city/"};
  return size_t(std::find_if(std::begin(kFirst), std::end(kFirst), [&](auto area) { return name.starts_with(area); }) - std::begin(kFirst));
}

std::vector<std::string> AllDrawings(const fs::path& content) {
  std::vector<std::string> names;
  for (auto& entry : fs::recursive_directory_iterator(content))
    if (std::string name = entry.path().lexically_relative(content).generic_string(); name.ends_with(kDrawing)) names.push_back(name.substr(0, name.size() - kDrawing.size()));
  std::sort(names.begin(), names.end(), [](auto& a, auto& b) { return std::pair(Turn(a), a) < std::pair(Turn(b), b); });
  return names;
}

std::string ReadFile(const fs::path& path) {
  std::stringstream text;
  text << std::ifstream(path).rdbuf();
  return text.str();
}

// Lays a finished drawing into the build folder, under its own name.
void Deliver(const fs::path& finished, const fs::path& output, const std::string& name) {
  fs::path target = output / name;
  fs::create_directories(target.parent_path());
  std::string atlas = ReadFile(finished / "atlas.lua"), file = target.filename().string();
  for (size_t at; (at = atlas.find("\"NAME.")) != atlas.npos;) atlas.replace(at + 1, 4, file);
  for (auto& entry : fs::directory_iterator(finished)) {
    if (entry.path().extension() != ".png") continue;
    fs::path page = target.string() + "." + entry.path().filename().string();
    std::error_code none;
    if (fs::read_symlink(page, none) == entry.path()) continue;
    fs::remove(page);
    fs::create_symlink(entry.path(), page);
  }
  if (fs::path written = target.string() + std::string(kAtlas); ReadFile(written) != atlas) std::ofstream(written) << atlas;
}

// Drawings that are no more must not be found by the game either.
void RemoveOthers(const fs::path& output, const std::set<std::string>& names) {
  std::vector<fs::path> gone;
  for (auto& entry : fs::recursive_directory_iterator(output))
    if (std::string name = entry.path().lexically_relative(output).generic_string(); name.ends_with(kAtlas) && !names.contains(name.substr(0, name.size() - kAtlas.size())))
      gone.push_back(entry.path());
  for (auto& path : gone) fs::remove(path);
}

// False when some of them can't be drawn; the others are.
bool DrawAll(const std::string& content, const fs::path& output) {
  Store store;
  auto names = AllDrawings(content);
  std::mutex mutex;
  std::string errors;
  size_t done = 0;
  InParallel(names.size(), [&](size_t i) {
    bool drew = false;
    std::string error;
    try {
      Deliver(store.Get(content, names[i] + std::string(kDrawing), drew), output, names[i]);
    } catch (const std::exception& e) {
      error = e.what() + std::string("\n");
    }
    std::lock_guard lock(mutex);
    ++done, errors += error;
    if (drew && isatty(2)) fprintf(stderr, "\r\033[KDrawing the game: %zu of %zu, %s", done, names.size(), names[i].c_str());
  });
  if (isatty(2)) fprintf(stderr, "\r\033[K");
  RemoveOthers(output, {names.begin(), names.end()});
  store.Tidy();
  fputs(errors.c_str(), stderr);
  return errors.empty();
}

}  // namespace

int main(int count, char** words) try {
  if (count >= 5 && std::string(words[1]) == "--show") Show(words[2], words[3], words[4], {words + 5, words + count});
  else if (count == 3) return DrawAll(words[1], words[2]) ? 0 : 1;
  else return fprintf(stderr, "Usage: pictures CONTENT OUTPUT | pictures --show CONTENT NAME PNG [STATE...]\n"), 2;
  return 0;
} catch (const std::exception& e) {
  fprintf(stderr, "%s\n", e.what());
  return 1;
}
