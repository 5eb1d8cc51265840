#pragma once
#include <string>

#include "engine/data/Data.h"

namespace engine {

// Runs a data file of the content in a sandbox (no files, no system, no endless loops) and gives what it returns.
// A data file may use `call(...)` and `include("area/name.lua")`. What is wrong with it is reported, and the
// answer is nothing. Safe on any thread when `text` is given.
Data LoadLua(const std::string& name);
Data RunLua(const std::string& text, const std::string& name, std::string* error);

}  // namespace engine
