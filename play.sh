#!/usr/bin/env bash
# Builds the game with its content and opens it. ./play.sh --help names the options.
# Without a file servers.txt beside this one, the practice server of this machine plays the other side.
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)

"$root/tools/setup.sh"
build() { built=$(dotnet build "$root/$1" -v q -nologo "${@:2}") || { echo "$built"; exit 1; }; }
build src/Client.Desktop -p:HotFix=true

program=(dotnet "$root/src/Client.Desktop/bin/Debug/net10.0/Lanternvale.dll" "$@")
# Who only wants a picture or a few frames needs no screen.
[[ " $* " =~ " --shot "|" --frames "|" --tour " ]] && program=("$root/tools/screen.sh" "${program[@]}")
[[ -e "$root/servers.txt" || " $* " =~ " --panel "|" --look "|" --tour "|" --help " ]] && exec "${program[@]}"

build tools/PracticeServer
dotnet "$root/tools/PracticeServer/bin/Debug/net10.0/PracticeServer.dll" >/dev/null 2>&1 & # one that runs already goes on
server=$!
trap 'kill $server 2>/dev/null || true' EXIT
"${program[@]}"
