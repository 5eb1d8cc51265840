#include "engine/writing/Orders.h"

#include <cstdio>
#include <regex>

#include "engine/saves/SafeFile.h"
#include "engine/writing/EachCode.h"

namespace engine {
namespace {

namespace fs = std::filesystem;

constexpr size_t kExamples = 4;

// Of "Ref<Object> part, float seconds" the names.
std::string NamesOf(const std::string& parameters) {
  static const std::regex kName(R"((\w+)\s*(,|$))");
  std::string names;
  for (std::sregex_iterator found(parameters.begin(), parameters.end(), kName), end; found != end; ++found)
    names += (names.empty() ? "" : ", ") + (*found)[1].str();
  return names;
}

// The comment that ends right above a place in the code, as one text.
std::string CommentAbove(const std::string& code, size_t at) {
  std::string comment;
  for (size_t end = code.rfind('\n', at); end != code.npos && end > 0;) {
    size_t start = code.rfind('\n', end - 1), text = code.find_first_not_of(' ', start + 1);
    if (code.compare(text, 3, "// ") != 0) break;
    comment = code.substr(text + 3, end - text - 3) + (comment.empty() ? "" : " ") + comment;
    end = start;
  }
  return comment;
}

// From its name to the bracket that closes it.
std::string CallAt(const std::string& code, size_t at) {
  int open = 0;
  for (size_t end = code.find('(', at); end < code.size(); ++end) {
    open += code[end] == '(' ? 1 : code[end] == ')' ? -1 : 0;
    if (open == 0) return code.substr(at, end + 1 - at);
  }
  return code.substr(at);
}

// Calls of it, each with the place where it was found first.
std::vector<std::pair<std::string, std::string>> Examples(const std::string& name) {
  std::vector<std::pair<std::string, std::string>> examples;
  const std::regex call("\\b" + name + "\\(");
  EachCode([&](auto& code, auto& place) {
    std::smatch found;
    if (examples.size() == kExamples || code.find(name) == code.npos || !std::regex_search(code, found, call)) return;
    std::string text = CallAt(code, size_t(found.position()));
    for (auto& other : examples)
      if (other.first == text) return;
    examples.emplace_back(text, place);
  });
  return examples;
}

}  // namespace

std::map<std::string, Order> ReadOrders(const fs::path& code) {
  // Finds: command("AddQuest", [](QuestName quest, TextKey line)
  static const std::regex kRegistered(R"code(\b(command|order)\("(\w+)",\s*\+?\[[^\]]*\]\s*(\(([^)]*)\))?)code");
  std::map<std::string, Order> orders;
  std::error_code none;
  for (auto& entry : fs::recursive_directory_iterator(code, none)) {
    if (entry.path().extension() != ".cpp") continue;
    const std::string text = ReadWhole(entry.path());
    for (std::sregex_iterator found(text.begin(), text.end(), kRegistered), end; found != end; ++found)
      orders[(*found)[2]] = {NamesOf((*found)[4]), CommentAbove(text, size_t(found->position()))};
  }
  return orders;
}

int PrintOrders(const fs::path& code) {
  for (auto& [name, order] : ReadOrders(code)) printf("%s(%s)\n", name.c_str(), order.takes.c_str());
  return 0;
}

bool PrintOrder(const std::string& name, const fs::path& code) {
  auto orders = ReadOrders(code);
  auto order = orders.find(name);
  if (order == orders.end()) return false;
  printf("%s(%s)\n", name.c_str(), order->second.takes.c_str());
  if (!order->second.about.empty()) puts(order->second.about.c_str());
  for (auto& [call, place] : Examples(name)) printf("  %-60s %s\n", call.c_str(), place.c_str());
  return true;
}

}  // namespace engine
