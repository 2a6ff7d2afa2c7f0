namespace Zone.Tests.Maps;

public class DungeonMapTests : DungeonTest
{
    [Fact]
    public void A_battle_that_nobody_enters_starts_when_it_is_ready()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        Run(dungeon, 2.9f);
        Assert.Equal(DungeonState.Open, dungeon.State);
        Run(dungeon, 0.1f);
        Assert.Equal(DungeonState.Started, dungeon.State);
        Assert.Equal(BaseApi.now, dungeon.StartTime);
        Assert.Equal(120, dungeon.StopTime);
        Run(dungeon, 121);
        Assert.InRange(dungeon.StopTime, -1.1f, -0.9f);
        Assert.Equal(121, dungeon.GetFinishTime());
    }

    static void Run(DungeonMap dungeon, float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= 0.1f)
        {
            Replay.Tick(0.1f);
            dungeon.Update(0.1f);
        }
    }
}
