/*
 * Turns table rows into infos, adds them to the manager and queues them there. On entering a zone,
 * rows with a TotalTask are set aside in npcTaskXml or goodsTaskXml for TaskActors, and the others
 * are bound at once. NPCs announced by a server message take the same path through BindNPC(Data).
 */
using Message.Gate.Protocol.GateC;

/// <summary>Makes the NPCs and goods of a zone from their rows.</summary>
sealed class ZoneBinder(CharacterManager manager)
{
    public void BindNPC(MSG_ZGC_NPC_INFO info)
    {
        // A repeated message is dropped, whether the zone NPC or the instance is already known.
        if (manager.GetNPCActorInfo(info.ZoneNpcId) != null || manager.GetActorInfo(info.InstanceId) != null) return;
        if (DataListManager.Inst.GetData("ZoneNPC", info.ZoneNpcId) is { } row) BindNPC(row);
        else EngineLog.Error($"[CharacterManager:BindNPC] ZoneNPC.xml中未找到配置:{info.ZoneNpcId}");
    }

    public NPCInfo BindNPC(Data row)
    {
        var info = new NPCInfo(row.ID, row.GetInt("NpcId")) { zoneNpcId = row.ID, lookAngle = row.GetInt("Angle") };
        info.UpdateCPos(row.GetFloat("PosX"), row.GetFloat("PosZ"));
        info.SetAllTask(row.GetString("TotalTask"));
        info.UpdateNPCType(row.GetInt("Type"));
        // The angle of a gate is the last part of param: "3:0:90" gives 90, and a text without ":"
        // is taken whole.
        if (info.IsGate()) info.paramAngle = IMCUtil.ToFloat(row.GetString("param").Split(':')[^1]);
        manager.AddActorInfo(info);
        manager.Enqueue(manager.Queues.queueNPC, info);
        return info;
    }

    public GoodsInfo BindGoods(Data row)
    {
        var info = new GoodsInfo(row.ID, row.GetInt("GoodsId")) { lookAngle = row.GetInt("Angle") };
        info.UpdateCPos(row.GetFloat("PosX"), row.GetFloat("PosZ"));
        manager.AddActorInfo(info);
        // Only the id is queued, so the info has to be in the manager before.
        manager.Queues.queueGoods.Enqueue(info.id);
        return info;
    }

    public void EnterZoneInitNPC()
    {
        // Cleared before the table is looked for, so that tasks of the previous zone don't stay
        // when there is none.
        manager.npcTaskXml.Clear();
        if (DataListManager.Inst.GetDataList("ZoneNPC") is not { } table) return;
        foreach (var (id, row) in table)
        {
            if (DataListManager.Inst.GetData("NPC", row.GetInt("NpcId")) == null)
            {
                EngineLog.Error($"[CharacterManager:EnterZoneInitNPC] NPC.xml中未找到配置:{id}");
                continue;
            }
            // The server sends the others.
            if ((NPCType)row.GetInt("Type") is not (NPCType.Normal or NPCType.TransferDoor) || row.GetInt("ZoneId") != MapManager.Inst.ZoneID) continue;
            if (row.Get("TotalTask") is { } tasks) manager.npcTaskXml[id] = tasks;
            else BindNPC(row);
        }
    }

    public void EnterZoneInitGoods()
    {
        manager.goodsTaskXml.Clear();
        if (DataListManager.Inst.GetDataList("ZoneGoods") is not { } table) return;
        foreach (var (id, row) in table)
        {
            // Goods with tasks are kept whatever their zone, unlike NPCs; SetGoodsTaskActive
            // compares the zone when it binds them.
            if (row.Get("TotalTask") is { } tasks) manager.goodsTaskXml[id] = tasks;
            else if (row.GetInt("ZoneId") == MapManager.Inst.ZoneID) BindGoods(row);
        }
    }
}
