using Google.Protobuf;
using Message;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

public static partial class NET
{
    /// <summary>Says who answers which message. What isn't here the scripts answer.</summary>
    public static class GAME_RES
    {
        public static void BindGateProtocol()
        {
            BarrackCIdGenerator.GenerateId();
            CBarrackIdGenerator.GenerateId();
            CGateIdGenerator.GenerateId();
            GateCIdGenerator.GenerateId();

            Bind<MSG_BC_USER_LOGIN>(UserLoginResponder.OnRecUserLogin);
            Bind<MSG_GC_TO_ZONE>(ConnectToZoneResponder.OnConnectToZone);
            mProtocol!.AddResponser(Id<MSG_GC_ENTER_WORLD>.Value, EnterWorldResponder.OnEnterWorld);
            Bind<MSG_GC_TIME_SYNC>(TimeSyncResponder.OnTimeSync);
            Bind<MSG_GC_ENTER_ZONE>(EnterZoneResponder.OnEnterZone);
            Bind<MSG_GC_HEARTBEAT>(HeartbeatResponder.OnGateHeartbeat);
            Bind<MSG_BC_HEARTBEAT>(HeartbeatResponder.OnBarrackHeartbeat);
            Bind<MSG_GC_BLOWFISHKEY>(BlowFishKeyResponder.OnGetBlowFishKey);
            Bind<MSG_GC_RECONNECT_LOGIN>(ReconnectResponder.OnReconectLogin);
            Bind<MSG_GC_FieldObject_MOVE>(CharacterMoveResponder.OnCharacterMove);
            Bind<MSG_GC_BROADCAST_LIST>(BroadcastListResponder.OnBroadcastList);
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
            Bind<MSG_ZGC_SKILL_ENERGY_LIST>(SkillEnergyResponder.OnSkillEnergyList);
            mProtocol!.AddResponser(Id<MSG_ZGC_HERO_SKILL_READY>.Value, OnHeroSkillReady);
            Bind<MSG_ZGC_DAMAGE>(DamageResponder.OnDamage);
            Bind<MSG_ZGC_SKILL_ALARM>(SkillAlarmResponder.OnSkillAlarm);
            Bind<MSG_ZGC_MARK>(BattleMarkResponder.OnGetBattleMark);
            Bind<MSG_ZGC_BUFF_SPEC_END>(BuffResponder.OnBuffSpecEnd);
            Bind<MSG_ZGC_DUNGEON_EQUIPED_HERO>(SoloDungeonHeroesResponder.OnSetSoloDungeonHeroInfo);
            Bind<MSG_ZGC_MONSTER_GENERATED_WALK>(MonsterGeneratedWalkResponder.OnMonsterGenRatedWalk);
            Bind<MSG_ZGC_ADD_NORMAL_SKILL_ENERGY>(SkillEnergyResponder.OnAddNormalSkillEnergy);
            Bind<MSG_ZGC_SKILL_ENERGY>(SkillEnergyResponder.OnSetEnergyAndEnergyLimit);
            Bind<MSG_ZGC_SKILL_ENERGY_CHANGE>(SkillEnergyResponder.OnSkillEnergyChange);
            Bind<MSG_ZGC_CAST_SKILL>(CastSkillResponder.OnCastSkill);
            Bind<MSG_ZGC_REALBODY_TIME>(RealBodyTimeResponder.OnRealBodyTime);
            Bind<MSG_ZGC_SHOVEL_TREASURE_FLY>(ShovelFlyResponder.OnShovelFly);
            Bind<MSG_ZGC_SHOVEL_GAME_START>(ShovelRewardsResponder.OnShovelStartRewards);
        }

        // The scripts hear of it another way; without this line the message would count as unknown.
        static bool OnHeroSkillReady(CodedInputStream stream) => true;

        static void Bind<T>(Func<T, bool> handle) where T : class, IRecord<T> =>
            mProtocol!.AddResponser(Id<T>.Value, stream => handle(T.Parser.ParseFrom(stream)));

        static void Bind<T>(Action<T> handle) where T : class, IRecord<T> =>
            mProtocol!.AddResponser(Id<T>.Value, stream =>
            {
                handle(T.Parser.ParseFrom(stream));
                return true;
            });
    }
}
