// Draws pictures from the scripts in content/**/*.drawing.lua.
//   pictures CONTENT OUTPUT                      draws what has changed and lays it where the game looks for it
//   pictures --first CONTENT OUTPUT              only those that the first minutes of the game need
//   pictures --now CONTENT OUTPUT NAME...        only these, as quickly as can be: somebody waits for them
//   pictures --show CONTENT NAME PNG [STATE...]  draws one as a whole, to look at; tools/pictures/draw calls it
#include <unistd.h>

#include <algorithm>
#include <atomic>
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

// The areas in the order in which a player comes to them; the others follow.
constexpr const char* kAreas[] = {"core/", "menus/", "screen/", "combat/",
                                  "regions/dungeon/", "characters/vazev", "characters/", "minions/",
                                  "regions/island/", "regions/sea/", "regions/city/"};
constexpr size_t kFirstAreas = 6;  // the game can't begin without these

size_t AreaOf(const std::string& name) {
  return size_t(std::find_if(std::begin(kAreas), std::end(kAreas), [&](auto area) { return name.starts_with(area); }) -
                std::begin(kAreas));
}

std::vector<std::string> AllDrawings(const fs::path& content) {
  std::vector<std::string> names;
  for (auto& entry : fs::recursive_directory_iterator(content)) {
    std::string name = entry.path().lexically_relative(content).generic_string();
    if (name.ends_with(kDrawing)) names.push_back(name.substr(0, name.size() - kDrawing.size()));
  }
  std::sort(names.begin(), names.end(),
            [](auto& a, auto& b) { return std::pair(AreaOf(a), a) < std::pair(AreaOf(b), b); });
  return names;
}

std::string ReadFile(const fs::path& path) {
  std::stringstream text;
  text << std::ifstream(path).rdbuf();
  return text.str();
}

// Lays a finished drawing into the build folder, under its own name. The atlas comes last: whoever finds it finds all.
void Deliver(const fs::path& finished, const fs::path& output, const std::string& name) {
  fs::path target = output / name;
  fs::create_directories(target.parent_path());
  std::string atlas = ReadFile(finished / "atlas.lua"), file = target.filename().string();
  for (size_t at; (at = atlas.find("\"NAME.")) != atlas.npos;) atlas.replace(at + 1, 4, file);
  for (auto& entry : fs::directory_iterator(finished))
    if (entry.path().extension() == ".png")
      Link(entry.path(), target.string() + "." + entry.path().filename().string());
  if (fs::path written = target.string() + std::string(kAtlas); ReadFile(written) != atlas) WriteWhole(written, atlas);
}

// The game must not find drawings that are no more, nor those that have changed and are still to be drawn.
void RemoveOthers(const fs::path& output, const std::set<std::string>& names) {
  std::vector<fs::path> gone;
  for (auto& entry : fs::recursive_directory_iterator(output)) {
    std::string name = entry.path().lexically_relative(output).generic_string();
    if (name.ends_with(kAtlas) && !names.contains(name.substr(0, name.size() - kAtlas.size())))
      gone.push_back(entry.path());
  }
  for (auto& path : gone) fs::remove(path);
}

class Round {
 public:
  Round(std::string content, fs::path output, bool hurry = false)
      : content_(std::move(content)), output_(std::move(output)), store_(hurry), hasTold_(hurry) {}

  // Draws and delivers; one that can't be drawn leaves the others alone.
  void Draw(const std::vector<std::string>& names) {
    std::atomic<size_t> done = 0;
    InParallel(names.size(), [&](size_t i) {
      Try(names[i], [&](const std::string& file) {
        fs::path finished = store_.Find(content_, file);
        if (finished.empty() && isatty(2))
          fprintf(stderr, "\r\033[KDrawing the game: %zu of %zu, %s", done + 1, names.size(), names[i].c_str());
        else if (finished.empty() && !hasTold_.exchange(true))
          puts("Drawing the game ..."), fflush(stdout);
        return finished.empty() ? store_.Get(content_, file) : finished;
      });
      ++done;
    });
    if (isatty(2)) fprintf(stderr, "\r\033[K");
  }
  // Delivers those that somebody has drawn already.
  void Fetch(const std::vector<std::string>& names) {
    InParallel(names.size(),
               [&](size_t i) { Try(names[i], [&](const std::string& file) { return store_.Find(content_, file); }); });
  }
  // Ends a round over all drawings.
  void Tidy() {
    fs::create_directories(output_);
    RemoveOthers(output_, delivered_);
    store_.Tidy();
  }
  bool IsFine() const { return isFine_; }

 private:
  void Try(const std::string& name, const std::function<fs::path(const std::string& file)>& find) {
    std::string error;
    bool found = false;
    try {
      fs::path finished = find(name + std::string(kDrawing));
      found = !finished.empty();
      if (found) Deliver(finished, output_, name);
    } catch (const std::exception& e) {
      error = e.what();
    }
    std::lock_guard lock(mutex_);
    if (found) delivered_.insert(name);
    if (error.empty()) return;
    isFine_ = false;
    fprintf(stderr, "%s%s\n", isatty(2) ? "\r\033[K" : "", error.c_str());
  }

  std::string content_;
  fs::path output_;
  Store store_;
  std::atomic<bool> hasTold_;  // "Drawing the game ..." was printed, or isn't needed; only without a terminal
  std::mutex mutex_;
  std::set<std::string> delivered_;
  bool isFine_ = true;
};

// False when some of them can't be drawn; the others are.
bool DrawAll(const std::string& content, const fs::path& output, bool onlyFirst) {
  Round round(content, output);
  std::vector<std::string> now = AllDrawings(content), later;
  if (onlyFirst) {
    auto rest = std::find_if(now.begin(), now.end(), [](auto& name) { return AreaOf(name) >= kFirstAreas; });
    later.assign(rest, now.end());
    now.erase(rest, now.end());
  }
  round.Draw(now);
  round.Fetch(later);
  round.Tidy();
  return round.IsFine();
}

bool DrawNow(const std::string& content, const fs::path& output, const std::vector<std::string>& names) {
  Round round(content, output, true);
  for (auto& name : names) round.Draw({name});
  return round.IsFine();
}

}  // namespace

int main(int count, char** words) try {
  std::vector<std::string> arguments(words + 1, words + count);
  std::string what = !arguments.empty() && arguments[0].starts_with("--") ? arguments[0] : "";
  if (!what.empty()) arguments.erase(arguments.begin());
  std::vector<std::string> more(arguments.begin() + std::min<long>(long(arguments.size()), what == "--show" ? 3 : 2),
                                arguments.end());
  if (what == "--show" && arguments.size() >= 3) {
    Show(arguments[0], arguments[1], arguments[2], more);
    return 0;
  }
  if (what == "--now" && !more.empty()) return DrawNow(arguments[0], arguments[1], more) ? 0 : 1;
  if ((what.empty() || what == "--first") && arguments.size() == 2)
    return DrawAll(arguments[0], arguments[1], !what.empty()) ? 0 : 1;
  fprintf(
      stderr,
      "Usage: pictures [--first] CONTENT OUTPUT | --now CONTENT OUTPUT NAME... | --show CONTENT NAME PNG [STATE...]\n");
  return 2;
} catch (const std::exception& e) {
  fprintf(stderr, "%s\n", e.what());
  return 1;
}
