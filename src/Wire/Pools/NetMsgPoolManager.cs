using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>The pools of the records that come and go many times a second.</summary>
public static class NetMsgPoolManager
{
    public static NetMsgObjectPool<MSG_CB_USER_LOGIN> LoginMsgPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_CG_CHARACTER_MOVE> REQ_MoveMsgPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_CG_MAP_LOADING_DONE> REQ_MapLoadingDonePool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_GC_BROADCAST_INFO> RES_BroadcastInfoPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_GC_BROADCAST_LIST> RES_BroadcastListPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_START> RES_SkillStartPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_EFF> RES_SkillEffectPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_DAMAGE> RES_DamagePool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_CHARACTER_HP> RES_CharacterHpPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY_LIST> RES_SkillEnergyListPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY> RES_SkillEnergyPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ALARM> RES_SkillAlarmPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_ADD_BUFF> RES_AddBuffPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_REMOVE_BUFF> RES_RemoveBuffPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_BUFF_SPEC_END> RES_BuffSpecBuffEndPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_UPDATE_BASIC_NATURE> RES_UpdateBasicNaturePool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_ADD_NORMAL_SKILL_ENERGY> RES_AddNormalSkillPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY_INFO> RES_SkillEnergyInfoPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_MARK> RES_MarkPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_CAST_SKILL> RES_CastSkillPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_REALBODY_TIME> RES_RealBodyTimePool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_MONSTER_GENERATED_WALK> RES_MonsterGeneratedWalkPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_DUNGEON_EQUIPED_HERO> RES_DungeonEquipedHeroPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_EQUIP_HERO_INFO> RES_EquipedHeroInfoPool { get; private set; } = new();
    public static NetMsgObjectPool<MSG_ZGC_EQUIP_HERO_SOULRING> RES_EquipedHeroSoulRingPool { get; private set; } = new();

    /// <summary>Makes the pools anew, with what each record needs when it comes back.</summary>
    [Unbuilt] public static void Initialize() { }
}
