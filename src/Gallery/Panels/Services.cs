/*
 * Offers the phone services as buttons in one window and presses them in turn, reading the outcome
 * from a single answer label. Show makes a button, adds a step that clicks it and, if a text is
 * expected, a wait until the label contains it. Text reaches the label in several ways: returned
 * by the action, said by a listener set up with Listen, or written by the Answers component. Build
 * makes window and label first, because the groups of steps that follow all use them.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Controls;
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using SkiaSharp;

namespace Gallery.Panels;

/// <summary>What a phone would offer, done as a desktop does it: a button for each, and the simulated notch.</summary>
public sealed class Services : PanelScene
{
    SceneObject window = null!;
    Label answer = null!;
    /// <summary>
    /// Number of buttons made so far, from which Show works out the place of the next one.
    /// </summary>
    int count;

    public override string Title => "设备 · services of a phone on a desktop";

    protected override void Build()
    {
        LocalizationUtil.SetLocalizationType(LocalizationType.CN);
        base.Build();
        SettingConfig.InitConfig();
        TEXT.BindTable();
        SDKUtil.Inst.SDKInit(static () => { });
        window = Objects.Copy(Resources.Load<SceneObject>("UI/Control/Window")!, UGUIRoot.Inst.MainUIContainer);
        window.Transform.Find("Button_Close")!.Object.SetActive(false);
        window.Part<Label>("Title").Text = "设备";
        ((RectTransform)window.Transform).Size = new(1440, 930);
        answer = Put("Text", 60, 810, 1320, 60).Add<Label>();
        (answer.FontSize, answer.Color) = (30, Looks.Palette.Ink);
        // Lets services that call back by object path and method name reach the label, since
        // Answers sits on the window whose path they are given.
        window.Add<Answers>().Write = text => answer.Text = text;
        Listen(EventConst.FLOATING_TIPS, key => TEXT.FLOAT((string)key!));
        Listen(EventConst.ON_SDK_LOGIN_SUCCESS, name => "登录：" + name);
        Listen(EventConst.ON_SDK_LOGOUT_SUCCESS, static _ => "已登出");

        Account();
        Facts();
        Panels();
        Notch();
    }

    void Account()
    {
        Show("登录", "登录：少侠", () =>
        {
            CFG.lastLoginedID = "少侠";
            SDKUtil.Inst.SdkLogin();
        });
        Show("登出", "已登出", SDKUtil.Inst.Logout);
        Show("渠道与标识", "渠道 0", static () => $"渠道 {DrusSDKUtil.GetChannelId()}，标识 {SDKUtil.Inst.CurSdkUuid.Length} 字");
        Show("充值", "电脑版", static () => DRUSSDK.Current.pay("{}"));
        Show("账号中心", "电脑版", SDKUtil.Inst.SdkShowAccountCenter);
        Show("客服", "电脑版", static () => SDKUtil.Inst.SdkShowKF("{}"));
        Show("用户协议", "无需", static () =>
        {
            SDKUtil.Inst.ShowProtocol();
            GameUtil.RequestPermission();
            return "无需同意，也无需授权";
        });
    }

    void Facts()
    {
        Show("性能", "内存", static () => $"内存 {PhoneNativeUtil.GetPhoneRawSize()} MB，硬盘 {PhoneNativeUtil.GetFreeDiskSpace()} MB，"
            + $"处理器 {DeviceInfo.Current.GetMaxCPU()} MHz：{PhoneNativeUtil.GetPhoneGraduation()}");
        Show("剪贴板", "一剪寒梅", static () =>
        {
            ClipboardUtil.SetText("一剪寒梅");
            return ClipboardUtil.GetText();
        });
        // The answer comes through a callback, so the label is set there and not by a returned
        // string.
        Show("位置", "未开启", () => LocaltionHelper.Inst.GetLocation((state, _, _) => answer.Text = state == 1 ? "定位未开启" : "有位置"));
        Show("调暗", "亮度 0.4", static () =>
        {
            GameUtil.SetScreenBrightness(.4f);
            return "亮度 0.4";
        });
        Show("复原亮度", "亮度 1", static () =>
        {
            GameUtil.RecoveryBrightness();
            return "亮度 1";
        });
        Show("电量与其他", "电量 100", static () => $"电量 {AndroidTools.Current.getBatteryLevel() * 100}，"
            + $"通知 {(GameUtil.IsOpenNotification() ? "已开" : "未开")}，群聊 {(GameUtil.JoinGroup("", "", "") ? "有" : "无")}");
        // Shared by the steps below: the title is noted before the notification changes it and
        // compared after the notifications are cleaned.
        var title = "";
        Show("离开片刻", "标题", () =>
        {
            title = Screen.Window.Title;
            // DateTime.MinValue lies in the past, so the reminder is due at once and the scene
            // need not wait for a time of day.
            LocalNotifications.Current.Add(new() { Title = "问道", Msg = "茶已凉", Time = DateTime.MinValue });
            return "看窗口的标题";
        });
        WaitUntil("the title reminds", () => Screen.Window.Title == "问道: 茶已凉");
        Show("回来", "标题", () =>
        {
            PushManager.Inst.CleanNotification();
            return "标题复原";
        });
        Check("the old title is back", () => Screen.Window.Title == title);
    }

    void Panels()
    {
        // The dialog is told whom to answer by path and method name. Nothing is expected yet, as
        // the date arrives only after the steps that fill in and confirm the panel.
        Show("日期", "", () => DatePickDialog.Current.ShowDatePickDialog(PathOf(window), nameof(Answers.Hear)));
        WaitUntil("it asks for a date", () => IsOpen(UIPanelName.PANEL_PICK_DATE));
        // February 2031 has 28 days, so the three numbers are well formed but make no date, and
        // the panel must show its fault and stay open.
        Do("give one that isn't", () => Write("2031", "2", "30"));
        Do("confirm it", () => Click(UIPanelName.PANEL_PICK_DATE, "Confirm"));
        Check("it says so", () => Panel(UIPanelName.PANEL_PICK_DATE)!.Transform.Find("Window/Fault")!.Object.ActiveSelf);
        // Set inside the step below and read by the wait after it; both closures share this one
        // variable.
        var since = 0f;
        Do("give a better one", () =>
        {
            Write("2031", "5", "9");
            since = Time.RealNow;
        });
        // A click that follows the first confirmation too soon is not counted, hence the fifth of
        // a second before the second one.
        WaitUntil("a second click counts again", () => Time.RealNow > since + .2f);
        Do("confirm that", () => Click(UIPanelName.PANEL_PICK_DATE, "Confirm"));
        // Month 5 and day 9 come back padded to two digits.
        WaitUntil("the date is there", () => answer.Text == "2031-05-09");
        WaitUntil("its paper has gone", () => !Panel(UIPanelName.PANEL_PICK_DATE)!.Object.ActiveSelf);

        Show("图片", "", () =>
        {
            // The folder is filled and set before the cutter starts, because its panel shows what
            // it finds there.
            PictureFolder.Path = MakePictures();
            var pictures = PluginPicCut.getInstance(PathOf(window), App.CacheFolder);
            pictures.IsFace = true;
            pictures.startPicCut(256);
        });
        // Looks the cutter up anew on each call, as the panel does not exist yet when the steps
        // are listed.
        PictureCutter Cutter() => Panel(UIPanelName.PANEL_PICK_PICTURE)!.Object.GetInChildren<PictureCutter>()!;
        // The null test comes first because Cutter would throw while there is no panel. Three
        // files lie in the folder, but only the two real pictures get a thumbnail.
        WaitForOutside("it shows the newest", () => Panel(UIPanelName.PANEL_PICK_PICTURE) != null && Cutter().Thumbs.ChildCount == 2);
        // The broken file has no thumbnail to click, so it is handed to the cutter directly.
        Do("choose a file that is no picture", () => Cutter().Choose(Path.Combine(PictureFolder.Path, "broken.jpg")));
        WaitForOutside("it says so", () => Cutter().Fault.ActiveSelf);
        Do("choose the first picture", () => Hand.Click(Cutter().Thumbs.Child(0)));
        // The fault shown for the broken file has to vanish as well once a good picture is loaded.
        WaitForOutside("it is there", () => Cutter().HasPicture && !Cutter().Fault.ActiveSelf);
        Do("turn the wheel", () => Hand.Wheel(Cutter(), 4));
        Do("drag it", () => Hand.Drag(Cutter(), new(60, 20)));
        Do("take it", () => Click(UIPanelName.PANEL_PICK_PICTURE, "Confirm"));
        WaitForOutside("the cut picture is written", () => answer.Text.EndsWith("picked.jpg", StringComparison.Ordinal));
        WaitUntil("this paper has gone, too", () => !Panel(UIPanelName.PANEL_PICK_PICTURE)!.Object.ActiveSelf);
        // Only the bounds are decoded: a source of 1200 by 800 has to come out at the 256 by 256
        // asked for in startPicCut.
        Check("it is a small square", () => SKBitmap.DecodeBounds(answer.Text) is { Width: 256, Height: 256 });

        // Both keys must mean staying: neither Escape nor a hasty Enter may set App.IsQuitting.
        foreach (var key in (Key[])[Key.Escape, Key.Enter])
        {
            Show("离开游戏", "", SDKUtil.Inst.GameQuit);
            WaitUntil("it asks first", () => IsOpen(UIPanelName.PANEL_QUIT));
            Do("stay", () => Hand.Tap(key));
            WaitUntil("the game goes on", () => !Panel(UIPanelName.PANEL_QUIT)!.Object.ActiveSelf && !App.IsQuitting);
        }
    }

    void Notch()
    {
        var notch = UGUIRoot.Inst.UIBangCtr;
        Show("刘海开关", "刘海", () =>
        {
            notch.flag = !notch.flag;
            // state follows flag, and both are set before the two calls that apply them.
            notch.state = notch.flag ? NotchController.State.Show : NotchController.State.Hide;
            notch.SetTestState();
            notch.SetBangState();
            return notch.flag ? "刘海已开" : "刘海已关";
        });
        Show("刘海换边", "刘海在", () =>
        {
            notch.dir = notch.dir == NotchController.Dir.Left ? NotchController.Dir.Right : NotchController.Dir.Left;
            notch.SetBangDir();
            return "刘海在" + (notch.dir == NotchController.Dir.Left ? "左" : "右");
        });
        Show("刘海机型", "刘海宽", () =>
        {
            var models = notch.GetNotchConfig();
            // Steps to the next model and wraps round at the end: with three models, index 2 leads
            // to (2 + 1) % 3 = 0. A mode missing from the list gives -1 and so leads to the first.
            notch.notchMode = models[(models.IndexOf(notch.notchMode) + 1) % models.Count];
            notch.SetNotchSize();
            return string.Create(CultureInfo.InvariantCulture, $"刘海宽 {UIAdapterUtil.adapterLeftSize.X}");
        });
        // The width depends on the switch, side and model left by the three buttons above, each
        // pressed once, so another press in between may change the expected 90.
        Check("the layout makes room for it", static () => UIAdapterUtil.adapterLeftSize.X == 90);
    }

    /// <summary>
    /// The braces matter: they make the lambda return nothing and so choose the Action overload. As
    /// a bare expression it would also fit Func&lt;string&gt;, and this method would call itself
    /// without end.
    /// </summary>
    void Show(string name, string expected, Func<string> act) => Show(name, expected, () => { answer.Text = act(); });

    /// <summary>
    /// An empty expected text adds no wait; the caller then adds steps of its own to see the
    /// outcome.
    /// </summary>
    void Show(string name, string expected, Action act)
    {
        // Buttons fill rows of five, 270 apart across and 120 down: number 7, counted from 0,
        // lands at x = 60 + 2 * 270 = 600 and y = -150 - 120 = -270. The buttons made here take
        // five rows; a sixth would start at -750, close to the answer label at -810.
        var button = Objects.Copy(Resources.Load<SceneObject>("UI/Control/Button")!, window.Transform);
        ((RectTransform)button.Transform).Place(System.Numerics.Vector2.UnitY, new(60 + count % 5 * 270, -150 - count / 5 * 120), new(240, 72));
        count++;
        button.Part<Label>("Text").Text = name;
        var control = button.Get<Button>()!;
        control.OnClick.Add(() => act());
        Do(name, () => Hand.Click(control));
        if (expected != "") WaitUntil($"it answers \"{expected}\"", () => answer.Text.Contains(expected, StringComparison.Ordinal));
    }

    void Listen(string name, Func<object?, string> say)
    {
        void Hear(object? param)
        {
            // The listener is not removed here and can be called when the label has been
            // destroyed, so the label is tested first.
            if (answer) answer.Text = say(param);
        }
        EventManager.AddListener(name, Hear);
    }

    /// <summary>
    /// y counts downward from the top of the window and is negated for Place; the new object takes
    /// over the window's layer.
    /// </summary>
    SceneObject Put(string name, float x, float y, float width, float height)
    {
        var made = SceneObject.Create<RectTransform>(name, window.Transform);
        made.Layer = window.Layer;
        ((RectTransform)made.Transform).Place(System.Numerics.Vector2.UnitY, new(x, -y), new(width, height));
        return made;
    }

    void Click(string panel, string button) => Hand.Click(UI.GetButtonElement(Panel(panel)!.Transform)[button]);

    /// <summary>
    /// Values are paired with Year, Month and Day in that order. Zip stops at the shorter side, so
    /// a missing value leaves its field as it was and a fourth is ignored.
    /// </summary>
    static void Write(params string[] date)
    {
        foreach (var (text, name) in date.Zip(new[] { "Year", "Month", "Day" }))
            Panel(UIPanelName.PANEL_PICK_DATE)!.Transform.Find("Window/" + name)!.Object.Get<InputField>()!.Text = text;
    }

    /// <summary>
    /// Climbs to the root and joins the names on the way back, so C under B under A gives A/B/C;
    /// the root gives just its name.
    /// </summary>
    static string PathOf(SceneObject o) => o.Transform.Parent == null ? o.Name : $"{PathOf(o.Transform.Parent.Object)}/{o.Name}";

    /// <summary>
    /// Makes two readable pictures and one file that is none, and returns their folder. An existing
    /// folder is kept and the files are overwritten, so the scene can run repeatedly.
    /// </summary>
    static string MakePictures()
    {
        var folder = Directory.CreateDirectory(Path.Combine(App.CacheFolder, "gallery", "pictures")).FullName;
        foreach (var (name, color) in new Dictionary<string, SKColor> { ["dawn"] = new(0xDB, 0x3A, 0x22), ["river"] = new(0x1F, 0xA2, 0x87) })
        {
            using SKBitmap bitmap = new(1200, 800);
            using SKCanvas canvas = new(bitmap);
            using SKPaint paint = new() { Color = color, IsAntialias = true };
            canvas.Clear(new SKColor(0xE6, 0xDD, 0xC9));
            // The circle spans 560 of the 800 pixels of height around the centre, which keeps it
            // visible in a square cut.
            canvas.DrawCircle(600, 400, 280, paint);
            File.WriteAllBytes(Path.Combine(folder, name + ".jpg"), bitmap.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray());
        }
        // Has the ending of a picture but plain text inside, so only decoding can reveal it.
        File.WriteAllText(Path.Combine(folder, "broken.jpg"), "no picture");
        return folder;
    }
}
