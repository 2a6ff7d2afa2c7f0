namespace BattleClientLib;

/// <summary>The player takes off for a flight. The next step follows the server's answer.</summary>
public class FSMRise(Actor owner) : Flight(owner, FsmStateType.RISE, "trans", "Eff_Mesh_Return_xunhuan_xialuo")
{
    const int CameraModeOfFlight = 5;

    public override void Start(FsmStateType previous)
    {
        UI.ChangeMainUIPos(isShow: true, isBattle: false);
        if (player != null) player.SetNormalRoleLight();
        // A lit map would turn black first.
        if (SceneLightController.Inst.IsDark) SceneLightController.Inst.SceneToLight();
        CameraController.Inst.ZoneCamera.OrNull()?.SetCameraMode(CameraModeOfFlight);
        SoundManager.Inst.PlayCue("UI_RW_transfer");
        base.Start(previous);
    }

    /// <summary>A key that is still held, or the end of a way, would leave the player on the ground, waiting for a landing.</summary>
    public override bool GivesWay(FsmStateType nextType) => !PLAYER.isAloft || nextType == FsmStateType.FALL;

    protected override void OnFlown()
    {
        if (PLAYER.IsShovelFly) NET.GAME_REQ.RequestTreasureFlyDown();
        else NET.GAME_REQ.RequestTaskRiseDone();
    }
}
