namespace ZoneServerLib;

public partial class FieldMap
{
    public void AddPlayer(PlayerChar player, bool reEnter) => throw new NotImplementedException();

    public void AddHero(Hero hero) => throw new NotImplementedException();

    /// <summary>Brings a hero into the map and, in a dungeon, to its place in the formation.</summary>
    public void CreateHero(Hero? hero) => throw new NotImplementedException();

    public void AddMonster(Monster monster) => throw new NotImplementedException();

    /// <param name="hp">Hit points to start with; 0 for those of the model.</param>
    public virtual Monster? CreateMonster(int monsterId, Vec2 position, BaseMonsterGen generator, long hp) => throw new NotImplementedException();

    // Removals wait for the next update.
    public void RemoveHero(int instanceId) => throw new NotImplementedException();

    public void RemoveMonster(int instanceId) => throw new NotImplementedException();

    public void RemovePlayer(PlayerChar player, bool cache) { }

    public virtual void OnPlayerEnter(PlayerChar? player, bool reEnter) => throw new NotImplementedException();

    public virtual void OnPlayerLeave(PlayerChar player, bool cache) => throw new NotImplementedException();

    public virtual bool CanEnter() => throw new NotImplementedException();

    public virtual bool CanEnter(int instanceId) => throw new NotImplementedException();

    public virtual void OnPlayerMapLoadingDone(PlayerChar player) { }

    public void NotifyPlayerMapInfo(PlayerChar player) { }
}
