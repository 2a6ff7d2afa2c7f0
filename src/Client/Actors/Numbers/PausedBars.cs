using Battle;

/// <summary>A pause takes no life bar away: whoever looks round then wants to know who is hurt.</summary>
public sealed class PausedBars : Script
{
    LifeBar bar = null!;

    protected override void OnCreate() => bar = Object.Get<LifeBar>()!;

    protected override void OnLateUpdate()
    {
        if (PlayerAutoAttack.Inst.IsStopClientDungeon) bar.StayShown();
    }
}
