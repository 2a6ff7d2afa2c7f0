namespace ZoneServerLib;

/// <summary>A domain that a fighter raised, and whom it reached.</summary>
public class DomainInfo(int id, int casterInstenceId, DomainModel model, List<FieldObject> effectFields)
{
    public int Id { get; } = id;
    public int CasterInstenceId { get; } = casterInstenceId;
    public DomainModel Model { get; } = model;
    public List<FieldObject> EffectFields { get; } = effectFields;
}
