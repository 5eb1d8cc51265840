/*
 * Runs the short pieces of Lua behind conditions and orders, in one Lua state that lives as long
 * as its ScriptLua. Run gets the compiled text from Load, which keeps it for the next time, calls
 * it within the limits of Guard and turns the result into Data. Names such as Int and Set are C
 * functions that go to the StoryStore; a name that Lua doesn't find goes through Lookup and Call
 * to Answer, which picks the registered function at that moment. Compile and runtime errors both
 * end as a report and an empty result.
 */
#include "engine/dialogue/ScriptLua.h"

#include <lauxlib.h>
#include <lualib.h>
#include <unordered_map>

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/StoryStore.h"

namespace engine {
namespace {

// Guard comes by every 10'000 instructions and gives up at its 500th visit, so one run gets about
// 5 million.
constexpr int kCheckEvery = 10'000, kMostChecks = 500, kMostMemory = 200'000;  // kilobytes

// Every number becomes a double, whole ones too. Nil, tables, functions and a missing argument
// become empty Data.
Data ToData(lua_State* lua, int index) {
  switch (lua_type(lua, index)) {
    case LUA_TBOOLEAN: return bool(lua_toboolean(lua, index));
    case LUA_TNUMBER: return double(lua_tonumber(lua, index));
    case LUA_TSTRING: return std::string(lua_tostring(lua, index));
    default: return {};
  }
}

void Push(lua_State* lua, const Data& data) {
  if (data.IsBool()) lua_pushboolean(lua, data.Bool());
  else if (data.IsNumber()) lua_pushnumber(lua, data.Number());
  else if (data.IsText()) lua_pushstring(lua, data.Text().c_str());
  else lua_pushnil(lua);
}

StoryStore& Story() { return Use<StoryStore>(); }
const char* Name(lua_State* lua) { return luaL_checkstring(lua, 1); }

int ReadInt(lua_State* lua) {
  lua_pushinteger(lua, Story().Int(Name(lua)));
  return 1;
}
int ReadBool(lua_State* lua) {
  lua_pushboolean(lua, Story().Bool(Name(lua)));
  return 1;
}
// Within('Day', 2, 4): one of those, or between them.
int IsWithin(lua_State* lua) {
  double value = Story().Int(Name(lua));
  lua_pushboolean(lua, value >= luaL_checknumber(lua, 2) && value <= luaL_checknumber(lua, 3));
  return 1;
}
int ReadText(lua_State* lua) {
  lua_pushstring(lua, Story().Text(Name(lua)).c_str());
  return 1;
}
int SetVariable(lua_State* lua) {
  Data value = ToData(lua, 2);
  // In Lua `1 / 0` is infinite rather than an error; it is stopped here, before the story changes.
  if (value.IsNumber() && !std::isfinite(value.Number()))
    return luaL_error(lua, "%s can't become a number without end", Name(lua));
  Story().Set(Name(lua), value);
  return 0;
}
// if Once('Cave.Coin') then AddCoin(5) end: holds when it is asked first, and never again in this game.
int IsFirstTime(lua_State* lua) {
  // Asking already uses the name up: in "Once('Cave.Coin') and Int('Day') > 3" it is spent on day
  // 2 as well. Placed last, it is asked only when the rest holds.
  std::string name = Name(lua);
  lua_pushboolean(lua, !Story().Bool(name));
  Story().Set(name, true);
  return 1;
}
// Says of what gives something that it may come again: do EachTime() AddCoin(1)
int MayComeAgain(lua_State*) { return 0; }
int ReadItem(lua_State* lua) {
  Push(lua, Story().ItemField(Name(lua), luaL_optstring(lua, 2, "Number")));
  return 1;
}
int ReadQuest(lua_State* lua) {
  lua_pushinteger(lua, Story().GetQuestState(Name(lua)));
  return 1;
}

// `Stage = 3` would be forgotten with the next save, and nobody would see why.
int RefuseGlobal(lua_State* lua) {
  return luaL_error(lua, "%s is no variable of the story: use Set(name, value)", lua_tostring(lua, 2));
}

// The state's extra space holds a pointer to `Lua::left`, which Run fills anew. Too much memory
// ends the code however many checks are left, and the 0 makes later visits fail even if memory has
// been freed meanwhile.
void Guard(lua_State* lua, lua_Debug*) {
  int& left = **static_cast<int**>(lua_getextraspace(lua));
  if (--left > 0 && lua_gc(lua, LUA_GCCOUNT) < kMostMemory) return;
  left = 0;
  lua_sethook(lua, Guard, LUA_MASKCOUNT, 1);  // from now on every instruction fails, whatever catches the first error
  luaL_error(lua, "it runs for ever");
}

}  // namespace

struct ScriptLua::Lua {
  lua_State* state = luaL_newstate();
  // From the text of a piece of code to its compiled form in Lua's registry, kept until the state
  // closes.
  std::unordered_map<std::string, int> chunks;
  int left = 0;
  ~Lua() { lua_close(state); }
};

// Calls a function of the game; one that nobody has registered now is a line in the log, and the talk goes on.
Data ScriptLua::Answer(const std::string& name, const Data::List& arguments) {
  const Entry* found = Find(name);
  if (!found && standIn) return standIn(name, arguments);
  if (!found) {
    Log::Warning(place_, ": there is no function ", name, " now");
    return Data();
  }
  Function function = found->function;  // it may withdraw itself
  return function(arguments);
}

int ScriptLua::Call(lua_State* lua) {
  auto& self = *static_cast<ScriptLua*>(lua_touserdata(lua, lua_upvalueindex(1)));
  Data::List arguments;
  for (int i = 1; i <= lua_gettop(lua); ++i) arguments.push_back(ToData(lua, i));
  std::string why;
  // An exception must not travel through Lua's own C code. Its text is copied and raised as a Lua
  // error only after the handler has been left, since luaL_error doesn't return.
  try {
    Push(lua, self.Answer(lua_tostring(lua, lua_upvalueindex(2)), arguments));
    return 1;
  } catch (const std::exception& error) {
    why = error.what();
  }
  return luaL_error(lua, "%s", why.c_str());
}

// Any name that isn't a variable of the script stands for a function of the game.
int ScriptLua::Lookup(lua_State* lua) {
  // The closure carries this object and the name, and is never stored as a global. So AddCoin(5)
  // meets whatever is registered when it is called, even if that changed after the code was
  // compiled.
  lua_pushvalue(lua, lua_upvalueindex(1));
  lua_pushvalue(lua, 2);
  lua_pushcclosure(lua, Call, 2);
  return 1;
}

ScriptLua::ScriptLua() : lua_(std::make_unique<Lua>()) {
  lua_State* lua = lua_->state;
  *static_cast<int**>(lua_getextraspace(lua)) = &lua_->left;
  constexpr luaL_Reg kLibraries[] = {{"_G", luaopen_base}, {"table", luaopen_table},
                                     {"string", luaopen_string}, {"math", luaopen_math}};
  for (auto& library : kLibraries) {
    luaL_requiref(lua, library.name, library.func, 1);
    lua_pop(lua, 1);
  }
  // With pcall a script could catch the error of Guard, and with rawset it could write globals
  // past RefuseGlobal. A removed name then goes through Lookup like any unknown one.
  for (const char* unsafe : {"load", "loadfile", "dofile", "pcall", "xpcall", "collectgarbage", "print", "rawset", "_G",
                             "setmetatable", "getmetatable"}) {
    lua_pushnil(lua);
    lua_setglobal(lua, unsafe);
  }
  constexpr luaL_Reg kStory[] = {{"Int", ReadInt}, {"Bool", ReadBool}, {"Text", ReadText}, {"Within", IsWithin},
                                 {"Set", SetVariable}, {"Item", ReadItem}, {"Quest", ReadQuest},
                                 {"Once", IsFirstTime}, {"EachTime", MayComeAgain}};
  for (auto& f : kStory) lua_register(lua, f.name, f.func);
  // Comes last, because from here on a new global is refused, even one set from C++. Lookup keeps
  // the address of this object, so it has to stay where it is.
  lua_pushglobaltable(lua);
  lua_newtable(lua);
  lua_pushlightuserdata(lua, this);
  lua_pushcclosure(lua, Lookup, 1);
  lua_setfield(lua, -2, "__index");
  lua_pushcfunction(lua, RefuseGlobal);
  lua_setfield(lua, -2, "__newindex");
  lua_setmetatable(lua, -2);
  lua_pop(lua, 1);
}

// Stands here because the header only declares Lua, and unique_ptr needs the whole type to delete
// it.
ScriptLua::~ScriptLua() = default;

void ScriptLua::Register(const std::string& name, Ref<Referable> owner, Function function) {
  // Leaves at most one entry per owner and name; the new one goes to the end, where Find looks
  // first. When B registers after A and withdraws, A's function counts again.
  Unregister(name, owner.Get());
  functions_[name].push_back({owner, std::move(function)});
}

void ScriptLua::Unregister(const std::string& name, const Referable* owner) {
  auto found = functions_.find(name);
  if (found == functions_.end()) return;
  std::erase_if(found->second, [owner](auto& entry) { return !entry.owner || entry.owner == owner; });
  if (found->second.empty()) functions_.erase(found);
}

std::vector<std::string> ScriptLua::Names() const {
  std::vector<std::string> names;
  for (auto& [name, entries] : functions_) names.push_back(name);
  return names;
}

// The pointer leads into the list of entries and may go stale with the next Register or Unregister
// of that name.
const ScriptLua::Entry* ScriptLua::Find(const std::string& name) const {
  auto found = functions_.find(name);
  if (found == functions_.end()) return nullptr;
  auto last = std::find_if(found->second.rbegin(), found->second.rend(), [](auto& entry) { return bool(entry.owner); });
  return last == found->second.rend() ? nullptr : &*last;
}

// Compiles a piece of code once and leaves it on the stack; false with the reason on the stack instead.
bool ScriptLua::Load(const std::string& code) {
  lua_State* lua = lua_->state;
  auto [found, isNew] = lua_->chunks.try_emplace(code, LUA_NOREF);
  if (found->second != LUA_NOREF) {
    lua_rawgeti(lua, LUA_REGISTRYINDEX, found->second);
    return true;
  }
  // "t" admits source text only. A text that fails keeps LUA_NOREF, so the next call compiles it
  // again and gets the message anew.
  if (luaL_loadbufferx(lua, code.data(), code.size(), "=", "t")) return false;
  // luaL_ref takes its value off the stack, so a copy is pushed first and one stays for the
  // caller.
  lua_pushvalue(lua, -1);
  found->second = luaL_ref(lua, LUA_REGISTRYINDEX);
  return true;
}

// Lua's own place is always the first line of a nameless text.
static std::string Reason(lua_State* lua) {
  // Null when the error value is neither text nor number, as after `error()`.
  const char* message = lua_tostring(lua, -1);
  std::string reason = message ? message : "it failed without a word";
  return reason.starts_with(":1: ") ? reason.substr(4) : reason;
}

Data ScriptLua::Run(const std::string& code, const std::string& place) {
  lua_State* lua = lua_->state;
  int top = lua_gettop(lua);
  // A function of the game may run more code while this runs; the outer place comes back
  // afterwards, so later messages name the right one.
  std::string outer = std::exchange(place_, place);
  lua_->left = kMostChecks;
  lua_sethook(lua, Guard, LUA_MASKCOUNT, kCheckEvery);
  Data result;
  // A failed Load and a failed call both leave their message on top, where Reason reads it. Code
  // that returns nothing gives nil, and so empty Data.
  if (Load(code) && lua_pcall(lua, 0, 1, 0) == LUA_OK) result = ToData(lua, -1);
  else Problems::Report({place, "", Reason(lua)});
  lua_settop(lua, top);
  place_ = std::move(outer);
  return result;
}

// As always in Lua, only false and nothing are no.
bool ScriptLua::Holds(const std::string& condition, const std::string& place) {
  if (condition.empty()) return true;
  // A condition that fails with an error gives nothing, and so doesn't hold.
  Data answer = Run("return " + condition, place);
  return answer && answer.Bool(true);
}

bool ScriptLua::Compiles(const std::string& code, std::string& error) {
  lua_State* lua = lua_->state;
  int top = lua_gettop(lua);
  // Nothing is run, but what compiles is kept for Run. A condition needs "return " in front, as in
  // Holds: `Int('Day') >= 2` alone is no statement in Lua.
  bool isFine = Load(code);
  if (!isFine) error = Reason(lua);
  lua_settop(lua, top);
  return isFine;
}

}  // namespace engine
