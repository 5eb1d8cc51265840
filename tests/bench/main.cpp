#include <sys/resource.h>

#include <ctime>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <new>

#include "Bench.h"
#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/World.h"

static long allocations = 0;
void* operator new(size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
void operator delete(void* memory) noexcept { std::free(memory); }
void operator delete(void* memory, size_t) noexcept { std::free(memory); }
long Allocations() { return allocations; }

Bench::Bench(const char* name, std::function<void()> run) : name(name), run(std::move(run)) { All().push_back(*this); }
std::vector<Bench>& Bench::All() {
  static std::vector<Bench> all;
  return all;
}

void Row(const std::string& name, double value, const char* unit, double limit) {
  std::printf("  %-44s %12.*f %-8s", name.c_str(), value < 100 ? 2 : 0, value, unit);
  if (limit > 0) std::printf(" %s %g", value <= limit ? "of" : "BEYOND", limit);
  std::printf("\n");
}

double Milliseconds(const std::function<void()>& work) {
  auto now = [] {
    timespec t;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &t);
    return double(t.tv_sec) * 1e3 + double(t.tv_nsec) / 1e6;
  };
  double start = now();
  work();
  return now() - start;
}

System SystemSoFar() {
  rusage used{};
  getrusage(RUSAGE_THREAD, &used);
  return {double(used.ru_stime.tv_sec) * 1e3 + double(used.ru_stime.tv_usec) / 1e3, used.ru_minflt};
}

Frames Measure(int count, const std::function<void()>& frame) {
  std::vector<double> times;
  times.reserve(size_t(count));
  double sum = 0;
  for (int i = 0; i < count; ++i) times.push_back(Milliseconds(frame)), sum += times.back();
  std::sort(times.begin(), times.end());
  return {sum / count, times[size_t(count - 1) * 99 / 100], times.back()};
}

double PerSecond(int times, const std::function<void()>& work) {
  return times * 1000.0 / std::max(1e-6, Milliseconds([&] { for (int i = 0; i < times; ++i) work(); }));
}

int main(int count, char** words) {
  std::sort(Bench::All().begin(), Bench::All().end(), [](auto& a, auto& b) { return a.name < b.name; });
  for (auto& bench : Bench::All()) {
    if (count > 1 && bench.name.find(words[1]) == std::string::npos) continue;
    engine::Services services;
    engine::Time::Reset();
    engine::Background::SetExact(true);
    for (const char* root : {"content", "build/content"}) engine::Files::AddRoot(root);
    if (!engine::Graphics::Open("bench", 1280, 720, engine::WindowMode::Window)) return 1;
    engine::Ref<engine::Object> eye = engine::Create("eye");
    eye->SetTag("MainCamera"), eye->Add<engine::Camera>(), eye->transform.SetPosition({0, 0, -3});
    std::printf("%s\n", bench.name.c_str());
    bench.run();
  }
}
