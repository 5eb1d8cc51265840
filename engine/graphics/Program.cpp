#include "engine/graphics/Program.h"

#include <GLES3/gl3.h>

#include <cstdlib>

#include "engine/core/Log.h"

namespace engine {

// Ends the game when a program couldn't be made. `tell` gives the driver's own message.
static void Demand(int isFine, void (*tell)(unsigned, int, int*, char*), unsigned id) {
  if (isFine) return;
  char log[4000] = "";
  tell(id, sizeof log, nullptr, log);
  Log::Error("A drawing program is wrong:\n", log);
  std::abort();
}

static unsigned Compile(unsigned kind, const std::string& text) {
  unsigned shader = glCreateShader(kind);
  const char* source = text.c_str();
  glShaderSource(shader, 1, &source, nullptr);
  glCompileShader(shader);
  int isFine = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &isFine);
  Demand(isFine, glGetShaderInfoLog, shader);
  return shader;
}

Program::Program(const std::string& vertex, const std::string& fragment) : id_(glCreateProgram()) {
  const std::string head =
      "#version 300 es\nprecision highp float;\nprecision highp int;\nprecision highp sampler2D;\n"
      "precision mediump sampler3D;\n";
  for (unsigned shader : {Compile(GL_VERTEX_SHADER, head + vertex), Compile(GL_FRAGMENT_SHADER, head + fragment)}) {
    glAttachShader(id_, shader);
    glDeleteShader(shader);
  }
  glLinkProgram(id_);
  int isFine = 0;
  glGetProgramiv(id_, GL_LINK_STATUS, &isFine);
  Demand(isFine, glGetProgramInfoLog, id_);
}

Program::~Program() { glDeleteProgram(id_); }
void Program::Use() const { glUseProgram(id_); }

int Program::Uniform(const char* name) {
  auto [found, isNew] = uniforms_.try_emplace(name, 0);
  if (isNew) found->second = glGetUniformLocation(id_, name);
  return found->second;
}

}  // namespace engine
