using Platform.Core;

namespace Platform.Sound;

/// <summary>Sound in memory: 16 bits, one or two channels, interleaved.</summary>
public sealed class SoundClip(short[] samples, int channels, int rate) : EngineObject
{
    public short[] Samples { get; } = samples;
    public int Channels { get; } = channels;
    /// <summary>Frames (one sample for each channel) in a second.</summary>
    public int Rate { get; } = rate;
    public int FrameCount => Samples.Length / Channels;
    /// <summary>In seconds.</summary>
    public float Length => (float)FrameCount / Rate;
}
