using Battle;

/// <summary>Bars that are seen when a battle pauses stay until it goes on: whoever looks round then wants to know who is hurt.</summary>
public sealed class PausedBars : Script
{
    LifeBar bar = null!;
    SceneObject hp = null!, shield = null!;
    bool isHpSeen, isShieldSeen;

    protected override void OnCreate() =>
        (bar, hp, shield) = (Object.Get<LifeBar>()!, Transform.Find("Node/hpNode")!.Object, Transform.Find("Node/shieldNode")!.Object);

    // The bars have counted their time.
    protected override void OnLateUpdate()
    {
        if (bar.target == null) return;
        var info = bar.target.Info;
        Keep(hp, ref isHpSeen, info.hp > 0 && info.hp < info.maxHp || info.shieldHp > 0);
        Keep(shield, ref isShieldSeen, info.shieldHp > 0);
    }

    static void Keep(SceneObject part, ref bool isSeen, bool hasNews)
    {
        if (!PlayerAutoAttack.Inst.IsStopClientDungeon) isSeen = part.ActiveSelf;
        else if (isSeen && hasNews && !part.ActiveSelf) part.SetActive(true);
    }
}
