/// <summary>What tasks do to the characters and goods of a map.</summary>
public static class INTERACTION
{
    [Unbuilt] public static void SetNpcTaskTip(int npcId, int taskId, TaskTipState npcState) { }

    [Unbuilt] public static void ShowNpcBattleTip(int npcId, bool isActive) { }

    /// <summary>Sends the character to where it stands.</summary>
    [Unbuilt] public static void NotFinding() { }

    [Unbuilt] public static void UpdateGoodsState(int goodsId, bool goodsState) { }

    public static void OnNPCCollect(ActorInfo actorInfo, string name, int skillID) { }
}
