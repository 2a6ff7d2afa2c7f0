/*
 * Builds the whole scene in the constructor: managers, cameras and UI root first, then resources,
 * settings and network, and last the arena and the Stage. Both battle screens are copied onto the
 * canvas and given that one Stage, so they read the same fight. Begin sets the camera and opens
 * the dungeon, and needs the finished constructor.
 */
namespace Today;

/// <summary>Five heroes against three waves and a boss, shown from the records that the battle sends.</summary>
sealed class Fight
{
    const int Dungeon = 9002;

    public readonly Stage Stage;
    public readonly Edges Edges;

    public Fight()
    {
        CFG.assetBundleMode = false;
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        Copy("Scene/Common/Cameras");
        var root = Copy("UI/Root");
        root.Name = "UI Root";
        Launcher.InitAudioMiddleware();
        ResManager.Inst.InitResData();
        SettingConfig.InitConfig();
        UI.InitScene();
        NET.Init();
        Engine.AnimDic.Init();
        // The middle of the walkable ground.
        Copy("Scene/Arena/Arena").Transform.Position = new(10, 0, 10);
        Stage = new SceneObject("Stage").Add<Stage>();
        var canvas = UGUIRoot.Inst.MainUIContainer;
        Edges = Objects.Copy(ResManager.Inst.ResLoad<SceneObject>("UI/Battle/Screen")!, canvas).Add<Edges>();
        Edges.Stage = Stage;
        var herald = Objects.Copy(ResManager.Inst.ResLoad<SceneObject>("UI/Battle/Herald")!, canvas).Add<Herald>();
        (herald.Stage, herald.Place) = (Stage, Edges.PlaceName);
    }

    public void Begin()
    {
        CameraController.Inst.UsePVPCamera();
        Stage.Open(Dungeon, 7);
    }

    /// <summary>
    /// A path that loads nothing is passed on as null, because the exclamation mark only quiets the
    /// compiler.
    /// </summary>
    static SceneObject Copy(string path) => Objects.Copy(ResManager.Inst.ResLoad<SceneObject>(path)!);
}
