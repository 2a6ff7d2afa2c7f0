using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>Does one thing to a group of fighters when a caster opens it.</summary>
public class DomainModel
{
    public int Id { get; private set; }
    public DomainTargetType TargetType { get; private set; }
    public DomainEventType EventType { get; private set; }

    /// <summary>Id of the buff, the trigger or the skill effect that <see cref="EventType"/> speaks of.</summary>
    public int EventParam { get; private set; }
    public Data Data { get; }

    public DomainModel(Data data)
    {
        Data = data;
        BindData();
    }

    public void BindData()
    {
        Id = Data.ID;
        TargetType = (DomainTargetType)Data.GetInt("TargetType");
        EventType = (DomainEventType)Data.GetInt("EventType");
        EventParam = Data.GetInt("EventParam");
    }
}
