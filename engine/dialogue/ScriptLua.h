#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Ref.h"
#include "engine/data/Data.h"

struct lua_State;

namespace engine {

// The little language of conditions and orders in conversations: Lua without files or system, with the story's
// variables and the functions that the game has registered.
class ScriptLua {
 public:
  using Function = std::function<Data(const Data::List&)>;
  ScriptLua();
  ~ScriptLua();

  // A name that is registered again means the new one, until its owner withdraws it or is gone.
  void Register(const std::string& name, Ref<Referable> owner, Function function);
  void Unregister(const std::string& name, const Referable* owner);
  bool Knows(const std::string& name) const { return functions_.count(name); }
  // All that can be called, in alphabetical order.
  std::vector<std::string> Names() const;

  // Runs a piece of Lua and gives what it returns. What is wrong is logged with `place`, and the answer is nothing.
  Data Run(const std::string& code, const std::string& place);
  // Whether a condition holds that stands outside of talks: "Int('Day') >= 2". No condition always does.
  bool Holds(const std::string& condition, const std::string& place);
  // The place of the code that runs now, for messages.
  const std::string& Place() const { return place_; }
  // Answers for functions that nobody has registered: a talk that is tried without the game needs one.
  std::function<Data(const std::string& name, const Data::List& arguments)> standIn;
  // Functions only look at what they are given and do nothing: so all orders can be tried without a game.
  bool isRehearsing = false;
  // Whether it can be read at all; the reason if not.
  bool Compiles(const std::string& code, std::string& error);

 private:
  static int Call(lua_State*);
  static int Lookup(lua_State*);
  bool Load(const std::string& code);
  Data Answer(const std::string& name, const Data::List& arguments);
  struct Entry { Ref<Referable> owner; Function function; };
  struct Lua;
  std::unique_ptr<Lua> lua_;
  const Entry* Find(const std::string& name) const;
  std::map<std::string, std::vector<Entry>> functions_;  // the last one counts
  std::string place_;
};

}  // namespace engine
