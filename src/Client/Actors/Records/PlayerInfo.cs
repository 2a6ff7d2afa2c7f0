/*
 * Holds a player's record, filled from another record or from one of two server messages; the
 * simple message also refreshes a record that is already there. Such a refresh overwrites place
 * and hit points and leaves what it doesn't carry, such as job and resonanceLevel.
 */
using Message.Gate.Protocol.GateC;

public class PlayerInfo : ActorInfo
{
    /// <summary>Shown where the player chooses a character.</summary>
    public bool isBarrackMode;

    public PlayerInfo() => type = ActorType.PC;

    /// <summary>The source's instance id becomes the hero card, too.</summary>
    public PlayerInfo(ActorInfo info) =>
        (uid, sex, name, level, id, baseId) = (info.uid, info.sex, info.name, info.level, info.id, info.id);

    public PlayerInfo(MSG_GC_CHARACTER_INFO info)
    {
        (uid, id, baseId, sex, name, level) = (info.Uid, info.InstanceId, info.HeroId, info.Sex, info.Name, info.Level);
        UpdateInitialPos(info.PosX, info.PosY);
        if (info.Speed > 0) speed = info.Speed;
        SetHp(info.HP?.Join() ?? 0, info.MaxHP?.Join() ?? 0);
        (awakeLevel, resonanceLevel, job, godId, titleId) = (info.AwakenLevel, info.ResonanceLevel, (JobType)info.Job, info.GodType, info.Title);
        type = ActorType.PC;
    }

    public PlayerInfo(MSG_GC_CHAR_SIMPLE_INFO info) => UpdatePlayerInfo(info);

    public void UpdatePlayerInfo(MSG_GC_CHAR_SIMPLE_INFO info)
    {
        (uid, id, baseId, sex, name, level) = (info.Uid, info.InstanceId, info.HeroId, info.Sex, info.Name, info.Level);
        UpdateInitialPos(info.PosX, info.PosY);
        // A message with speed 0 leaves the last known speed in place.
        if (info.Speed > 0) speed = info.Speed;
        SetHp(info.Hp, info.MaxHp);
        (awakeLevel, inRealBody, isVisable, godId, titleId) = (info.AwakenLevel, info.InRealBody, info.IsVisable, info.GodType, info.Title);
    }

    public override void ResetInfo() => inRealBody = false;

    /// <summary>
    /// True only for a hero's record whose owner is this player; HeroInfo answers the same question
    /// from the hero's side.
    /// </summary>
    public override bool IsOwnActor(ActorInfo? otherInfo) => otherInfo is BattleClientLib.HeroInfo hero && hero.ownUid == uid;
}
