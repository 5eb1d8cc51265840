#pragma once
#include <map>
#include <string>

#include "engine/data/Problems.h"

namespace engine {

// The components that show a text, each with the field that holds its key: {{"Label", "key"}}.
using KeyFields = std::map<std::string, std::string>;

// Looks at all texts outside of conversations: keys that are there twice or lack English, and components that name a
// key that nobody has written, are mistakes; missing translations are the answer.
Unfinished CheckTexts(const KeyFields& fields);

}  // namespace engine
