/*
 * Checks the models of soul rings and bones together with the rules that derive growth and colour
 * from a ring's age. Models come from rows put in place with Load, and broken cells show up as
 * null models, shortened lists or lines in Log. Bones combine two tables: the item row names
 * specials and their growth, and SoulBoneSpec describes each special.
 */
using System;
using CommonUtility;
using Foundation.Tests.Models;
using ServerShared;

public class SoulItemTests : ModelTestBase
{
    [Fact]
    public void Rings_name_the_attributes_they_raise()
    {
        // Attribute numbers become NatureType values, 16 being PRO_ATK and 19 PRO_DEF, with the
        // empty piece skipped. The x in row 2 voids that model.
        Load("SoulRing", "<r id='1' SubType='3' AbTime='90' MainAttrType='16||19'/><r id='2' UltAttrType='16|x'/>");
        var ring = SoulRingbrary.GetSoulRingModel(1)!;
        Assert.Equal([NatureType.PRO_ATK, NatureType.PRO_DEF], ring.MainAttrTypes);
        Assert.Empty(ring.UltAttrTypes);
        Assert.Equal((3, TimeSpan.FromSeconds(90)), (ring.Position, ring.AbTime));
        Assert.Null(SoulRingbrary.GetSoulRingModel(2));
        Assert.Contains("column UltAttrType", Assert.Single(Log));
    }

    /// <summary>
    /// Ages below zero give 0, and 1000000 is the last age on the scale: one year more falls back
    /// to 1.
    /// </summary>
    [Theory]
    [InlineData(-5, 0)]
    [InlineData(5, 5)]
    [InlineData(10, 10)]
    [InlineData(100, 20)]
    [InlineData(1000, 79)]
    [InlineData(100000, 2897)]
    [InlineData(1000000, 3167)]
    [InlineData(1000001, 1)]
    public void Older_rings_are_stronger(int year, float growth) => Assert.Equal(growth, SoulRingTool.GetNatureGrowthFactor(year));

    [Fact]
    public void Age_decides_the_colour()
    {
        Load("SoulRingColor", "<c id='1' Color='4' MinYear='0' MaxYear='999'/><c id='2' Color='2' MinYear='1000' MaxYear='4999'/>");
        // Both ends of a colour band belong to it, and 5000, past the last band, gives 1.
        Assert.Equal((4, 2, 1), (SoulRingTool.GetSoulRingColorByYear(999), SoulRingTool.GetSoulRingColorByYear(1000), SoulRingTool.GetSoulRingColorByYear(5000)));
    }

    [Fact]
    public void Bones_hand_out_copies_of_their_specials()
    {
        // SpecSkill pairs a special's id with its growth and keeps the cell's order. Special 999
        // has no row and is dropped without a log line, and the x in the range reads as 0.
        Load("SoulBoneItems", "<b id='1' mainPropertyRange='100:x' SpecSkill='502:2|501:1.5|999:1'/>");
        Load("SoulBoneSpec", "<s id='501' SpecType='2' Param_1='16' Param_2='2:10'/><s id='502' SpecType='5'/>");
        var specs = SoulBoneLibrary.GetSpecModel4ItemId(1);
        Assert.Equal([(502, 2f), (501, 1.5f)], specs.ConvertAll(spec => (spec.Id, spec.growth)));
        Assert.Equal((16, 2f, 10f), (specs[1].Param1, specs[1].Param2.Key, specs[1].Param2.Value));
        // Growth belongs to the item, so each call returns copies; the special fetched by itself
        // still has growth 0.
        Assert.NotSame(specs[0], SoulBoneLibrary.GetSpecModel4ItemId(1)[0]);
        Assert.Equal(0, SoulBoneLibrary.InitSoulBoneSpec(501)!.growth);
        Assert.Equal((100, 0), (SoulBoneLibrary.GetItemInfo(1)!.MainNatureSection.Begin, SoulBoneLibrary.GetItemInfo(1)!.MainNatureSection.End));
        Assert.Empty(Log);
        Assert.Empty(SoulBoneLibrary.GetSpecModel4ItemId(9));
    }

    [Fact]
    public void Broken_bones_are_reported()
    {
        // Item 1 survives its two faults, a range of one number and an empty skill piece. Item 2
        // is lost because its special's id is no integer.
        Load("SoulBoneItems", "<b id='1' mainPropertyRange='100' SpecSkill='501:1.5|'/><b id='2' mainPropertyRange='1:2' SpecSkill='x:1'/>");
        Assert.Single(SoulBoneLibrary.GetItemInfo(1)!.SpecSkills);
        Assert.Null(SoulBoneLibrary.GetItemInfo(2));
        Assert.Equal(["InitItem With section error ,part id 1,section 100", "soulboneitems specskill param 501:1.5| error",
            "Table SoulBoneItems, row 2, column SpecSkill: not an integer: \"x\""], Log);
    }
}
