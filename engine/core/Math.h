#pragma once
#include <cmath>

// Points, colours and rotations as the whole game uses them: x to the right, y up, z away from the viewer.
namespace engine {

inline constexpr float kPi = 3.14159265358979f;
inline constexpr float kDegrees = kPi / 180;  // radians in one degree

struct Vec2 {
  float x = 0, y = 0;
  constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
  constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
  constexpr Vec2 operator-() const { return {-x, -y}; }
  constexpr Vec2 operator*(float f) const { return {x * f, y * f}; }
  constexpr Vec2 operator/(float f) const { return {x / f, y / f}; }
  constexpr Vec2& operator+=(Vec2 o) { return *this = *this + o; }
  constexpr Vec2& operator-=(Vec2 o) { return *this = *this - o; }
  constexpr Vec2& operator*=(float f) { return *this = *this * f; }
};

struct Vec3 {
  float x = 0, y = 0, z = 0;
  constexpr Vec3() = default;
  constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  constexpr Vec3(Vec2 v, float z = 0) : x(v.x), y(v.y), z(z) {}
  constexpr operator Vec2() const { return {x, y}; }
  constexpr Vec3 operator+(Vec3 o) const { return {x + o.x, y + o.y, z + o.z}; }
  constexpr Vec3 operator-(Vec3 o) const { return {x - o.x, y - o.y, z - o.z}; }
  constexpr Vec3 operator-() const { return {-x, -y, -z}; }
  constexpr Vec3 operator*(float f) const { return {x * f, y * f, z * f}; }
  constexpr Vec3 operator/(float f) const { return {x / f, y / f, z / f}; }
  constexpr Vec3& operator+=(Vec3 o) { return *this = *this + o; }
  constexpr Vec3& operator-=(Vec3 o) { return *this = *this - o; }
  constexpr Vec3& operator*=(float f) { return *this = *this * f; }
};

constexpr float Dot(Vec2 a, Vec2 b) { return a.x * b.x + a.y * b.y; }
constexpr float Dot(Vec3 a, Vec3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
constexpr float Cross(Vec2 a, Vec2 b) { return a.x * b.y - a.y * b.x; }
constexpr Vec3 Cross(Vec3 a, Vec3 b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
template <class V> float Length(V v) { return std::sqrt(Dot(v, v)); }
// A vector too short to have a direction gives zero.
template <class V> V Normalise(V v) {
  float length = Length(v);
  return length > 1e-5f ? v / length : V{};
}
// Two points count as one when they lie closer than a hundred-thousandth.
template <class V> bool Same(V a, V b) { return Dot(a - b, a - b) < 1e-10f; }

constexpr float Clamp(float v, float low, float high) { return v < low ? low : v > high ? high : v; }
constexpr float Clamp01(float v) { return Clamp(v, 0, 1); }
// Goes from a to b while t goes from 0 to 1, and stays there beyond.
template <class V> constexpr V Lerp(V a, V b, float t) { return a + (b - a) * Clamp01(t); }
// Back and forth between 0 and length.
inline float PingPong(float t, float length) {
  t -= std::floor(t / (2 * length)) * 2 * length;
  return length - std::fabs(t - length);
}

struct Color {
  float r = 1, g = 1, b = 1, a = 1;
  constexpr Color operator+(Color o) const { return {r + o.r, g + o.g, b + o.b, a + o.a}; }
  constexpr Color operator-(Color o) const { return {r - o.r, g - o.g, b - o.b, a - o.a}; }
  constexpr Color operator*(float f) const { return {r * f, g * f, b * f, a * f}; }
  constexpr Color operator*(Color o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
  constexpr bool operator==(const Color&) const = default;
  constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
};

struct Rect {  // a box by its lower left corner and its size
  float x = 0, y = 0, width = 0, height = 0;
  constexpr bool Contains(Vec2 p) const {
    return p.x >= x && p.y >= y && p.x <= x + width && p.y <= y + height;
  }
  constexpr Vec2 Centre() const { return {x + width / 2, y + height / 2}; }
  constexpr bool operator==(const Rect&) const = default;
};

struct Quat {
  float x = 0, y = 0, z = 0, w = 1;
  Quat operator*(Quat o) const;
  Vec3 operator*(Vec3 v) const;
  constexpr Quat Inverse() const { return {-x, -y, -z, w}; }
  // Degrees about z, then x, then y; read back in [0, 360).
  static Quat FromEuler(Vec3 degrees);
  Vec3 Euler() const;
  static Quat AroundAxis(Vec3 axis, float degrees);
  static Quat Look(Vec3 forward, Vec3 up = {0, 1, 0});
  static Quat Slerp(Quat from, Quat to, float t);
};

struct Mat4 {  // column by column, as the graphics library takes it
  float m[16] = {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};
  Mat4 operator*(const Mat4& o) const;
  Vec3 Point(Vec3 p) const;      // moves, turns and scales
  Vec3 Direction(Vec3 v) const;  // only turns and scales
  Mat4 Inverse() const;
  static Mat4 Place(Vec3 position, Quat rotation, Vec3 scale);
  // Looks along +z; what lies at `near` is drawn before everything else.
  static Mat4 Perspective(float verticalDegrees, float aspect, float near, float far);
  static Mat4 Flat(float left, float right, float bottom, float top, float near, float far);
};

// Smooth noise between 0 and 1; neighbouring places have neighbouring values.
float SmoothNoise(float x, float y = 0);

}  // namespace engine
