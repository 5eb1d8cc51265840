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
constexpr int kFault = 2;  // before its place stand `Tell` and the system's call of it
constexpr int kSignals[] = {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGABRT};

int log = -1;  // opened at the start: later another window of the game may have begun a new log of the same name
alignas(16) char stack[1 << 16];  // for `Tell`: an endless recursion leaves no room on the program's own stack

// Names function, file and line of each place, with the tool that comes with every compiler.
void NamePlaces(void** places, int count) {
  static char offsets[kDeepest][20];
  const char* words[kDeepest + 4] = {"addr2line", "-Cfipe", "/proc/self/exe"};
  char program[4096] = {};
  if (readlink("/proc/self/exe", program, sizeof program - 1) > 0) words[2] = program;
  for (int i = 0; i < count; ++i) {
    auto place = static_cast<const char*>(places[i]);
    if (i > kFault) --place;  // callers are known by where they go on, which may be the next line
    snprintf(offsets[i], sizeof offsets[i], "%tx", place - &__executable_start);
    words[3 + i] = offsets[i];
  }
  pid_t child = _Fork();  // unlike fork() it may be called wherever the program has crashed
  if (child > 0) waitpid(child, nullptr, 0);
  if (child != 0) return;
  dup2(log, STDOUT_FILENO);
  execvp(words[0], const_cast<char**>(words));
  _exit(1);
}

// Nothing here may ask for memory: the program may have crashed while it did.
void Tell(int signal) {
  alarm(30);  // ends the program if something here gets stuck
  void* places[kDeepest];
  int count = backtrace(places, kDeepest);
  dprintf(log, "error: the program fell over with signal %d, here:\n", signal);
  backtrace_symbols_fd(places, count, log);
  char opened[32], file[4096] = {};
  snprintf(opened, sizeof opened, "/proc/self/fd/%d", log);
  if (readlink(opened, file, sizeof file - 1) > 0)
    dprintf(STDERR_FILENO, "The program fell over. %s says where.\n", file);
  NamePlaces(places, count);
  raise(signal);
}

}  // namespace

void TellOfCrashes(const std::string& file) {
  log = open(file.c_str(), O_WRONLY | O_APPEND | O_CLOEXEC);
  stack_t reserve = {.ss_sp = stack, .ss_size = sizeof stack}, present = {};
  sigaltstack(nullptr, &present);
  if (present.ss_flags & SS_DISABLE) sigaltstack(&reserve, nullptr);
  void* place;
  backtrace(&place, 1);  // the first call reads a library, which would be too late in a crash
  for (int signal : kSignals) {
    struct sigaction now = {};
    sigaction(signal, nullptr, &now);
    if (now.sa_handler != SIG_DFL) continue;  // a sanitizer's own report tells more
    now.sa_handler = Tell;
    now.sa_flags = int(SA_RESETHAND | SA_ONSTACK);
    sigaction(signal, &now, nullptr);
  }
}

}  // namespace engine
