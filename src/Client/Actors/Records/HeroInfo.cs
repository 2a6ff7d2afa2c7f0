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

    [Unbuilt] public void UpdateHeroInfo(MSG_ZGC_HERO_SIMPLE_INFO info) { }

    [Unbuilt] public void InitHeroData(int instanceId, float x, float y, int heroId) { }

    [Unbuilt] public void InitSoulRingColor(IReadOnlyList<int>? soulRingYears) { }

    public override bool IsOwnActor(ActorInfo? otherInfo) => ownUid != 0 && otherInfo != null && ownUid == otherInfo.uid;
}
