#pragma once
#include <functional>
#include <map>
#include <string>

#include "engine/graphics/Texture.h"
#include "game/core/Singleton.h"

namespace game {

// Asks any server for something: a text, a form, JSON, a picture. Exactly one of the two calls follows, in a later
// frame.
class WebRequests : public engine::Component, public MonoSingleton<WebRequests> {
 public:
  using Told = std::function<void(const std::string&)>;
  using Form = std::map<std::string, std::string>;

  void Get(const std::string& url, Told onError, Told onSuccess);
  void Post(const std::string& url, const Form& fields, Told onError, Told onSuccess);
  void Post(const std::string& url, const std::string& encodedForm, Told onError, Told onSuccess);
  void PostJson(const std::string& url, const std::string& json, Told onError, Told onSuccess);
  void Put(const std::string& url, const std::string& body, Told onError, Told onSuccess);
  void GetTexture(const std::string& url, Told onError, std::function<void(const engine::Texture::Pixels&)> onSuccess);
};

}  // namespace game
