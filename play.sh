#!/usr/bin/env bash
# Builds the game with its content and opens it. ./play.sh --help names the options.
# Without a file servers.txt beside this one, the game starts its own practice server.
set -euo pipefail
root=$(dirname "$(readlink -f "$0")")

[[ "$*" =~ ^(--help|-h)$ ]] && exec cat "$root/src/Client.Desktop/help.txt"

"$root/tools/setup.sh"
# Checking the code takes a good part of the first build, and can wait for the first change of it.
[ -e "$root/src/Client.Desktop/bin" ] && checks=true || checks=false
built=$("$root/tools/build.sh" "$root/src/Client.Desktop" -p:HotFix=true -p:RunAnalyzers=$checks) || { echo "$built"; exit 1; }
# These marks would have the next start compile everything again, for the checks alone.
$checks || find "$root/src" "$root/tools" -name '*.BuildWithSkipAnalyzers' -delete

program=(dotnet "$root/src/Client.Desktop/bin/Debug/net10.0/Lanternvale.dll" "$@")
# Who only wants a picture or a few frames needs no screen.
[[ " $* " =~ " --shot "|" --frames "|" --tour " ]] && program=("$root/tools/screen.sh" "${program[@]}")
exec "${program[@]}"
