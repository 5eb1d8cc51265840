#pragma once
#include <functional>
#include <string>

namespace engine {

// Calls `read` with every condition and order of the conversations, and with every text of the scenes and prefabs, which
// may be one too. The place is a file, for conversations with the line: "dayOne.talk:31".
void EachCode(const std::function<void(const std::string& code, const std::string& place)>& read);

}  // namespace engine
