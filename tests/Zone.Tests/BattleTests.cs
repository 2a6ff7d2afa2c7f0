using System.Linq;
using Google.Protobuf;
using Logger;

namespace Zone.Tests;

/// <summary>Whole battles without a window.</summary>
public class BattleTests : DungeonTest
{
    const float Frame = 1 / 30f;

    readonly List<string> alerts = [];
    readonly List<(uint Id, ByteString Body)> records = [];
    DungeonResult? result;

    public BattleTests()
    {
        Log.enable = true;
        PlatformLog.ErrorSink = alerts.Add;
        PlatformLog.Sink = _ => { };
        Host.Written = (id, record) => records.Add((id, record.ToByteString()));
        Host.Dispatched = (name, value) =>
        {
            if (name == "REQ_SOLO_DUNGEON_RESULT")
                result = (DungeonResult)value;
        };
    }

    public override void Dispose()
    {
        Log.enable = false;
        PlatformLog.ErrorSink = null;
        PlatformLog.Sink = Console.Error.WriteLine;
        base.Dispose();
    }

    [Fact]
    public void The_sample_battle_is_won_and_comes_out_the_same_again()
    {
        var seconds = Fight(seed: 7);
        Assert.Equal("", string.Join("\n", alerts.Distinct().Take(5)));
        Assert.Equal(DungeonResult.Success, result);
        Assert.InRange(seconds, 10, 110);
        var first = records.ToList();
        Fight(seed: 7);
        Assert.Equal(first, records);
    }

    /// <returns>Its length in seconds.</returns>
    float Fight(int seed)
    {
        records.Clear();
        result = null;
        Replay.Reset(seed, new DateTime(2024, 5, 1, 12, 0, 0));
        InitLibraries();
        Host.Player = Party();
        Host.CreateDungeon(Sample);
        using var dungeon = Host.Dungeon!;
        var seconds = 0f;
        for (; result == null && seconds < 130; seconds += Frame)
        {
            Replay.Tick(Frame);
            TimerManager.Instance.Update();
            dungeon.Update(Frame);
        }
        return seconds;
    }
}
