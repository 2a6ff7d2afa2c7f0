using DataProperty;

namespace ZoneServerLib;

/// <summary>An enemy that a generator of the map brought.</summary>
public partial class Monster : FieldObject
{
    public MonsterModel MonsterModel { get; protected set; } = null!;
    public BaseMonsterGen Generator { get; protected set; } = null!;
    public Data? DropModel { get; protected set; }

    /// <summary>Where it appeared, and where it returns to.</summary>
    public Vec2 GenCenter { get; protected set; } = new();

    public int Level => MonsterModel.Level;
    public float SearchRange => MonsterModel.SearchRange;
    public float FollowRange => MonsterModel.FollowRange;
    public override float DeadDelay => MonsterModel.DeadDelay;
    public override TYPE FieldObjectType => TYPE.MONSTER;

    public Monster()
    {
        Borning = true;
        autoAI = true;
    }

    public void Init(int instance_id, FieldMap currentMap, MonsterModel model, BaseMonsterGen generator) => throw new NotImplementedException();

    public void SetGenPos(Vec2 pos) => throw new NotImplementedException();

    public void SetMonsterGenerator(BaseMonsterGen generator) => Generator = generator;

    public virtual void Dispose() => throw new NotImplementedException();

    public override void ResetRadius() => throw new NotImplementedException();

    /// <returns>Seconds until it is born; 0 when it is.</returns>
    public float GetBornTime() => throw new NotImplementedException();

    public void GetSimpleInfo(MSG_ZGC_MONSTER_SIMPLE_INFO? info) => throw new NotImplementedException();

    public override void BroadcastSimpleInfo() => throw new NotImplementedException();
}
