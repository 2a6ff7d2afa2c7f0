/*
 * Gives the skill manager the skills of the main hero's model, split by SoulRingPos: BindSkills
 * adds those below 1, BindSoulRingSkills those above 0 for which a ring sits in that position.
 * Without a hero record or model, both add nothing.
 */
namespace ZoneServerLib;

public partial class PlayerChar
{
    public override void BindSkills()
    {
        if (HeroMng.GetPlayerHeroInfo() is not { } info || HeroLibrary.GetHeroModel(HeroId) is not { } model) return;
        foreach (var id in model.Skills)
            if (SkillLibrary.GetSkillModel(id) is { SoulRingPos: < 1 }) skillManager?.Add(id, GetSkillLevel(info));
    }

    public override void BindSoulRingSkills()
    {
        if (HeroMng.GetPlayerHeroInfo() is not { } info || HeroLibrary.GetHeroModel(HeroId) is not { } model) return;
        var rings = new List<BattleSoulRingInfo>();
        foreach (var id in model.Skills)
            if (SkillLibrary.GetSkillModel(id) is { SoulRingPos: > 0 and var position }
                && SoulRingManager.GetSoulRing(model.Id, position) is { } ring)
            {
                skillManager?.Add(id, GetSkillLevel(info));
                rings.Add(new(position, ring.Level, ring.Year, ring.SpecId));
            }
        // Called once after the loop, so that it sees all rings together.
        SoulRingSpecUtil.DoEffect(rings, this);
    }

    /// <summary>
    /// Integer division: 0 to 9 give level 1, 10 gives 2, 25 gives 3.
    /// </summary>
    static int GetSkillLevel(HeroInfo info) => info.SoulSkillLevel / 10 + 1;
}
