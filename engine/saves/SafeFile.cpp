#include "engine/saves/SafeFile.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <fstream>
#include <sstream>

namespace engine {
namespace fs = std::filesystem;

static bool WriteAndSync(const fs::path& path, const std::string& text) {
  int file = open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0644);
  if (file < 0) return false;
  size_t done = 0;
  while (done < text.size()) {
    ssize_t written = write(file, text.data() + done, text.size() - done);
    if (written < 0 && errno == EINTR) continue;
    if (written <= 0) break;
    done += size_t(written);
  }
  bool fine = done == text.size() && fsync(file) == 0;
  int why = errno;
  fine = close(file) == 0 && fine;
  if (!fine && why) errno = why;
  return fine;
}

std::string WriteSafely(const fs::path& path, const std::string& text) {
  std::error_code error;
  fs::create_directories(path.parent_path(), error);
  fs::path fresh = path.string() + ".new";
  errno = 0;
  if (!WriteAndSync(fresh, text)) {
    std::string why = std::strerror(errno);
    fs::remove(fresh, error);
    return why;
  }
  fs::path before = path.string() + ".before";
  if (fs::exists(path, error)) {
    fs::remove(before, error);
    fs::create_hard_link(path, before, error);
    if (error) fs::copy_file(path, before, error);
  }
  fs::rename(fresh, path, error);
  if (error) return error.message();
  if (int folder = open(path.parent_path().c_str(), O_RDONLY | O_DIRECTORY); folder >= 0) {
    fsync(folder);
    close(folder);
  }
  return "";
}

void SetAside(const fs::path& path) {
  std::error_code none;
  fs::rename(path, path.string() + ".damaged", none);
}

std::string ReadWhole(const fs::path& path) {
  std::ifstream in(path, std::ios::binary);
  std::ostringstream text;
  if (in) text << in.rdbuf();
  return text.str();
}

}  // namespace engine
