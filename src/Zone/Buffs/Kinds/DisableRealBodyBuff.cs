/*
 * Sends the real body's times to the player at the start and ends the real body with the buff.
 */
namespace ZoneServerLib;

/// <summary>The real body lasts as long as this buff.</summary>
public sealed class DisableRealBodyBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        // The message goes to the owner if it is a player, or to the player behind a hero; others
        // get none.
        if (owner.InRealBody) (owner as PlayerChar ?? (owner as Hero)?.Owner)?.Write(RealbodyTimeMsg());
    }

    public MSG_ZGC_REALBODY_TIME RealbodyTimeMsg() =>
        new() { DuringTime = s, OriginShapeTime = c, InstanceId = owner.InstanceId };

    protected override void End() => owner.DisableRealBody();
}
