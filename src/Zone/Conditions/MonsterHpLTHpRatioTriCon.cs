namespace ZoneServerLib;

/// <summary>The first monster of a generator has lost hit points down to a share: "generator:share".</summary>
/// <remarks>The damage is noted by monster, not by generator: it holds only where both have the same id.</remarks>
public sealed class MonsterHpLTHpRatioTriCon : BaseTriCon
{
    readonly int monsterId;
    readonly int ratio;

    // Fixed by the first monster found.
    long hpValue;

    public MonsterHpLTHpRatioTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        monsterId = fields.Int();
        ratio = fields.Int();
        fields.Finish("create MonsterDamageToTalGTHpRatioTriCon failed: invalid param {0}");
    }

    public override bool Check()
    {
        if (!trigger.TryGetParam(TriggerParamKey.MonsterTotalDamage, out var damages) || FindMonster() is not { } monster)
            return false;
        if (hpValue == 0) hpValue = Ratio.Of(monster.GetMaxHp(), ratio);
        return damages is Dictionary<int, long> sums && sums.ContainsKey(monsterId) && monster.GetHp() <= hpValue;
    }

    Monster? FindMonster()
    {
        if (CurMap != null)
            foreach (var monster in CurMap.MonsterList.Values)
                if (monster.Generator.Id == monsterId) return monster;
        return null;
    }
}
