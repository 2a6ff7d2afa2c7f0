/*
 * Pins down the bytes of the records on the wire. Written pairs a record's name and fields with
 * the expected bytes, and the first test goes both ways, from fields to bytes and from bytes
 * through the parser back to bytes. The second test feeds in other encodings that a peer may send
 * and checks the one form in which they are written again. Both find the parser by the record's
 * name in Schemas and compare bytes as hexadecimal text.
 */
using System;
using System.Linq;
using Google.Protobuf;

namespace Protocol.Tests;

/// <summary>
/// The second test's cases show the rules of reading. A packed 05 and a loose 06 of one list become
/// a single packed list, 0A 02 05 06. A sub-record sent in two pieces is merged into one. When the
/// map key 5 comes twice the later entry wins, and as that has no value, only the key is written.
/// Field 1 of MSG_ZGC_REALBODY_TIME is a float, so when it arrives as the varint 08 01 it is kept
/// aside and written after the known fields.
/// </summary>
public class WireTests
{
    /// <summary>A record, its fields and its bytes as the servers write them.</summary>
    public static TheoryData<string, string, string> Written => new()
    {
        { "FRIEND_INFO", "{SendedHeart: true, FriendScore: 150}", "10 01 18 96 01" },
        { "MSG_ZGC_BROTHERS_RESPONSE", "{InviterUid: 5, ResponserUid: 7, Agree: true}", "10 05 18 07 20 01" },
        { "ZGC_THEMEPASS_EXP_INFO", "{ThemeType: 2, PassLevel: 10, Exp: 450, ExpItemCount: 3}", "08 02 10 0A 18 C2 03 20 03" },
        { "ZGC_LIMIT_TIME_GIFT", "{SatrtTime: -1, UidLow: 2147483648}", "10 FF FF FF FF FF FF FF FF FF 01 20 80 80 80 80 08" },
        { "MSG_ZGC_BUY_SHOP_ITEM", "{Result: 1, Item: {}, Rewards: [{}]}", "08 01 12 00 1A 00" },
        { "MSG_ZGC_SOUL_BONE_ITEM", "{UidHigh: 1, UidLow: 2}", "08 01 A0 01 02" },
        { "MSG_ZGC_CREATE_TEAM", "{Result: 1, Team: {TeamId: 9, CaptainUid: 5, TeamType: 2, Members: [{}]}}", "08 01 12 08 08 09 10 05 18 02 22 00" },
        { "MSG_ZGC_CHAT_TRUMPET_RESULT", "{Result: 2}", "08 02" },
        { "MSG_ZGC_CHECK_CHATLIMIT", "{ChatChannel: 3, ReasonId: 12}", "10 03 18 0C" },
        { "MSG_ZGC_ASK_INVITE_JOIN_TEAM", "{CapUid: 5, InviteUid: 7, CapName: '一', CapLevel: 30}", "08 05 10 07 1A 03 E4 B8 80 20 1E" },
        { "MSG_ZGC_ANCHOR_INFO", "{Id: 3, Num: 4294967296}", "08 03 10 80 80 80 80 10" },
        { "MSG_ZGC_CHOOSE_CAMP_RESULT", "{Camp: 2, RewardDiamond: 100, worships: [{}]}", "08 02 18 64 22 00" },
        { "MSG_ZGC_CULTIVATE_GIFT_OPEN", "{GiftType: 2, SubList: [{GiftId: 7, BuyState: 1}], CreateTime: 100}", "08 02 12 04 08 07 10 01 18 64" },
        { "MSG_ZGC_DAILY_RECHARGE_INFO", "{IdList: [1, 2], GetStateList: [0, 1]}", "0A 02 01 02 12 02 00 01" },
        { "Int64Type", "{Low: -2147483648}", "10 80 80 80 80 F8 FF FF FF FF 01" },
        { "MSG_ZGC_SYNC_CAMPBATTLE", "{SpecialEnd: 1, MyCampScore: 1}", "40 01 60 01" },
        { "MSG_ZGC_SYNC_CAMPBUILD_INFO", "{BuildBoxCount: 4, GridInfoList: [{}]}", "38 04 42 00" },
        { "MSG_ZGC_POP_RANK", "{page: 2, totalCount: 57}", "08 02 20 39" },
        { "MSG_ZGC_REALBODY_TIME", "{DuringTime: 1.5, OriginShapeTime: -0.0, InstanceId: 7}", "0D 00 00 C0 3F 18 07" },
        { "MSG_ZGC_MONSTER_LEAVE", "{InstanceIdList: {'5': true}}", "0A 04 08 05 10 01" },
        { "MSG_ZGC_RANK_LIST_BY_TYPE", "{RankType: 32, Page: 1, Count: 50, RankList: [{Uid: 9, Rank: 1}], OwnerInfo: {}}", "08 20 10 01 18 32 22 04 08 09 18 01 2A 00" },
        { "MSG_ZGC_RADIO_GIFT", "{ItemId: 5, Num: 2, Info: {Uid: 9}, AnchorId: 1}", "08 05 10 02 1A 02 08 09 20 01" },
        { "MSG_ZGC_RECHARGE_INFO", "{Money: 6, State: 1}", "1D 00 00 C0 40 20 01" },
        { "MSG_ZGC_RECHARGE_HISTORY", "{TotalCount: 1, Page: 1, Infos: [{OrderId: 'A1', State: 2}]}", "08 01 10 01 1A 06 12 02 41 31 20 02" },
        { "MSG_ZGC_TOWER_INFO", "{NodeId: 2, RewardList: [1, 2], LimitJob: 3, Result: 1}", "08 02 1A 02 01 02 48 03 50 01" },
        { "MSG_ZGC_INIT_TOWER_HERO_INFO", "{HeroHp: [{HeroId: 5, HpRatio: 0.5}], ReviveCount: 1}", "1A 07 08 05 15 00 00 00 3F 20 01" },
        { "MSG_ZGC_THEME_BOSS_INFO", "{Period: 3, Rewarded: [1, 2]}", "08 03 22 02 01 02" },
        { "MSG_ZGC_NPC_SIMPLE_INFO", "{X: 1}", "25 00 00 80 3F" },
        { "PLAYER_BASE_INFO", "{Research: 1}", "80 01 01" },
        { "MSG_ZGC_GOD_PATH_TRAIN_BODY", "{TrainBodyBuy: true}", "E0 02 01" },
        { "MSG_ZGC_GIFT_OPEN", "{UidLow: 4294967295}", "20 FF FF FF FF 0F" },
        { "CG_ITEM_RESOLVE_NEW", "{Uid: 4294967296, Num: 3}", "08 80 80 80 80 10 10 03" },
        { "MSG_CG_UPGRADE_EQUIPMENT", "{Slot: 3, Items: [{UidLow: 5, Num: 2}], HeroId: 10}", "08 03 12 04 10 05 18 02 18 0A" },
        { "MSG_CG_SMELT_SOULBONE", "{MainBones: [{UidLow: 1}], SecBones: [{UidLow: 2}]}", "0A 02 10 01 12 02 10 02" },
        { "MSG_CG_UPDATE_HERO_POS", "{HeroPos: [{HeroId: 12, PosId: 3}, {HeroId: 2, Delete: true}]}", "0A 04 08 0C 10 03 0A 04 08 02 18 01" },
        { "MSG_CG_TIP_OFF", "{DestUid: 7, Content: ['', 'ab']}", "08 07 22 00 22 02 61 62" },
        { "MSG_CG_GEOGRAPHY", "{Longitude: 1}", "09 00 00 00 00 00 00 F0 3F" },
        { "MSG_CG_CHARACTER_MOVE", "{x: 10.5}", "0D 00 00 28 41" },
        { "MSG_CG_CREATE_CHARACTER", "{Name: 'abc', Job: 2, Sex: 1, SystemFashionId: 1}", "0A 03 61 62 63 10 02 18 01 20 01" },
        { "MSG_CG_ITEM_SELL", "{MainType: 11, Items: [{UidHigh: 1, UidLow: 2, Num: 3}, {UidLow: 7, Num: 1}]}", "08 0B 12 06 08 01 10 02 18 03 12 04 10 07 18 01" },
        { "MSG_CG_INJECTION_EQUIPMENT", "{HeroId: 3, Slot: 2, InjectionSlots: [1, 2], Jewel: {UidLow: 9, Num: 1}}", "08 03 10 02 1A 02 01 02 22 04 10 09 18 01" },
        { "MSG_CG_EMAIL_READ", "{UidLow: 300, Id: 1001, SendTime: 65536}", "10 AC 02 18 E9 07 20 80 80 04" },
        { "MSG_CG_CHAT", "{ChatChannel: 1, Content: 'hi', EmojiId: 3}", "08 01 12 02 68 69 20 03" },
        { "MSG_CG_GET_HIDDER_WEAPON_REWARD", "{Id: 3, UseDiamond: true, RingNum: 300}", "08 03 18 01 20 AC 02" },
    };

    /// <summary>
    /// A tag is the field number times eight plus the wire type, so 10 opens field 2 as a varint.
    /// In the first row 96 01 is 22 + 1 * 128 = 150. A negative integer takes ten bytes, as
    /// SatrtTime does. A sub-record that is present but empty is still written, with length 0,
    /// while a scalar at its default is left out, and -0.0 counts as such.
    /// </summary>
    [Theory, MemberData(nameof(Written))]
    public void A_record_has_the_bytes_that_the_servers_write(string name, string fields, string bytes)
    {
        // Json turns {Uid: 9} into {"Uid": 9}. It quotes any word before a colon, so a text value
        // in the table must not contain one.
        var record = Parser(name).ParseJson(Json(fields));
        // Comparing text makes a failure show the differing bytes in the form of the table.
        Assert.Equal(bytes, Hex(record));
        // Equal bytes out do not prove that the parser can read them, so the expected bytes are
        // parsed and written once more.
        Assert.Equal(Parser(name).ParseFrom(Bytes(bytes)).ToByteArray(), record.ToByteArray());
    }

    /// <summary>Other bytes that peers may send, and the same record as it is written here.</summary>
    [Theory]
    [InlineData("MSG_ZGC_DRAW_MANAGER", "0A 01 05 08 06", "0A 02 05 06")]
    [InlineData("MSG_ZGC_COMPLETE_DELEGATION", "0A 02 08 03 0A 02 10 04", "0A 04 08 03 10 04")]
    [InlineData("MSG_ZGC_MONSTER_LEAVE", "0A 04 08 05 10 01 0A 02 08 05", "0A 02 08 05")]
    [InlineData("HELP_PLAYERINFO", "08 05 18 07 20 09", "08 05 20 09 18 07")]
    [InlineData("MSG_ZGC_REALBODY_TIME", "08 01 18 02", "18 02 08 01")]
    public void Other_forms_of_the_same_record_are_understood(string name, string received, string written) =>
        Assert.Equal(written, Hex(Parser(name).ParseFrom(Bytes(received))));

    /// <summary>
    /// Single throws if no record has the name or if two have it, so a misspelt row fails here and
    /// not in a comparison.
    /// </summary>
    static MessageParser Parser(string name) => Schemas.Records.Single(record => record.Name == name).Parser;

    // The table leaves out the quotes around names, which the library insists on.
    static string Json(string fields) => System.Text.RegularExpressions.Regex.Replace(fields.Replace('\'', '"'), @"(\w+):", "\"$1\":");

    /// <summary>
    /// Two capital digits for each byte with one space between them, which the rows must match
    /// exactly.
    /// </summary>
    static string Hex(IMessage record) => string.Join(' ', record.ToByteArray().Select(b => b.ToString("X2")));

    /// <summary>
    /// FromHexString accepts no spaces, so they go first; an odd number of digits throws.
    /// </summary>
    static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}
