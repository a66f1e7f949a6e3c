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
[[ -e "$root/servers.txt" || " $* " =~ " --panel "|" --look "|" --help " ]] && exec "${program[@]}"

build tools/PracticeServer
ports=() complaints=/dev/null
if [[ " $* " =~ " --tour " ]]; then # a new player, in a world of its own
  XDG_DATA_HOME=$(mktemp -d)
  export XDG_DATA_HOME
  port=$((20000 + RANDOM % 10000 * 2))
  ports=("$port" $((port + 1)))
  complaints=/dev/stderr # what the client does wrong
  program+=(--services "http://127.0.0.1:${ports[1]}")
fi
dotnet "$root/tools/PracticeServer/bin/Debug/net10.0/PracticeServer.dll" "${ports[@]}" >/dev/null 2>"$complaints" & # one that runs already goes on
server=$!
trap 'kill $server 2>/dev/null || true; [ ${#ports[@]} -eq 0 ] || rm -rf "$XDG_DATA_HOME"' EXIT
"${program[@]}"
