using System;
using System.Runtime.InteropServices;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>Windows gives letters to the player's input method alone, which would keep the game's keys. So it is on only where he writes.</summary>
sealed unsafe partial class InputMethod
{
    const uint DefaultContext = 16;

    bool isOn = true;

    public void Set(bool on)
    {
        if (on == isOn || !OperatingSystem.IsWindows()) return;
        isOn = on;
        _ = ImmAssociateContextEx((nint)Ray.GetWindowHandle(), 0, on ? DefaultContext : 0);
    }

    [LibraryImport("imm32")] private static partial int ImmAssociateContextEx(nint window, nint context, uint flags);
}
