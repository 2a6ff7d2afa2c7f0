/*
 * Checks the ids that Schemas collects from the id generators: their form, that no two records
 * share one, and a sample of exact values.
 */
using System.Linq;

namespace Protocol.Tests;

public class IdTests
{
    /// <summary>
    /// Zero stands for a record without an id and may occur repeatedly, so it is left out. In
    /// hexadecimal an id must read as a known pair of digits, a 0 and four decimal digits:
    /// 0x2100124 passes, 0x210000A would not.
    /// </summary>
    [Fact]
    public void Ids_are_distinct_and_read_as_decimal()
    {
        var ids = Schemas.Ids.Values.Where(id => id != 0).ToList();
        Assert.Equal(ids.Count, ids.Distinct().Count());
        Assert.All(ids, id => Assert.Matches("^(12|17|21|25|71)0[0-9]{4}$", id.ToString("X")));
    }

    /// <summary>
    /// The same last digits may occur under two prefixes, as 0x2100304 and 0x2500304 do. A record
    /// missing from the dictionary throws, even where 0 is expected.
    /// </summary>
    [Theory]
    [InlineData("MODEL_INFO", 0x2100009)]
    [InlineData("MSG_GC_CHARACTER_INFO", 0x2100010)]
    [InlineData("MSG_GC_HEARTBEAT", 0x2100015)]
    [InlineData("MSG_ZGC_LOGIN_FREEZE", 0x2100031)]
    [InlineData("MSG_ZGC_BATTLEPOWER", 0x2100124)]
    [InlineData("MSG_ZGC_ITEM_ID", 0x1200218)]
    [InlineData("MSG_ZGC_SHOP_SOULBONE_BONUS", 0x2100304)]
    [InlineData("MSG_ZGC_SHOP_SOULBONE_REWARD", 0x2500304)]
    [InlineData("MSG_ZGC_FRIEND_RECENT_LIST", 0x2100409)]
    [InlineData("MSG_ZGC_DAMAGE", 0x2102000)]
    [InlineData("MSG_ZGC_INVITE_JOIN_TEAM", 0x2102514)]
    [InlineData("MSG_ZGC_GET_CROSS_BOSS_RANK_REWARD", 0x2105705)]
    [InlineData("MSG_CG_CHARACTER_LIST", 0x1200010)]
    [InlineData("MSG_CG_EQUIP_SOULBONE", 0x1200109)]
    [InlineData("MSG_CG_ITEM_FORGE", 0x1200110)]
    [InlineData("MSG_CG_TRANSFER_ENTER_MAP", 0x1204800)]
    [InlineData("MSG_CG_GET_CROSS_BOSS_RANK_REWARD", 0x1205657)]
    [InlineData("MSG_CB_SERVER_STATE", 0x1700004)]
    [InlineData("MSG_BC_LOGIN_SERVERS", 0x7100003)]
    [InlineData("MSG_BC_SERVER_STATE", 0)]
    [InlineData("MSG_CG_ITEM_USER_INFO", 0)]
    public void A_record_has_the_id_that_the_servers_use(string record, uint id) => Assert.Equal(id, Schemas.Ids[record]);
}
