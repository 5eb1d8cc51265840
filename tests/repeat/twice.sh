#!/usr/bin/env bash
# twice.sh GAME SCRIPT: plays a script two times and compares all pictures that it took.
set -e
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
for run in first second; do
  mkdir "$folder/$run"
  (cd "$folder/$run" && "$1" --drive "$2") &
  runs+=($!)
done
for run in "${runs[@]}"; do wait "$run"; done
[ -n "$(ls "$folder/first")" ] || { echo "No picture was taken."; exit 1; }
diff -rq "$folder/first" "$folder/second" && echo "$(ls "$folder/first" | wc -l) pictures, twice the same"
