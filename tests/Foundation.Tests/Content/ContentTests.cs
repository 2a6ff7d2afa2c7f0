/*
 * Feeds small XML tables to TableCheck and compares the complaints it returns, then asks
 * ContentFolder for paths inside and outside its root. The table tests first call Load and then
 * build a new BattleTables, whose Tables entry supplies the description that the loaded rows are
 * checked against. One complaint list covers a single table, the other all tables of a
 * BattleTables.
 */
using System;
using System.IO;
using System.Linq;
using Checks;
using DataProperty;
using Foundation.Tests.Models;
using Helpers;

namespace Foundation.Tests.Content;

public class ContentTests : ModelTestBase
{
    [Fact]
    public void Broken_cells_and_references_are_found()
    {
        Load("Domain", "<d id='1' TargetType='1' EventType='1' EventParam='7'/><d id='2' TargetType='x' EventType='0' EventParam='0' Evnt='1'/>");
        Load("Buff", "<b id='8'/>");
        // The list is compared in order: for row 2 the complaint on Evnt comes before the one on
        // TargetType, although the row names them the other way round.
        Assert.Equal(
            [
                "Domain 1 EventParam: \"7\" is not in Buff",
                "Domain 2 Evnt: nothing reads this column",
                "Domain 2 TargetType: \"x\" is no integer",
            ],
            TableCheck.Complaints("Domain", new BattleTables().Tables["Domain"]));
        Load("XmlMapping", "<x id='1' name='Domain'/><x id='2' name='Secret'/>");
        var all = TableCheck.Complaints([new BattleTables()]).ToList();
        Assert.Contains("Secret: nothing describes this table", all);
        Assert.Contains("Mark: XmlMapping does not name this table", all);
    }

    [Theory]
    [InlineData("MapId='1' GenType='2'", false)]
    [InlineData("MapId='1' GenType='1'", true)]
    [InlineData("MapId='2' GenType='2'", true)]
    public void A_monster_that_calls_where_nobody_waits_is_found(string called, bool isFault)
    {
        // The second handler, type 7 with parameter 9, produces the call "9" that the complaint
        // quotes.
        Load("TriggerInMonster", "<t id='3' HandlerType_1='1' HandlerParam_1='5' HandlerType_2='7' HandlerParam_2='9'/>");
        Load("Monster", "<m id='4' Triggers='3'/>");
        // Generator 8 places monster 4 and so trigger 3. Only a generator 9 on the same map with
        // GenType 2 silences the complaint.
        Load("ZoneMonster", $"<z id='8' MapId='1' MonsterId='4'/><z id='9' MonsterId='0' {called}/>");
        Assert.Equal(isFault, TableCheck.Complaints("ZoneMonster", new BattleTables().Tables["ZoneMonster"])
            .Contains("ZoneMonster 8 MonsterId: \"4\" has trigger 3, which calls \"9\": no generator of 1 that waits for calls"));
    }

    [Fact]
    public void A_path_never_leaves_the_folder()
    {
        var content = new ContentFolder(Path.Combine(Repository.Content, "XML"));
        Assert.NotNull(content.Bytes("Client/Zone"));
        Assert.Null(content.Bytes("../Grid/field"));
        Assert.Null(content.Bytes(Path.Combine(Repository.Content, "Grid/field")));
        Assert.Null(content.Bytes("Client/No"));
    }
}
