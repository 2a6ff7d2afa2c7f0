using System.Globalization;

namespace HomeServer;

/// <summary>One thing given, as tables write it: "type:id:number". The number of a ring is its years.</summary>
readonly record struct Reward(RewardType Type, int Id, int Number)
{
    /// <summary>Several, with "|" between them.</summary>
    public static List<Reward> Read(string? text) => [.. StringSplit.GetArray("|", text).Select(One)];

    public REWARD_ITEM_INFO ToRecord() => Type == RewardType.SoulRing
        ? new() { MainType = (int)Type, TypeId = Id, Num = 1, Param = { Number.ToString(CultureInfo.InvariantCulture) } }
        : new() { MainType = (int)Type, TypeId = Id, Num = Number };

    static Reward One(string text)
    {
        var parts = text.Split(':');
        return new((RewardType)Parse.Int(parts[0]), Parse.Int(parts[1]), Parse.Int(parts[2]));
    }
}
