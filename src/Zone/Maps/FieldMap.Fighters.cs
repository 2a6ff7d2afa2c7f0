/*
 * Brings players, heroes and monsters into the map and takes requests to remove them. Players and
 * heroes go straight into their own table and into allObjectList, through which GetFieldObject
 * finds them by id. A new monster waits in monsterAddList until the next monster update registers
 * it with AddMonster. Heroes and monsters to be removed are only noted by id here, and
 * UpdateRemove takes them out.
 */
namespace ZoneServerLib;

public partial class FieldMap
{
    /// <summary>Created since the last monster update.</summary>
    protected readonly List<Monster> monsterAddList = [];

    /// <summary>
    /// A returning player is taken to be registered already, so the id and the table entries stay
    /// as they are.
    /// </summary>
    public void AddPlayer(PlayerChar player, bool reEnter)
    {
        if (reEnter) return;
        player.SetInstanceId(TokenId);
        PcList.Add(player.InstanceId, player);
        AddObjectSimpleInfo(player.InstanceId, TYPE.PC);
    }

    public void AddHero(Hero hero)
    {
        hero.SetCurrentMap(this);
        // The id has to be set first, as both tables use it as their key.
        hero.SetInstanceId(TokenId);
        HeroList.Add(hero.InstanceId, hero);
        AddObjectSimpleInfo(hero.InstanceId, TYPE.HERO);
    }

    /// <summary>Brings a hero into the map and, in a dungeon, to its place in the formation.</summary>
    public void CreateHero(Hero? hero)
    {
        if (hero == null) return;
        AddHero(hero);
        // The place is set before AddToAoi, so that the hero appears there and not at its old
        // position.
        if (IsDungeon && this is DungeonMap dungeon) PlaceHero(hero, dungeon.DungeonModel);
        hero.AddToAoi();
        hero.BroadCastHp();
    }

    static void PlaceHero(Hero hero, DungeonModel dungeon)
    {
        var manager = hero.Owner.HeroMng;
        manager.GetHeroIdEquip(hero.HeroId);
        // Puts the heroes in the order of hate, at the first call.
        manager.GetHeroIdHateEquip(hero.HeroId);
        // A hero without a position entry gets the collision priority of position 0.
        hero.CollisionPriority = HeroLibrary.GetHeroPosCollisions(manager.GetHeroPosInfo(hero.HeroId)?.Item2 ?? 0);
        if (manager.GetHeroPos(hero.HeroId) is { } place)
            hero.SetPosition(dungeon.GetPosition4Count(hero.Owner.PcCountWhenEnter, place));
        hero.InitBaseBattleInfo();
    }

    /// <summary>
    /// AddNewMonsters calls this, not CreateMonster; an id that is already in the table throws.
    /// </summary>
    public void AddMonster(Monster monster)
    {
        MonsterList.Add(monster.InstanceId, monster);
        AddObjectSimpleInfo(monster.InstanceId, TYPE.MONSTER);
    }

    /// <param name="hp">Hit points to start with; 0 for those of the model.</param>
    public virtual Monster? CreateMonster(int monsterId, Vec2 position, BaseMonsterGen generator, long hp)
    {
        if (MonsterLibrary.GetMonsterModel(monsterId) is not { } model)
        {
            Log.Warn("create monster {0} failed: no such model", monsterId);
            return null;
        }
        var monster = new Monster();
        monster.Init(TokenId, this, model, generator);
        monster.SetGenPos(position);
        if (hp > 0) monster.SetNatureBaseValue(NatureType.PRO_HP, hp);
        monster.AddToAoi();
        // Kept out of MonsterList for now: adding to that table while the monster update walks it
        // would throw.
        monsterAddList.Add(monster);
        // While the dungeon is still Open, the monster isn't started here.
        if (IsDungeon && monster.CurDungeon is { State: > DungeonState.Open }) monster.StartFighting();
        return monster;
    }

    // Removals wait for the next update.
    public void RemoveHero(int instanceId) => heroRemoveList.Add(instanceId);

    public void RemoveMonster(int instanceId) => monsterRemoveList.Add(instanceId);

    public void RemovePlayer(PlayerChar player, bool cache) { }

    /// <summary>
    /// A returning player skips EnterMap and registration but goes through all the steps after
    /// them.
    /// </summary>
    public virtual void OnPlayerEnter(PlayerChar? player, bool reEnter)
    {
        if (player == null) return;
        if (!reEnter) player.EnterMap(this);
        AddPlayer(player, reEnter);
        if (reEnter)
        {
            Log.Debug("player {0} OnPlayerEnter reEnterDungeon {1}", player.Uid, true);
            player.SetReEnterDungeon(true);
        }
        player.SetIsMapLoadingDone(true);
        player.AddToAoi();
        player.HeroMng.CallHero2Map();
        player.CurrentMap?.OnPlayerMapLoadingDone(player);
    }

    public virtual void OnPlayerLeave(PlayerChar player, bool cache) => player.LeaveMap(cache);

    public virtual bool CanEnter() => PlayerCount < MaxNum;

    /// <summary>
    /// With MaxNum 5 and five players inside, a sixth is refused, but an id already in PcList may
    /// enter.
    /// </summary>
    public virtual bool CanEnter(int instanceId) => CanEnter() || PcList.ContainsKey(instanceId);

    public virtual void OnPlayerMapLoadingDone(PlayerChar player) { }

    public void NotifyPlayerMapInfo(PlayerChar player) { }
}
