/*
 * Checks what server messages do to the player's state and which events they raise for the panels.
 * Check serializes a record, runs its responder through NET.ParseServerMsg in the same call, and
 * compares the events heard since the previous check. Events are heard only if a test has passed
 * their names to Listen; the others judge by state, tables or log. Steps within a test build on
 * each other, since the player's state stays between checks.
 */
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

namespace Client.Tests;

public sealed class ResponderTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly List<string> events = [];

    public ResponderTests()
    {
        NET.Init();
        // The messages below mean this player when they carry instance id 8.
        PLAYER.InitPlayer(new ActorInfo { uid = 5, id = 8 });
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Messages_raise_the_events_that_panels_wait_for()
    {
        // An event missing from this list goes unnoticed, so a check without expected events
        // speaks for these names alone.
        Listen(EventConst.FLOATING_TIPS, EventConst.DISCONNECT_TIPS, EventConst.UPDATE_UI_PLAYER_HP, EventConst.UPDATE_UI_OTHER_HP, EventConst.UI_BATTLE_HERO_INIT_SKILL,
            EventConst.UI_SKILL_INIT, EventConst.UI_BATTLE_HERO_ADD_SKILL_EMERGY, EventConst.ON_BATTLE_START, EventConst.UI_RESTORE_RELEASE_SKILL, EventConst.UI_BATTLE_PLAYER_REVIVE);
        Check(new MSG_ZGC_AUTOPATHFINDING { Result = 1 });
        Check(new MSG_ZGC_AUTOPATHFINDING { Result = 69 }, "FLOATING_TIPS map_crosslimit");
        Check(new MSG_GC_TO_ZONE { Result = 1 });
        Check(new MSG_GC_TO_ZONE { Result = 83 }, "DISCONNECT_TIPS True");
        Check(new MSG_GC_RECONNECT_LOGIN { Result = 1 });
        // Results 1 and 159 leave the player undisturbed, while 2 reports the connection as lost.
        Check(new MSG_GC_RECONNECT_LOGIN { Result = 159 });
        Check(new MSG_GC_RECONNECT_LOGIN { Result = 2 }, "DISCONNECT_TIPS ");
        Check(new MSG_GC_BROADCAST_LIST
        {
            List = { new MSG_GC_BROADCAST_INFO { Hp = new() { InstanceId = 8, Hp = -3, MaxHp = 9 } }, new MSG_GC_BROADCAST_INFO { Hp = new() { InstanceId = 77 } } },
        }, "UPDATE_UI_PLAYER_HP ");
        // The -3 is raised to 0. Instance 77 is nobody known, so no event for another's health is
        // heard.
        Assert.Equal((0, 9), (PLAYER.CurrentActorInfo.hp, PLAYER.CurrentActorInfo.maxHp));
        Check(new MSG_ZGC_REVIVE(), "UI_RESTORE_RELEASE_SKILL 8", "UI_BATTLE_PLAYER_REVIVE ");
        // Revival fills the health up to the maximum of 9 that the broadcast above has set.
        Assert.Equal(9, PLAYER.CurrentActorInfo.hp);
        Check(new MSG_ZGC_SKILL_ENERGY_LIST { List = { new MSG_ZGC_SKILL_ENERGY { HeroId = 1, SkillId = 2, Energy = 3, EnergyLimit = 4 } } },
            "UI_BATTLE_HERO_INIT_SKILL 1|2|3|4", "UI_SKILL_INIT ");
        // The event carries the new energy 3 from the list, not the added 9.
        Check(new MSG_ZGC_ADD_NORMAL_SKILL_ENERGY { InstanceId = 8, AddEnergy = 9, EnergyInfo = { new MSG_ZGC_SKILL_ENERGY_INFO { SkillId = 2, Energy = 3 } } },
            "UI_BATTLE_HERO_ADD_SKILL_EMERGY 8|2|3");
        Check(new MSG_ZGC_STARTFIGHTING { FirstStart = true }, "ON_BATTLE_START True");
    }

    [Fact]
    public void Incomplete_hero_records_start_the_battle_all_the_same()
    {
        Tables.Load(EmptyWorld.Content);
        using Logged log = new();
        Check(new MSG_ZGC_DUNGEON_EQUIPED_HERO
        {
            HeroNature =
            {
                new MSG_ZGC_EQUIP_HERO_INFO { HeroId = 3, SoulRings = { Ring(1, 1), Ring(2, 1) } },
                // What has the first one's id never takes its place, so the last one does.
                new MSG_ZGC_EQUIP_HERO_INFO { HeroId = 4, HeroNature = new(), SoulRings = { Ring(1, 1), Ring(1, 1), Ring(1, 2), Ring(5, 2) } },
                new MSG_ZGC_EQUIP_HERO_INFO { HeroId = 3, HeroNature = new() },
            },
        });
        // Hero 3 comes twice, once without its nature and once without rings; together the two
        // records give three lines, and neither stops the message from being handled.
        Assert.Equal(3, log.Lines.Count(line => line.StartsWith("[OnSetSoloDungeonHeroInfo] hero 3", StringComparison.Ordinal)));
        Assert.DoesNotContain(log.Lines, line => line.StartsWith("[OnSetSoloDungeonHeroInfo] hero 4", StringComparison.Ordinal));
        // Of the four rings, the second and third repeat id 1, which gives two lines. The fourth
        // has the new id 5 and takes position 2.
        Assert.Equal(2, log.Lines.Count(line => line == "魂环错误 id重复 伙伴id：4 魂环id:1"));

        static MSG_ZGC_EQUIP_HERO_SOULRING Ring(long id, int position) => new() { Id = id, Position = position };
    }

    [Fact]
    public void The_tables_of_the_world_are_read_when_it_is_entered()
    {
        ResManager.Inst.InitResData();
        // Must be parsed before InitXmls, which goes by this list. With time_type 2 the table
        // stays unread there and is read on entering the world.
        DataListManager.Inst.Parse("", "<idspace id='InitXml'><r id='1' name='Push' time_type='2'/></idspace>");
        ResManager.Inst.InitXmls();
        Assert.False(DataListManager.Inst.IsParse("Push"));
        Check(new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = 5 } });
        Assert.True(DataListManager.Inst.IsParse("Push"));
    }

    [Fact]
    public void A_new_key_keeps_the_one_before_and_a_garbled_one_changes_nothing()
    {
        Listen(EventConst.DISCONNECT_TIPS);
        // 61 * 53, e = 17, d = 2753: one character a block.
        NET.GAME_RES.PublicKey = Convert.ToBase64String([1, 17, 3233 >> 8, 3233 & 255]);
        Check(Key("a1"));
        // There is no key before the first one, so it fills both places.
        Assert.Equal(("a1", "a1"), (PLAYER.BlowFish, PLAYER.OldBlowFish));
        Check(Key("b2"));
        Check(Key("c3"));
        // The same key again must not move c3 into the old place, or b2 would be lost.
        Check(Key("c3"));
        Assert.Equal(("c3", "b2"), (PLAYER.BlowFish, PLAYER.OldBlowFish));
        var cipher = NET.Protocol!.blowFishInst;
        // A single digit, a trailing blank and a text that was not encrypted: each throws and
        // tells the player once, and leaves both keys and the cipher as they were.
        foreach (var garbled in new[] { Key("d"), Key("d4 "), new MSG_GC_BLOWFISHKEY { BlowfishKey = "no number" } })
        {
            Assert.ThrowsAny<Exception>(() => Check(garbled));
            Assert.Equal("DISCONNECT_TIPS ", Assert.Single(events));
            // Check clears the list itself only when it gets to its end, and here the exception
            // has left it early.
            events.Clear();
        }
        Assert.Equal(("c3", "b2", cipher), (PLAYER.BlowFish, PLAYER.OldBlowFish, NET.Protocol.blowFishInst));
        // The server has given it, though nobody can use it.
        var endless = new string('d', 114);
        Assert.ThrowsAny<Exception>(() => Check(Key(endless)));
        Assert.Equal((endless, "c3", cipher), (PLAYER.BlowFish, PLAYER.OldBlowFish, NET.Protocol.blowFishInst));

        // Encrypts with the private exponent what the client opens with the public one: each
        // character c becomes c^2753 mod 3233 in hex, and the blocks are joined by "@".
        static MSG_GC_BLOWFISHKEY Key(string text) => new() { BlowfishKey = string.Join('@', text.Select(c => BigInteger.ModPow(c, 2753, 3233).ToString("x"))) };
    }

    void Listen(params string[] names)
    {
        // The blank is written even when the parameter is null, hence the expected texts that end
        // in one.
        foreach (var name in names) EventManager.AddListener(name, param => events.Add($"{name} {param}"));
    }

    /// <summary>
    /// The type alone chooses the message id, and passing no expected text demands that no event
    /// was heard.
    /// </summary>
    void Check<T>(T record, params string[] expected) where T : class, IRecord<T>
    {
        var stream = NetMsgInStream.Get();
        var body = record.ToByteArray();
        stream.Reset(body, 0, body.Length);
        Assert.True(NET.ParseServerMsg(Id<T>.Value, stream));
        Assert.Equal(expected, events);
        events.Clear();
    }
}
