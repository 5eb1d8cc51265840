#include "engine/graphics/ScreenPrograms.h"

#include "engine/core/Log.h"

namespace engine {

std::string CoverText() {
  return R"(
out vec2 at;
void main() {
  at = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
  gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
})";
}

// Takes a picture to another size. Eight soft taps leave neither gaps nor squares, and make no stars of lights.
std::string ResizeText() {
  return R"(
in vec2 at;
uniform sampler2D picture;
uniform vec2 reach;
out vec4 result;
void main() {
  vec2 side = vec2(reach.x, -reach.y), x = vec2(reach.x * 2.0, 0.0), y = vec2(0.0, reach.y * 2.0);
  vec4 near = texture(picture, at + reach) + texture(picture, at - reach) + texture(picture, at + side) + texture(picture, at - side);
  vec4 far = texture(picture, at + x) + texture(picture, at - x) + texture(picture, at + y) + texture(picture, at - y);
  result = (near * 2.0 + far) / 12.0;
})";
}

static constexpr char kParts[] = R"(
in vec2 at;
uniform sampler2D picture;
uniform sampler2D small;
uniform sampler2D mask;
uniform sampler3D table;
uniform ivec2 on;       // colour table, filter
uniform ivec4 on2;      // sharpen, colour fringes, lens distortion, hole (1: bends, 2: is black, too)
uniform vec4 bloomColor, bloomData, tint, vignetteColor, lens;
uniform vec4 amounts;   // blur, bloom spread, table, blood
uniform vec4 filtering; // contrast, brightness, saturation
uniform vec4 edges;     // sharpen middle and side, fringe offset, fish eye
uniform vec4 shape;     // distortion, vignette end and begin, aspect
uniform vec4 maskPlace;
uniform vec2 pixel;
out vec4 result;

float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}

#if BENT
vec2 bent(vec2 uv) {
  vec2 d = uv - 0.5;
  if (on2.z != 0) uv = 0.5 + d * (1.0 + shape.x * 0.55 * (dot(d, d) - 0.25));
  if (on2.w != 0) {
    float r = length((uv - lens.xy) * vec2(1.0, lens.z)), pull = lens.w * lens.w / max(r * r, 1e-5);
    uv -= (uv - lens.xy) * 0.85 * pull / (1.0 + pull);
  }
  return uv;
}

vec3 fringed(vec2 uv) {
  vec2 d = (uv - 0.5) * (1.0 + edges.w * dot(uv - 0.5, uv - 0.5));
  vec2 shift = vec2(edges.z * pixel.x, 0.0) + d * abs(edges.z) * pixel.x;
  return vec3(texture(picture, 0.5 + d + shift).r, texture(picture, 0.5 + d).g, texture(picture, 0.5 + d - shift).b);
}

vec3 sharpened(vec3 c, vec2 uv) {
  vec2 x = vec2(pixel.x, 0), y = vec2(0, pixel.y);
  vec3 around = texture(picture, uv + x).rgb + texture(picture, uv - x).rgb + texture(picture, uv + y).rgb + texture(picture, uv - y).rgb;
  return max(c * edges.x - around * edges.y, 0.0);
}

vec3 holed(vec3 c) {
  float r = length((at - lens.xy) * vec2(1.0, lens.z)), ring = abs(r - lens.w) / lens.w;
  c = mix(c, vec3(1.0, 0.93, 0.8), smoothstep(0.035, 0.02, ring) + 0.4 * smoothstep(0.3, 0.0, ring));
  return c * smoothstep(0.975, 0.985, r / lens.w);
}
#endif

#if BLOOM
vec3 lit(vec3 c, vec3 soft) {
  float light = max(soft.r, max(soft.g, soft.b)), knee = clamp(light - bloomData.y, 0.0, bloomData.z);
  vec3 shine = soft * max(knee * knee * bloomData.w, light - bloomData.x) / max(light, 1e-4) * bloomColor.rgb * amounts.y;
  // Strong light has the colour of its lamp, whatever it falls on.
  float strong = dot(shine, vec3(0.4));
  vec3 lamp = bloomColor.rgb / max(max(bloomColor.r, bloomColor.g), max(bloomColor.b, 1e-4));
  float covers = smoothstep(0.1, 0.9, strong);
  c *= mix(vec3(1.0), mix(vec3(0.42), vec3(1.0), lamp), covers);  // else a bright sky would only turn white
  c += mix(shine, lamp * strong, covers);
  return min(c, 1.0) + dot(max(c - 1.0, 0.0), vec3(0.45));  // what is brighter than paper turns white, not garish
}
#endif

#if BLOOD
// Sheets of red paper, torn out in the middle, that close in on the picture.
vec3 bloody(vec3 c) {
  // In death it closes for good, round what stands a little above the middle, and without islands.
  float death = max(amounts.w - 1.0, 0.0), calm = clamp((amounts.w - 0.55) * 1.1, 0.0, 0.85);
  vec2 p = at * vec2(shape.w, 1.0), from = abs(at - vec2(0.5, 0.5 + 0.08 * death)) * vec2(2.0, 2.0 - 0.35 * death);
  float away = pow(pow(from.x, 4.0) + pow(from.y, 4.0), 0.25);
  float torn = noise(p * 5.0) * 0.34 + noise(p * 17.0 + 3.0) * 0.12 + noise(p * 60.0) * 0.03;
  float d = away + mix(torn, 0.24, calm) - mix(1.42, 0.75, min(amounts.w, 1.0)) + 0.13 * death;
  float fibre = 0.94 + 0.12 * noise(p * vec2(90.0, 34.0));
  c *= 1.0 - 0.55 * smoothstep(-0.09, 0.0, d);
  // The torn edge is white, and as wide everywhere.
  float along = d / max(fwidth(d), 1.2 * pixel.y) * 720.0 * pixel.y;
  c = mix(c, vec3(0.98, 0.86, 0.82), smoothstep(-0.7, 0.7, along));
  c = mix(c, vec3(0.78, 0.16, 0.24) * fibre, smoothstep(2.0, 4.0, along));
  float under = d + noise(p * 9.0 + 20.0) * 0.1 - 0.2;
  c *= 1.0 - 0.3 * smoothstep(-0.06, 0.0, under) * step(under, 0.0);
  return mix(c, vec3(0.42, 0.05, 0.13) * fibre, smoothstep(0.0, 0.006, under));
}
#endif
)";

static constexpr char kCompose[] = R"(
void main() {
#if BENT
  vec2 uv = bent(at);
  vec3 c = on2.y != 0 ? fringed(uv) : texture(picture, uv).rgb;
  if (on2.x != 0) c = sharpened(c, uv);
#else
  vec2 uv = at;
  vec3 c = texelFetch(picture, ivec2(at / pixel), 0).rgb;  // as large as the screen: nothing lies between two pixels
#endif
#if BLUR || BLOOM
  vec3 soft = texture(small, uv).rgb;
#endif
#if BLUR
  vec4 where = texture(mask, maskPlace.xy + vec2(at.x, 1.0 - at.y) * maskPlace.zw);
  c = mix(c, soft, clamp(amounts.x, 0.0, 1.0) * where.r * where.a);
#endif
#if BLOOM
  c = lit(c, soft);
#endif
#if TONES
  if (on.y != 0) {
    c = c * tint.rgb;
    c = mix(vec3(dot(c, vec3(0.3, 0.59, 0.11))), c, filtering.z);
    c = (c - 0.5) * filtering.x + 0.5 + filtering.y;
  }
  if (on.x != 0) c = mix(c, texture(table, clamp(c, 0.0, 1.0) * 0.9375 + 0.03125).rgb, amounts.z);
#endif
#if BENT
  if (on2.w == 2) c = holed(c);
#endif
#if BLOOD
  c = bloody(c);
#endif
  float d = length((at - 0.5) * 2.0) / 1.41421;
  c = mix(vignetteColor.rgb, c, clamp((d - shape.y) / min(shape.z - shape.y, -1e-5), 0.0, 1.0));
  result = vec4(c, 1.0);
})";

std::string ComposeText(int parts) {
  auto part = [&](const char* name, int bit) { return Text("#define ", name, parts & bit ? " 1\n" : " 0\n"); };
  return part("BLUR", kBlur) + part("BLOOM", kBloom) + part("TONES", kTones) + part("BENT", kBent) +
         part("BLOOD", kBlood) + kParts + kCompose;
}

}  // namespace engine
