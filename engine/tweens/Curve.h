#pragma once
#include <vector>

#include "engine/core/Math.h"

namespace engine {

// A way through space, travelled at even speed.
class Curve {
 public:
  // Through all points, smoothly; without a corner at the seam when it ends where it begins.
  static Curve Through(const std::vector<Vec3>& points);
  // From a start on, piece by piece: each is given by its end and its two control points, the one near the start first.
  static Curve Bezier(Vec3 start, const std::vector<Vec3>& triples);
  // The place after a share (0..1) of its length.
  Vec3 At(float share) const;

 private:
  struct Piece {
    Vec3 a, b, c, d;
    Vec3 At(float t) const;
  };
  void Add(Piece piece);

  std::vector<Piece> pieces_;
  std::vector<float> lengths_;  // from the start to the end of each step; every piece has as many
};

}  // namespace engine
