/*
 * Checks which skills a hero may cast next and how casts move energy between skills. The
 * constructor, which xUnit runs anew for each test, gives the manager skills 1 to 7 in the order
 * of types, and a listener that writes energy events into told. Tests cast through AfterCasting
 * and read the outcome from Check, GetEnergy or told.
 */
using System.Collections.Generic;
using System.Linq;
using BattleClientLib;
using CustomEventSystem;
using ServerModels;

namespace Client.Tests;

public sealed class SkillManagerTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly HeroActor owner = new SceneObject("owner").Add<HeroActor>();
    readonly SkillManager skills;
    readonly List<string> told = [];

    public SkillManagerTests()
    {
        PLAYER.uid = 7;
        owner.Info = new ActorInfo { type = ActorType.Hero, uid = 7, id = 3 };
        skills = new(owner);
        EventManager.AddListener(EventConst.UPDATE_UI_SKILL_ENERGY, list => told.Add(string.Join(" ", (List<int>)list!)));
        for (var i = 0; i < types.Length; i++) skills.SkillList.Add(i + 1, new(Row(i + 1, types[i]), 1));
    }

    static readonly SkillType[] types =
        [SkillType.Normal_Attack_1, SkillType.Normal_Attack_2, SkillType.Normal_Attack_3, SkillType.Normal_Skill_2, SkillType.Body, SkillType.Body_Attack_1, SkillType.Body_Attack_2];

    public void Dispose() => world.Dispose();

    [Fact]
    public void Attacks_of_a_row_follow_one_another()
    {
        // Skills 1, 4 and 5 are open from the start; 2 and 3 wait for the attack before them, 6
        // and 7 for the real body.
        Assert.Equal([true, false, false, true, true, false, false], Allowed());
        skills.AfterCasting(skills.GetSkill(1)!);
        Assert.Equal([true, true, false, true, true, false, false], Allowed());
        skills.AfterCasting(skills.GetSkill(2)!);
        owner.InRealBody = true;
        Assert.Equal([true, false, true, true, true, true, false], Allowed());
        skills.AfterCasting(skills.GetSkill(6)!);
        Assert.True(skills.Check(skills.GetSkill(7)));
        Assert.False(skills.Check(null));
    }

    [Fact]
    public void Casts_charge_other_skills_in_solo_dungeons_only_and_spend_their_own()
    {
        skills.AfterCasting(skills.GetSkill(1)!);
        // Outside a solo dungeon the cast charges nothing, so no event comes.
        Assert.Empty(told);
        skills.isSoloDungeon = true;
        for (var i = 0; i < 4; i++) skills.AfterCasting(skills.GetSkill(1)!);
        Assert.Equal((3, true), (skills.GetEnergy(4), skills.IsEnergyEnough(4)));
        told.Clear();
        skills.AfterCasting(skills.GetSkill(4)!);
        // Others are charged before the caster pays: skill 5 rises to 1, then skill 4 falls from 3
        // to 0.
        Assert.Equal(["5 1 3 301", "4 0 3 102"], told);
        skills.AddEnergy(SkillType.Body, -5);
        // A plain int sum could overflow here; the result must still be the cap of 3. The unknown
        // skill 99 counts as empty.
        skills.AddEnergy(SkillType.Body, int.MaxValue);
        Assert.Equal((3, 0, false), (skills.GetEnergy(5), skills.GetEnergy(99), skills.IsEnergyEnough(99)));
    }

    bool[] Allowed() => [.. skills.SkillList.Values.Select(skills.Check)];

    static SkillModel Row(int id, SkillType type)
    {
        DataListManager.Inst.Parse("Skill", $"<idspace id='Skill{id}'><row id='{id}' Type='{(int)type}' Energy='3'/></idspace>");
        return new(DataListManager.Inst.GetData("Skill" + id, id)!);
    }
}
