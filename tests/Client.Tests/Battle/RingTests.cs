/*
 * Fights one battle twice for each kind of ring, with the same seed and only a ring's age changed,
 * and expects different statistics. Kinds collects the ids from the game's tables with the pattern
 * Given, and Fight puts the rings on the party and returns the battle's data as text. The
 * constructor has to load the tables first, as Fight replaces the party in them.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Battle;
using Runner;
using ServerShared;

namespace Client.Tests;

public sealed partial class RingTests : IDisposable
{
    const int Dungeon = 9106;

    readonly EmptyWorld world = new();

    public RingTests() => Tables.Load(EmptyWorld.Content);

    public void Dispose() => world.Dispose();

    /// <summary>All that heroes bring along or the story gives.</summary>
    public static TheoryData<int> Kinds =>
    [
        .. new[] { "Server/HeroRing", "Client/Task", "Client/DungeonReward" }
            .SelectMany(static table => Given().Matches(TextOf(table))).Select(static ring => int.Parse(ring.Groups[1].Value)).Distinct().Order(),
    ];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void An_older_ring_is_felt_and_the_book_says_how(int kind)
    {
        Assert.NotEqual(Fight(kind, 800), Fight(kind, 1_000_000));
        foreach (var folder in (string[])["Client", "l10n_EN_gen/Client"]) Assert.Contains($"name=\"ring {kind}\"", TextOf(folder + "/Text_Heroes"));
    }

    /// <summary>
    /// Takes 101 out of "3:101:1". The word boundary keeps "13:101:1" from matching.
    /// </summary>
    [GeneratedRegex(@"\b3:(\d+):\d+")]
    private static partial Regex Given();

    static string TextOf(string table) => File.ReadAllText(Path.Combine(EmptyWorld.Content, $"XML/{table}.xml"));

    /// <returns>Who did what, when everybody wears such a ring beside a young one of its kind.</returns>
    static string Fight(int kind, int years)
    {
        var party = XElement.Parse(TextOf("Client/GuideBattleHero"));
        // The bit above the lower 32 gives the second ring an id of its own while those 32 still
        // hold the kind: kind 5 becomes 4294967301.
        foreach (var hero in party.Elements()) hero.SetAttributeValue("SoulRing", $"{kind}:1:1:800||{1L << 32 | (uint)kind}:1:2:{years}");
        DataListManager.Inst.Parse(null, party.ToString());
        LibraryCaches.Reset();
        using BareBattle battle = new(Dungeon, 7) { HasPlot = false };
        battle.Start();
        battle.Until(() => battle.Result != null);
        return battle.Dungeon!.BattleDataManager!.GenerateBattleDataMsg(PLAYER.uid).ToString();
    }
}
