/*
 * Ties message ids to the methods that answer them. NET.Init makes the protocol and then calls
 * BindGateProtocol, which binds the session first and the world after it. Each binding ends in
 * BindBody, which adds a responder to the protocol; Bind wraps a handler so that its record is
 * read from the body first and given back to its pool, if it has one, afterwards. The handlers
 * don't run while binding, but when the protocol calls the responder for their id.
 */
using Message;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

public static partial class NET
{
    /// <summary>Says who answers which message. What comes inside MSG_GC_BROADCAST_LIST goes on from <see cref="BroadcastListResponder"/>; all others the scripts answer.</summary>
    public static class GAME_RES
    {
        static GAME_RES() => Statics.Reset(typeof(GAME_RES));

        /// <summary>
        /// Needs mProtocol, which BindBody uses without a check. BindWorld generates no ids itself
        /// and relies on those from BindSession, so the two can't change places.
        /// </summary>
        public static void BindGateProtocol()
        {
            BindSession();
            BindWorld();
        }

        /// <summary>What leads to the gate, and back to it; it needs no world.</summary>
        public static void BindSession()
        {
            // Comes before the bindings because BindBody reads the id of a message type at once,
            // not when a message arrives.
            BarrackCIdGenerator.GenerateId();
            CBarrackIdGenerator.GenerateId();
            CGateIdGenerator.GenerateId();
            GateCIdGenerator.GenerateId();

            Bind<MSG_BC_USER_LOGIN>(UserLoginResponder.OnRecUserLogin);
            Bind<MSG_GC_TO_ZONE>(ConnectToZoneResponder.OnConnectToZone);
            // The heartbeats are bound by their bytes, so Bind reads no record for them before the
            // handler runs.
            BindBody<MSG_GC_HEARTBEAT>(HeartbeatResponder.OnGateHeartbeat);
            BindBody<MSG_BC_HEARTBEAT>(HeartbeatResponder.OnBarrackHeartbeat);
            Bind<MSG_GC_BLOWFISHKEY>(BlowFishKeyResponder.OnGetBlowFishKey);
            Bind<MSG_GC_RECONNECT_LOGIN>(ReconnectResponder.OnReconectLogin);
        }

        static void BindWorld()
        {
            BindBody<MSG_GC_ENTER_WORLD>(EnterWorldResponder.OnEnterWorld);
            Bind<MSG_GC_TIME_SYNC>(TimeSyncResponder.OnTimeSync);
            Bind<MSG_GC_ENTER_ZONE>(EnterZoneResponder.OnEnterZone);
            Bind<MSG_GC_FieldObject_MOVE>(CharacterMoveResponder.OnCharacterMove);
            // The pool tells the compiler the message type, so it needn't be written out; a line
            // without a pool must name it.
            Bind(BroadcastListResponder.OnBroadcastList, NetMsgPoolManager.RES_BroadcastListPool);
            Bind<MSG_GC_CHARACTER_ENTER_LIST>(CharacterEnterResponder.OnRecCharacterEnterList);
            Bind<MSG_GC_INSTANCES_REMOVE>(CharacterRemoveResponder.OnCharacterRemove);
            Bind<MSG_ZGC_REVIVE>(ReviveResponder.OnPlayerRevive);
            Bind<MSG_ZGC_MIX_SKILL_EFFECT>(MixSkillEffectResponder.OnMixSkillEffect);
            Bind<MSG_ZGC_CAMP_WORSHIP_SHOW>(CampWorshipShowResponder.OnCampWorshipShow);
            Bind<MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE>(CampWorshipShowUpdateResponder.OnCampWorshipShowUpdate);
            Bind<MSG_GC_MONSTER_ENTER_LIST>(MonsterEnterResponder.OnRecMonsterEnterList);
            Bind<MSG_ZGC_HATE_INFO>(HateTargetResponder.OnSetHateTarget);
            Bind<MSG_GC_HERO_ENTER_LIST>(HeroEnterResponder.OnRecHeroEnterList);
            Bind<MSG_ZGC_NPC_APPEAR>(NpcAppearResponder.OnRecNPCAppera);
            Bind<MSG_ZGC_NPC_DISAPPEAR>(NpcDisappearResponder.OnRecNPCDisappera);
            Bind<MSG_ZGC_USE_TASKFLY_ANSWER>(TaskFlyResponder.OnTaskFly);
            Bind<MSG_ZGC_TASKFLY_POSITION_SETDONE>(TaskStartPositionResponder.OnTaskStartPos);
            Bind<MSG_ZGC_AUTOPATHFINDING>(AutoPathResponder.OnResAutoPath);
            Bind<MSG_ZGC_SHOW_HERO_SOULRING>(HeroSoulRingResponder.OnShowHeroSoulRing);
            Bind<MSG_ZGC_STARTFIGHTING>(StartFightingResponder.OnStartFighting);
            Bind<MSG_ZGC_REENTER_DUNGEON>(ReEnterDungeonResponder.OnReEnterDungeon);
            Bind(SkillEnergyResponder.OnSkillEnergyList, NetMsgPoolManager.RES_SkillEnergyListPool);
            BindBody<MSG_ZGC_HERO_SKILL_READY>(OnHeroSkillReady);
            Bind(DamageResponder.OnDamage, NetMsgPoolManager.RES_DamagePool);
            Bind(SkillAlarmResponder.OnSkillAlarm, NetMsgPoolManager.RES_SkillAlarmPool);
            Bind(BattleMarkResponder.OnGetBattleMark, NetMsgPoolManager.RES_MarkPool);
            Bind(BuffResponder.OnBuffSpecEnd, NetMsgPoolManager.RES_BuffSpecBuffEndPool);
            Bind(SoloDungeonHeroesResponder.OnSetSoloDungeonHeroInfo, NetMsgPoolManager.RES_DungeonEquipedHeroPool);
            Bind(MonsterGeneratedWalkResponder.OnMonsterGenRatedWalk, NetMsgPoolManager.RES_MonsterGeneratedWalkPool);
            Bind(SkillEnergyResponder.OnAddNormalSkillEnergy, NetMsgPoolManager.RES_AddNormalSkillPool);
            Bind(SkillEnergyResponder.OnSetEnergyAndEnergyLimit, NetMsgPoolManager.RES_SkillEnergyPool);
            // Alone among the four handlers of SkillEnergyResponder bound here, this one has no
            // pool, so Bind doesn't recycle its record.
            Bind<MSG_ZGC_SKILL_ENERGY_CHANGE>(SkillEnergyResponder.OnSkillEnergyChange);
            Bind(CastSkillResponder.OnCastSkill, NetMsgPoolManager.RES_CastSkillPool);
            Bind(RealBodyTimeResponder.OnRealBodyTime, NetMsgPoolManager.RES_RealBodyTimePool);
            Bind<MSG_ZGC_SHOVEL_TREASURE_FLY>(ShovelFlyResponder.OnShovelFly);
            Bind<MSG_ZGC_SHOVEL_GAME_START>(ShovelRewardsResponder.OnShovelStartRewards);
        }

        /// <summary>The key of the server that came with the game; without it the key among the assets counts.</summary>
        public static string? PublicKey { get; set; }

        /// <summary>
        /// Only null passes on to the next source, so a PublicKey that is set wins over the asset.
        /// With neither it throws, so callers never get null.
        /// </summary>
        public static string GetPublicKey() =>
            PublicKey ?? ResManager.Inst.ResLoad<TextAsset>("XML/Local/RSAPublicKey").OrNull()?.Text ?? throw new InvalidOperationException("there is no public key");

        // The scripts hear of it another way; without this line the message would count as unknown.
        static bool OnHeroSkillReady(BodyReader stream) => true;

        /// <summary>For those who want the bytes, or none of them.</summary>
        static void BindBody<T>(NetProtocol.Responser handle) => mProtocol!.AddResponser(Id<T>.Value, handle);

        /// <param name="pool">Where the record came from, and goes when it is handled.</param>
        static void Bind<T>(Func<T, bool> handle, NetMsgObjectPool<T>? pool = null) where T : class, IRecord<T>, new() =>
            BindBody<T>(stream =>
            {
                // Stands outside the try: if reading fails, the handler isn't called and there is
                // no record to recycle.
                var record = stream.Read<T>();
                try
                {
                    return handle(record);
                }
                finally
                {
                    // Runs even when the handler throws, and the exception then still goes on to
                    // the caller. From here on the record belongs to the pool, so a handler bound
                    // with one must copy what it needs later instead of keeping the record.
                    pool?.Recycle(record);
                }
            });

        /// <summary>
        /// Takes the handlers that return nothing. They go through the overload above and so share
        /// its reading and recycling.
        /// </summary>
        static void Bind<T>(Action<T> handle, NetMsgObjectPool<T>? pool = null) where T : class, IRecord<T>, new() =>
            Bind(record =>
            {
                // The value returned after this call is what makes the lambda fit the Func
                // overload. Without it the lambda would be an Action, and Bind would call itself
                // without end.
                handle(record);
                return true;
            }, pool);
    }
}
