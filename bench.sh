#!/usr/bin/env bash
# Prints one measured figure a line: ./bench.sh [name]
set -euo pipefail
cd "$(dirname "$0")"
tools/setup.sh
built=$(dotnet build bench -v q -nologo) || { echo "$built"; exit 1; }
exec tools/screen.sh dotnet bench/bin/Debug/net10.0/Bench.dll "$@"
