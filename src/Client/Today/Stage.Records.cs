/*
 * Translates the battle's records into changes of fighters, effects and signs. The first Hear
 * sorts records by type and unpacks lists, and the second reads whichever field of a broadcast is
 * set. Enter and Add create fighters and register them in Fighters by instance id; the handlers
 * for later records look them up through Find and pass over ids that are not there. Leave takes a
 * fighter out at once, though its body stays visible a little longer. Wave, Boss and slowUntil are
 * kept up to date on the way.
 */
using System.Linq;
using Google.Protobuf;
using Message.Gate.Protocol.GateC;
using ServerModels;
using ServerShared;

namespace Today;

sealed partial class Stage
{
    const float BossRadius = 1.2f;
    // The layer that throws shadows.
    const int Figures = 8;

    // By the hero's id: the records of energy come before those of the heroes.
    readonly Dictionary<int, SkillSet> skillSets = [];

    /// <summary>
    /// Lists call back into Hear or Enter entry by entry, in the order they hold. A record type
    /// without a case is ignored.
    /// </summary>
    void Hear(IMessage record)
    {
        switch (record)
        {
            case MSG_GC_BROADCAST_LIST list:
                foreach (var entry in list.List) Hear(entry);
                break;
            case MSG_GC_HERO_ENTER_LIST list:
                foreach (var hero in list.HeroList) Enter(hero);
                break;
            case MSG_GC_MONSTER_ENTER_LIST list:
                foreach (var monster in list.MonList) Enter(monster);
                break;
            case MSG_ZGC_DAMAGE damage: Hurt(damage); break;
            // Addressed by hero id, so the charge can be stored before the fighter exists; Enter
            // later hands over the same set.
            case MSG_ZGC_SKILL_ENERGY energy: SkillsOf(energy.HeroId).Charge(energy.SkillId, energy.Energy, energy.EnergyLimit); break;
            case MSG_ZGC_SKILL_ENERGY_LIST list:
                foreach (var energy in list.List) Hear(energy);
                break;
            case MSG_ZGC_ADD_NORMAL_SKILL_ENERGY list:
                // Addressed by instance id and without a limit, so Charge keeps the full value it
                // already knew. Fighters without skills are passed over.
                foreach (var energy in list.EnergyInfo) Find(list.InstanceId)?.Skills?.Charge(energy.SkillId, energy.Energy);
                break;
        }
    }

    // One of these is set.
    void Hear(MSG_GC_BROADCAST_INFO entry)
    {
        if (entry.HeroSimpleInfo is { } hero) Enter(hero);
        if (entry.MonsterInfo is { } monster) Enter(monster);
        if (entry.Move is { } move) Find(move.InstanceId)?.Move(new(move.PoxX, move.PoxY), new(move.DestPosX, move.DestPosY), move.Speed);
        if (entry.Stop is { } stop) Find(stop.InstanceId)?.Stop(new(stop.PoxX, stop.PoxY));
        if (entry.SkillStart is { } cast) Begin(cast);
        if (entry.SkillEff is { } effect) Strike(effect);
        if (entry.Hp is { } hp) SetHp(hp);
        if (entry.AddBuff is { } added) ChangeBuff(added.InstanceId, added.BuffId, true);
        if (entry.RemoveBuff is { } removed) ChangeBuff(removed.InstanceId, removed.BuffId, false);
        // Only the death flag is lifted here; life changes with its own record.
        if (entry.ReviveInfo is { } revived) Find(revived.InstanceId)?.Rise();
        if (entry.MonsterLeave is { } gone) foreach (var id in gone.InstanceIdList.Keys) Leave(id);
        if (entry.HeroLeave is { } left) foreach (var id in left.InstanceIdList) Leave(id);
    }

    void Enter(MSG_ZGC_HERO_SIMPLE_INFO hero)
    {
        // A repeated entry must not build a second body for the same id.
        if (Fighters.ContainsKey(hero.InstanceId)) return;
        var fighter = Add(Cast.Hero(hero.HeroId), "HeroCard", hero.HeroId, hero.InstanceId, new(hero.PosX, hero.PosY));
        (fighter.Hp, fighter.MaxHp) = (hero.HP?.Join() ?? 0, hero.MaxHP?.Join() ?? 0);
        (fighter.Place, fighter.Rings, fighter.Skills) = (hero.EquipIndex, [.. hero.SoulRingYears], SkillsOf(hero.HeroId));
        fighter.Aura.AddRings(fighter.Rings);
        Signs.Follow(fighter);
    }

    void Enter(MSG_ZGC_MONSTER_SIMPLE_INFO info)
    {
        var monster = info.MonsterInfo;
        if (Fighters.ContainsKey(monster.InstanceId)) return;
        // Counted while no foe is registered, so it must run before this one is marked as a foe.
        // If three monsters enter together, only the first raises Wave. A dead foe still counts as
        // present until it leaves.
        if (!Fighters.Values.Any(static f => f.IsFoe)) Wave++;
        var fighter = Add(Cast.Monster(monster.MonsterId), "Monster", monster.MonsterId, monster.InstanceId, new(monster.PosX, monster.PosY));
        (fighter.Hp, fighter.MaxHp, fighter.IsFoe) = (monster.Hp, monster.MaxHp, true);
        if (info.Borning)
        {
            fighter.Arrive(info.BornTime);
            Spells.Play(["birth"], fighter, null);
        }
        // A monster without a model keeps the fighter's default radius, and so is not taken for a
        // boss.
        fighter.Radius = MonsterLibrary.GetMonsterModel(monster.MonsterId)?.Radius ?? fighter.Radius;
        // A radius of exactly 1.2 is still an ordinary monster. The boss gets no name tag.
        if (fighter.Radius > BossRadius) Boss = fighter;
        else Signs.Follow(fighter);
    }

    Fighter Add(SceneObject figure, string table, int baseId, int id, Vector2 place)
    {
        figure.Name = Cast.NameOf(table, baseId);
        figure.SetLayer(Figures, true);
        var fighter = figure.Add<Fighter>();
        (fighter.BaseId, fighter.Model, fighter.Voices) = (baseId, Cast.ModelOf(table, baseId), Voices);
        // Fighters enter facing the middle of the dungeon. Without one, the middle is the
        // fighter's own place, the look is zero and the turn becomes 0. The battle itself must
        // already be set.
        var middle = battle!.Dungeon?.DungeonModel.CenterPoint ?? new Vec2(place.X, place.Y);
        fighter.Enter(place, new Vector2(middle.x, middle.y) - place);
        return Fighters[id] = fighter;
    }

    void Begin(MSG_ZGC_SKILL_START cast)
    {
        // An unknown caster or skill drops the whole record, so neither clip nor effect is shown.
        if (Find(cast.CasterId) is not { } caster || SkillLibrary.GetSkillModel(cast.SkillId) is not { } skill) return;
        caster.Look(new(cast.AngleX, cast.AngleY));
        caster.Act(skill);
        var looks = skill.GetSkillClientEff(0);
        // The skill's effect time is passed on, so an effect that flies starts early enough to
        // arrive at that moment.
        Spells.Play(looks.SelfEffect, caster, Find(cast.TargetId), skill.EffectTime, skill.IsSkill() ? Spells.Large : Spells.Small);
        Spells.Play(looks.SoulEffect, caster, null);
        // Plain attacks and real body skills are not named. Of the rest, the Body type gets the
        // large writing.
        if (skill.IsSkill() && !skill.IsRealBodySkill()) Signs.Say(caster, Cast.NameOf("Skill", cast.SkillId), skill.Type == SkillType.Body);
    }

    void Strike(MSG_ZGC_SKILL_EFF strike)
    {
        if (Find(strike.CasterId) is not { } caster || SkillLibrary.GetSkillModel(strike.SkillId)?.GetSkillClientEff(0) is not { } looks) return;
        // Shown once for the whole strike, on its target, or on the caster when that target is not
        // found.
        Spells.Play(looks.TargetEffect, Find(strike.TargetId) ?? caster, null);
        foreach (var damage in strike.DamageList)
        {
            Hurt(damage);
            // Hurt has already written the number; the burst is added only for positive damage on
            // a known fighter.
            if (damage.Damage > 0 && Find(damage.TargetId) is { } target) Spells.Burst(looks.TargetHitEffect, caster, target);
        }
    }

    void Hurt(MSG_ZGC_DAMAGE damage)
    {
        if (Find(damage.TargetId) is not { } target) return;
        Signs.Count(target, damage);
        // Healing, dodges and zero damage do not flash. The boss is given a stronger flash than
        // the others.
        if (damage.Damage > 0 && damage.DamageType != (int)DamageType.Cure) target.Aura.Flash(target == Boss ? 1.6f : 0.4f);
    }

    void ChangeBuff(int id, int buff, bool comes)
    {
        if (Find(id) is not { } fighter) return;
        fighter.ChangeBuff(buff, comes);
        if (comes) Spells.Keep(buff, fighter);
        else Spells.Stop(buff, fighter);
        // Only a hero receiving this type of buff goes on to show a soul. Its removal does not
        // hide the soul here.
        if (!comes || fighter.IsFoe || BuffLibrary.GetBuffModel(buff)?.BuffType != BuffType.DisableRealBody) return;
        // One at a time: they are large.
        foreach (var other in Fighters.Values) other.Aura.HideSoul();
        fighter.Aura.ShowSoul(fighter.BaseId);
    }

    void SetHp(MSG_ZGC_CHARACTER_HP hp)
    {
        if (Find(hp.InstanceId) is not { } fighter) return;
        (fighter.Hp, fighter.MaxHp) = (hp.Hp, hp.MaxHp);
        if (hp.Hp > 0) return;
        // The slowdown must be set before Die, because it asks whether the boss was still alive.
        // Further records of zero life therefore do not prolong it.
        if (fighter == Boss && !fighter.IsDead) slowUntil = Time.RealNow + SlowTime;
        fighter.Die();
    }

    /// <summary>
    /// Once removed, the id finds nobody, so later records cannot move the body. The object lasts
    /// 2.5 seconds because the death effect starts only after 0.9, and Spells drops effects whose
    /// fighter no longer exists.
    /// </summary>
    void Leave(int id)
    {
        if (!Fighters.Remove(id, out var fighter)) return;
        fighter.Die();
        Spells.Play(["death"], fighter, null, 0.9f);
        fighter.Aura.Dissolve(1.2f, 1.2f);
        Objects.Destroy(fighter.Object, 2.5f);
        if (fighter == Boss) Boss = null;
    }

    Fighter? Find(int id) => Fighters.GetValueOrDefault(id);

    /// <summary>
    /// A set is made at the first request and kept by hero id, so a hero who enters again gets the
    /// same charges.
    /// </summary>
    SkillSet SkillsOf(int hero) => skillSets.TryGetValue(hero, out var known) ? known : skillSets[hero] = new();
}
