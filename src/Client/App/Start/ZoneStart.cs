using HotFix;

/// <summary>Leads straight into one map, past splash, login and server.</summary>
public static class ZoneStart
{
    /// <summary>Where somebody is who has seen a kept battle.</summary>
    const int Town = 1001;

    /// <param name="task">The step of the story; 0: it is told.</param>
    /// <returns>False when there is no such zone.</returns>
    public static bool Begin(int zone, int task = 0) => Begin(zone, gate =>
    {
        gate.Greet(task);
        gate.Enter(zone);
    });

    /// <summary>Plays a kept battle.</summary>
    public static void Replay(string file) => Begin(Town, _ =>
    {
        // So that it can be played again: no server knows it by a name.
        CFG.VideoSelectionMode = true;
        VideoManager.Inst.ReadVideoFile(file);
    });

    static bool Begin(int zone, Action<GateStandIn> enter)
    {
        Objects.KeepOverScenes(new SceneObject("Managers", new SceneObject("GameManager").Transform));
        AssetsUtil.Init();
        LocalizationUtil.InitLocalization();
        Launcher.InitAudioMiddleware();
        ResManager.Inst.InitResData();
        if (DataListManager.Inst.GetData("Zone", zone) == null) return false;
        void Enter(Scene title)
        {
            Scenes.Entered -= Enter;
            enter(new(zone));
        }
        Scenes.Entered += Enter;
        Scenes.Load(SceneType.SCENE_TITLE);
        return true;
    }
}
