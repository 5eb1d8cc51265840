#include "engine/graphics/SpritePrograms.h"

#include "engine/core/Log.h"
#include "engine/graphics/Material.h"

namespace engine {

std::string SpriteVertexText() {
  return R"(
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
layout(location = 3) in vec4 picture;
uniform mat4 view;
out vec4 tint;
out vec4 whole;
out vec2 at;
void main() {
  gl_Position = view * vec4(position, 1.0);
  at = uv, tint = color, whole = picture;
})";
}

std::string SheetFragmentText() {
  return R"(
in vec2 at;
uniform sampler2D page;
out vec4 result;
void main() { result = texture(page, at); })";
}

std::string PlainFragmentText() {
  return R"(
in vec2 at;
in vec4 tint;
in vec4 whole;
uniform sampler2D page;
uniform float cut;
out vec4 result;
void main() {
  result = texture(page, at);
  result = whole.z > 0.0 ? result * tint : vec4(tint.rgb, result.a * tint.a);
  if (result.a <= cut) discard;
})";
}

namespace {

constexpr char kPaints[] = R"(
float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}
float fibres(vec2 p) { return noise(p) * 0.6 + noise(p * 2.7 + 9.0) * 0.4; }

float hueOf(vec3 c) {
  vec4 p = mix(vec4(c.bg, -1.0, 2.0 / 3.0), vec4(c.gb, 0.0, -1.0 / 3.0), step(c.b, c.g));
  vec4 q = mix(vec4(p.xyw, c.r), vec4(c.r, p.yzx), step(p.x, c.r));
  return abs(q.z + (q.w - q.y) / (6.0 * (q.x - min(q.w, q.y)) + 1e-6));
}
vec3 hue(float h) { return clamp(abs(fract(h + vec3(1.0, 2.0 / 3.0, 1.0 / 3.0)) * 6.0 - 3.0) - 1.0, 0.0, 1.0); }

// What is brighter than white turns white, not garish.
vec3 shine(vec3 c) { return min(c, 1.0) + dot(max(c - 1.0, 0.0), vec3(0.35)); }

vec3 moveHsv(vec3 c, vec3 by) {
  float high = max(c.r, max(c.g, c.b)), low = min(c.r, min(c.g, c.b));
  float s = clamp((high - low) / (high + 1e-6) + by.y, 0.0, 1.0);
  s /= 1.0 + max(by.z, 0.0) / max(high, 0.1);  // light that is added is white
  return shine(max(high + by.z, 0.0) * mix(vec3(1.0), hue(hueOf(c) + by.x), s));
}
vec3 moveHsl(vec3 c, vec3 by) {
  float high = max(c.r, max(c.g, c.b)), low = min(c.r, min(c.g, c.b)), l = (high + low) * 0.5;
  float s = clamp((high - low) / (1.0 - abs(2.0 * l - 1.0) + 1e-6) + by.y, 0.0, 1.0);
  l = clamp(l + by.z, 0.0, 1.0);
  return l + (hue(hueOf(c) + by.x) - 0.5) * (1.0 - abs(2.0 * l - 1.0)) * s;
}
)";

// How the picture is read: `p` is a place on it, 0 to 1 from its upper left corner.
constexpr char kReading[] = R"(
vec4 look(vec2 p) {
  vec2 inside = step(vec2(0.0), p) * step(p, vec2(1.0));
  return texture(page, whole.xy + clamp(p, 0.0, 1.0) * whole.zw) * inside.x * inside.y;
}

// Paper is what hides the things behind it; the soft shadow round it doesn't count.
float paper(vec2 p) { return smoothstep(0.65, 0.8, look(p).a); }

#if TAPS
vec4 blurred(vec2 p, float strength) {
  vec2 reach = strength * 0.0022 * vec2(1.0, whole.z / max(whole.w, 1e-5));
  float turn = hash(gl_FragCoord.xy) * 6.28318;
  vec4 sum = vec4(0.0);
  for (int i = 0; i < 20; ++i) {
    float a = float(i) * 2.399963 + turn;
    vec4 c = look(p + vec2(cos(a), sin(a)) * reach * sqrt((float(i) + 0.5) / 20.0));
    sum += vec4(c.rgb * c.a, c.a);
  }
  return vec4(sum.rgb / max(sum.a, 1e-4), sum.a / 20.0);
}

vec2 bent(vec2 p) {
  if (_ShakeBending != 0.0) p.x += _ShakeBending * (0.35 + 0.65 * sin(now * 1.9 + whole.x * 90.0)) * (1.0 - p.y) * (1.0 - p.y) * 0.2;
  if (DOODLE_ON > 0.0) {
    float again = floor(now * 6.0) * 7.3;
    p += (vec2(noise(p * 7.0 + again), noise(p * 7.0 + 40.0 + again)) - 0.5) * 0.05;
  }
  if (GLITCH_ON > 0.0) {
    float line = hash(vec2(floor(p.y * 24.0), floor(now * 14.0)));
    p.x += (line - 0.5) * 0.02 * _GlitchAmount * step(0.7, line);
  }
  if (WATER_ON > 0.0) {
    vec2 ripple = vec2(noise(p * vec2(5.0, 26.0) + water.xy * 3.0), noise(p * vec2(9.0, 40.0) + water.zw * 3.0)) - 0.5;
    p += ripple * vec2(0.035, 0.012) * smoothstep(0.0, 0.15, p.y);
  }
  if (_PixelateSize < 511.0) p = (floor(p * _PixelateSize) + 0.5) / _PixelateSize;
  return p;
}
#endif
)";

constexpr char kLight[] = R"(
vec3 vision(vec3 c) {
  float light = dot(c, vec3(0.3, 0.59, 0.11)) * 2.0;
  vec3 bright = mix(vec3(0.16, 0.42, 0.85), vec3(0.85, 0.97, 1.0), clamp(light - 1.0, 0.0, 1.0));
  return mix(vec3(0.03, 0.05, 0.22), bright, clamp(light, 0.0, 1.0));
}

#if TAPS
vec4 outlined(vec4 c, vec2 p) {
  vec2 reach = vec2(0.014, 0.014 * whole.z / max(whole.w, 1e-5));
  float around = 0.0;
  for (int i = 0; i < 12; ++i) {
    float a = float(i) * 0.523599;
    vec2 way = vec2(cos(a), sin(a)) * reach;
    // Flames lick upwards.
    if (_OutlineDistortAmount > 0.0)
      way = way * (1.0 + _OutlineDistortAmount * noise(p * 11.0 + vec2(0.0, now * 2.2))) +
            vec2(0.0, reach.y * 3.0 * _OutlineDistortAmount * noise(p * vec2(13.0, 5.0) + vec2(0.0, now * 2.6)));
    around = max(around, paper(p + way));
  }
  float inside = smoothstep(0.65, 0.8, c.a), rim = around * (1.0 - inside) * _OutlineAlpha;
  return vec4(mix(c.rgb, _OutlineColor.rgb, rim), max(c.a, rim));
}

#endif
#if COLOURS
// Black blood runs into the paper from its edges, along the fibres; `_Ink` says how far.
vec3 inked(vec3 c, vec2 p) {
  vec2 square = vec2(1.0, whole.z / max(whole.w, 1e-5));
  float outside = 0.0;
  for (int i = 0; i < 16; ++i) {
    float a = float(i) * 2.399963, far = _Ink * (i < 8 ? 0.1 : 0.2);
    outside += 1.0 - paper(p + vec2(cos(a), sin(a)) * square * far);
  }
  float wet = outside / 16.0 + (fibres(p * vec2(16.0, 7.0)) - 0.5) * 0.55 * _Ink;
  return mix(c, vec3(0.07, 0.035, 0.1), smoothstep(0.16, 0.3, wet) * 0.88);
}
#endif

#if LEAVES
// Three ways to go: torn along the paper's fibres, dissolved from below, burnt.
vec4 leaving(vec4 c, vec2 p) {
  if (_FadeAmount > 0.0) {
    float left = fibres(p * 7.0) * 0.92 + 0.04 - _FadeAmount;
    c.rgb = mix(vec3(1.0, 0.98, 0.94), c.rgb, smoothstep(0.0, 0.05, left));
    c.a *= smoothstep(0.0, 0.012, left);
  }
  if (_DisAmount > -2.0) c.a *= 1.0 - smoothstep(-0.3, 0.3, _DisAmount * 0.65 + fibres(p * 9.0) - p.y);
  if (_Level > 0.0) {
    float left = fibres(p * 8.0) - _Level * 1.05;
    c.rgb = mix(vec3(1.6, 0.88, 0.24), c.rgb, smoothstep(0.0, max(_Edges, 1e-4) * 6.0, left));
    c.a *= step(0.0, left);
  }
  if (_CircleHole_Size_1 > 0.0) {
    float soft = max(_CircleHole_Dist_1 * 0.71, 0.02), radius = _CircleHole_Size_1 * (0.71 + soft);
    c.a *= smoothstep(radius - soft, radius, distance(p, vec2(clamp(_CircleHole_PosX_1, 0.0, 1.0), 0.5)));
  }
  if (_CircleHole_PosX_1 < 0.5) {
    float edge = (_CircleHole_PosX_1 + 1.0) * 0.75 + noise(p * 19.0) * 0.03;
    c.a *= 1.0 - smoothstep(edge - 0.06, edge, p.x);
  }
  return c;
}
#endif
)";

constexpr char kLook[] = R"(
void main() {
  if (whole.z <= 0.0) {
    result = vec4(tint.rgb, texture(page, at).a * tint.a * _Alpha);
    if (result.a <= cut) discard;
    return;
  }
  vec2 p = (at - whole.xy) / whole.zw;
#if TAPS
  p = bent(p);
  vec4 c = _BlurIntensity > 0.0 ? blurred(p, _BlurIntensity) : look(p);
  if (_OutlineAlpha > 0.0) c = outlined(c, p);
#else
  vec4 c = texture(page, at);
#endif
  c *= tint * _Color * _TintColor;
#if COLOURS
  if (_HSVAAdjust != vec4(0.0)) {
    if (hueOf(c.rgb) >= _HSVRangeMin) c.rgb = moveHsv(c.rgb, _HSVAAdjust.xyz);
    c.a *= clamp(1.0 + _HSVAAdjust.w, 0.0, 2.0);
  }
  if (_Ink > 0.0) c.rgb = inked(c.rgb, p);
  if (_HSLAAdjust != vec4(0.0)) c = vec4(moveHsl(c.rgb, _HSLAAdjust.xyz), c.a * clamp(1.0 + _HSLAAdjust.w, 0.0, 1.0));
  if (_ColorRampBlend > 0.0) c.rgb = mix(c.rgb, vision(c.rgb), _ColorRampBlend);
  if (_OverlayBlend > 0.0) {
    float vein = 1.0 - abs(fibres(p * vec2(4.0, 5.5) + vec2(0.0, now * 0.35)) * 2.0 - 1.0);
    c.rgb = shine(c.rgb + _OverlayColor.rgb * pow(vein, 11.0) * _OverlayGlow * _OverlayBlend * 0.45);
  }
  if (HOLOGRAM_ON > 0.0) {
    float stripes = 0.55 + 0.45 * sin(p.y * 160.0 + now * 9.0 * _HologramStripesSpeed);
    c = mix(c, vec4(vec3(0.45, 0.9, 1.0) * (dot(c.rgb, vec3(0.4)) + 0.3), c.a * stripes), _HologramBlend);
  }
  c.rgb = mix(shine(c.rgb + (c.rgb + dot(c.rgb, vec3(0.33))) * 0.5 * _Emission), vec3(1.0), _FlashAmount);
#endif
#if LEAVES
  c = leaving(c, p);
#endif
  c.a *= _Alpha;
  if (c.a <= cut) discard;
  result = c;
})";

}  // namespace

// An effect is skipped while its parameter is neutral; a whole batch shares the parameters, so skipping is free.
std::string LookFragmentText(int parts) {
  auto part = [&](const char* name, int bit) { return Text("#define ", name, parts & bit ? " 1\n" : " 0\n"); };
  std::string values = "uniform vec4 values[" + std::to_string(Material::kMostParameters) + "];\n";
  return part("TAPS", kTaps) + part("LEAVES", kLeaves) + part("COLOURS", kColours) + values + Material::Defines() + R"(
in vec2 at;
in vec4 tint;
in vec4 whole;
uniform sampler2D page;
uniform float cut;
uniform float now;
uniform vec4 water;
out vec4 result;
)" + kPaints + kReading + kLight + kLook;
}

}  // namespace engine
