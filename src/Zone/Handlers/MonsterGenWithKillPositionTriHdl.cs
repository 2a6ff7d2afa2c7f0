/*
 * Has the generator place its model's count of monsters at the position of the dead.
 */
namespace ZoneServerLib;

/// <summary>Monsters rise where an enemy was killed.</summary>
public sealed class MonsterGenWithKillPositionTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ManualGenTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        // The dead must still be found on the map by id; otherwise nothing rises and the frame
        // stays free.
        if (GetParam<KillEnemyTriMsg>(TriggerParamKey.KillEnemy) is { } kill
            && CurMap?.GetFieldObject(kill.DeadInstanceId) is { } dead && Generator is { } generator && FirstThisFps())
            generator.GenerateMonstersWithPosition(generator.Model.GenCount, dead.Position.Clone());
    }
}
