/*
 * Checks casts, finds their targets and applies their effects. A client's request enters through
 * CastSkill, which tests it, stores the parameters in the skill and hands the skill to the SKILL
 * state. For a cast without a request, TryGetCastSkillParam finds target and position. SkillEffect
 * then applies the effects through one SkillStrike and tells the listeners; passive skills reach
 * it directly, without the state machine.
 */
using Google.Protobuf;

namespace ZoneServerLib;

/// <summary>Whether, where and on whom a fighter casts, and what comes of it.</summary>
public static class Casts
{
    extension(FieldObject self)
    {
        // Dizzy forbids all three kinds of cast; Disarm adds to it for normal attacks, and Silent
        // for manual skills.
        public bool CanCastSkill() => !self.InBuffState(BuffType.Dizzy);

        public bool CanCastNormalAttack() => !self.InBuffState(BuffType.Dizzy) && !self.InBuffState(BuffType.Disarm);

        public bool CanCastManualSkill() => !self.InBuffState(BuffType.Dizzy) && !self.InBuffState(BuffType.Silent);

        /// <summary>Whether a requested cast makes sense. One map unit beyond the range is allowed; an unknown target, too.</summary>
        public bool CheckSkillParam(SkillModel? model, Vec2? destPos, int targetId)
        {
            // A null model matches no case and ends in the default, which refuses.
            switch (model?.PositionType)
            {
                case SkillPositionType.Self_NoDirection or SkillPositionType.Self_Direction:
                    return true;
                case SkillPositionType.Any:
                    return destPos is not null && self.InReach(destPos, model.CastRange + 1);
                case SkillPositionType.Target:
                    // The distance runs between centres, so both radii widen the reach: range 5
                    // with radii 1 and 0.5 allows 7.5. An object in no map finds no target and
                    // therefore passes, too.
                    return self.CurrentMap?.GetFieldObject(targetId) is not { } target
                        || self.InReach(target.Position, model.CastRange + 1 + target.Radius + self.Radius);
                case SkillPositionType.Self_NeedEnemy:
                    return self.CurrMapHaveEnemy();
                default:
                    return false;
            }
        }

        // Compares squares, which spares the root: a reach of 6 admits a squared distance of 36
        // but not 37.
        bool InReach(Vec2 point, float reach) => reach * reach >= Vec2.GetRangePower(self.Position, point);

        public bool CurrMapHaveEnemy()
        {
            // Outside a dungeon there are no enemies. Inside, living heroes and monsters count,
            // and players are not looked at.
            if (self.CurDungeon is not { } dungeon) return false;
            foreach (var hero in dungeon.GetHeros().Values)
                if (hero.IsEnemy(self) && !hero.IsDead) return true;
            foreach (var monster in dungeon.GetMonsters().Values)
                if (monster.IsEnemy(self) && !monster.IsDead) return true;
            return false;
        }

        /// <summary>Starts a cast that a client asked for.</summary>
        public bool CastSkill(int skillId, Vec2 lookDir, Vec2 destPos, int targetId)
        {
            // All tests come first, so a refused request neither breaks off a running skill nor
            // overwrites cast parameters.
            if (self.SkillManager?.GetSkill(skillId) is not { } skill || !self.SkillManager.Check(skill)
                || !self.CheckSkillParam(skill.SkillModel, destPos, targetId))
                return false;
            self.SkillManager.CheckBreakNormalSkill(skill);
            // Has to precede the state change, which receives the skill with its parameters
            // already in it.
            skill.InitCastParam(lookDir, destPos, targetId);
            return self.FsmManager != null && self.FsmManager.SetNextFsmStateType(FsmStateType.SKILL, true, skill);
        }

        /// <summary>Where and on whom this object would cast the skill by itself.</summary>
        /// <param name="position">The caller's own to keep.</param>
        public bool TryGetCastSkillParam(SkillModel? model, out FieldObject? target, out Vec2? position)
        {
            target = null;
            position = null;
            // Any falls to the default, so PassiveSkillEffect skips such a skill. Self_NeedEnemy
            // succeeds here without a look for enemies; CheckSkillParam and CurrMapHaveEnemy do
            // that.
            switch (model?.PositionType)
            {
                case SkillPositionType.Self_NoDirection or SkillPositionType.Self_NeedEnemy:
                    target = self;
                    position = self.Position.Clone();
                    return true;
                case SkillPositionType.Target or SkillPositionType.Self_Direction:
                    return self.TryGetCastSkillParamByTarget(model, out target, out position);
                default:
                    return false;
            }
        }

        public bool TryGetCastSkillParamByTarget(SkillModel model, out FieldObject? target, out Vec2? position)
        {
            target = null;
            position = null;
            switch (model.PositionFilterType)
            {
                case SkillPositionFilterType.HateEnemy:
                    self.TryGetNeareastEnemyTarget(self.CurrentMap, out target);
                    break;
                case SkillPositionFilterType.FarthestEnemy:
                    self.TryGetFartheastEnemyTarget(self.CurrentMap, out target);
                    break;
                case SkillPositionFilterType.AllyMainHero:
                    // Only a hero with a living owner finds a target here; for anyone else it
                    // stays null and the method returns false.
                    if (self.IsHero && self.GetOwner() is { IsDead: false } master) target = master;
                    break;
                default:
                    Log.Warn("TryGetCastSkillParamByTarget SkillPositionFilterType {0} not handled", model.PositionFilterType);
                    break;
            }
            // Null exactly when the target is, so a true result comes with both.
            position = target?.Position.Clone();
            return target != null;
        }

        /// <summary>Who taunts this object. The dead taunt nobody, though their buff lasts.</summary>
        public void GetSneerTarget(out FieldObject? target)
        {
            target = null;
            if (self.BuffManager == null) return;
            // The first match in the list's order wins, so of two living taunters the one whose
            // buff stands earlier is returned.
            foreach (var buff in self.BuffManager.GetBuffList())
                if (buff is { BuffType: BuffType.Sneer, IsEnd: false, Caster.IsDead: false })
                {
                    target = buff.Caster;
                    return;
                }
        }

        /// <summary>Applies all effects of the skill once.</summary>
        /// <param name="effectedCount">How often this cast has applied them before.</param>
        /// <param name="afterCasting">Whether this is the last time.</param>
        public void SkillEffect(Skill? skill, int effectedCount, bool afterCasting, bool isFirstEffect)
        {
            // Out of battle nothing happens at all: no effects, no messages and no AfterCasting.
            if (skill == null || !self.InBattle) return;
            self.DispathCastSkillMsg();
            // Bound to the first application, so a cast that applies its effects three times sends
            // this once.
            if (effectedCount == 0 && skill.IsBodyAttack()) self.DispathCastLastBodyAttackMsg();

            // One strike serves all effects of this pass, so its NoPlayerHit and AllMissed are
            // read only after the loop.
            var strike = new SkillStrike(self, skill, effectedCount, isFirstEffect);
            // What an event adds to the skill counts from the next time on.
            var effects = skill.SkillEffectList;
            // Runs by index up to a count taken beforehand: with two effects, one appended
            // meanwhile at index 2 is left for the next pass, and the growing list does not
            // disturb the loop.
            for (int i = 0, count = effects.Count; i < count; i++)
                strike.Apply(effects[i]);

            if (strike.NoPlayerHit) self.DispatchNumber(TriggerMessageType.SkillMissedPlayer, skill.Id);
            if (afterCasting) self.SkillManager?.AfterCasting(skill, strike.AllMissed);
        }

        public void PassiveSkillEffect()
        {
            if (self.SkillManager == null) return;
            // Runs over a copy, because an effect may change the skill list, and changing a
            // dictionary during its enumeration can throw.
            foreach (var skill in new List<Skill>(self.SkillManager.SkillList.Values))
            {
                if (!skill.SkillModel.IsPassive()
                    || !self.TryGetCastSkillParam(skill.SkillModel, out var target, out var position) || position == null)
                    continue;
                // The direction is the offset from this object, so a skill cast on itself gets a
                // zero vector. The clone keeps the skill's position apart from the local one.
                skill.InitCastParam(position - self.Position, position.Clone(), target?.InstanceId ?? 0);
                // First and last application in one, so AfterCasting follows at once. InBattle
                // must already be set, or SkillEffect returns without doing anything.
                self.SkillEffect(skill, 0, true, true);
            }
        }

        /// <summary>Whether the enhanced form of the effect applies now.</summary>
        public bool CheckEnbaleSkillEffectEnhance(SkillEffect skillEffect) =>
            skillEffect is { EnhanceModel: not null, EnhancePolicy: { } policy } && policy.Condition switch
            {
                SkillEffectEnhanceCondition.None => true,
                SkillEffectEnhanceCondition.HpRateGreater => self.HpEqualOrGreaterThanRate(policy.EnhanceParam),
                SkillEffectEnhanceCondition.HpRateLess => self.HpLessThanRate(policy.EnhanceParam),
                _ => false,
            };

        /// <summary>Uses up one of the certain dodges.</summary>
        public bool CheckDodge()
        {
            // With a count of 2, two calls succeed and the third returns false, leaving the count
            // at 0.
            if (self.FleeNextDamageCount < 1) return false;
            self.FleeNextDamageCount--;
            return true;
        }

        /// <summary>Everybody in the map hears of it, whoever the targets are.</summary>
        public void BroadCastTargetsArea<T>(T msg, List<FieldObject> targets) where T : class, IMessage<T>
        {
            // In a map with another AoiType, or in none, the message is dropped. The targets have
            // no influence on who receives it.
            if (self.CurrentMap is { AoiType: AOIType.All }) self.BroadCastAll(msg);
        }
    }
}
