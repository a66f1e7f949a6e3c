#!/usr/bin/env bash
# Installs the system packages that the program and its tests need. The one list of them is here.
packages=(
  libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6  # the window
  xvfb xauth                                                                  # a virtual screen, for pictures and tests
  fonts-lato fonts-noto-cjk                                                   # letters: Latin, Chinese and Korean
  icu-devtools                                                                # .NET needs ICU, and this brings the libicu of any release
  ca-certificates                                                             # without them and their libssl nothing can be fetched
)

command -v dotnet >/dev/null || { echo "The .NET 10 SDK is missing."; exit 1; }
command -v dpkg-query >/dev/null || exit 0 # another system: the README says what it needs

missing=()
for package in "${packages[@]}"; do
  dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
done
[ ${#missing[@]} -eq 0 ] && exit 0

echo "Installing ${missing[*]}"
if [ "$(id -u)" = 0 ]; then as_root=()
elif sudo -n true 2>/dev/null || { [ -t 0 ] && sudo -v; }; then as_root=(sudo)
else echo "That needs an administrator: sudo apt install ${missing[*]}"; exit 1
fi
"${as_root[@]}" apt-get update -qq &&
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -o DPkg::Lock::Timeout=600 -qq -y --no-install-recommends "${missing[@]}" >/dev/null ||
  { echo "These packages could not be installed: ${missing[*]}"; exit 1; }
