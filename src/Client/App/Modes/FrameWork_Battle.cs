/*
 * Runs the scene of a battle: BeginScene prepares map, edge effects and scripts, ProcessInput
 * turns taps on actors into events or a target, and EndScene closes the UI and the local server
 * before it leaves the battle. ProcessInput also watches the edge of the walkable ground, for
 * which ShowMapRange starts one of two chains of effects: appearing and then staying, or fading.
 */
using Battle;
using CustomEventSystem;

/// <summary>A dungeon, played online or on this machine.</summary>
public class FrameWork_Battle : MapMode
{
    const string Edge = "Effect/Eff_Prefab/common/Eff_Fanwei_Quan_01";
    // Seconds between two looks, and until one effect takes the other's place.
    const float Pause = 0.5f;

    // The edge of the ground: it appears, stays, and fades.
    SceneObject? mapLimitEffStart;
    SceneObject? mapLimitEffLoop;
    SceneObject? mapLimitEffEnd;
    float checkRangeStartTime;

    public override string ID => SceneType.SCENE_BATTLE;

    public override void BeginScene() => Begin(
        static () => QualityManager.SwitchToDefaultFps(),
        static () => MapManager.Inst.OnEnterZone(),
        InitMapRangeEffect,
        static () => CallScripts("BeginBattle"),
        static () => NET.GAME_REQ.ResetPoint());

    public override void EndScene()
    {
        Guard.Each(
            static () => UI.OnEndScene(false),
            static () => LocalServer.Inst.SetLocalServerStart(false));
        LeaveBattle();
    }

    protected override void ProcessInput()
    {
        var tapped = TakeTapped();
        if (tapped is NPCActor)
        {
            EventManager.Dispatch(EventConst.CLICK_NPC, tapped.GetId());
            // A listener of CLICK_NPC may have ended this mode, so IsOver is asked after the
            // event, and again before the edge check.
            if (!IsOver) PLAYER.CurrentActor.OrNull()?.SetForward(tapped);
        }
        else if (tapped is GoodsActor) EventManager.Dispatch(EventConst.CLICK_GOODS, tapped.GetId());
        else if (tapped is MonsterActor) PLAYER.CurrentActor.OrNull()?.SetTarget(tapped, true);
        if (!IsOver) CheckEdge();
    }

    void InitMapRangeEffect()
    {
        mapLimitEffStart = MakeHidden(Edge + "_chuxian");
        mapLimitEffLoop = MakeHidden(Edge);
        mapLimitEffEnd = MakeHidden(Edge + "_xiaoshi");
        foreach (var effect in (ReadOnlySpan<SceneObject?>)[mapLimitEffLoop, mapLimitEffEnd])
            if (effect != null) effect.Transform.Position = default;
    }

    void CheckEdge()
    {
        if (mapLimitEffLoop == null || !PLAYER.IsUsingJoystick || Time.Now - checkRangeStartTime <= Pause) return;
        var actor = PLAYER.CurrentActor;
        if (actor == null) return;
        checkRangeStartTime = Time.Now;
        // Two steps on, seen from the middle of the world.
        var place = actor.Transform.Position;
        // Two units outward: (30, 0, 40) has length 50 and becomes (31.2, 0, 41.6). At the origin
        // there is no direction, and Normalize would give NaN.
        if (place != default) place += 2 * Vector3.Normalize(place);
        ShowMapRange(!MapManager.Inst.IsWalkable(place));
    }

    void ShowMapRange(bool isShow)
    {
        if (isShow)
        {
            // CheckEdge calls this again and again while the actor stays at the edge, so a chain
            // that is already to be seen must not start over.
            if (!IsShown(mapLimitEffStart) && !IsShown(mapLimitEffLoop)) Follow(mapLimitEffStart, mapLimitEffLoop);
        }
        else if (IsShown(mapLimitEffLoop) && !IsShown(mapLimitEffEnd))
        {
            Show(mapLimitEffLoop, false);
            Follow(mapLimitEffEnd, null);
        }
    }

    static void Follow(SceneObject? first, SceneObject? then)
    {
        // If the first effect couldn't be made, the second is shown at once, without the pause.
        if (first == null)
        {
            Show(then, true);
            return;
        }
        first.SetActive(true);
        // Scaling to 1 in no time serves as a timer: after half a second the callback hides the
        // first effect and shows the second, if there is one.
        first.Transform.ScaleTo(1, 0).After(Pause).OnComplete(() =>
        {
            first.SetActive(false);
            Show(then, true);
        });
    }

    static SceneObject? MakeHidden(string path)
    {
        var made = Make(path);
        Show(made, false);
        return made;
    }

    static bool IsShown(SceneObject? effect) => effect != null && effect.ActiveSelf;

    static void Show(SceneObject? effect, bool on)
    {
        if (effect != null) effect.SetActive(on);
    }
}
