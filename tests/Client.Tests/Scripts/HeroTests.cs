using CustomEventSystem;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using Platform.Text;

namespace Client.Tests.Scripts;

/// <summary>The book of heroes and the cards before a real home server.</summary>
public sealed class HeroTests : IDisposable
{
    readonly HeadlessGame game = new(prepare: MakeRoots);
    readonly List<string> log = [];
    readonly Action<LogLevel, string> sink = EngineLog.Sink;

    public HeroTests()
    {
        EngineLog.Sink = (level, text) => { if (level == LogLevel.Error) log.Add(text); };
        Engine.AnimDic.Init();
        _ = LuaManager.Inst;
        game.ToTown();
    }

    public void Dispose()
    {
        EngineLog.Sink = sink;
        game.Dispose();
    }

    [Fact]
    public void Cards_bring_a_hero_and_then_a_ring_which_is_absorbed()
    {
        Ui.Desk.Show("Panel_Cards");
        Draw();
        Assert.Equal("裴惊鸿", Text("Panel_Cards", "Result/Scroll/Name"));
        Assert.Equal(true, Run("return require 'Game.Me'.heroes[1002] ~= nil and not require 'UI.Heroes.Cards'.IsFree()"));
        Press("Panel_Cards", "Confirm");
        Draw();
        var hero = Convert.ToInt32(Run("local _, ring = next(require 'Game.Me'.rings) return ring.EquipedHeroId"));
        Assert.Equal("200", Text("Panel_Cards", "Jade/Number"));
        Ui.Desk.Close("Panel_Cards");

        EventManager.Dispatch(EventConst.OPEN_UI, new UIParams("Panel_Collection", hero));
        Frame(0.1f);
        Press("Panel_Collection", "Confirm");
        Until(() => Convert.ToInt32(Run($"return #require 'UI.Heroes.Rings'.WornBy({hero})")) == 1);
        Until(() => Text("Panel_Collection", "Window/Ring").StartsWith("学会"));
        Press("Panel_Collection", "Walk");
        Until(() => Convert.ToInt32(Run("return require 'Game.Me'.info.HeroId")) == hero);
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    static void MakeRoots()
    {
        Screen.Window = new NullWindow();
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
    }

    void Draw()
    {
        Press("Panel_Cards", "Confirm");
        Until(() => Ui.Desk.Panel("Panel_Cards").Transform.Find("Result")!.Object.ActiveSelf);
    }

    void Until(Func<bool> condition) => game.Until(() =>
    {
        Frame(0.1f);
        return condition();
    });

    static void Frame(float seconds) => FrameLoop.Step(seconds);
    static string Text(string panel, string path) => Ui.Desk.Panel(panel).Transform.Find(path)!.Object.Get<Label>()!.Text;
    static object? Run(string text) => LuaManager.GetMainState()!.DoText(text, "test") is [var first, ..] ? first : null;

    static void Press(string panel, string button) => UIEventListener.Get(UI.GetButtonElement(Ui.Desk.Panel(panel).Transform)[button].Object).onClick!(null!);
}
