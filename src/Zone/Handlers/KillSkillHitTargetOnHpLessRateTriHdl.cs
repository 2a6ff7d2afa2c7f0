/*
 * Looks through the targets hit by one skill type and kills the first one that is weak.
 */
namespace ZoneServerLib;

/// <summary>Kills one a frame, never a monster.</summary>
public sealed class KillSkillHitTargetOnHpLessRateTriHdl : KillOnHpLessRateTriHdl
{
    readonly int skillType;

    protected override float HpLessRate { get; }

    public KillSkillHitTargetOnHpLessRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = fields.Int();
        HpLessRate = fields.Int() * Ratio.Unit;
    }

    public override void Handle()
    {
        if (GetParam<SkillHitMsg>(TriggerParamKey.BuildSkillTypeHitKey(skillType)) is not { } hit) return;
        foreach (var target in hit.TargetList)
        {
            if (target.IsMonster || !IsWeak(target)) continue;
            // This call takes the frame for the first weak target and is false for the next, which
            // ends the loop: of three weak targets only the first dies.
            if (!FirstThisFps()) return;
            Kill(target, DamageType.Skill);
        }
    }
}
