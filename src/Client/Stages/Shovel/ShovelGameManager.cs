using Message.Gate.Protocol.GateC;

/// <summary>The rewards that the server granted for the next run.</summary>
public class ShovelGameManager
{
    static ShovelGameManager? inst;

    static ShovelGameManager() => Statics.Reset(typeof(ShovelGameManager));

    /// <summary>In the order in which they are placed; none before the server's first word.</summary>
    public List<int>? List_StartRewardsId;
    /// <summary>For reaching the end.</summary>
    public int PassRewardId = 1;

    public static ShovelGameManager Inst() => inst ??= new();

    public void SetShovelGameRewards(MSG_ZGC_SHOVEL_GAME_START msg)
    {
        List_StartRewardsId = [.. msg.RewardIdList];
        PassRewardId = msg.PassRewardId;
    }
}
