#include "engine/graphics/Halver.h"

#include <GLES3/gl3.h>

#include "engine/graphics/ScreenPrograms.h"

namespace engine {
namespace {

// What is seen through counts less, or edges would turn dark.
constexpr const char* kHalf = R"(
uniform highp sampler2D page;
out vec4 result;
void main() {
  ivec2 from = ivec2(gl_FragCoord.xy) * 2;
  vec4 sum = vec4(0.0);
  for (int i = 0; i < 4; ++i) {
    vec4 one = texelFetch(page, from + ivec2(i & 1, i >> 1), 0);
    sum += vec4(one.rgb * one.a, one.a);
  }
  result = vec4(sum.rgb / max(sum.a, 0.001), sum.a / 4.0);
})";

// Sets aside how something is being drawn, and brings it back.
class Aside {
 public:
  Aside() {
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &frame_);
    glGetIntegerv(GL_VIEWPORT, box_);
    for (size_t i = 0; i < std::size(kSwitches); ++i) {
      isOn_[i] = glIsEnabled(kSwitches[i]);
      glDisable(kSwitches[i]);
    }
  }
  ~Aside() {
    for (size_t i = 0; i < std::size(kSwitches); ++i)
      if (isOn_[i]) glEnable(kSwitches[i]);
    glViewport(box_[0], box_[1], box_[2], box_[3]);
    glBindFramebuffer(GL_FRAMEBUFFER, unsigned(frame_));
  }

 private:
  static constexpr unsigned kSwitches[] = {GL_BLEND, GL_DEPTH_TEST, GL_SCISSOR_TEST};
  int frame_ = 0, box_[4] = {};
  unsigned char isOn_[std::size(kSwitches)] = {};
};

}  // namespace

Halver::Halver() : program_(CoverText(), kHalf) {
  glGenVertexArrays(1, &array_);
  glGenFramebuffers(1, &frame_);
}

Halver::~Halver() {
  glDeleteVertexArrays(1, &array_);
  glDeleteFramebuffers(1, &frame_);
}

std::unique_ptr<Texture> Halver::Copy(const Texture& whole) {
  Aside aside;
  auto half = std::make_unique<Texture>(whole.width / 2, whole.height / 2);
  glBindFramebuffer(GL_FRAMEBUFFER, frame_);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, half->id, 0);
  glViewport(0, 0, half->width, half->height);
  program_.Use();
  glBindTexture(GL_TEXTURE_2D, whole.id);
  glBindVertexArray(array_);
  glDrawArrays(GL_TRIANGLES, 0, 3);
  return half;
}

}  // namespace engine
