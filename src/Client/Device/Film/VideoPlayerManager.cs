/// <summary>Shows a film over the whole interface, with a button to skip it after a while.</summary>
public class VideoPlayerManager : SingletonCustom<VideoPlayerManager>
{
    /// <summary>Made from its template when the scene brings none.</summary>
    public SceneObject? VideoUI;
    public SceneObject? VideoTexture;
    public SceneObject? passObj;

    public RawImage? TextureImg { get; set; }
    public Button? TextureBtn { get; set; }
    public FilmPlayer? VP { get; set; }

    [Unbuilt]
    public void PlayeVideo(string videoName, float PlayerbackSpeed, Action? onPlayStart, Action? onPlayEnd)
    {
        onPlayStart?.Invoke();
        onPlayEnd?.Invoke();
    }

    public void SetVideoUIActive(bool isBool)
    {
        if (VideoUI) VideoUI!.SetActive(isBool);
    }

    [Unbuilt] public void OnPrepare(FilmPlayer player) { }
    [Unbuilt] public void OnEndPlay(FilmPlayer player) { }
    [Unbuilt] public void OnPassClick() { }
}
