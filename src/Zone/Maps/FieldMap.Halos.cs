namespace ZoneServerLib;

public partial class FieldMap
{
    /// <summary>Spreads a halo over the caster's side; a second time it does nothing.</summary>
    public void AddHola(FieldObject caster, int buffId, int skillLevel) => throw new NotImplementedException();

    public void HolaEffect(FieldObject caster, HolaInfo info) => throw new NotImplementedException();

    /// <summary>Gives a fighter the halos of its side that are there already.</summary>
    public void HolaEffect(FieldObject target) => throw new NotImplementedException();

    public void RemoveFieldHola(int casterInstanceId) => throw new NotImplementedException();
}
