// Makes the sounds that the scripts in content/**/*.sounds.lua describe.
//   sounds CONTENT OUTPUT              makes what has changed; finished sounds are kept outside the build folder
//   sounds --first CONTENT OUTPUT      leaves out what belongs to later chapters
//   sounds --make CONTENT PATH FOLDER  makes one of them anew in that folder, to listen to
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <stdexcept>
#include <thread>

#include "../Shelf.h"
#include "Orchestra.h"
#include "Recipes.h"
#include "WriteOgg.h"

namespace fs = std::filesystem;

namespace {

constexpr int kVersion = 7;  // goes up when the same script would give other sounds

// All sounds come out equally loud; how loud each is in the game stands in its facts.
double Level(const Signal& signal, bool loop) {
  double loudness = signal.Loudness(loop), peak = signal.Peak();
  return loudness > 0 ? std::min((loop ? 0.1 : 0.2) / loudness, 0.9 / peak) : 0;
}

// An effect answers at once, and nothing may click: no silence at either end to wait for, no step there.
void Trim(Signal& signal) {
  constexpr double kMostSilence = 0.03;  // a longer silence at the beginning is meant
  signal.BeginAtOnce(kMostSilence);
  double quiet = signal.Peak() * 0.001;
  size_t length = signal.Length();
  auto silent = [&](size_t i) {
    return std::all_of(signal.channels.begin(), signal.channels.end(), [&](auto& c) { return std::abs(c[i]) < quiet; });
  };
  while (length > 480 && silent(length - 1)) --length;
  signal.Resize(length);
  double end = signal.Seconds();
  signal.Shape(Curve({{0, 0}, {0.001, 1}, {std::max(0.002, end - 0.01), 1}, {end, 0}}));
}

// Takes away what no speaker can move, and centres the bass. A loop is filtered as it is heard: with its own end before
// its start, and its start behind its end.
void SettleBass(Signal& signal, bool loop) {
  size_t length = signal.Length(), more = loop ? std::min(length, size_t(kRate / 4)) : 0;
  for (auto& channel : signal.channels) {
    std::vector<float> whole(channel.end() - long(more), channel.end());
    whole.insert(whole.end(), channel.begin(), channel.end());
    whole.insert(whole.end(), channel.begin(), channel.begin() + long(more));
    channel = std::move(whole);
  }
  signal.Filter(Signal::Pass::High, 25, 0.7);
  signal.CentreBass(120);
  for (auto& channel : signal.channels) channel.erase(channel.begin(), channel.begin() + long(more));
  signal.Resize(length);
}

// Writes 0.ogg, 1.ogg ... and how many seconds the longest lasts.
void Make(Recipes& recipes, size_t index, const fs::path& folder) {
  auto& sound = recipes.Sounds()[index];
  double level = 0, seconds = 0;
  for (int i = 0; i < sound.files; ++i) {
    Signal signal = recipes.Make(index, i);
    SettleBass(signal, sound.loop);
    if (!sound.loop) Trim(signal);
    // All layers are made louder or softer by as much as the first one that can be heard, to keep their balance.
    if (level == 0 || !sound.layers) level = Level(signal, sound.loop);
    signal.Scale(level);
    seconds = std::max(seconds, signal.Seconds());
    std::vector<std::string> notes;
    if (signal.loopFrom) notes.push_back("LOOPSTART=" + std::to_string(signal.loopFrom));
    if (signal.bar > 0) notes.push_back("BAR=" + std::to_string(std::lround(signal.bar * kRate)));
    WriteOgg(folder / (std::to_string(i) + ".ogg"), signal.channels, sound.loop ? 0.3f : 0.4f, notes);
  }
  WriteWhole(folder / "seconds", std::to_string(seconds));
}

struct Job {
  Recipes* recipes;
  size_t index;
  fs::path folder;  // where it lies when it is finished
  const Recipes::Sound& Sound() const { return recipes->Sounds()[index]; }
};

// Lays a finished sound where the game looks for it.
void Deliver(const Job& job, const fs::path& output) {
  for (int i = 0; i < job.Sound().files; ++i)
    Link(job.folder / (std::to_string(i) + ".ogg"), output / (job.Sound().path + "." + std::to_string(i) + ".ogg"));
}

// What one process does: the next job, until none is left. Gives the exit code. A sound that can't be made leaves the
// others alone.
int Work(const std::vector<Job>& jobs, std::atomic<size_t>& next, const fs::path& output) {
  bool failed = false;
  for (size_t turn; (turn = next++) < jobs.size();) try {
      const Job& job = jobs[turn];
      if (isatty(2))
        fprintf(stderr, "\r\033[KMaking sound %zu of %zu: %s", turn + 1, jobs.size(), job.Sound().path.c_str());
      Shelf::Fill(job.folder, [&](const fs::path& folder) { Make(*job.recipes, job.index, folder); });
      Deliver(job, output);
    } catch (const std::exception& e) {
      fprintf(stderr, "%s%s\n", isatty(2) ? "\r\033[K" : "", e.what());
      failed = true;
    }
  return failed;
}

// One process for each core: they share the instruments, which threads could not.
void MakeAll(const std::vector<Job>& jobs, const fs::path& output) {
  if (jobs.empty()) return;
  if (!isatty(2)) puts("Making the sounds ..."), fflush(stdout);
  if (std::any_of(jobs.begin(), jobs.end(), [](auto& job) { return job.recipes->NeedsOrchestra(); }))
    Orchestra::Gather();
  auto* next =
      new (mmap(nullptr, sizeof(std::atomic<size_t>), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0))
          std::atomic<size_t>(0);
  std::vector<pid_t> workers;
  for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i) {
    pid_t worker = fork();
    if (worker == 0) _exit(Work(jobs, *next, output));
    if (worker > 0) workers.push_back(worker);
  }
  bool failed = workers.empty();
  for (pid_t worker : workers) {
    int status = 0;
    waitpid(worker, &status, 0);
    failed |= status != 0;
  }
  if (isatty(2)) fprintf(stderr, "\r\033[K");
  if (failed) throw std::runtime_error("not all sounds could be made");
}

// The line of a sound in the table of events.
std::string Describe(const Job& job) {
  auto& sound = job.Sound();
  std::string names, seconds;
  for (int i = 0; i < sound.files; ++i) names += "\"sounds/" + sound.path + "." + std::to_string(i) + ".ogg\", ";
  if (Shelf::Has(job.folder)) std::ifstream(job.folder / "seconds") >> seconds;
  return "  [\"" + sound.path + "\"] = with(" + sound.facts + ", { " + (sound.layers ? "layers" : "files") + " = { " +
         names + "}, " + (seconds.empty() ? "isLate = true" : "seconds = " + seconds) + " }),\n";
}

// The scripts in the order in which a player hears them; the others follow.
constexpr const char* kOrder[] = {"menus", "music/title", "people", "steps",
                                  "things", "places", "music/dungeon", "fight",
                                  "minions", "bosses", "music/bosses/pigWarrior", "music/island",
                                  "music/bosses/ninja", "music/city"};
constexpr size_t kFirst = 2;  // the title needs these

size_t TurnOf(const std::string& file) {
  constexpr std::string_view kFolder = "sounds/";
  if (!file.starts_with(kFolder)) return std::size(kOrder);
  return size_t(std::find_if(std::begin(kOrder), std::end(kOrder),
                             [&](auto name) { return file.substr(kFolder.size()).starts_with(name); }) -
                std::begin(kOrder));
}

std::vector<std::unique_ptr<Recipes>> ReadAll(const fs::path& content) {
  std::vector<std::string> names;
  for (auto& entry : fs::recursive_directory_iterator(content))
    if (std::string name = entry.path().lexically_relative(content).generic_string(); name.ends_with(".sounds.lua"))
      names.push_back(name);
  std::sort(names.begin(), names.end(),
            [](auto& a, auto& b) { return std::pair(TurnOf(a), a) < std::pair(TurnOf(b), b); });
  std::vector<std::unique_ptr<Recipes>> all;
  for (auto& name : names) all.push_back(std::make_unique<Recipes>(content.string(), name));
  return all;
}

void WriteEvents(const std::vector<Job>& sounds, const fs::path& output) {
  std::string events =
      "local function with(facts, more) for name, value in pairs(more) do facts[name] = value end return facts "
      "end\nreturn {\n";
  for (auto& sound : sounds) events += Describe(sound);
  WriteWhole(output / "all.events.lua", events + "}\n");
}

void Build(const fs::path& content, const fs::path& output, bool onlyFirst) {
  constexpr std::uintmax_t kMostBytes = 500'000'000;  // all sounds of the game take less than a fifth of it
  auto all = ReadAll(content);
  Shelf shelf("sounds", kVersion);
  std::vector<Job> sounds, missing;
  for (auto& recipes : all)
    for (size_t i = 0; i < recipes->Sounds().size(); ++i) {
      Job job{recipes.get(), i, shelf.Folder() / shelf.HashOf(recipes->Sounds()[i].path + recipes->Sources())};
      sounds.push_back(job);
      if (Shelf::Has(job.folder)) {
        Shelf::Touch(job.folder);
        Deliver(job, output);
      } else if (!onlyFirst || TurnOf(recipes->File()) < kFirst) {
        missing.push_back(job);
      }
    }
  try {
    MakeAll(missing, output);
  } catch (...) {
    WriteEvents(sounds, output);  // the game plays those that there are
    throw;
  }
  WriteEvents(sounds, output);
  Shelf::Tidy(shelf.Folder(), kMostBytes);
}

void MakeOne(const fs::path& content, const std::string& path, const fs::path& folder) {
  for (auto& recipes : ReadAll(content))
    for (size_t i = 0; i < recipes->Sounds().size(); ++i) {
      if (recipes->Sounds()[i].path != path) continue;
      fs::create_directories(folder);
      return Make(*recipes, i, folder);
    }
  throw std::runtime_error("no script makes a sound " + path);
}

}  // namespace

int main(int count, char** words) try {
  std::string what = count > 1 ? words[1] : "";
  if (count == 5 && what == "--make") {
    MakeOne(words[2], words[3], words[4]);
    return 0;
  }
  bool onlyFirst = what == "--first";
  if (count != (onlyFirst ? 4 : 3)) {
    fprintf(stderr, "Usage: sounds [--first] CONTENT OUTPUT | sounds --make CONTENT PATH FOLDER\n");
    return 2;
  }
  fs::path content = words[count - 2], output = fs::path(words[count - 1]) / "sounds";
  fs::create_directories(output);
  Build(content, output, onlyFirst);
  return 0;
} catch (const std::exception& e) {
  fprintf(stderr, "%s\n", e.what());
  return 1;
}
