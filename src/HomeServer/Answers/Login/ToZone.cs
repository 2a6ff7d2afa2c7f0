/*
 * Lets an account's character enter the world. Check decides first, and its result goes out
 * whether or not it succeeds; only then is the player made, added to the roster with its link, and
 * sent the world, the time and its town.
 */
namespace HomeServer;

/// <summary>Brings a chosen character into the world, and tells it all that the screens show.</summary>
sealed class ToZone(Keepers keepers, Roster roster, Arrival arrival, Travel travel, Arena arena, HomeClock clock) : Answer<MSG_CG_TO_ZONE>
{
    protected override void Take(Link link, MSG_CG_TO_ZONE ask)
    {
        if (link.Account is not { } account) return;
        var result = Check(link, account, ask.Uid, out var character);
        link.Send(new MSG_GC_TO_ZONE { Result = (int)result });
        if (character == null) return;
        // Must be read before SavePlayed overwrites the date, or the last day would always be
        // today. Zero or no date, as for a first login, gives false; last played yesterday gives
        // true.
        var hasMail = keepers.Characters.LastPlayed(character.Uid) is > 0 and var last && clock.DayOf(last) < clock.Day;
        keepers.Database.Change(() =>
        {
            keepers.Characters.SavePlayed(character.Uid, clock.Date);
            if (hasMail) arena.FallBehind(character.Uid);
        });
        var player = arrival.NewPlayer(account, character, new());
        roster.Add(player, link);
        var world = new MSG_GC_ENTER_WORLD
        {
            Token = player.Token.Value, MyselfInfo = arrival.Describe(player), Currencies = arrival.Currencies(player), ServerOpenDays = 1,
            Counter = arrival.Counter(player),
        };
        if (keepers.Tasks.Of(player.Uid) is { } task) world.TaskList.Add(task);
        link.Send(world);
        link.Send(new MSG_GC_TIME_SYNC { TimeStamp = clock.Date });
        arrival.Send(player);
        if (hasMail) player.Send(new MSG_ZGC_EMAIL_REMIND());
        travel.ToTown(player);
    }

    ErrorCode Check(Link link, Account account, int uid, out Character? character)
    {
        character = null;
        // Only the account's own characters pass, so a guessed uid opens nobody else's.
        if (keepers.Characters.OfOwner(account).TrueForAll(one => one.Uid != uid)) return ErrorCode.CharNotExist;
        // A player still in the roster without a link doesn't block the return.
        if (link.Player != null || roster.Find(uid) is { Link: not null }) return ErrorCode.AlreadyLogin;
        // The roster has the newest position, which the database may lack.
        roster.Save();
        character = keepers.Characters.Find(uid);
        return ErrorCode.Success;
    }
}
