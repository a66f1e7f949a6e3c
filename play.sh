#!/usr/bin/env bash
# Builds the game and opens it. ./play.sh --help names the options.
set -euo pipefail
root=$(cd "$(dirname "$0")" && pwd)

"$root/tools/setup.sh"
dotnet build "$root/src/Client.Desktop" -c Release -v q -nologo -clp:ErrorsOnly

program=(dotnet "$root/src/Client.Desktop/bin/Release/net10.0/Lanternvale.dll" "$@")
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [[ " $* " =~ " --shot "|" --frames " ]] && command -v xvfb-run >/dev/null; then
  exec xvfb-run -a -s "-screen 0 2560x1440x24" "${program[@]}"
fi
exec "${program[@]}"
