/*
 * Keeps a hero's record in step with server messages: the constructor and later refreshes both go
 * through UpdateHeroInfo, which fills place, name, owner and hit points. Ring colours are set by
 * InitSoulRingColor alone, so a refresh leaves them as they were. Ownership is told by comparing
 * ownUid with a player's uid.
 */
using System.Linq;
using Message.Gate.Protocol.GateC;

namespace BattleClientLib;

public class HeroInfo : ActorInfo
{
    /// <summary>The player whose hero it is; 0 for none.</summary>
    public int ownUid;
    public int formationPos;
    public int[]? soulRingColors;

    /// <summary>The monster hero that it is shown as; below 1 for an ordinary hero.</summary>
    public int monsterHeroId;

    public HeroInfo() { }

    public HeroInfo(MSG_ZGC_HERO_SIMPLE_INFO info)
    {
        UpdateHeroInfo(info);
        InitSoulRingColor(info.SoulRingYears);
    }

    public void UpdateHeroInfo(MSG_ZGC_HERO_SIMPLE_INFO info)
    {
        // Has to be set before InitHeroData, which picks the table and the name's column by it.
        monsterHeroId = info.MonsterHero;
        InitHeroData(info.InstanceId, info.PosX, info.PosY, info.HeroId);
        (ownUid, formationPos, godId) = (info.OwnerUid, info.HeroPos, info.GodType);
        (inRealBody, awakeLevel, equipIndex) = (info.InRealBody, info.AwakenLevel, info.EquipIndex);
        // A message without hit points gives 0 of 1, since SetHp raises the maximum to at least 1;
        // IsDead is then true.
        SetHp(info.HP?.Join() ?? 0, info.MaxHP?.Join() ?? 0);
    }

    public void InitHeroData(int instanceId, float x, float y, int heroId)
    {
        (id, type, baseId) = (instanceId, ActorType.Hero, heroId);
        UpdateInitialPos(x, y);
        var row = monsterHeroId < 1
            ? DataListManager.Inst.GetData("HeroCardClient", heroId)
            : DataListManager.Inst.GetData("MonsterHero_Text", monsterHeroId);
        if (row != null) name = row.GetString(monsterHeroId < 1 ? "HeroName" : "MonsterName");
    }

    /// <summary>Without rings the colours stay as they are.</summary>
    public void InitSoulRingColor(IReadOnlyList<int>? soulRingYears)
    {
        if (soulRingYears is { Count: > 0 }) soulRingColors = [.. soulRingYears.Select(SoulRingTool.GetSoulRingColorByYear)];
    }

    public override bool IsOwnActor(ActorInfo? otherInfo) => ownUid != 0 && otherInfo != null && ownUid == otherInfo.uid;
}
