/*
 * Brings NPCs and goods of the current zone into the manager once a task calls for them, and
 * passes task tips on to the NPCs. CheckNPCTask looks the task ids up in manager.npcTaskXml, which
 * ZoneBinder.EnterZoneInitNPC fills, so that has to run for the zone first. Goods are bound the
 * first time a task switches them on.
 */
using CustomEventSystem;

/// <summary>NPCs, tips and goods that come and go with the player's tasks.</summary>
sealed class TaskActors(CharacterManager manager)
{
    /// <summary>Survives a change of zone.</summary>
    public int[]? curTaskIds { get; private set; }

    /// <param name="ids">With "," between them.</param>
    public void CheckNPCTask(string ids)
    {
        // "12,15" becomes [12, 15]. An empty text leaves null, and the loop below then has nothing
        // to do.
        curTaskIds = string.IsNullOrEmpty(ids) ? null : Array.ConvertAll(ids.Split(','), IMCUtil.ToInt);
        foreach (var task in curTaskIds ?? [])
            foreach (var (id, tasks) in manager.npcTaskXml)
                if (Array.Exists(tasks.Split(':'), text => IMCUtil.ToInt(text) == task)) Enter(id);
    }

    /// <param name="str">"NPC|task|state,…"; anything else between two commas is passed over.</param>
    public void UpdateAllNPCTaskTips(string str)
    {
        if (string.IsNullOrEmpty(str)) return;
        foreach (var tip in str.Split(','))
        {
            // "7|31|2" passes, while "7|31" or "7|x|2" is logged and the loop goes on. The cast
            // doesn't check that the state is a defined TaskTipState.
            if (tip.Split('|') is [var npc, var task, var state]
                && int.TryParse(npc, out var npcId) && int.TryParse(task, out var taskId) && int.TryParse(state, out var tipState))
                INTERACTION.SetNpcTaskTip(npcId, taskId, (TaskTipState)tipState);
            else EngineLog.Error($"[CharacterManager:UpdateAllNPCTaskTips] No task tip: {tip}");
        }
    }

    public void SetGoodsTaskActive(int goodsId, bool active)
    {
        var actor = manager.GetGoodsActor(goodsId);
        if (actor != null) actor.SetActorActive(active);
        var info = manager.GetGoodsActorInfo(goodsId);
        // Goods without an info are bound only when switched on and only in their own zone;
        // switching unknown goods off does nothing.
        if (info == null && active && DataListManager.Inst.GetData("ZoneGoods", goodsId) is { } row && row.GetInt("ZoneId") == MapManager.Inst.ZoneID)
            info = manager.BindGoods(row);
        if (info != null) info.isVisibleByTask = active;
    }

    /// <summary>
    /// An NPC with two current tasks gets here twice; the check for its info keeps it from being
    /// bound and announced again.
    /// </summary>
    void Enter(int id)
    {
        if (DataListManager.Inst.GetData("ZoneNPC", id) is not { } row) EngineLog.Error($"[CharacterManager:CheckNPCTask] ZoneNPC.xml中未找到配置:{id}");
        else if (manager.GetNPCActorInfo(id) == null && row.GetInt("ZoneId") == MapManager.Inst.ZoneID)
        {
            manager.BindNPC(row);
            EventManager.Dispatch(EventConst.MINIMAP_SHOWHIDE_NPC, new MiniMapInfo { Id = id, isBoolen = true });
        }
    }
}
