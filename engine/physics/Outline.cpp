/*
 * Geometry on closed paths: bounds, containment, overlap, the nearest point and the crossing of a
 * stretch. Nearly everything walks the edges through AnyEdge, whose visitors return false to see
 * them all. Containment counts crossings over all paths together, which is what makes an inner
 * path a hole.
 */
#include "engine/physics/Outline.h"

#include <algorithm>
#include <limits>

namespace engine {
namespace {

// Calls `visit` with both ends of each edge until it returns true.
template <class Visit> bool AnyEdge(const Outline& outline, Visit visit) {
  // `last` starts at the final corner, so the closing edge comes first. For an empty path it wraps
  // round, but the loop never runs.
  for (auto& path : outline)
    for (size_t i = 0, last = path.size() - 1; i < path.size(); last = i++)
      if (visit(path[last], path[i])) return true;
  return false;
}

// Where on ab it meets cd, 0..1; negative when it doesn't.
float Meeting(Vec2 a, Vec2 b, Vec2 c, Vec2 d) {
  Vec2 ab = b - a, cd = d - c, ac = c - a;
  float turn = Cross(ab, cd);
  // Parallel edges count as not meeting, even when they lie on each other; this also avoids a
  // division by zero.
  if (turn == 0) return -1;
  // For ab from (0,0) to (4,0) and cd from (1,-1) to (1,1), turn is 8, t = 2/8 and u = 4/8: they
  // meet a quarter along ab.
  float t = Cross(ac, cd) / turn, u = Cross(ac, ab) / turn;
  return t >= 0 && t <= 1 && u >= 0 && u <= 1 ? t : -1;
}

struct Edge {
  Vec2 from, to;
  Rect box;
  Edge(Vec2 a, Vec2 b)
      : from(a), to(b), box{std::min(a.x, b.x), std::min(a.y, b.y), std::fabs(a.x - b.x), std::fabs(a.y - b.y)} {}
};

// Whether it is nothing but a box that isn't turned.
bool IsStraight(const Outline& outline) {
  if (outline.size() != 1 || outline[0].size() != 4) return false;
  Vec2 a = outline[0][0], b = outline[0][1], c = outline[0][2], d = outline[0][3];
  bool isLyingFirst = a.y == b.y && b.x == c.x && c.y == d.y && d.x == a.x;
  bool isStandingFirst = a.x == b.x && b.y == c.y && c.x == d.x && d.y == a.y;
  return isLyingFirst || isStandingFirst;
}

bool HasCornerIn(const Outline& a, const Outline& b) {
  // One corner per path is enough: if the rest of the path lay on the other side, its edges would
  // cross, which Overlap tests afterwards.
  for (auto& path : a)
    if (!path.empty() && Contains(b, path[0])) return true;
  return false;
}

}  // namespace

Rect BoundsOf(const Outline& outline) {
  constexpr float kFar = std::numeric_limits<float>::max();
  Vec2 low{kFar, kFar}, high{-kFar, -kFar};
  for (auto& path : outline)
    for (Vec2 p : path) {
      low = {std::min(low.x, p.x), std::min(low.y, p.y)};
      high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
  // Without any point the bounds are still inverted, and an empty Rect is returned.
  return low.x > high.x ? Rect{} : Rect{low.x, low.y, high.x - low.x, high.y - low.y};
}

bool Overlap(const Rect& a, const Rect& b) {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

bool Contains(const Outline& outline, Vec2 p) {
  bool inside = false;
  AnyEdge(outline, [&](Vec2 a, Vec2 b) {
    // Counts the edges to the right of p; an odd number means inside. The first test takes a
    // corner at p's height for one side only, so it isn't counted twice, and keeps level edges out
    // of the division.
    if ((a.y > p.y) != (b.y > p.y) && p.x < a.x + (b.x - a.x) * ((p.y - a.y) / (b.y - a.y))) inside = !inside;
    return false;
  });
  return inside;
}

// Edges can only cross where both boxes are; most lie elsewhere.
bool Overlap(const Outline& a, const Outline& b) {
  Rect boxA = BoundsOf(a), boxB = BoundsOf(b);
  if (IsStraight(a) && IsStraight(b)) return Overlap(boxA, boxB);
  if (HasCornerIn(a, b) || HasCornerIn(b, a)) return true;
  // Kept between calls to save allocations, hence the clear.
  static thread_local std::vector<Edge> near;
  near.clear();
  AnyEdge(b, [&](Vec2 from, Vec2 to) {
    if (Edge edge(from, to); Overlap(edge.box, boxA)) near.push_back(edge);
    return false;
  });
  return AnyEdge(a, [&](Vec2 from, Vec2 to) {
    Edge edge(from, to);
    auto meets = [&](const Edge& o) { return Overlap(edge.box, o.box) && Meeting(from, to, o.from, o.to) >= 0; };
    return Overlap(edge.box, boxB) && std::any_of(near.begin(), near.end(), meets);
  });
}

Vec2 ClosestPoint(const Outline& outline, Vec2 point) {
  if (Contains(outline, point)) return point;
  Vec2 closest = point;
  float least = std::numeric_limits<float>::max();
  AnyEdge(outline, [&](Vec2 a, Vec2 b) {
    Vec2 edge = b - a;
    Vec2 on = a + edge * Clamp01(Dot(point - a, edge) / std::max(Dot(edge, edge), 1e-12f));
    if (float away = Dot(on - point, on - point); away < least) least = away, closest = on;
    return false;
  });
  return closest;
}

bool Crosses(const Outline& outline, Vec2 from, Vec2 to, Vec2& enter, Vec2& exit) {
  // Both start outside 0..1. If nothing touches, `last` stays -1, the result is false and enter
  // and exit mean nothing.
  float first = 2, last = -1;
  auto touch = [&](float t) { first = std::min(first, t), last = std::max(last, t); };
  if (Contains(outline, from)) touch(0);
  if (Contains(outline, to)) touch(1);
  AnyEdge(outline, [&](Vec2 a, Vec2 b) {
    if (float t = Meeting(from, to, a, b); t >= 0) touch(t);
    return false;
  });
  enter = from + (to - from) * first, exit = from + (to - from) * last;
  return last >= 0;
}

}  // namespace engine
