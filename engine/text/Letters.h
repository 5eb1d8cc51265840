#pragma once
#include <string>

// Letters as numbers, and what a typesetter knows of them.
namespace engine {

// The letter at a place of a UTF-8 text, and the place goes on to the next. Broken text gives U+FFFD.
char32_t NextLetter(const std::string& text, size_t& at);

// Chinese letters and marks, which fill a square each.
bool IsWide(char32_t letter);
// Quotes, dashes and dots that both scripts use, but each in its own width.
bool IsSharedMark(char32_t letter);
// Whether a line may end between two letters: between words, and between Chinese letters, but not before a closing mark
// or behind an opening one.
bool MayBreak(char32_t before, char32_t after);

}  // namespace engine
