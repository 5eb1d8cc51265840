#pragma once
#include <functional>
#include <string>
#include <vector>

// The figures of ./bench. Each measurement plays in a game of its own with one camera:
//   static const Bench blade("fifty sprites in one slash", [] { Row("the slash", Milliseconds([] { ... }), "ms", 8);
//   });
struct Bench {
  Bench(const char* name, std::function<void()> run);
  std::string name;
  std::function<void()> run;
  static std::vector<Bench>& All();
};

// One line of the table. What lies beyond the limit is marked; 0 is no limit.
void Row(const std::string& name, double value, const char* unit, double limit = 0);

// What this thread worked, whatever else the machine does.
double Milliseconds(const std::function<void()>& work);
// The part of it that the system worked for this thread so far, and how often memory was touched for the first time.
struct System { double milliseconds; long newPages; };
System SystemSoFar();
// Work of many frames: the mean, and what only one in a hundred exceeds.
struct Frames { double mean, worst, most; };
Frames Measure(int count, const std::function<void()>& frame);
// How often something small can be done in a second.
double PerSecond(int times, const std::function<void()>& work);
// How often memory was asked for so far.
long Allocations();
