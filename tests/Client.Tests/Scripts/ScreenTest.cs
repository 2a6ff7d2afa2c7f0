/*
 * Sets up a headless game with the real screens and a home server, and gives derived tests the
 * means to run scripts, press buttons, tap keys and read labels. The constructor hooks the log,
 * starts Lua and then goes to town. Time moves when a helper steps a frame, so tests decide how
 * much of it passes.
 */
using System.Runtime.CompilerServices;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Client.Tests.Scripts;

/// <summary>The game's screens before a real home server, with a newcomer in town.</summary>
public abstract class ScreenTest : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so the window and the UI roots exist
    /// before Lua starts.
    /// </summary>
    private protected readonly HeadlessGame game = new(prepare: MakeRoots);
    protected readonly List<string> log = [];
    /// <summary>
    /// The sink is static: the old one is kept, still called for each line, and put back in
    /// Dispose.
    /// </summary>
    readonly Action<LogLevel, string> sink = EngineLog.Sink;

    protected ScreenTest()
    {
        EngineLog.Sink = (level, text) =>
        {
            if (level == LogLevel.Error) log.Add(text);
            sink(level, text);
        };
        Engine.AnimDic.Init();
        _ = LuaManager.Inst;
        game.ToTown();
    }

    public void Dispose()
    {
        EngineLog.Sink = sink;
        game.Dispose();
    }

    static void MakeRoots()
    {
        Screen.Window = new NullWindow();
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
    }

    protected void Until(Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string wish = "") => game.Until(() =>
    {
        // The server works in real time: with longer frames the game would have no patience with it.
        Frame(0.001f);
        return holds();
    }, wish);

    protected static void Frame(float seconds) => FrameLoop.Step(seconds);
    protected static string Text(string panel, string path) => Ui.Desk.Panel(panel).Transform.Find(path)!.Object.Get<Label>()!.Text;
    /// <summary>
    /// Gives the script's first result and drops the others; a script that returns nothing gives
    /// null.
    /// </summary>
    protected static object? Run(string text) => LuaManager.GetMainState()!.DoText(text, "test") is [var first, ..] ? first : null;

    /// <summary>Looks first.</summary>
    protected static void Press(string panel, string button)
    {
        Frame(1.1f);
        // Nobody has seen what stands behind the first picture.
        Frame(0.02f);
        Touch(panel, button);
    }

    protected static void Tap(Key key)
    {
        var window = (NullWindow)Screen.Window;
        // Pressed in one frame and released in the next, so that a following tap counts as new.
        foreach (var isDown in (ReadOnlySpan<bool>)[true, false])
        {
            window.Next = input => input.Set(key, isDown);
            Frame(0.05f);
        }
    }

    /// <summary>
    /// Clicks at once without a frame before or after, for tests that need the exact moment.
    /// </summary>
    protected static void Touch(string panel, string button) => UIEventListener.Get(UI.GetButtonElement(Ui.Desk.Panel(panel).Transform)[button].Object).onClick!(null!);
}
