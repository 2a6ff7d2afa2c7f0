/// <summary>The runner of the shovel game: jumps, hits and revival.</summary>
public class SGPlayerController : Script
{
    public enum JumpState
    {
        /// <summary>On the ground.</summary>
        NONE = 0,
        JUMP_UP = 1,
        JUMP_DOWN = 2,
        JUMP_SECOND_UP = 3,
    }

    /// <summary>From the elapsed share of a jump's phase to the share of its way.</summary>
    public Curve? jumpUpCurve, jumpUpSecondCurve, jumpDownCurve;

    [NotStored] public SGDungeonController? dungeonCtrl { get; set; }
    [NotStored] public int curHp { get; private set; } = 3;

    public int GetCurHp() => curHp;
    [Unbuilt] public void OnHit() { }
    /// <summary>Ends the invulnerability after a revival in a second.</summary>
    [Unbuilt] public void OnMatchless() { }
    [Unbuilt] public void BackLife() { }
    /// <summary>While the runner is hurt, the animation waits.</summary>
    [Unbuilt] public void PlayRoleAnim(string anim, bool isLoop) { }
    [Unbuilt] public void RefreshHp() { }
}
