namespace ZoneServerLib;

public partial class DungeonMap
{
    public void AddBattleStage() => throw new NotImplementedException();

    /// <summary>Never goes back.</summary>
    public void SetBattleStage(int stage) => throw new NotImplementedException();

    public virtual void OnBattleStageChange() { }

    public void InitMixSkillManager() => throw new NotImplementedException();

    public void UpdateMixSkill(float dt) => throw new NotImplementedException();

    public void CheckEnableMixSKill(FieldObject caster) => throw new NotImplementedException();

    /// <summary>Sends the heroes ahead when monsters appear; the client hears of it when those are born.</summary>
    public void BroadCastMonsterGen2Hero(int genId, Vec2 direction, float bornTime) => throw new NotImplementedException();

    public void CheckBroadCastMonsterGeneratedWalk(float dt) => throw new NotImplementedException();
}
