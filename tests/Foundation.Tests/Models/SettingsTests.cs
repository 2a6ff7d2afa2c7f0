/*
 * Checks settings that are kept as static values: the waiting time for each number of revivals,
 * and the constants.
 */
using System;
using ServerShared;

namespace Foundation.Tests.Models;

public class SettingsTests : ModelTestBase
{
    /// <summary>
    /// A step holds until the next one begins, and 30 applies before the first. Malformed parts
    /// such as '7' and '7:1:2' are skipped.
    /// </summary>
    [Theory]
    [InlineData("1:5|3:10|5:20", "30 5 5 10 10 20 20")]
    [InlineData("7|7:1:2||2:8", "30 30 8 8 8 8 8")]
    [InlineData("", "30 30 30 30 30 30 30")]
    public void Waiting_grows_with_the_revivals(string cell, string expected)
    {
        TeamLibrary.BuildReviveCD(cell);
        Assert.Equal(expected, string.Join(' ', Array.ConvertAll([0, 1, 2, 3, 4, 5, 6], TeamLibrary.GetReviveCD)));
    }

    [Fact]
    public void The_last_row_decides_all_constants()
    {
        Load("ConstConfig", "<c id='1' BroadcastLimit='9' RegionSize='4'/><c id='2' BroadcastLimit='50' CatchOfflinePlayer='2'/>");
        GameConfig.InitGameCongfig();
        // RegionSize from row 1 does not survive: row 2 lacks the cell, which reads as
        // int.MinValue.
        Assert.Equal((50, int.MinValue, false), (GameConfig.BroadcastLimit, GameConfig.RegionSize, GameConfig.CatchOfflinePlayer));
    }
}
