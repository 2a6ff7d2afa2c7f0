namespace HomeServer;

/// <summary>Turns the story's pages for whoever wants to look at a later one: all that comes before counts as done and paid.</summary>
sealed class StoryMark(Keepers keepers, HomeTables tables)
{
    /// <param name="task">Behind the last one the story is told.</param>
    public bool Set(int uid, int task) => keepers.Database.Change(() =>
    {
        var level = 1;
        foreach (var row in tables.Rows("Task").Where(row => row.ID < task))
        {
            keepers.Goods.Give(uid, Reward.Read(row.GetString("Rewards")));
            if (row.GetInt("Type") != (int)TaskType.CompleteOneDungeon || tables.Row("DungeonReward", Parse.ToInt(row.GetString("Param"))) is not { } won) continue;
            keepers.Goods.Give(uid, Reward.Read(won.GetString("Rewards")).Where(reward => reward.Id > 0));
            level = Math.Max(level, won.GetInt("Level"));
        }
        keepers.Goods.Give(uid, tables.Rows("HeroNature").Select(row => new Reward(RewardType.Hero, row.ID, 1)));
        keepers.Database.Run("UPDATE characters SET task = $2, task_number = 0, level = max(level, $3) WHERE uid = $1", uid, task, level);
        keepers.Database.Run("UPDATE heroes SET level = max(level, $2) WHERE uid = $1", uid, level);
    });
}
