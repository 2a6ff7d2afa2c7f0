/// <summary>
/// Stages of a replay; anything but None counts as playing.
/// </summary>
public enum PLAY_VEDIO_STATE
{
    None = 0,
    StartParseVideo = 1,
    WaitLoadingDone = 2,
    StartPlay = 3,
    Play = 4,
    PlayEnd = 5,
}
