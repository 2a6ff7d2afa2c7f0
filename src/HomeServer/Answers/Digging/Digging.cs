namespace HomeServer;

/// <summary>What lies in the ground of the digging game.</summary>
sealed class Digging(HomeTables tables)
{
    const int Finds = 6;

    /// <summary>Six of one kind: the client says only how many were picked up.</summary>
    public DigRun Draw()
    {
        var ids = tables.Rows("DigReward").Select(row => row.ID).ToArray();
        return new([.. Enumerable.Repeat(Any(), Finds)], Any());

        int Any() => ids[Random.Shared.Next(ids.Length)];
    }

    /// <summary>What the runner picked up, and the chest if he reached it. Strips of the hard game have a second reward in it.</summary>
    public List<Reward> Pay(DigRun run, MSG_CG_SHOVEL_GAME_REWARDS end)
    {
        int[] chest = !end.Pass ? [] : tables.Row("ShovelDungeon_Diff", end.CheckPointId) == null ? [run.Pass] : [run.Pass, run.Pass];
        var ids = run.Finds.Take(Math.Clamp(end.CollideCount, 0, run.Finds.Count)).Concat(chest);
        return [.. ids.SelectMany(id => Reward.Read(tables.Row("DigReward", id)?.GetString("Rewards")))];
    }
}
