#pragma once
#include <deque>
#include <map>
#include <memory>
#include <optional>

#include "engine/core/Event.h"
#include "engine/core/Services.h"
#include "engine/data/Type.h"
#include "engine/dialogue/Script.h"
#include "engine/dialogue/ScriptLua.h"
#include "engine/dialogue/StoryStore.h"

namespace engine {

// An answer that the player can choose.
struct Response { std::string text; size_t index = 0; bool isExit = false; int line = 0; /* in its file */ };

// Runs the conversations of the game, one at a time and without any screen: panels listen to its events and tell it
// what the player does.
//
// What a panel does: at `Line` it types the words at its own pace; the first click shows all of them, the next calls
// `Continue`. With `menuFollows` it calls `Continue` as soon as all words are there, so that the answers come with
// them. At `MenuShown` it offers the answers and gives the `index` of the chosen one to `Choose`. Nothing moves on by
// itself, and both calls are harmless when nothing waits for them. The next line comes in the frame after the call.
class Dialogue : public Referable {
 public:
  struct State {
    std::string title;
    int entry = 0;        // 0 until the first line, then the place of the line in its script
    std::string name;     // of the speaker, as scripts call him; from the start on that of the first line
    std::string text;     // in the current language
    bool menuFollows = false;
    std::vector<Response> responses;  // while a menu is open
  };

  // Begins a conversation, or lets it wait for its turn when one runs. Its first line comes in the next frame.
  static void Start(const std::string& title);
  // Ends the running one and forgets those that wait.
  static void StopAll();
  // Why no line runs and no click counts: a change of scene, or a panel that wants to be seen first. Talks go on when
  // no reason is left.
  enum Reason { kSceneChange = 1, kPanel = 2 };
  static void Pause(Reason why, bool paused);
  static bool IsPaused(Reason why) { return Use<Dialogue>().pauses_ & why; }
  static bool IsActive();
  static bool Exists(const std::string& title);
  // The running conversation; null when there is none.
  static const State* Current();

  // Seconds for which the running conversation still says nothing, because its script waits.
  static double Silence();

  static void Continue();
  static bool Choose(size_t index);  // of `Response::index`; false when it doesn't count, so that the menu stays

  static Event<>& Started();
  static Event<>& Ended();
  static Event<const State&>& Line();
  // Before a menu is shown; handlers may change the list.
  static Event<std::vector<Response>&>& ResponseMenu();
  static Event<const std::vector<Response>&>& MenuShown();
  // Shows the current line or menu once more, in the language of now.
  static void ShowAgain();

  // Gives scripts a function: Dialogue::Register("AddCoin", this, &Commands::AddCoin), or any callable. Numbers out of
  // a parameter's range and unknown names are refused with a line in the log.
  template <class T, class C, class R, class... A>
  static void Register(const std::string& name, T* owner, R (C::*operation)(A...)) {
    Register(name, owner, std::function<R(A...)>([=](A... arguments) { return (owner->*operation)(arguments...); }));
  }
  template <class F> static void Register(const std::string& name, Referable* owner, F function) {
    Register(name, owner, std::function(std::move(function)));
  }
  template <class R, class... A>
  static void Register(const std::string& name, Referable* owner, std::function<R(A...)> function) {
    // What takes anything takes nothing, too.
    constexpr size_t least = (0 + ... + !std::is_same_v<std::decay_t<A>, Data>);
    Use<Dialogue>().Offer(name, owner, least, sizeof...(A), [=](const Data::List& arguments, Reading& reading) -> Data {
      std::tuple<std::decay_t<A>...> values;
      size_t i = 0;
      std::apply([&](auto&... value) { (ReadArgument(arguments, i++, value, reading), ...); }, values);
      if (!MayRun(reading)) return {};
      if constexpr (std::is_convertible_v<R, Data>) return std::apply(function, values);
      std::apply(function, values);
      return {};
    });
  }
  template <class T> static void Unregister(const std::string& name, T* owner) {
    if (Services::Running()) Use<Dialogue>().lua_.Unregister(name, owner);
  }

  // The frame calls this in its fifth phase.
  void Step();

  ScriptLua& Lua() { return lua_; }

  Dialogue();

 private:
  template <class V> static void ReadArgument(const Data::List& arguments, size_t i, V& value, Reading& reading) {
    if (i < arguments.size() && arguments[i]) ReadValue(arguments[i], value, reading);
  }

  // A function for scripts that takes from `least` to `most` values.
  using Function = std::function<Data(const Data::List& arguments, Reading&)>;
  void Offer(const std::string& name, Referable* owner, size_t least, size_t most, Function function);
  // Whether its arguments are right, and it isn't only tried out.
  static bool MayRun(Reading& arguments);

  void Become(std::shared_ptr<const Script> script);
  void Announce();
  void End();
  // Whether the conversation of that turn still runs: whatever hears an event may end it.
  bool IsStill(int turn) const { return running_ && turn_ == turn; }
  bool RunStep();  // false when it waits for something
  void Say(const ScriptStep& step);
  bool OpenMenu(const ScriptStep& step);
  bool Holds(const std::string& condition, const std::string& place);
  std::vector<Response> Offered(const ScriptStep& step);
  // The step that comes next when nothing else happens.
  const ScriptStep& Ahead() const;
  std::string Translated(const std::string& id, const std::string& text) const;
  std::string Place(const ScriptStep& step) const;

  ScriptLua lua_;
  std::deque<std::shared_ptr<const Script>> waiting_;
  std::shared_ptr<const Script> running_;
  State state_;
  size_t at_ = 0, said_ = 0;  // the step to run, and that of the line on the screen
  enum { Ready, Speaking, Choosing, Waiting } mode_ = Ready;
  double left_ = 0;  // to wait
  long since_ = 0;   // the frame in which it became current
  int turn_ = 0;     // goes up with each that becomes current
  bool isAnnounced_ = false;
  int pauses_ = 0;  // reasons
  Event<> started_, ended_;
  Event<const State&> line_;
  Event<std::vector<Response>&> menu_;
  Event<const std::vector<Response>&> menuShown_;
};

}  // namespace engine
