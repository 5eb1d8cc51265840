#include "Drawing.h"

#include <fstream>
#include <lua.hpp>
#include <memory>
#include <sstream>
#include <stdexcept>

namespace {

std::string ReadFile(const std::string& path) {
  std::ifstream in(path, std::ios::binary);
  if (!in) throw std::runtime_error("there is no file " + path);
  std::stringstream text;
  text << in.rdbuf();
  return text.str();
}

struct Run { std::string content; std::string sources; };

// require "paper" runs content/kit/paper.lua once.
int Require(lua_State* lua) {
  auto& run = *static_cast<Run*>(lua_touserdata(lua, lua_upvalueindex(1)));
  std::string name = luaL_checkstring(lua, 1);
  lua_getfield(lua, LUA_REGISTRYINDEX, ("kit." + name).c_str());
  if (!lua_isnil(lua, -1)) return 1;
  std::string file = run.content + "/kit/" + name + ".lua", text;
  if (name.find("..") != name.npos) return luaL_error(lua, "the kit has no %s", name.c_str());
  try {
    text = ReadFile(file);
  } catch (const std::runtime_error& e) {
    return luaL_error(lua, "%s", e.what());
  }
  run.sources += text;
  lua_pushboolean(lua, true);
  lua_setfield(lua, LUA_REGISTRYINDEX, ("kit." + name).c_str());
  if (luaL_loadbufferx(lua, text.data(), text.size(), ("@kit/" + name + ".lua").c_str(), "t")) return lua_error(lua);
  lua_call(lua, 0, 0);
  lua_pushboolean(lua, true);
  return 1;
}

double Number(lua_State* lua, const char* field, double fallback) {
  lua_getfield(lua, -1, field);
  double n = lua_isnumber(lua, -1) ? lua_tonumber(lua, -1) : fallback;
  lua_pop(lua, 1);
  return n;
}

std::string Text(lua_State* lua, const char* field) {
  lua_getfield(lua, -1, field);
  std::string text = lua_isstring(lua, -1) ? lua_tostring(lua, -1) : "";
  lua_pop(lua, 1);
  return text;
}

bool Flag(lua_State* lua, const char* field) {
  lua_getfield(lua, -1, field);
  bool flag = lua_toboolean(lua, -1);
  lua_pop(lua, 1);
  return flag;
}

std::vector<double> Numbers(lua_State* lua, const char* field) {
  std::vector<double> numbers;
  lua_getfield(lua, -1, field);
  for (lua_Integer i = 1; lua_istable(lua, -1) && i <= luaL_len(lua, -1); ++i) {
    lua_rawgeti(lua, -1, i);
    numbers.push_back(lua_tonumber(lua, -1));
    lua_pop(lua, 1);
  }
  lua_pop(lua, 1);
  return numbers;
}

Group ReadGroup(lua_State* lua) {
  Group group;
  group.name = Text(lua, "name"), group.svg = Text(lua, "svg"), group.defs = Text(lua, "defs");
  group.depth = Number(lua, "depth", 0), group.scale = Number(lua, "scale", 1.5), group.grain = Number(lua, "grain", 0.3);
  group.solid = Flag(lua, "solid"), group.light = Flag(lua, "light");
  group.hidden = Flag(lua, "hidden"), group.instead = Text(lua, "instead");
  group.joint = Numbers(lua, "joint"), group.border = Numbers(lua, "border");
  return group;
}

}  // namespace

Script RunScript(const std::string& content, const std::string& file) {
  Run run{content, ReadFile(content + "/" + file)};
  std::string text = run.sources;
  std::unique_ptr<lua_State, void (*)(lua_State*)> lua(luaL_newstate(), lua_close);
  luaL_openlibs(lua.get());
  for (const char* unsafe : {"io", "os", "package", "debug", "dofile", "loadfile"}) lua_pushnil(lua.get()), lua_setglobal(lua.get(), unsafe);
  lua_pushlightuserdata(lua.get(), &run);
  lua_pushcclosure(lua.get(), Require, 1);
  lua_setglobal(lua.get(), "require");
  if (luaL_loadbufferx(lua.get(), text.data(), text.size(), ("@" + file).c_str(), "t") || lua_pcall(lua.get(), 0, 0, 0))
    throw std::runtime_error(lua_tostring(lua.get(), -1));

  lua_getglobal(lua.get(), "result");
  if (!lua_istable(lua.get(), -1)) throw std::runtime_error(file + ": it never begins a drawing");
  Script script;
  script.width = Number(lua.get(), "width", 1280), script.height = Number(lua.get(), "height", 720);
  lua_getfield(lua.get(), -1, "groups");
  for (lua_Integer i = 1; i <= luaL_len(lua.get(), -1); ++i) {
    lua_rawgeti(lua.get(), -1, i);
    script.groups.push_back(ReadGroup(lua.get()));
    lua_pop(lua.get(), 1);
  }
  script.sources = std::move(run.sources);
  return script;
}
