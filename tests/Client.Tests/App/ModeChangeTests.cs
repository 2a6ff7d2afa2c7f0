/*
 * Sends a small client to random places, often before it has arrived at the one before, and
 * compares the outcome with that of a direct trip to the last place. The constructor writes a
 * content folder with tiny scenes, and Start builds a fresh client from it for each trip. Travel
 * utters the wishes through Go, lets the client settle and describes what is there as one text.
 * Two trips are alike if their texts are equal, so whatever should be compared must be written
 * into that text.
 */
using System.Linq;
using System.Reflection;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace Client.Tests;

/// <summary>Whatever is asked for while the client is on its way elsewhere, the last wish counts.</summary>
public sealed class ModeChangeTests : IDisposable
{
    const float Frame = 1 / 60f;
    const string Roots = """
        object UI Root
          RectTransform
          UGUIRoot
          object UIRootMask
            NoDrawingRayCast
              Enabled: false
        object CameraController
          CameraController
            zoneCamera: @Town
            battleCamera: @Battle
          object OpaCamera
            OpaCameraController
          object Town
            MainCameraController
              mainCamera: @Town/Eye
            object Eye
              Camera
          object Battle
            BattleCameraController
              mainCamera: @Battle/Eye
            object Eye
              Camera
        """;

    // Where one can go, with the scene that must be there then.
    static readonly (string Mode, string Scene, int Zone)[] places =
    [
        (SceneType.SCENE_LOGIN, "Login", 0), (SceneType.SCENE_SELECT_CHARACTER, "SelectCharacter", 0),
        (SceneType.SCENE_ZONE, "town", 1), (SceneType.SCENE_BATTLE, "cave", 2), (SceneType.SCENE_BATTLE, "arena", 3), (SceneType.SCENE_BATTLE_VIDEO, "arena", 4),
    ];

    /// <summary>
    /// The arena serves two places but is one scene. The last two scenes belong to no place, and
    /// the client is given them as well.
    /// </summary>
    static readonly string[] scenes = [.. places.Select(place => place.Scene).Distinct(), "Scene_Formation", "Scene_Resonance"];

    readonly TempFolder folder = new();

    public ModeChangeTests()
    {
        folder.Write("Roots.scene", Roots);
        foreach (var scene in scenes) folder.Write($"Scene/{scene}.scene", $"object {scene}");
        foreach (var end in (string[])["", "_chuxian", "_xiaoshi"]) folder.Write($"Effect/Eff_Prefab/common/Eff_Fanwei_Quan_01{end}.template", "object Edge");
        folder.Write("XML/Client/XmlMapping.xml", """<idspace id="XmlMapping"><row id="1" name="Zone" path="XML/Client/Zone" type="xml"/></idspace>""");
        // The ids are the Zone numbers in places. MapType decides the mode: 1 leads to the zone,
        // 16 and 13 to a battle, 28 to a battle video.
        folder.Write("XML/Client/Zone.xml", """
            <idspace id="Zone">
              <row id="1" fileName="town" MapType="1"/><row id="2" fileName="cave" MapType="16"/>
              <row id="3" fileName="arena" MapType="13"/><row id="4" fileName="arena" MapType="28"/>
            </idspace>
            """);
    }

    public void Dispose()
    {
        // The static state is reset and turned away from the folder before the folder is deleted.
        ClientRun.Reset();
        App.ContentFolder = EmptyWorld.Content;
        folder.Dispose();
    }

    [Fact]
    public void The_last_wish_counts_whenever_it_comes()
    {
        // The panels are missing here, which is told each time.
        using Logged log = new();
        // One direct trip to each place gives the text that a wild trip with the same end must
        // match.
        var single = places.Select((_, place) => Travel([(place, 0)])).ToArray();
        for (var seed = 0; seed < 100; seed++)
        {
            Random random = new(seed);
            // Ten wishes, each up to 89 frames, or about a second and a half, after the one
            // before. The seed makes a failing trip repeatable and stands in both texts, so that
            // the failure names it.
            var wishes = Enumerable.Range(0, 10).Select(_ => (Place: random.Next(places.Length), Frames: random.Next(90))).ToArray();
            log.Lines.Clear();
            Assert.Equal($"seed {seed}: {single[wishes[^1].Place]}", $"seed {seed}: {Travel(wishes)}");
        }
    }

    /// <summary>Goes to all the places, each after so many frames of the way to the one before it.</summary>
    /// <returns>What is there five seconds later, and what has happened since the last wish.</returns>
    string Travel((int Place, int Frames)[] wishes)
    {
        Start();
        List<string> heard = [];
        foreach (var name in (string[])["UPDATE_LOADING_PHASE", "ON_ENTER_ZONE", "UI_ENTER_ZONE_PLAY_ANIM"])
            EventManager.AddListener(name, value => heard.Add($"{name} {value}"));
        // The event carries a UIParams or a plain name, and both are noted by name.
        EventManager.AddListener("OPEN_UI", value => heard.Add("open " + (value is UIParams request ? request.name : value)));
        foreach (var (place, frames) in wishes)
        {
            for (var i = 0; i < frames; i++) FrameLoop.Step(Frame);
            // Cleared right before each wish, so that in the end only what follows the last one is
            // left.
            heard.Clear();
            // A flight is under way, and a script has stopped the clock.
            PLAYER.SetTeamFlying(true);
            Time.Scale = 0;
            Go(place);
        }
        // Five seconds must be enough for a whole loading, including the panel's own delay. The
        // clock was set to 0 before the wish, so the text also shows whether the way has set it
        // going again.
        Frames.Run(5, Frame);
        var root = UGUIRoot.Inst;
        // Objects and listeners are sorted, as the order in which they were made may differ
        // between trips. Loaded scenes keep theirs, so a difference there does count.
        return $"""
            {string.Join(", ", heard)}
            panel {root.Object.Get<Panel>()!.IsOpen}, mask {root.mUIRootMask.Enabled}, clock {Time.Scale}, mode {Mode()}
            {string.Join(", ", Scenes.Loaded.Select(scene => scene.Name))}: {string.Join(", ", Objects.FindComponents<Transform>(true).Select(t => t.Name).Order())}
            {string.Join(", ", Listeners())}
            """;
    }

    void Start()
    {
        ClientRun.Reset();
        App.ContentFolder = folder.Path;
        CFG.assetBundleMode = false;
        Scenes.BuiltIn.Clear();
        Scenes.BuiltIn.AddRange(scenes.Select(scene => "Scene/" + scene));
        SceneObject host = new("GameManager");
        _ = new SceneObject("Managers", host.Transform);
        // The managers must outlive the changes of scene that the trip consists of.
        Objects.KeepOverScenes(host);
        ResManager.Inst.InitResData();
        // Whoever is made on the way stays, with anchors and listeners.
        _ = Battle.BattleManager.Inst;
        _ = VideoManager.Inst;
        Scenes.Load("Roots", add: true);
        // The frames let the added scene come in, because the next line already needs its
        // UGUIRoot.
        Frames.Run(3 * Frame, Frame);
        UGUIRoot.Inst.Object.Add<Panel>();
        new SceneObject("Game").Add<GameManager>();
        PLAYER.InitPlayer(new ActorInfo { uid = 5, id = 8 });
        // The first map of all brings the interface's scenes with it.
        Go(2);
        // Direct and wild trips alike therefore set out from the town, three seconds after it was
        // asked for.
        Frames.Run(3, Frame);
    }

    static void Go(int place)
    {
        // Zone 0 marks the two places without a map. They are reached by an event: index 0 is the
        // login, index 1 the selection.
        if (places[place].Zone > 0) LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = places[place].Zone, NeedAnim = true });
        else EventManager.Dispatch(place == 0 ? "RESTART_LOGIN" : "CHANGE_SELECT_CHARACTER");
    }

    static string? Mode()
    {
        var manager = FrameworkManager.Inst;
        // The modes are asked in the order of places. SCENE_BATTLE stands there twice, which does
        // no harm as the first hit ends the search, and null means that no mode fits.
        return places.Select(place => place.Mode).FirstOrDefault(mode => mode switch
        {
            SceneType.SCENE_LOGIN => manager.IsLoginFramework(),
            SceneType.SCENE_SELECT_CHARACTER => manager.IsSelectedFramework(),
            SceneType.SCENE_ZONE => manager.IsZoneFramework(),
            SceneType.SCENE_BATTLE => manager.IsBattleFramework(),
            _ => manager.IsBattleVideoFramework(),
        });
    }

    static IEnumerable<string> Listeners()
    {
        // The dictionary is private and found by its name, so renaming that field breaks this only
        // at run time.
        var all = (Dictionary<string, CustomEventListener>)typeof(EventManager).GetField("eventListenerDict", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        // An event whose listeners have all gone may keep its entry; it is left out, so that only
        // real listeners make a difference. Counting them shows one that was added twice.
        return all.Select(entry => (entry.Key, Count: entry.Value.OnEvent?.GetInvocationList().Length ?? 0)).Where(entry => entry.Count > 0).Select(entry => $"{entry.Key} {entry.Count}").Order();
    }

    /// <summary>The loading panel, as its script does it.</summary>
    sealed class Panel : Script
    {
        public bool IsOpen;

        protected override void OnCreate()
        {
            // Opening another panel leaves IsOpen as it is, and below only the closing of this one
            // clears it.
            EventManager.AddListener("OPEN_UI", value => IsOpen |= value is UIParams { name: UIPanelName.PANEL_LOADING });
            EventManager.AddListener("CLOSE_UI", value => IsOpen &= value is not UIPanelName.PANEL_LOADING);
            EventManager.AddListener("UPDATE_LOADING_PHASE", Advance);
        }

        void Advance(object? phase)
        {
            // A new phase takes back a finish that is still pending, so that an overtaken loading
            // can't end the one that replaced it.
            CancelCalls();
            if (IsOpen && phase is LoadingPhase.ResPreloaded) CallLater(Finish, 0.1f);
        }

        void Finish()
        {
            EventManager.Dispatch("PANEL_LOADING_FINISHED");
            EventManager.Dispatch("PANEL_LOADING_CLOSE");
        }
    }
}
