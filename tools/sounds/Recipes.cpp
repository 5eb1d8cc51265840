/*
 * Runs a Lua script that declares sounds, and later calls the recipe of one sound to get its
 * samples. The constructor fills a Lua state with words and operations and runs the script; each
 * sound(...) there notes its facts and leaves its recipe in Lua's registry. Make sets the seed,
 * calls that recipe and copies out the signal it returns. Inside Lua, signals are userdata that
 * the operations change in place, and callbacks find the C++ object through a pointer in the
 * state's extra space.
 */
#include "Recipes.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <lauxlib.h>
#include <lualib.h>
#include <map>
#include <sstream>
#include <stdexcept>

#include "Orchestra.h"

// What scripts can call. Signals are values there: each operation gives its signal back, so that calls form a chain.
struct Binding {
  static constexpr const char* kSignal = "signal";

  // The constructor puts this plain pointer there before a script runs. It stays right because a
  // Recipes can be neither copied nor moved.
  static Recipes& Self(lua_State* lua) { return **static_cast<Recipes**>(lua_getextraspace(lua)); }
  static Signal& Get(lua_State* lua, int index = 1) {
    return *static_cast<Signal*>(luaL_checkudata(lua, index, kSignal));
  }
  // Lua sees a few bytes of a signal, which may be tens of MB large. So it is told when to clear away what a recipe has
  // done with.
  static int Push(lua_State* lua, Signal signal) {
    constexpr size_t kMuch = 10'000'000;  // samples: 40 MB
    size_t& fresh = Self(lua).fresh_;
    // Both channels count: 40 s in stereo are 3.84 million samples, so the third such signal
    // passes the limit and has the earlier ones cleared away, if nothing refers to them.
    fresh += signal.Length() * signal.channels.size();
    if (fresh > kMuch) fresh = 0, lua_gc(lua, LUA_GCCOLLECT, 0);
    // The signal is built in memory that Lua owns. Its metatable comes afterwards, so that Collect
    // meets a finished signal.
    new (lua_newuserdatauv(lua, sizeof(Signal), 0)) Signal(std::move(signal));
    luaL_setmetatable(lua, kSignal);
    return 1;
  }
  static int Push(lua_State* lua, double number) {
    lua_pushnumber(lua, number);
    return 1;
  }

  static std::vector<double> Numbers(lua_State* lua, int index) {
    luaL_checktype(lua, index, LUA_TTABLE);
    std::vector<double> numbers;
    for (lua_Integer i = 1, count = luaL_len(lua, index); i <= count; ++i) {
      lua_rawgeti(lua, index, i);
      numbers.push_back(luaL_checknumber(lua, -1));
      lua_pop(lua, 1);
    }
    return numbers;
  }
  // A plain number holds for the whole sound. A table is read in pairs: { 0, 1, 0.5, 0 } goes from
  // 1 at the start to 0 after half a second; a time left without a value is dropped. An empty
  // table is refused, since Curve reads its first point unasked.
  static Curve GetCurve(lua_State* lua, int index) {
    if (lua_isnumber(lua, index)) return Curve(lua_tonumber(lua, index));
    auto numbers = Numbers(lua, index);
    std::vector<std::pair<double, double>> points;
    for (size_t i = 0; i + 1 < numbers.size(); i += 2) points.emplace_back(numbers[i], numbers[i + 1]);
    if (points.empty()) luaL_error(lua, "a curve needs times and values");
    return Curve(std::move(points));
  }
  static std::vector<Mode> Modes(lua_State* lua, int index) {
    auto numbers = Numbers(lua, index);
    std::vector<Mode> modes;
    for (size_t i = 0; i + 2 < numbers.size(); i += 3) modes.push_back({numbers[i], numbers[i + 1], numbers[i + 2]});
    return modes;
  }

  // ---- sources
  static int Noise(lua_State* lua) { return Push(lua, Signal::Noise(luaL_checknumber(lua, 1), ++Self(lua).seed_)); }
  static int Silence(lua_State* lua) { return Push(lua, Signal(luaL_checknumber(lua, 1))); }
  template <Signal::Wave wave> static int Tone(lua_State* lua) {
    return Push(lua, Signal::Tone(wave, GetCurve(lua, 1), luaL_checknumber(lua, 2)));
  }
  static int Pluck(lua_State* lua) {
    return Push(lua, Signal::Pluck(luaL_checknumber(lua, 1), luaL_checknumber(lua, 2), luaL_optnumber(lua, 3, 0.5),
                                   ++Self(lua).seed_));
  }
  // struck({ frequency, gain, ring, ... }, seconds): a thing hit once by a point.
  static int Struck(lua_State* lua) {
    Signal hit(luaL_checknumber(lua, 2));
    // One sample of 1 followed by silence is the blow, which the modes then turn into the sound.
    hit.channels[0][0] = 1;
    hit.Body(Modes(lua, 1));
    return Push(lua, std::move(hit));
  }
  // play(program, { start, length, key, velocity, ... }, swell)
  static int Play(lua_State* lua) {
    auto numbers = Numbers(lua, 2);
    std::vector<Note> notes;
    for (size_t i = 0; i + 3 < numbers.size(); i += 4)
      notes.push_back({numbers[i], numbers[i + 1], numbers[i + 2], numbers[i + 3]});
    return Push(lua, Orchestra::Play(int(luaL_checkinteger(lua, 1)), notes, lua_toboolean(lua, 3)));
  }

  // ---- operations
  // Scripts get the changed signal back, so that they can go on with it.
  using Operation = void (*)(lua_State* lua, Signal& signal);
  // The operation works on the signal itself: after b = a:low(500) both names mean the same
  // changed signal, so scripts that still need the old one call copy() first. Cutting the stack to
  // one leaves that signal as the value to return.
  template <Operation operation> static int Change(lua_State* lua) {
    operation(lua, Get(lua));
    lua_settop(lua, 1);
    return 1;
  }
  static void Shape(lua_State* lua, Signal& signal) { signal.Shape(GetCurve(lua, 2)); }
  static void Fade(lua_State* lua, Signal& signal) { signal.Fade(luaL_checknumber(lua, 2)); }
  template <Signal::Pass pass> static void Filter(lua_State* lua, Signal& signal) {
    signal.Filter(pass, GetCurve(lua, 2), luaL_optnumber(lua, 3, 0.7));
  }
  static void Body(lua_State* lua, Signal& signal) { signal.Body(Modes(lua, 2)); }
  static void Drive(lua_State* lua, Signal& signal) { signal.Drive(luaL_checknumber(lua, 2)); }
  static void Add(lua_State* lua, Signal& signal) {
    signal.Add(Get(lua, 2), luaL_optnumber(lua, 3, 0), luaL_optnumber(lua, 4, 1));
  }
  static void Times(lua_State* lua, Signal& signal) { signal.Times(Get(lua, 2)); }
  static void Speed(lua_State* lua, Signal& signal) { signal.Speed(GetCurve(lua, 2)); }
  static void Reverse(lua_State* lua, Signal& signal) { signal.Reverse(); }
  static void Pan(lua_State* lua, Signal& signal) { signal.Pan(luaL_checknumber(lua, 2)); }
  static void Echo(lua_State* lua, Signal& signal) {
    signal.Echo(luaL_checknumber(lua, 2), luaL_checknumber(lua, 3));
  }
  static void Room(lua_State* lua, Signal& signal) {
    signal.Room(luaL_checknumber(lua, 2), luaL_checknumber(lua, 3), luaL_optnumber(lua, 4, 0.6));
  }
  static void Gain(lua_State* lua, Signal& signal) { signal.Scale(luaL_checknumber(lua, 2)); }
  // Brings the loudest point to this height.
  static void Peak(lua_State* lua, Signal& signal) {
    // A peak of 0.25 brought to 1 is scaled by 4. The floor of 1e-6 keeps a silent signal from
    // dividing by zero.
    signal.Scale(luaL_optnumber(lua, 2, 1) / std::max(1e-6, signal.Peak()));
  }
  // Brings the loudest moment to this loudness, whatever makes the sound.
  static void Level(lua_State* lua, Signal& signal) {
    signal.Scale(luaL_optnumber(lua, 2, 1) / std::max(1e-6, signal.Loudness(false)));
  }
  static void Cut(lua_State* lua, Signal& signal) { signal.Resize(size_t(luaL_checknumber(lua, 2) * kRate)); }
  static void Wrap(lua_State* lua, Signal& signal) {
    // Rounded, since cutting off a product like 95999.9999 would make the loop a frame too short.
    signal.Wrap(size_t(std::lround(luaL_checknumber(lua, 2) * kRate)));
  }
  // turn(seconds, bar): a loop goes back to there from its end, and its bars last so long.
  static void Turn(lua_State* lua, Signal& signal) {
    signal.TurnTo(size_t(std::lround(luaL_checknumber(lua, 2) * kRate)));
    signal.bar = luaL_checknumber(lua, 3);
  }
  static void Seamless(lua_State* lua, Signal& signal) { signal.Seamless(luaL_checknumber(lua, 2)); }
  static int Copy(lua_State* lua) { return Push(lua, Get(lua)); }
  static int Seconds(lua_State* lua) { return Push(lua, Get(lua).Seconds()); }
  static int Collect(lua_State* lua) {
    // Lua frees only the bytes that it gave out; the vectors of samples need the destructor.
    Get(lua).~Signal();
    return 0;
  }

  // ---- the script's own words
  static int Random(lua_State* lua) {  // chance(low, high), the same in every build
    unsigned& seed = Self(lua).seed_;
    // The sum wraps at 32 bits. Its upper 24 bits give a share from 0 to just under 1: when they
    // read 8388608, which is half, chance(2, 4) gives 3. Noise and pluck use the same seed, so one
    // more call in a recipe changes the chances after it.
    seed = seed * 1664525u + 1013904223u;
    double low = luaL_optnumber(lua, 1, 0), high = luaL_optnumber(lua, 2, 1);
    return Push(lua, low + (high - low) * double(seed >> 8) / double(1 << 24));
  }
  static int Require(lua_State* lua) {
    Recipes& self = Self(lua);
    std::string name = luaL_checkstring(lua, 1), known = "kit." + name;
    if (lua_getfield(lua, LUA_REGISTRYINDEX, known.c_str()) == LUA_TBOOLEAN) return 1;
    // Noted before the text runs, so that two kit files that require each other don't load each
    // other for ever.
    lua_pushboolean(lua, true), lua_setfield(lua, LUA_REGISTRYINDEX, known.c_str());
    std::ifstream in(self.content_ + "/kit/" + name + ".lua");
    std::stringstream text;
    // A dot is refused, so that a name like "../x" can't lead out of the kit's folder.
    if (!in || name.find('.') != name.npos) return luaL_error(lua, "the kit has no %s", name.c_str());
    text << in.rdbuf();
    self.sources_ += text.str();
    if (luaL_loadbufferx(lua, text.str().data(), text.str().size(), ("@kit/" + name + ".lua").c_str(), "t"))
      return lua_error(lua);
    lua_call(lua, 0, 0);
    lua_pushboolean(lua, true);
    return 1;
  }

  // Writes a value of a table of facts as Lua again, with its fields in alphabetical order.
  static std::string Write(lua_State* lua, int index) {
    if (lua_type(lua, index) == LUA_TSTRING) return "\"" + std::string(lua_tostring(lua, index)) + "\"";
    if (!lua_istable(lua, index)) return luaL_tolstring(lua, index, nullptr);
    std::map<std::string, std::string> fields;
    std::string items;
    // The table must be on top of the stack, for the loop expects each key at index + 1 and its
    // value at index + 2. Cutting back to index + 1 drops the value and what writing it left
    // there, but keeps the key that lua_next needs to go on.
    for (lua_pushnil(lua); lua_next(lua, index); lua_settop(lua, index + 1)) {
      std::string value = Write(lua, index + 2);
      // The type is asked first because lua_tostring would change a number key in place and
      // confuse lua_next. Entries with such keys become plain items.
      if (lua_type(lua, index + 1) == LUA_TSTRING) fields[lua_tostring(lua, index + 1)] = value;
      else items += value + ", ";
    }
    // Lua walks fields in no fixed order, so the map sorts them: { volume = 0.5, loop = true, "a"
    // } becomes { "a", loop = true, volume = 0.5, }.
    for (auto& [name, value] : fields) items += name + " = " + value + ", ";
    return "{ " + items + "}";
  }
  // sound(path, facts, recipe)
  static int Sound(lua_State* lua) {
    Recipes& self = Self(lua);
    Recipes::Sound sound;
    sound.path = luaL_checkstring(lua, 1);
    luaL_checktype(lua, 2, LUA_TTABLE), luaL_checktype(lua, 3, LUA_TFUNCTION);
    auto take = [&](const char* field) {  // these are the build's own; the game gets names in their place
      int number = lua_getfield(lua, 2, field) == LUA_TNUMBER ? int(lua_tointeger(lua, -1)) : 0;
      lua_pop(lua, 1), lua_pushnil(lua), lua_setfield(lua, 2, field);
      return number;
    };
    int files = take("files"), layers = take("layers");
    // files = 4 gives four variants, layers = 3 gives three files marked as layers, and with
    // neither there is one file.
    sound.layers = layers > 0, sound.files = std::max({1, files, layers});
    sound.loop = lua_getfield(lua, 2, "loop") != LUA_TNIL && lua_toboolean(lua, -1);
    lua_settop(lua, 3);
    // Write needs its table on top, but here the recipe lies over it.
    lua_pushvalue(lua, 2);
    sound.facts = Write(lua, 4);
    lua_settop(lua, 3);
    // Moves the recipe from the stack into the registry, which also keeps it from being collected.
    // Its key is its place plus one, 1 for the first, as Make expects. So this has to come before
    // push_back changes the size.
    lua_rawsetp(lua, LUA_REGISTRYINDEX, reinterpret_cast<void*>(self.sounds_.size() + 1));
    self.sounds_.push_back(std::move(sound));
    return 0;
  }
};

// Some seconds; the longest piece of music needs a hundredth of it.
static constexpr int kMostInstructions = 500'000'000;
static void Stop(lua_State* lua, lua_Debug*) { luaL_error(lua, "it runs for ever"); }

// The words that scripts are written in, and what can be done to a signal.
static void Teach(lua_State* lua) {
  constexpr luaL_Reg kOperations[] = {{"shape", Binding::Change<Binding::Shape>},
                                      {"fade", Binding::Change<Binding::Fade>},
                                      {"low", Binding::Change<Binding::Filter<Signal::Pass::Low>>},
                                      {"high", Binding::Change<Binding::Filter<Signal::Pass::High>>},
                                      {"band", Binding::Change<Binding::Filter<Signal::Pass::Band>>},
                                      {"body", Binding::Change<Binding::Body>},
                                      {"drive", Binding::Change<Binding::Drive>},
                                      {"add", Binding::Change<Binding::Add>},
                                      {"times", Binding::Change<Binding::Times>},
                                      {"speed", Binding::Change<Binding::Speed>},
                                      {"reverse", Binding::Change<Binding::Reverse>},
                                      {"pan", Binding::Change<Binding::Pan>},
                                      {"echo", Binding::Change<Binding::Echo>},
                                      {"room", Binding::Change<Binding::Room>},
                                      {"gain", Binding::Change<Binding::Gain>},
                                      {"peak", Binding::Change<Binding::Peak>},
                                      {"level", Binding::Change<Binding::Level>},
                                      {"cut", Binding::Change<Binding::Cut>},
                                      {"wrap", Binding::Change<Binding::Wrap>},
                                      {"turn", Binding::Change<Binding::Turn>},
                                      {"seamless", Binding::Change<Binding::Seamless>},
                                      {"copy", Binding::Copy},
                                      {"seconds", Binding::Seconds},
                                      {"__gc", Binding::Collect},
                                      {nullptr, nullptr}};
  luaL_newmetatable(lua, Binding::kSignal);
  luaL_setfuncs(lua, kOperations, 0);
  // The metatable is its own __index, so that signal:low(500) finds its function there.
  lua_pushvalue(lua, -1), lua_setfield(lua, -2, "__index");
  constexpr luaL_Reg kWords[] = {{"noise", Binding::Noise},
                                 {"silence", Binding::Silence},
                                 {"sine", Binding::Tone<Signal::Wave::Sine>},
                                 {"triangle", Binding::Tone<Signal::Wave::Triangle>},
                                 {"saw", Binding::Tone<Signal::Wave::Saw>},
                                 {"square", Binding::Tone<Signal::Wave::Square>},
                                 {"pluck", Binding::Pluck},
                                 {"struck", Binding::Struck},
                                 {"play", Binding::Play},
                                 {"chance", Binding::Random},
                                 {"require", Binding::Require},
                                 {"sound", Binding::Sound}};
  for (auto& word : kWords) lua_register(lua, word.name, word.func);
}

Recipes::Recipes(const std::string& content, const std::string& file)
    : content_(content), file_(file), lua_(luaL_newstate(), lua_close) {
  lua_State* lua = lua_.get();
  *static_cast<Recipes**>(lua_getextraspace(lua)) = this;
  luaL_openlibs(lua);
  lua_sethook(lua, Stop, LUA_MASKCOUNT, kMostInstructions);
  // With pcall or xpcall a script could catch the error that Stop raises and go on.
  for (const char* unsafe : {"io", "os", "package", "debug", "dofile", "loadfile", "pcall", "xpcall"}) {
    lua_pushnil(lua);
    lua_setglobal(lua, unsafe);
  }
  // This comes after luaL_openlibs because it replaces Lua's own require with the one for the kit.
  Teach(lua);
  // A file that can't be opened reads as an empty script, which ends below with the error that it
  // makes no sound.
  std::ifstream in(content + "/" + file);
  std::stringstream text;
  text << in.rdbuf();
  // Set before the script runs, since each require adds the text of its kit file behind this one.
  sources_ = text.str();
  if (luaL_loadbufferx(lua, text.str().data(), text.str().size(), ("@" + file).c_str(), "t") || lua_pcall(lua, 0, 0, 0))
    throw std::runtime_error(lua_tostring(lua, -1));
  if (sounds_.empty()) throw std::runtime_error(file + " makes no sound: each is said with sound(...) or sounds(...)");
}

Recipes::~Recipes() = default;

bool Recipes::NeedsOrchestra() const {
  // Require leaves this mark when a script asks for kit/score. Calling play without that kit file
  // doesn't count.
  bool score = lua_getfield(lua_.get(), LUA_REGISTRYINDEX, "kit.score") != LUA_TNIL;
  lua_pop(lua_.get(), 1);
  return score;
}

Signal Recipes::Make(size_t sound, int file) {
  lua_State* lua = lua_.get();
  // Files 0, 1 and 2 begin with 1, 978 and 1955, then the path is mixed in, so the seed doesn't
  // depend on what was made before. The cast gives bytes above 127 the same value whether or not
  // char is signed.
  seed_ = unsigned(file) * 977 + 1;  // each file of each sound has chances of its own
  for (char c : sounds_[sound].path) seed_ = seed_ * 31 + static_cast<unsigned char>(c);
  lua_settop(lua, 0);
  lua_rawgetp(lua, LUA_REGISTRYINDEX, reinterpret_cast<void*>(sound + 1));
  lua_pushinteger(lua, file + 1);
  std::string name = file_ + ": " + sounds_[sound].path + ": ";  // the error itself may lie in the kit
  if (lua_pcall(lua, 1, 1, 0)) throw std::runtime_error(name + lua_tostring(lua, -1));
  // Gives null for anything but a signal. luaL_checkudata would raise its error here outside of
  // lua_pcall, which ends the program.
  auto* made = static_cast<Signal*>(luaL_testudata(lua, -1, Binding::kSignal));
  if (!made) throw std::runtime_error(name + "its recipe gives no sound");
  // Copied first, because the collection on the next line may destroy the signal inside Lua.
  Signal result = *made;
  lua_settop(lua, 0), lua_gc(lua, LUA_GCCOLLECT, 0);
  fresh_ = 0;
  return result;
}
