namespace ZoneServerLib;

public partial class FieldMap
{
    /// <summary>One step: removals, players, heroes, then generators and monsters.</summary>
    public virtual void Update(float dt) => throw new NotImplementedException();

    public void UpdateMonster(float dt) => throw new NotImplementedException();

    public void UpdateRemove() => throw new NotImplementedException();

    public void Reset() => throw new NotImplementedException();

    public void ReleaseMonsterResource() => throw new NotImplementedException();
}
