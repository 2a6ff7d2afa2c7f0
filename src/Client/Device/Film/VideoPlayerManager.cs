/// <summary>Shows a film over the whole interface, with a button to skip it after a while.</summary>
public class VideoPlayerManager : SingletonCustom<VideoPlayerManager>
{
    static readonly Color unseen = new(1, 1, 1, 0);

    /// <summary>Made from its template when the scene brings none.</summary>
    public SceneObject? VideoUI;
    public SceneObject? VideoTexture;
    public SceneObject? passObj;

    readonly Dictionary<string, Data> VideoList = [];
    AudioSource? audiosource;
    Action? OnPlayStart, OnPlayEnd;
    bool isPass, hasFilm;
    // Seconds of real time: the game's own may stand still.
    float passTime, timer;

    public RawImage? TextureImg { get; set; }
    public Button? TextureBtn { get; set; }
    public FilmPlayer? VP { get; set; }

    bool IsShowing => VideoUI.OrNull()?.ActiveInHierarchy ?? false;

    protected override void InitAwake()
    {
        base.InitAwake();
        if (DataListManager.Inst.GetDataList("VideoData") is { } table)
            foreach (var row in table.AllData.Values)
                if (row.Name != "" && row.GetString("path") != "") VideoList[row.Name] = row;
        if (VideoUI == null)
        {
            VideoUI = Objects.Copy(ResManager.Inst.ResLoad<SceneObject>("Video/VideoUI")!, UGUIRoot.Inst.MainUIContainer);
            VideoTexture = VideoUI.Transform.Find("VideoNode/VideoTexture")!.Object;
            passObj = VideoUI.Transform.Find("Pass")!.Object;
        }
        (TextureImg, TextureBtn, audiosource) = (VideoTexture!.Get<RawImage>(), passObj!.Get<Button>(), VideoTexture.Get<AudioSource>());
        VP = Object.Add<FilmPlayer>();
        (VP.Output, VP.Category) = (audiosource, "music");
        VP.Prepared += OnPrepare;
        VP.EndReached += OnEndPlay;
        passObj.SetActive(false);
        SetVideoUIActive(false);
    }

    /// <summary>Without a film to show the overlay stays, and the caller has to end it.</summary>
    public void PlayeVideo(string videoName, float PlayerbackSpeed, Action? onPlayStart, Action? onPlayEnd)
    {
        ResetSkipping();
        if (!VideoList.TryGetValue(videoName, out var row))
        {
            EngineLog.Error("VideoList does not contain the corresponding key");
            return;
        }
        SetVideoUIActive(true);
        passTime = row.GetFloat("PassTime");
        EngineLog.Info(row.GetString("path"));
        var Vc = ResManager.Inst.ResLoad<FilmClip>(row.GetString("path"));
        TextureBtn!.OnClick.Clear();
        TextureBtn.OnClick.Add(OnPassClick);
        if (Vc == null)
        {
            EngineLog.Error("There is no video in the video folder");
            return;
        }
        (OnPlayStart, OnPlayEnd) = (onPlayStart, onPlayEnd);
        VP!.Stop();
        (VP.Clip, VP.Speed) = (Vc, PlayerbackSpeed);
        VP.Prepare();
        hasFilm = true;
        SoundManager.Inst.PlayBGM("BGM_OP");
    }

    public void SetVideoUIActive(bool isBool)
    {
        if (VideoUI) VideoUI!.SetActive(isBool);
    }

    public void OnPrepare(FilmPlayer player)
    {
        player.Play();
        OnPlayStart?.Invoke();
    }

    public void OnEndPlay(FilmPlayer player)
    {
        // It may start the next film or music, so it comes when everything is clean.
        var end = OnPlayEnd;
        (OnPlayStart, OnPlayEnd, hasFilm) = (null, null, false);
        if (TextureImg) TextureImg!.Color = unseen;
        VP!.Stop();
        ResetSkipping();
        TextureBtn!.OnClick.Clear();
        SetVideoUIActive(false);
        SoundManager.Inst.BGMStop();
        end?.Invoke();
    }

    public void OnPassClick()
    {
        if (isPass) OnEndPlay(VP!);
    }

    /// <summary>The key does what the button does, also when there is none yet.</summary>
    /// <returns>Whether a film shows.</returns>
    internal static bool TakeEscape()
    {
        if (Inst == null || !Inst.IsShowing) return false;
        Inst.OnPassClick();
        return true;
    }

    protected override void OnUpdate()
    {
        if (VP == null) return;
        if (VP.Status == FilmStatus.Error) OnEndPlay(VP);
        if (!VP.IsPlaying || !VideoUI) return;
        if (VP.Texture != null) (TextureImg!.Color, TextureImg.Texture) = (Color.White, VP.Texture);
        timer += Time.UnscaledDelta;
        if (isPass || timer < passTime) return;
        isPass = true;
        passObj!.SetActive(true);
    }

    // The interface outlives the scene, the overlay must not.
    protected override void OnDestroy()
    {
        if (hasFilm) SoundManager.Inst.OrNull()?.BGMStop();
        Objects.Destroy(VideoUI);
    }

    void ResetSkipping()
    {
        (timer, isPass) = (0, false);
        if (passObj) passObj!.SetActive(false);
    }
}
