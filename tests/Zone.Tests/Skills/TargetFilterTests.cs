/*
 * Runs target filters over small groups of fighters written as text and checks which one remains.
 * Each entry becomes a fighter through Create, and the filter then cuts down the list it is given.
 */
namespace Zone.Tests.Skills;

public class TargetFilterTests : ZoneTest
{
    readonly Fighter self = new();

    /// <summary>a: side, distance, attack and defence, hit points of 1000.</summary>
    static Fighter Create(string text)
    {
        var parts = text.Split(' ');
        var fighter = new Fighter { IsAttacker = parts[0] == "enemy" };
        fighter.SetPosition(new Vec2(0, int.Parse(parts[1])));
        fighter.SetNatureBaseValue(NatureType.PRO_ATK, int.Parse(parts[2]));
        fighter.SetNatureBaseValue(NatureType.PRO_DEF, int.Parse(parts[2]));
        // Without a fourth part the maximum stays unset, which gives the hit point filter a
        // fighter that has no ratio to compare.
        if (parts.Length > 3)
        {
            fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
            fighter.SetNatureBaseValue(NatureType.PRO_HP, int.Parse(parts[3]));
        }
        return fighter;
    }

    /// <summary>
    /// The last value is an index into the fighters, and -1 means that nobody is left. Among equals
    /// the first wins: two enemies at distance 5 give index 1, the earlier one.
    /// </summary>
    [Theory]
    [InlineData(TargetFilterType.NeareastEnemy, "ally 1 0|enemy 5 0|enemy 5 1", 1)]
    [InlineData(TargetFilterType.NeareastEnemy, "ally 1 0|ally 2 0", -1)]
    [InlineData(TargetFilterType.FarthestEnemy, "ally 9 0|enemy 5 0|enemy 6 0", 2)]
    [InlineData(TargetFilterType.MaxAtkEnemy, "ally 1 900|enemy 1 500", 0)] // the first stands until a stronger enemy comes
    [InlineData(TargetFilterType.MaxAtkEnemy, "enemy 1 500|ally 1 900", 0)]
    [InlineData(TargetFilterType.MaxAtkAlly, "enemy 1 900|ally 1 500", 1)]
    [InlineData(TargetFilterType.MaxDefAlly, "enemy 1 900|ally 1 300|ally 1 300", 1)]
    [InlineData(TargetFilterType.MinHpRatio, "enemy 1 0|enemy 1 0 500|ally 1 0 300|ally 1 0 300", 2)] // the first has no attributes
    [InlineData(TargetFilterType.InDebuff, "enemy 1 0|ally 1 0", -1)]
    public void One_is_left(TargetFilterType filter, string fighters, int expected)
    {
        var all = new List<FieldObject>();
        foreach (var text in fighters.Split('|'))
            all.Add(Create(text));
        // The filter changes its list in place, so a copy keeps the indexes of the full list
        // valid.
        var targets = new List<FieldObject>(all);
        self.FilterTargets(targets, filter);
        Assert.Equal(expected < 0 ? [] : [all[expected]], targets);
    }
}
