using Message.Gate.Protocol.GateC;

public class MonsterInfo : ActorInfo
{
    public int[]? soulRingColors;

    public MonsterInfo() { }

    public MonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO info) => UpdateMonsterInfo(info);

    [Unbuilt] public void UpdateMonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO info) { }

    [Unbuilt] public void InitSoulRingColor(IReadOnlyList<int>? soulRingYears) { }
}
