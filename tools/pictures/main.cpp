// Draws pictures from the scripts in content/**/*.drawing.lua.
//   pictures CONTENT OUTPUT          draws what has changed and packs it into atlases
//   pictures --show CONTENT NAME PNG draws one as a whole, as the resting camera sees it, to look at
#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <functional>
#include <mutex>
#include <sstream>
#include <stdexcept>
#include <thread>
#include <unistd.h>

#include "Raster.h"

#pragma clang diagnostic push
#pragma clang diagnostic ignored "-Weverything"
#define STB_RECT_PACK_IMPLEMENTATION
#include <stb/stb_rect_pack.h>
#pragma clang diagnostic pop

namespace fs = std::filesystem;

namespace {

constexpr int kVersion = 3;  // goes up when the same script would give other pictures
constexpr int kLargestPage = 4096, kGap = 2;

// Runs the work for 0 .. count - 1 on all cores; the first error ends it.
void InParallel(size_t count, const std::function<void(size_t)>& work) {
  std::atomic<size_t> next{0};
  std::mutex mutex;
  std::string error;
  std::vector<std::thread> threads;
  for (unsigned t = 0; t < std::max(1u, std::thread::hardware_concurrency()); ++t)
    threads.emplace_back([&] {
      for (size_t i; (i = next++) < count;) try {
          work(i);
        } catch (const std::exception& e) {
          std::lock_guard lock(mutex);
          if (error.empty()) error = e.what();
          next = count;
        }
    });
  for (auto& thread : threads) thread.join();
  if (!error.empty()) throw std::runtime_error(error);
}

std::string HashOf(const std::string& text) {
  // Two FNV streams: long enough that no two drawings ever meet.
  uint64_t a = 14695981039346656037ull + kVersion, b = 1099511628211ull;
  for (unsigned char c : text) a = (a ^ c) * 1099511628211ull, b = (b + c) * 6364136223846793005ull + 1442695040888963407ull;
  char name[40];
  snprintf(name, sizeof name, "%016llx%016llx", static_cast<unsigned long long>(a), static_cast<unsigned long long>(b));
  return name;
}

fs::path CacheFolder() {
  const char *cache = std::getenv("XDG_CACHE_HOME"), *home = std::getenv("HOME");
  fs::path folder = (cache && *cache ? fs::path(cache) : home && *home ? fs::path(home) / ".cache" : fs::temp_directory_path()) / "vazev/pictures";
  fs::create_directories(folder);
  return folder;
}

struct Place { int page = 0, x = 0, y = 0; };
struct Page { int width = 0, height = 0; std::vector<unsigned char> rgba; };

// Puts all pictures onto as few pages as they need.
std::vector<Page> Pack(const std::vector<Raster>& rasters, std::vector<Place>& places) {
  std::vector<stbrp_rect> rects;
  long area = 0;
  for (size_t i = 0; i < rasters.size(); ++i) {
    rects.push_back({int(i), rasters[i].width + kGap, rasters[i].height + kGap, 0, 0, 0});
    area += long(rects.back().w) * rects.back().h;
  }
  places.resize(rasters.size());
  std::vector<Page> pages;
  int widest = 0;
  for (auto& rect : rects) widest = std::max(widest, rect.w);
  int width = std::clamp(std::max(widest, int(std::sqrt(double(area) * 1.15))), 64, kLargestPage);
  while (!rects.empty()) {
    stbrp_context context;
    std::vector<stbrp_node> nodes(static_cast<size_t>(width));
    stbrp_init_target(&context, width, kLargestPage, nodes.data(), width);
    stbrp_pack_rects(&context, rects.data(), int(rects.size()));
    Page page{width, 0, {}};
    for (auto& rect : rects)
      if (rect.was_packed) places[size_t(rect.id)] = {int(pages.size()), rect.x, rect.y}, page.height = std::max(page.height, rect.y + rect.h);
    if (!page.height) throw std::runtime_error("a picture is larger than a page");
    page.rgba.resize(size_t(page.width) * size_t(page.height) * 4);
    for (auto& rect : rects) {
      if (!rect.was_packed) continue;
      const Raster& r = rasters[size_t(rect.id)];
      for (int y = 0; y < r.height; ++y)
        std::copy_n(&r.rgba[size_t(y * r.width) * 4], size_t(r.width) * 4, &page.rgba[(size_t(rect.y + y) * size_t(page.width) + size_t(rect.x)) * 4]);
    }
    std::erase_if(rects, [](auto& rect) { return rect.was_packed; });
    pages.push_back(std::move(page));
  }
  return pages;
}

std::string List(const char* name, const std::vector<double>& numbers) {
  if (numbers.empty()) return "";
  std::ostringstream out;
  out << ", " << name << " = {";
  for (double n : numbers) out << ' ' << n << ',';
  out << " }";
  return out.str();
}

void WriteAtlas(const fs::path& folder, const Script& script, const std::vector<Raster>& rasters) {
  std::vector<Place> places;
  std::vector<Page> pages = Pack(rasters, places);
  std::ostringstream out;
  out << "return { width = " << script.width << ", height = " << script.height << ",\n  pages = {\n";
  for (size_t i = 0; i < pages.size(); ++i) {
    WritePng((folder / (std::to_string(i) + ".png")).string(), pages[i].width, pages[i].height, pages[i].rgba.data());
    out << "    { file = \"NAME." << i << ".png\", width = " << pages[i].width << ", height = " << pages[i].height << " },\n";
  }
  out << "  },\n  groups = {\n";
  for (size_t i = 0; i < rasters.size(); ++i) {
    const Group& group = script.groups[i];
    const Raster& r = rasters[i];
    out << "    { name = \"" << group.name << "\", depth = " << group.depth << ", page = " << places[i].page + 1 << ", x = " << r.x << ", y = " << r.y
        << ", width = " << r.drawnWidth << ", height = " << r.drawnHeight << ", px = " << places[i].x << ", py = " << places[i].y << ", pw = " << r.width
        << ", ph = " << r.height << (group.solid ? ", solid = true" : "") << (group.light ? ", light = true" : "") << List("joint", group.joint)
        << List("border", group.border) << " },\n";
  }
  out << "  },\n}\n";
  std::ofstream(folder / "atlas.lua") << out.str();
}

// The folder of a finished drawing; draws it first if nobody has on this machine.
fs::path Finished(const Script& script) {
  fs::path folder = CacheFolder() / HashOf(script.sources);
  if (fs::exists(folder / "atlas.lua")) return folder;
  fs::path unfinished = folder.string() + "." + std::to_string(getpid());
  fs::create_directories(unfinished);
  std::vector<Raster> rasters(script.groups.size());
  InParallel(rasters.size(), [&](size_t i) { rasters[i] = DrawGroup(script, script.groups[i]); });
  WriteAtlas(unfinished, script, rasters);
  std::error_code taken;  // somebody else may have finished it meanwhile
  fs::rename(unfinished, folder, taken);
  if (taken) fs::remove_all(unfinished);
  return folder;
}

// Lays a finished drawing where the game looks for it, under its own name.
void Deliver(const fs::path& finished, const fs::path& output, const std::string& name) {
  fs::path target = output / name;
  fs::create_directories(target.parent_path());
  std::ifstream in(finished / "atlas.lua");
  std::stringstream text;
  text << in.rdbuf();
  std::string atlas = text.str(), file = target.filename().string();
  for (size_t at; (at = atlas.find("\"NAME.")) != atlas.npos;) atlas.replace(at + 1, 4, file);
  for (auto& entry : fs::directory_iterator(finished))
    if (entry.path().extension() == ".png") {
      fs::path page = target.string() + "." + entry.path().filename().string();
      fs::remove(page);
      fs::create_symlink(entry.path(), page);
    }
  std::ofstream(target.string() + ".atlas.lua") << atlas;
}

std::vector<std::string> AllDrawings(const fs::path& content) {
  std::vector<std::string> names;
  for (auto& entry : fs::recursive_directory_iterator(content))
    if (std::string name = entry.path().lexically_relative(content).generic_string(); name.ends_with(".drawing.lua")) names.push_back(name);
  std::sort(names.begin(), names.end());
  return names;
}

void DrawAll(const fs::path& content, const fs::path& output) {
  auto names = AllDrawings(content);
  size_t done = 0;
  for (auto& file : names) {
    Script script = RunScript(content.string(), file);
    std::string name = file.substr(0, file.size() - sizeof(".drawing.lua") + 1);
    if (isatty(2)) fprintf(stderr, "\r\033[KDrawing %zu of %zu: %s", ++done, names.size(), name.c_str());
    Deliver(Finished(script), output, name);
  }
  if (isatty(2)) fprintf(stderr, "\r\033[K");
}

// All groups over each other, cut to the frame.
void Show(const std::string& content, const std::string& name, const std::string& png) {
  Script script = RunScript(content, name + ".drawing.lua");
  constexpr double kScale = 1;
  int width = int(script.width * kScale), height = int(script.height * kScale);
  std::erase_if(script.groups, [](auto& group) { return group.hidden || !group.instead.empty(); });
  std::vector<Raster> rasters(script.groups.size());
  for (auto& group : script.groups) group.scale = kScale;
  InParallel(rasters.size(), [&](size_t i) { rasters[i] = DrawGroup(script, script.groups[i]); });
  std::vector<unsigned char> whole(size_t(width) * size_t(height) * 4, 255);
  for (size_t i = 0; i < whole.size(); i += 4) whole[i] = 90, whole[i + 1] = 122, whole[i + 2] = 122;
  for (size_t i = 0; i < rasters.size(); ++i) {
    const Raster& r = rasters[i];
    int left = int(std::lround(r.x * kScale)), top = int(std::lround(r.y * kScale));
    for (int y = std::max(0, -top); y < r.height && top + y < height; ++y)
      for (int x = std::max(0, -left); x < r.width && left + x < width; ++x) {
        const unsigned char* from = &r.rgba[size_t(y * r.width + x) * 4];
        unsigned char* to = &whole[size_t((top + y) * width + left + x) * 4];
        for (int c = 0; c < 3; ++c) {
          int under = script.groups[i].light ? to[c] : to[c] * (255 - from[3]) / 255;
          to[c] = static_cast<unsigned char>(std::min(255, under + from[c] * from[3] / 255));
        }
      }
  }
  WritePng(png, width, height, whole.data());
}

}  // namespace

int main(int count, char** words) try {
  if (count == 5 && std::string(words[1]) == "--show") Show(words[2], words[3], words[4]);
  else if (count == 3) DrawAll(words[1], words[2]);
  else return fprintf(stderr, "Usage: pictures CONTENT OUTPUT | pictures --show CONTENT NAME PNG\n"), 2;
  return 0;
} catch (const std::exception& e) {
  fprintf(stderr, "%s\n", e.what());
  return 1;
}
