namespace ZoneServerLib;

/// <summary>What holds fighters by instance id: a map or one of its regions.</summary>
public interface IFieldObjectContainer
{
    Dictionary<int, PlayerChar> GetPlayers();
    Dictionary<int, Monster> GetMonsters();
    Dictionary<int, Hero> GetHeros();
}
