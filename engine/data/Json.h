#pragma once
#include <string>

#include "engine/data/Data.h"

namespace engine {

// Data as JSON text, and back; nothing, with the reason, when the text is damaged or nested too deeply.
std::string ToJson(const Data& data);
Data FromJson(const std::string& text, std::string* error);

}  // namespace engine
