#pragma once
#include <string>
#include <unordered_map>

namespace engine {

// A program on the graphics card. Errors in its text end the game with the compiler's words: it ships with us.
class Program {
 public:
  Program(const std::string& vertex, const std::string& fragment);
  ~Program();
  Program(const Program&) = delete;
  void Use() const;
  int Uniform(const char* name);

 private:
  unsigned id_ = 0;
  std::unordered_map<std::string, int> uniforms_;
};

}  // namespace engine
