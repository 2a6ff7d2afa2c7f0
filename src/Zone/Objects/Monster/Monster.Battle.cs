namespace ZoneServerLib;

public partial class Monster
{
    public override void InitNature() => throw new NotImplementedException();

    public override void BindSkills() => throw new NotImplementedException();

    public override void InitAI() => throw new NotImplementedException();

    public override void InitFSM() => throw new NotImplementedException();

    public override void StartFighting() => throw new NotImplementedException();

    public override void StopFighting() => throw new NotImplementedException();

    /// <summary>Stops it and keeps its attributes.</summary>
    public void StopFighttingByReplease() => throw new NotImplementedException();

    public override void ClearBasicBattleState() => throw new NotImplementedException();

    public override void OnDead() => throw new NotImplementedException();

    public override void OnChanged() => throw new NotImplementedException();
}
