#pragma once
#include <filesystem>
#include <set>
#include <string>

#include "engine/data/Data.h"

namespace engine {

// All names that the game's code and data mention. A command of a conversation that isn't among them can't exist yet,
// and a variable that isn't can't be read by anybody but conversations.
class KnownNames {
 public:
  // Whatever stands in quotes in the C++ files of a folder.
  void AddCode(const std::filesystem::path& folder);
  // The fields and texts of data that designers wrote.
  void AddData(const Data& data);
  void Add(const std::string& name) { names_.insert(name); }
  void AddFunction(const std::string& name) { functions_.insert(name); }
  // A function that pays or teaches: whatever calls it does so `Once`, or says that it comes `EachTime`.
  void AddGift(const std::string& name) { gifts_.insert(name); }

  // A quoted beginning such as "Attributes." stands for all that begins so.
  bool Has(const std::string& name) const;
  // What a conversation can call, once the scene that offers it is there.
  bool HasFunction(const std::string& name) const { return functions_.count(name); }
  bool IsGift(const std::string& name) const { return gifts_.count(name); }
  // What somebody probably meant who wrote `name`: one letter differs, or two have changed places. Empty when nothing
  // is near.
  std::string Near(const std::string& name) const { return Near(names_, name); }
  std::string NearFunction(const std::string& name) const { return Near(functions_, name); }

 private:
  static std::string Near(const std::set<std::string>& names, const std::string& name);

  std::set<std::string> names_, functions_, gifts_;
};

}  // namespace engine
