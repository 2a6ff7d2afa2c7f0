using BattleClientLib;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>Makes or refreshes records from messages and has their actors made.</summary>
sealed class ActorBinder(CharacterManager manager)
{
    public void BindPlayer(ActorInfo? info)
    {
        if (info != null) Bind(info, manager.Queues.queuePC);
    }

    public void BindCharacter(MSG_GC_CHAR_SIMPLE_INFO info)
    {
        if (!ActorInfo.IsSane(info.InstanceId, info.PosX + info.PosY + info.DestX + info.DestY + info.Speed)) return;
        if (IsLocalPlayer(info)) BecomeLocalPlayer(info);
        else if (Known<PlayerInfo>(info.InstanceId) is { } known)
        {
            known.UpdatePlayerInfo(info);
            var titles = manager.GetActorById(known.id).OrNull()?.mTitleManager;
            if (titles != null) titles.CreateTitle(TitleType.Title_PCTitle);
        }
        else Bind(new PlayerInfo(info), manager.Queues.queuePC);
    }

    public void BindMonster(MSG_ZGC_MONSTER_SIMPLE_INFO info)
    {
        var monster = info.MonsterInfo;
        if (monster == null || !ActorInfo.IsSane(monster.InstanceId, monster.PosX + monster.PosY + info.DestX + info.DestY + info.Speed)) return;
        if (Known<MonsterInfo>(monster.InstanceId) is { } known)
        {
            known.UpdateMonsterInfo(info);
            known.SetBorning(info.Borning);
            // It may still be on a way that has ended, or stand where it was before it was moved.
            if (info.Speed == 0) manager.GetActorById(known.id).OrNull()?.Walk.StandByRecord();
            return;
        }
        var record = new MonsterInfo(info);
        record.SetBorning(info.Borning);
        Bind(record, manager.Queues.queueMon);
        EventManager.Dispatch(EventConst.UPDATE_UI_CREATE_MONSTER, record.id);
    }

    public void BindHero(MSG_ZGC_HERO_SIMPLE_INFO info)
    {
        if (!ActorInfo.IsSane(info.InstanceId, info.PosX + info.PosY + info.DestX + info.DestY + info.Speed)) return;
        if (Known<HeroInfo>(info.InstanceId) is { } known) known.UpdateHeroInfo(info);
        else BindHero(new HeroInfo(info));
    }

    public void BindHero(ActorInfo actorInfo) => Bind(actorInfo, manager.Queues.queueHero);

    void Bind(ActorInfo info, Queue<int> queue)
    {
        if (manager.IsRemoveActor(info.id)) Drop(info.id);
        manager.AddActorInfo(info);
        manager.Enqueue(queue, info);
    }

    // Who leaves in this frame and comes again is somebody new, and so is another kind under the same id.
    T? Known<T>(int id) where T : ActorInfo
    {
        var known = manager.GetActorInfo(id);
        if (known is T same && !manager.IsRemoveActor(id)) return same;
        if (known != null) Drop(id);
        return null;
    }

    void Drop(int id)
    {
        manager.RemoveActorById(id);
        manager.Maps.mActorInfoList.Remove(id);
        while (manager.Maps.mActorRemoveList.Remove(id)) { }
    }

    // In a replay the attacker is; in the world, the player's own character when it comes under a new id.
    static bool IsLocalPlayer(MSG_GC_CHAR_SIMPLE_INFO info)
    {
        if (PLAYER.CurrentActorInfo is not { } own) return false;
        var video = VideoManager.Inst;
        return video != null && video.IsPlayVideo() && info.Uid == video.GetAttackerUid() || info.Uid == PLAYER.uid && own.id != info.InstanceId;
    }

    void BecomeLocalPlayer(MSG_GC_CHAR_SIMPLE_INFO info)
    {
        var record = Known<PlayerInfo>(info.InstanceId);
        if (record == null)
        {
            manager.RemoveActorById(PLAYER.CurrentActorInfo.id);
            manager.Shown.Rename(PLAYER.CurrentActorInfo.id, info.InstanceId);
            record = new PlayerInfo(info);
        }
        PLAYER.CurrentActorInfo = record;
        BindPlayer(record);
        PLAYER.ClearCurActor();
    }
}
