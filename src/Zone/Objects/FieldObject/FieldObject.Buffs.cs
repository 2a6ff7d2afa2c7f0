namespace ZoneServerLib;

public partial class FieldObject
{
    public void AddBuff(FieldObject caster, int buffId, int skillLevel, int pileCount) => throw new NotImplementedException();

    public void AddBuff(IFightingObject caster, int buffId, int skillLevel) => throw new NotImplementedException();

    /// <param name="delayTime">Seconds.</param>
    public void AddBuffDelay(FieldObject caster, int buffId, int skillLevel, float delayTime) => throw new NotImplementedException();

    public void HeroOwnerAddBuff(IFightingObject caster, int buffId, int skillLevel) => throw new NotImplementedException();

    public bool HasDebuff() => throw new NotImplementedException();

    public void RemoveRandomDebuff() => throw new NotImplementedException();

    public void RemoveRandomBuff() => throw new NotImplementedException();

    public void CleanAllBuff() => throw new NotImplementedException();

    public void CleanAllDebuff() => throw new NotImplementedException();

    public bool InShieldBuff() => throw new NotImplementedException();

    /// <returns>The attribute that refuses such a control buff, in ten-thousandths.</returns>
    public int GetRefuseControlledNature(BuffType buffType) => throw new NotImplementedException();

    public void BroadcastAddBuff(BuffModel model) => throw new NotImplementedException();

    public void BroadcastRemoveBuff(BuffModel model) => throw new NotImplementedException();
}
