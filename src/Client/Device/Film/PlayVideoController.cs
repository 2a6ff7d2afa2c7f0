/// <summary>Plays a film inside a script's panel, with subtitles and a choice of voices.</summary>
[Unbuilt]
public class PlayVideoController : Script
{
    Action? OnPlayStart, OnPlayEnd;

    public void InitVideoData(int id, Action? onPlayStart, Action? onPlayerEnd) => (OnPlayStart, OnPlayEnd) = (onPlayStart, onPlayerEnd);

    public void Player()
    {
        OnPlayStart?.Invoke();
        OnPlayEnd?.Invoke();
    }

    public void SetSubtitleChannel(int channel) { }
    public void SetSubAudioTrack(int channel) { }
    public void Pause(bool sw) { }
    public void Stop() { }
}
