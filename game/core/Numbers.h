#pragma once
#include "engine/data/Describe.h"

// A record that holds nothing but numbers, which data calls by their names:
//   NUMBERS(ConditionConfig, dizzyDuration, fireDuration, fireDamage);
// It becomes a struct; with NUMBERS_IN the same members go into a struct that has more to it.
#define NUMBERS(Record, ...) struct Record { NUMBERS_IN(__VA_ARGS__) }
#define NUMBERS_IN(...)              \
  EACH(NUMBERS_MEMBER, __VA_ARGS__) \
  template <class V> static void Describe(V& v) { FIELDS(__VA_ARGS__) }
#define NUMBERS_MEMBER(name) float name = 0;
