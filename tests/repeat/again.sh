#!/usr/bin/env bash
# again.sh GAME: saves, quits, which must end the game, and goes on in a new one.
set -e
scripts=$(dirname "$(readlink -f "$0")")
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
cd "$folder"
said=$("$1" --drive "$scripts/leave.lua" 2>&1) && { echo "The game went on after Quit."; exit 1; }
grep -q "The game ended before" <<<"$said" || { echo "$said"; exit 1; }
"$1" --drive "$scripts/comeBack.lua"
