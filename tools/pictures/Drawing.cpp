#include "Drawing.h"

#include <cstdio>
#include <fstream>
#include <lauxlib.h>
#include <lualib.h>
#include <map>
#include <memory>
#include <regex>
#include <set>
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

// "paper" is a part of the kit, "regions/city/plaza" something that several drawings share.
std::string Required(const std::string& content, const std::string& name) {
  return content + (name.find('/') == name.npos ? "/kit/" : "/") + name + ".lua";
}

// require "paper" runs content/kit/paper.lua once.
int Require(lua_State* lua) {
  std::string name = luaL_checkstring(lua, 1), key = "kit." + name, text;
  if (lua_getfield(lua, LUA_REGISTRYINDEX, key.c_str()) != LUA_TNIL) return 1;
  if (name.find("..") != name.npos) return luaL_error(lua, "the kit has no %s", name.c_str());
  try {
    text = ReadFile(Required(lua_tostring(lua, lua_upvalueindex(1)), name));
  } catch (const std::runtime_error& e) {
    return luaL_error(lua, "%s", e.what());
  }
  lua_pushboolean(lua, true);
  lua_setfield(lua, LUA_REGISTRYINDEX, key.c_str());
  if (luaL_loadbufferx(lua, text.data(), text.size(), ("@" + Required("", name).substr(1)).c_str(), "t"))
    return lua_error(lua);
  lua_call(lua, 0, 0);
  return 0;
}

// Reads the fields of the table on top of the stack.
class Fields {
 public:
  explicit Fields(lua_State* lua) : lua_(lua) {}
  double Number(const char* field, double fallback = 0) const {
    lua_getfield(lua_, -1, field);
    double n = lua_isnumber(lua_, -1) ? lua_tonumber(lua_, -1) : fallback;
    lua_pop(lua_, 1);
    return n;
  }
  std::string Text(const char* field) const {
    lua_getfield(lua_, -1, field);
    std::string text = lua_isstring(lua_, -1) ? lua_tostring(lua_, -1) : "";
    lua_pop(lua_, 1);
    return text;
  }
  bool Flag(const char* field) const {
    lua_getfield(lua_, -1, field);
    bool flag = lua_toboolean(lua_, -1);
    lua_pop(lua_, 1);
    return flag;
  }
  std::vector<double> Numbers(const char* field) const {
    std::vector<double> numbers;
    ForEach(field, [&] { numbers.push_back(lua_tonumber(lua_, -1)); });
    return numbers;
  }
  template <class F> void ForEach(const char* field, F&& visit) const {
    lua_getfield(lua_, -1, field);
    for (lua_Integer i = 1, n = lua_istable(lua_, -1) ? luaL_len(lua_, -1) : 0; i <= n; ++i) {
      lua_rawgeti(lua_, -1, i);
      visit();
      lua_pop(lua_, 1);
    }
    lua_pop(lua_, 1);
  }

 private:
  lua_State* lua_;
};

Colour ReadColour(const std::string& hex) {
  unsigned r = 0, g = 0, b = 0;
  sscanf(hex.c_str(), "#%2x%2x%2x", &r, &g, &b);
  return {r / 255., g / 255., b / 255.};
}

Layer::Edge ReadEdge(const Fields& fields, const char* name, const char* colour) {
  auto n = fields.Numbers(name);
  return n.size() < 3 ? Layer::Edge{} : Layer::Edge{n[0], n[1], n[2], ReadColour(fields.Text(colour))};
}

Layer ReadLayer(const Fields& fields) {
  static const std::map<std::string, Layer::Kind> kKinds{{"", Layer::Plain},        {"sheet", Layer::Sheet},
                                                         {"soft", Layer::Soft},     {"open", Layer::Open},
                                                         {"inside", Layer::Inside}, {"outside", Layer::Outside}};
  Layer layer;
  layer.kind = kKinds.at(fields.Text("kind"));
  layer.scale = fields.Number("scale", 1);
  layer.edge = ReadEdge(fields, "edge", "edgeColour"), layer.rim = ReadEdge(fields, "rim", "rimColour");
  if (auto n = fields.Numbers("shadow"); n.size() == 4)
    layer.shadow = {n[0], n[1], n[2], n[3], ReadColour(fields.Text("shadowColour"))};
  layer.blur = fields.Number("blur"), layer.share = fields.Number("share", 1), layer.shines = fields.Flag("shines");
  return layer;
}

Group ReadGroup(const Fields& fields) {
  Group group;
  group.name = fields.Text("name"), group.svg = fields.Text("svg"), group.defs = fields.Text("defs");
  group.depth = fields.Number("depth"), group.scale = fields.Number("scale", 1.5),
  group.grain = fields.Number("grain", 0.3);
  group.solid = fields.Flag("solid"), group.light = fields.Flag("light");
  group.hidden = fields.Flag("hidden"), group.apart = fields.Flag("apart");
  group.instead = fields.Text("instead"), group.parent = fields.Text("parent");
  group.joint = fields.Numbers("joint"), group.border = fields.Numbers("border");
  fields.ForEach("layers", [&] { group.layers.push_back(ReadLayer(fields)); });
  return group;
}

// Writes down the value on top of the stack, tables with their keys in order.
void Describe(lua_State* lua, std::string& text) {
  if (!lua_istable(lua, -1)) {
    text += luaL_tolstring(lua, -1, nullptr);
    lua_pop(lua, 1);
    text += ';';
    return;
  }
  std::map<std::string, std::string> fields;
  for (lua_pushnil(lua); lua_next(lua, -2); lua_pop(lua, 1)) {
    std::string key = luaL_tolstring(lua, -2, nullptr);
    lua_pop(lua, 1);
    Describe(lua, fields[key]);
  }
  for (auto& [key, value] : fields) text += key + '=' + value;
  text += '}';
}

constexpr int kMostInstructions = 200'000'000;  // some seconds; the largest drawing needs a tenth of it

void Stop(lua_State* lua, lua_Debug*) { luaL_error(lua, "it runs for ever"); }

using Lua = std::unique_ptr<lua_State, void (*)(lua_State*)>;

// A state that can compute, and reach nothing but the kit.
Lua NewState(const std::string& content) {
  Lua lua(luaL_newstate(), lua_close);
  luaL_openlibs(lua.get());
  lua_sethook(lua.get(), Stop, LUA_MASKCOUNT, kMostInstructions);
  for (const char* unsafe : {"io", "os", "package", "debug", "dofile", "loadfile", "pcall", "xpcall"}) {
    lua_pushnil(lua.get());
    lua_setglobal(lua.get(), unsafe);
  }
  lua_pushstring(lua.get(), content.c_str());
  lua_pushcclosure(lua.get(), Require, 1);
  lua_setglobal(lua.get(), "require");
  return lua;
}

// An error inside the kit also names the line of the drawing that led there.
int NameLine(lua_State* lua) {
  std::string message = lua_isstring(lua, 1) ? lua_tostring(lua, 1) : "error",
              file = lua_tostring(lua, lua_upvalueindex(1));
  lua_Debug at;
  for (int level = 0; message.rfind(file, 0) && lua_getstack(lua, level, &at); ++level)
    if (lua_getinfo(lua, "Sl", &at); at.source == "@" + file)
      message = file + ":" + std::to_string(at.currentline) + ": " + message;
  lua_pushstring(lua, message.c_str());
  return 1;
}

}  // namespace

std::string Sources::Of(const std::string& content, const std::string& file) {
  std::lock_guard lock(mutex_);
  std::set<std::string> seen;
  std::string all;
  Add(content, content + "/" + file, seen, all);
  return all;
}

void Sources::Add(const std::string& content, const std::string& path, std::set<std::string>& seen, std::string& all) {
  if (!seen.insert(path).second) return;
  const Source& source = At(content, path);
  all += source.text;
  for (auto& used : source.uses)
    if (std::filesystem::exists(used)) Add(content, used, seen, all);
}

const Sources::Source& Sources::At(const std::string& content, const std::string& path) {
  std::error_code none;
  auto written = std::filesystem::last_write_time(path, none);
  auto [place, isNew] = known_.try_emplace(path);
  Source& source = place->second;
  if (!isNew && source.written == written) return source;
  source = {written, ReadFile(path), {}};
  // What it requires, and the drawings that it draws again in other colours.
  static const std::regex kUsed("require *\\(? *[\"']([^\"']+)[\"']|[\"']([^\"']+\\.drawing)[\"']");
  const std::string& text = source.text;
  for (std::sregex_iterator i(text.begin(), text.end(), kUsed), end; i != end; ++i)
    source.uses.push_back(Required(content, (*i)[(*i)[1].matched ? 1 : 2]));
  return source;
}

Script RunScript(const std::string& content, const std::string& file) {
  std::string text = ReadFile(content + "/" + file);
  Lua lua = NewState(content);
  lua_pushstring(lua.get(), file.c_str());
  lua_pushcclosure(lua.get(), NameLine, 1);
  if (luaL_loadbufferx(lua.get(), text.data(), text.size(), ("@" + file).c_str(), "t") || lua_pcall(lua.get(), 0, 0, 1))
    throw std::runtime_error(lua_tostring(lua.get(), -1));
  if (lua_getglobal(lua.get(), "result") != LUA_TTABLE) throw std::runtime_error(file + ": it never begins a drawing");
  Fields fields(lua.get());
  Script script;
  Describe(lua.get(), script.everything);
  script.width = fields.Number("width", 1280), script.height = fields.Number("height", 720);
  script.screen = fields.Number("screen", script.height);
  if (auto beyond = fields.Numbers("beyond"); beyond.size() == 2) script.beyond = {beyond[0], beyond[1]};
  fields.ForEach("groups", [&] { script.groups.push_back(ReadGroup(fields)); });
  return script;
}
