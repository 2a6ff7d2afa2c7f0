using HotFix;
using Message.Gate.Protocol.GateC;

/// <summary>Leads straight into one map, past splash, login and server.</summary>
public static class ZoneStart
{
    /// <returns>False when there is no such zone.</returns>
    public static bool Begin(int zone)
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
            LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = zone });
        }
        Scenes.Entered += Enter;
        Scenes.Load(SceneType.SCENE_TITLE);
        return true;
    }
}
