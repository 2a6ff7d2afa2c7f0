/*
 * Opens one panel per test case in each of six window sizes and, while it stays open, moves the
 * window through all six again. After each change it lets frames run, then Look measures the words
 * of the panel's texts against their own rectangle, the space around them and the texts measured
 * before. The constructor sets up the window, scene roots, fonts and managers that the panels
 * need. Findings, together with faults from the log, gather in one list that is asserted only at
 * the end, so a failure shows several places at once.
 */
using System.IO;
using System.Linq;
using CustomEventSystem;

namespace Client.Tests.Ui;

/// <summary>Opens every panel of the game in windows of all kinds and looks for words that are cut or covered.</summary>
public sealed class WindowTests : IDisposable
{
    // Units that a line may stand out, for rounding.
    const float Spare = 1;
    // 12 pixels in the smallest window.
    const float SmallestFont = 24;

    static readonly (int Width, int Height)[] windows = [(1920, 1080), (2340, 1080), (1024, 768), (960, 540), (720, 1000), (960, 1040)];

    /// <summary>What panels are opened with that show nothing without.</summary>
    static readonly Dictionary<string, object> parameters = new()
    {
        ["Panel_ItemTips"] = new Dictionary<string, object> { ["name"] = "青玉佩", ["count"] = 3, ["about"] = "温润如水。佩在腰间，夜行不迷。" },
        ["Panel_SkillTip"] = new Dictionary<string, object> { ["name"] = "横扫", ["about"] = "挥刀横扫，伤及身前众敌。" },
        ["Panel_Wait"] = 30,
    };

    readonly EmptyWorld world = new();
    readonly NullWindow window = new();
    readonly List<string> faults = [];

    public WindowTests()
    {
        Screen.Window = window;
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        var fonts = Path.Combine(EmptyWorld.Content, "Fonts");
        Font.Default = new("game", Path.Combine(fonts, "Kai.ttf"), Path.Combine(fonts, "Serif.otf"));
        ResManager.Inst.InitResData();
        UI.InitScene();
        UIManager.Inst.Init();
        CameraController.Inst.UsePVECamera();
        Engine.AnimDic.Init();
    }

    /// <summary>
    /// The cases come from the template files on disk, so a new panel is tested without being named
    /// here. The bare file name serves both as the panel's name and as the key into parameters.
    /// </summary>
    public static IEnumerable<object[]> Panels =>
        Directory.GetFiles(Path.Combine(EmptyWorld.Content, "UI"), "Panel_*.template", SearchOption.AllDirectories).Select(static file => new object[] { Path.GetFileNameWithoutExtension(file) });

    public void Dispose() => world.Dispose();

    [Theory, MemberData(nameof(Panels))]
    public void No_word_is_cut_or_covered_in_any_window(string name)
    {
        using Logged log = new();
        foreach (var (width, height) in windows)
        {
            window.Resize(width, height, false);
            Frames.Run(0.1f);
            // Panels without an entry in parameters are opened with null.
            EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(name, parameters.GetValueOrDefault(name)));
            Frames.Run(1);
            var panel = UIManager.Inst.GetPanel(name)!;
            // AddRange runs the lazy Look at once, so it measures the layout of this very size,
            // before the next resize.
            faults.AddRange(Look(panel).Select(fault => $"{width} x {height}: {fault}"));
            // Also while it is open.
            foreach (var (other, high) in windows)
            {
                window.Resize(other, high, false);
                Frames.Run(0.1f);
                faults.AddRange(Look(panel).Select(fault => $"{width} x {height}, then {other} x {high}: {fault}"));
            }
            EventManager.Dispatch(EventConst.CLOSE_UI, name);
            Frames.Run(0.5f);
        }
        faults.AddRange(log.Faults);
        // The same fault can turn up under several sizes with different prefixes, so at most
        // twenty distinct lines are shown.
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct().Take(20)));
    }

    static IEnumerable<string> Look(IPanel panel)
    {
        var screen = (RectTransform)Canvas.Above(panel.Transform)!.Root.Transform;
        List<(TextGraphic Text, Rect Place)> seen = [];
        foreach (var text in panel.Object.AllInChildren<TextGraphic>())
        {
            // Texts without lines must be left out here, because WordsOf takes a minimum and a
            // first line, which throw on an empty list.
            if (!text.Enabled || text.Text.Length == 0 || text.Lines.Lines.Count == 0) continue;
            var label = $"{text.Object.Path} \"{text.Text}\"";
            if (text.FontSize < SmallestFont) yield return $"{label} is too small";
            Rect words = WordsOf(text), own = text.RectTransform.Rect;
            if (!Holds(own, words)) yield return $"{label} leaves its rectangle: {words} in {own}";
            var room = RoomOf(text.Transform, screen);
            var place = Seen(room, text.RectTransform, words);
            if (!Holds(room.Rect, place)) yield return $"{label} leaves {room.Name}";
            // Measured again in the screen's space, since texts from different scroll contents can
            // only be compared in a common one.
            place = Seen(screen, text.RectTransform, words);
            // Only earlier texts are in the list, so a text never meets itself and each pair is
            // reported once.
            foreach (var (other, taken) in seen)
                if (Overlap(place, taken)) yield return $"{label} covers {other.Object.Path} \"{other.Text}\"";
            seen.Add((text, place));
        }
    }

    // Inside a scroll view its content counts as the screen.
    static RectTransform RoomOf(Transform text, RectTransform screen)
    {
        for (var t = text; t.Parent != null; t = t.Parent)
            if (t.Parent.Object.GetInParents<ScrollRectDrag>()?.content == t || t.Parent.Object.GetInParents<ScrollView>()?.Content == t) return (RectTransform)t;
        return screen;
    }

    /// <summary>
    /// Line tops count from the upper edge and fall downwards. With an upper edge at 50, tops 0 and
    /// -30 and a line height of 30, bottom is -60, so the words start at -10 and are 60 high.
    /// </summary>
    static Rect WordsOf(TextGraphic text)
    {
        var lines = text.Lines;
        var own = text.RectTransform.Rect;
        float left = lines.Lines.Min(static line => line.Left), right = lines.Lines.Max(static line => line.Left + line.Width);
        float top = lines.Lines[0].Top, bottom = lines.Lines[^1].Top - lines.LineHeight;
        return new Rect(own.X + left, own.Max.Y + bottom, right - left, top - bottom);
    }

    /// <summary>
    /// Only two opposite corners are converted, which gives the true rectangle as long as the text
    /// is not rotated against the target.
    /// </summary>
    static Rect Seen(RectTransform from, RectTransform text, Rect words)
    {
        Vector3 low = from.ToLocal(text.ToWorld(new(words.Min, 0))), high = from.ToLocal(text.ToWorld(new(words.Max, 0)));
        return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    static bool Holds(Rect room, Rect part) =>
        part.X >= room.X - Spare && part.Y >= room.Y - Spare && part.Max.X <= room.Max.X + Spare && part.Max.Y <= room.Max.Y + Spare;

    /// <summary>
    /// The shared strip must be wider than Spare on both axes: 0 to 10 and 9 to 20 do not overlap,
    /// 0 to 10 and 8 to 20 do.
    /// </summary>
    static bool Overlap(Rect a, Rect b) => a.X + Spare < b.Max.X && b.X + Spare < a.Max.X && a.Y + Spare < b.Max.Y && b.Y + Spare < a.Max.Y;
}
