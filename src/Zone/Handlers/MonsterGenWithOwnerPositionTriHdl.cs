/*
 * Has the generator place its model's count of monsters at a clone of the owner's position at that
 * moment.
 */
namespace ZoneServerLib;

public sealed class MonsterGenWithOwnerPositionTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ManualGenTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner is { } owner && Generator is { } generator && FirstThisFps())
            generator.GenerateMonstersWithPosition(generator.Model.GenCount, owner.Position.Clone());
    }
}
