#include "engine/core/Log.h"

#include <cstdio>
#include <filesystem>
#include <memory>

#include "engine/core/Services.h"
#include "engine/core/Time.h"

namespace engine {
namespace {

struct LogOutput {
  Event<Log::Level, const std::string&> written;
  std::unique_ptr<FILE, int (*)(FILE*)> file{nullptr, fclose};
};

}  // namespace

void Log::Write(Level level, const std::string& line) {
  static const char* const kMarks[] = {"", "warning: ", "error: "};
  if (level > kInfo) fprintf(stderr, "%s%s\n", kMarks[level], line.c_str());
  if (!Services::Running()) return;
  auto& output = Use<LogOutput>();
  if (output.file) {
    fprintf(output.file.get(), "%8.2f %s%s\n", Time::realNow, kMarks[level], line.c_str());
    fflush(output.file.get());  // a program that falls over has said all that it knew
  }
  output.written(level, line);
}

Event<Log::Level, const std::string&>& Log::Written() { return Use<LogOutput>().written; }

// Another window of the game may still write into the old file. It goes on with that, under the new name.
void Log::ToFile(const std::string& path) {
  std::error_code none;
  std::filesystem::rename(path, path + ".before", none);
  Use<LogOutput>().file.reset(fopen(path.c_str(), "a"));
}

}  // namespace engine
