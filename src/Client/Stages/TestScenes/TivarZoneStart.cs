/*
 * Readies interface, settings, characters and animations for a zone scene and chooses the PVE
 * camera, while the base class steps the characters.
 */
namespace TivarZone;

/// <summary>Opens a zone scene directly, without login and loading.</summary>
public class TivarZoneStart : TestStart<TivarZoneStart>
{
    public SetTimeScaleDelay? scaleDelay;

    public void SetDelay(float delay, float timeScale, float duratio, Action? actionDone)
    {
        // Without scaleDelay the call has no effect, and actionDone is not called from here.
        if (scaleDelay != null) scaleDelay.Begin(delay, timeScale, duratio, actionDone);
    }

    protected override void OnStart()
    {
        UI.InitScene();
        SettingConfig.InitConfig();
        CharacterManager.Inst.SetWork(true);
        Engine.AnimDic.Init();
        if (myCC != null) myCC.UsePVECamera();
    }
}
