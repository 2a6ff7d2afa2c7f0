using System;
using Platform.Devices;

namespace Platform.Sound;

/// <summary>Adds up everything that plays. Without a device nothing calls it, and all playbacks keep their timing in silence.</summary>
public static class Mixer
{
    public const int Rate = 44_100;

    // Never changed in place: the device may walk over it at any time.
    static volatile Voice[] voices = [];
    static ISoundDevice? device;

    public static ISoundDevice? Device
    {
        get => device;
        set
        {
            device?.Stop();
            device = value;
            try { device?.Start(); }
            catch (Exception e)
            {
                EngineLog.Warning($"there will be no sound: {e.Message}");
                device = null;
            }
        }
    }

    /// <param name="stereo">Filled with left and right in turn, -1 to 1, at <see cref="Rate"/>.</param>
    public static void Fill(Span<float> stereo)
    {
        stereo.Clear();
        foreach (var voice in voices) voice.Mix(stereo);
        foreach (ref var sample in stereo) sample = Math.Clamp(sample, -1, 1);
    }

    internal static void Add(Voice voice) => voices = [.. voices, voice];
    internal static void Remove(Voice voice) => voices = Array.FindAll(voices, v => v != voice);
    internal static void Clear() => voices = [];
}
