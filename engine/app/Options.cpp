#include "engine/app/Options.h"

#include <algorithm>
#include <cstdio>

namespace engine {

static constexpr size_t kWidest = 100;  // letters of a line

Options::Options(std::string program, std::string version, std::string about)
    : program_(std::move(program)), version_(std::move(version)), about_(std::move(about)) {}

Options& Options::Add(std::string name, std::string value, std::string help,
                      std::function<void(const std::string&)> use) {
  options_.push_back({std::move(name), std::move(value), std::move(help), std::move(use)});
  return *this;
}

Options& Options::Explain(std::string help, std::string kind, std::vector<std::string> names,
                          std::function<void(const std::string&)> use) {
  explains_ = std::move(help);
  kind_ = std::move(kind);
  names_ = std::move(names);
  explain_ = std::move(use);
  return *this;
}

void Options::Help() const {
  printf("%s\n\nUsage: %s [options]\n\n", about_.c_str(), called_.c_str());
  auto line = [](const std::string& left, const std::string& help) {
    printf("  %-22s %s\n", left.c_str(), help.c_str());
  };
  for (auto& option : options_) line(option.name + (option.value.empty() ? "" : " " + option.value), option.help);
  line("--help", "show this");
  if (explain_) line("--help NAME", explains_);
  line("--version", "show the version");
  if (explain_) printf("\nEvery %s:", kind_.c_str());
  size_t column = kWidest;
  for (auto& name : names_) {
    if (column + name.size() + 1 > kWidest) {
      printf("\n ");
      column = 1;
    }
    printf(" %s", name.c_str());
    column += name.size() + 1;
  }
  if (explain_) puts("");
}

bool Options::Refuse(const std::string& why) {
  fprintf(stderr, "%s\nTry %s --help\n", why.c_str(), called_.c_str());
  status = 2;
  return false;
}

bool Options::Read(int count, char** words) {
  if (count > 0) called_ = words[0];
  for (int i = 1; i < count; ++i) {
    std::string word = words[i], value;
    if (word == "--help" && explain_ && i + 1 < count) {
      explain_(words[++i]);
      continue;
    }
    if (word == "--help" || word == "-h") {
      Help();
      return false;
    }
    if (word == "--version") {
      printf("%s %s\n", program_.c_str(), version_.c_str());
      return false;
    }
    size_t equals = word.find('=');
    if (equals != word.npos) {
      value = word.substr(equals + 1);
      word.resize(equals);
    }
    auto option = std::find_if(options_.begin(), options_.end(), [&](auto& o) { return o.name == word; });
    if (option == options_.end()) return Refuse("There is no option " + word + ".");
    if (option->value.empty() != (equals == word.npos) && option->value.empty())
      return Refuse(word + " takes no value.");
    if (!option->value.empty() && equals == word.npos && ++i < count) value = words[i];
    if (!option->value.empty() && value.empty()) return Refuse(word + " needs a value: " + option->value + ".");
    option->use(value);
  }
  return true;
}

}  // namespace engine
