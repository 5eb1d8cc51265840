#pragma once
#include <filesystem>
#include <string>
#include <vector>

#include "engine/data/Problems.h"

namespace game {

using engine::Unfinished;

// The folder of the game's code. It stands beside the content wherever somebody writes.
std::filesystem::path SourceOfTheGame();
// The places whose class gives talks a function of that name.
std::vector<std::string> PlacesThatOffer(const std::string& function);

// Reads all configuration and tests what belongs together: mistakes go to `engine::Problems`, what is merely
// unfinished is the answer.
std::vector<Unfinished> CheckContent();

// The same for people: prints everything and gives the exit code, 1 on any mistake.
int PrintContentCheck();

}  // namespace game
