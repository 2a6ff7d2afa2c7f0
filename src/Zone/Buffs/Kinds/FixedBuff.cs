/*
 * Halts a moving owner in Start and then broadcasts the stop; one that stands still needs neither.
 */
namespace ZoneServerLib;

/// <summary>The owner cannot move.</summary>
public sealed class FixedBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        if (!owner.IsMoving) return;
        owner.MoveHandler.MoveStop();
        owner.BroadCastStop();
    }
}
