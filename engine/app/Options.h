#pragma once
#include <functional>
#include <string>
#include <vector>

namespace engine {

// The command line of a program, as people expect it: --name VALUE or --name=VALUE, --help, --version, and an error
// for everything else.
class Options {
 public:
  Options(std::string program, std::string version, std::string about);
  // An option without a value has an empty `value` name.
  Options& Add(std::string name, std::string value, std::string help, std::function<void(const std::string&)> use);
  // What `--help NAME` does. `--help` alone lists the names of one kind.
  Options& Explain(std::string help, std::string kind, std::vector<std::string> names,
                   std::function<void(const std::string&)> use);
  // Reads the command line. False when the program should end now, with `status` as its exit code.
  bool Read(int count, char** words);
  int status = 0;

 private:
  struct Option { std::string name, value, help; std::function<void(const std::string&)> use; };
  void Help() const;
  bool Refuse(const std::string& why);

  std::string program_, version_, about_, called_;  // `called_` is the command that started it, such as ./play
  std::vector<Option> options_;
  std::string explains_, kind_;
  std::vector<std::string> names_;
  std::function<void(const std::string&)> explain_;
};

}  // namespace engine
