/// <summary>
/// Tells PreloadManager whether to warm atlases, effects or nothing.
/// </summary>
public enum PreloadMode
{
    NONE = 0,
    LAUNCH_GAME = 1,
    ZONE = 2,
    BATTLE = 3,
}
