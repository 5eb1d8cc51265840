#pragma once
#include <functional>
#include <string>
#include <unordered_map>
#include <vector>

namespace engine {

class Object;

// The way of a piece of data into the game: where it stands, for errors, and what waits until everything that
// is read together exists, for references.
class Reading {
 public:
  explicit Reading(std::string file);
  Reading(Reading&&) = default;
  ~Reading();

  void Problem(const std::string& text);
  int problems() const { return problems_; }

  // Names the part that is read from here on, for as long as the result lives.
  struct Scope {
    Reading& reading;
    size_t length;
    ~Scope() { reading.place_.resize(length); }
  };
  Scope In(const std::string& name);

  // A reading of its own at this place, for what must be whole before anything else goes on: the values of a call.
  Reading Within() const;

  // Runs when all objects of this reading exist; errors then still name this place.
  void Later(std::function<void(Reading&)> work);
  void Finish();

  bool skipsUnknown = false;  // fields that nobody knows are no problem: for what another version of the game wrote
  Object* owner = nullptr;  // the object whose data is read; names are looked up from it outwards

 private:
  struct Work { std::string place; std::function<void(Reading&)> work; };
  std::string file_, place_;
  int problems_ = 0;
  std::vector<Work> later_;
};

// Tells a copy which object stands for which, so that references inside it stay inside.
struct Copying {
  std::unordered_map<const Object*, Object*> objects;
  Object* owner = nullptr;
};

}  // namespace engine
