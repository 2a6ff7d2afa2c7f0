/*
 * Opens stages, acts on them at random, ends them at some moment, and checks that nothing is left
 * over. The constructor listens to every event, so heard shows any that comes too late. A first
 * round of acts creates whatever is made only once; then Left is taken as the measure, and later
 * rounds are held against it. Each round opens a panel, acts, perhaps closes and reopens it, and
 * ends it through End.
 */
using System.Linq;
using System.Reflection;
using CustomEventSystem;
using Engine;
using Platform.Files;

namespace Client.Tests;

/// <summary>Stages in panels that end at any moment: closed, destroyed, or with their whole scene.</summary>
public sealed class ClosingTests : IDisposable
{
    const int Moments = 500;
    const float Frame = 0.05f;

    // The template below "UI/Stage", and something that a screen or a player may do with it, again and again.
    static readonly (string Template, Action<SceneObject, Random> Act)[] stages =
    [
        ("Hero", StageActs.Hero),
        ("Card", StageActs.Card),
        ("Arena", StageActs.Arena),
    ];

    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    int heard;

    public ClosingTests()
    {
        // End loads another scene, which would otherwise take the managers along with the panel.
        Objects.KeepOverScenes(world.Managers);
        folder.Write("Elsewhere.scene", "");
        ResManager.Inst.InitResData();
        SettingConfig.InitConfig();
        AnimDic.Init();
        _ = GameObjectPoolManager.Inst;
        StageActs.Answer();
        // Listens to each constant of EventConst by reflection, so new events are covered by
        // themselves. A field there that is not a constant would make this throw.
        foreach (var field in typeof(EventConst).GetFields()) EventManager.AddListener((string)field.GetRawConstantValue()!, _ => heard++);
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Nothing_stays_behind()
    {
        // A fixed seed repeats the same choices, so a failing round can be found again.
        Random chance = new(7);
        // Whatever is made once and for all.
        foreach (var stage in stages)
        {
            var panel = Open(stage.Template);
            for (var i = 0; i < 100; i++) Act(panel, stage.Act, chance);
            Objects.DestroyNow(panel);
        }
        Frames.Run(1, Frame);
        // Taken only after the warm-up and a second of rest; taken sooner, things created once
        // would look like leftovers.
        var before = Left();
        for (var i = 0; i < Moments; i++)
        {
            var stage = stages[chance.Next(stages.Length)];
            var panel = Open(stage.Template);
            Assert.Empty(Heroes(panel));
            for (var acts = chance.Next(1, 8); acts > 0; acts--) Act(panel, stage.Act, chance);
            if (chance.Next(3) == 0)
            {
                Close(panel);
                // A closed panel still exists, so the number of objects is left out; tweens,
                // effects, listeners and sounds must already be back at the measure.
                Assert.Equal(before with { Objects = 0 }, Left() with { Objects = 0 });
                panel.SetActive(true);
                Act(panel, stage.Act, chance);
            }
            // The round's number decides the kind of end. In about a third of the rounds the next
            // panel then opens without a pause, so remains of two stages may meet before the next
            // check.
            End(panel, i);
            // Sometimes the next one opens at once.
            if (chance.Next(3) == 0) continue;
            heard = 0;
            Frames.Run(0.6f, Frame);
            Assert.Equal(0, heard);
            Assert.Equal(before, Left());
        }
    }

    void Close(SceneObject panel)
    {
        panel.SetActive(false);
        heard = 0;
        Frames.Run(0.6f, Frame);
        Assert.Equal(0, heard);
    }

    /// <summary>
    /// Rounds 0, 10, 20 and so on lose the panel with its whole scene; the others destroy it alone.
    /// </summary>
    void End(SceneObject panel, int round)
    {
        if (round % 10 != 0)
        {
            Objects.Destroy(panel);
            Frames.Run(Frame, Frame);
            return;
        }
        // The folder is switched only for the loading of the empty scene, and put back before the
        // next template is asked for.
        App.ContentFolder = folder.Path;
        Scenes.Load("Elsewhere");
        Frames.Run(Frame * 3, Frame);
        App.ContentFolder = EmptyWorld.Content;
        Assert.True(panel == null);
    }

    static SceneObject Open(string template) => Objects.Copy(Resources.Load<SceneObject>("UI/Stage/" + template)!);

    static void Act(SceneObject panel, Action<SceneObject, Random> act, Random chance)
    {
        act(panel, chance);
        // Lets 0 to 11 frames pass, up to 0.55 seconds, so the next act or the end falls at
        // varying moments of an animation.
        Frames.Run(chance.Next(12) * Frame, Frame);
    }

    static IEnumerable<ActorPreview> Heroes(SceneObject panel) => panel.AllInChildren<ActorPreview>().Where(static hero => hero.GetHeroId() != 0);

    /// <summary>
    /// Counts also what is inactive, so a hidden leftover is found; effects and sounds count only
    /// while they run.
    /// </summary>
    static Remains Left()
    {
        // What is idle there comes and goes.
        var idle = GameObjectPoolManager.Inst.EffectPool.GetPoolNode().Object.AllInChildren<Transform>(true).Count;
        return new(Objects.FindComponents<Transform>(true).Count - idle, Tween.Running, Objects.FindComponents<RecycleObjectComponent>(true).Count(static effect => effect.Enabled),
            Listeners(), Objects.FindComponents<AudioSource>(true).Count(static source => source.IsPlaying));
    }

    static int Listeners()
    {
        // Reads a private field by its name: renaming it compiles, but fails here when the test
        // runs.
        var all = (Dictionary<string, CustomEventListener>)typeof(EventManager).GetField("eventListenerDict", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!;
        return all.Values.Sum(static listener => listener.OnEvent?.GetInvocationList().Length ?? 0);
    }

    /// <summary>
    /// A record, so that two counts compare by value and a single one can be masked with "with".
    /// </summary>
    sealed record Remains(int Objects, int Tweens, int Pooled, int Listeners, int Sounds);
}
