using System;
using System.IO;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Platform.Sound;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>The sound card. It asks for more from a thread of its own.</summary>
public sealed unsafe class RaylibSound : ISoundDevice
{
    const int FramesAtOnce = 1024;
    // The library lowers both sides of a stream that plays in the middle.
    const float MiddleLevel = 0.6875f;

    AudioStream stream;

    public void Start()
    {
        if (!MayHaveCard()) throw new InvalidOperationException("this machine has no sound card");
        Ray.InitAudioDevice();
        if (!Ray.IsAudioDeviceReady()) throw new InvalidOperationException("no sound device answers");
        Ray.SetAudioStreamBufferSizeDefault(FramesAtOnce);
        stream = Ray.LoadAudioStream(Mixer.Rate, 32, 2);
        Ray.SetAudioStreamCallback(stream, &Fill);
        Ray.SetAudioStreamVolume(stream, 1 / MiddleLevel);
        Ray.PlayAudioStream(stream);
    }

    public void Stop()
    {
        if (!Ray.IsAudioDeviceReady()) return;
        Ray.UnloadAudioStream(stream);
        Ray.CloseAudioDevice();
    }

    // Asking in vain makes Linux write a page of complaints.
    static bool MayHaveCard() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/", "pulse/native"));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => Mixer.Fill(new(buffer, (int)frames * 2));
}
