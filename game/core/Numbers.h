#pragma once

// A record that holds nothing but numbers, which data calls by their names:
//   NUMBERS(GhostCandyConfig, attackDamage, jumpAttackDamage, actionDuration, maxHP);
// It becomes a struct; with NUMBERS_IN the same members go into a struct that has more to it.
#define NUMBERS(Record, ...) struct Record { NUMBERS_IN(Record, __VA_ARGS__) }
#define NUMBERS_IN(Record, ...)                     \
  NUMBERS_EACH(NUMBERS_MEMBER, Record, __VA_ARGS__) \
  template <class V> static void Describe(V& v) { NUMBERS_EACH(NUMBERS_FIELD, Record, __VA_ARGS__) }

#define NUMBERS_MEMBER(Record, name) float name = 0;
#define NUMBERS_FIELD(Record, name) v.Field(#name, &Record::name);

// Does `macro` to each name. The preprocessor knows no loops, so the list is gone through again and again.
#define NUMBERS_EACH(macro, Record, ...) NUMBERS_MANY(NUMBERS_ONE(macro, Record, __VA_ARGS__))
#define NUMBERS_ONE(macro, Record, name, ...) macro(Record, name) __VA_OPT__(NUMBERS_AGAIN NUMBERS_NO (macro, Record, __VA_ARGS__))
#define NUMBERS_AGAIN() NUMBERS_ONE
#define NUMBERS_NO ()
#define NUMBERS_MANY(...) NUMBERS_MANY4(NUMBERS_MANY4(NUMBERS_MANY4(__VA_ARGS__)))
#define NUMBERS_MANY4(...) NUMBERS_MANY3(NUMBERS_MANY3(NUMBERS_MANY3(__VA_ARGS__)))
#define NUMBERS_MANY3(...) NUMBERS_MANY2(NUMBERS_MANY2(NUMBERS_MANY2(__VA_ARGS__)))
#define NUMBERS_MANY2(...) __VA_ARGS__
