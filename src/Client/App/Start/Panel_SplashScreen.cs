/// <summary>The logo before a film, with the first music.</summary>
public class Panel_SplashScreen : Script
{
    readonly string bgmCueName = "BGM_OP2";
    CanvasGroup logoGroup = null!;
    AudioSource? commonSource;
    /// <summary>The film, if there is one.</summary>
    public FilmPlayer? videoMat;
    public Graphic videoImage = null!;
    bool isPlayStart;
    Action? onSplashFinish;

    /// <summary>
    /// Only stores the callback. OnStart sets the chain going: the logo waits 2 and fades in for 1,
    /// PlayMusic waits 1, the fade-out takes .5 and a last .3 passes, 4.8 in all before the
    /// callback runs.
    /// </summary>
    public void ShowSplashScreen(Action? onSplashFinish) => this.onSplashFinish = onSplashFinish;

    protected override void OnCreate()
    {
        logoGroup = Transform.Find("LogoNode")!.Object.Get<CanvasGroup>()!;
        logoGroup.Alpha = 0;
        commonSource = Objects.Find($"{SoundMiddleware.RootName}/CommonSource").OrNull()?.Get<AudioSource>();
        Categories.SetVolume("sfx", Volume(PlayerPrefsConst.SEValue));
        Categories.SetVolume("music", Volume(PlayerPrefsConst.BGMValue));
    }

    protected override void OnStart()
    {
        videoMat.OrNull()?.Play();
        // Without a film a stroke grows there.
        if (videoImage is Image { Kind: ImageKind.Filled } stroke) TransformTweens.Number(stroke, 0, 1, 3, part => stroke.FillAmount = part).Eased(Ease.OutQuad);
        logoGroup.FadeTo(1, 1).After(2).OnComplete(PlayMusic);
    }

    protected override void OnUpdate()
    {
        // Without a film the status is null, which matches neither state, so the sound starts at
        // the first update. The flag is set even when sound is off, so the setting is asked once.
        if (isPlayStart || videoMat.OrNull()?.Status is FilmStatus.Paused or FilmStatus.PlayEnd) return;
        isPlayStart = true;
        if (IsOn(PlayerPrefsConst.SEOn)) commonSource.OrNull()?.Play("UI_login_theme");
    }

    public void StartFadeOut()
    {
        logoGroup.FadeTo(0, .5f);
        // The image's fade alone carries on the chain; the logo's has the same length and ends
        // with it.
        videoImage.FadeTo(0, .5f).OnComplete(() => CallLater(OnSplashFinish, .3f));
    }

    public void OnSplashFinish() => onSplashFinish?.Invoke();

    void PlayMusic()
    {
        // The setting skips the music alone; the fade-out below is due either way, or the start
        // would stop here.
        if (IsOn(PlayerPrefsConst.BGMOn))
        {
            SoundMiddleware.AddCueSheet(bgmCueName, $"Sound/{bgmCueName}.acb", $"Sound/{bgmCueName}.awb");
            commonSource.OrNull()?.Play(bgmCueName);
        }
        CallLater(StartFadeOut, 1);
    }

    // The tables that know the defaults are not read yet.
    static bool IsOn(string key) => StoredSettings.GetInt(key, 1) == 1;
    static float Volume(string key) => StoredSettings.GetFloat(key, .8f);
}
