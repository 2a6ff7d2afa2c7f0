/*
 * Carries a hit from its raw damage to its consequences for the object that is struck. OnHit is
 * the centre: it refuses targets that are dead or out of battle, has AdjustDamage work out the
 * number, lets the shield take its part and passes the rest to UpdateHp. Only then come the
 * effects that depend on the outcome, such as vampire and rebound, then the killer's id.
 * DoSpecDamage wraps OnHit for hits by buffs and adds the messages; rebounds use it to strike the
 * caster, so OnHit can run again inside itself with the roles swapped.
 */
namespace ZoneServerLib;

/// <summary>What a hit does: adjusted step by step, caught by a shield, thrown back.</summary>
/// <remarks>Each step rounds down on its own, so neither their order nor their number may change.</remarks>
public static class Hits
{
    extension(FieldObject self)
    {
        // Runs the caster's bonuses first, then those tied to the damage type, then what the
        // target itself changes; each step works on the result of the one before.
        public long AdjustDamage(FieldObject? caster, DamageType damageType, long damage, out bool immune)
        {
            damage = self.AdjustDamageByCaster(caster, damage);
            // The flag can be dropped here: a hit cancelled by its type comes back as 0, and
            // AdjustDamageBySelf reports every damage of 0 or less as immune.
            damage = self.AdjustDamageByType(caster, damageType, damage, out _);
            return self.AdjustDamageBySelf(damage, out immune);
        }

        public long AdjustDamageByCaster(FieldObject? caster, long damage)
        {
            // A hit without a caster has no bonuses to apply and goes on unchanged.
            if (caster == null) return damage;
            if (caster.GetNatureValue(NatureType.PRO_DAM_TO_CTR) is > 0 and var control && self.BeControlled())
                damage = Ratio.Raise(damage, control);
            // Only heroes have a job that counts here. A job for which JobDamage gives null skips
            // the bonus, and so does a caster's value of 0 or less.
            if (self is Hero hero && JobDamage(hero.GetJobType()) is { } type && caster.GetNatureValue(type) is > 0 and var job)
                damage = Ratio.Raise(damage, job);
            return Ratio.Raise(damage, caster.GetNatureValue(NatureType.PRO_DAM));
        }

        static NatureType? JobDamage(JobType job) => job switch
        {
            JobType.SingleAttack => NatureType.PRO_DO_JOB_DAMAGE_SINGLEATTACK,
            JobType.Tank => NatureType.PRO_DO_JOB_DAMAGE_TANK,
            JobType.Support => NatureType.PRO_DO_JOB_DAMAGE_SUPPORT,
            JobType.Control => NatureType.PRO_DO_JOB_DAMAGE_CONTROL,
            JobType.GroupAttack => NatureType.PRO_DO_JOB_DAMAGE_GROUPATTACK,
            _ => null,
        };

        // Cancels the hit or applies the attributes that belong to its type. The caster's
        // attributes count as 0 when there is no caster, while the target's still apply.
        public long AdjustDamageByType(FieldObject? caster, DamageType damageType, long damage, out bool immune)
        {
            // Stands before the Consume call below, so a cancelled hit doesn't use up the caster's
            // bonus for one hit.
            immune = self.CancelsHit(caster, damageType, damage);
            if (immune) return 0;
            // Added before the ratios of the switch, so these flat values are raised and lowered
            // together with the damage.
            if (damageType is DamageType.Normal or DamageType.Skill or DamageType.Body)
                damage += Consume(caster, NatureType.PRO_ADD_DAMAGE_VALUE_ONCE) + Of(caster, NatureType.PRO_ADD_DAMAGE_VALUE);
            switch (damageType)
            {
                case DamageType.Normal:
                    // PRO_NORMAL_ATK is added after the raise: the caster's ratio doesn't enlarge
                    // it, but the target's PRO_DEF_ADAM still lowers it.
                    damage = Ratio.Raise(damage, Of(caster, NatureType.PRO_ADAM)) + Of(caster, NatureType.PRO_NORMAL_ATK);
                    // Defence can't push a normal hit below 1. Skill hits have the same floor,
                    // body hits have neither defence nor floor here.
                    return Math.Max(Ratio.Lower(damage, self.GetNatureValue(NatureType.PRO_DEF_ADAM)), 1);
                case DamageType.Skill:
                    damage = Ratio.Raise(damage, Of(caster, NatureType.PRO_SDAM));
                    return Math.Max(Ratio.Lower(damage, self.GetNatureValue(NatureType.PRO_DEF_SDAM)), 1);
                case DamageType.Body:
                    return Ratio.Raise(damage, Of(caster, NatureType.PRO_BDAM));
                case DamageType.Bleed:
                    damage += caster?.GetBuffTotal_M(BuffType.BleedMore) ?? 0;
                    damage = Ratio.Raise(damage, self.GetNatureValue(NatureType.PRO_BLEED_ADD_MORE));
                    return Ratio.Raise(damage, Of(caster, NatureType.PRO_BLEED_MORE));
                // Poison and burn get their ratios only while the target is in the matching state;
                // otherwise the guard fails and the damage leaves through default unchanged.
                case DamageType.Poison when self.InBuffState(BuffType.Poison) || self.InBuffState(BuffType.PoisonDGB):
                    damage = Ratio.Raise(damage,
                        self.GetNatureValue(NatureType.PRO_POISON_ADD_MORE) - self.GetNatureValue(NatureType.PRO_POISON_REDUCE));
                    return Ratio.Raise(damage, Of(caster, NatureType.PRO_POISON_MORE));
                case DamageType.Burn when self.InBuffState(BuffType.Burn):
                    damage = Ratio.Raise(damage, self.GetNatureValue(NatureType.PRO_BURN_ADD_MORE));
                    return Ratio.Raise(damage, Of(caster, NatureType.PRO_BURN_MORE));
                default:
                    return damage;
            }
        }

        // The states work crosswise: SkillAttackDamage cancels normal hits, NormalAttackDamage
        // cancels skill hits, and either cancels body hits. For skills the order matters, because
        // ReboundsSkillOnce uses up a buff and must not be reached when the hit is already
        // cancelled.
        bool CancelsHit(FieldObject? caster, DamageType damageType, long damage) => damageType switch
        {
            DamageType.Normal => self.InBuffState(BuffType.SkillAttackDamage),
            DamageType.Skill => self.InBuffState(BuffType.NormalAttackDamage) || self.FleesSkill() || self.ReboundsSkillOnce(caster, damage),
            DamageType.Body => self.InBuffState(BuffType.NormalAttackDamage) || self.InBuffState(BuffType.SkillAttackDamage),
            _ => false,
        };

        // The chance is counted out of 10000. At 0 or less nothing is rolled.
        bool FleesSkill() =>
            self.GetNatureValue(NatureType.PRO_FLEE_SKL) is > 0 and var chance && RAND.Range(1, 10000) < chance;

        // Throws a skill hit back with the damage as it stands after AdjustDamageByCaster, before
        // type bonuses and defence. The caster then takes it as Thorns through a full OnHit of its
        // own. Without a caster the buff is still spent and the hit still cancelled.
        bool ReboundsSkillOnce(FieldObject? caster, long damage)
        {
            if (self.BuffManager?.GetBuffByType(BuffType.IgnoreSkillDamageAndReboundOnce) is not { } buff) return false;
            buff.OnEnd();
            caster?.DoSpecDamage(self, DamageType.Thorns, damage, null);
            return true;
        }

        // Applies the target's own reductions first, then its increases, then the buffs that can
        // cancel the hit altogether.
        public long AdjustDamageBySelf(long damage, out bool immune)
        {
            immune = damage <= 0 || self.InBuffState(BuffType.Invincible);
            if (immune) return 0;
            // The cap keeps the factor from going below 0: at 10000 or more the damage becomes 0,
            // and the floor of the next step lifts it to 1.
            if (self.GetNatureValue(NatureType.PRO_RDC_DMG_RATIO) is > 0 and var less)
                damage = (long)(damage * ((10000 - Math.Min(less, 10000)) * Ratio.Unit));
            // At most 10000 is taken off, and at least 1 damage is left. With damage 300 and
            // PRO_RDC_DMG 500 the result is 1.
            damage = Math.Max(damage - Math.Min(self.GetNatureValue(NatureType.PRO_RDC_DMG), 10000), 1);
            if (self.GetNatureValue(NatureType.PRO_ADD_DMG_RATIO) is > 0 and var more)
                damage = (long)(damage * ((more + 10000) * Ratio.Unit));
            if (Consume(self, NatureType.PRO_ADD_DMG_ONCE) is > 0 and var once)
                damage = (long)(damage * ((once + 10000) * Ratio.Unit));
            // These flat values come after the ratios above and aren't multiplied by them, but the
            // raise for a controlled target below includes them.
            damage += self.GetNatureValue(NatureType.PRO_ADD_DMG) + Consume(self, NatureType.PRO_FIXED_DAM_ONCE);
            if (self.GetNatureValue(NatureType.PRO_DAM_IN_CTR) is > 0 and var control && self.BeControlled())
                damage = Ratio.Raise(damage, control);

            if (self.BuffManager == null) return damage;
            // A hit that is cancelled already still rolls the second chance.
            if (self.BuffManager.GetBuffByType(BuffType.IgnoreLessDamage)?.M >= damage) damage = 0;
            if (self.BuffManager.GetBuffByType(BuffType.IgnoreDamage)?.ProbabilityHappened() == true) damage = 0;
            // A hit already set to 0 doesn't get this far while the target has hit points left, so
            // the escape buffs aren't spent on it.
            if (damage > self.GetHp() && EscapesFromDeath(self.BuffManager)) damage = 0;
            immune = damage == 0;
            return damage;
        }

        // Each buff rolls for itself until one succeeds. A success removes all buffs of this type,
        // a failure leaves them all in place.
        static bool EscapesFromDeath(BuffManager buffs)
        {
            if (!buffs.GetBuffsByType(BuffType.EscapeFromDeath).Exists(buff => buff.ProbabilityHappened())) return false;
            buffs.RemoveBuffsByType(BuffType.EscapeFromDeath);
            return true;
        }

        static long Of(FieldObject? fighter, NatureType type) => fighter?.GetNatureValue(type) ?? 0;

        /// <summary>Takes an attribute that is good for one hit.</summary>
        static long Consume(FieldObject? fighter, NatureType type)
        {
            // A value of 0 or less is returned but not reset, so only a positive one is used up.
            var value = Of(fighter, type);
            if (value > 0) fighter?.SetNatureBaseValue(type, 0);
            return value;
        }

        /// <returns>The damage after all adjustments, the part that a shield took included; 0 when the hit was cancelled.</returns>
        public long OnHit(FieldObject? caster, DamageType damageType, long damage, out bool immune, float multipleParam)
        {
            // Early exits return 0 with immune false, which lets the caller tell a hit that never
            // took place from one that was cancelled.
            immune = false;
            if (self.IsDead || !self.InBattle) return 0;
            damage = self.AdjustDamage(caster, damageType, damage, out immune);
            if (damage <= 0) return 0;
            // A hit that got through does at least 1: damage 3 with a multiplier of 0.2 would
            // otherwise be cut to 0.
            damage = Math.Max((long)(damage * multipleParam), 1);

            // When the shield takes everything the change is 0 and UpdateHp returns at once. Death
            // is settled in this call, so the checks of IsDead below must stay after it.
            self.UpdateHp(damageType, -self.HitShield(caster, damage), caster);
            self.DoVampireLogic(caster, damageType, damage);
            if (damageType == DamageType.Normal && caster != null && self.InBuffState(BuffType.Splash))
                self.BuffManager?.DoSpecLogic(BuffType.Splash, new DamageTriMsg(caster, damageType, damage));
            // Rebounds arrive as Thorns, which isn't in this list. That keeps two fighters who
            // both have DamageRebound from throwing one hit back and forth without end.
            if (damageType is DamageType.Normal or DamageType.Skill or DamageType.Body) self.ReboundDamage(caster, damage);

            if (self.IsDead && caster != null) self.SetKiller(caster.InstanceId);
            if (Log.enable)
                Log.Debug("caster {0} {1} {2} hit {3} {4} {5} with damageType {6} damage {7}", caster?.FieldObjectType,
                    caster?.InstanceId, caster?.Position, self.FieldObjectType, self.InstanceId, self.Position, damageType, damage);
            // Energy is counted from the whole damage, so a hit that the shield absorbed still
            // gives it.
            if ((self.IsPlayer || self.IsHero) && caster != null && self.IsEnemy(caster)) self.SkillManager?.AddOnHitBodyEnergy(damage);
            return damage;
        }

        /// <returns>What gets past the shield.</returns>
        long HitShield(FieldObject? caster, long damage)
        {
            // With a shield of 30 and damage of 100, the shield takes 30, breaks, and 70 goes on
            // to the hit points. Damage of exactly 30 also breaks it and lets nothing through.
            if (!self.InShield()) return damage;
            var shield = self.GetNatureValue(NatureType.PRO_SHIELD_HP);
            var taken = Math.Min(damage, shield);
            self.DispatchShieldDamageMsg(caster, taken);
            self.UpdateShieldHp(-taken);
            if (taken == shield) self.DispatchShieldBreakUpMsg();
            return damage - taken;
        }

        // A target killed by the hit throws nothing back.
        void ReboundDamage(FieldObject? caster, long damage)
        {
            if (caster == null || self.IsDead || self.BuffManager?.InBuffState(BuffType.DamageRebound) != true) return;
            foreach (var buff in self.BuffManager.GetBuffsByType(BuffType.DamageRebound))
            {
                // Checked on each round, since an earlier rebound may have killed the caster; a
                // buff may likewise have ended during the loop.
                if (caster.IsDead) return;
                if (!buff.IsEnd) caster.DoSpecDamage(self, DamageType.Thorns, (long)(damage * (buff.C * Ratio.Unit)), null);
            }
        }

        /// <summary>Gives the caster its share of the damage it dealt.</summary>
        public void DoVampireLogic(FieldObject? caster, DamageType damageType, long damage)
        {
            // Unlike ReboundDamage this also accepts Extra. The damage passed by OnHit includes
            // the part the shield took, so hitting a shield feeds the caster too.
            if (damage <= 0 || caster?.BuffManager is not { } buffs
                || damageType is not (DamageType.Normal or DamageType.Skill or DamageType.Body or DamageType.Extra))
                return;
            if (buffs.InBuffState(BuffType.Vampire)) buffs.DoSpecLogic(BuffType.Vampire, damage);
            if (buffs.InBuffState(BuffType.VampireOnHpLess)) buffs.DoSpecLogic(BuffType.VampireOnHpLess, damage);
        }

        // Any one of the four states is enough. Both the caster's bonus against controlled targets
        // and the target's own PRO_DAM_IN_CTR depend on it.
        public bool BeControlled() => self.InBuffState(BuffType.Dizzy) || self.InBuffState(BuffType.Fixed)
            || self.InBuffState(BuffType.Disarm) || self.InBuffState(BuffType.Silent);

        public bool InShield() => self.GetNatureValue(NatureType.PRO_SHIELD_HP) > 0;

        public void UpdateShieldHp(long delta)
        {
            // Without a change there is nothing to broadcast.
            if (delta == 0) return;
            self.AddNatureAddedValue(NatureType.PRO_SHIELD_HP, delta, false);
            self.BroadCastHp();
        }

        /// <summary>A hit outside a skill: by a buff or a trigger.</summary>
        /// <param name="param">Travels with the news when the hit kills.</param>
        public void DoSpecDamage(FieldObject? caster, DamageType damageType, long damage, object? param)
        {
            // OnHit returns 0 for a target that is already dead, so a later hit can't announce the
            // same kill again.
            var dealt = self.OnHit(caster, damageType, damage, out _, 1);
            if (dealt <= 0) return;
            // KillerId is set inside OnHit, so it can be read only after that call.
            if (self.IsDead) caster?.DispatchKillEnemyMsg(self.KillerId, 0, self.InstanceId, false, damageType, param);
            self.BroadCast(GenerateDamageMsg(self.InstanceId, damageType, dealt));
        }

        /// <summary>What this object suffers on top of every skill hit.</summary>
        public long DoExtraDamage(FieldObject caster)
        {
            // The value for one hit is taken before OnHit checks the target, so it is used up even
            // when that hit then comes to nothing.
            var damage = Consume(self, NatureType.PRO_EXTRA_DAMAGE_ONCE) + self.GetNatureValue(NatureType.PRO_EXTRA_DAMAGE);
            return self.OnHit(caster, DamageType.Extra, damage, out _, 1);
        }

        /// <param name="skillMsg">The record of the skill's effect to which the damage belongs, if any.</param>
        public static MSG_ZGC_DAMAGE GenerateDamageMsg(int targetId, DamageType damageType, long damage, bool critical = false,
            bool dodge = false, bool immune = false, long extraDamage = 0, MSG_ZGC_SKILL_EFF? skillMsg = null)
        {
            // Cures use the same message with a damage below 0, as AddHp and DoCure pass it.
            var msg = new MSG_ZGC_DAMAGE
            {
                TargetId = targetId,
                DamageType = (int)damageType,
                Damage = damage,
                Critical = critical,
                Dodge = dodge,
                Immune = immune,
                ExtraDamage = extraDamage,
            };
            // The record gets the same object that is returned, so a later change to the message
            // shows in both.
            skillMsg?.DamageList.Add(msg);
            return msg;
        }
    }
}
