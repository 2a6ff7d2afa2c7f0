using Message.Gate.Protocol.GateC;

public class PlayerInfo : ActorInfo
{
    /// <summary>Shown where the player chooses a character.</summary>
    public bool isBarrackMode;

    public PlayerInfo() => type = ActorType.PC;

    /// <summary>The source's instance id becomes the hero card, too.</summary>
    public PlayerInfo(ActorInfo info) =>
        (uid, sex, name, level, id, baseId) = (info.uid, info.sex, info.name, info.level, info.id, info.id);

    [Unbuilt] public PlayerInfo(MSG_GC_CHARACTER_INFO info) => type = ActorType.PC;

    public PlayerInfo(MSG_GC_CHAR_SIMPLE_INFO info) => UpdatePlayerInfo(info);

    [Unbuilt] public void UpdatePlayerInfo(MSG_GC_CHAR_SIMPLE_INFO info) { }

    public override void ResetInfo() => inRealBody = false;

    public override bool IsOwnActor(ActorInfo? otherInfo) => otherInfo is BattleClientLib.HeroInfo hero && hero.ownUid == uid;
}
