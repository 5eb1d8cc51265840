#!/usr/bin/env bash
# Brings the machine and the build up to date: installs missing packages, configures, compiles.
# `play`, `test` and `bench` start with it. Usage: tools/build.sh [cmake options for a new folder] -- [targets]
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."

# A player's CXX means the one in his own PATH. The build starts ccache by itself, so its links there don't count.
PATH=${PATH//\/usr\/lib\/ccache:/}
if [ -n "${CXX:-}" ] && own=$(command -v "${CXX%% *}"); then
  CXX=$(realpath -s "$own")${CXX#"${CXX%% *}"}  # without // and .., as CMake keeps it
fi
export PATH=/usr/bin:$PATH  # the tools of Homebrew or conda know only their own libraries

say() { printf '%s\n' "$*" >&2; }

trap 'exit 130' INT  # who presses Ctrl-C isn't told that something failed; the next start goes on from there

as_root() {
  if [ "$(id -u)" -eq 0 ]; then "$@"; else sudo "$@"; fi
}

# The number of the first clang among these names, of programs or of packages. Every change is proved with 16; those
# before it don't know all of C++20.
first_clang() { grep -xE 'clang(\+\+)?-(1[6-9]|[2-9][0-9])' | grep -oE '[0-9]+$' | sort -n | head -n 1; }
# The one to install. Package lists that nobody has fetched yet know none.
offered_clang() { apt-cache pkgnames clang- | first_clang || echo 16; } 2>/dev/null

# Whether this folder can go on as it was set up. That may have failed; one that was moved or copied would build what
# lies at the old place; the compiler, ninja, CMake or ccache may have gone; or somebody asks for another compiler:
# CXX=g++ ./play
is_set_up() {
  [ -s "$folder/build.ninja" ] && [ -s "$folder/CMakeFiles/rules.ninja" ] &&
    grep -qsxF "CMAKE_HOME_DIRECTORY:INTERNAL=$PWD" "$folder/CMakeCache.txt" || return
  local compiler tool
  compiler=$(sed -n 's/^CMAKE_CXX_COMPILER:[A-Z]*=//p' "$folder/CMakeCache.txt")
  while IFS= read -r tool; do
    command -v "$tool" >/dev/null || return
  done < <(sed -nE 's/^CMAKE_(COMMAND|MAKE_PROGRAM|CXX_COMPILER(_LAUNCHER)?):[A-Z]*=(.+)/\3/p' "$folder/CMakeCache.txt")
  [[ -z ${CXX:-} || "$CXX " == "$compiler "* ]]
}

may_install() { command -v apt-get >/dev/null && { [ "$(id -u)" -eq 0 ] || command -v sudo >/dev/null; }; }

# Another clang than 16 is only taken where that can't be had.
lacks_clang() {
  [ -n "$needs_clang" ] && [ "$clang" != 16 ] &&
    { [ -z "$clang" ] || { may_install && apt-cache pkgnames clang-16 | grep -x clang-16 >/dev/null; }; }
}

# Runs apt-get as root. It talks to the log, so it may ask nothing. Settings that the player has changed stay.
# Only one program can install at a time: he reads who is at it, since that may be a window that he has to close.
# Nobody waits where the folder can go on without what is missing.
change_system() {
  local holder told=
  until as_root env DEBIAN_FRONTEND=noninteractive LC_ALL=C apt-get -yq -o DPkg::Options::=--force-confold "$@" \
    >>"$log" 2>&1 </dev/null; do
    holder=$(tail -n 2 "$log" | sed -n 's/.*lock.* held by process //p')
    [ -n "$holder" ] && { [ -n "$needed" ] || ! is_set_up; } || return 1
    [ -n "$told" ] || say "Waiting for another program that installs or updates: process $holder ..."
    told=yes
    sleep 2
  done
}

# What apt has to prefer for whoever has his card's driver from backports: the headers belong to just that version.
prefer_backports() {
  cat /etc/apt/preferences || true  # apt reads only one such file
  dpkg-query -W -f='${source:Package} ${Version}\n' |
    sed -nE 's/^(.*) .*~bpo.*/\nPackage: src:\1:any\nPin: release n=*-backports\nPin-Priority: 990/p'
} 2>/dev/null

# Names what has to go for these packages, and installs them.
install_packages() {
  local order plan goes
  # A package that counts as installed may have lost its files: hence --reinstall.
  order=(install --reinstall --no-install-recommends "$@")
  change_system check || true  # waits for another program that installs: it may change the plan
  if ! plan=$(apt-get -s "${order[@]}" 2>/dev/null); then
    prefer_backports >"$folder/preferences"
    order+=(-o "Dir::Etc::Preferences=$(realpath "$folder")/preferences")
    plan=$(apt-get -s "${order[@]}" 2>/dev/null || true)
  fi
  goes=$(sed -n 's/^Remv \([^ ]*\).*/\1/p' <<<"$plan")
  [ -z "$goes" ] || say "Removing what can't stay beside it:" $goes
  change_system "${order[@]}"
}

# The line of the log that says most about what stopped apt last: the first one, before it draws its conclusions.
why_not() {
  awk '/^Reading package lists/ { why = "" }
    /unmet dependencies:$/ { getline; sub(/^ */, ""); why = $0 }
    /^E: / && !why { why = $0 }
    END { print why ? why : $0 }' "$log"
}

# Where nothing can be installed, a folder that was set up goes on without what is missing, and a later clang does for
# 16. Any other build ends here, unless it lacks nothing but ccache or the frame of windows on Wayland.
install_missing() {
  command -v dpkg-query >/dev/null || return 0  # no Debian: CMake names what is missing
  local missing=() installed packages needed wanted log=$folder/install.log give_up="exit 1"
  packages=$(cat tools/packages.txt)
  [ -z "$clang" ] || packages+=" libclang-rt-$clang-dev"
  installed=$'\n'$(dpkg-query -W -f='${Package} ${db:Status-Status}\n' $packages libcurl4-gnutls-dev libjack-jackd2-0 \
    2>/dev/null || true)$'\n'
  is_installed() { [[ $installed == *$'\n'"$1 installed"$'\n'* ]]; }
  # There are two kinds of these, which can't lie side by side: the player keeps his.
  ! is_installed libcurl4-gnutls-dev || packages=${packages/libcurl4-openssl-dev/}
  for package in $packages; do is_installed "$package" || missing+=("$package"); done
  [ ${#missing[@]} -gt 0 ] || lacks_clang || return 0
  needed=$(printf '%s\n' "${missing[@]}" | grep -vxE '|ccache|libdecor-0-plugin-1-cairo' || true)
  if is_set_up || { [ -z "$needed" ] && [ -n "$clang${CXX:-}" ]; }; then give_up=return; fi
  local what=("${missing[@]}") why="These packages are missing, and there is no"
  [ -z "$needs_clang" ] || [ -n "$clang" ] || what+=($(offered_clang | sed 's/.*/clang-& libclang-rt-&-dev/'))
  command -v apt-get >/dev/null || { say "$why apt-get to install them: ${what[*]}"; $give_up; }
  may_install || { say "$why sudo to install them: ${what[*]}"; $give_up; }
  say "Installing what is missing ..."
  # Who isn't let in is asked once, and not again at each step.
  as_root true 2>"$log" || { say "Could not install ${what[*]}: $(tail -n 1 "$log")"; $give_up; }
  change_system update || true
  if lacks_clang; then
    wanted=$(offered_clang)
    missing+=("clang-$wanted" "libclang-cpp$wanted" "libclang-common-$wanted-dev" "libclang-rt-$wanted-dev")
  fi
  ! is_installed libjack-jackd2-0 || missing+=(libjack-jackd2-dev)
  install_packages "${missing[@]}" || {
    say "Could not install ${missing[*]}: $(why_not) (more in $log)"
    $give_up
  }
  clang=${wanted:-$clang}
}

# Ninja goes by dates alone. It misses files that came after the last build and are dated before it, as those of
# packages and archives are: sources get today's date. It takes an empty file, as a power cut leaves it, for a made one:
# that goes. And files dated tomorrow, by a clock that was ahead, stop it until then. Where there are any of those, or
# packages changed, this lets ninja forget what it has built, and it builds all again; ccache still knows most of it.
distrust_dates() {
  local system tomorrow last=$folder/commit  # written at each build
  local -x LC_ALL=C  # in each language the list below would have another order
  find CMakeLists.txt engine game tests tools -type f -cnewer "$last" ! -newer "$last" -exec touch {} +
  # Of libraries only the links that one builds with: other programs bring libraries of their own, and often new ones.
  system=$(find /usr/{include{,/c++},bin/*++*,lib/*/lib*.so} -maxdepth 2 \( -type l -o -type f ! -name 'lib*.so' \) \
    -printf '%p %s %T@\n' | cksum)
  find "$folder" -type f -empty \( -name '*.o' -o -name '*.pch' -o ! -name '*.*' \) -delete
  tomorrow=$(find CMakeLists.txt engine game tests tools "$folder" -type f -newermt "1 minute" -print -exec touch {} +)
  if [ -n "$tomorrow" ] || [ "$system" != "$(cat "$folder/system")" ]; then
    rm -f "$folder/.ninja_log"
    touch -c -d 2000-01-01 "$folder/build.ninja"  # older than all CMakeLists.txt: CMake reads them again
  fi
  echo "$system" >"$folder/system"
} 2>/dev/null

# Whether all of the player's own ccache can be written, wherever he has it; that may be a disk of its own.
keeps_ccache() {
  local cache
  cache=$("$ccache" -k cache_dir) && mkdir -p "$cache" &&
    [ -z "$(find "$cache/" -maxdepth 2 -type d ! -writable ! -name lost+found -print -quit)" ]
} 2>/dev/null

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

if [ "$(id -u)" -eq 0 ] && [ "${SUDO_UID:-0}" -ne 0 ] && [ ! -O . ]; then
  say "Start it without sudo, as $(stat -c %U .): this checkout is his, and he couldn't write what root builds here."
  exit 1
fi
if ! mkdir -p "$folder" 2>/dev/null || [ ! -w "$folder" ] ||
  [ -n "$(find "$folder" ! -type l ! -uid "$(id -u)" ! -writable -print -quit 2>/dev/null)" ]; then
  owner=$(stat -c %U .) advice="After a start with sudo this helps: sudo chown -R $(id -un) ${PWD@Q}"
  [ -O . ] || [ "$owner" = root ] || advice="This checkout belongs to $owner: make a clone of your own."
  say "Not all of $PWD/$folder can be written. $advice"
  exit 1
fi
exec 8>"$folder/build.lock"
flock -n 8 || { say "Waiting for another build in this folder ..."; flock 8; }
clang='' needs_clang=''
if ! is_set_up && [ -z "${CXX:-}" ]; then
  needs_clang=yes
  clang=$(compgen -c clang++- | first_clang || true)
fi
install_missing
export CCACHE_BASEDIR=${PWD%%\$*} CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_SLOPPINESS=pch_defines,time_macros,locale
ccache=$(command -v ccache || true)  # one can do without it; it knows no way to write a $, hence the %% above
# Ninja misreads the lists of headers of files that were compiled in a folder with an apostrophe: other checkouts would
# compile them at each start. So such a folder has a ccache of its own, as has a player who can't write where his lies.
{ [[ $PWD != *\'* ]] && keeps_ccache; } || export CCACHE_DIR=ccache  # ninja starts it in the build folder
distrust_dates || true
is_set_up || CXX=${CXX:-clang++${clang:+-$clang}} cmake --fresh -S . -B "$folder" -G Ninja -DCMAKE_BUILD_TYPE=Release \
  -DCMAKE_CXX_FLAGS=-g1 -DCMAKE_CXX_FLAGS_RELEASE="-O2" -DCMAKE_CXX_COMPILER_LAUNCHER="$ccache" \
  "${options[@]}" >"$folder/configure.log" 2>&1 || { cat "$folder/configure.log" >&2; say "The build could not be set up."; exit 1; }
git describe --always --dirty >"$folder/commit" 2>/dev/null || true  # for the log; a copy without .git has none
if [ -t 2 ]; then NINJA_STATUS='[%f/%t] ' ninja -C "$folder" "$@" >&2
else NINJA_STATUS='[step] ' ninja -C "$folder" "$@" 2>&1 | tell_little
fi || { say "The build failed; the first error above says why."; exit 1; }
