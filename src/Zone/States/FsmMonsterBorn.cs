namespace ZoneServerLib;

/// <summary>A monster appears; until it is born nobody aims at it.</summary>
public class FsmMonsterBorn(FieldObject owner) : FsmBaseState(owner, FsmStateType.MONSTER_BORN)
{
    /// <returns>Seconds until it is born.</returns>
    public float GetBornTime() => throw new NotImplementedException();

    protected override void Update(float dt) => throw new NotImplementedException();

    protected override void End(FsmStateType nextState) => throw new NotImplementedException();
}
