namespace Platform.Sound;

/// <summary>A sound card. It calls <see cref="Mixer.Fill"/> whenever it needs more, from a thread of its own if it likes.</summary>
public interface ISoundDevice
{
    void Start();
    void Stop();
}
