/*
 * Shows the player again, lets Flight time the landing, and leaves by asking for idle.
 */
namespace BattleClientLib;

/// <summary>The player lands after a flight.</summary>
public class FSMFall(Actor owner) : Flight(owner, FsmStateType.FALL, "fall", "Eff_Mesh_Return_xunhuan")
{
    public override void Start(FsmStateType previous)
    {
        SoundManager.Inst.PlayCue("UI_RW_fall");
        owner.Object.SetActive(true);
        base.Start(previous);
    }

    protected override void OnFlown()
    {
        // Read before it is cleared below: a landing in the main city requests no path.
        if (!PLAYER.IsMainCity) NET.GAME_REQ.RequestTaskPathFindStart();
        owner.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
        PLAYER.IsMainCity = false;
    }
}
