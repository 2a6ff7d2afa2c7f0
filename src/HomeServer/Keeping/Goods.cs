namespace HomeServer;

/// <summary>What somebody owns: currencies, things, fragments. Heroes and rings have keepers of their own.</summary>
sealed class Goods(Database database, Heroes heroes, Rings rings)
{
    /// <param name="withSpent">Also what there is none of any more.</param>
    public List<Reward> Of(int uid, bool withSpent = false) => database.Read("SELECT type, id, number FROM goods WHERE uid = $1 AND number >= $2 ORDER BY type, id",
        row => new Reward((RewardType)row.GetInt32(0), row.GetInt32(1), row.GetInt32(2)), uid, withSpent ? 0 : 1);

    /// <summary>Places taken in the bag.</summary>
    public static int SpaceOf(IEnumerable<Reward> goods) => goods.Count(one => one is { Type: RewardType.NormalItem, Number: > 0 });

    public void Give(int uid, IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards)
            if (reward.Type == RewardType.Hero) heroes.Add(uid, new(reward.Id, 1, 0, 0, 0));
            else if (reward.Type == RewardType.SoulRing) rings.Add(uid, reward.Id, reward.Number);
            else
                database.Run("""
                    INSERT INTO goods(uid, type, id, number) VALUES($1, $2, $3, $4)
                    ON CONFLICT DO UPDATE SET number = min(number + excluded.number, 2147483647)
                    """, uid, (int)reward.Type, reward.Id, reward.Number);
    }

    /// <returns>Whether there was enough of it.</returns>
    public bool Take(int uid, Reward price) => price.Number == 0
        || database.Run("UPDATE goods SET number = number - $4 WHERE uid = $1 AND type = $2 AND id = $3 AND number >= $4", uid, (int)price.Type, price.Id, price.Number) == 1;
}
