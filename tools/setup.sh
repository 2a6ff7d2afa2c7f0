# What the program needs beyond the .NET SDK; sourced by ./play and ./test.
# Lists are read whole before they are searched: under pipefail a search that ends early fails whoever still writes.

need_sdk() {
    command -v dotnet >/dev/null && grep -q '^10\.' <<<"$(dotnet --list-sdks)" && return
    echo "This needs the .NET 10 SDK: https://dotnet.microsoft.com/download/dotnet/10.0" >&2
    exit 1
}

# package and how to see that it is there
libraries='
libgl1                 has_library libGL.so.1
libegl1                has_library libEGL.so.1
libgl1-mesa-dri        has_file dri/swrast_dri.so libgallium*.so
libx11-6               has_library libX11.so.6
libxcursor1            has_library libXcursor.so.1
libxi6                 has_library libXi.so.6
libxinerama1           has_library libXinerama.so.1
libxrandr2             has_library libXrandr.so.2
libfontconfig1         has_library libfontconfig.so.1
fontconfig             command -v fc-list
fonts-noto-cjk         has_chinese_font
'
virtual_screen='
xvfb                   command -v Xvfb
xauth                  command -v xauth
'

has_library() { : "${known_libraries:=$(/sbin/ldconfig -p)}"; [[ $known_libraries == *"$1"* ]]; }
has_file() { for f in "$@"; do for at in '/usr/lib/*' /usr/lib64 /usr/lib; do compgen -G "$at/$f" >/dev/null && return; done; done; return 1; }
has_chinese_font() { command -v fc-list >/dev/null && [ -n "$(fc-list :lang=zh)" ]; }

# Installs what is missing where apt can. Elsewhere it names it and goes on: other systems keep the same things in other places.
need() {
    [ "$(uname)" = Linux ] || return 0
    local missing=() package check
    while read -r package check; do
        [ -z "$package" ] || eval "$check" >/dev/null 2>&1 || missing+=("$package")
    done <<<"$1"
    [ ${#missing[@]} -gt 0 ] || return 0

    local root=()
    [ "$(id -u)" = 0 ] || root=(sudo)
    if ! command -v apt-get >/dev/null || { [ "$(id -u)" != 0 ] && ! command -v sudo >/dev/null; }; then
        echo "This may need what these Debian packages hold: ${missing[*]}" >&2
        return 0
    fi
    echo "Installing ${missing[*]}"
    "${root[@]}" apt-get update -qq </dev/null
    "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" </dev/null >/dev/null
}

on_virtual_screen() { xvfb-run -a -s "-screen 0 ${screen:-1280x720}x24" "$@"; }
