#!/usr/bin/env bash
# Brings the machine and the build up to date: installs missing packages, configures, compiles.
# `play`, `test` and `bench` start with it. Usage: tools/build.sh [cmake options] -- [targets]
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."

say() { printf '%s\n' "$*" >&2; }

as_root() {
  if [ "$(id -u)" -eq 0 ]; then "$@"; else sudo "$@"; fi
}

# The number of the first clang among these names, of programs or of packages. Every change is proved with 16; those
# before it don't know all of C++20.
first_clang() { grep -xE 'clang(\+\+)?-(1[6-9]|[2-9][0-9])' | grep -oE '[0-9]+$' | sort -n | head -n 1; }

# Whether this folder can go on as it was set up. One that was moved or copied would build what lies at the old place;
# the compiler or ninja may have gone with an upgrade of the system; or somebody asks for another compiler:
# CXX=g++ ./play
is_set_up() {
  [ -f "$folder/build.ninja" ] && grep -qsx "CMAKE_HOME_DIRECTORY:INTERNAL=$PWD" "$folder/CMakeCache.txt" || return
  local compiler ninja
  compiler=$(sed -n 's/^CMAKE_CXX_COMPILER:[A-Z]*=//p' "$folder/CMakeCache.txt")
  ninja=$(sed -n 's/^CMAKE_MAKE_PROGRAM:[A-Z]*=//p' "$folder/CMakeCache.txt")
  [ -x "$compiler" ] && [ -x "$ninja" ] && { [ -z "${CXX:-}" ] || [ "$(command -v "${CXX%% *}")" = "$compiler" ]; }
}

may_install() { command -v apt-get >/dev/null && { [ "$(id -u)" -eq 0 ] || command -v sudo >/dev/null; }; }

# Another clang than 16 is only taken where that can't be had.
lacks_clang() {
  [ -n "$needs_clang" ] && [ "$clang" != 16 ] &&
    { [ -z "$clang" ] || { may_install && apt-cache pkgnames clang-16 | grep -x clang-16 >/dev/null; }; }
}

install_missing() {
  command -v dpkg-query >/dev/null || return 0  # no Debian: CMake names what is missing
  local missing=() installed packages log=$folder/install.log
  packages=$(cat tools/packages.txt)
  [ -z "$clang" ] || packages+=" libclang-rt-$clang-dev"
  installed=$(dpkg-query -W -f='${Package} ${db:Status-Status}\n' $packages 2>/dev/null || true)
  for package in $packages; do
    grep -qx "$package installed" <<<"$installed" || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || lacks_clang || return 0
  local what="${missing[*]}"
  [ -z "$needs_clang" ] || [ -n "$clang" ] || what+="${what:+ }clang"
  command -v apt-get >/dev/null || { say "These packages are missing, and there is no apt-get to install them: $what"; exit 1; }
  may_install || { say "These packages are missing, and there is no sudo to install them: $what"; exit 1; }
  say "Installing what is missing ..."
  as_root apt-get update -q >"$log" 2>&1 || true
  if lacks_clang; then
    clang=$(apt-cache pkgnames clang- | first_clang)
    missing+=("clang-$clang" "libclang-cpp$clang" "libclang-common-$clang-dev" "libclang-rt-$clang-dev")
  fi
  # What is installed and still missing has lost its files.
  as_root env DEBIAN_FRONTEND=noninteractive \
    apt-get install -yq --reinstall --no-install-recommends "${missing[@]}" >>"$log" 2>&1 ||
    { say "Could not install ${missing[*]}: $(tail -n 1 "$log") (more in $log)"; exit 1; }
}

# Passes on what went wrong, and says once that there is something to compile.
tell_little() {
  local line has_told=
  while IFS= read -r line; do
    case $line in
      "[step]"*Building*)
        [ -n "$has_told" ] || say "Compiling; the first time that takes some minutes ..."
        has_told=yes ;;
      "[step]"* | "-- "* | "ninja: Entering"* | *"no work to do"*) ;;
      *) say "$line" ;;
    esac
  done
}

options=()
while [ $# -gt 0 ] && [ "$1" != -- ]; do options+=("$1"); shift; done
[ $# -gt 0 ] && shift
folder=${VAZEV_BUILD:-build}

mkdir -p "$folder" 2>/dev/null && [ -w "$folder" ] || { say "The project's folder can't be written: $PWD/$folder"; exit 1; }
exec 8>"$folder/build.lock"
flock -n 8 || { say "Waiting for another build in this folder ..."; flock 8; }
clang='' needs_clang=''
if ! is_set_up && [ -z "${CXX:-}" ]; then
  needs_clang=yes
  clang=$(compgen -c clang++- | first_clang || true)
fi
install_missing
export CCACHE_BASEDIR=$PWD CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_SLOPPINESS=pch_defines,time_macros
ccache=$(command -v ccache || true)  # elsewhere one can do without it
# Ninja misreads what was built in a folder with an apostrophe. That has a store of its own, or other checkouts would get
# it, and compile it again at each start.
[[ $PWD != *\'* ]] || export CCACHE_DIR=$PWD/$folder/ccache
is_set_up || CXX=${CXX:-clang++${clang:+-$clang}} cmake --fresh -S . -B "$folder" -G Ninja -DCMAKE_BUILD_TYPE=Release \
  -DCMAKE_CXX_FLAGS=-g1 -DCMAKE_CXX_FLAGS_RELEASE="-O2" -DCMAKE_CXX_COMPILER_LAUNCHER="$ccache" \
  "${options[@]}" >"$folder/configure.log" 2>&1 || { cat "$folder/configure.log" >&2; say "The build could not be set up."; exit 1; }
git describe --always --dirty >"$folder/commit" 2>/dev/null || true  # for the log; a copy without .git has none
if [ -t 2 ]; then NINJA_STATUS='[%f/%t] ' ninja -C "$folder" "$@" >&2
else NINJA_STATUS='[step] ' ninja -C "$folder" "$@" 2>&1 | tell_little
fi || { say "The build failed; the first error above says why."; exit 1; }
