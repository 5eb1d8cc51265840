/*
 * Puts together help on orders from the names registered in the dialogue's Lua, the C++ sources
 * that register them, and calls found in content. ReadOrders starts from the registered names and
 * fills in parameters and comments by matching source text. PrintOrder looks a name up there,
 * while PrintOffered searches content tables and the operations of types. Both end with examples
 * that EachCode supplies.
 */
#include "engine/writing/Orders.h"

#include <algorithm>
#include <cstdio>
#include <regex>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/saves/SafeFile.h"
#include "engine/writing/EachCode.h"

namespace engine {
namespace {

namespace fs = std::filesystem;

constexpr size_t kExamples = 4;

// Of "Ref<Object> part, float seconds" the names.
std::string NamesOf(const std::string& parameters) {
  // Takes the last word before each comma or the end, so the example above becomes "part,
  // seconds".
  static const std::regex kName(R"((\w+)\s*(,|$))");
  std::string names;
  for (std::sregex_iterator found(parameters.begin(), parameters.end(), kName), end; found != end; ++found)
    names += (names.empty() ? "" : ", ") + (*found)[1].str();
  return names;
}

// The comment that ends right above a place in the code, as one text.
std::string CommentAbove(const std::string& code, size_t at) {
  std::string comment;
  // Begins at the end of the line above and climbs, putting each line in front of the text so far.
  // The first line that isn't a comment stops it, a blank one included.
  for (size_t end = code.rfind('\n', at); end != code.npos && end > 0;) {
    // On the first line of the code, start is npos and start + 1 wraps to 0. The search for text
    // always finds something, at the latest the line break at `end`.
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
  // For `Give("a", Max(1, 2)) and` the count goes 1, 2, 1, 0 and the text ends at the second
  // closing bracket. When no bracket closes it, all the rest is given.
  for (size_t end = code.find('(', at); end < code.size(); ++end) {
    open += code[end] == '(' ? 1 : code[end] == ')' ? -1 : 0;
    if (open == 0) return code.substr(at, end + 1 - at);
  }
  return code.substr(at);
}

// Calls of it, each with the place where it was found first.
std::vector<std::pair<std::string, std::string>> Examples(const std::string& name) {
  std::vector<std::pair<std::string, std::string>> examples;
  // The word boundary keeps a search for Add from matching ReAdd, and the bracket keeps it from
  // matching AddQuest.
  const std::regex call("\\b" + name + "\\(");
  EachCode([&](auto& code, auto& place) {
    std::smatch found;
    // EachCode can't be stopped early, so once there are enough examples the remaining pieces are
    // passed over. The plain search comes before the regex because it is cheaper.
    if (examples.size() == kExamples || code.find(name) == code.npos || !std::regex_search(code, found, call)) return;
    std::string text = CallAt(code, size_t(found.position()));
    for (auto& other : examples)
      if (other.first == text) return;
    examples.emplace_back(text, place);
  });
  return examples;
}

void PrintExamples(const std::string& name) {
  for (auto& [call, place] : Examples(name)) printf("  %-60s %s\n", call.c_str(), place.c_str());
}

// Places and characters offer functions in these tables, by their names.
bool Offers(const Data& data, const std::string& name) {
  constexpr std::string_view kTables[] = {"functions", "offers", "fades", "closeUps", "commands"};
  if (!data.IsTable()) return false;
  for (auto& [key, value] : data.Named()) {
    bool isOffering = std::find(std::begin(kTables), std::end(kTables), key) != std::end(kTables);
    // The name counts only directly inside one of these tables, but such a table may lie at any
    // depth.
    if ((isOffering && value[name]) || Offers(value, name)) return true;
  }
  return std::any_of(data.Items().begin(), data.Items().end(), [&](auto& part) { return Offers(part, name); });
}

}  // namespace

std::map<std::string, Order> ReadOrders(const fs::path& code) {
  std::map<std::string, Order> orders;
  // Makes an empty entry for each name, so an order that no source explains is still listed,
  // without parameters.
  for (auto& name : Use<Dialogue>().Lua().Names()) orders[name];
  // Finds: ("AddQuest", [](QuestName quest, TextKey line)
  static const std::regex kExplained(R"code(\("(\w+)",\s*\+?\[[^\]]*\]\s*(\(([^)]*)\))?)code");
  std::error_code none;
  for (auto& entry : fs::recursive_directory_iterator(code, none)) {
    if (entry.path().extension() != ".cpp") continue;
    const std::string text = ReadWhole(entry.path());
    // Matches whose name isn't registered are skipped. If a name matches more than once, the last
    // match read wins.
    for (std::sregex_iterator found(text.begin(), text.end(), kExplained), end; found != end; ++found)
      if (auto order = orders.find((*found)[1]); order != orders.end())
        order->second = {NamesOf((*found)[3]), CommentAbove(text, size_t(found->position()))};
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
  // Nothing has been printed yet, so the caller is free to try something else.
  if (order == orders.end()) return false;
  printf("%s(%s)\n", name.c_str(), order->second.takes.c_str());
  if (!order->second.about.empty()) puts(order->second.about.c_str());
  PrintExamples(name);
  return true;
}

// Names passed in `places` are taken as they are and count as offering it, so the result is true
// even if the search adds none.
bool PrintOffered(const std::string& name, std::vector<std::string> places) {
  for (const char* kind : {".scene.lua", ".prefab.lua"})
    for (auto& file : Files::Ending(kind))
      if (Offers(LoadLua(file), name)) places.push_back(file);
  for (auto* type : Type::All())
    if (type->FindOperation(name)) places.push_back(type->name);
  if (places.empty()) return false;
  printf("%s is offered by", name.c_str());
  for (auto& place : places) printf(" %s", place.c_str());
  puts("");
  PrintExamples(name);
  return true;
}

}  // namespace engine
