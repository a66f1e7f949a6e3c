#!/usr/bin/env bash
# Builds everything, runs the tests and plays the roads: ./test.sh [part of a test's or a road's full name]
set -uo pipefail
cd "$(dirname "$0")"

tools/setup.sh || { echo "0 passed, 1 failed"; exit 1; }
tools/build.sh -p:HotFix=true || { echo "0 passed, 1 failed"; exit 1; }

filter=()
[ $# -gt 0 ] && filter=(--filter-method "*$1*" --ignore-exit-code 8)

log=$(mktemp) failures=$(mktemp)
trap 'rm -f "$log" "$failures"' EXIT
dotnet test --no-build "${filter[@]}" 2>&1 | tee "$log"
status=${PIPESTATUS[0]}
sed 's/\x1b\[[0-9;]*m//g' "$log" | grep -E -A8 '^ *failed |exited with|Exit code' > "$failures"

count() { sed -n "s/^ *$1: *\([0-9]*\).*/\1/p" "$log" | tail -n 1; }
passed=$(count succeeded)
failed=$(count failed)
# A test program that dies counts as a failure, even when no test of it failed.
[ "$status" -ne 0 ] && [ "${failed:-0}" = 0 ] && failed=1

# Sparing memory is for a long evening; with thousands of short games it only costs time.
DOTNET_GCConserveMemory=0 dotnet src/Client.Desktop/bin/Debug/net10.0/Lanternvale.dll --tour "${1:-all}" --no-window 2>&1 | tee "$log"
played=${PIPESTATUS[0]}
if [ "$played" -ne 8 ]; then # 8: no road has that name
  read -r roads_passed roads_failed < <(sed -n 's/^\([0-9]*\) passed, \([0-9]*\) failed$/\1 \2/p' "$log")
  passed=$((${passed:-0} + ${roads_passed:-0})) failed=$((${failed:-0} + ${roads_failed:-1}))
  [ "$played" -ne 0 ] && status=1
fi
grep -A4 '^FAILED ' "$log" | grep -v '^ok ' >> "$failures"

# A failure scrolls far away, and of a long log often only the end is kept.
[ -s "$failures" ] && { echo "What failed:"; cut -c1-400 "$failures" | head -n 80; }
echo "${passed:-0} passed, ${failed:-0} failed"
exit "$status"
