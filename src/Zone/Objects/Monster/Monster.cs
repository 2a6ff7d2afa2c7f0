/*
 * Holds what makes a monster this one: its model, generator, drop row and birthplace, and reports
 * it to clients. Init must follow the constructor before anything else, since Level, DeadDelay and
 * the ranges read MonsterModel, which is null until then. SetGenPos places it. GetSimpleInfo fills
 * the client message with the help of GetBornTime, and BroadcastSimpleInfo sends it.
 */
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

    public void Init(int instance_id, FieldMap currentMap, MonsterModel model, BaseMonsterGen generator)
    {
        SetCurrentMap(currentMap);
        SetUid(instance_id);
        SetInstanceId(instance_id);
        MonsterModel = model;
        SetRadius(model.Radius);
        HateRatio = model.HateRatio;
        // Looked up by the generator's id, not the monster's, so two monsters of the same model
        // can have different drops.
        DropModel = DataListManager.Inst.GetData("Monster_Drop", generator.Id);
        SetMonsterGenerator(generator);
        GenAngle = generator.Model.GenAngle;
        // Reads the growth from the map and the values from the model, so both must be set above.
        InitNature();
        InitBaseBattleInfo();
    }

    public void SetGenPos(Vec2 pos)
    {
        // A copy, because CheckReturn measures from this point: a Vec2 shared with the position
        // could move along with the monster.
        GenCenter = pos.Clone();
        SetPosition(pos);
    }

    public void SetMonsterGenerator(BaseMonsterGen generator) => Generator = generator;

    /// <summary>The map lets go of it; nobody may ask for its generator afterwards.</summary>
    public virtual void Dispose()
    {
        fsmManager = null;
        Generator = null!;
        currentMap = null;
    }

    public override void ResetRadius() => SetRadius(MonsterModel.Radius);

    /// <returns>Seconds until it is born; 0 when it is.</returns>
    public float GetBornTime()
    {
        if (!Borning) return 0;
        // Still marked as being born, but the state has not begun, so the whole time lies ahead.
        if (CurFsmStateType != FsmStateType.MONSTER_BORN) return MonsterModel.BornTime;
        if (fsmManager?.CurFsmState is FsmMonsterBorn state) return state.GetBornTime();
        // The machine does not hold a birth state after all, so asking for the time ends the
        // birth.
        Borning = false;
        return 0;
    }

    public void GetSimpleInfo(MSG_ZGC_MONSTER_SIMPLE_INFO? info)
    {
        if (info == null) return;
        var position = Position;
        info.MonsterInfo = new()
        {
            Angle = GenAngle,
            InstanceId = instanceId,
            MonsterId = MonsterModel.Id,
            Hp = GetHp(),
            MaxHp = GetMaxHp(),
            PosX = position.x,
            PosY = position.y,
            InRealBody = InRealBody,
        };
        // Must come before Borning is read, because GetBornTime may clear that flag.
        info.BornTime = GetBornTime();
        info.Borning = Borning;
        // A standing monster sends 0 for destination and speed, not its own position.
        info.DestX = IsMoving ? moveHandler.MoveToPosition.x : 0;
        info.DestY = IsMoving ? moveHandler.MoveToPosition.y : 0;
        info.Speed = IsMoving ? moveHandler.MoveSpeed : 0;
    }

    public override void BroadcastSimpleInfo()
    {
        var info = new MSG_ZGC_MONSTER_SIMPLE_INFO();
        GetSimpleInfo(info);
        BroadCast(info);
    }
}
