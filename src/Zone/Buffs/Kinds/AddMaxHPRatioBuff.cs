namespace ZoneServerLib;

/// <summary>More hit points at once, by a share of their base; the end lowers only their maximum.</summary>
public sealed class AddMaxHPRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row)
{
    protected override void Start()
    {
        var old = owner.GetMaxHp();
        owner.AddNatureRatio(NatureType.PRO_MAX_HP, (int)c, buffModel.Notify);
        var gain = owner.GetMaxHp() - old;
        owner.AddNatureAddedValue(NatureType.PRO_HP, gain, false);
        if (gain >= 0 || caster != owner)
            owner.CurrentMap?.RecordBattleDataCure(caster, owner, BattleDataType.Cure, gain);
    }

    protected override void End() => owner.AddNatureRatio(NatureType.PRO_MAX_HP, -(int)c);
}
