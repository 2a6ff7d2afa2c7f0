/*
 * Notes who died and counts players and heroes apart.
 */
namespace ZoneServerLib;

public sealed class OnDeadTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not FieldObject dead) return;
        Record(TriggerParamKey.Dead, dead);
        // Robots count as players, and the else keeps one death from raising both counts.
        if (dead.IsPlayer || dead.IsRobot) CountUp(TriggerParamKey.PlayerDeadCount);
        else if (dead.IsHero) CountUp(TriggerParamKey.HeroDeadCount);
    }
}
