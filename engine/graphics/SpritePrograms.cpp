#include "engine/graphics/SpritePrograms.h"

#include "engine/graphics/Material.h"

namespace engine {

std::string SpriteVertexText() {
  return R"(
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
layout(location = 3) in vec4 picture;
uniform mat4 view;
out vec2 at;
out vec4 tint;
flat out vec4 whole;
void main() {
  gl_Position = view * vec4(position, 1.0);
  at = uv, tint = color, whole = picture;
})";
}

std::string PlainFragmentText() {
  return R"(
in vec2 at;
in vec4 tint;
flat in vec4 whole;
uniform sampler2D page;
uniform float cut;
out vec4 result;
void main() {
  result = texture(page, at, -0.4);
  result = whole.z > 0.0 ? result * tint : vec4(tint.rgb, result.a * tint.a);
  if (result.a <= cut) discard;
})";
}

// Every effect is skipped while its parameter is neutral; a whole batch shares the parameters, so skipping is free.
std::string LookFragmentText() {
  return "uniform vec4 values[" + std::to_string(Material::kMostParameters) + "];\n" + Material::Defines() + R"(
in vec2 at;
in vec4 tint;
flat in vec4 whole;
uniform sampler2D page;
uniform float cut;
uniform float now;
uniform vec4 water;
out vec4 result;

float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}
float fibres(vec2 p) { return noise(p) * 0.6 + noise(p * 2.7 + 9.0) * 0.4; }

vec3 toHsv(vec3 c) {
  vec4 p = mix(vec4(c.bg, -1.0, 2.0 / 3.0), vec4(c.gb, 0.0, -1.0 / 3.0), step(c.b, c.g));
  vec4 q = mix(vec4(p.xyw, c.r), vec4(c.r, p.yzx), step(p.x, c.r));
  float d = q.x - min(q.w, q.y);
  return vec3(abs(q.z + (q.w - q.y) / (6.0 * d + 1e-6)), d / (q.x + 1e-6), q.x);
}
vec3 fromHsv(vec3 c) {
  vec3 p = abs(fract(c.xxx + vec3(1.0, 2.0 / 3.0, 1.0 / 3.0)) * 6.0 - 3.0);
  return c.z * mix(vec3(1.0), clamp(p - 1.0, 0.0, 1.0), c.y);
}

// The picture at a place of its own, 0..1; beyond its edge there is nothing.
vec4 look(vec2 p) {
  vec2 inside = step(vec2(0.0), p) * step(p, vec2(1.0));
  return texture(page, whole.xy + clamp(p, 0.0, 1.0) * whole.zw, -0.4) * inside.x * inside.y;
}

vec4 blurred(vec2 p, float strength) {
  vec2 r = vec2(strength * 0.0022) * vec2(1.0, whole.z / max(whole.w, 1e-5));
  vec4 sum = look(p) * 2.0;
  for (int i = 0; i < 8; ++i) {
    float a = float(i) * 0.785398 + 0.3;
    sum += look(p + vec2(cos(a), sin(a)) * r * (i % 2 == 0 ? 1.0 : 0.55));
  }
  return sum / 10.0;
}

void main() {
  if (whole.z <= 0.0) {
    result = vec4(tint.rgb, texture(page, at).a * tint.a * _Alpha);
    if (result.a <= cut) discard;
    return;
  }
  vec2 p = (at - whole.xy) / whole.zw;
  if (_ShakeBending != 0.0) p.x += _ShakeBending * (1.0 - p.y) * (1.0 - p.y) * 0.2;
  if (DOODLE_ON > 0.0) p += (vec2(noise(p * 9.0 + floor(now * 6.0) * 7.3), noise(p * 9.0 + 40.0 + floor(now * 6.0) * 3.1)) - 0.5) * 0.02;
  if (GLITCH_ON > 0.0) {
    float line = hash(vec2(floor(p.y * 24.0), floor(now * 14.0)));
    p.x += (line - 0.5) * 0.02 * _GlitchAmount * step(0.7, line);
  }
  if (WATER_ON > 0.0) p += vec2(sin(p.y * 40.0 + water.x * 9.0), cos(p.x * 26.0 + water.y * 9.0)) * 0.006;
  if (_PixelateSize < 511.0) p = (floor(p * _PixelateSize) + 0.5) / _PixelateSize;

  vec4 c = _BlurIntensity > 0.0 ? blurred(p, _BlurIntensity) : look(p);
  c *= tint * _Color * _TintColor;

  if (_HSVAAdjust != vec4(0.0)) {
    vec3 hsv = toHsv(c.rgb);
    if (hsv.x >= _HSVRangeMin) c.rgb = fromHsv(vec3(hsv.x + _HSVAAdjust.x, clamp(hsv.yz + _HSVAAdjust.yz, 0.0, 2.0)));
    c.a *= clamp(1.0 + _HSVAAdjust.w, 0.0, 2.0);
  }
  if (_HSLAAdjust != vec4(0.0)) {
    vec3 hsv = toHsv(c.rgb);
    c.rgb = fromHsv(vec3(hsv.x + _HSLAAdjust.x, clamp(hsv.y + _HSLAAdjust.y, 0.0, 1.0), hsv.z)) + _HSLAAdjust.z;
    c.a *= clamp(1.0 + _HSLAAdjust.w, 0.0, 1.0);
  }
  if (_ColorRampBlend > 0.0) {
    float light = dot(c.rgb, vec3(0.3, 0.59, 0.11));
    vec3 ramp = mix(vec3(0.03, 0.05, 0.22), mix(vec3(0.16, 0.42, 0.85), vec3(0.85, 0.97, 1.0), clamp(light * 2.0 - 1.0, 0.0, 1.0)), clamp(light * 2.0, 0.0, 1.0));
    c.rgb = mix(c.rgb, ramp, _ColorRampBlend);
  }
  if (_OverlayBlend > 0.0) {
    float flow = fibres(p * vec2(5.0, 7.0) + vec2(0.0, now * 0.6));
    c.rgb = mix(c.rgb, _OverlayColor.rgb * (0.35 + flow) * _OverlayGlow, _OverlayBlend * smoothstep(0.35, 0.75, flow));
  }
  if (_OutlineAlpha > 0.0) {
    float wave = _OutlineDistortAmount * 0.02 * noise(p * 14.0 - vec2(0.0, now * 3.0));
    float around = 0.0;
    for (int i = 0; i < 8; ++i) around = max(around, look(p + vec2(cos(float(i) * 0.785), sin(float(i) * 0.785)) * (0.008 + wave)).a);
    float rim = around * (1.0 - c.a);
    c = vec4(mix(_OutlineColor.rgb, c.rgb, c.a), max(c.a, rim * _OutlineAlpha * tint.a));
  }
  if (HOLOGRAM_ON > 0.0) {
    float stripes = 0.55 + 0.45 * sin(p.y * 160.0 + now * 9.0 * _HologramStripesSpeed);
    c = mix(c, vec4(vec3(0.45, 0.9, 1.0) * (dot(c.rgb, vec3(0.4)) + 0.3), c.a * stripes), _HologramBlend);
  }
  c.rgb = mix(c.rgb, vec3(1.0), _FlashAmount) + c.rgb * _Emission;

  // Three ways to go: fading along the paper's fibres, dissolving from below, and burning away.
  if (_FadeAmount > -0.1) c.a *= 1.0 - smoothstep(-0.08, 0.08, _FadeAmount * 1.16 - fibres(p * 7.0) * 0.92 - 0.08);
  if (_DisAmount > -2.0) c.a *= 1.0 - smoothstep(-0.3, 0.3, _DisAmount * 0.65 + fibres(p * 9.0) - p.y);
  if (_Level > 0.0) {
    float left = fibres(p * 8.0) - _Level * 1.05;
    c.rgb = mix(vec3(1.0, 0.55, 0.15) * 1.6, c.rgb, smoothstep(0.0, max(_Edges, 1e-4) * 6.0, left));
    c.a *= step(0.0, left);
  }
  if (_CircleHole_Size_1 > 0.0 || _CircleHole_PosX_1 > -1.0) {
    float away = _CircleHole_Size_1 > 0.0 ? distance(p, vec2(0.5)) - _CircleHole_Size_1 * 0.75
                                          : _CircleHole_PosX_1 * 1.4 + 0.4 - p.x;
    c.a *= smoothstep(0.0, max(_CircleHole_Dist_1, 0.02), away);
  }
  c.a *= _Alpha;
  if (c.a <= cut) discard;
  result = c;
})";
}

}  // namespace engine
