/*
 * Creates the object pools for frequent records and sets what each record sheds on its way back.
 * Building a pool also registers it as the source for its record's parser, so this class must be
 * touched, for instance through Initialize, before parsed records can come from here. Where a
 * record holds a list of pooled sub-records, giving back the outer one is enough: its release step
 * sends them to their own pools, then the record is cleared and becomes free. The pools are static
 * and shared, each behind its own lock.
 */
using Google.Protobuf.Collections;
using Message;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>The pools of the records that come and go many times a second.</summary>
public static class NetMsgPoolManager
{
    public static NetMsgObjectPool<MSG_CB_USER_LOGIN> LoginMsgPool { get; } = Pool<MSG_CB_USER_LOGIN>();
    public static NetMsgObjectPool<MSG_CG_CHARACTER_MOVE> REQ_MoveMsgPool { get; } = Pool<MSG_CG_CHARACTER_MOVE>();
    public static NetMsgObjectPool<MSG_CG_MAP_LOADING_DONE> REQ_MapLoadingDonePool { get; } = Pool<MSG_CG_MAP_LOADING_DONE>();
    public static NetMsgObjectPool<MSG_GC_BROADCAST_INFO> RES_BroadcastInfoPool { get; } = Pool<MSG_GC_BROADCAST_INFO>(DropSubRecords);
    /// <summary>
    /// An entry must not be used once its list has been given back: by then it is cleared and may
    /// already serve another message.
    /// </summary>
    public static NetMsgObjectPool<MSG_GC_BROADCAST_LIST> RES_BroadcastListPool { get; } = Pool<MSG_GC_BROADCAST_LIST>(static list => Return(list.List, RES_BroadcastInfoPool));
    public static NetMsgObjectPool<MSG_ZGC_SKILL_START> RES_SkillStartPool { get; } = Pool<MSG_ZGC_SKILL_START>();
    public static NetMsgObjectPool<MSG_ZGC_DAMAGE> RES_DamagePool { get; } = Pool<MSG_ZGC_DAMAGE>();
    /// <summary>
    /// The lambda reads the other pool's property when a record comes back, not while this pool is
    /// being built, so the order of the two declarations doesn't matter.
    /// </summary>
    public static NetMsgObjectPool<MSG_ZGC_SKILL_EFF> RES_SkillEffectPool { get; } = Pool<MSG_ZGC_SKILL_EFF>(static effect => Return(effect.DamageList, RES_DamagePool));
    public static NetMsgObjectPool<MSG_ZGC_CHARACTER_HP> RES_CharacterHpPool { get; } = Pool<MSG_ZGC_CHARACTER_HP>();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY> RES_SkillEnergyPool { get; } = Pool<MSG_ZGC_SKILL_ENERGY>();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY_LIST> RES_SkillEnergyListPool { get; } =
        Pool<MSG_ZGC_SKILL_ENERGY_LIST>(static list => Return(list.List, RES_SkillEnergyPool));
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ALARM> RES_SkillAlarmPool { get; } = Pool<MSG_ZGC_SKILL_ALARM>();
    public static NetMsgObjectPool<MSG_ZGC_ADD_BUFF> RES_AddBuffPool { get; } = Pool<MSG_ZGC_ADD_BUFF>();
    public static NetMsgObjectPool<MSG_ZGC_REMOVE_BUFF> RES_RemoveBuffPool { get; } = Pool<MSG_ZGC_REMOVE_BUFF>();
    public static NetMsgObjectPool<MSG_ZGC_BUFF_SPEC_END> RES_BuffSpecBuffEndPool { get; } = Pool<MSG_ZGC_BUFF_SPEC_END>();
    public static NetMsgObjectPool<MSG_ZGC_UPDATE_BASIC_NATURE> RES_UpdateBasicNaturePool { get; } = Pool<MSG_ZGC_UPDATE_BASIC_NATURE>();
    public static NetMsgObjectPool<MSG_ZGC_SKILL_ENERGY_INFO> RES_SkillEnergyInfoPool { get; } = Pool<MSG_ZGC_SKILL_ENERGY_INFO>();
    public static NetMsgObjectPool<MSG_ZGC_ADD_NORMAL_SKILL_ENERGY> RES_AddNormalSkillPool { get; } =
        Pool<MSG_ZGC_ADD_NORMAL_SKILL_ENERGY>(static energy => Return(energy.EnergyInfo, RES_SkillEnergyInfoPool));
    public static NetMsgObjectPool<MSG_ZGC_MARK> RES_MarkPool { get; } = Pool<MSG_ZGC_MARK>();
    public static NetMsgObjectPool<MSG_ZGC_CAST_SKILL> RES_CastSkillPool { get; } = Pool<MSG_ZGC_CAST_SKILL>();
    public static NetMsgObjectPool<MSG_ZGC_REALBODY_TIME> RES_RealBodyTimePool { get; } = Pool<MSG_ZGC_REALBODY_TIME>();
    public static NetMsgObjectPool<MSG_ZGC_MONSTER_GENERATED_WALK> RES_MonsterGeneratedWalkPool { get; } = Pool<MSG_ZGC_MONSTER_GENERATED_WALK>();
    public static NetMsgObjectPool<MSG_ZGC_EQUIP_HERO_SOULRING> RES_EquipedHeroSoulRingPool { get; } = Pool<MSG_ZGC_EQUIP_HERO_SOULRING>();
    public static NetMsgObjectPool<MSG_ZGC_EQUIP_HERO_INFO> RES_EquipedHeroInfoPool { get; } = Pool<MSG_ZGC_EQUIP_HERO_INFO>(static hero =>
    {
        Return(hero.SoulRings, RES_EquipedHeroSoulRingPool);
        // Just cut off, not returned to a pool; Clear alone would carry it into the record's next
        // use.
        hero.HeroNature = null;
    });
    /// <summary>
    /// Works through two levels: with 5 heroes of 3 soul rings each, 5 records go to the hero pool,
    /// and the release step of each hero first sends its 3 rings, 15 in all, to theirs.
    /// </summary>
    public static NetMsgObjectPool<MSG_ZGC_DUNGEON_EQUIPED_HERO> RES_DungeonEquipedHeroPool { get; } =
        Pool<MSG_ZGC_DUNGEON_EQUIPED_HERO>(static heroes => Return(heroes.HeroNature, RES_EquipedHeroInfoPool));

    // The pools are there from the first use of this class on.
    static NetMsgPoolManager() { }

    /// <summary>From now on the parsers of these records take them from here.</summary>
    public static void Initialize() { }

    /// <param name="release">What a record must let go before it is cleared: that keeps its sub-records.</param>
    static NetMsgObjectPool<T> Pool<T>(Action<T>? release = null) where T : class, IRecord<T>, new() => new()
    {
        // Serves as the dispose action too, so ClearPool runs it again on records that are already
        // empty; a release step has to cope with that.
        OnRecycle = record =>
        {
            release?.Invoke(record);
            record.Clear();
            record.ForgetUnknownFields();
        },
    };

    /// <summary>
    /// A null entry is skipped by the pool, and one that is already free isn't stored again.
    /// </summary>
    static void Return<T>(RepeatedField<T> records, NetMsgObjectPool<T> pool) where T : class, IRecord<T>, new()
    {
        // By index: the enumerator would be garbage.
        for (var i = 0; i < records.Count; i++) pool.Recycle(records[i]);
        // Otherwise the parent would keep pointing to records that are free for others, and give
        // them back again on its own next return.
        records.Clear();
    }

    /// <summary>
    /// Cuts the references without giving the sub-records to a pool. A field missing here would
    /// survive Clear and show up in a later, unrelated message.
    /// </summary>
    static void DropSubRecords(MSG_GC_BROADCAST_INFO info)
    {
        (info.CharSimpleInfo, info.CharLeave, info.Move, info.Stop) = (null, null, null, null);
        (info.MonsterInfo, info.MonsterLeave, info.HeroSimpleInfo, info.HeroLeave) = (null, null, null, null);
        (info.PetSimpleInfo, info.PetLeave, info.NpcSimpleInfo, info.NpcLeave, info.NpcMove) = (null, null, null, null, null);
        (info.SkillStart, info.SkillEff, info.Hp, info.UpdateNature, info.ReviveInfo) = (null, null, null, null, null);
        (info.AddBuff, info.RemoveBuff) = (null, null);
    }
}
