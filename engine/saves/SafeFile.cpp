/*
 * Replaces files by writing the new text under a temporary name, syncing it and renaming it over
 * the old one. Before that, the old file gets a second name, as the page before or as a damaged
 * one. The temporary name carries the process number, by which RemoveUnfinished later tells
 * leftovers from files still being written.
 */
#include "engine/saves/SafeFile.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <csignal>
#include <cstdlib>
#include <cstring>
#include <fstream>
#include <sstream>
#include <vector>

namespace engine {
namespace fs = std::filesystem;

static bool WriteAndSync(const fs::path& path, const std::string& text) {
  int file = open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0644);
  if (file < 0) return false;
  size_t done = 0;
  while (done < text.size()) {
    // One write may take only part of the text, so the loop goes on from where it stopped. An
    // interrupted call is simply tried again.
    ssize_t written = write(file, text.data() + done, text.size() - done);
    if (written < 0 && errno == EINTR) continue;
    if (written <= 0) break;
    done += size_t(written);
  }
  bool fine = done == text.size() && fsync(file) == 0;
  // Remembers the reason before close, which may overwrite errno. The file is closed even when
  // writing failed.
  int why = errno;
  fine = close(file) == 0 && fine;
  if (!fine && why) errno = why;
  return fine;
}

// Another game may be saving, too.
static fs::path Unfinished(const fs::path& path) { return path.string() + "." + std::to_string(getpid()) + ".new"; }

// What is there now stays under another name, too. At no moment is either of them missing, also when the disk is full.
static void KeepAs(const fs::path& path, const fs::path& other) {
  std::error_code error, none;
  if (!fs::exists(path, none)) return;
  fs::path fresh = Unfinished(other);
  // A hard link costs no space, so it works on a full disk; the copy is for file systems without
  // links.
  fs::create_hard_link(path, fresh, error);
  if (error) fs::copy_file(path, fresh, error);
  if (!error) fs::rename(fresh, other, none);
  // POSIX rename does nothing when both names already belong to the same file, so the temporary
  // one may still be there.
  fs::remove(fresh, none);
}

static fs::path FreeNameAside(const fs::path& path) {
  std::error_code none;
  std::string aside = path.string() + ".damaged";
  // With `.damaged` and `.damaged2` taken, the answer is `.damaged3`.
  for (int i = 2; fs::exists(aside, none); ++i) aside = path.string() + ".damaged" + std::to_string(i);
  return aside;
}

// Syncing a file doesn't cover its name. The rename itself lasts through a power cut only once the
// folder is synced.
static void SyncFolder(const fs::path& path) {
  int folder = open(path.c_str(), O_RDONLY | O_DIRECTORY);
  if (folder < 0) return;
  fsync(folder);
  close(folder);
}

std::string WriteSafely(const fs::path& path, const std::string& text, OldFile old) {
  std::error_code error, none;
  fs::create_directories(path.parent_path(), error);
  fs::path fresh = Unfinished(path);
  errno = 0;
  if (!WriteAndSync(fresh, text)) {
    std::string why = std::strerror(errno);
    fs::remove(fresh, none);
    return why;
  }
  // A bad page goes aside under a free name, so the good `.before` isn't replaced by it.
  KeepAs(path, old == OldFile::Fine ? BeforeOf(path) : FreeNameAside(path));
  fs::rename(fresh, path, error);
  if (error) {
    fs::remove(fresh, none);
    return error.message();
  }
  SyncFolder(path.parent_path());
  return "";
}

void SetAside(const fs::path& path) {
  std::error_code none;
  fs::rename(path, FreeNameAside(path), none);
}

fs::path BeforeOf(const fs::path& path) { return path.string() + ".before"; }

std::string PutBack(const fs::path& path) {
  std::error_code error;
  // The damaged page gets its extra name first, because the rename after it takes over the path.
  KeepAs(path, FreeNameAside(path));
  fs::rename(BeforeOf(path), path, error);
  if (error) return error.message();
  SyncFolder(path.parent_path());
  return "";
}

// `slot-2.json.4711.new` was written by the game of that number, which may still be at it.
void RemoveUnfinished(const fs::path& folder) {
  std::error_code none;
  std::vector<fs::path> left;
  for (auto& entry : fs::directory_iterator(folder, none)) {
    // For `slot-2.json.4711.new` the stem ends in `.4711`, which gives 4711. Names without a
    // number give 0 and are left alone.
    std::string writer = entry.path().stem().extension().string();
    int number = entry.path().extension() == ".new" && writer.size() > 1 ? std::atoi(writer.c_str() + 1) : 0;
    // Signal 0 sends nothing and only asks whether the process exists. Files with this process's
    // own number go too, so don't call this while a save is being written.
    if (number > 0 && (number == getpid() || (kill(number, 0) != 0 && errno == ESRCH))) left.push_back(entry.path());
  }
  // Removed after the walk, as changing a folder while iterating it leaves open what the iterator
  // sees.
  for (auto& path : left) fs::remove(path, none);
}

std::string ReadWhole(const fs::path& path) {
  std::ifstream in(path, std::ios::binary);
  std::ostringstream text;
  if (in) text << in.rdbuf();
  return text.str();
}

}  // namespace engine
