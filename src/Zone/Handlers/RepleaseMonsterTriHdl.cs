namespace ZoneServerLib;

/// <summary>Another monster takes the owner's place, with the hit points that are left.</summary>
public sealed class RepleaseMonsterTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ManualGenTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (CurMap is not { } map || Owner is not Monster owner || Generator is not { } generator || !FirstThisFps())
            return;
        owner.OnChanged();
        map.CreateMonster(generator.Model.MonsterId, owner.Position.Clone(), generator, Math.Max(owner.GetHp(), 1));
    }
}
