/*
 * Readies settings, characters and animations, loads the map Zone and frees the battle camera, so
 * that skills can be tried at once. UsePVPCamera looks up an object that OnUpdate then hides
 * whenever it is active.
 */
namespace SkillEditor;

/// <summary>Opens the scene for trying skills, on a map of its own.</summary>
public class TivarSkillStart : TestStart<TivarSkillStart>
{
    const int Zone = 100216;

    public SetTimeScaleDelay? timeDelay;
    /// <summary>Kept hidden as long as the scene runs.</summary>
    public SceneObject? obj;

    public void AddDelay(float delay, float timeScale, float duration, Action? actionDone)
    {
        // Without timeDelay nothing is slowed, and actionDone is not called from here either.
        if (timeDelay != null) timeDelay.Begin(delay, timeScale, duration, actionDone);
    }

    public void UsePVPCamera()
    {
        obj = Objects.Find("Self--1");
        App.TargetFrameRate = 60;
        if (myCC != null) myCC.UsePVPCamera();
    }

    protected override void OnStart()
    {
        if (myCC != null) myCC.UsePVECamera();
        CharacterManager.Inst.SetWork(true);
        SettingConfig.InitConfig();
        Engine.AnimDic.Init();
        MapManager.Inst.LoadMap(Zone);
        if (myCC != null) myCC.BattleCamera.EditorSetCameraType(BattleCameraType.FREE_CAMERA);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (obj != null && obj.ActiveSelf) obj.SetActive(false);
    }
}
