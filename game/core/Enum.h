#pragma once
#include <span>

#include "engine/data/Convert.h"

// An enumeration whose members data, scripts and saves call by name. Write the list once:
//   #define MOODS(_) _(Calm, 0) _(Angry, 1)
//   NAMED_ENUM(Mood, MOODS)
#define NAMED_ENUM(Name, LIST)                                   \
  enum class Name : int { LIST(NAMED_ENUM_MEMBER) };             \
  inline std::span<const engine::EnumName> Names(Name) {         \
    static constexpr engine::EnumName all[] = {LIST(NAMED_ENUM_NAME)}; \
    return all;                                                  \
  }
#define NAMED_ENUM_MEMBER(name, value) name = value,
#define NAMED_ENUM_NAME(name, value) {#name, value},
