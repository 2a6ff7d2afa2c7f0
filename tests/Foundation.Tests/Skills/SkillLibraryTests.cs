/*
 * Checks how skill rows and effect rows become models, and what the models answer. Library tests
 * load whole tables and look skills up by id; model tests build a SkillModel or SkillEffectModel
 * straight from a single row made by Cells. That row has id 1, which is why the look tables here
 * refer to 1. Built skills are kept, and reports go to the Log of the base class.
 */
using System.Linq;
using Foundation.Tests.Models;
using ServerModels;
using ServerShared;

public class SkillLibraryTests : ModelTestBase
{
    [Fact]
    public void A_skill_lists_the_effects_that_exist_in_their_order()
    {
        Load("SkillEffect", "<r id='3' T='1'/><r id='1' T='2'/>");
        Load("Skill", "<r id='5' Type='101' EffectList='1|2|3' MultipleTime='0.5||1'/>");
        var skill = SkillLibrary.GetSkillModel(5)!;
        // The order comes from EffectList, not from the table, where 3 stands first. The missing
        // effect 2 is reported and left out without costing the skill.
        Assert.Equal([1, 3], skill.SkillEffectModelList.Select(effect => effect.Id));
        Assert.Equal([0.5f, 1], skill.MultipleTime);
        Assert.Same(skill, SkillLibrary.GetSkillModel(5));
        Assert.Equal("[SkillEffectLibrary] SkillEffect.xml中不包含id：2", Assert.Single(Log));
        Assert.Null(SkillLibrary.GetSkillModel(6));
        Assert.Equal("[SkillLibrary] Skill.xml中不包含id：6", Log[^1]);
    }

    /// <summary>
    /// An absent EffectList counts as broken just like an unreadable one, and NaN is refused
    /// although it parses as a float.
    /// </summary>
    [Theory]
    [InlineData("EffectList='1|x'", "EffectList")]
    [InlineData("", "EffectList")]
    [InlineData("EffectList='1' MultipleTime='1|NaN'", "MultipleTime")]
    public void A_broken_cell_costs_its_skill_and_is_reported_once(string cells, string column)
    {
        Load("SkillEffect", "<r id='1'/>");
        Load("Skill", $"<r id='5' {cells}/><r id='6' EffectList='1'/>");
        Assert.Null(SkillLibrary.GetSkillModel(5));
        Assert.Null(SkillLibrary.GetSkillModel(5));
        Assert.StartsWith($"Table Skill, row 5, column {column}:", Assert.Single(Log));
        Assert.NotNull(SkillLibrary.GetSkillModel(6));
        // The failure is remembered, which keeps the second lookup silent, but only until the
        // table is loaded again.
        Load("Skill", "<r id='5' EffectList='1'/>");
        Assert.NotNull(SkillLibrary.GetSkillModel(5));
    }

    /// <summary>
    /// One to three parts fill start, loop and end in that order, and the effect animation is the
    /// last part given. Four parts are refused as a whole, so even the start stays null.
    /// </summary>
    [Theory]
    [InlineData("a||b||c", "a", "b", "c", "c")]
    [InlineData("a||b", "a", "b", null, "b")]
    [InlineData("a", "a", null, null, "a")]
    [InlineData("a||b||c||d", null, null, null, null)]
    public void Animations(string cell, string? start, string? loop, string? end, string? effect)
    {
        Load("SkillClientEffect", $"<r id='1' Anim='{cell}' Effect='x||y'/>");
        var skill = new SkillModel(Cells.Row(""));
        Assert.Equal((start, loop, end, effect), (skill.StartAnim, skill.LoopAnim, skill.EndAnim, skill.GetSkillEffectAnim()));
        Assert.Equal(["x", "y"], skill.GetSkillClientEff(0).SelfEffect!);
        // An index without a look gives an object with null lists, so callers need not test the
        // object itself for null.
        Assert.Null(skill.GetSkillClientEff(-1).TargetEffect);
    }

    [Fact]
    public void God_forms_have_looks_of_their_own()
    {
        // The name joins skill id and form, so '1_3' is form 3 of skill 1; the row id 9 plays no
        // part in the lookup.
        Load("GodSkillClientEffect", "<r id='9' name='1_3' Effect='god'/>");
        var skill = new SkillModel(Cells.Row(""));
        Assert.Equal(["god"], skill.GetSkillClientEff(3).SelfEffect!);
        Assert.Same(skill.GetSkillClientEff(3), skill.GetSkillClientEff(3));
        Assert.Null(skill.GetSkillClientEff(4).SelfEffect);
    }

    /// <summary>
    /// Normal and releasable overlap without being the same: 104 is only the first, 301 only the
    /// second. IsSkill is true for whatever is not a normal attack, so 404 is still a skill.
    /// </summary>
    [Theory]
    [InlineData(3, true, false, false, false)]
    [InlineData(101, false, true, true, false)]
    [InlineData(104, false, true, false, false)]
    [InlineData(199, false, true, true, false)]
    [InlineData(301, false, false, true, false)]
    [InlineData(403, false, false, false, true)]
    [InlineData(404, false, false, false, false)]
    public void Kinds_of_skills(int type, bool attack, bool normal, bool canRelease, bool realBody)
    {
        var skill = new SkillModel(Cells.Row($"Type='{type}'"));
        Assert.Equal((attack, !attack, normal, canRelease, realBody),
            (skill.IsNormalAttack(), skill.IsSkill(), skill.IsNormalSkill(), skill.IsCanReleaseSkill(), skill.IsRealBodySkill()));
    }

    [Fact]
    public void Growth_of_an_unknown_level_is_none()
    {
        Load("SkillGrowth", "<r id='2' Growth='30'/>");
        // Level 1 has no row and gives 0, so it adds nothing.
        Assert.Equal((0, 30), (SkillLibrary.GetSkillGrowth(1), SkillLibrary.GetSkillGrowth(2)));
    }

    /// <summary>
    /// Pan is the whole angle in degrees: half of 90 is 45, whose tangent is 1. From 180 on the
    /// tangent would be unbounded or negative, so float.MaxValue stands for a half plane; negative
    /// angles give 0.
    /// </summary>
    [Theory]
    [InlineData("Pan='90'", 1)]
    [InlineData("Pan='180'", float.MaxValue)]
    [InlineData("Pan='360'", float.MaxValue)]
    [InlineData("Pan='-90'", 0)]
    [InlineData("", 0)]
    public void Sector_angles(string cell, float tangent) =>
        Assert.Equal(tangent, new SkillEffectModel(Cells.Row(cell)).HalfPanTangent);

    [Fact]
    public void After_event_parameters_are_a_number_or_a_list()
    {
        // A lone number fills both the single parameter and the list. Several numbers leave the
        // single one at 0, and an absent cell leaves the list null, not empty. Only an Alarm of 1
        // reads as true.
        var one = new SkillEffectModel(Cells.Row("AfterEventParam='5' Alarm='1'"));
        Assert.Equal((5, true), (one.AfterEventParam, one.SkillAlarm));
        Assert.Equal([5], one.AfterEventParamList!);
        var two = new SkillEffectModel(Cells.Row("AfterEventParam='5|6' Alarm='2'"));
        Assert.Equal((0, false), (two.AfterEventParam, two.SkillAlarm));
        Assert.Equal([5, 6], two.AfterEventParamList!);
        Assert.Null(new SkillEffectModel(Cells.Row("")).AfterEventParamList);
    }

    [Fact]
    public void An_enhancement_stands_in_only_while_it_is_enabled_and_allowed()
    {
        // Both models come from equal empty rows, so only the identity of the object tells which
        // one is in use.
        var basic = new SkillEffectModel(Cells.Row(""));
        var enhanced = new SkillEffectModel(Cells.Row(""));
        var effect = new SkillEffect(basic, 1);
        effect.SetEnhanceModel(enhanced);
        effect.SetEnhancePolicy(new SkillEffectEnhancePolicy(Cells.Row("ReplaceAfterEvent='true'")));
        Assert.Same(basic, effect.GetModel());
        Assert.True(effect.DoBasicAfterEvent());
        // The policy alone changes nothing: the enhanced model and the suppressed basic event both
        // wait for this switch.
        effect.EnbaleEnhance(true);
        Assert.Same(enhanced, effect.GetModel());
        Assert.False(effect.DoBasicAfterEvent());
        // Still enabled, but this policy limits the enhancement to the after event, so the basic
        // model returns. It does not replace the event either, so the basic one runs again.
        effect.SetEnhancePolicy(new SkillEffectEnhancePolicy(Cells.Row("OnlyAfterEvent='true'")));
        Assert.Same(basic, effect.GetModel());
        Assert.True(effect.DoBasicAfterEvent());
    }
}
