namespace ZoneServerLib;

public partial class FieldObject
{
    public long GetHp() => GetNatureValue(NatureType.PRO_HP);

    public long GetMaxHp() => GetNatureValue(NatureType.PRO_MAX_HP);

    /// <summary>Not a number when the maximum is 0.</summary>
    public double GetHpRate() => (double)GetHp() / GetMaxHp();

    public bool FullHp() => GetHp() >= GetMaxHp();

    /// <param name="rate">In ten-thousandths of the maximum.</param>
    public bool HpLessThanRate(int rate) => GetHp() < Ratio.Threshold(GetMaxHp(), rate);

    public bool HpGreaterThanRate(int rate) => GetHp() > Ratio.Threshold(GetMaxHp(), rate);

    public bool HpEqualOrGreaterThanRate(int rate) => GetHp() >= Ratio.Threshold(GetMaxHp(), rate);

    public virtual void FullUpHp() => SetNatureBaseValue(NatureType.PRO_HP, GetMaxHp());

    /// <summary>The one way to lose or gain hit points in a fight.</summary>
    /// <param name="change">Below 0 for damage.</param>
    /// <param name="caster">None when nobody is to blame: the change is then in no statistics.</param>
    public void UpdateHp(DamageType damageType, long change, FieldObject? caster)
    {
        if (change == 0 || isDead || !InBattle) return;
        if (change < 0) LoseHp(damageType, -change, caster);
        else
            GainHp(change, caster);
        CheckDead();
        BroadCastHp();
        if (isDead) fsmManager?.SetNextFsmStateType(FsmStateType.DEAD);
    }

    void LoseHp(DamageType damageType, long damage, FieldObject? caster)
    {
        var hp = GetHp();
        if (damage >= hp && SurvivesDeadlyHit())
        {
            // What the news of it healed counts on top. Set, not subtracted: above 2^24 the value is rounded and would miss 1.
            var left = 1 + GetHp() - hp;
            nature.SetNatureBaseValue(NatureType.PRO_HP, left - nature.GetNatureAddedValue(NatureType.PRO_HP));
            nature.AddNatureAddedValue(NatureType.PRO_TOTAL_DAMAGE, hp - 1);
        }
        else
        {
            nature.AddNatureBaseValue(NatureType.PRO_HP, -damage);
            nature.AddNatureAddedValue(NatureType.PRO_TOTAL_DAMAGE, damage);
        }
        this.DispatchDamageMsg(damageType, damage, caster);
        currentMap?.RecordBattleDataHurt(caster, this, BattleDataType.Hurt, damage);
    }

    bool SurvivesDeadlyHit()
    {
        if (InBuffState(BuffType.IgnoreAttackLockHP))
        {
            this.DispatchImmnueDeadMsg();
            return true;
        }
        if (!GetDeadlyHurt) return false;
        this.DispathGetDeadlyHurtMsg();
        GetDeadlyHurt = false;
        return true;
    }

    void GainHp(long change, FieldObject? caster)
    {
        var applied = CastSkillThenDeadSkillId >= 1 ? 0 : Math.Min(change, GetMaxHp() - GetHp());
        if (applied <= 0) return;
        this.DispatchAddHpMsg(change);
        currentMap?.RecordBattleDataCure(caster, this, BattleDataType.Cure, change);
        nature.AddNatureBaseValue(NatureType.PRO_HP, applied);
    }

    /// <summary>Heals and shows the number, even when nothing could be healed.</summary>
    public void AddHp(FieldObject? caster, long amount)
    {
        if (amount <= 0) return;
        UpdateHp(DamageType.Cure, amount, caster);
        BroadCast(Hits.GenerateDamageMsg(instanceId, DamageType.Cure, -amount));
    }

    public void BroadCastHp() => BroadCast(new MSG_ZGC_CHARACTER_HP
    {
        InstanceId = instanceId,
        MaxHp = GetMaxHp(),
        Hp = GetHp(),
        ShieldMaxHp = GetNatureValue(NatureType.PRO_SHIELD_MAX_HP),
        ShieldHp = GetNatureValue(NatureType.PRO_SHIELD_HP),
    });
}
