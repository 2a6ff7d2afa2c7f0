using CustomEventSystem;

/// <summary>What tasks do to the characters and goods of a map.</summary>
public static class INTERACTION
{
    /// <summary>A character of this map that nobody has seen yet enters it with its tip.</summary>
    public static void SetNpcTaskTip(int npcId, int taskId, TaskTipState npcState)
    {
        var actor = CharacterManager.Inst.GetNPCActor(npcId);
        if (actor != null) actor.SetNpcTaskTip(taskId, npcState);
        else if ((CharacterManager.Inst.GetNPCActorInfo(npcId) ?? Enter(npcId)) is { } info) info.SetTaskTip(taskId, npcState);
    }

    public static void ShowNpcBattleTip(int npcId, bool isActive)
    {
        var actor = CharacterManager.Inst.GetNPCActor(npcId);
        if (actor == null) return;
        actor.IsShowNpcTitle = isActive;
        actor.SetNPCTitleActive(isActive);
    }

    /// <summary>Sends the character to where it stands.</summary>
    public static void NotFinding()
    {
        if (PLAYER.CurrentActor.OrNull() is { } actor) NET.GAME_REQ.Move(actor.ViewPos);
    }

    public static void UpdateGoodsState(int goodsId, bool goodsState) => CharacterManager.Inst.GetGoodsActorInfo(goodsId)?.UpdateGoodsState(goodsState);

    public static void OnNPCCollect(ActorInfo actorInfo, string name, int skillID) { }

    static NPCInfo? Enter(int npcId)
    {
        var row = DataListManager.Inst.GetData("ZoneNPC", npcId);
        if (row == null) EngineLog.Error($"ZoneNPC has no row {npcId}");
        if (row == null || row.GetInt("ZoneId") != MapManager.Inst.ZoneID) return null;
        var info = CharacterManager.Inst.BindNPC(row);
        EventManager.Dispatch(EventConst.MINIMAP_SHOWHIDE_NPC, new MiniMapInfo { Id = npcId, isBoolen = true });
        return info;
    }
}
