/// <summary>Plays a film inside a script's panel, with subtitles and a choice of voices.</summary>
/// <remarks>Call <see cref="InitVideoData"/> and <see cref="Player"/> in one frame: a film that doesn't play counts as over.</remarks>
public class PlayVideoController : Script
{
    FilmPlayer material = null!;
    Label? subTitle;
    Action? OnPlayStart, OnPlayEnd;
    bool isShowSubTitle, isPlayStart;

    static DataList? videoDataXml => DataListManager.Inst.GetDataList("VideoData");

    /// <summary>
    /// The panel must have Image_VideoMat with a FilmPlayer, while Text_subtitle may be missing:
    /// then no subtitles are written.
    /// </summary>
    protected override void OnCreate()
    {
        material = Transform.Find("Image_VideoMat")!.Object.Get<FilmPlayer>()!;
        subTitle = Transform.Find("Text_subtitle").OrNull()?.Object.Get<Label>();
    }

    /// <summary>
    /// Subtitles stay off after each enabling until SetSubtitleChannel is called.
    /// </summary>
    protected override void OnEnable() => isShowSubTitle = false;

    /// <summary>
    /// The former callbacks are dropped before the row is looked up, so an unknown id leaves none
    /// behind that OnUpdate could call for the film before.
    /// </summary>
    public void InitVideoData(int id, Action? onPlayStart, Action? onPlayerEnd)
    {
        isPlayStart = false;
        (OnPlayStart, OnPlayEnd) = (null, null);
        if (videoDataXml?.Get(id) is not { } row)
        {
            EngineLog.Error("VideoData Is Null");
            return;
        }
        EngineLog.Info("videoPath: " + row.GetString("path"));
        (OnPlayStart, OnPlayEnd) = (onPlayStart, onPlayerEnd);
        material.SetFile(row.GetString("path"));
    }

    public void Player()
    {
        material.Play();
        // With the music switched off the film still runs, at volume 0.
        material.Volume = SettingConfig.BGMOn ? SettingConfig.BGMValue : 0;
    }

    public void SetSubtitleChannel(int channel)
    {
        isShowSubTitle = true;
        material.SubtitleChannel = channel;
    }

    public void SetSubAudioTrack(int channel) => material.AudioTrack = channel;
    public void Pause(bool sw) => material.Pause(sw);
    public void Stop() => material.Stop();

    /// <summary>
    /// The start is told once per film, guarded by isPlayStart. The end takes two steps: PlayEnd or
    /// Error first stops the player, and a later frame that finds it Stopped calls End. Without an
    /// end callback neither step happens.
    /// </summary>
    protected override void OnUpdate()
    {
        if (OnPlayStart != null && material.IsPlaying && !isPlayStart)
        {
            isPlayStart = true;
            OnPlayStart();
        }
        else if (OnPlayEnd != null && material.Status is FilmStatus.PlayEnd or FilmStatus.Error) material.Stop();
        else if (OnPlayEnd != null && material.Status == FilmStatus.Stopped) End();
        if (isShowSubTitle && subTitle != null) subTitle.Text = material.Subtitle;
    }

    // The callback may choose the next film.
    void End()
    {
        var end = OnPlayEnd!;
        (OnPlayStart, OnPlayEnd) = (null, null);
        end();
    }
}
