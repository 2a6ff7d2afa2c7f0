/*
 * Fills a monster's record from a server message, in the same way when it is made and when it is
 * refreshed. Ring colours come only through InitSoulRingColor, which neither the constructor nor
 * the update calls.
 */
using System.Linq;
using Message.Gate.Protocol.GateC;

public class MonsterInfo : ActorInfo
{
    public int[]? soulRingColors;

    public MonsterInfo() { }

    public MonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO info) => UpdateMonsterInfo(info);

    public void UpdateMonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO info)
    {
        var monster = info.MonsterInfo;
        (type, id, baseId, lookAngle) = (ActorType.Monster, monster.InstanceId, monster.MonsterId, monster.Angle);
        // Sets the destination to the same point, too, so it has to come before UpdateDestPosValue
        // names another.
        UpdateInitialPos(monster.PosX, monster.PosY);
        if (DataListManager.Inst.GetData("Monster_Text", baseId) is { } text) name = text.GetString("MonsterName");
        SetHp(monster.Hp, monster.MaxHp);
        // Who stands names no destination, and the map's corner is none.
        if (info is not { DestX: 0, DestY: 0, Speed: 0 }) UpdateDestPosValue(info.DestX, info.DestY, info.Speed > 0 ? info.Speed : speed);
    }

    public void InitSoulRingColor(IReadOnlyList<int>? soulRingYears)
    {
        if (soulRingYears is { Count: > 0 }) soulRingColors = [.. soulRingYears.Select(SoulRingTool.GetSoulRingColorByYear)];
    }
}
