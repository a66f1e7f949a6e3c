#!/usr/bin/env bash
# Builds the game with its content and opens it. ./play.sh --help names the options.
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)

"$root/tools/setup.sh"
built=$(dotnet build "$root/src/Client.Desktop" -v q -nologo) || { echo "$built"; exit 1; }

program=(dotnet "$root/src/Client.Desktop/bin/Debug/net10.0/Lanternvale.dll" "$@")
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [[ " $* " =~ " --shot "|" --frames " ]] && command -v xvfb-run >/dev/null; then
  exec xvfb-run -a -s "-screen 0 2560x1440x24" "${program[@]}"
fi
exec "${program[@]}"
