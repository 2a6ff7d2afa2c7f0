/*
 * Checks how the client changes lists, scenes, maps and characters while loading, and what it
 * keeps or drops on the way. The tests work on the shared managers of an EmptyWorld, whose tables
 * the constructor reads before each test. Changes of scene are asked for through FrameworkManager
 * and take effect only as frames run, so the tests step the frames before they look.
 */
using System.Linq;
using CustomEventSystem;
using Engine;
using Message.Gate.Protocol.GateC;

namespace Client.Tests;

public sealed class LoadingTests : IDisposable
{
    readonly EmptyWorld world = new();

    public LoadingTests() => ResManager.Inst.InitResData();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("""<idspace id="Skill"><row id="1" name="x"/></idspace>""")]
    [InlineData("""<idspace id="ServerList"/>""")]
    [InlineData("<idspace id=")]
    public void A_fetched_text_that_is_no_list_of_servers_changes_nothing(string text)
    {
        using Logged log = new();
        // Row 7 stands for a list that is already there, which a refused text must leave alone.
        DataListManager.Inst.Parse("", """<idspace id="ServerList"><row id="7" name="seven"/></idspace>""");
        var skills = DataListManager.Inst.GetDataList("Skill");
        FetchedServers.Take(text);
        // A list of another kind, a list without rows and broken XML each cost exactly one line.
        Assert.Single(log.Lines);
        Assert.Same(skills, DataListManager.Inst.GetDataList("Skill"));
        Assert.NotNull(DataListManager.Inst.GetData("ServerList", 7));
        // A refusal blocks nothing: the next proper list is taken.
        FetchedServers.Take("""<idspace id="ServerList"><row id="8" name="eight"/></idspace>""");
        Assert.NotNull(DataListManager.Inst.GetData("ServerList", 8));
    }

    [Fact]
    public void A_scene_that_does_not_exist_leads_back_to_the_login_and_says_so()
    {
        List<object?> heard = [];
        EventManager.AddListener("RESTART_LOGIN", _ => heard.Add("login"));
        EventManager.AddListener("FLOATING_TIPS", heard.Add);
        FrameworkManager.Inst.ChangeScene("nowhere");
        Frames.Run(0.1f);
        // The order counts: first the way back to the login, then the tip.
        Assert.Equal(["login", "NoScene"], heard);
        Assert.False(App.IsQuitting);
        // Without a single scene even the login can't be reached. Then the client must quit with
        // an exit code other than 0 instead of trying on.
        Scenes.BuiltIn.Clear();
        FrameworkManager.Inst.ChangeScene(SceneType.SCENE_LOGIN);
        Frames.Run(0.1f);
        Assert.True(App.IsQuitting && App.ExitCode != 0);
    }

    [Fact]
    public void Whoever_leaves_the_maps_leaves_nothing_to_the_next_character()
    {
        MapManager.Inst.LoadMap(2801);
        PLAYER.InitPlayer(new MSG_GC_CHARACTER_INFO { Uid = 5 });
        VideoManager.Inst.StartLoadingVideoMap(new());
        // Character 5 leaves here in the middle of a video. The recovery below must find nothing
        // kept from before, or uid 5 would come back in place of 6.
        LoadingManager.Inst.EndLoading();
        PLAYER.InitPlayer(new MSG_GC_CHARACTER_INFO { Uid = 6 });
        VideoManager.Inst.RecoveryCurrentActorInfo();
        Assert.Equal((6, 0, false, false), (PLAYER.CurrentActorInfo.uid, MapManager.Inst.ZoneID, MapManager.Inst.IsDungeonMap(), VideoManager.Inst.IsPlayVideo()));
    }

    [Fact]
    public void A_mode_that_leads_elsewhere_as_it_begins_goes_no_further()
    {
        Leading mode = new();
        mode.OnBeginScene();
        mode.OnProcess(1);
        // The second step of Begin ends the mode, so neither "more" nor the "frame" of OnProcess
        // may follow.
        Assert.Equal(["begin", "end"], mode.Steps);
    }

    [Fact]
    public void Effects_are_warmed_one_name_a_frame_and_half_of_the_rarer_ones()
    {
        var preload = PreloadManager.Inst;
        var pool = GameObjectPoolManager.Inst.EffectPool.GetPoolNode();
        // Only names whose effect can really be loaded will do, as the pool is counted below.
        var effects = DataListManager.Inst.GetDataList("BattleEffect")!.AllData.Values.Select(row => row.Name)
            .Where(name => EffectDic.GetEffect(name) is { } effect && ResManager.Inst.ResLoad<SceneObject>("Effect/" + effect.Path) != null).Take(2).ToArray();
        Dictionary<string, int> wanted = [];
        preload.AddEffect(wanted, effects[0], 2);
        preload.AddEffect(wanted, effects[0], 1);
        preload.AddEffect(wanted, effects[1], 1);
        // An empty name isn't taken up, else two names would be left after the first call instead
        // of one.
        preload.AddEffect(wanted, "", 5);
        // The first name is wanted 2 + 1 = 3 times, and half of that, rounded up, puts 2 into the
        // pool. The second name waits for the next call, which adds its 1 and makes 3.
        preload.ProcessPreloadDict(wanted, PreloadManager.PreloadCountType.HALF);
        Assert.Equal((2, 1), (pool.ChildCount, wanted.Count));
        preload.ProcessPreloadDict(wanted, PreloadManager.PreloadCountType.ALL);
        Assert.Equal((3, 0), (pool.ChildCount, wanted.Count));
    }

    /// <summary>
    /// Writes down its steps and calls OnEndScene in the middle of its own beginning, as a mode
    /// does that leads elsewhere at once.
    /// </summary>
    sealed class Leading : IFrameWork
    {
        public readonly List<string> Steps = [];

        public override void BeginScene() => Begin(() => Steps.Add("begin"), OnEndScene, () => Steps.Add("more"));
        public override void Process(float deltaTime) => Steps.Add("frame");
        public override void EndScene() => Steps.Add("end");
    }
}
