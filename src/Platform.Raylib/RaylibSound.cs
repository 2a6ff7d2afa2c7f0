using System;
using System.IO;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using Platform.Devices;
using Platform.Sound;
using Raylib_cs;
using Ray = Raylib_cs.Raylib;

namespace Platform.Raylib;

/// <summary>The sound card. It asks for more from a thread of its own.</summary>
/// <param name="title">By which the desktop's volume control calls the game.</param>
public sealed unsafe partial class RaylibSound(string title) : ISoundDevice
{
    const int FramesAtOnce = 1024;
    // The library lowers both sides of a stream that plays in the middle.
    const float MiddleLevel = 0.6875f;
    /// <summary>Milliseconds.</summary>
    const int LongestStop = 1000;

    AudioStream stream;

    public void Start()
    {
        if (!MayHaveCard()) throw new InvalidOperationException("this machine has no sound card");
        // The sound server reads it from the native environment, which .NET leaves alone.
        if (OperatingSystem.IsLinux()) _ = SetVariable("PULSE_PROP_application.name", title, 0);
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
        if (!OperatingSystem.IsLinux())
        {
            Close();
            return;
        }
        // There the library waits for ever for a sound server that has ended.
        Thread close = new(Close) { IsBackground = true };
        close.Start();
        close.Join(LongestStop);
    }

    void Close()
    {
        Ray.UnloadAudioStream(stream);
        Ray.CloseAudioDevice();
    }

    // Asking in vain makes Linux write a page of complaints.
    static bool MayHaveCard() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/", "pulse/native"));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        Span<float> stereo = new(buffer, (int)frames * 2);
        Mixer.Fill(stereo);
        // All plays on, but nobody hears a game that is minimised.
        if (!App.IsDrawn) stereo.Clear();
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrites);
}
