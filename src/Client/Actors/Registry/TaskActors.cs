/// <summary>NPCs, tips and goods that come and go with the player's tasks.</summary>
[Unbuilt]
sealed class TaskActors(CharacterManager manager)
{
    public readonly CharacterManager manager = manager;
    /// <summary>Survives a change of zone.</summary>
    public int[]? curTaskIds { get; private set; }

    public void CheckNPCTask(string ids) { }
    public void UpdateAllNPCTaskTips(string str) { }
    public void SetGoodsTaskActive(int goodsId, bool active) { }
}
