namespace HomeServer;

/// <summary>What lies in the ground of the digging game.</summary>
sealed class Digging(HomeTables tables)
{
    const int Finds = 6;

    public DigRun Draw()
    {
        var ids = tables.Rows("DigReward").Select(row => row.ID).ToArray();
        return new([.. Random.Shared.GetItems(ids, Finds)], ids[Random.Shared.Next(ids.Length)]);
    }

    /// <param name="touched">How many finds the runner picked up, in the order in which they lay.</param>
    public List<Reward> Pay(DigRun run, int touched, bool hasPassed)
    {
        var ids = run.Finds.Take(Math.Clamp(touched, 0, run.Finds.Count)).Concat(hasPassed ? [run.Pass] : []);
        return [.. ids.SelectMany(id => Reward.Read(tables.Row("DigReward", id)?.GetString("Rewards")))];
    }
}
