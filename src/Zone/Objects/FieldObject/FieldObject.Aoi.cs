namespace ZoneServerLib;

public partial class FieldObject
{
    public void AddToAoi() => throw new NotImplementedException();

    public void RemoveFromAoi() => throw new NotImplementedException();

    public void NotifyContainerFieldObjectIn(IFieldObjectContainer container, bool isBorn) => throw new NotImplementedException();

    public void NotifyCoutainerFieldObjectOut(IFieldObjectContainer container) => throw new NotImplementedException();

    /// <summary>What a player who comes back into the dungeon must know of this object.</summary>
    public DUNGEON_FIELDOBJECT GetDungeonFieldObjectMsg() => throw new NotImplementedException();
}
