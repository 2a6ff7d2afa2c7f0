/*
 * Changes the owner's hit points by an amount that is scaled once, at construction, and so stays
 * the same for every firing.
 */
namespace ZoneServerLib;

public sealed class AddHpTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ChangeHpTriHdl(trigger, type, param)
{
    readonly int hp = ReadScaledInt(trigger, type, param, "in add hp tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var change = ChangeHp(owner, hp);
        owner.BroadCastHp();
        // The count takes what ChangeHp returned, the display the configured amount.
        CountCure(owner, change);
        ShowCure(owner, hp);
    }
}
