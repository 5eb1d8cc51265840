/*
 * Wraps the engine's HTTP calls so that a caller gives two functions, one for an error and one for
 * the body. The methods differ in the verb, the body and its content type; Tell then chooses
 * between the two functions. GetTexture builds on Get and decodes the body before it reports
 * success.
 */
#include "game/online/WebRequests.h"

#include "engine/network/Http.h"

using namespace engine;

namespace game {
namespace {

const Known<WebRequests> known("WebRequests");

constexpr char kForm[] = "Content-Type: application/x-www-form-urlencoded";
constexpr char kJson[] = "Content-Type: application/json";

// Letters and digits stay as they are, all else becomes %20 and its like.
std::string Encode(const std::string& text) {
  std::string encoded;
  // Unsigned, because std::isalnum must not get a negative value, as bytes above 127 could be in a
  // plain char.
  for (unsigned char letter : text) {
    bool isPlain = std::isalnum(letter) || letter == '-' || letter == '_' || letter == '.' || letter == '~';
    char code[4];
    // Works byte by byte: a space becomes %20, and an é in UTF-8 becomes %C3%A9. The longest code
    // has three characters and a closing zero.
    std::snprintf(code, sizeof code, isPlain ? "%c" : "%%%02X", letter);
    encoded += code;
  }
  return encoded;
}

Http::Then Tell(WebRequests::Told onError, WebRequests::Told onSuccess) {
  return [onError, onSuccess](const Http::Answer& answer) {
    if (answer.error.empty()) onSuccess(answer.body);
    else onError(answer.error);
  };
}

}  // namespace

void WebRequests::Get(const std::string& url, Told onError, Told onSuccess) {
  Http::Send(this, {url}, Tell(onError, onSuccess));
}

void WebRequests::Post(const std::string& url, const Form& fields, Told onError, Told onSuccess) {
  std::string form;
  // Fields come in the order of their names, since the form is a map. With a = "1 2" and b = "x&y"
  // it reads a=1%202&b=x%26y; unencoded, the second & would begin another field.
  for (auto& [name, value] : fields) form += (form.empty() ? "" : "&") + Encode(name) + "=" + Encode(value);
  Post(url, form, onError, onSuccess);
}

void WebRequests::Post(const std::string& url, const std::string& encodedForm, Told onError, Told onSuccess) {
  // Sent as it stands, so a caller with a ready text must have encoded it already.
  Http::Send(this, {url, "POST", encodedForm, {kForm}}, Tell(onError, onSuccess));
}

void WebRequests::PostJson(const std::string& url, const std::string& json, Told onError, Told onSuccess) {
  Http::Send(this, {url, "POST", json, {kJson}}, Tell(onError, onSuccess));
}

void WebRequests::Put(const std::string& url, const std::string& body, Told onError, Told onSuccess) {
  Http::Send(this, {url, "PUT", body}, Tell(onError, onSuccess));
}

void WebRequests::GetTexture(const std::string& url, Told onError,
                             std::function<void(const Texture::Pixels&)> onSuccess) {
  // Arriving isn't enough: a body that can't be decoded has no width and goes to onError, so still
  // only one of the two is called.
  Get(url, onError, [onError, onSuccess](const std::string& file) {
    Texture::Pixels picture = Texture::DecodeBytes(file);
    if (picture.width) onSuccess(picture);
    else onError("it is no picture");
  });
}

}  // namespace game
