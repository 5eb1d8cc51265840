#pragma once
#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

#include "engine/core/Ref.h"

namespace engine {

// Requests to servers. One thread of its own speaks with them, so that neither the picture nor the end of the game ever
// waits for an answer.
class Http {
 public:
  struct Request {
    std::string address, method = "GET", body;
    std::vector<std::string> headers;  // "Content-Type: application/json"
  };
  struct Answer {
    std::string body, error;  // no error: all went well
  };
  using Then = std::function<void(const Answer&)>;

  // `then` runs at the start of a later frame, unless its owner is gone by then. A server that is silent for too long
  // is an error as well.
  static void Send(Referable* owner, Request request, Then then);
  // Called at the start of each frame.
  static void Deliver();

  Http();
  ~Http();

 private:
  struct Job;
  void Work();

  std::mutex mutex_;
  std::deque<std::shared_ptr<Job>> waiting_, done_;
  void* talks_ = nullptr;  // the library's list of those that run
  bool isEnding_ = false;
  std::thread thread_;
};

}  // namespace engine
