#!/usr/bin/env bash
# fails.sh GAME: a script that expects too much, or asks for what can't be, ends with 1 and names its line.
game=$1 script=$(mktemp --suffix=.lua)
trap 'rm -f "$script"' EXIT
fails() {
  printf '%s\n' "-- The next line is wrong." "$1" >"$script"
  said=$("$game" --drive "$script" 2>&1)
  [ $? -eq 1 ] && grep -qF "$script:2: $2" <<<"$said" || { echo "$1: $said"; exit 1; }
}
fails 'expect(sees "a player with patience", "nobody is there")' "nobody is there"
fails 'order "Nonsense()"' "driver: there is no function Nonsense now"
fails 'things()' "nothing can be touched before the first frame"
