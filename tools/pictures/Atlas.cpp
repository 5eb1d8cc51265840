#include "Atlas.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <sstream>
#include <stdexcept>

#include "../Shelf.h"
#include "Outline.h"

#define STB_RECT_PACK_IMPLEMENTATION
#include <stb/stb_rect_pack.h>

namespace {

// Small pages: making room for one on the graphics card is a single step, and must not hold up a frame.
constexpr int kWidePage = 2048, kHighestPage = 1400, kGap = 2;

struct Place { int page = 0, x = 0, y = 0; };
struct Page { int width = 0, height = 0; };

// Fills one page with as many of the pictures as it takes and leaves the rest.
Page FillPage(std::vector<stbrp_rect>& rects, int width, int page, std::vector<Place>& places) {
  stbrp_context context;
  std::vector<stbrp_node> nodes(static_cast<size_t>(width));
  stbrp_init_target(&context, width, kHighestPage, nodes.data(), width);
  stbrp_pack_rects(&context, rects.data(), int(rects.size()));
  Page filled{width, 0};
  for (auto& rect : rects)
    if (rect.was_packed)
      places[size_t(rect.id)] = {page, rect.x, rect.y}, filled.height = std::max(filled.height, rect.y + rect.h);
  if (!filled.height) throw std::runtime_error("a picture is larger than a page");
  std::erase_if(rects, [](auto& rect) { return rect.was_packed; });
  return filled;
}

// How wide a page must be for a few pictures to leave the least of it empty.
int TightestWidth(const std::vector<stbrp_rect>& rects, int widest, std::vector<Place> places) {
  int tightest = widest, least = kWidePage * kHighestPage;
  for (int width = widest; width <= std::min(kWidePage, 2 * widest); width += 16) {
    auto left = rects;
    Page page = FillPage(left, width, 0, places);
    if (left.empty() && page.width * page.height < least) least = page.width * page.height, tightest = width;
  }
  return tightest;
}

// Lays the pictures that are `apart`, or all others, on pages behind those that are there.
void Pack(const Script& script, const std::vector<Raster>& rasters, bool apart, std::vector<Place>& places,
          std::vector<Page>& pages) {
  std::vector<stbrp_rect> rects;
  double area = 0;
  int widest = 64;
  for (size_t i = 0; i < rasters.size(); ++i) {
    if (script.groups[i].apart != apart) continue;
    rects.push_back({int(i), rasters[i].width + kGap, rasters[i].height + kGap, 0, 0, 0});
    area += double(rects.back().w) * rects.back().h, widest = std::max(widest, int(rects.back().w));
  }
  if (rects.empty()) return;
  int width = apart ? TightestWidth(rects, widest, places)
                    : std::max(widest, std::min(kWidePage, int(std::sqrt(area * 1.1))));
  while (!rects.empty()) pages.push_back(FillPage(rects, width, int(pages.size()), places));
}

void WritePage(const std::filesystem::path& file, int index, Page page, const std::vector<Raster>& rasters,
               const std::vector<Place>& places) {
  std::vector<unsigned char> rgba(size_t(page.width) * size_t(page.height) * 4);
  for (size_t i = 0; i < rasters.size(); ++i) {
    const Raster& r = rasters[i];
    for (int y = 0; places[i].page == index && y < r.height; ++y)
      std::copy_n(&r.rgba[size_t(y) * size_t(r.width) * 4], size_t(r.width) * 4,
                  &rgba[(size_t(places[i].y + y) * size_t(page.width) + size_t(places[i].x)) * 4]);
  }
  WritePng(file.string(), page.width, page.height, rgba.data());
}

std::string List(const char* name, const std::vector<double>& numbers) {
  if (numbers.empty()) return "";
  std::ostringstream out;
  out << ", " << name << " = {";
  for (double n : numbers) out << ' ' << n << ',';
  out << " }";
  return out.str();
}

std::string Paths(const Raster& raster) {
  std::ostringstream out;
  out << ", outline = {";
  for (auto& path : OutlineOf(raster)) {
    out << " {";
    for (double n : path) out << n << ',';
    out << "},";
  }
  out << " }";
  return out.str();
}

std::string Describe(const Group& group, const Raster& r, Place place) {
  std::ostringstream out;
  out << "    { name = \"" << group.name << "\", depth = " << group.depth << ", page = " << place.page + 1
      << ", x = " << r.x << ", y = " << r.y << ", width = " << r.drawnWidth << ", height = " << r.drawnHeight
      << ", px = " << place.x << ", py = " << place.y << ", pw = " << r.width << ", ph = " << r.height
      << (group.solid ? ", solid = true" : "") << (group.light ? ", light = true" : "")
      << (group.hidden || !group.instead.empty() ? ", hidden = true" : "")
      << (group.parent.empty() ? "" : ", parent = \"" + group.parent + "\"") << List("joint", group.joint)
      << List("border", group.border) << (group.light ? "" : Paths(r)) << " },\n";
  return out.str();
}

}  // namespace

void WriteAtlas(const std::filesystem::path& folder, const Script& script, const std::vector<Raster>& rasters) {
  std::vector<Place> places(rasters.size());
  std::vector<Page> pages;
  for (bool apart : {false, true}) Pack(script, rasters, apart, places, pages);
  std::ostringstream out;
  out << "return { width = " << script.width << ", height = " << script.height << ", screen = " << script.screen
      << ",\n  pages = {\n";
  for (size_t i = 0; i < pages.size(); ++i) {
    WritePage(folder / (std::to_string(i) + ".png"), int(i), pages[i], rasters, places);
    out << "    { file = \"NAME." << i << ".png\", width = " << pages[i].width << ", height = " << pages[i].height
        << " },\n";
  }
  out << "  },\n  groups = {\n";
  for (size_t i = 0; i < rasters.size(); ++i) out << Describe(script.groups[i], rasters[i], places[i]);
  out << "  },\n}\n";
  WriteWhole(folder / "atlas.lua", out.str());
}
