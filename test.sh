#!/usr/bin/env bash
# Builds everything and runs the tests: ./test.sh [part of a test's full name]
set -uo pipefail
cd "$(dirname "$0")"

tools/setup.sh || { echo "0 passed, 1 failed"; exit 1; }
dotnet build -v q -nologo -p:HotFix=true || { echo "0 passed, 1 failed"; exit 1; }

filter=()
[ $# -gt 0 ] && filter=(--filter-method "*$1*" --ignore-exit-code 8)

log=$(mktemp)
trap 'rm -f "$log"' EXIT
dotnet test --no-build "${filter[@]}" 2>&1 | tee "$log"
status=${PIPESTATUS[0]}

count() { sed -n "s/^ *$1: *\([0-9]*\).*/\1/p" "$log" | tail -n 1; }
passed=$(count succeeded)
failed=$(count failed)
# A test program that dies counts as a failure, even when no test of it failed.
[ "$status" -ne 0 ] && [ "${failed:-0}" = 0 ] && failed=1
echo "${passed:-0} passed, ${failed:-0} failed"
exit "$status"
