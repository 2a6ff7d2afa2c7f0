namespace ZoneServerLib;

public partial class BuffManager
{
    public void RemoveBuff(BaseBuff buff) => throw new NotImplementedException();

    public void RemoveBuffsByType(BuffType buffType) => throw new NotImplementedException();

    public void RemoveBuffsById(int id) => throw new NotImplementedException();

    public void CleanAllBuff() => throw new NotImplementedException();

    public void CleanAllDebuff() => throw new NotImplementedException();

    public void CleanAllDispelBuff() => throw new NotImplementedException();

    public void RemoveRandomDebuff() => throw new NotImplementedException();

    public void RemoveRandomBuff() => throw new NotImplementedException();
}
