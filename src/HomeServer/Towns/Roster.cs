using System.Security.Cryptography;

namespace HomeServer;

/// <summary>Who has logged in, and who plays.</summary>
sealed class Roster(HomeClock clock, Database database, Characters characters)
{
    /// <summary>Seconds that somebody stays without a link, and between two savings of positions.</summary>
    const double MostAbsence = 60, SaveEvery = 5;
    /// <summary>Seconds for which a login waits for the choice of a character.</summary>
    const double TicketLife = 3600;

    readonly Dictionary<int, (string Name, Account? Account, double Ends)> tickets = [];
    readonly Dictionary<int, Player> players = [];
    double savedAt;

    /// <param name="account">None when the secret was wrong: only the gate can tell a client so.</param>
    public int AddTicket(string name, Account? account)
    {
        var token = NewToken();
        tickets[token] = (name, account, clock.Now + TicketLife);
        return token;
    }

    /// <summary>Whose ticket it is. It stays valid, since a link may break before a character is chosen.</summary>
    public Account? Check(int token, string name) =>
        tickets.TryGetValue(token, out var ticket) && ticket.Name == name && ticket.Ends >= clock.Now ? ticket.Account : null;

    public IEnumerable<Player> Players => players.Values;
    public Player? Find(int uid) => players.GetValueOrDefault(uid);

    /// <summary>Takes over from whoever played that character without a link; their token is void.</summary>
    public void Add(Player player, Link link)
    {
        if (Find(player.Uid) is { } before) Remove(before);
        foreach (var (token, _) in tickets.Where(ticket => ticket.Value.Account == player.Account)) tickets.Remove(token);
        players[player.Uid] = player;
        Join(player, link);
    }

    public static void Join(Player player, Link link) => (player.Link, link.Player, link.Account) = (link, player, player.Account);

    public void Lose(Link link)
    {
        if (link.Player is not { } player) return;
        (player.Link, link.Player, player.LostAt) = (null, null, clock.Now);
    }

    public void Step()
    {
        foreach (var player in players.Values.Where(player => player.Link == null && clock.Now - player.LostAt > MostAbsence).ToList()) Remove(player);
        if (clock.Now - savedAt >= SaveEvery) Save();
    }

    /// <summary>Keeps where everybody stands, and forgets old tickets.</summary>
    public void Save()
    {
        savedAt = clock.Now;
        foreach (var (old, _) in tickets.Where(ticket => ticket.Value.Ends < clock.Now)) tickets.Remove(old);
        var moved = players.Values.Where(player => player.Character.Zone != player.Town.Zone || player.Character.Position != player.Walker.Position).ToList();
        if (moved.Count == 0) return;
        foreach (var player in moved) player.Character = player.Character with { Zone = player.Town.Zone, Position = player.Walker.Position };
        database.Change(() => moved.ForEach(player => characters.SavePosition(player.Character)));
    }

    public static int NewToken() => RandomNumberGenerator.GetInt32(1, int.MaxValue);

    void Remove(Player player)
    {
        Save();
        player.Town.Remove(player);
        players.Remove(player.Uid);
    }
}
