#!/usr/bin/env bash
# The quickest way to play roads while building: ./roads.sh NAMES [--shot FOLDER]. Without pictures there is no window. See src/Roads/README.md.
set -euo pipefail
root=$(dirname "$(readlink -f "$0")")

built=$("$root/tools/build.sh" "$root/src/Client.Desktop") || { echo "$built" | sed 's/ \[[^]]*proj\]$//' | sort -u; exit 1; }
tour=(dotnet "$root/src/Client.Desktop/bin/Debug/net10.0/Lanternvale.dll" --tour "$@")
[[ " $* " =~ " --shot " ]] && exec "$root/tools/screen.sh" "${tour[@]}"
exec "${tour[@]}" --no-window
