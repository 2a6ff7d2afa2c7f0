/*
 * Equips a hero with skills, triggers and special effects. BindSkills adds the skills that need no
 * ring, or a monster hero's whole set. InitAI, called by StartFighting, then starts a fresh hate
 * list and binds triggers, ring skills, bone effects, passive skills and step specials in turn.
 * The skills go into skillManager, which must exist, or they are skipped.
 */
namespace ZoneServerLib;

public partial class Hero
{
    /// <summary>
    /// Whole division: levels 0 to 9 give 1, and level 37 gives 3 + 1 = 4.
    /// </summary>
    int SkillLevel => HeroInfo.SoulSkillLevel / 10 + 1;

    public override void BindSkills()
    {
        foreach (var id in HeroDataModel.hero?.Skills ?? [])
        {
            if (SkillLibrary.GetSkillModel(id) is not { } model) continue;
            // Skills with a ring position are left to BindSoulRingSkills. A monster hero gets them
            // here instead: with a count of 3, positions up to 3 are added and 4 is not.
            if (!IsMonsterHero && model.SoulRingPos < 1) skillManager?.Add(id, SkillLevel);
            else if (IsMonsterHero && model.SoulRingPos <= MonsterHeroSoulRingCount)
                skillManager?.Add(id, MonsterHeroSkillLevel);
        }
    }

    public override void BindSoulRingSkills()
    {
        if (IsMonsterHero) return;
        var rings = new List<BattleSoulRingInfo>();
        // A robot's hero adds no ring skills, yet DoEffect still runs with an empty list.
        if (!OwnByRobot)
            foreach (var (skillId, ring) in GetRingSkills())
            {
                skillManager?.Add(skillId, SkillLevel);
                rings.Add(new(ring.Position, ring.Level, ring.Year, ring.SpecId));
            }
        SoulRingSpecUtil.DoEffect(rings, this);
    }

    /// <summary>The skills whose ring the hero wears, in the order of its model.</summary>
    IEnumerable<(int SkillId, SoulRingItem Ring)> GetRingSkills()
    {
        foreach (var id in HeroDataModel.hero?.Skills ?? [])
            if (SkillLibrary.GetSkillModel(id) is { SoulRingPos: > 0 and var position }
                && Owner.SoulRingManager.GetSoulRing(HeroDataModel.HeroId, position) is { } ring)
                yield return (id, ring);
    }

    public override void BindSoulBoneSkills()
    {
        base.BindSoulBoneSkills();
        var specs = new List<SoulBoneSpecModel>();
        // One bone may bring several models; they are gathered first so that DoEffect gets them
        // all in one call.
        foreach (var itemId in HeroInfo.GetSoulBoneInfo())
            specs.AddRange(SoulBoneLibrary.GetSpecModel4ItemId(itemId));
        SoulBoneSpecUtil.DoEffect(specs, this);
    }

    public override void InitAI()
    {
        // A hero never forgives.
        hateManager = new HeroHateManager(this, HateRange, HateRefreshTime, float.MaxValue);
        BindTriggers();
        BindSoulRingSkills();
        BindSoulBoneSkills();
        this.PassiveSkillEffect();
        StepsSpecialEffect();
        // Comes last, when the ring skills are already in the manager.
        if (skillManager != null) Owner.Write(skillManager.GetSkillEnergyMsg());
    }

    public void BindTriggers()
    {
        foreach (var id in HeroDataModel.hero?.Triggers ?? [])
            AddTrigger(new TriggerInHero(this, id));
        BindGodTriggers();
    }

    public void BindGodTriggers()
    {
        if (HeroInfo.GodType <= 0 || GodHeroLibrary.GetHeroGodDetailModel(HeroInfo.GodType) is not { } god) return;
        foreach (var id in god.Triggers)
            AddTrigger(new TriggerInGod(this, id));
    }

    /// <summary>Every six steps unlock one more special of the hero.</summary>
    public void StepsSpecialEffect()
    {
        if (HeroDataModel.hero is not { } model) return;
        // Step level 20 gives 20 / 6 = 3 specials. The smaller number wins, so steps beyond the
        // end of StepSpecial unlock nothing.
        var count = Math.Min(HeroInfo.StepsLevel / 6, model.StepSpecial.Count);
        for (var i = 0; i < count; i++)
            if (HeroLibrary.GeHeroStepSpecialModel(model.StepSpecial[i]) is { } special)
                SoulRingSpecUtil.DoSpecialEffect(this, special.Type, 0, special.Param1, (int)special.Param2.Value);
    }
}
