#pragma once
#include "engine/data/Problems.h"

namespace engine {

// Looks at all texts outside of conversations: keys that are there twice or lack English, and labels whose key nobody
// has written, are mistakes; missing translations are the answer.
Unfinished CheckTexts();

}  // namespace engine
