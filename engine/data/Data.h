#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

namespace engine {

// A value as designers write it: nothing, a switch, a number, a text, or a table with a list part and named
// fields in their order. Scenes, configuration, saved records and the arguments of calls are made of these.
class Data {
 public:
  using Fields = std::vector<std::pair<std::string, Data>>;
  using List = std::vector<Data>;

  Data();
  Data(bool b);
  Data(double n);
  Data(int n);
  Data(std::string s);
  Data(const char* s);
  static Data Table();

  Data(const Data&);
  Data(Data&&) noexcept;
  Data& operator=(const Data&);
  Data& operator=(Data&&) noexcept;
  ~Data();

  bool IsNone() const { return value_.index() == 0; }
  bool IsBool() const { return std::holds_alternative<bool>(value_); }
  bool IsNumber() const { return std::holds_alternative<double>(value_); }
  bool IsText() const { return std::holds_alternative<std::string>(value_); }
  bool IsTable() const { return std::holds_alternative<std::shared_ptr<struct Table>>(value_); }
  explicit operator bool() const { return !IsNone(); }

  // What it holds, or the fallback when it holds something else.
  bool Bool(bool fallback = false) const { auto v = std::get_if<bool>(&value_); return v ? *v : fallback; }
  double Number(double fallback = 0) const { auto v = std::get_if<double>(&value_); return v ? *v : fallback; }
  const std::string& Text() const;
  const List& Items() const&;
  const Fields& Named() const&;
  // A loop over a table that nobody holds would read freed memory: keep the table first.
  const List& Items() const&& = delete;
  const Fields& Named() const&& = delete;

  // The field of that name; nothing when there is none.
  const Data& operator[](std::string_view name) const;
  // Writing makes a table of it if it is none. A copy shares its table until one of them is written.
  Data& Set(std::string_view name, Data value);
  Data& Add(Data value);
  void Remove(std::string_view name);

 private:
  struct Table& Own();
  std::variant<std::monostate, bool, double, std::string, std::shared_ptr<struct Table>> value_;
};

}  // namespace engine
