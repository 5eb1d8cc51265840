/*
 * Runs web requests on one background thread through curl's multi interface and brings the answers
 * back to the thread that calls Deliver. Send queues a job under the mutex and wakes the thread;
 * Work starts it, drives it together with the others and puts it among the done ones; Deliver then
 * calls back. The mutex guards both queues and the ending flag, while a running job belongs to
 * Work alone.
 */
#include "engine/network/Http.h"

#include <curl/curl.h>

#include <map>

#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {
namespace {

constexpr long kConnecting = 5, kAll = 15;  // seconds
constexpr size_t kLargest = 8 << 20;        // bytes; whoever sends more is no server of ours
constexpr long kFirstFailure = 400;         // among the codes with which servers answer

}  // namespace

struct Http::Job {
  Ref<Referable> owner;
  Request request;
  Then then;
  Answer answer;
  CURL* talk = nullptr;
  curl_slist* headers = nullptr;

  // A job that never began has null in both, which curl accepts. The handle goes first because it
  // still points to the headers.
  ~Job() {
    curl_easy_cleanup(talk);
    curl_slist_free_all(headers);
  }
  void Begin();
  void End(CURLcode result);
  static size_t Take(char* bytes, size_t one, size_t count, void* self) {
    std::string& body = static_cast<Job*>(self)->answer.body;
    // Returning less than was offered makes curl break off with a write error. With 8,388,000
    // bytes held, 1,000 more would pass the 8,388,608 allowed, so the request fails.
    if (body.size() + one * count > kLargest) return 0;
    body.append(bytes, one * count);
    return one * count;
  }
};

void Http::Job::Begin() {
  talk = curl_easy_init();
  for (auto& header : request.headers) headers = curl_slist_append(headers, header.c_str());
  curl_easy_setopt(talk, CURLOPT_URL, request.address.c_str());
  curl_easy_setopt(talk, CURLOPT_PROTOCOLS_STR, "http,https");
  curl_easy_setopt(talk, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
  curl_easy_setopt(talk, CURLOPT_FOLLOWLOCATION, 1L);
  curl_easy_setopt(talk, CURLOPT_MAXREDIRS, 5L);
  curl_easy_setopt(talk, CURLOPT_NOSIGNAL, 1L);
  curl_easy_setopt(talk, CURLOPT_QUICK_EXIT, 1L);  // a slow search for an address doesn't hold up the end of the game
  curl_easy_setopt(talk, CURLOPT_CONNECTTIMEOUT, kConnecting);
  curl_easy_setopt(talk, CURLOPT_TIMEOUT, kAll);
  curl_easy_setopt(talk, CURLOPT_HTTPHEADER, headers);
  curl_easy_setopt(talk, CURLOPT_WRITEFUNCTION, &Job::Take);
  curl_easy_setopt(talk, CURLOPT_WRITEDATA, this);
  if (request.method == "GET") return;
  curl_easy_setopt(talk, CURLOPT_CUSTOMREQUEST, request.method.c_str());
  curl_easy_setopt(talk, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
  // Curl keeps this pointer and copies nothing, so the request must stay unchanged in its job
  // until the transfer ends.
  curl_easy_setopt(talk, CURLOPT_POSTFIELDS, request.body.data());
}

void Http::Job::End(CURLcode result) {
  long code = 0;
  curl_easy_getinfo(talk, CURLINFO_RESPONSE_CODE, &code);
  // A failed transfer outweighs the status. A 404 that arrives whole gets an error too, but keeps
  // its body.
  if (result != CURLE_OK) answer.error = curl_easy_strerror(result);
  else if (code >= kFirstFailure) answer.error = Text("the server answers ", code);
}

Http::Http() {
  static const CURLcode once = curl_global_init(CURL_GLOBAL_DEFAULT);
  (void)once;
  talks_ = curl_multi_init();
  thread_ = std::thread([this] { Work(); });
}

Http::~Http() {
  {
    std::lock_guard lock(mutex_);
    isEnding_ = true;
  }
  // A wake-up that comes before the thread waits still ends its next wait at once, so none is
  // lost.
  curl_multi_wakeup(talks_);
  thread_.join();
  curl_multi_cleanup(talks_);
}

void Http::Send(Referable* owner, Request request, Then then) {
  auto& self = Use<Http>();
  auto job = std::make_shared<Job>();
  job->owner = owner;
  job->request = std::move(request);
  job->then = std::move(then);
  {
    std::lock_guard lock(self.mutex_);
    self.waiting_.push_back(std::move(job));
  }
  curl_multi_wakeup(self.talks_);
}

// Owners are counted without locks, so a job is handed over whole and never freed here while the game runs.
void Http::Work() {
  std::map<CURL*, std::shared_ptr<Job>> running;
  while (true) {
    {
      std::lock_guard lock(mutex_);
      if (isEnding_) break;
      for (auto& job : std::exchange(waiting_, {})) {
        job->Begin();
        curl_multi_add_handle(talks_, job->talk);
        running[job->talk] = std::move(job);
      }
    }
    int count = 0;
    curl_multi_perform(talks_, &count);
    while (CURLMsg* news = curl_multi_info_read(talks_, &count)) {
      if (news->msg != CURLMSG_DONE) continue;
      auto job = std::move(running[news->easy_handle]);
      // The result is read before the handle is removed, since removing it invalidates the
      // message.
      job->End(news->data.result);
      curl_multi_remove_handle(talks_, job->talk);
      running.erase(job->talk);
      std::lock_guard lock(mutex_);
      done_.push_back(std::move(job));
    }
    constexpr int kLongest = 60'000;  // milliseconds; whoever sends or ends wakes it
    curl_multi_poll(talks_, nullptr, 0, kLongest, nullptr);
  }
  // Requests cut off here get no answer; their handles must leave curl's list before the jobs free
  // them.
  for (auto& [talk, job] : running) curl_multi_remove_handle(talks_, talk);
}

void Http::Deliver() {
  if (!Services::Current().Has<Http>()) return;
  auto& self = Use<Http>();
  std::deque<std::shared_ptr<Job>> done;
  {
    std::lock_guard lock(self.mutex_);
    // Callbacks run after the lock is released, so one may call Send again.
    done.swap(self.done_);
  }
  for (auto& job : done)
    if (job->owner) job->then(job->answer);
}

}  // namespace engine
