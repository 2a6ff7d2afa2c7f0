namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>Tells this object that somebody in the dungeon died.</summary>
    public void DispatchFieldObjectDeadMessage(FieldObject? dead) => throw new NotImplementedException();

    public void DispatchAliveCountMessage() => throw new NotImplementedException();

    public void DispatchHeroStartFightMsg(int heroId) => throw new NotImplementedException();
}
