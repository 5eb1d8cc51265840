#pragma once
#include <memory>
#include <string>
#include <vector>

#include "Signal.h"

struct lua_State;

// A script of the content that says how sounds are made: `sound("stepStone", { files = 4 }, function(turn) ... end)`.
// The facts of each sound are known at once, the sound itself is made when asked for.
class Recipes {
 public:
  // Throws std::runtime_error with file and line when something is wrong.
  Recipes(const std::string& content, const std::string& file);
  ~Recipes();

  struct Sound {
    std::string path;
    std::string facts;  // what the game is told, as fields of a Lua table
    int files = 1;      // how many different ones there are, or how many layers
    bool layers = false, loop = false;
  };
  const std::vector<Sound>& Sounds() const { return sounds_; }
  const std::string& File() const { return file_; }
  // Makes one file of a sound, counted from 0.
  Signal Make(size_t sound, int file);
  // Whether its sounds are played on instruments.
  bool NeedsOrchestra() const;
  // The text of the script and of all that it required: the same text gives the same sounds.
  const std::string& Sources() const { return sources_; }

 private:
  friend struct Binding;
  std::string content_, file_, sources_;
  std::unique_ptr<lua_State, void (*)(lua_State*)> lua_;
  std::vector<Sound> sounds_;
  unsigned seed_ = 1;
  size_t fresh_ = 0;  // samples of the signals made since Lua last cleared away
};
