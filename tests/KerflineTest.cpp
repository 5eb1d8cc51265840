/*
 * Cuts polygons with Kerfline and checks that no area is lost or gained beyond a small tolerance.
 * A table of known shapes fixes the number and size of the pieces. A random run then cuts stars
 * over and over, booking what each cut loses and comparing the sum with the star at the end. The
 * final pieces are also triangulated, so that their filling must match their area.
 */
#include <gtest/gtest.h>

#include <cstdlib>
#include <random>

#include "engine/slicing/Kerfline.h"

using namespace engine;

static const Polygon kSquare{{0, 0}, {2, 0}, {2, 2}, {0, 2}};
// A base of 5 by 1 with three teeth of 1 by 2, so 11 in all. A cut at y = 2 takes 1 off each tooth
// and leaves 8.
static const Polygon kComb{{0, 0}, {5, 0}, {5, 3}, {4, 3}, {4, 1}, {3, 1}, {3, 3}, {2, 3}, {2, 1}, {1, 1}, {1, 3}, {0, 3}};

TEST(Kerfline, PiecesByCase) {
  struct { const char* name; Polygon polygon; Vec2 from, to; std::vector<float> areas; } cases[] = {
      {"through the middle", kSquare, {-1, 1}, {3, 1}, {2, 2}},
      {"through two corners", kSquare, {-1, -1}, {3, 3}, {2, 2}},
      {"along an edge", kSquare, {-1, 0}, {3, 0}, {4}},
      {"past it", kSquare, {-1, 5}, {3, 5}, {4}},
      {"three teeth off a comb", kComb, {-1, 2}, {6, 2}, {1, 1, 1, 8}},
      {"through the notches' floor", kComb, {-1, 1}, {6, 1}, {2, 2, 2, 5}},
  };
  for (auto& c : cases) {
    std::vector<float> areas;
    for (auto& piece : Kerfline::Slice(c.polygon, c.from, c.to)) areas.push_back(Kerfline::GetArea(piece));
    // The pieces may come in any order, so the expected areas are listed from small to large.
    std::sort(areas.begin(), areas.end());
    ASSERT_EQ(areas.size(), c.areas.size()) << c.name;
    for (size_t i = 0; i < areas.size(); ++i) EXPECT_NEAR(areas[i], c.areas[i], 1e-4) << c.name;
  }
}

// Adds the triangles without their sign, so a flipped one can't cancel another. Overlaps make the
// sum too large, gaps too small.
static float FilledArea(const Polygon& polygon) {
  auto corners = Kerfline::Triangulate(polygon);
  float sum = 0;
  for (size_t i = 0; i + 2 < corners.size(); i += 3)
    sum += std::fabs(Cross(polygon[corners[i + 1]] - polygon[corners[i]], polygon[corners[i + 2]] - polygon[corners[i]])) / 2;
  return sum;
}

static bool IsSimple(const Polygon& polygon) {
  size_t n = polygon.size();
  auto turn = [](Vec2 a, Vec2 b, Vec2 c) { return Cross(b - a, c - a); };
  for (size_t i = 0; i < n; ++i)
    for (size_t k = i + 2; k < n; ++k) {
      // The first and the last edge share corner 0 and would always count as touching.
      if (i == 0 && k == n - 1) continue;
      Vec2 a = polygon[i], b = polygon[i + 1], c = polygon[k], d = polygon[(k + 1) % n];
      // Zero counts as crossing, so outlines that merely touch themselves are turned down too.
      if (turn(a, b, c) * turn(a, b, d) <= 0 && turn(c, d, a) * turn(c, d, b) <= 0) return false;
    }
  return n >= 3;
}

// Cuts random polygons and their pieces again and again; SLICES=1000000 makes it a long one.
TEST(Kerfline, NoCutLosesPaper) {
  std::mt19937 chance(7);
  auto between = [&](float a, float b) { return a + (b - a) * float(chance()) / float(std::mt19937::max()); };
  const char* wanted = std::getenv("SLICES");
  int cuts = wanted ? std::atoi(wanted) : 60000;
  while (cuts > 0) {
    // A star around its middle is simple, and mostly not convex; some corners meet the grid that the lines run on.
    Polygon star;
    int corners = 3 + int(chance() % 14);
    for (int i = 0; i < corners; ++i) {
      // A corner strays by at most 0.8 of a step, so the angles keep rising. With 8 corners,
      // neighbours are at least 9 degrees apart.
      float angle = (float(i) + between(0, 0.8f)) * 2 * kPi / float(corners), r = between(0.3f, 3);
      Vec2 p{std::cos(angle) * r, std::sin(angle) * r};
      if (chance() % 4 == 0) p = {std::round(p.x * 2) / 2, std::round(p.y * 2) / 2};
      // Rounding to halves can put two corners on one spot.
      bool isNew = std::none_of(star.begin(), star.end(), [&](Vec2 q) { return Length(p - q) < 0.01f; });
      if (isNew) star.push_back(p);
    }
    std::vector<Polygon> pieces{star};
    float whole = Kerfline::GetArea(star), lost = 0;
    // Rounding can also make the outline cross itself. Such stars are dropped without counting as
    // cuts.
    if (whole < 0.1f || !IsSimple(star)) continue;
    for (int round = 0; round < 6; ++round) {
      bool straight = chance() % 3 == 0;
      // Straight lines run level at multiples of a half, where they can meet rounded corners
      // exactly.
      Vec2 from{straight ? -4 : between(-4, 4), straight ? std::round(between(-3, 3)) / 2 : between(-4, 4)}, to{between(-4, 4), straight ? from.y : between(-4, 4)};
      std::vector<Polygon> next;
      for (auto& piece : pieces) {
        float before = Kerfline::GetArea(piece), after = 0;
        for (auto& part : Kerfline::Slice(piece, from, to)) after += Kerfline::GetArea(part), next.push_back(part);
        ASSERT_GT(after, before - 0.0006f - 1e-3f * whole);
        // Only losses are booked. A piece that grew makes the final sum too large.
        lost += std::max(0.f, before - after);
        --cuts;
      }
      pieces = std::move(next);
    }
    float sum = 0;
    for (auto& piece : pieces) {
      sum += Kerfline::GetArea(piece);
      ASSERT_NEAR(FilledArea(piece), Kerfline::GetArea(piece), 2e-3f * whole);
    }
    ASSERT_NEAR(sum + lost, whole, 1e-3f * whole);
  }
}
