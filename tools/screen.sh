#!/usr/bin/env bash
# Runs a command that opens a window: on the screen that is there, or on a virtual one.
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [ "$(uname)" = Linux ]; then
  exec xvfb-run -a -s "-screen 0 2560x1440x24" "$@"
fi
exec "$@"
