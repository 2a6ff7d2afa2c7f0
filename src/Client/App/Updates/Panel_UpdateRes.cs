/*
 * Draws the state of the start-up update: a status line, a progress bar, the version and a dialog
 * with two buttons. State and version arrive as events, while UpdateAssetBundle and Launcher call
 * the progress methods and OpenTipsDetails directly. The dialog keeps one pair of actions, which a
 * button or a key runs; a tap on the panel cancels. SetTips does more than show: on PRELOAD_RES it
 * also sends out the event on which Launcher loads the resources. The words of status and dialog
 * come from the tips table, which InitHotfixTips reads first.
 */
using System.Globalization;
using CustomEventSystem;

/// <summary>Shows how the update goes on, and asks what to do when it can't.</summary>
public class Panel_UpdateRes : Script
{
    /// <summary>
    /// A float, so that the division keeps the fraction: 1572864 bytes read as 1.5M.
    /// </summary>
    const float MegaByte = 1 << 20;

    Label processTxt = null!, processTipsTxt = null!, tipsTxt = null!, versionTxt = null!, tipsDetailsTxt = null!;
    Slider processSlider = null!;
    SceneObject tipsDetailsNode = null!;
    Button tipsCancelBtn = null!, tipsConfirmBtn = null!;
    Action? onTipsConfirm, onTipsCancel;
    DataList? tipsConfig;

    protected override void OnCreate()
    {
        // The table must be read before the button labels below ask for their texts, or they would
        // stay empty.
        InitHotfixTips();
        UpdateBgImageSize();
        processTxt = Part<Label>("Text_ProcessText");
        processTipsTxt = Part<Label>("Text_ProcessTipsText");
        tipsTxt = Part<Label>("Text_TipsText");
        versionTxt = Part<Label>("Text_VersionText");
        processSlider = Part<Slider>("ProcessSlider");
        tipsDetailsNode = Transform.Find("TipsDetailsNode")!.Object;
        tipsDetailsTxt = Part<Label>("TipsDetailsNode/TipsBg/TipsDetailText");
        tipsCancelBtn = Part<Button>("TipsDetailsNode/TipsBg/Image_Cancel");
        tipsConfirmBtn = Part<Button>("TipsDetailsNode/TipsBg/Image_Confirm");
        tipsTxt.Text = versionTxt.Text = tipsDetailsTxt.Text = "";
        tipsDetailsNode.SetActive(false);
        // A tap beside the dialog cancels it, one that only misses its buttons doesn't.
        tipsDetailsTxt.Transform.Parent!.Object.GetOrAdd<UIEventListener>().onClick = static _ => { };
        SetProcess(0, 0);
        tipsCancelBtn.OnClick.Add(OnCancelClick);
        tipsConfirmBtn.OnClick.Add(OnConfirmClick);
        tipsCancelBtn.Object.GetInChildren<Label>(true)!.Text = GetHotfixTipsStr("TipsErrorCancle");
        tipsConfirmBtn.Object.GetInChildren<Label>(true)!.Text = GetHotfixTipsStr("TipsErrorRetry");
        // Listening starts last, because SetTips and SetVersion write to parts that are found
        // above.
        EventManager.AddListener(EventConst.SET_UPDATE_RES_STATE, SetTips);
        EventManager.AddListener(EventConst.SET_UPDATE_CUR_VERSION, SetVersion);
    }

    // It comes before the panels and their keys.
    protected override void OnUpdate()
    {
        if (!tipsDetailsNode.ActiveSelf) return;
        if (Screen.Input.Confirms && !InterfaceKeys.IsUsed(Key.Enter)) OnConfirmClick();
        else if (Screen.Input.WentDown(Key.Escape) && !InterfaceKeys.IsUsed(Key.Escape)) OnCancelClick();
    }

    protected override void OnRectChanged() => UpdateBgImageSize();

    protected override void OnDestroy()
    {
        EventManager.RemoveListener(EventConst.SET_UPDATE_RES_STATE, SetTips);
        EventManager.RemoveListener(EventConst.SET_UPDATE_CUR_VERSION, SetVersion);
    }

    /// <summary>In the player's language if there are any, else in the default one.</summary>
    public void InitHotfixTips()
    {
        const string Plain = "HotfixTips";
        var name = LocalizationUtil.IsDefault() ? Plain : $"{Plain}_{LocalizationUtil.CurLocalizationTypeString}";
        var tips = Platform.Files.Resources.Load<TextAsset>("XML/Local/" + name);
        // The name changes with the fallback, so that the list asked for below is the one that was
        // parsed.
        if (tips == null) tips = Platform.Files.Resources.Load<TextAsset>("XML/Local/" + (name = Plain));
        if (tips != null) DataListManager.Inst.Parse("", tips.Text);
        tipsConfig = DataListManager.Inst.GetDataList(name);
    }

    /// <summary>Lets the background cover screens of any shape.</summary>
    public void UpdateBgImageSize()
    {
        if (Transform.Find("BgImage") is not RectTransform background || Transform.Parent.OrNull()?.Object.Get<CanvasScaler>() is not { } scaler) return;
        int width = (int)scaler.ReferenceResolution.X, height = (int)scaler.ReferenceResolution.Y;
        float reference = (float)width / height, screen = (float)Screen.Width / Screen.Height;
        float w = width, h = height;
        // The side that falls short grows to the screen's shape and the other by the same factor,
        // so the picture is cropped and not stretched. A reference of 1000x500 on a screen of
        // 1500x500 gives w = 3 * 500 = 1500 and h = 500 * 1.5 = 750; on a screen of 500x500 it
        // gives h = 1000 and w = 2000.
        if (reference < screen)
        {
            w = MathF.Ceiling(screen * height);
            h = MathF.Ceiling(height * (w / width));
        }
        else if (reference > screen)
        {
            h = MathF.Ceiling(width / screen);
            w = MathF.Ceiling(width * (h / height));
        }
        (background.AnchorMin, background.AnchorMax, background.SizeDelta) = (new(.5f), new(.5f), new(w + 2, h));
    }

    /// <summary>
    /// No table, no row or no text gives an empty string, so callers can assign the result as it
    /// is.
    /// </summary>
    public string GetHotfixTipsStr(string key) => tipsConfig?.Get(key)?.GetString("tips") ?? "";

    /// <summary>In bytes.</summary>
    public void SetProcess(int current, int total) =>
        ShowProcess(current, total, string.Create(CultureInfo.InvariantCulture, $"{current / MegaByte:F1}M/{total / MegaByte:F1}M"));

    /// <summary>In files.</summary>
    public void SetDecompressProcess(int current, int total) => ShowProcess(current, total, $"{current}/{total}");

    public void SetPreloadResProcess(float current, float total) => ShowProcess(current, total, "");

    /// <param name="tipsDetails">Key of the text.</param>
    /// <param name="server">An address for it.</param>
    public void OpenTipsDetails(string tipsDetails, Action? onConfirm, Action? onCancel, string server = "")
    {
        // There is one dialog: opening it again replaces the text and both actions, and those of
        // the earlier call are dropped without being run.
        tipsDetailsNode.SetActive(true);
        tipsDetailsTxt.Text = GetHotfixTipsStr(tipsDetails).Replace("{server}", server);
        (onTipsConfirm, onTipsCancel) = (onConfirm, onCancel);
    }

    public void OnCancelClick()
    {
        tipsDetailsNode.SetActive(false);
        // The action is taken out and cleared before it runs, so that a second tap doesn't repeat
        // it and a dialog that it opens keeps its own.
        var cancel = onTipsCancel;
        onTipsCancel = null;
        cancel?.Invoke();
    }

    public void OnConfirmClick()
    {
        tipsDetailsNode.SetActive(false);
        if (onTipsConfirm == null) return;
        // What fails at once opens the next dialog, with actions of its own.
        onTipsCancel = null;
        onTipsConfirm();
    }

    /// <param name="param">An <see cref="UpdateResState"/>.</param>
    public void SetTips(object? param)
    {
        // Whatever the state, the old texts go first; a null or undefined one leaves the panel
        // blank and without its bar.
        processTxt.Text = processTipsTxt.Text = tipsTxt.Text = "";
        processSlider.Object.SetActive(param is UpdateResState.DOWNLOADING_RES or UpdateResState.DECOMRESSING_RES or UpdateResState.PRELOAD_RES);
        if (param is not UpdateResState state || !Enum.IsDefined(state)) return;
        if (state == UpdateResState.DOWNLOADING_RES) processTipsTxt.Text = GetHotfixTipsStr("DownloadingRes");
        else if (state == UpdateResState.DECOMRESSING_RES) processTipsTxt.Text = GetHotfixTipsStr("DecompressingRes");
        else
        {
            if (state == UpdateResState.PRELOAD_RES) StartInitGame();
            // The listener stays for later states too, so a tap on the panel also cancels a dialog
            // that opens during a download.
            Object.GetOrAdd<UIEventListener>().onClick = _ => OnCancelClick();
            tipsTxt.Text = GetHotfixTipsStr(state switch
            {
                UpdateResState.WAITING => "Waiting",
                UpdateResState.CHECKING_RES => "CheckingRes",
                UpdateResState.UPDATE_SERVER_LIST => "DownLoadServerList",
                _ => "PreloadRes",
            });
        }
    }

    /// <param name="param">Of the resources, as text.</param>
    public void SetVersion(object? param)
    {
        var channel = PhoneNativeUtil.GetChannelCategory();
        versionTxt.Text = $"{App.Version} v{param}{(string.IsNullOrEmpty(channel) ? "" : " " + channel)}";
    }

    public void StartInitGame()
    {
        if (CFG.debugMode) tipsTxt.Text = GetHotfixTipsStr("PreloadRes");
        EventManager.Dispatch(EventConst.START_INIT_GAME, null);
    }

    void ShowProcess(float current, float total, string caption)
    {
        // 0 of 0 means nothing to show and is kept from the division, whose NaN would pass through
        // Clamp into the slider. Otherwise 3 of 12 gives .25, and 5 of 0 divides to infinity,
        // which Clamp makes 1.
        var isEmpty = current == 0 && total == 0;
        processTxt.Text = isEmpty ? "" : caption;
        processSlider.Value = isEmpty ? 0 : Math.Clamp(current / total, 0, 1);
    }

    T Part<T>(string path) where T : Component => Transform.Find(path)!.Object.Get<T>()!;
}
