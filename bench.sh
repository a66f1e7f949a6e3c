#!/usr/bin/env bash
# Measures in Release, one figure a line: ./bench.sh [name]
set -euo pipefail
cd "$(dirname "$0")"
dotnet run --project bench -c Release -v q -- "$@"
