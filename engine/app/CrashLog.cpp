#include "engine/app/CrashLog.h"

#include <execinfo.h>
#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdio>

extern "C" const char __executable_start;  // set by the linker: where the program begins in memory

namespace engine {
namespace {

constexpr int kDeepest = 40;  // calls within calls
constexpr int kSignals[] = {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGABRT};

std::string file;

// Names function, file and line of each place, with the tool that comes with every compiler.
void NamePlaces(void** places, int count, int log) {
  static char offsets[kDeepest][20];
  const char* words[kDeepest + 4] = {"addr2line", "-Cfpe", "/proc/self/exe"};
  char program[4096] = {};
  if (readlink("/proc/self/exe", program, sizeof program - 1) > 0) words[2] = program;
  for (int i = 0; i < count; ++i) {
    snprintf(offsets[i], sizeof offsets[i], "%tx", static_cast<const char*>(places[i]) - &__executable_start);
    words[3 + i] = offsets[i];
  }
  pid_t child = _Fork();  // the only one that may be called wherever the program has stopped
  if (child > 0) waitpid(child, nullptr, 0);
  if (child != 0) return;
  dup2(log, STDOUT_FILENO);
  execvp(words[0], const_cast<char**>(words));
  _exit(1);
}

// Nothing here may ask for memory: the program may have fallen over while it did.
void Tell(int signal) {
  alarm(10);  // whatever gets stuck here ends with the program
  void* places[kDeepest];
  int count = backtrace(places, kDeepest);
  int log = open(file.c_str(), O_WRONLY | O_APPEND);
  dprintf(log, "error: the program fell over with signal %d, here:\n", signal);
  backtrace_symbols_fd(places, count, log);
  NamePlaces(places, count, log);
  dprintf(STDERR_FILENO, "The program fell over. %s says where.\n", file.c_str());
  raise(signal);
}

}  // namespace

void TellOfCrashes(const std::string& log) {
  file = log;
  void* place;
  backtrace(&place, 1);  // the first call reads a library, which would be too late in a crash
  for (int signal : kSignals) {
    struct sigaction now = {};
    sigaction(signal, nullptr, &now);
    if (now.sa_handler != SIG_DFL) continue;  // a sanitizer's own report tells more
    now.sa_handler = Tell;
    now.sa_flags = int(SA_RESETHAND);
    sigaction(signal, &now, nullptr);
  }
}

}  // namespace engine
