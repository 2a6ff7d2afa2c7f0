namespace HomeServer;

/// <summary>Where everybody stands in the story. Other answers tell it what was done.</summary>
sealed class Tasks(Database database, HomeTables tables)
{
    readonly HashSet<int> changed = [];

    /// <summary>None when the story is told.</summary>
    public MSG_ZGC_TASK_INFO? Of(int uid)
    {
        var (id, number) = database.Read("SELECT task, task_number FROM characters WHERE uid = $1", row => (row.GetInt32(0), row.GetInt32(1)), uid).FirstOrDefault();
        return Row(id) is not { } task ? null : new()
        {
            Id = id, CurNum = Math.Min(number, task.GetInt("Number")), ParamNum = task.GetInt("Number"), ParamType = task.GetInt("Type"), MainType = (int)TaskMainType.Main,
        };
    }

    /// <summary>For a client that may still know an earlier one.</summary>
    public MSG_ZGC_TASK_CHANGE Describe(int uid) => Of(uid) is { } now ? new() { UpdateList = { now } }
        : new() { RemoveList = { (int)database.Number("SELECT task - 1 FROM characters WHERE uid = $1", uid) } };

    /// <summary>Dungeons of the story open with the task that sends one there.</summary>
    public bool Reaches(int uid, int dungeon) =>
        tables.Rows("Task").FirstOrDefault(row => row.GetInt("Type") == (int)TaskType.CompleteOneDungeon && Params(row).Contains(dungeon)) is not { } task
        || Of(uid) is not { } now || now.Id >= task.ID;

    public Data? Row(int id) => tables.Row("Task", id);

    /// <summary>Counts for whoever has such a task, within the change that does the deed. <see cref="Tell"/> must follow.</summary>
    /// <param name="param">The dungeon, the kind of its map, or whatever the task names; 0 where there is nothing to name.</param>
    /// <param name="isMade">The client has reported what the server cannot see.</param>
    public void Count(int uid, TaskType type, int param = 0, bool isMade = false)
    {
        if (Of(uid) is not { } now || now.ParamType != (int)type || now.CurNum >= now.ParamNum) return;
        var row = Row(now.Id)!;
        if (row.GetBoolean("Made") && !isMade || !Params(row).Contains(param)) return;
        database.Run("UPDATE characters SET task_number = task_number + 1 WHERE uid = $1", uid);
        changed.Add(uid);
    }

    public void Tell(IPlayer player)
    {
        if (changed.Remove(player.Uid) && Of(player.Uid) is { } now) player.Send(new MSG_ZGC_TASK_CHANGE { UpdateList = { now } });
    }

    /// <summary>Goes on to the next one.</summary>
    public void Complete(int uid) => database.Run("UPDATE characters SET task = task + 1, task_number = 0 WHERE uid = $1", uid);

    public static IEnumerable<int> Params(Data row) => StringSplit.GetArray("|", row.GetString("Param")).Select(Parse.ToInt);
}
