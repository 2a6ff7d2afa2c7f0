/// <summary>The growth factor of a soul ring by its age.</summary>
public class SoulRingScript
{
    /// <summary>
    /// Factor for ages above the last entry's 1000000; it does not continue the last level.
    /// </summary>
    const int BeyondTheTable = 1;

    /// <summary>
    /// Ages must rise strictly from entry to entry: the search stops at the first one that reaches
    /// the given age, and two equal neighbours would make the divisor of the interpolation zero.
    /// </summary>
    static readonly (float year, float level)[] year2level =
    [
        (0, 0), (10, 10), (50, 13), (80, 19), (160, 26), (280, 33), (400, 41),
        (520, 49), (640, 58), (820, 67), (940, 76), (1120, 86), (1240, 96), (1420, 107),
        (2320, 118), (3220, 128), (4120, 140), (5020, 151), (5920, 163), (6820, 175), (7720, 187),
        (8620, 199), (9520, 211), (10420, 224), (11320, 237), (12220, 250), (13120, 263), (14020, 276),
        (14920, 290), (15820, 304), (16720, 318), (17620, 332), (18520, 346), (19420, 360), (20320, 375),
        (21220, 390), (22720, 405), (24220, 420), (25720, 436), (27220, 452), (28720, 468), (30220, 484),
        (31720, 500), (33220, 517), (34720, 534), (36220, 552), (37720, 570), (39220, 588), (40720, 607),
        (42220, 627), (43720, 647), (45220, 667), (46720, 689), (48220, 711), (49720, 734), (51220, 759),
        (52720, 784), (54220, 811), (55720, 840), (57220, 870), (58720, 902), (60220, 937), (62320, 974),
        (64420, 1014), (66520, 1057), (68620, 1104), (70720, 1156), (72820, 1212), (74920, 1274), (77020, 1343),
        (79120, 1418), (81220, 1502), (83320, 1596), (85420, 1701), (87520, 1817), (89620, 1948), (91720, 2096),
        (93820, 2261), (95920, 2448), (98020, 2659), (100000, 2897), (1000000, 3167),
    ];

    /// <summary>Between two entries in a straight line, the fraction dropped.</summary>
    public int GetNatureGrowthFactor(int year)
    {
        // Age 0 and negative ages take the first level, 0, so the line is not extended below the
        // table.
        if (year <= year2level[0].year) return (int)year2level[0].level;
        for (var k = 1; k < year2level.Length; k++)
        {
            var (toYear, toLevel) = year2level[k];
            // Goes on to the first entry that reaches the age; the entry before it is then the
            // lower end of the line.
            if (year > toYear) continue;
            var (fromYear, fromLevel) = year2level[k - 1];
            // Age 30 lies between (10, 10) and (50, 13): 10 + 20 / 40 * 3 = 11.5, cut to 11. The
            // table's ages are floats, so the division keeps its fraction. An age equal to an
            // entry gets exactly that level.
            return (int)(fromLevel + (year - fromYear) / (toYear - fromYear) * (toLevel - fromLevel));
        }
        return BeyondTheTable;
    }
}
