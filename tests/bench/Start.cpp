#include <sys/resource.h>

#include <chrono>
#include <cstdlib>

#include "Bench.h"

static double WorkOfOthers() {
  rusage used;
  getrusage(RUSAGE_CHILDREN, &used);
  auto ms = [](timeval t) { return double(t.tv_sec) * 1e3 + double(t.tv_usec) / 1e3; };
  return ms(used.ru_utime) + ms(used.ru_stime);
}

// The whole program, from its first line to the first picture, and its end.
static const Bench start("the start of the game", [] {
  constexpr int kTimes = 5;
  double work = WorkOfOthers();
  auto before = std::chrono::steady_clock::now();
  for (int i = 0; i < kTimes; ++i)
    if (std::system("build/vazev --drive tests/bench/firstPicture.lua >/dev/null")) return;
  std::chrono::duration<double, std::milli> took = std::chrono::steady_clock::now() - before;
  Row("until the first picture, work of all cores", (WorkOfOthers() - work) / kTimes, "ms");
  Row("until the first picture, by the clock", took.count() / kTimes, "ms");
});
