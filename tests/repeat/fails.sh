#!/usr/bin/env bash
# fails.sh GAME SCRIPT: holds when the script ends with 1 and names the line.
said=$("$1" --drive "$2" 2>&1) && exit 1
[ $? -eq 1 ] && grep -q "fails.lua:2: nobody is there" <<<"$said"
