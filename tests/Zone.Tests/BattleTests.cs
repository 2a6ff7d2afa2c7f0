/*
 * Plays complete battles of the sample dungeon and judges them by what the host is sent. The
 * constructor hooks into Host and PlatformLog: records written go to records, skill offers also to
 * offers, the dungeon's result to result, errors to alerts. Fight sets up a battle from a seed,
 * then answers offers and calls Step until there is a result. Equal seeds must give equal records,
 * so everything random or timed has to go through Repeatable.
 */
using System.Linq;
using DataProperty;
using Google.Protobuf;
using Helpers;
using Logger;
using Message.Client.Protocol.CGate;

namespace Zone.Tests;

/// <summary>Whole battles without a window. The player casts every skill as soon as it is offered.</summary>
public class BattleTests : DungeonTest
{
    const float Frame = 1 / 30f;

    readonly List<string> alerts = [];
    readonly List<(uint Id, ByteString Body)> records = [];
    readonly Queue<MSG_ZGC_HERO_SKILL_READY> offers = [];
    DungeonResult? result;

    public BattleTests()
    {
        Log.enable = true;
        PlatformLog.ErrorSink = alerts.Add;
        PlatformLog.Sink = _ => { };
        Host.Written = (id, record) =>
        {
            // Keeps the bytes and not the record, so later changes to the object cannot alter what
            // is compared.
            records.Add((id, record.ToByteString()));
            if (record is MSG_ZGC_HERO_SKILL_READY offer) offers.Enqueue(offer);
        };
        Host.Dispatched = (name, value) =>
        {
            if (name == "REQ_SOLO_DUNGEON_RESULT") result = (DungeonResult)value;
        };
    }

    public override void Dispose()
    {
        // The log switch and the sinks are static and would otherwise reach into tests that run
        // later.
        Log.enable = false;
        PlatformLog.ErrorSink = null;
        PlatformLog.Sink = Console.Error.WriteLine;
        base.Dispose();
    }

    [Fact]
    public void The_sample_battle_is_won_and_comes_out_the_same_again()
    {
        var seconds = Fight(7, 1);
        Assert.Equal(DungeonResult.Success, result);
        // The upper bound lies below the 130 seconds at which Fight gives up.
        Assert.InRange(seconds, 10, 110);
        // A copy is needed because the next Fight clears records.
        var first = records.ToList();
        Fight(7, 1);
        Assert.Equal(first, records);
        Fight(8, 1);
        Assert.NotEqual(first, records);
    }

    [Fact]
    public void Every_battle_ends_by_itself_and_without_errors()
    {
        var results = new HashSet<DungeonResult?>();
        for (var seed = 0; seed < 100; seed++)
        {
            // Strength runs from 0.02 for seed 0 to 2 for seed 99, so that both defeats and
            // victories occur. A battle cut off by time would add null to the set and fail the
            // comparison below.
            Fight(seed, strength: 0.02f * (seed + 1));
            results.Add(result);
        }
        Assert.Equal("", string.Join('\n', alerts.Distinct().Take(5)));
        Assert.Equal([DungeonResult.Failed, DungeonResult.Success], results.Order());
    }

    [Fact]
    public void Monsters_of_a_broken_row_stay_away_and_the_battle_goes_on()
    {
        List<string> warnings = [];
        PlatformLog.WarnSink = warnings.Add;
        // Replaces every monster row by one with the same id and a Triggers value that cannot be
        // read.
        Load("Monster", string.Concat(DataListManager.Inst.GetDataList("Monster")!.AllData.Keys.Select(id => $"<m id='{id}' Triggers='x'/>")));
        Fight(7, 1);
        Assert.NotNull(result);
        // Cleared here because Dispose resets only the other two sinks.
        PlatformLog.WarnSink = null;
        Assert.All(alerts, line => Assert.StartsWith("Table Monster, row ", line));
        // The first pair of numbers shows that no row is reported twice, the second value that
        // there was a report at all.
        Assert.Equal((alerts.Distinct().Count(), true), (alerts.Count, alerts.Count > 0));
        // A battle has up to some 3900 steps, so this bound fails if the missing monsters are
        // reported at every step.
        Assert.InRange(warnings.Count, 1, 10);
    }

    [Fact]
    public void At_speed_up_the_end_is_known_early_and_still_shown_in_full()
    {
        Repeatable.Reset(7, new DateTime(2024, 5, 1, 12, 0, 0));
        InitLibraries();
        Host.Player = Party();
        Host.CreateDungeon(Sample);
        using var dungeon = Host.Dungeon!;
        dungeon.SetSpeedUp(true);
        Patience.Until(() => result != null, () => Step(dungeon), 100_000);
        Assert.Equal(DungeonResult.Success, result);
        // When the result is known, the simulation is more than five times as far as the frame
        // being shown. The steps below let the shown frame catch up, and most records are written
        // only then.
        Assert.True(dungeon.SpeedUpFsmIndex > dungeon.FpsNum * 5);
        var shown = records.Count;
        Patience.Until(() => dungeon.FpsNum > dungeon.SpeedUpFsmIndex, () => Step(dungeon), 100_000);
        Assert.True(records.Count > shown * 5);
        Assert.Empty(alerts);
    }

    /// <param name="strength">Factor on the heroes' attributes.</param>
    /// <returns>Its length in seconds.</returns>
    float Fight(int seed, float strength)
    {
        records.Clear();
        offers.Clear();
        result = null;
        // Comes before the libraries and the party are set up, so that seed and clock are the same
        // from the first use on.
        Repeatable.Reset(seed, new DateTime(2024, 5, 1, 12, 0, 0));
        InitLibraries();
        Host.Player = Party(strength);
        Host.CreateDungeon(Sample);
        using var dungeon = Host.Dungeon!;
        var seconds = 0f;
        // If the time runs out, result stays null and the returned length is about 130.
        for (; result == null && seconds < 130; seconds += Frame)
        {
            // Offers are collected while the dungeon runs and answered here, between two steps,
            // not inside the callback that announced them.
            while (offers.TryDequeue(out var offer))
                LocalGateServer.Inst.OnCastHeroSkill(new MSG_CG_CAST_HERO_SKILL { HeroId = offer.HeroId, SkillId = offer.SkillId });
            Step(dungeon);
        }
        return seconds;
    }

    /// <summary>
    /// Clock, timers and dungeon advance in this order by the same frame, so timers that are due
    /// run before the dungeon's own update.
    /// </summary>
    static void Step(DungeonMap dungeon)
    {
        Repeatable.Tick(Frame);
        TimerManager.Instance.Update();
        dungeon.Update(Frame);
    }
}
