/*
 * Takes one request per connection on the loopback address, notes it down and sends back what the
 * test's function makes of it. The constructor binds and listens before it starts the thread, so a
 * test may connect as soon as it has the object. The list of requests is shared between that
 * thread and the test, under the mutex.
 */
#pragma once
#include <arpa/inet.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A small web server on this machine alone. `answer` says what it sends back; "" leaves the caller without a word.
class LocalServer {
 public:
  struct Asked { std::string method, path, headers, body; };
  using Answer = std::function<std::string(const Asked&)>;

  explicit LocalServer(Answer answer) : answer_(std::move(answer)), socket_(::socket(AF_INET, SOCK_STREAM, 0)) {
    // The port stays zero, so the system picks a free one, and getsockname reads it back for the
    // address.
    sockaddr_in place{};
    place.sin_family = AF_INET;
    place.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof place;
    ::bind(socket_, reinterpret_cast<sockaddr*>(&place), size);
    ::listen(socket_, 16);
    ::getsockname(socket_, reinterpret_cast<sockaddr*>(&place), &size);
    address_ = "http://127.0.0.1:" + std::to_string(ntohs(place.sin_port));
    thread_ = std::thread([this] { Serve(); });
  }
  ~LocalServer() {
    ::shutdown(socket_, SHUT_RDWR);
    // The shutdown wakes the thread from accept, which then fails and ends the loop; the socket is
    // closed only after the thread has stopped using it.
    thread_.join();
    ::close(socket_);
    for (int caller : silent_) ::close(caller);
  }

  const std::string& Address() const { return address_; }
  // All that anybody has asked so far.
  std::vector<Asked> Heard() const {
    std::lock_guard lock(mutex_);
    return heard_;
  }
  // Counts requests, not occurrences: a word found twice in one request adds one. Headers aren't
  // searched.
  int Count(const std::string& word) const {
    int count = 0;
    for (auto& asked : Heard()) count += (asked.path + asked.body).find(word) != std::string::npos;
    return count;
  }

 private:
  void Serve() {
    for (int caller; (caller = ::accept(socket_, nullptr, nullptr)) >= 0;) {
      Asked asked = Read(caller);
      {
        std::lock_guard lock(mutex_);
        heard_.push_back(asked);
      }
      std::string text = answer_(asked);
      if (text.empty()) {
        // Kept open until the destructor, so that the caller waits instead of seeing the
        // connection end.
        silent_.push_back(caller);
        continue;
      }
      // No length is sent, so closing the connection marks the end of the body.
      if (!text.starts_with("HTTP/")) text = "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n" + text;
      ::send(caller, text.data(), text.size(), MSG_NOSIGNAL);
      ::close(caller);
    }
  }
  static Asked Read(int caller) {
    std::string text;
    char part[4096];
    size_t end = text.npos, length = 0;
    // With the blank line found at 100 and a length of 20, it reads until there are 124 bytes.
    while (end == text.npos || text.size() < end + 4 + length) {
      ssize_t count = ::recv(caller, part, sizeof part, 0);
      if (count <= 0) break;
      text.append(part, size_t(count));
      end = text.find("\r\n\r\n");
      size_t at = text.find("Content-Length: ");
      if (at != text.npos) length = std::stoul(text.substr(at + 16));
    }
    size_t first = text.find(' '), second = text.find(' ', first + 1);
    // A request that broke off in its headers comes back empty, but is still noted and answered.
    if (end == text.npos || second == text.npos) return {};
    return {text.substr(0, first), text.substr(first + 1, second - first - 1), text.substr(0, end),
            text.substr(end + 4)};
  }

  Answer answer_;
  int socket_;
  std::string address_;
  mutable std::mutex mutex_;
  std::vector<Asked> heard_;
  std::vector<int> silent_;
  std::thread thread_;
};
