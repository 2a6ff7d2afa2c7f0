public class NPCInfo : ActorInfo
{
    public readonly Dictionary<int, bool> allTasks = [];
    public readonly Dictionary<int, TaskTipState> curTasks = [];

    /// <summary>Shown only while one of its tasks is current.</summary>
    public bool isTaskNPC;
    public NPCType npcType;
    public int zoneNpcId;

    /// <summary>Where a player looks who comes through this door, in degrees.</summary>
    public float paramAngle;

    public NPCInfo() { }

    public NPCInfo(int id, int npcId) => (type, this.id, baseId) = (ActorType.NPC, id, npcId);

    public void UpdateNPCType(int type)
    {
        if (type is 0 or 1 or 2) npcType = (NPCType)type;
    }

    public override bool IsGate() => npcType == NPCType.TransferDoor;

    /// <param name="tasks">Ids with ":" between them.</param>
    [Unbuilt] public void SetAllTask(string tasks) { }

    [Unbuilt] public bool IsShowTaskNPC(int[]? taskIds) => false;

    [Unbuilt] public bool IsNpcBorn(int bornTask, int[]? taskIds) => false;

    [Unbuilt] public void SetTaskTip(int taskId, TaskTipState state) { }

    [Unbuilt] public TaskTipState GetCurTaskTip() => TaskTipState.NO_TASK;
}
