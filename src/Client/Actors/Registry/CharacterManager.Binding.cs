/*
 * Passes calls on to the helpers that do the work: Binder for players, monsters and heroes,
 * ZoneBinder for the NPCs and goods of the zone, Tasks for what depends on tasks, and Shown for
 * the limit on visible players. Nothing is kept here; each helper is made at its first use and is
 * given this manager.
 */
using Message.Gate.Protocol.GateC;

public sealed partial class CharacterManager
{
    public void BindPlayer(ActorInfo? info) => Binder.BindPlayer(info);
    public void BindCharacter(MSG_GC_CHAR_SIMPLE_INFO info) => Binder.BindCharacter(info);
    public void BindMonster(MSG_ZGC_MONSTER_SIMPLE_INFO info) => Binder.BindMonster(info);
    public void BindHero(MSG_ZGC_HERO_SIMPLE_INFO info) => Binder.BindHero(info);
    public void BindHero(ActorInfo actorInfo) => Binder.BindHero(actorInfo);
    public void BindNPC(MSG_ZGC_NPC_INFO info) => ZoneBinder.BindNPC(info);
    /// <param name="zoneNPCData">Row of "ZoneNPC".</param>
    public NPCInfo BindNPC(Data zoneNPCData) => ZoneBinder.BindNPC(zoneNPCData);
    /// <param name="goodsData">Row of "ZoneGoods".</param>
    public GoodsInfo BindGoods(Data goodsData) => ZoneBinder.BindGoods(goodsData);
    public void EnterZoneInitNPC() => ZoneBinder.EnterZoneInitNPC();
    public void EnterZoneInitGoods() => ZoneBinder.EnterZoneInitGoods();

    public void CheckNPCTask(string ids) => Tasks.CheckNPCTask(ids);
    public int[]? GetCurTaskIds() => Tasks.curTaskIds;
    public void UpdateAllNPCTaskTips(string str) => Tasks.UpdateAllNPCTaskTips(str);
    public void SetGoodsTaskActive(int goodsId, bool active) => Tasks.SetGoodsTaskActive(goodsId, active);

    public void CheckLimitToShowPC(int id, bool afterRemoval) => Shown.CheckLimitToShowPC(id, afterRemoval);
    public void RemoveShowPC(int id) => Shown.RemoveShowPC(id);
    /// <summary>
    /// The argument isn't used; it gives the method the shape in which OnEnterZone registers it as
    /// a listener.
    /// </summary>
    public void UpdateShowPCLimit(object? param) => Shown.UpdateShowPCLimit();
    public void CheckShownOtherPartner(object? param) => Shown.CheckShownOtherPartner();
}
