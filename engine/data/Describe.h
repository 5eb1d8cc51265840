#pragma once

// For the `Describe` of a class: what data may set and what it may call, each by its own name.
//   template <class V> static void Describe(V& v) {
//     FIELDS(speed, colour);
//     OPERATIONS(Open, Close);
//   }
// A class with many kinds lends them all that it has described for itself: BASE(Monster). So that this is compiled only
// once, DESCRIBED_ONCE(game::Monster) stands below its header, and DESCRIBE_ONCE(game::Monster) below its code.
// What has another name in data is described in full: v.Field("fit", &Collider2D::fit_);
#define FIELDS(...) EACH(DESCRIBE_FIELD, __VA_ARGS__)
#define OPERATIONS(...) EACH(DESCRIBE_OPERATION, __VA_ARGS__)
#define BASE(name) v.template Base<name>()
#define DESCRIBED_ONCE(name) extern template engine::Type& engine::TypeSlot<name>()
#define DESCRIBE_ONCE(name) template engine::Type& engine::TypeSlot<name>()
#define DESCRIBE_FIELD(name) v.Field(#name, &V::Self::name);
#define DESCRIBE_OPERATION(name) v.Operation(#name, &V::Self::name);

// Does `macro` to each of up to forty names. The preprocessor knows no loops, so the list is gone through again and
// again.
#define EACH(macro, ...) EACH_MANY(EACH_ONE(macro, __VA_ARGS__))
#define EACH_ONE(macro, name, ...) macro(name) __VA_OPT__(EACH_AGAIN EACH_NO (macro, __VA_ARGS__))
#define EACH_AGAIN() EACH_ONE
#define EACH_NO ()
#define EACH_MANY(...) EACH_MANY4(EACH_MANY4(EACH_MANY4(__VA_ARGS__)))
#define EACH_MANY4(...) EACH_MANY3(EACH_MANY3(EACH_MANY3(__VA_ARGS__)))
#define EACH_MANY3(...) EACH_MANY2(EACH_MANY2(EACH_MANY2(__VA_ARGS__)))
#define EACH_MANY2(...) __VA_ARGS__
