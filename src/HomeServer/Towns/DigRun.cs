namespace HomeServer;

/// <summary>The rewards of one digging game, by the ids of their rows.</summary>
sealed record DigRun(List<int> Finds, int Pass)
{
    public bool IsRevived { get; init; }

    /// <summary>The player was thrown out of it and has the map again. Whoever has dug to the end all the same is paid for that map.</summary>
    public bool HasMap { get; init; }

    public static DigRun Of(MSG_ZGC_SHOVEL_GAME_START record) => new([.. record.RewardIdList], record.PassRewardId);

    public MSG_ZGC_SHOVEL_GAME_START ToRecord() => new() { RewardIdList = { Finds }, PassRewardId = Pass };
}
