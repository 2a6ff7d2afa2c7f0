using Engine;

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
    public void SetAllTask(string tasks)
    {
        isTaskNPC = tasks != "";
        foreach (var task in DataWrapper.GetSplitString(tasks, ':')) allTasks.TryAdd(IMCUtil.ToInt(task), true);
    }

    public bool IsShowTaskNPC(int[]? taskIds) => taskIds != null && Array.Exists(taskIds, allTasks.ContainsKey);

    public bool IsNpcBorn(int bornTask, int[]? taskIds) => bornTask > 0 && taskIds != null && Array.IndexOf(taskIds, bornTask) >= 0;

    public void SetTaskTip(int taskId, TaskTipState state)
    {
        if (state == TaskTipState.REMOVE_TASK) curTasks.Remove(taskId);
        else curTasks[taskId] = state;
    }

    /// <summary>What is complete goes before what can be accepted, and that before what is being done.</summary>
    public TaskTipState GetCurTaskTip()
    {
        var shown = TaskTipState.NO_TASK;
        foreach (var tip in curTasks.Values)
        {
            if (tip == TaskTipState.COMPLETE_TASK) return tip;
            if (tip == TaskTipState.ACCEPT_TASK || tip == TaskTipState.DOING_TASK && shown == TaskTipState.NO_TASK) shown = tip;
        }
        return shown;
    }
}
