using Battle;

/// <summary>A kept battle, played again.</summary>
public class FrameWork_BattleVideo : MapMode
{
    public override string ID => SceneType.SCENE_BATTLE_VIDEO;

    public override void BeginScene() => Begin(
        static () => QualityManager.SwitchToDefaultFps(),
        static () => MapManager.Inst.OnEnterZone(),
        static () => CallScripts("BeginBattle"),
        static () => NET.GAME_REQ.ResetPoint(),
        static () => PLAYER.SetJoyStickEnable(false));

    public override void EndScene()
    {
        Guard.Each(
            static () => UI.OnEndScene(false),
            static () => LocalServer.Inst.SetLocalServerStart(false),
            StopVideo);
        LeaveBattle();
    }

    protected override void ProcessInput() { }

    static void StopVideo()
    {
        // Whoever plays it again enters the same map, where the file that is open already goes on.
        var isNext = !FrameworkManager.Inst.IsLeavingMaps && MapManager.Inst.IsPlayVideoMap() && VideoManager.Inst.IsWaitingForMap();
        if (!isNext) VideoManager.Inst.StopVideo();
    }
}
