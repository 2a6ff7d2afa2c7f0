namespace ZoneServerLib;

public partial class FieldMap
{
    public BaseMonsterGen? GetMonsterGen(int genId) => throw new NotImplementedException();

    /// <summary>Counts those that were just created, too.</summary>
    public int GetAliveMonsterCountByGenId(int genId) => throw new NotImplementedException();

    public void IniMonsterGensByGodHeroCount(int count) => throw new NotImplementedException();

    public void MonsterGenCheck() => throw new NotImplementedException();
}
