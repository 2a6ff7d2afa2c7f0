using Message.Gate.Protocol.GateC;

/// <summary>Makes or refreshes records from messages and table rows and has their actors made.</summary>
[Unbuilt]
sealed class ActorBinder(CharacterManager manager)
{
    public readonly CharacterManager manager = manager;

    public void BindPlayer(ActorInfo? info) { }
    public void BindCharacter(MSG_GC_CHAR_SIMPLE_INFO info) { }
    public void BindMonster(MSG_ZGC_MONSTER_SIMPLE_INFO info) { }
    public void BindHero(MSG_ZGC_HERO_SIMPLE_INFO info) { }
    public void BindHero(ActorInfo actorInfo) { }
    public void BindNPC(MSG_ZGC_NPC_INFO info) { }
    public NPCInfo BindNPC(Data zoneNPCData) => new();
    public GoodsInfo BindGoods(Data goodsData) => new();
    public void EnterZoneInitNPC() { }
    public void EnterZoneInitGoods() { }
}
