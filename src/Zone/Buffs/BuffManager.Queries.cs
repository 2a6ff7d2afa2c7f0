namespace ZoneServerLib;

public partial class BuffManager
{
    public bool InBuffState(BuffType buffType) => throw new NotImplementedException();

    /// <summary>Sees those that start at the next update, too.</summary>
    public bool HaveBuff(int id) => throw new NotImplementedException();

    public bool InAddBuffList(int buffId) => throw new NotImplementedException();

    public bool HaveDeBuff() => throw new NotImplementedException();

    public bool InControlledBuff() => throw new NotImplementedException();

    /// <summary>Sees running buffs only.</summary>
    public BaseBuff? GetBuff(int buffId) => throw new NotImplementedException();

    public BaseBuff? GetBuffByType(BuffType type) => throw new NotImplementedException();

    public List<BaseBuff> GetBuffsByType(BuffType buffType) => throw new NotImplementedException();

    public int GetBuffTotal_M(BuffType buffType) => throw new NotImplementedException();

    public List<int> GetBuffIds() => throw new NotImplementedException();

    public List<BaseBuff> GetBuffList() => throw new NotImplementedException();

    public int GetDebuffCount() => throw new NotImplementedException();

    public int GetCanCleanUpDebuffCount() => throw new NotImplementedException();

    public int GetPoisonBuffCount() => throw new NotImplementedException();
}
