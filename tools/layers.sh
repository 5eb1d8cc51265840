#!/usr/bin/env bash
# Folders lie on each other as the map in ARCHITECTURE.md shows them. Names every include that goes up; the build begins
# with this. Regions lie side by side and don't know each other.
set -o pipefail
cd "$(dirname "$(readlink -f "$0")")/.."

grep -rnoE '^#include "(engine|game)/[^"]+' engine game | awk '
  function folder(path) { return match(path, /^[a-z]+\/[a-zA-Z]+\//) ? substr(path, 1, RLENGTH - 1) : "" }
  function region(path) { return match(path, /^game\/regions\/[a-zA-Z]+\//) ? substr(path, 1, RLENGTH) : "" }
  function refuse(why) { print file ":" line ": includes " header ", " why; refused = 1 }

  # The map: each line in it is a folder, the lowest one last.
  NR == FNR {
    if (/^    [a-z]+\//) top = $1
    else if (top && /^      [a-z]/) depth[top $1] = FNR
    else if (!NF) top = ""
    next
  }

  # An include, as grep tells it: file:line:#include "header
  {
    split($0, part, /:#include "|:/); file = part[1]; line = part[2]; header = part[3]
    from = folder(file); to = folder(header)
    if (from == "") next  # the program itself
    if (!(from in depth)) unknown[from]
    else if (from != to && depth[to] < depth[from])
      refuse("which lies above " from " in the map of ARCHITECTURE.md.\n" \
             "  Let " from " offer an event or a function that the one above uses, or move what both need down.")
    else if (region(file) != region(header) && region(header) != "")
      refuse("a neighbour: what two regions need lies in game/places.")
  }
  END {
    for (name in unknown) { print name " is not in the map of ARCHITECTURE.md: put it above all that it stands on."; refused = 1 }
    exit refused
  }
' ARCHITECTURE.md - >&2
