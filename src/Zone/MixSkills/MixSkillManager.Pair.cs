/*
 * Chooses which two fighters get the combined skill and carries out its strike. GenerateMixSkill
 * draws the pair first, then the tree of jobs, and CheckInStoppedState opens the offer only if
 * both exist. Once a leaf is lit, MixSkillEffect damages and buffs whatever FindTargets collects,
 * in the name of the pair's first hero. Subclasses change the party and the tree through Party and
 * Grow.
 */
using System.Linq;

namespace ZoneServerLib;

// Who strikes together, and the strike.
public partial class MixSkillManager
{
    /// <summary>
    /// A tree of depth 3 has 1, 2 and 4 nodes on its levels, so this must change together with the
    /// depth in Grow.
    /// </summary>
    const int leafCount = 4;
    readonly List<FieldObject> targets = [];

    public bool GenerateMixSkill()
    {
        heroCompose = GeneratelHeroCompose();
        tree = heroCompose == null ? null : Grow(model.GenerateBuffs(leafCount));
        return tree != null;
    }

    protected virtual MixSkillTree? Grow(List<int> buffs) => new((int)JobType.SingleAttack, (int)JobType.Control, 3, buffs);

    protected virtual IEnumerable<FieldObject> Party => curDungeon.PcList.Values.Concat<FieldObject>(curDungeon.HeroList.Values);

    /// <returns>None when no two living party members go together.</returns>
    public MixSkillComposeHero? GeneratelHeroCompose()
    {
        // A player and its main hero share an id, so the sort must be stable.
        var party = Party.Where(fighter => !fighter.IsDead).OrderBy(fighter => fighter.GetHeroId()).ToList();
        // Ids ascend here, so the lookup gets the lower one first. Three members A, B and C are
        // tried as AB, AC and BC.
        var pairs = new List<MixSkillComposeHero>();
        for (var i = 0; i < party.Count; i++)
            for (var j = i + 1; j < party.Count; j++)
                if (MixSkillLibrary.TryGetHeroComposeId(party[i].GetHeroId(), party[j].GetHeroId(), out var id))
                    pairs.Add(new(party[i], party[j], id));
        if (pairs.Count == 0) return null;
        var pair = pairs[RAND.Range(0, pairs.Count - 1)];
        // A roll above 5000 swaps the two, about every second time, so either may become the
        // caster.
        return RAND.Range(1, 10000) > 5000 ? new(pair.Hero_2, pair.Hero_1, pair.ComposeId) : pair;
    }

    /// <summary>Hits every enemy in the map.</summary>
    public void MixSkillEffect(MixSkillNode? leaf)
    {
        // Only the caster must live; a fallen second hero does not stop the strike.
        if (leaf == null || heroCompose is not { Hero_1: { IsDead: false } caster } pair) return;
        var level = GetLevel(caster);
        curDungeon.BroadCast(new MSG_ZGC_MIX_SKILL_EFFECT
        {
            InstanceId1 = caster.InstanceId,
            InstanceId2 = pair.Hero_2.InstanceId,
            ComposeId = pair.ComposeId,
        });
        var damage = MixSkillDamage.CalcDamage(level);
        foreach (var target in FindTargets(caster))
        {
            target.OnHit(caster, DamageType.MixSKill, damage, out _, 1);
            target.AddBuff(caster, leaf.BuffId, level, 1);
        }
    }

    /// <summary>
    /// Returns the shared list, which the next call clears: nothing inside the loop of
    /// MixSkillEffect may call this.
    /// </summary>
    protected List<FieldObject> FindTargets(FieldObject caster)
    {
        targets.Clear();
        caster.GetEnemyInSplash(caster, SplashType.Map, caster.Position, Vec2.zero, 999, 0, 0, targets, 999);
        return targets;
    }

    static int GetLevel(FieldObject caster) => caster switch
    {
        Hero hero => hero.HeroInfo.Level,
        PlayerChar player => player.HeroMng.GetHeroInfo(player.HeroId)?.Level ?? 1,
        _ => 1,
    };
}
