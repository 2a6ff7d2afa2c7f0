using EnumerateUtility;

namespace ServerModels;

/// <summary>What a field map remembers of an object it knows by instance id.</summary>
public class ObjectSimpleInfo
{
    public int InstanceId { get; set; }
    public TYPE FieldObjectType { get; set; }
}
