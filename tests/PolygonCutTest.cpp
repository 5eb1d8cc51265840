/*
 * Checks the cutting of polygons by their areas: pieces must add up to the whole, and each piece
 * must be filled by its own triangles. A table of cuts with known results comes first. Then stars
 * and spirals made by chance are cut in six rounds, every piece of one round going into the next,
 * so that Slice also has to cope with its own results. Chance starts from a fixed seed, so a
 * failure can be repeated with the same number of cuts.
 */
#include <gtest/gtest.h>

#include <cstdlib>
#include <random>

#include "engine/core/PolygonCut.h"

using namespace engine;

// Its area is 4, so an uncut square shows up in the table as a single 4.
static const Polygon kSquare{{0, 0}, {2, 0}, {2, 2}, {0, 2}};
// Three teeth, 1 wide and 2 high, stand on a bar of 5 by 1, which makes an area of 11.
static const Polygon kComb{{0, 0}, {5, 0}, {5, 3}, {4, 3}, {4, 1}, {3, 1},
                           {3, 3}, {2, 3}, {2, 1}, {1, 1}, {1, 3}, {0, 3}};

// Only the areas are compared, sorted, so the order of the pieces is free. The cut through one
// tooth ends in the first notch: the tip of 1 falls and 10 stay. The cut at 1.9 stops short of the
// edge at 2 and parts nothing.
TEST(PolygonCut, PiecesByCase) {
  struct { const char* name; Polygon polygon; Vec2 from, to; std::vector<float> areas; } cases[] = {
      {"through the middle", kSquare, {-1, 1}, {3, 1}, {2, 2}},
      {"through two corners", kSquare, {-1, -1}, {3, 3}, {2, 2}},
      {"along an edge", kSquare, {-1, 0}, {3, 0}, {4}},
      {"one tooth alone", kComb, {-1, 2}, {1.5f, 2}, {1, 10}},
      {"not quite through", kSquare, {-1, 1}, {1.9f, 1}, {4}},
      {"past it", kSquare, {-1, 5}, {3, 5}, {4}},
      {"three teeth off a comb", kComb, {-1, 2}, {6, 2}, {1, 1, 1, 8}},
      {"through the notches' floor", kComb, {-1, 1}, {6, 1}, {2, 2, 2, 5}},
  };
  for (auto& c : cases) {
    std::vector<float> areas;
    for (auto& piece : PolygonCut::Slice(c.polygon, c.from, c.to)) areas.push_back(PolygonCut::GetArea(piece));
    std::sort(areas.begin(), areas.end());
    ASSERT_EQ(areas.size(), c.areas.size()) << c.name;
    for (size_t i = 0; i < areas.size(); ++i) EXPECT_NEAR(areas[i], c.areas[i], 1e-4) << c.name;
  }
}

static float FilledArea(const Polygon& polygon) {
  auto corners = PolygonCut::Triangulate(polygon);
  float sum = 0;
  // Triangles come as three corner indices each. Sizes are added without their sign, so overlaps
  // make the sum too big and gaps too small.
  for (size_t i = 0; i + 2 < corners.size(); i += 3)
    sum +=
        std::fabs(Cross(polygon[corners[i + 1]] - polygon[corners[i]], polygon[corners[i + 2]] - polygon[corners[i]])) /
        2;
  return sum;
}

static bool IsSimple(const Polygon& polygon) {
  size_t n = polygon.size();
  auto turn = [](Vec2 a, Vec2 b, Vec2 c) { return Cross(b - a, c - a); };
  for (size_t i = 0; i < n; ++i)
    for (size_t k = i + 2; k < n; ++k) {
      // The first and the last edge share a corner, so they always touch and must not count as
      // crossing.
      if (i == 0 && k == n - 1) continue;
      Vec2 a = polygon[i], b = polygon[i + 1], c = polygon[k], d = polygon[(k + 1) % n];
      // Two edges cross when each has the other's ends on both sides. Zero counts as well, so mere
      // touching makes a polygon unfit.
      if (turn(a, b, c) * turn(a, b, d) <= 0 && turn(c, d, a) * turn(c, d, b) <= 0) return false;
    }
  return n >= 3;
}

// Cuts random polygons and their pieces again and again; SLICES=100000000 makes it a long one.
class Slicing : public testing::Test {
 protected:
  std::mt19937 chance{7};
  float Between(float a, float b) { return a + (b - a) * float(chance()) / float(std::mt19937::max()); }

  // Around its middle, mostly not convex; some corners meet the grid that the lines run on.
  Polygon Star() {
    Polygon star;
    int corners = 3 + int(chance() % 14);
    for (int i = 0; i < corners; ++i) {
      // Each corner stays within the first 0.8 of its own slice of the circle, so the corners go
      // round in order.
      float angle = (float(i) + Between(0, 0.8f)) * 2 * kPi / float(corners), r = Between(0.3f, 3);
      Vec2 p{std::cos(angle) * r, std::sin(angle) * r};
      // About a quarter of the corners land on half units, where the straight cuts run, so lines
      // right through a corner happen often.
      if (chance() % 4 == 0) p = {std::round(p.x * 2) / 2, std::round(p.y * 2) / 2};
      if (std::none_of(star.begin(), star.end(), [&](Vec2 q) { return Length(p - q) < 0.01f; })) star.push_back(p);
    }
    return star;
  }
  // A band that winds inwards: a straight line cuts it into many.
  Polygon Spiral() {
    Polygon outside, inside;
    int corners = 6 + int(chance() % 24);
    for (int i = 0; i < corners; ++i) {
      // At 0.6 a corner, one turn takes over ten corners and draws the band in by about 0.84, more
      // than its greatest width of 0.5, so its windings stay apart.
      float angle = float(i) * 0.6f, r = 3 - float(i) * 0.08f, width = Between(0.1f, 0.5f);
      outside.push_back({std::cos(angle) * r, std::sin(angle) * r});
      inside.push_back({std::cos(angle) * (r - width), std::sin(angle) * (r - width)});
    }
    // The inner side is joined backwards, which closes the band into one outline.
    outside.insert(outside.end(), inside.rbegin(), inside.rend());
    return outside;
  }
};

TEST(PolygonCut, ABladeWithGoodWillNeedNotGoAllTheWay) {
  // The last argument acts as a share of the way through: here 0.9 of 2 stays uncut, which is 0.45
  // and passes, while 1.1 of 2 is 0.55 and does not.
  EXPECT_EQ(PolygonCut::Slice(kSquare, {0.9f, 1}, {3, 1}, 0.5f).size(), 2u);
  EXPECT_EQ(PolygonCut::Slice(kSquare, {1.1f, 1}, {3, 1}, 0.5f).size(), 1u);
}

TEST_F(Slicing, NoCutLosesPaper) {
  const char* wanted = std::getenv("SLICES");
  for (long cuts = wanted ? std::atol(wanted) : 1000000; cuts > 0;) {
    Polygon whole = chance() % 3 ? Star() : Spiral();
    float area = PolygonCut::GetArea(whole), dust = 0;
    // Shapes that are tiny or cross themselves are left out and do not count as cuts.
    if (area < 0.1f || !IsSimple(whole)) continue;
    std::vector<Polygon> pieces{whole};
    for (int round = 0; round < 6; ++round) {
      bool straight = chance() % 3 == 0;
      // Every third line is level and runs on a half unit, to meet the corners laid there.
      Vec2 from{straight ? -4 : Between(-4, 4), straight ? std::round(Between(-3, 3)) / 2 : Between(-4, 4)},
          to{Between(-4, 4), straight ? from.y : Between(-4, 4)};
      // Half of the lines are made three times as long, so that more of them go all the way
      // through.
      if (chance() % 2) to = from + (to - from) * 3;
      std::vector<Polygon> next;
      for (auto& piece : pieces) {
        auto parts = PolygonCut::Slice(piece, from, to);
        next.insert(next.end(), parts.begin(), parts.end());
        // Each crossing may leave a crumb that is too small to fall.
        if (parts.size() > 1) dust += PolygonCut::kLeastArea * float(parts.size());
        --cuts;
      }
      pieces = std::move(next);
    }
    float sum = 0;
    for (auto& piece : pieces) {
      sum += PolygonCut::GetArea(piece);
      // Measured against the whole's area, since a thin sliver's own area would allow almost no
      // rounding.
      ASSERT_NEAR(FilledArea(piece), PolygonCut::GetArea(piece), 1e-3f * area);
    }
    // Crumbs may be missing from the sum, so they widen the lower bound only; cutting must never
    // add paper.
    ASSERT_GT(sum, area * 0.999f - dust);
    ASSERT_LT(sum, area * 1.001f);
  }
}
