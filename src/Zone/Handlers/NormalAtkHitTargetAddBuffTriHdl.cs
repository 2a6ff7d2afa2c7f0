/*
 * Gives a buff to each target of a normal attack, with the owner as caster.
 */
namespace ZoneServerLib;

public sealed class NormalAtkHitTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init normal atk hit target add buff tri hdl failed, invalid handler param {0}");

    public override void Handle()
    {
        // GetLevel runs before the frame is taken, so an attack whose skill is not found leaves it
        // free. A growth of 3 gives level 3; a growth of 1 gives the skill's level.
        if (GetParam<SkillHitMsg>(TriggerParamKey.NormalAtkHit) is not { TargetList.Count: > 0 } hit
            || Owner is not { } owner
            || GetLevel(owner, hit) is not { } level || !FirstThisFps())
            return;
        foreach (var target in hit.TargetList)
            target.AddBuff(owner, buffId, level, 1);
    }

    // A trigger that does not grow takes the level of the attack.
    int? GetLevel(FieldObject owner, SkillHitMsg hit) =>
        LevelGrowth > 1 ? LevelGrowth : owner.SkillManager?.GetSkill(hit.Model.Id)?.Level;
}
