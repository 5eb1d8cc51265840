#include "engine/text/Letters.h"

#include <string_view>

namespace engine {

char32_t NextLetter(const std::string& text, size_t& at) {
  auto byte = [&](size_t i) { return static_cast<unsigned char>(text[i]); };
  unsigned char first = byte(at++);
  if (first < 0x80) return first;
  int more = first >= 0xf0 ? 3 : first >= 0xe0 ? 2 : first >= 0xc0 ? 1 : 0;
  char32_t letter = first & (0x3f >> more);
  for (int i = 0; i < more; ++i) {
    if (at >= text.size() || (byte(at) & 0xc0) != 0x80) return 0xfffd;
    letter = letter << 6 | (byte(at++) & 0x3f);
  }
  return more ? letter : 0xfffd;
}

bool IsWide(char32_t letter) { return letter >= 0x2e80 && letter != 0xfffd; }

bool IsSharedMark(char32_t letter) { return std::u32string_view(U"‘’“”…—·").find(letter) != std::u32string_view::npos; }

bool MayBreak(char32_t before, char32_t after) {
  constexpr std::u32string_view kClosing = U"、。，．！？：；」』）》】〉”’…—·%,.!?:;)]", kOpening = U"「『（《【〈“‘([";
  auto in = [](std::u32string_view marks, char32_t letter) { return marks.find(letter) != marks.npos; };
  if (after == ' ') return false;
  if (before == ' ') return true;
  if ((before == '-' || before == U'—' || before == U'–') && !IsWide(after)) return !in(kClosing, after);
  return (IsWide(before) || IsWide(after)) && !in(kClosing, after) && !in(kOpening, before);
}

}  // namespace engine
