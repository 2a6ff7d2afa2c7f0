namespace ZoneServerLib;

/// <summary>How hit points are lost and gained in a fight.</summary>
public static class HitPoints
{
    extension(FieldObject self)
    {
        /// <summary>The one way to lose or gain hit points in a fight.</summary>
        /// <param name="change">Below 0 for damage.</param>
        /// <param name="caster">None when nobody is to blame: the change is then in no statistics.</param>
        public void UpdateHp(DamageType damageType, long change, FieldObject? caster)
        {
            if (change == 0 || self.IsDead || !self.InBattle) return;
            if (change < 0) self.LoseHp(damageType, -change, caster);
            else
                self.GainHp(change, caster);
            self.CheckDead();
            self.BroadCastHp();
            if (self.IsDead) self.FsmManager?.SetNextFsmStateType(FsmStateType.DEAD);
        }

        void LoseHp(DamageType damageType, long damage, FieldObject? caster)
        {
            var hp = self.GetHp();
            if (damage >= hp && self.SurvivesDeadlyHit())
            {
                // What the news of it healed counts on top. Set, not subtracted: above 2^24 the value is rounded and would miss 1.
                var left = 1 + self.GetHp() - hp;
                self.Nature.SetNatureBaseValue(NatureType.PRO_HP, left - self.Nature.GetNatureAddedValue(NatureType.PRO_HP));
                self.Nature.AddNatureAddedValue(NatureType.PRO_TOTAL_DAMAGE, hp - 1);
            }
            else
            {
                self.Nature.AddNatureBaseValue(NatureType.PRO_HP, -damage);
                self.Nature.AddNatureAddedValue(NatureType.PRO_TOTAL_DAMAGE, damage);
            }
            self.DispatchDamageMsg(damageType, damage, caster);
            self.CurrentMap?.RecordBattleDataHurt(caster, self, BattleDataType.Hurt, damage);
        }

        bool SurvivesDeadlyHit()
        {
            if (self.InBuffState(BuffType.IgnoreAttackLockHP))
            {
                self.DispatchImmnueDeadMsg();
                return true;
            }
            if (!self.GetDeadlyHurt) return false;
            self.DispathGetDeadlyHurtMsg();
            self.GetDeadlyHurt = false;
            return true;
        }

        void GainHp(long change, FieldObject? caster)
        {
            var applied = self.CastSkillThenDeadSkillId >= 1 ? 0 : Math.Min(change, self.GetMaxHp() - self.GetHp());
            if (applied <= 0) return;
            self.DispatchAddHpMsg(change);
            self.CurrentMap?.RecordBattleDataCure(caster, self, BattleDataType.Cure, change);
            self.Nature.AddNatureBaseValue(NatureType.PRO_HP, applied);
        }

        /// <summary>Heals and shows the number, even when nothing could be healed.</summary>
        public void AddHp(FieldObject? caster, long amount)
        {
            if (amount <= 0) return;
            self.UpdateHp(DamageType.Cure, amount, caster);
            self.BroadCast(Hits.GenerateDamageMsg(self.InstanceId, DamageType.Cure, -amount));
        }

        /// <summary>Heals with all bonuses of both sides.</summary>
        public void DoCure(FieldObject caster, long cure, bool dispatchCureMsg)
        {
            if (cure <= 0) return;
            self.DispatchCastCureBuffMsg(caster);
            cure = Ratio.Raise(cure, self.GetNatureAddedValue(NatureType.PRO_CURE));
            cure = Ratio.Raise(cure, self.GetNatureValue(NatureType.PRO_BECURED_ENHANCE) + TakeCureBonus(caster))
                + self.GetNatureAddedValue(NatureType.PRP_CURE_ENHANCE_FIXED);
            if (cure <= 0) return;
            self.UpdateHp(DamageType.Cure, cure, caster);
            if (dispatchCureMsg) self.DispatchCuredMsg();
            caster.SkillManager?.AddCureBodyEnergy(cure);
            self.BroadCast(Hits.GenerateDamageMsg(self.InstanceId, DamageType.Cure, -cure));
        }

        static long TakeCureBonus(FieldObject caster)
        {
            var bonus = caster.GetNatureAddedValue(NatureType.PRO_CURE_ENHANCE);
            var once = caster.GetNatureAddedValue(NatureType.PRO_CURE_ENHANCE_ONCE);
            if (once <= 0) return bonus;
            caster.SetNatureAddedValue(NatureType.PRO_CURE_ENHANCE_ONCE, 0);
            return bonus + once;
        }
    }
}
