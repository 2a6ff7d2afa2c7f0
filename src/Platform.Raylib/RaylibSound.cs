namespace Platform.Raylib;

using System;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Platform.Sound;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

/// <summary>The sound card. It asks for more from a thread of its own.</summary>
public sealed unsafe class RaylibSound : ISoundDevice
{
    const int FramesAtOnce = 1024;
    // The library lowers both sides of a stream that plays in the middle.
    const float MiddleLevel = 0.6875f;

    AudioStream stream;

    public void Start()
    {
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

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => Mixer.Fill(new(buffer, (int)frames * 2));
}
