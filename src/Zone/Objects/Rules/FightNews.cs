/*
 * Turns the events of a fight into trigger messages. Most methods send to the object they are
 * called on, but some send to the caster or, through the dungeon, to allies. Payloads travel as
 * plain objects whose type depends on the message, so sender and listeners must agree on it
 * without the compiler's help. Where a payload would have to be created or boxed, SubcribedMessage
 * is usually asked first; null or an existing object goes straight to DispatchMessage.
 */
namespace ZoneServerLib;

/// <summary>What a fighter tells those who listen to it.</summary>
/// <remarks>A payload is built only when somebody listens for it.</remarks>
public static class FightNews
{
    extension(FieldObject self)
    {
        public void DispatchDamageMsg(DamageType damageType, long damage, FieldObject? caster)
        {
            // Comes before the test for a caster, so the map hears even of damage that nobody
            // caused.
            self.DispatchMonsterMessageToMap(damage);
            if (caster == null) return;
            // A hit goes from its own kind to the general: a normal attack for 50 sends
            // NormalAttackDamage, AnySkillDamage, DamageTotal and, unless the object struck
            // itself, DamageOnce.
            switch (damageType)
            {
                case DamageType.Body:
                    if (self.SubcribedMessage(TriggerMessageType.BodyDamage))
                        self.DispatchMessage(TriggerMessageType.BodyDamage, new BodyDamageMsg(caster, damage));
                    break;
                case DamageType.Skill:
                    self.DispatchSkillDamage(TriggerMessageType.SkillDamage, damageType, damage, caster);
                    break;
                case DamageType.Normal:
                    self.DispatchSkillDamage(TriggerMessageType.NormalAttackDamage, damageType, damage, caster);
                    break;
                default:
                    // Leaves the method, not just the switch: other damage types send neither
                    // AnySkillDamage nor the two messages of DispatchDamageMesssage.
                    return;
            }
            self.DispatchSkillDamage(TriggerMessageType.AnySkillDamage, damageType, damage, caster);
            self.DispatchDamageMesssage(caster, damageType, damage);
        }

        void DispatchSkillDamage(TriggerMessageType type, DamageType damageType, long damage, FieldObject caster)
        {
            if (self.SubcribedMessage(type)) self.DispatchMessage(type, new SkillDamageTriMsg(caster, damage, damageType));
        }

        public void DispatchDamageMesssage(FieldObject caster, DamageType damageType, long damage)
        {
            // Carries the amount of this one hit, not a running sum. Damage an object does to
            // itself counts here, but not for DamageOnce below.
            if (self.SubcribedMessage(TriggerMessageType.DamageTotal)) self.DispatchMessage(TriggerMessageType.DamageTotal, damage);
            if (caster != self && self.SubcribedMessage(TriggerMessageType.DamageOnce))
                self.DispatchMessage(TriggerMessageType.DamageOnce, new DamageTriMsg(caster, damageType, damage));
        }

        public void DispatchAddHpMsg(long hp)
        {
            if (self.SubcribedMessage(TriggerMessageType.AddHp)) self.DispatchMessage(TriggerMessageType.AddHp, hp);
        }

        public void DispatchImmnueDeadMsg() => self.DispatchMessage(TriggerMessageType.ImmuneDead, null);

        public void DispathGetDeadlyHurtMsg() => self.DispatchMessage(TriggerMessageType.GetDeadluHurt, self);

        public void DispatchWillDeadMsg() => self.DispatchMessage(TriggerMessageType.WillDead, self);

        /// <param name="damage">What the shield takes of it.</param>
        public void DispatchShieldDamageMsg(FieldObject? caster, long damage)
        {
            // Shield damage without a caster goes unreported.
            if (caster != null && self.SubcribedMessage(TriggerMessageType.ShieldDamage))
                self.DispatchMessage(TriggerMessageType.ShieldDamage, new ShieldDamageTriMsg(caster, damage));
        }

        public void DispatchShieldBreakUpMsg() => self.DispatchMessage(TriggerMessageType.ShieldBreakUp, null);

        // Here the caster is told and this object, which received the buff, is the payload.
        // DispatchSkillAddCureBuffMsg is called the other way round, on the sender with the target
        // as argument.
        public void DispatchCastCureBuffMsg(FieldObject? caster) =>
            caster?.DispatchMessage(TriggerMessageType.CastCureBuff, self);

        public void DispatchCuredMsg() => self.DispatchMessage(TriggerMessageType.Cured, null);

        // Killer, skill and dead go out as ids, so a listener that needs the objects has to look
        // them up.
        public void DispatchKillEnemyMsg(int killerId, int skillId, int deadId, bool critical, DamageType damageType, object? param)
        {
            if (self.SubcribedMessage(TriggerMessageType.KillEnemy))
                self.DispatchMessage(TriggerMessageType.KillEnemy,
                    new KillEnemyTriMsg(killerId, skillId, deadId, critical, damageType, param));
        }

        public void DispatchRefuseDebuffMsg() => self.DispatchMessage(TriggerMessageType.RefuseDebuff, null);

        public void DispatchSkillAddCureBuffMsg(FieldObject target) =>
            self.DispatchMessage(TriggerMessageType.SkillAddCureBuff, target);

        // The caller's own list is the payload, not a copy: a listener that changes it changes it
        // for the caller, too.
        public void DispatchCastCureSkillMsg(List<FieldObject> targets) =>
            self.DispatchMessage(TriggerMessageType.CureSkill, targets);

        public void DispathCastSkillMsg() => self.DispatchMessage(TriggerMessageType.CastSkill, null);

        public void DispathCastLastBodyAttackMsg() => self.DispatchMessage(TriggerMessageType.CastBodySkillLastOne, null);

        public void DispatchTargetsInSkillRange(List<FieldObject> targets, int skillId)
        {
            if (self.SubcribedMessage(TriggerMessageType.CheckTargetInSkillRange))
                self.DispatchMessage(TriggerMessageType.CheckTargetInSkillRange, new TargetInSkillRangeMsg(targets, skillId));
        }

        // Sent with a damage of 0, so listeners can use the skill and the target, but no amount.
        public void DispatchHeroDoDamageBeforeStartFightMsg(int skillId, FieldObject target) =>
            self.DispatchDoDamage(TriggerMessageType.AnySkillDoDamageBefore, skillId, 0, target);

        public void DispatchAnySkilDoDamageMsg(int skillId, long damage, FieldObject target) =>
            self.DispatchDoDamage(TriggerMessageType.AnySkillDoDamage, skillId, damage, target);

        /// <param name="damage">The largest of the effect's.</param>
        public void DispatchOneSkilDoDamageMsg(int skillId, long damage)
        {
            // An effect that did no damage sends nothing. The target is null, because the amount
            // is picked from the whole effect and the caller names nobody with it.
            if (damage > 0) self.DispatchDoDamage(TriggerMessageType.OneSkillDamage, skillId, damage, null);
        }

        void DispatchDoDamage(TriggerMessageType type, int skillId, long damage, FieldObject? target)
        {
            if (self.SubcribedMessage(type)) self.DispatchMessage(type, new DoDamageTriMsg(damage, skillId, target));
        }

        // Announces one hit under several headings. The three tests at the end do not exclude each
        // other, so a model that meets two of them sends both messages on top of the two general
        // ones. An empty target list sends none.
        public void DispatchSkillHitTargetMsg(SkillModel model, List<FieldObject> targets)
        {
            if (targets.Count == 0) return;
            self.DispatchSkillHit(TriggerMessageType.AnySkillHit, model, targets);
            self.DispatchSkillHit(TriggerMessageType.SkillTypeHit, model, targets);
            if (model.IsNormalSkill()) self.DispatchSkillHit(TriggerMessageType.NormalSkillHit, model, targets);
            if (model.IsNormalAttack()) self.DispatchSkillHit(TriggerMessageType.NormalAtkHit, model, targets);
            if (model.IsRealBodySkill()) self.DispatchSkillHit(TriggerMessageType.BodyHit, model, targets);
        }

        void DispatchSkillHit(TriggerMessageType type, SkillModel model, List<FieldObject> targets)
        {
            // Each message gets a payload of its own, but all of them share the same target list.
            if (self.SubcribedMessage(type)) self.DispatchMessage(type, new SkillHitMsg(model, targets));
        }

        public void DispatchAnySkilDoDamageTargetListMsg(int skillId, List<FieldObject> targets)
        {
            if (self.SubcribedMessage(TriggerMessageType.AnySkillDoDamageTargetList))
                self.DispatchMessage(TriggerMessageType.AnySkillDoDamageTargetList, new DoDamageTargetListTriMsg(skillId, targets));
        }

        public void DispatchSkillEffMsg(int skillId) => self.DispatchNumber(TriggerMessageType.SkillEffect, skillId);

        // The live skill is the payload, so a listener sees its current state, and changes to it
        // take effect on the skill itself.
        public void DisPatchSkillCastCountMsg(Skill skill) => self.DispatchMessage(TriggerMessageType.SkillCastCount, skill);

        // The numbers differ in meaning: SkillStart and NormalSkillStart carry the skill's id,
        // SkillTypeStart its type as a number, NormalAtkStart the target's id. Only normal skills
        // are announced to allies as well.
        public void DispatchSkillStartMsg(SkillModel model, int targetId)
        {
            self.DispatchNumber(TriggerMessageType.SkillStart, model.Id);
            self.DispatchNumber(TriggerMessageType.SkillTypeStart, (int)model.Type);
            if (model.IsNormalSkill())
            {
                self.DispatchNumber(TriggerMessageType.NormalSkillStart, model.Id);
                self.DispatchAllySkillTypeStartMessage(model);
            }
            if (model.IsNormalAttack()) self.DispatchNumber(TriggerMessageType.NormalAtkStart, targetId);
        }

        // The dungeon passes this on, so this object's own subscriptions are not asked and the
        // payload is built each time. Outside a dungeon nothing is sent.
        public void DispatchAllySkillTypeStartMessage(SkillModel model) =>
            self.CurDungeon?.DispatchBridgeTriggerMessage(self, TriggerMessageType.AllySkillTypeStart, new SkillStartMsg(model, self));

        // Boxes the number only for a listener.
        internal void DispatchNumber(TriggerMessageType type, int value)
        {
            if (self.SubcribedMessage(type)) self.DispatchMessage(type, value);
        }

        /// <summary>Tells this object that somebody in the dungeon died.</summary>
        public void DispatchFieldObjectDeadMessage(FieldObject? dead)
        {
            self.DispatchMessage(TriggerMessageType.FieldObjectDead, dead);
            // Judged from the listener's side, so the same death is EnemyDead for one fighter and
            // AllyDead for another. A null sends neither, yet FieldObjectDead and the alive counts
            // still go out.
            if (dead != null)
                self.DispatchMessage(self.IsEnemy(dead) ? TriggerMessageType.EnemyDead : TriggerMessageType.AllyDead, dead);
            self.DispatchAliveCountMessage();
        }

        // The messages carry no numbers, so a listener has to count for itself. They are sent
        // after a death and also when a player starts fighting.
        public void DispatchAliveCountMessage()
        {
            self.DispatchMessage(TriggerMessageType.CheckAllyAliveCount, null);
            self.DispatchMessage(TriggerMessageType.CheckEnemyAliveCount, null);
        }

        public void DispatchHeroStartFightMsg(int heroId) => self.DispatchNumber(TriggerMessageType.HeroFightStart, heroId);
    }
}
