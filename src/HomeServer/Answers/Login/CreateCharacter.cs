/*
 * Makes a character for a link that has an account but no player yet. Take first looks for an
 * unplayed character with the same name, job and sex, and answers with that one. Otherwise Check
 * tests the ask, and Create stores the account, the character and its first goods in one database
 * change. The reply carries the character or the reason for refusal.
 */
namespace HomeServer;

sealed class CreateCharacter(Keepers keepers, Roster roster, HomeTables tables, Names names, Towns towns, DiskShare disk, HomeClock clock) : Answer<MSG_CG_CREATE_CHARACTER>
{
    const int MostCharacters = 4;
    /// <summary>Bytes for which a new account counts: its characters come with it, and all that they will own.</summary>
    const long AccountSize = 1 << 20;

    protected override void Take(Link link, MSG_CG_CREATE_CHARACTER ask)
    {
        if (link.Account is not { } account || link.Player != null) return;
        // Who heard no answer makes the same one once more.
        var made = keepers.Characters.Of(account).Find(one => (one.Name, one.Job, one.Sex) == (ask.Name, ask.Job, ask.Sex) && keepers.Characters.LastPlayed(one.Uid) == 0);
        var reply = new MSG_GC_CREATE_CHARACTER { Result = (int)(made == null ? Check(account, ask) : ErrorCode.Success), Character = made?.ToChoice() };
        // Create is reached only if Check found nothing wrong, and no character from it turns the
        // success into Fail.
        if (made == null && reply.Result == (int)ErrorCode.Success && (reply.Character = Create(link, account, ask)?.ToChoice()) == null) reply.Result = (int)ErrorCode.Fail;
        link.Send(reply);
    }

    /// <summary>
    /// The name comes last, and whether it is taken is asked only if its form is accepted.
    /// </summary>
    ErrorCode Check(Account account, MSG_CG_CREATE_CHARACTER ask)
    {
        if (tables.Newcomer(ask.Job, ask.Sex) == null) return ErrorCode.JobNotPermission;
        if (keepers.Characters.Of(account).Count >= MostCharacters) return ErrorCode.MaxCount;
        var code = names.Check(ask.Name);
        return code == ErrorCode.Success && (keepers.Characters.IsTaken(ask.Name) || roster.IsHeld(ask.Name, account)) ? ErrorCode.NameExisted : code;
    }

    /// <returns>None when it can't be kept.</returns>
    Character? Create(Link link, Account account, MSG_CG_CREATE_CHARACTER ask)
    {
        // Id 0 means that the account isn't stored yet, so the space is charged with its first
        // character and not with later ones.
        if (account.Id == 0 && !disk.Take(link.Guest, AccountSize)) return null;
        var (id, character) = (0, default(Character));
        var isKept = keepers.Database.Change(() =>
        {
            id = keepers.Accounts.Keep(account);
            if (id > 0) character = Create(id, ask);
            return id > 0;
        });
        if (!isKept) return null;
        // Set only after the change was kept: had it failed, the account would still count as new
        // at the next try.
        account.Id = id;
        return character;
    }

    Character Create(int account, MSG_CG_CREATE_CHARACTER ask)
    {
        // Check has already refused each job and sex without a row, so there is one here.
        var start = tables.Newcomer(ask.Job, ask.Sex)!;
        // The uid is 0 on the way in; the steps below need the one on the character that Add
        // returns.
        var character = keepers.Characters.Add(account, new(0, ask.Name, ask.Job, ask.Sex, 1, start.GetInt("HeroId"))
        {
            Zone = towns.Newcomers.Zone, Position = towns.Newcomers.Start, Created = clock.Date,
        });
        keepers.Goods.Give(character.Uid, Reward.Read(start.GetString("Rewards")));
        // Runs after the rewards are given, so that heroes among them get places too. Each is
        // saved before PlaceFor is asked about the next.
        foreach (var hero in keepers.Heroes.Of(character.Uid)) keepers.Heroes.Save(character.Uid, hero with { Place = keepers.LineUps.PlaceFor(character.Uid, hero.Id) });
        return character;
    }
}
