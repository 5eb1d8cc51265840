#include "Outline.h"

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <map>

namespace {

constexpr int kSolid = 150;  // alpha of paper; shadows stay below it
constexpr int kGap = 2;      // cells that a gap may measure to each side and still be closed
constexpr size_t kMostPaths = 16;

struct Point {
  int x = 0, y = 0;
  bool operator==(const Point&) const = default;
  auto operator<=>(const Point&) const = default;
};
using Path = std::vector<Point>;

// A coarse picture of what is paper, with an empty rim.
struct Grid {
  int width, height;
  std::vector<char> cells;
  Grid(int w, int h) : width(w), height(h), cells(size_t(w) * size_t(h)) {}
  bool Has(int x, int y) const {
    return x >= 0 && y >= 0 && x < width && y < height && cells[size_t(y) * size_t(width) + size_t(x)];
  }
  void Set(int x, int y) { cells[size_t(y) * size_t(width) + size_t(x)] = 1; }

  // Grows what is paper, or what isn't, by one cell.
  Grid Grown(bool paper) const {
    Grid grown(width, height);
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) {
        bool same = true, all = Has(x, y);
        for (auto [a, b] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}, {-1, -1}, {1, 1}, {-1, 1}, {1, -1}})
          same &= Has(x + a, y + b) != paper;
        if (paper ? all || !same : all && same) grown.Set(x, y);
      }
    return grown;
  }
};

constexpr int kRim = kGap + 3;

Grid Coarse(const Raster& r, int cell) {
  Grid grid((r.width + cell - 1) / cell + 2 * kRim, (r.height + cell - 1) / cell + 2 * kRim);
  for (int y = 0; y < r.height; ++y)
    for (int x = 0; x < r.width; ++x)
      if (r.rgba[(size_t(y) * size_t(r.width) + size_t(x)) * 4 + 3] > kSolid)
        grid.Set(x / cell + kRim, y / cell + kRim);
  for (int i = 0; i <= kGap; ++i) grid = grid.Grown(true);
  for (int i = 0; i < kGap; ++i) grid = grid.Grown(false);
  return grid;
}

// All edges between paper and nothing, from corner to corner, with the paper on the same hand.
using Edges = std::multimap<Point, Point>;

Edges EdgesOf(const Grid& grid) {
  Edges edges;
  for (int y = 0; y < grid.height; ++y)
    for (int x = 0; x < grid.width; ++x) {
      if (!grid.Has(x, y)) continue;
      if (!grid.Has(x, y - 1)) edges.emplace(Point{x, y}, Point{x + 1, y});
      if (!grid.Has(x + 1, y)) edges.emplace(Point{x + 1, y}, Point{x + 1, y + 1});
      if (!grid.Has(x, y + 1)) edges.emplace(Point{x + 1, y + 1}, Point{x, y + 1});
      if (!grid.Has(x - 1, y)) edges.emplace(Point{x, y + 1}, Point{x, y});
    }
  return edges;
}

// Walks along the edges until it is back where it began, and takes them away.
Path TakePath(Edges& edges) {
  Path path{edges.begin()->first};
  Point before = path[0];
  for (auto edge = edges.begin(); edge != edges.end();) {
    Point at = edge->second, way{at.x - before.x, at.y - before.y};
    edges.erase(edge);
    if (at == path[0]) break;
    path.push_back(at);
    // Where two corners touch, turning towards the paper keeps them apart.
    auto [first, last] = edges.equal_range(at);
    edge = first;
    for (auto other = first; other != last; ++other)
      if (way.x * (other->second.y - at.y) - way.y * (other->second.x - at.x) > 0) edge = other;
    before = at;
  }
  return path;
}

double Area(const Path& path) {
  double sum = 0;
  for (size_t i = 0, last = path.size() - 1; i < path.size(); last = i++)
    sum += double(path[last].x) * path[i].y - double(path[i].x) * path[last].y;
  return sum / 2;
}

// Leaves out all corners between two that lie close to the straight line.
void Straighten(const Path& path, size_t from, size_t to, Path& out) {
  constexpr double kNear = 1.2;
  Point a = path[from], b = path[to % path.size()];
  double dx = b.x - a.x, dy = b.y - a.y, length = std::max(std::hypot(dx, dy), 1e-9), most = 0;
  size_t worst = from;
  for (size_t i = from + 1; i < to; ++i) {
    double away = std::fabs(dx * (path[i].y - a.y) - dy * (path[i].x - a.x)) / length;
    if (away > most) most = away, worst = i;
  }
  if (most <= kNear) return out.push_back(a);
  Straighten(path, from, worst, out);
  Straighten(path, worst, to, out);
}

Path Simple(const Path& path) {
  size_t far = 0;
  auto away = [&](size_t i) { return std::hypot(path[i].x - path[0].x, path[i].y - path[0].y); };
  for (size_t i = 1; i < path.size(); ++i)
    if (away(i) > away(far)) far = i;
  Path out;
  Straighten(path, 0, far, out), Straighten(path, far, path.size(), out);
  return out;
}

}  // namespace

std::vector<std::vector<double>> OutlineOf(const Raster& raster) {
  int cell = std::clamp(std::min(raster.width, raster.height) / 48, 1, 4);
  std::vector<Path> paths;
  for (Edges edges = EdgesOf(Coarse(raster, cell)); !edges.empty();) paths.push_back(TakePath(edges));
  std::erase_if(paths, [](auto& path) { return Area(path) <= 0; });
  std::stable_sort(paths.begin(), paths.end(), [](auto& a, auto& b) { return Area(a) > Area(b); });
  std::vector<std::vector<double>> outline;
  double across = raster.drawnWidth / raster.width, down = raster.drawnHeight / raster.height;
  for (auto& path : paths) {
    if (outline.size() == kMostPaths || Area(path) < Area(paths[0]) * 0.02) break;
    auto& numbers = outline.emplace_back();
    for (Point p : Simple(path)) {
      numbers.push_back(std::round((raster.x + (p.x - kRim) * cell * across) * 10) / 10);
      numbers.push_back(std::round((raster.y + (p.y - kRim) * cell * down) * 10) / 10);
    }
  }
  return outline;
}
