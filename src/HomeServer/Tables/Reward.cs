namespace HomeServer;

/// <summary>One thing given, as tables write it: "type:id:number".</summary>
readonly record struct Reward(RewardType Type, int Id, int Number)
{
    /// <summary>Several, with "|" between them.</summary>
    public static List<Reward> Read(string? text) => [.. StringSplit.GetArray("|", text).Select(One)];

    public REWARD_ITEM_INFO ToRecord() => new() { MainType = (int)Type, TypeId = Id, Num = Number };

    static Reward One(string text)
    {
        var parts = text.Split(':');
        return new((RewardType)Parse.Int(parts[0]), Parse.Int(parts[1]), Parse.Int(parts[2]));
    }
}
