/*
 * Turns the lines of one conversation into a flat row of steps in which jumps take the place of
 * the indentation. ParseScript drops empty lines and notes and measures how deep the others stand;
 * Block walks them and One picks the handler, which calls Block again for what stands deeper. The
 * handlers share `at`, the line being read, and append to the same row, so a target is the index
 * that the next step will get. Jumps to labels wait for Finish, since a label may stand further
 * down. Mistakes are gathered while reading goes on, so one pass can report several.
 */
#include "engine/dialogue/Script.h"

#include <algorithm>
#include <map>

namespace engine {
namespace {

std::string Trimmed(const std::string& text) {
  size_t from = text.find_first_not_of(" \t\r"), to = text.find_last_not_of(" \t\r");
  return from == text.npos ? "" : text.substr(from, to - from + 1);
}

// Leaves `text` as it is when the word doesn't fit, so that One can try one word after another.
// Its words end in a blank, which keeps "done" from being read as "do ".
bool Take(std::string& text, const std::string& word) {
  if (!text.starts_with(word)) return false;
  text = Trimmed(text.substr(word.size()));
  return true;
}

// Takes the line's id off its end: "... #a12".
std::string TakeId(std::string& text) {
  // The mark counts only with a blank before it and none behind it: "Stand back. #a3" gives "a3",
  // while "Room #3 is open" keeps all its words.
  size_t mark = text.rfind('#');
  if (mark == text.npos || mark == 0 || text[mark - 1] != ' ' || text.find(' ', mark) != text.npos) return "";
  std::string id = text.substr(mark + 1);
  text = Trimmed(text.substr(0, mark));
  return id;
}

struct Parser {
  struct Line { int number; int indent; std::string text; };
  std::vector<Line> lines;
  std::vector<ScriptError>& errors;
  Script script;
  std::map<std::string, size_t> labels;
  std::vector<std::pair<size_t, std::string>> jumps;  // to labels that may come later
  size_t at = 0;

  void Fail(const std::string& text) { errors.push_back({at < lines.size() ? lines[at].number : 0, text}); }
  // Finish calls this with `at` behind the last line, hence the min, and there must be at least
  // one line. The reference holds only until the next step is added, because the row may move in
  // memory.
  ScriptStep& Add(ScriptStep::Kind kind, const std::string& text = "") {
    script.steps.push_back({kind, lines[std::min(at, lines.size() - 1)].number, "", text, "", {}, 0});
    return script.steps.back();
  }
  size_t Here() const { return script.steps.size(); }

  // All lines that stand deeper than `above`. The first says how deep; only answers stand deeper still.
  void Block(int above) {
    int indent = at < lines.size() ? lines[at].indent : 0;
    while (at < lines.size() && lines[at].indent > above) {
      if (lines[at].indent != indent && lines[at].text[0] != '>')
        Fail("stands deeper or less deep than the lines that it belongs to");
      One();
    }
  }

  void One() {
    int indent = lines[at].indent;
    std::string text = lines[at].text;
    if (text[0] == '>') return Answers(indent);
    if (Take(text, "-> ")) {
      // Noted before the step is added, so that it is the index of the jump itself; IsSettled
      // relies on that as well.
      jumps.push_back({Here(), text});
      Add(ScriptStep::Jump);
    } else if (Take(text, "label ")) labels[text] = Here();
    else if (Take(text, "do ") || Take(text, "run ")) Add(ScriptStep::Do, text);
    else if (Take(text, "wait ")) Add(ScriptStep::Wait, "return " + text);
    else if (text == "end") Add(ScriptStep::End);
    else if (Take(text, "if ")) return Condition(text, indent);
    else Say(text);
    // Answers and Condition return earlier because they have already moved `at` behind their own
    // lines; another step would skip one.
    ++at;
  }

  void Say(std::string text) {
    std::string id = TakeId(text);
    ScriptResponse marks = TakeMarks(text);
    size_t colon = text.find(": ");
    if (colon == text.npos) return Fail("is neither a line of somebody (Name: words) nor an order: " + text);
    if (marks.isExit) Fail("is no answer, so it can't be marked [exit]");
    // Behind the condition and the words: if the next index is 4, the condition becomes step 4,
    // the words step 5, and a failed condition goes on at 6.
    size_t behind = Here() + 2;
    if (!marks.condition.empty()) Add(ScriptStep::JumpUnless, marks.condition).target = behind;
    ScriptStep& step = Add(ScriptStep::Say, Trimmed(text.substr(colon + 2)));
    step.speaker = text.substr(0, colon), step.id = id;
  }

  // `isSettled`: a branch above has answers of its own, or leads elsewhere.
  void Condition(const std::string& condition, int indent, bool isSettled = false) {
    // An `if` at step 3 with two steps below it gives: 3 the condition, 4 and 5 the branch, 6 the
    // jump over the else, 7 the else. In a chain each inner call returns first, so every such jump
    // leads behind the last branch.
    size_t unless = Here();
    Add(ScriptStep::JumpUnless, condition);
    ++at;
    Block(indent);
    if (!IsElse(indent)) return void(script.steps[unless].target = Here());
    isSettled |= IsSettled(unless);
    size_t over = Here();
    Add(ScriptStep::Jump);
    script.steps[unless].target = Here();
    std::string text = lines[at].text;
    if (Take(text, "else if ")) Condition(text, indent, isSettled);
    else {
      size_t first = ++at;
      Block(indent);
      if (!isSettled) CheckAnswersOfElse(first);
    }
    script.steps[over].target = Here();
  }
  // Must be asked before Condition adds its own jump over the else, because it looks at the last
  // step of the branch. A jump written as "->" is known by its place in `jumps`.
  bool IsSettled(size_t branch) const {
    for (size_t i = branch; i < Here(); ++i)
      if (script.steps[i].kind == ScriptStep::Choose) return true;
    return script.steps.back().kind == ScriptStep::End || (!jumps.empty() && jumps.back().first + 1 == Here());
  }
  // Answers that stand level with the lines of the last branch look as if they were for all of them.
  void CheckAnswersOfElse(size_t first) {
    for (size_t i = first + 1; i < at; ++i) {
      if (lines[i].indent != lines[first].indent || lines[i].text[0] != '>' || lines[first].text[0] == '>') continue;
      constexpr char kWhy[] =
          "comes only with the else above: put the answers deeper if you mean that, or level with the else";
      return errors.push_back({lines[i].number, kWhy});
    }
  }
  bool IsElse(int indent) const {
    return at < lines.size() && lines[at].indent == indent &&
           (lines[at].text == "else" || lines[at].text.starts_with("else if "));
  }

  // Every answer leads into what stands below it, and from there on behind the whole menu.
  void Answers(int indent) {
    // Kept as an index, since the blocks below add steps and a reference would go stale. With the
    // menu at 0 and two answers of one step each, the answers start at 1 and 3, their jumps are 2
    // and 4, and both lead to 5.
    size_t menu = Here();
    Add(ScriptStep::Choose);
    std::vector<size_t> ends;
    while (at < lines.size() && lines[at].indent == indent && lines[at].text[0] == '>') {
      ScriptResponse response = Answer(Trimmed(lines[at].text.substr(1)));
      ++at;
      response.target = Here();
      Block(indent);
      ends.push_back(Here());
      Add(ScriptStep::Jump);
      script.steps[menu].responses.push_back(std::move(response));
    }
    for (size_t end : ends) script.steps[end].target = Here();
    script.steps[menu].target = Here();
  }

  // "Break it.  [if Int("Strength") > 3] [exit]  #a2"
  ScriptResponse Answer(std::string text) {
    std::string id = TakeId(text);
    ScriptResponse response = TakeMarks(text);
    response.line = lines[at].number, response.id = id, response.text = text;
    return response;
  }

  // Takes what stands in brackets off the end of a line.
  ScriptResponse TakeMarks(std::string& text) {
    ScriptResponse response;
    // Reads from the end, so "[if ...] [exit]" gives the exit first. The id has to be gone by
    // then, or the text wouldn't end in a bracket.
    for (size_t open; !text.empty() && text.back() == ']' && (open = text.rfind(" [")) != text.npos;) {
      std::string mark = text.substr(open + 2, text.size() - open - 3);
      if (mark == "exit") response.isExit = true;
      else if (Take(mark, "if ")) response.condition = mark;
      else Fail("knows no mark [" + mark + "], only [if ...] and [exit]");
      text = Trimmed(text.substr(0, open));
    }
    return response;
  }

  void Finish() {
    // This last step gives every target at the end of the script something to land on, also that
    // of a label in the last line.
    Add(ScriptStep::End);
    for (auto& [step, label] : jumps) {
      auto found = labels.find(label);
      if (found == labels.end()) errors.push_back({script.steps[step].line, "there is no label " + label});
      else script.steps[step].target = found->second;
    }
  }
};

}  // namespace

Script ParseScript(const std::string& title, const std::string& file, const std::vector<std::string>& lines, int first,
                   std::vector<ScriptError>& errors) {
  Parser parser{{}, errors, {title, file, {}}, {}, {}};
  for (size_t i = 0; i < lines.size(); ++i) {
    std::string text = Trimmed(lines[i]);
    if (text.empty() || text.starts_with("--")) continue;
    size_t indent = lines[i].find_first_not_of(' ');
    if (lines[i][indent] == '\t') errors.push_back({first + int(i), "is moved in by a tab; use blanks"});
    parser.lines.push_back({first + int(i), int(indent), text});
  }
  if (parser.lines.empty()) {
    errors.push_back({first, "the conversation \"" + title + "\" is empty"});
    // Add takes its line number from this list, so it may not stay empty.
    parser.lines.push_back({first, 0, "end"});
  }
  parser.Block(-1);
  parser.Finish();
  return std::move(parser.script);
}

}  // namespace engine
