using System.Net;

namespace HomeServer;

/// <summary>Who has logged in, and who plays.</summary>
sealed class Roster(HomeClock clock, Database database, Characters characters, Sessions sessions)
{
    /// <summary>Seconds that somebody stays without a link, and between two savings of positions.</summary>
    const double MostAbsence = 60, SaveEvery = 5;
    /// <summary>Seconds between a login and the gate, and from a link that broke before a character was chosen to the next.</summary>
    const double TicketLife = 600;
    const int MostTickets = 1000;
    /// <summary>Seconds for which it is known what somebody had begun who didn't come back in time, and how many there may be.</summary>
    /// <remarks>Friends may not play again before the next weekend. A restart begins to count anew.</remarks>
    const double Memory = 8 * 86400;
    const int MostAway = 1000;

    /// <summary>One for each name that somebody uses, so nobody drives out others by logging in again and again.</summary>
    readonly Dictionary<(string Name, string Owner), Ticket> tickets = [];
    readonly Dictionary<int, Player> players = [];
    readonly Dictionary<int, (Visit? Visit, DigRun? Dig, DigRun? NextDig, double LostAt)> away = [];
    double savedAt;

    /// <summary>Hears of everybody who goes, while it is still known what they have begun.</summary>
    public Action<Player> Gone { get; set; } = _ => { };

    /// <param name="account">None when the secret was wrong: only the gate can tell a client so. A new one's name is held until its first character is made.</param>
    /// <param name="guest">From where they log in. Whoever takes many tickets drives out their own.</param>
    public int AddTicket(Account? account, IPAddress guest)
    {
        if (account == null || account.Id == 0 && IsHeld(account.Name, account)) return new Token().Value;
        // One from before a character took the name would lead to nobody.
        if (!tickets.TryGetValue(KeyOf(account), out var ticket) || ticket.Ends < clock.Now || ticket.Token.IsWorn || ticket.Account.Id != account.Id)
            tickets[KeyOf(account)] = ticket = new(account, guest);
        ticket.Ends = clock.Now + TicketLife;
        if (tickets.Count > MostTickets) tickets.Remove(tickets.GroupBy(one => one.Value.Guest).MaxBy(crowd => crowd.Count())!.MinBy(one => one.Value.Ends).Key);
        return ticket.Token.Value;
    }

    /// <summary>Whose ticket it is. It stays valid as long as the link, which may break before a character is chosen.</summary>
    public Account? Check(int token, string name)
    {
        // Two may come by one name: that of the one's account, and of the other's character.
        var ticket = tickets.Values.FirstOrDefault(one => one.Account.Name == name && one.Ends >= clock.Now && one.Token.Opens(token));
        if (ticket == null) return null;
        ticket.Ends = double.PositiveInfinity;
        return ticket.Account;
    }

    public IEnumerable<Player> Players => players.Values;
    public Player? Find(int uid) => players.GetValueOrDefault(uid);

    /// <summary>Takes over from whoever played that character without a link; their token is void, but not what they had begun.</summary>
    public void Add(Player player, Link link)
    {
        if (Find(player.Uid) is { } before) Remove(before);
        if (away.Remove(player.Uid, out var last)) (player.LastVisit, player.Dig, player.NextDig) = (last.Visit, last.Dig, last.NextDig);
        tickets.Remove(KeyOf(player.Account));
        players[player.Uid] = player;
        sessions.Begin(player.Uid, player.Token.Value);
        Join(player, link);
    }

    /// <summary>Somebody who played when the server ended. They have as long to come back as after a broken link.</summary>
    public void Restore(Player player)
    {
        players[player.Uid] = player;
        if (player.Token.Value == 0) Remove(player);
    }

    public static void Join(Player player, Link link) => (player.Link, link.Player, link.Account) = (link, player, player.Account);

    /// <summary>The name by which somebody has logged in there is held no longer than after a link that broke.</summary>
    public void Release(Link link)
    {
        if (link.Account is { } account && tickets.TryGetValue(KeyOf(account), out var ticket)) ticket.Ends = clock.Now + TicketLife;
    }

    public void Lose(Link link)
    {
        Release(link);
        if (link.Player is not Player player) return;
        (player.Link, link.Player, player.LostAt) = (null, null, clock.Now);
    }

    /// <summary>Goes at once, as who only loses the link does not.</summary>
    public void Leave(Link link)
    {
        if (link.Player is not Player player) return;
        Lose(link);
        Remove(player);
        sessions.End([player.Uid]);
    }

    public void Step()
    {
        foreach (var player in players.Values.Where(player => player.Link == null && clock.Now - player.LostAt > MostAbsence).ToList())
        {
            Remove(player);
            sessions.Void(player.Uid);
        }
        if (clock.Now - savedAt >= SaveEvery) Save();
    }

    /// <summary>Keeps where everybody stands, and forgets old tickets.</summary>
    public void Save()
    {
        savedAt = clock.Now;
        foreach (var (key, _) in tickets.Where(ticket => ticket.Value.Ends < clock.Now)) tickets.Remove(key);
        Forget([.. away.Where(one => clock.Now - one.Value.LostAt > Memory).Select(one => one.Key)]);
        var moved = players.Values.Where(player => player.Character.Zone != player.Town.Zone || player.Character.Position != player.Walker.Position).ToList();
        if (moved.Count == 0) return;
        foreach (var player in moved) player.Character = player.Character with { Zone = player.Town.Zone, Position = player.Walker.Position };
        database.Change(() => moved.ForEach(player => characters.SavePosition(player.Character)));
    }

    /// <summary>Whether somebody else has come by that name, who may be about to make its first character.</summary>
    public bool IsHeld(string name, Account account) => tickets.Values.Any(one =>
        one.Ends >= clock.Now && one.Account.Id == 0 && one.Account.Owner != account.Owner && one.Account.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    static (string Name, string Owner) KeyOf(Account account) => (account.Name, account.Owner);

    void Remove(Player player)
    {
        Save();
        Gone(player);
        player.Town.Remove(player);
        players.Remove(player.Uid);
        away[player.Uid] = (player.Visit ?? player.LastVisit, player.Dig, player.NextDig, player.LostAt);
        if (away.Count > MostAway) Forget([away.MinBy(one => one.Value.LostAt).Key]);
    }

    void Forget(List<int> uids)
    {
        if (uids.Count == 0) return;
        foreach (var uid in uids) away.Remove(uid);
        sessions.End(uids);
    }

    sealed class Ticket(Account account, IPAddress guest)
    {
        public Account Account => account;
        public IPAddress Guest => guest;
        public Token Token { get; } = new();
        public double Ends { get; set; }
    }
}
