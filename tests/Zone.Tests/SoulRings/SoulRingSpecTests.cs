/*
 * Tests that a soul ring's bonus raises maximum and current hit points together, and that a ring
 * finds its row by part of its id.
 */
namespace Zone.Tests.SoulRings;

public class SoulRingSpecTests : ZoneTest
{
    readonly Fighter fighter = new();

    [Fact]
    public void A_ring_for_hit_points_leaves_its_bearer_at_full_health()
    {
        Load("SoulRingSpec", "<d id='1' SpecType='2' Param_1='13' Param_2='10:5'/>");
        fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
        SoulRingSpecUtil.DoEffect([new(1, 1, 10, 1), new(2, 1, 10, 99)], fighter);
        Assert.Equal((1105, 1105), (fighter.GetMaxHp(), fighter.GetHp()));
    }

    [Fact]
    public void The_lower_half_of_a_rings_id_is_its_row()
    {
        Load("SoulRing", "<r id='3' SPAttrType='9' MainAttrType='1' UltAttrType='1'/>");
        var rings = new PlayerChar(1).SoulRingManager;
        // The id holds 7 in its upper 32 bits and 3 in its lower, so only row 3 can supply the 9.
        rings.AddSoulRing(1, (7L << 32) + 3, 1, 1, 10);
        Assert.Equal(9, rings.GetSoulRing(1, 1)!.SpecId);
    }
}
