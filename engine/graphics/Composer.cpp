#include "engine/graphics/Composer.h"

#include <GLES3/gl3.h>

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Texture.h"

namespace engine {
namespace {

int PartsOf(const Composition& look) {
  int parts = 0;
  if (look.blur) parts |= kBlur;
  if (look.bloom) parts |= kBloom;
  if (look.lut || look.filter) parts |= kTones;
  if (look.distortion || look.lens.on || look.chroma || look.sharpen) parts |= kBent;
  if (look.blood > 0) parts |= kBlood;
  return parts;
}

}  // namespace

Composer::Composer() : copy_(CoverText(), ResizeText()) {
  glGenVertexArrays(1, &array_);
  glGenTextures(1, &table_);
  glGenRenderbuffers(1, &depth_);
  ColorTable same;
  auto shade = [](size_t step) { return static_cast<unsigned char>(step * 17); };  // of 16
  for (size_t i = 0; i < same.size(); ++i) same[i] = {shade(i % 16), shade(i / 16 % 16), shade(i / 256), 255};
  SetTable(same);
}

Composer::~Composer() {
  glDeleteVertexArrays(1, &array_);
  glDeleteTextures(1, &table_);
  glDeleteRenderbuffers(1, &depth_);
  for (auto& target : targets_) glDeleteFramebuffers(1, &target.frame);
}

void Composer::SetTable(const ColorTable& table) {
  glBindTexture(GL_TEXTURE_3D, table_);
  for (unsigned wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T, GL_TEXTURE_WRAP_R})
    glTexParameteri(GL_TEXTURE_3D, wrap, GL_CLAMP_TO_EDGE);
  for (unsigned filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
    glTexParameteri(GL_TEXTURE_3D, filter, GL_LINEAR);
  glTexImage3D(GL_TEXTURE_3D, 0, GL_RGBA8, 16, 16, 16, 0, GL_RGBA, GL_UNSIGNED_BYTE, table.data());
}

Composer::Target& Composer::Sized(size_t index, int width, int height) {
  Target& target = targets_[index];
  width = std::max(width, 1), height = std::max(height, 1);
  if (target.picture && target.picture->width == width && target.picture->height == height) return target;
  if (!target.frame) glGenFramebuffers(1, &target.frame);
  target.picture = std::make_unique<Texture>(width, height);
  glBindFramebuffer(GL_FRAMEBUFFER, target.frame);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, target.picture->id, 0);
  return target;
}

void Composer::Begin(int width, int height, bool isDeep) {
  if (isDeep && !Same(deep_, {float(width), float(height)})) {
    deep_ = {float(width), float(height)};
    glBindRenderbuffer(GL_RENDERBUFFER, depth_);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH_COMPONENT24, width, height);
  }
  glBindFramebuffer(GL_FRAMEBUFFER, Sized(0, width, height).frame);
  glViewport(0, 0, width, height);
  glDisable(GL_SCISSOR_TEST);
  glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_RENDERBUFFER, isDeep ? depth_ : 0);
  if (!isDeep) return;
  glEnable(GL_DEPTH_TEST);
  glDepthFunc(GL_LEQUAL);
  glDepthMask(true);
  glClear(GL_DEPTH_BUFFER_BIT);
}

void Composer::Cover() {
  glBindVertexArray(array_);
  glDrawArrays(GL_TRIANGLES, 0, 3);
}

void Composer::Copy(const Target& from, const Target& to) {
  glBindFramebuffer(GL_FRAMEBUFFER, to.frame);
  glViewport(0, 0, to.picture->width, to.picture->height);
  copy_.Use();
  float pixels = to.picture->width < from.picture->width ? 1 : 0.5f;
  glUniform2f(copy_.Uniform("reach"), pixels / float(from.picture->width), pixels / float(from.picture->height));
  glBindTexture(GL_TEXTURE_2D, from.picture->id);
  Cover();
}

// Down to a half, a quarter, an eighth or a sixteenth, and back up by one step where there is one.
const Composer::Target& Composer::Shrink(const Composition& look) {
  Target& full = targets_[0];
  auto part = [&](size_t index, int share) -> Target& {
    return Sized(index, full.picture->width / share, full.picture->height / share);
  };
  std::vector<Target*> chain;
  switch (look.passes) {
    case 1: chain = {&part(1, 2)}; break;
    case 2: chain = {&part(2, 4), &part(1, 2)}; break;
    case 3: chain = {&part(2, 4), &part(3, 8), &part(2, 4)}; break;
    default: chain = {&part(2, 4), &part(3, 8), &part(4, 16), &part(3, 8), &part(2, 4)}; break;
  }
  const Target* from = &full;
  for (Target* to : chain) {
    Copy(*from, *to);
    from = to;
  }
  return *from;
}

// Few of the combinations are ever seen, so each is made when it is.
Program& Composer::ProgramFor(int parts) {
  auto& program = compose_[size_t(parts)];
  if (!program) program = std::make_unique<Program>(CoverText(), ComposeText(parts));
  return *program;
}

void Composer::MakeAhead(Vec2 window) {
  constexpr int kLikely[] = {kBlur, kBlood, kBloom, kBloom | kBlood,
                             kTones, kBlur | kTones, kBloom | kTones, kBlood | kTones};
  auto next = std::find_if(std::begin(kLikely), std::end(kLikely), [&](int parts) { return !compose_[size_t(parts)]; });
  if (next == std::end(kLikely)) return;
  // Cards finish a program only when it draws, and for what it draws with.
  Composition look;
  look.blur = *next & kBlur;
  look.blurAmount = 1;
  look.bloom = *next & kBloom;
  look.lut = *next & kTones;
  look.blood = *next & kBlood ? 1 : 0;
  Begin(int(window.x), int(window.y));
  Finish(look, {0, 0, 1, 1});
}

// `ratio` is the picture's width by its height.
static void Tell(Program& compose, const Composition& look, float ratio) {
  auto four = [&](const char* name, float a, float b, float c, float d) {
    glUniform4f(compose.Uniform(name), a, b, c, d);
  };
  auto color = [&](const char* name, Color c) { four(name, c.r, c.g, c.b, c.a); };
  glUniform2i(compose.Uniform("on"), look.lut, look.filter);
  int hole = !look.lens.on ? 0 : look.lens.isBlack ? 2 : 1;
  glUniform4i(compose.Uniform("on2"), look.sharpen, look.chroma, look.distortion, hole);
  color("bloomColor", look.bloomColor), color("bloomData", look.bloomData), color("tint", look.color);
  color("vignetteColor", look.vignetteColor);
  four("lens", look.lens.position.x, look.lens.position.y, look.lens.ratio,
       std::sqrt(look.lens.radius / std::max(look.lens.distance, 0.01f)));
  four("amounts", look.blurAmount, look.bloomDiffuse, look.lutAmount, look.blood);
  four("filtering", look.contrast, look.brightness, look.saturation, float(Time::now));
  four("edges", look.centralFactor, look.sideFactor, look.offset, look.fishEye);
  four("shape", look.lensDistortion, look.vignetteAmount, look.vignetteSoftness, ratio);
  Rect mask = look.blurMask ? look.blurMask.Uv() : Rect{0, 0, 1, 1};
  four("maskPlace", mask.x, mask.y, mask.width, mask.height);
}

void Composer::Finish(const Composition& look, const Rect& pixels) {
  glDisable(GL_BLEND), glDisable(GL_DEPTH_TEST), glDisable(GL_SCISSOR_TEST);
  glActiveTexture(GL_TEXTURE0);
  const Target& full = targets_[0];
  const Target& small = (look.blur && look.blurAmount > 0) || look.bloom ? Shrink(look) : full;
  glBindFramebuffer(GL_FRAMEBUFFER, 0);
  glViewport(int(pixels.x), int(pixels.y), int(pixels.width), int(pixels.height));
  Program& compose = ProgramFor(PartsOf(look));
  compose.Use();
  Tell(compose, look, float(full.picture->width) / float(full.picture->height));
  glUniform2f(compose.Uniform("pixel"), 1 / float(full.picture->width), 1 / float(full.picture->height));
  glUniform1i(compose.Uniform("small"), 1);
  glUniform1i(compose.Uniform("table"), 2);
  glUniform1i(compose.Uniform("mask"), 3);
  glActiveTexture(GL_TEXTURE1);
  glBindTexture(GL_TEXTURE_2D, small.picture->id);
  glActiveTexture(GL_TEXTURE2);
  glBindTexture(GL_TEXTURE_3D, table_);
  glActiveTexture(GL_TEXTURE3);
  glBindTexture(GL_TEXTURE_2D, (look.blurMask ? look.blurMask.Page() : Texture::White()).id);
  glActiveTexture(GL_TEXTURE0);
  glBindTexture(GL_TEXTURE_2D, full.picture->id);
  Cover();
}

}  // namespace engine
