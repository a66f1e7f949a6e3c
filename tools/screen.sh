#!/usr/bin/env bash
# Runs a command that opens a window: on the screen that is there, or on a virtual one.
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && [ "$(uname)" = Linux ]; then
  # It would start afresh when the game has asked for its graphics card, and refuse the window that follows.
  exec xvfb-run -a -s "-screen 0 2560x1440x24 -noreset" "$@"
fi
exec "$@"
