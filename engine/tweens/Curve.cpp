/*
 * Cuts cubic pieces into short straight steps and keeps the running length after each, so that a
 * share of the whole length can be turned into a place. `Through` and `Bezier` build the pieces by
 * way of `Add`, and `At` searches the lengths.
 */
#include "engine/tweens/Curve.h"

#include <algorithm>

namespace engine {

constexpr int kSteps = 20;

Vec3 Curve::Piece::At(float t) const {
  float u = 1 - t;
  return a * (u * u * u) + b * (3 * u * u * t) + c * (3 * u * t * t) + d * (t * t * t);
}

void Curve::Add(Piece piece) {
  Vec3 last = piece.a;
  for (int i = 1; i <= kSteps; ++i) {
    Vec3 next = piece.At(float(i) / kSteps);
    lengths_.push_back((lengths_.empty() ? 0 : lengths_.back()) + Length(next - last));
    last = next;
  }
  pieces_.push_back(piece);
}

Curve Curve::Through(const std::vector<Vec3>& points) {
  Curve curve;
  long count = long(points.size());
  bool closed = count > 2 && Same(points.front(), points.back());
  auto point = [&](long i) {
    // A closed way has count - 1 different points, so the index wraps past the doubled one: of 5
    // points, -1 gives 3 and 5 gives 1.
    if (closed) i = (i + count - 1) % (count - 1);
    return points[size_t(std::clamp(i, 0L, count - 1))];
  };
  for (long i = 0; i + 1 < count; ++i)
    curve.Add({point(i), point(i) + (point(i + 1) - point(i - 1)) / 6, point(i + 1) - (point(i + 2) - point(i)) / 6,
               point(i + 1)});
  return curve;
}

Curve Curve::Bezier(Vec3 start, const std::vector<Vec3>& triples) {
  Curve curve;
  for (size_t i = 0; i + 2 < triples.size(); i += 3) {
    curve.Add({start, triples[i + 1], triples[i + 2], triples[i]});
    start = triples[i];
  }
  return curve;
}

Vec3 Curve::At(float share) const {
  if (pieces_.empty()) return {};
  float wanted = Clamp01(share) * lengths_.back();
  size_t step = size_t(std::lower_bound(lengths_.begin(), lengths_.end(), wanted) - lengths_.begin());
  if (step >= lengths_.size() || share >= 1) return pieces_.back().d;
  float before = step ? lengths_[step - 1] : 0, length = lengths_[step] - before;
  // Points that coincide make steps of no length; the test avoids 0 / 0.
  float part = length > 0 ? (wanted - before) / length : 0;
  // With kSteps lengths to a piece, step 25 lies in piece 1, from t = 5/20 on.
  return pieces_[step / kSteps].At((float(step % kSteps) + part) / kSteps);
}

}  // namespace engine
