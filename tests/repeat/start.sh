#!/usr/bin/env bash
# start.sh GAME: starts it as a player does, without a script, until one hears the title's music; then closes it.
set -e
folder=$(mktemp -d)
trap 'kill $! 2>/dev/null || true; rm -rf "$folder"' EXIT
cd "$folder"
unset XDG_DATA_HOME XDG_CONFIG_HOME XDG_STATE_HOME  # they come before HOME, where the player's own saves lie
export HOME=$folder SDL_VIDEODRIVER=offscreen SDL_AUDIODRIVER=disk  # what one would hear goes into sdlaudio.raw
timeout -k 10 60 "$1" >said 2>&1 &
until tr -d '\0' <sdlaudio.raw | grep -qa .; do
  kill -0 $! || { echo "It ended before it could be heard."; cat said .local/state/vazev/vazev.log; exit 1; }
  sleep 0.2
done 2>/dev/null
kill $!
wait $! || { echo "It ended with $? when it was asked to close."; cat said; exit 1; }
