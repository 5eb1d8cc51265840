#include "engine/core/PolygonCut.h"

#include <algorithm>
#include <numeric>

namespace engine {
namespace {

float Turn(Vec2 a, Vec2 b, Vec2 c) { return Cross(b - a, c - a); }

// A corner of the polygon, or a point where the line crosses one of its edges.
struct Node {
  Vec2 point;
  bool left = false, crossing = false, visited = false, missed = false;
  double along = 0;    // where on the line it lies
  size_t partner = 0;  // the crossing at the other end of the cut
};

// The ring with its crossings. A corner that lies on the line counts as left of it, so that there are no special cases.
std::vector<Node> WithCrossings(const Polygon& polygon, Vec2 from, Vec2 to) {
  Vec2 way = to - from;
  double length = std::sqrt(double(way.x) * way.x + double(way.y) * way.y);
  auto side = [&](Vec2 p) { return (double(way.x) * (p.y - from.y) - double(way.y) * (p.x - from.x)) / length; };
  std::vector<Node> ring;
  for (size_t i = 0; i < polygon.size(); ++i) {
    Vec2 a = polygon[i], b = polygon[(i + 1) % polygon.size()];
    double da = side(a), db = side(b);
    ring.push_back({a, da >= 0});
    if ((da >= 0) == (db >= 0)) continue;
    double share = da / (da - db), x = a.x + (double(b.x) - a.x) * share, y = a.y + (double(b.y) - a.y) * share;
    ring.push_back({{float(x), float(y)}, da >= 0, true});
    ring.back().along = (x - from.x) * way.x + (y - from.y) * way.y;
  }
  return ring;
}

// Along the line the inside of the polygon begins and ends in turn: neighbours belong together. Where the blade
// doesn't cover enough of the way from one to the other, nothing is cut. False when rounding has muddled them; such a
// cut is given up rather than made wrong.
bool PairCrossings(std::vector<Node>& ring, double length, double covered) {
  std::vector<size_t> crossings;
  for (size_t i = 0; i < ring.size(); ++i)
    if (ring[i].crossing) crossings.push_back(i);
  if (crossings.size() < 2 || crossings.size() % 2) return false;
  std::stable_sort(crossings.begin(), crossings.end(),
                   [&](size_t a, size_t b) { return ring[a].along < ring[b].along; });
  bool missed = false;
  for (size_t i = 0; i < crossings.size(); i += 2) {
    Node &a = ring[crossings[i]], &b = ring[crossings[i + 1]];
    if (a.left == b.left) return false;
    a.partner = crossings[i + 1], b.partner = crossings[i];
    double met = std::min(b.along, length) - std::max(a.along, 0.0);
    a.missed = b.missed = met <= 0 || met < (b.along - a.along) * covered;
    missed |= a.missed;
  }
  if (!missed) return true;
  std::erase_if(ring, [](const Node& node) { return node.missed; });
  return PairCrossings(ring, length, covered);
}

void AddPoint(Polygon& piece, Vec2 point) {
  if (piece.empty() || !Same(piece.back(), point)) piece.push_back(point);
}

// Follows the ring; where the blade crosses it, the cut leads to where it comes back.
Polygon Collect(std::vector<Node>& ring, size_t start) {
  Polygon piece;
  for (size_t i = start, steps = 0; !ring[i].visited && steps < ring.size() * 2; ++steps) {
    ring[i].visited = true;
    AddPoint(piece, ring[i].point);
    size_t next = (i + 1) % ring.size();
    if (ring[next].crossing) {
      AddPoint(piece, ring[next].point);
      size_t back = ring[next].partner;
      AddPoint(piece, ring[back].point);
      next = (back + 1) % ring.size();
    }
    i = next;
  }
  if (piece.size() > 1 && Same(piece.front(), piece.back())) piece.pop_back();
  return piece;
}

}  // namespace

float PolygonCut::Area(const Polygon& polygon) {
  double sum = 0;
  for (size_t i = 0; i < polygon.size(); ++i) {
    Vec2 a = polygon[i], b = polygon[(i + 1) % polygon.size()];
    sum += double(a.x) * b.y - double(b.x) * a.y;
  }
  return float(sum / 2);
}

bool PolygonCut::IsPointInsidePolygon(Vec2 p, const Polygon& polygon) {
  int winding = 0;
  for (size_t i = 0; i < polygon.size(); ++i) {
    Vec2 a = polygon[i], b = polygon[(i + 1) % polygon.size()];
    if (a.y <= p.y && b.y > p.y && Turn(a, b, p) > 0) ++winding;
    if (a.y > p.y && b.y <= p.y && Turn(a, b, p) < 0) --winding;
  }
  return winding != 0;
}

bool PolygonCut::IsConvex(const Polygon& polygon) {
  float first = 0;
  for (size_t i = 0, n = polygon.size(); i < n; ++i) {
    float turn = Turn(polygon[i], polygon[(i + 1) % n], polygon[(i + 2) % n]);
    if (first == 0) first = turn;
    if (turn * first < 0) return false;
  }
  return true;
}

static std::vector<Polygon> SliceOnce(const Polygon& polygon, Vec2 from, Vec2 to, float covered) {
  std::vector<Node> ring = WithCrossings(polygon, from, to);
  if (!PairCrossings(ring, Dot(to - from, to - from), covered)) return {polygon};
  std::vector<Polygon> pieces;
  for (size_t i = 0; i < ring.size(); ++i) {
    if (ring[i].crossing || ring[i].visited) continue;
    Polygon piece = Collect(ring, i);
    if (piece.size() >= 3 && PolygonCut::GetArea(piece) >= PolygonCut::kLeastArea) pieces.push_back(std::move(piece));
  }
  return pieces.empty() ? std::vector<Polygon>{polygon} : pieces;
}

std::vector<Polygon> PolygonCut::Slice(const Polygon& polygon, Vec2 from, Vec2 to, float covered) {
  if (polygon.size() < 3 || Same(from, to)) return {polygon};
  auto pieces = SliceOnce(polygon, from, to, covered);
  // Where an edge lies on the line, pieces on its left may still hang together by nothing; seen from the other end
  // they are apart.
  Vec2 way = Normalise(to - from);
  bool touches = std::any_of(polygon.begin(), polygon.end(),
                             [&](Vec2 p) { return std::fabs(Cross(way, p - from)) < 1e-6f; });
  if (!touches) return pieces;
  auto others = SliceOnce(polygon, to, from, covered);
  return others.size() > pieces.size() ? others : pieces;
}

namespace {

// What is left of a polygon while triangles are cut off its corners.
class Remainder {
 public:
  explicit Remainder(const Polygon& polygon) : polygon_(polygon), left_(polygon.size()) {
    std::iota(left_.begin(), left_.end(), uint16_t(0));
    if (PolygonCut::Area(polygon) < 0) std::reverse(left_.begin(), left_.end());
  }
  const std::vector<uint16_t>& Left() const { return left_; }

  // Corners that are none, and the ends of spikes, go first: they would make false ears of their neighbours.
  bool DropFlatCorner() {
    for (size_t i = 0; i < left_.size(); ++i)
      if (std::fabs(TurnAt(i)) < kFlat) {
        Drop(i);
        return true;
      }
    return false;
  }
  void CutEar(std::vector<uint16_t>& triangles) {
    size_t ear = 0;
    while (ear < left_.size() && !IsEar(ear)) ++ear;
    if (ear == left_.size()) ear = 0;  // only slivers are left: any order fills them
    triangles.insert(triangles.end(), {Before(ear), left_[ear], After(ear)});
    Drop(ear);
  }

 private:
  static constexpr float kFlat = 1e-7f;

  uint16_t Before(size_t i) const { return left_[(i + left_.size() - 1) % left_.size()]; }
  uint16_t After(size_t i) const { return left_[(i + 1) % left_.size()]; }
  float TurnAt(size_t i) const { return Turn(polygon_[Before(i)], polygon_[left_[i]], polygon_[After(i)]); }
  void Drop(size_t i) { left_.erase(left_.begin() + long(i)); }

  // Nothing else of the polygon lies in the triangle at this corner.
  bool IsEar(size_t i) const {
    Vec2 a = polygon_[Before(i)], b = polygon_[left_[i]], c = polygon_[After(i)];
    if (Turn(a, b, c) <= 0) return false;
    return std::none_of(left_.begin(), left_.end(), [&](uint16_t other) {
      Vec2 p = polygon_[other];
      if (Same(p, a) || Same(p, b) || Same(p, c)) return false;
      return Turn(a, b, p) > -kFlat && Turn(b, c, p) > -kFlat && Turn(c, a, p) > -kFlat;
    });
  }

  const Polygon& polygon_;
  std::vector<uint16_t> left_;
};

}  // namespace

std::vector<uint16_t> PolygonCut::Triangulate(const Polygon& polygon) {
  std::vector<uint16_t> triangles;
  if (polygon.size() < 3) return triangles;
  triangles.reserve((polygon.size() - 2) * 3);
  Remainder remainder(polygon);
  while (remainder.Left().size() > 3)
    if (!remainder.DropFlatCorner()) remainder.CutEar(triangles);
  triangles.insert(triangles.end(), remainder.Left().begin(), remainder.Left().end());
  return triangles;
}

}  // namespace engine
