namespace ZoneServerLib;

/// <summary>Its owner can do nothing at all.</summary>
public sealed class DizzyBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        if (owner.IsMoving)
        {
            owner.OnMoveStop();
            owner.BroadCastStop();
        }
        owner.FsmManager?.SetNextFsmStateType(FsmStateType.IDLE, true, s);
    }

    // This one no longer counts, unless the whole battle is being cleared.
    protected override void End()
    {
        if (!owner.InBuffState(BuffType.Dizzy))
            owner.FsmManager?.SetNextFsmStateType(owner.IsHero ? FsmStateType.HERO_IDLE : FsmStateType.IDLE, true, 0.1f);
    }
}
