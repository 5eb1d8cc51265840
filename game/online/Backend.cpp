/*
 * Sends what the game asks of the server as JSON posts and hands each reply back as a table. The
 * public calls pack their parameters and go through Call; its reply passes ReadAnswer, which
 * parses in the background and then calls the caller's function, provided that the owner still
 * exists. Login stores a ticket, and the calls made after its reply carry it in a header, so their
 * order matters.
 */
#include "game/online/Backend.h"

#include "engine/core/Background.h"
#include "engine/data/Json.h"
#include "engine/network/Http.h"
#include "game/core/Config.h"
#include "game/online/OnlineConfig.h"

using namespace engine;

namespace game {

constexpr size_t kLargest = 64 << 10;  // bytes; what our servers say has some six thousand

// Some texts take long to read, so that isn't done between two pictures.
static void ReadAnswer(Referable* owner, const Http::Answer& answer, Backend::Then then) {
  // Shared by both functions below: the first fills it, the second reads it when the first is
  // done.
  struct Said { Data data; std::string error; };
  auto said = std::make_shared<Said>(Said{{}, answer.error});
  if (answer.body.size() > kLargest) said->error = "the server says too much";
  // The body is copied, because the work may run after the reply itself is gone. An error already
  // noted skips the parsing.
  auto read = [said, body = answer.body] {
    if (!said->error.empty()) return;
    said->data = FromJson(body, &said->error);
    if (said->error.empty() && !said->data.IsTable()) said->error = "the server answers no table";
  };
  // With an error the caller gets empty data, even if part of the text could be read.
  Background::Run(read, [said, then, owner = Ref<Referable>(owner)] {
    if (owner) then(said->error.empty() ? said->data : Data(), said->error);
  });
}

static const KnownConfig<OnlineConfig> known("OnlineConfig");

bool Backend::HasAddress() { return !Config<OnlineConfig>().address.empty(); }

void Backend::Call(Referable* owner, const std::string& call, const Data& what, Then then) {
  // Here `then` is never called, so whoever waits for it must ask HasAddress first.
  if (!HasAddress()) return;
  std::string url = Config<OnlineConfig>().address + "/" + call;
  Http::Request request{url, "POST", ToJson(what), {"Content-Type: application/json"}};
  if (!ticket_.empty()) request.headers.push_back("Authorization: Bearer " + ticket_);
  Http::Send(owner, std::move(request), [=](const Http::Answer& answer) { ReadAnswer(owner, answer, then); });
}

void Backend::Login(Referable* owner, const std::string& player, Then then) {
  // Cleared before the request, so the login itself goes out without the old ticket, and a failed
  // one leaves none behind.
  ticket_.clear();
  Data who;
  who.Set("player", player);
  Call(owner, "login", who, [this, then](const Data& answer, const std::string& error) {
    ticket_ = answer["ticket"].Text();
    // A reply without a ticket counts as a failure too; an error from further down is passed on
    // unchanged.
    then(answer, error.empty() && ticket_.empty() ? "the server gives no ticket" : error);
  });
}

void Backend::SetRecords(Referable* owner, const Data& records, Then then) {
  Data what;
  what.Set("set", records);
  Call(owner, "records", what, std::move(then));
}

void Backend::GetRecords(Referable* owner, Then then) { Call(owner, "records", Data::Table(), std::move(then)); }
void Backend::GetTitle(Referable* owner, Then then) { Call(owner, "title", Data::Table(), std::move(then)); }

void Backend::SetStatistic(Referable* owner, const std::string& name, int value, Then then) {
  Data what;
  what.Set("name", name);
  what.Set("value", value);
  Call(owner, "statistic", what, std::move(then));
}

void Backend::Run(Referable* owner, const std::string& function, const Data& parameter, Then then) {
  Data what;
  what.Set("name", function);
  what.Set("parameter", parameter);
  what.Set("isRecorded", true);
  // Unwraps the result, so callers see what the function returned and not the table around it.
  Call(owner, "function", what, [then](const Data& answer, const std::string& error) {
    then(answer["result"], error);
  });
}

}  // namespace game
