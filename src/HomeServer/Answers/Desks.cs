using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>What answers are made from.</summary>
sealed record Workshop(HomeTables Tables, Places Places, Roster Roster, Keepers Keepers, KeyRing Keys, HomeClock Clock, Action<string> Log, Func<int> GatePort);

/// <summary>Who answers what: the one place to add an answer.</summary>
static class Desks
{
    const string DefaultVersion = "1.9.0.0";

    public static (Desk Login, Desk Game) Make(Workshop with)
    {
        var (tables, places, roster, keepers, keys, clock, log, gatePort) = with;
        var (database, characters, heroes, rings, goods, files) = (keepers.Database, keepers.Characters, keepers.Heroes, keepers.Rings, keepers.Goods, keepers.Files);

        var login = new Desk(false, log) { Beat = link => link.Send(new MSG_BC_HEARTBEAT()) };
        var version = tables.Config("Version") is { Length: > 0 } text ? text : DefaultVersion;
        login.Add(new UserLogin(keepers.Accounts, roster, version, gatePort), new Silent<MSG_CB_HEARTBEAT>());

        var lineUps = new LineUps(tables, heroes, rings);
        var tasks = new Tasks(database, tables);
        var travel = new Travel(tables, places, lineUps, tasks, clock);
        var purse = new Purse(goods, heroes, rings, lineUps);
        var cards = new Cards(tables, heroes, goods, rings);
        var ways = new AutoPathFinding(tables, travel);
        var digging = new Digging(tables);
        var maps = new TreasureMaps(database, characters, purse, tables, clock);
        var resonance = new Resonance(heroes, purse);
        var ladder = new Ladder(database, tables);
        var arena = new Arena(ladder, characters, heroes, lineUps, tables);
        var worship = new Worship(database, ladder, purse, clock);
        var arrival = new Arrival(heroes, rings, goods, purse, lineUps, places, digging, maps, characters, arena, ladder, worship, files);
        var isEnciphered = tables.Row("ConstConfig", 1)?.GetBoolean("BlowFishEncrypt") ?? false;
        var game = new Desk(isEnciphered, log) { NeedsLogin = true, Beat = link => link.Send(new MSG_GC_HEARTBEAT()), Leave = roster.Lose };
        game.Add(
            new GetBlowFishKey(keys),
            new GateHeartbeat(),
            new GateLogin(roster, characters),
            new ReconnectLogin(roster, travel),
            new CharacterList(characters),
            new CreateCharacter(database, characters, heroes, goods, tables, new(tables.ContentFolder), places, clock),
            new ToZone(database, roster, characters, arrival, places, travel, tasks, ladder, clock));
        game.Add(
            new MapLoadingDone(),
            new CharacterMove(),
            ways,
            new TaskFlyDone(tables, travel),
            new TaskFlyStart(ways),
            new NearbyEmoji(clock),
            new ShowHeroSoulRing(rings, clock),
            new SaveGuideId(database, characters),
            new SaveMainLineId(database, characters),
            new CreateDungeon(travel),
            new DungeonOutcome(database, purse, cards, new(database, tables, heroes, purse), tasks, arena, roster, tables, clock),
            new LeaveDungeon(travel));
        game.Add(
            new EquipHero(database, heroes, lineUps),
            new UpdateHeroPos(database, heroes, lineUps),
            new MainHeroChange(database, heroes, characters, places),
            new DrawHero(database, characters, heroes, goods, rings, cards, purse, tasks, clock),
            new ItemCompose(database, heroes, goods, cards, purse),
            new AbsorbSoulRing(database, heroes, rings),
            new AbsorbFinish(database, rings, tasks),
            new AddResonance(database, resonance),
            new SubResonance(database, resonance));
        game.Add(
            new SaveDefensive(database, heroes, lineUps),
            new GetArenaChallengers(database, ladder, arena),
            new ShowArenaChallenger(arena),
            new EnterArenaMap(arena, travel),
            worship);
        game.Add(
            new TaskCollect(database, tasks, tables),
            new TaskComplete(database, tasks, purse),
            new TaskMake());
        game.Add(
            new ItemUse(maps, goods),
            new Silent<MSG_CG_TREASURE_FLY_START>(),
            new TreasureFlyDone(maps, travel),
            new DigStart(database, goods, purse, digging),
            new DigRevive(),
            new DigRewards(database, purse, digging));
        game.Add(
            new SetBirthday(database, characters, clock),
            new GetCrossVideo(files),
            new UploadPhoto(database, files),
            new RemovePhoto(database, files),
            new PhotoList(files));
        return (login, game);
    }
}
