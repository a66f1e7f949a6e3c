#!/usr/bin/env bash
# dotnet build with the arguments. Its output is all that the build says, at the end; on the side, whoever waits hears how far it is.
set -uo pipefail
export DOTNET_NOLOGO=1 # the SDK would begin with a welcome of its own
build="$(dirname "$0")/../build"
packing="$build/content/.packing" # where the packer leaves word

tell() {
  local line="Building. The first time takes some minutes." files next=0
  if [ -t 2 ]; then printf '%s' "$line"; else echo "$line"; fi
  while sleep 0.5; do
    files=$(cat "$packing" 2>/dev/null)
    [ -n "$files" ] || continue
    if [ -t 2 ]; then printf '\r\033[KPacking the content: %s files' "$files"
    elif [ "$SECONDS" -ge "$next" ]; then
      echo "Packing the content: $files files"
      next=$((SECONDS + 10))
    fi
  done
}

hush() {
  kill "$teller" 2>/dev/null
  wait "$teller" 2>/dev/null
  if [ -t 2 ]; then printf '\r\033[K' >&2; fi
}

rm -f "$packing"
tell >&2 &
teller=$!
trap hush EXIT
if command -v flock >/dev/null; then # two builds at once would take each other's files away
  mkdir -p "$build"
  exec 9>"$build/.turn"
  flock 9
fi
built=$(dotnet build "$@" -v q -nologo 9>&-)
failed=$?
trap - EXIT
hush
[ -z "$built" ] || echo "$built"
exit "$failed"
