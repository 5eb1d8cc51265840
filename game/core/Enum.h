#pragma once
#include <span>
#include <string_view>

#include "engine/data/Convert.h"

// An enumeration whose members data, scripts and saves call by name. Write the list once:
//   #define MOODS(_) _(Calm, 0) _(Angry, 1)
//   NAMED_ENUM(Mood, MOODS)
#define NAMED_ENUM(Name, LIST) NAMED_ENUM_WITH(Name, LIST, listed)
// The same for one that goes on in `core/names.lua`, so that a new place or fight compiles nothing.
#define OPEN_ENUM(Name, LIST) NAMED_ENUM_WITH(Name, LIST, game::WithMoreNames(#Name, listed))

#define NAMED_ENUM_WITH(Name, LIST, names)                                \
  enum class Name : int { LIST(NAMED_ENUM_MEMBER) };                      \
  inline std::span<const engine::EnumName> Names(Name) {                  \
    static constexpr engine::EnumName listed[] = {LIST(NAMED_ENUM_NAME)}; \
    return names;                                                         \
  }
#define NAMED_ENUM_MEMBER(name, value) name = value,
#define NAMED_ENUM_NAME(name, value) {#name, value},

namespace game {

std::span<const engine::EnumName> WithMoreNames(std::string_view type, std::span<const engine::EnumName> listed);

}  // namespace game
