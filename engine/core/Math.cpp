/*
 * Works out rotations, transforms and noise. Angles come in as degrees and are turned into radians
 * inside. Products of rotations and of matrices apply the right factor first, and `FromEuler` and
 * `Look` rely on that order. Rotating a vector assumes a quaternion of length one, which
 * `AroundAxis` gives for an axis that has a direction.
 */
#include "engine/core/Math.h"

#include <utility>

namespace engine {

Quat Quat::operator*(Quat o) const {
  return {w * o.x + x * o.w + y * o.z - z * o.y, w * o.y - x * o.z + y * o.w + z * o.x,
          w * o.z + x * o.y - y * o.x + z * o.w, w * o.w - x * o.x - y * o.y - z * o.z};
}

Vec3 Quat::operator*(Vec3 v) const {
  // For unit length this equals q * v * q.Inverse(), with two cross products instead of two full
  // products.
  Vec3 axis{x, y, z}, t = Cross(axis, v) * 2;
  return v + t * w + Cross(axis, t);
}

Quat Quat::AroundAxis(Vec3 axis, float degrees) {
  float half = degrees * kDegrees / 2;
  Vec3 a = Normalise(axis) * std::sin(half);
  return {a.x, a.y, a.z, std::cos(half)};
}

Quat Quat::FromEuler(Vec3 degrees) {
  return AroundAxis({0, 1, 0}, degrees.y) * AroundAxis({1, 0, 0}, degrees.x) *
         AroundAxis({0, 0, 1}, degrees.z);
}

Vec3 Quat::Euler() const {
  auto positive = [](float radians) {
    // Adding two full turns first lifts negative angles, as `fmod` keeps the sign: -90 becomes 630
    // and then 270.
    float degrees = std::fmod(radians / kDegrees + 720, 360.f);
    return degrees > 359.9999f ? 0 : degrees;
  };
  float sinX = Clamp(2 * (w * x - y * z), -1, 1);
  // Looking straight up or down, y and z turn about the same line, so the whole turn is given to
  // y.
  if (std::fabs(sinX) > 0.99999f) return {positive(std::asin(sinX)), positive(2 * std::atan2(y, w)), 0};
  return {positive(std::asin(sinX)), positive(std::atan2(2 * (w * y + x * z), 1 - 2 * (x * x + y * y))),
          positive(std::atan2(2 * (w * z + x * y), 1 - 2 * (x * x + z * z)))};
}

Quat Quat::Look(Vec3 forward, Vec3 up) {
  Vec3 f = Normalise(forward);
  if (Same(f, Vec3{})) return {};
  // A positive turn about x tips +z downwards, hence the minus: looking straight up gives -90.
  float pitch = -std::asin(Clamp(f.y, -1, 1)) / kDegrees;
  float yaw = std::atan2(f.x, f.z) / kDegrees;
  Quat look = FromEuler({pitch, yaw, 0});
  // Seen from the turned frame, `up` shows how much roll about z is still missing.
  Vec3 wanted = look.Inverse() * up;
  return look * AroundAxis({0, 0, 1}, -std::atan2(wanted.x, wanted.y) / kDegrees);
}

Quat Quat::Slerp(Quat a, Quat b, float t) {
  float cosine = a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w;
  // q and -q are the same rotation; flipping one takes the shorter way.
  if (cosine < 0) b = {-b.x, -b.y, -b.z, -b.w}, cosine = -cosine;
  float ka = 1 - t, kb = t;
  // For nearly equal rotations the sine would come close to zero, so the plain blend is used and
  // normalised below.
  if (cosine < 0.9995f) {
    float angle = std::acos(cosine), s = std::sin(angle);
    ka = std::sin(ka * angle) / s, kb = std::sin(kb * angle) / s;
  }
  Quat q{a.x * ka + b.x * kb, a.y * ka + b.y * kb, a.z * ka + b.z * kb, a.w * ka + b.w * kb};
  float length = std::sqrt(q.x * q.x + q.y * q.y + q.z * q.z + q.w * q.w);
  return {q.x / length, q.y / length, q.z / length, q.w / length};
}

Mat4 Mat4::operator*(const Mat4& o) const {
  Mat4 result;
  for (int column = 0; column < 4; ++column)
    for (int row = 0; row < 4; ++row) {
      float sum = 0;
      for (int k = 0; k < 4; ++k) sum += m[k * 4 + row] * o.m[column * 4 + k];
      result.m[column * 4 + row] = sum;
    }
  return result;
}

Vec3 Mat4::Direction(Vec3 v) const {
  return {m[0] * v.x + m[4] * v.y + m[8] * v.z, m[1] * v.x + m[5] * v.y + m[9] * v.z,
          m[2] * v.x + m[6] * v.y + m[10] * v.z};
}

Vec3 Mat4::Point(Vec3 p) const { return Direction(p) + Vec3{m[12], m[13], m[14]}; }

Mat4 Mat4::Place(Vec3 position, Quat rotation, Vec3 scale) {
  // The columns are the scaled and turned axes, then the position: a point is scaled, turned and
  // moved, in that order.
  Vec3 x = rotation * Vec3{scale.x, 0, 0}, y = rotation * Vec3{0, scale.y, 0}, z = rotation * Vec3{0, 0, scale.z};
  return {{x.x, x.y, x.z, 0, y.x, y.y, y.z, 0, z.x, z.y, z.z, 0, position.x, position.y, position.z, 1}};
}

Mat4 Mat4::Perspective(float verticalDegrees, float aspect, float near, float far) {
  float f = 1 / std::tan(verticalDegrees * kDegrees / 2), depth = far - near;
  // The lone 1 copies z into w. After the division by w, `near` lands at -1 and `far` at 1.
  return {{f / aspect, 0, 0, 0, 0, f, 0, 0, 0, 0, (far + near) / depth, 1, 0, 0, -2 * far * near / depth, 0}};
}

Mat4 Mat4::Flat(float left, float right, float bottom, float top, float near, float far) {
  float w = right - left, h = top - bottom, d = far - near;
  float x = -(right + left) / w, y = -(top + bottom) / h, z = -(far + near) / d;
  return {{2 / w, 0, 0, 0, 0, 2 / h, 0, 0, 0, 0, 2 / d, 0, x, y, z, 1}};
}

// Gauss-Jordan with pivoting; a matrix that flattens space has no inverse and gives the neutral one.
Mat4 Mat4::Inverse() const {
  Mat4 a = *this, result;
  for (int c = 0; c < 4; ++c) {
    int pivot = c;
    for (int r = c + 1; r < 4; ++r)
      if (std::fabs(a.m[c * 4 + r]) > std::fabs(a.m[c * 4 + pivot])) pivot = r;
    if (std::fabs(a.m[c * 4 + pivot]) < 1e-12f) return {};
    for (int k = 0; k < 4; ++k) {
      std::swap(a.m[k * 4 + c], a.m[k * 4 + pivot]);
      std::swap(result.m[k * 4 + c], result.m[k * 4 + pivot]);
    }
    float scale = 1 / a.m[c * 4 + c];
    for (int k = 0; k < 4; ++k) a.m[k * 4 + c] *= scale, result.m[k * 4 + c] *= scale;
    for (int r = 0; r < 4; ++r) {
      if (r == c) continue;
      // Read before the loop, which overwrites this entry when k is c.
      float f = a.m[c * 4 + r];
      for (int k = 0; k < 4; ++k) {
        a.m[k * 4 + r] -= f * a.m[k * 4 + c];
        result.m[k * 4 + r] -= f * result.m[k * 4 + c];
      }
    }
  }
  return result;
}

static float Hash(int x, int y) {
  // Unsigned numbers wrap on overflow, where signed ones would be undefined.
  unsigned h = unsigned(x) * 374761393u + unsigned(y) * 668265263u;
  h = (h ^ (h >> 13)) * 1274126177u;
  return float((h ^ (h >> 16)) & 0xffffff) / float(0xffffff);
}

float SmoothNoise(float x, float y) {
  // `floor` rather than a bare cast, since -0.5 belongs to cell -1 with 0.5 left over.
  int column = int(std::floor(x)), row = int(std::floor(y));
  auto smooth = [](float t) { return t * t * (3 - 2 * t); };
  float u = smooth(x - float(column)), v = smooth(y - float(row));
  return Lerp(Lerp(Hash(column, row), Hash(column + 1, row), u),
              Lerp(Hash(column, row + 1), Hash(column + 1, row + 1), u), v);
}

}  // namespace engine
