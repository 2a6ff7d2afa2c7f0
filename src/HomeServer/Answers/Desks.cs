/*
 * Wires the server together: Make builds the shared helpers, then registers the answers on a desk
 * for login and a desk for the game. Helpers come before whatever takes them. NewDay and Restart
 * are built from the same objects, so they work on the same state as the answers.
 */
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>What answers are made from.</summary>
sealed record Workshop(HomeTables Tables, Towns Towns, Roster Roster, Keepers Keepers, KeyRing Keys, DiskShare Disk, HomeClock Clock, Action<string> Log, Func<int> GatePort);

/// <summary>Who answers what: the one place to add an answer.</summary>
static class Desks
{
    /// <summary>
    /// Stands in when the configuration has no version or an empty one.
    /// </summary>
    const string DefaultVersion = "1.9.0.0";

    /// <summary>
    /// Each call builds a new set of helpers and sets roster.Gone anew, so a second call with the
    /// same Workshop would replace the first hook.
    /// </summary>
    public static (Desk Login, Desk Game, NewDay Day, Restart Restart) Make(Workshop with)
    {
        // Taken apart by position: the names must keep the order of Workshop's parameters.
        var (tables, towns, roster, keepers, keys, disk, clock, log, gatePort) = with;
        var (database, characters, files, purse, tasks) = (keepers.Database, keepers.Characters, keepers.Files, keepers.Purse, keepers.Tasks);

        var login = new Desk(false, log) { Beat = link => link.Send(new MSG_BC_HEARTBEAT()) };
        var version = tables.Config("Version") is { Length: > 0 } text ? text : DefaultVersion;
        // gatePort is handed on uncalled, so the port need not be known yet.
        login.Add(new UserLogin(keepers.Accounts, roster, version, gatePort), new Silent<MSG_CB_HEARTBEAT>());

        var travel = new Travel(tables, towns, keepers.LineUps, tasks, keepers.Sessions, keepers.Ladder, clock);
        var cards = new Cards(keepers, tables);
        // Both an answer of its own and a part of TaskFlyStart, hence made ahead and registered by
        // name below.
        var ways = new AutoPathFinding(tables, travel);
        var digging = new Digging(tables);
        var maps = new TreasureMaps(keepers, tables, clock);
        // GiveBack returns the map of a run still open, and saves the run as one that has its map
        // again.
        roster.Gone = maps.GiveBack;
        var resonance = new Resonance(tables, keepers.Heroes);
        var arena = new Arena(keepers, tables);
        // One object serves as the answer to a bow and describes the camp for Arrival and NewDay.
        var worship = new Worship(keepers, tables, arena, clock);
        var arrival = new Arrival(keepers, towns, digging, maps, arena, worship, clock);
        // A missing row counts as false, so the game desk then works unenciphered, as the login
        // desk does.
        var isEnciphered = tables.Row("ConstConfig", 1)?.GetBoolean("BlowFishEncrypt") ?? false;
        var game = new Desk(isEnciphered, log) { NeedsLogin = true, Beat = link => link.Send(new MSG_GC_HEARTBEAT()), Leave = roster.Lose };
        game.Add(
            new GetBlowFishKey(keys),
            new GateHeartbeat(travel),
            new GateLogin(roster, characters),
            new ReconnectLogin(roster, arrival, travel, clock),
            new Logout(roster),
            new CharacterList(characters),
            new CreateCharacter(keepers, roster, tables, new(tables.ContentFolder), towns, disk, clock),
            new ToZone(keepers, roster, arrival, travel, arena, clock));
        game.Add(
            new MapLoadingDone(),
            new CharacterMove(travel),
            ways,
            new TaskFlyDone(travel),
            new TaskFlyStart(ways),
            new NearbyEmoji(clock),
            new ShowHeroSoulRing(keepers.Rings, clock),
            new SaveGuideId(database, characters),
            new SaveMainLineId(database, characters),
            new CreateDungeon(travel),
            new DungeonOutcome(keepers, cards, arena, travel, roster, tables, clock),
            new LeaveDungeon(travel));
        game.Add(
            new EquipHero(keepers),
            new UpdateHeroPos(keepers),
            new MainHeroChange(keepers, towns, travel, arena, roster, clock),
            new DrawHero(keepers, cards, tables, clock),
            new ItemCompose(keepers, cards),
            new AbsorbSoulRing(keepers),
            new AbsorbFinish(keepers),
            new AddResonance(keepers, resonance),
            new SubResonance(keepers, resonance));
        // These meet in player.Challengers: GetArenaChallengers fills it, and the next two find
        // their opponent there by number.
        game.Add(
            new SaveDefensive(keepers),
            new GetArenaChallengers(keepers, arena),
            new ShowArenaChallenger(arena),
            new EnterArenaMap(arena, travel),
            worship);
        game.Add(
            new TaskCollect(database, tasks, tables),
            new TaskComplete(keepers),
            new TaskMake());
        // The digging answers share player.Dig: DigStart sets it, DigRevive marks it, and
        // DigRewards pays for it and clears it.
        game.Add(
            new ItemUse(maps, keepers),
            new Silent<MSG_CG_TREASURE_FLY_START>(),
            new TreasureFlyDone(travel),
            new DigStart(keepers, digging),
            new DigRevive(),
            new DigRewards(keepers, digging));
        // GetCrossVideo and PhotoList only read, so they take the files without the database.
        game.Add(
            new SetBirthday(database, characters, clock),
            new GetCrossVideo(files),
            new UploadPhoto(database, files),
            new RemovePhoto(database, files),
            new ShowFaceJpg(database, files),
            new PhotoList(files));
        return (login, game, new(roster, arrival, purse, maps, worship, clock), new(keepers, roster, arrival, travel, maps));
    }
}
