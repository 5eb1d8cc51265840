#include "engine/graphics/Composer.h"

#include <GLES3/gl3.h>

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/core/Time.h"

namespace engine {
namespace {

constexpr char kCover[] = R"(
out vec2 at;
void main() {
  at = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
  gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
})";

// Halves a picture; four soft taps keep small lights from flickering.
constexpr char kCopy[] = R"(
in vec2 at;
uniform sampler2D picture;
uniform vec2 pixel;
out vec4 result;
void main() {
  result = (texture(picture, at + pixel) + texture(picture, at - pixel) +
            texture(picture, at + vec2(pixel.x, -pixel.y)) + texture(picture, at + vec2(-pixel.x, pixel.y))) * 0.25;
})";

constexpr char kCompose[] = R"(
in vec2 at;
uniform sampler2D picture;
uniform sampler2D small;
uniform sampler3D table;
uniform ivec4 on;       // blur, bloom, colour table, filter
uniform ivec4 on2;      // sharpen, colour fringes, lens distortion, black hole
uniform vec4 bloomColor, bloomData, tint, vignetteColor, lens;
uniform vec4 amounts;   // blur, bloom spread, table, blood
uniform vec4 filtering; // contrast, brightness, saturation, now
uniform vec4 edges;     // sharpen middle and side, fringe offset, fish eye
uniform vec4 shape;     // distortion, vignette end and begin, aspect
uniform vec2 pixel;
out vec4 result;

float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
}

// Sheets of red paper, torn out in the middle, that close in on the picture.
vec3 bloody(vec3 c) {
  vec2 p = at * vec2(shape.w, 1.0), from = abs(at - 0.5) * 2.0;
  float away = pow(pow(from.x, 4.0) + pow(from.y, 4.0), 0.25);
  float torn = noise(p * 5.0) * 0.34 + noise(p * 17.0 + 3.0) * 0.12 + noise(p * 60.0) * 0.03;
  float d = away + torn - mix(1.42, 0.75, amounts.w);
  float fibre = 0.94 + 0.12 * noise(p * vec2(90.0, 34.0));
  c *= 1.0 - 0.55 * smoothstep(-0.09, 0.0, d);
  c = mix(c, vec3(0.78, 0.16, 0.24) * fibre, smoothstep(0.0, 0.004, d));
  c = mix(vec3(0.98, 0.86, 0.82), c, smoothstep(0.0, 0.012, abs(d - 0.006)));
  float under = d + noise(p * 9.0 + 20.0) * 0.1 - 0.2;
  c *= 1.0 - 0.3 * smoothstep(-0.06, 0.0, under) * step(under, 0.0);
  return mix(c, vec3(0.42, 0.05, 0.13) * fibre, smoothstep(0.0, 0.006, under));
}

void main() {
  vec2 uv = at;
  if (on2.z != 0) {
    vec2 d = uv - 0.5;
    uv = 0.5 + d * (1.0 + shape.x * 0.55 * (dot(d, d) - 0.25));
  }
  if (on2.w != 0) {
    vec2 d = (uv - lens.xy) * vec2(1.0, lens.z);
    float r = length(d), pull = lens.w * lens.w / max(r * r, 1e-5);
    uv -= (uv - lens.xy) * min(pull, 3.0) * 0.5;
  }
  vec3 c = texture(picture, uv).rgb;
  if (on2.y != 0) {
    vec2 d = (uv - 0.5) * (1.0 + edges.w * dot(uv - 0.5, uv - 0.5));
    vec2 shift = vec2(edges.z * pixel.x, 0.0) + d * abs(edges.z) * pixel.x;
    c = vec3(texture(picture, 0.5 + d + shift).r, texture(picture, 0.5 + d).g, texture(picture, 0.5 + d - shift).b);
  }
  if (on2.x != 0) {
    vec3 around = texture(picture, uv + vec2(pixel.x, 0)).rgb + texture(picture, uv - vec2(pixel.x, 0)).rgb +
                  texture(picture, uv + vec2(0, pixel.y)).rgb + texture(picture, uv - vec2(0, pixel.y)).rgb;
    c = max(c * edges.x - around * edges.y, 0.0);
  }
  if (on.x != 0 || on.y != 0) {
    vec3 soft = texture(small, uv).rgb;
    if (on.x != 0) c = mix(c, soft, clamp(amounts.x, 0.0, 1.0));
    if (on.y != 0) {
      float light = max(soft.r, max(soft.g, soft.b));
      float knee = clamp(light - bloomData.y, 0.0, bloomData.z);
      c += soft * max(knee * knee * bloomData.w, light - bloomData.x) / max(light, 1e-4) * bloomColor.rgb * amounts.y;
      c = min(c, 1.0) + dot(max(c - 1.0, 0.0), vec3(0.45));  // what is brighter than paper turns white, not garish
    }
  }
  if (on.w != 0) {
    c = c * tint.rgb;
    c = mix(vec3(dot(c, vec3(0.3, 0.59, 0.11))), c, filtering.z);
    c = (c - 0.5) * filtering.x + 0.5 + filtering.y;
  }
  if (on.z != 0) c = mix(c, texture(table, clamp(c, 0.0, 1.0) * 0.9375 + 0.03125).rgb, amounts.z);
  if (on2.w != 0) {
    float r = length((at - lens.xy) * vec2(1.0, lens.z)), ring = abs(r - lens.w) / lens.w;
    c = mix(c, vec3(1.0, 0.93, 0.8), smoothstep(0.035, 0.02, ring) + 0.4 * smoothstep(0.3, 0.0, ring));
    c *= smoothstep(0.975, 0.985, r / lens.w);
  }
  if (amounts.w > 0.0) c = bloody(c);
  float d = length((at - 0.5) * 2.0) / 1.41421;
  c = mix(vignetteColor.rgb, c, clamp((d - shape.y) / min(shape.z - shape.y, -1e-5), 0.0, 1.0));
  result = vec4(c, 1.0);
})";

}  // namespace

Composer::Composer() : copy_(kCover, kCopy), compose_(kCover, kCompose) {
  glGenVertexArrays(1, &array_);
  glGenTextures(1, &table_);
  ColorTable same;
  for (size_t i = 0; i < same.size(); ++i)
    same[i] = {static_cast<unsigned char>(i % 16 * 17), static_cast<unsigned char>(i / 16 % 16 * 17), static_cast<unsigned char>(i / 256 * 17), 255};
  SetTable(same);
}

Composer::~Composer() {
  glDeleteVertexArrays(1, &array_);
  glDeleteTextures(1, &table_);
  for (auto& target : targets_) {
    glDeleteTextures(1, &target.texture);
    glDeleteFramebuffers(1, &target.frame);
    glDeleteRenderbuffers(1, &target.depth);
  }
}

void Composer::SetTable(const ColorTable& table) {
  glBindTexture(GL_TEXTURE_3D, table_);
  for (unsigned wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T, GL_TEXTURE_WRAP_R}) glTexParameteri(GL_TEXTURE_3D, wrap, GL_CLAMP_TO_EDGE);
  for (unsigned filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_3D, filter, GL_LINEAR);
  glTexImage3D(GL_TEXTURE_3D, 0, GL_RGBA8, 16, 16, 16, 0, GL_RGBA, GL_UNSIGNED_BYTE, table.data());
}

Composer::Target& Composer::Sized(size_t index, int width, int height, bool depth) {
  Target& target = targets_[index];
  width = std::max(width, 1), height = std::max(height, 1);
  if (target.width == width && target.height == height) return target;
  if (!target.frame) glGenTextures(1, &target.texture), glGenFramebuffers(1, &target.frame), glGenRenderbuffers(1, &target.depth);
  target.width = width, target.height = height;
  glBindTexture(GL_TEXTURE_2D, target.texture);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
  for (unsigned wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, wrap, GL_CLAMP_TO_EDGE);
  for (unsigned filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
  glBindFramebuffer(GL_FRAMEBUFFER, target.frame);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, target.texture, 0);
  if (depth) {
    glBindRenderbuffer(GL_RENDERBUFFER, target.depth);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH24_STENCIL8, width, height);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_STENCIL_ATTACHMENT, GL_RENDERBUFFER, target.depth);
  }
  return target;
}

void Composer::Begin(int width, int height) {
  glBindFramebuffer(GL_FRAMEBUFFER, Sized(0, width, height, true).frame);
  glViewport(0, 0, width, height);
}

void Composer::Cover() {
  glBindVertexArray(array_);
  glDrawArrays(GL_TRIANGLES, 0, 3);
}

void Composer::Copy(const Target& from, const Target& to, const Composition&) {
  glBindFramebuffer(GL_FRAMEBUFFER, to.frame);
  glViewport(0, 0, to.width, to.height);
  copy_.Use();
  glUniform2f(copy_.Uniform("pixel"), 0.75f / float(from.width), 0.75f / float(from.height));
  glBindTexture(GL_TEXTURE_2D, from.texture);
  Cover();
}

// Down to a half, a quarter, an eighth or a sixteenth, and back up by one step where there is one.
const Composer::Target& Composer::Shrink(const Composition& look) {
  Target& full = targets_[0];
  auto part = [&](size_t index, int share) -> Target& { return Sized(index, full.width / share, full.height / share); };
  std::vector<Target*> chain;
  switch (look.passes) {
    case 1: chain = {&part(1, 2)}; break;
    case 2: chain = {&part(2, 4), &part(1, 2)}; break;
    case 3: chain = {&part(2, 4), &part(3, 8), &part(2, 4)}; break;
    default: chain = {&part(2, 4), &part(3, 8), &part(4, 16), &part(3, 8), &part(2, 4)}; break;
  }
  const Target* from = &full;
  for (Target* to : chain) Copy(*from, *to, look), from = to;
  return *from;
}

void Composer::Finish(const Composition& look, const Rect& pixels, unsigned window) {
  glDisable(GL_BLEND), glDisable(GL_DEPTH_TEST), glDisable(GL_SCISSOR_TEST);
  glActiveTexture(GL_TEXTURE0);
  const Target& full = targets_[0];
  const Target& small = (look.blur && look.blurAmount > 0) || look.bloom ? Shrink(look) : full;
  glBindFramebuffer(GL_FRAMEBUFFER, window);
  glViewport(int(pixels.x), int(pixels.y), int(pixels.width), int(pixels.height));
  compose_.Use();
  auto four = [&](const char* name, float a, float b, float c, float d) { glUniform4f(compose_.Uniform(name), a, b, c, d); };
  auto color = [&](const char* name, Color c) { four(name, c.r, c.g, c.b, c.a); };
  glUniform1i(compose_.Uniform("small"), 1);
  glUniform1i(compose_.Uniform("table"), 2);
  glUniform4i(compose_.Uniform("on"), look.blur, look.bloom, look.lut, look.filter);
  glUniform4i(compose_.Uniform("on2"), look.sharpen, look.chroma, look.distortion, look.lens.on);
  color("bloomColor", look.bloomColor), color("bloomData", look.bloomData), color("tint", look.color);
  color("vignetteColor", look.vignetteColor);
  four("lens", look.lens.position.x, look.lens.position.y, look.lens.ratio, std::sqrt(look.lens.radius / std::max(look.lens.distance, 0.01f)));
  four("amounts", look.blurAmount, look.bloomDiffuse, look.lutAmount, look.blood);
  four("filtering", look.contrast, look.brightness, look.saturation, float(Time::now));
  four("edges", look.centralFactor, look.sideFactor, look.offset, look.fishEye);
  four("shape", look.lensDistortion, look.vignetteAmount, look.vignetteSoftness, float(full.width) / float(full.height));
  glUniform2f(compose_.Uniform("pixel"), 1 / float(full.width), 1 / float(full.height));
  glActiveTexture(GL_TEXTURE1), glBindTexture(GL_TEXTURE_2D, small.texture);
  glActiveTexture(GL_TEXTURE2), glBindTexture(GL_TEXTURE_3D, table_);
  glActiveTexture(GL_TEXTURE0), glBindTexture(GL_TEXTURE_2D, full.texture);
  Cover();
}

}  // namespace engine
