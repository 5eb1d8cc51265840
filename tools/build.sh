#!/usr/bin/env bash
# Brings the machine and the build up to date: installs missing packages, configures, compiles.
# `play`, `test` and `bench` start with it. Usage: tools/build.sh [cmake options] -- [targets]
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."

say() { printf '%s\n' "$*" >&2; }

as_root() {
  if [ "$(id -u)" -eq 0 ]; then "$@"; else sudo "$@"; fi
}

# The number of the newest clang among these names, of programs or of packages. Before 16 it didn't know all of C++20.
newest_clang() { grep -xE 'clang(\+\+)?-(1[6-9]|[2-9][0-9])' | grep -oE '[0-9]+$' | sort -n | tail -n 1; }

install_missing() {
  command -v dpkg-query >/dev/null || return 0  # no Debian: CMake names what is missing
  local missing=() installed packages log=$folder/install.log
  packages=$(cat tools/packages.txt)
  [ -z "$clang" ] || packages+=" clang-$clang libclang-rt-$clang-dev"
  installed=$(dpkg-query -W -f='${Package} ${db:Status-Status}\n' $packages 2>/dev/null || true)
  for package in $packages; do
    grep -qx "$package installed" <<<"$installed" || missing+=("$package")
  done
  [ -n "$clang" ] && [ ${#missing[@]} -eq 0 ] && return
  local what="${missing[*]}"
  [ -n "$clang" ] || what+=" clang"
  command -v apt-get >/dev/null || { say "These packages are missing, and there is no apt-get to install them: $what"; exit 1; }
  [ "$(id -u)" -eq 0 ] || command -v sudo >/dev/null ||
    { say "These packages are missing, and there is no sudo to install them: $what"; exit 1; }
  say "Installing what is missing ..."
  as_root apt-get update -q >"$log" 2>&1 || true
  if [ -z "$clang" ]; then
    clang=$(apt-cache pkgnames clang- | newest_clang)
    missing+=("clang-$clang" "libclang-rt-$clang-dev")
  fi
  as_root env DEBIAN_FRONTEND=noninteractive apt-get install -yq --no-install-recommends "${missing[@]}" >>"$log" 2>&1 ||
    { say "Could not install ${missing[*]}: $(tail -n 1 "$log") (more in $log)"; exit 1; }
}

options=()
while [ $# -gt 0 ] && [ "$1" != -- ]; do options+=("$1"); shift; done
[ $# -gt 0 ] && shift
folder=${VAZEV_BUILD:-build}

mkdir -p "$folder" 2>/dev/null && [ -w "$folder" ] || { say "The project's folder can't be written: $PWD/$folder"; exit 1; }
exec 8>"$folder/build.lock"
flock -n 8 || { say "Waiting for another build in this folder ..."; flock 8; }
clang=$(compgen -c clang++- | newest_clang || true)
install_missing
export CCACHE_BASEDIR=$PWD CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_SLOPPINESS=pch_defines,time_macros
ccache=$(command -v ccache || true)  # elsewhere one can do without it
# A clone that was moved or copied is set up anew, or it would build what lies at the old place.
grep -qsx "CMAKE_HOME_DIRECTORY:INTERNAL=$PWD" "$folder/CMakeCache.txt" && [ -f "$folder/build.ninja" ] || cmake --fresh -S . -B "$folder" -G Ninja \
  -DCMAKE_C_COMPILER="clang${clang:+-$clang}" -DCMAKE_CXX_COMPILER="clang++${clang:+-$clang}" -DCMAKE_BUILD_TYPE=Release \
  -DCMAKE_CXX_FLAGS=-g1 -DCMAKE_CXX_FLAGS_RELEASE="-O2" \
  -DCMAKE_C_COMPILER_LAUNCHER="$ccache" -DCMAKE_CXX_COMPILER_LAUNCHER="$ccache" \
  "${options[@]}" >"$folder/configure.log" 2>&1 || { cat "$folder/configure.log" >&2; say "The build could not be set up."; exit 1; }
git describe --always >"$folder/commit" 2>/dev/null || true  # for the log; a copy without .git has none
# A quiet build: one line that moves on a terminal, only what went wrong elsewhere.
if [ -t 2 ]; then NINJA_STATUS='[%f/%t] ' ninja -C "$folder" "$@" >&2
else ninja -C "$folder" --quiet "$@" 2>&1 | { grep -v -e 'no work to do' -e '^-- ' >&2 || true; }
fi || { say "The build failed; the first error above says why."; exit 1; }
