using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>The server that comes with the game: accounts, towns full of people, and answers to the screens. Dungeons are fought by the clients.</summary>
/// <remarks>Requests are answered as they arrive, one at a time. All that takes time happens in <see cref="Step"/>.</remarks>
public sealed class Home : IDisposable
{
    /// <summary>Connections of those who play, and as many of those who don't yet. Whoever opens more drives out their own.</summary>
    const int MostOfAKind = 500;
    /// <summary>Lines that the log has in an hour for what guests send wrong.</summary>
    const int MostComplaints = 200;

    readonly Turns turns = new(1);
    readonly HomeClock clock;
    readonly Database database;
    readonly Roster roster;
    readonly Towns towns;
    readonly List<Link> links = [];
    readonly Door loginDoor, gateDoor;
    readonly WebServer web;
    readonly StoryMark story;
    readonly NewDay newDay;
    double steppedAt;
    bool isClosed;

    public Home(HomeOptions options)
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        BarrackCIdGenerator.GenerateId();
        CBarrackIdGenerator.GenerateId();
        Directory.CreateDirectory(options.DataFolder);
        string Own(string name) => Path.Combine(options.DataFolder, name);

        clock = new(options.Clock);
        var tables = new HomeTables(options.ContentFolder);
        towns = new(tables, clock);
        database = new(Own("home.db"), options.Log);
        var keepers = new Keepers(database, tables, Own("files"));
        story = new(keepers, tables);
        roster = new(clock, database, keepers.Characters, keepers.Sessions);

        var keys = new KeyRing(Own(KeyRing.FileName));
        var disk = new DiskShare(clock);
        var complaints = new Measure(MostComplaints, 3600);
        void Complain(string text)
        {
            if (complaints.Add(clock.Now)) options.Log(text);
        }
        (var login, var game, newDay, var restart) = Desks.Make(new(tables, towns, roster, keepers, keys, disk, clock, Complain, () => gateDoor!.Port));
        restart.Restore();
        // Their neighbours, so that a firewall needs one opening.
        loginDoor = new(options.IsOpen, Next(options.Port, 1), socket => Welcome(socket, login));
        gateDoor = new(options.IsOpen, Next(options.Port, 2), socket => Welcome(socket, game));
        var pages = new HomePages(turns, keys, roster, disk, keepers.Files, Secrets.Token(Own("picture-token")), () => (Port, loginDoor.Port),
            options.PackFolder is { } pack ? new(pack) : null, options.IsShared);
        web = new(options.IsOpen, options.Port, pages.Answer);
        web.Start();
        PortNote.Write(options.DataFolder, Port);
    }

    /// <summary>Of the web pages, which tell all else.</summary>
    public int Port => web.Port;

    /// <summary>Whether somebody plays that character now.</summary>
    public bool IsLinked(int uid)
    {
        using (Turn()) return roster.Find(uid) is { Link: not null };
    }

    /// <summary>Whether anybody plays now.</summary>
    public bool HasGuests
    {
        get
        {
            using (Turn()) return roster.Players.Any(player => player.Link != null);
        }
    }

    /// <summary>As if somebody had come as far as that task; it shows at the next login.</summary>
    /// <returns>False when it couldn't be written.</returns>
    public bool TurnTo(int uid, int task)
    {
        using (Turn()) return story.Set(uid, task);
    }

    /// <summary>Lets time pass: people walk, links are looked after, positions are kept.</summary>
    public void Step()
    {
        using (Turn())
        {
            if (isClosed) return;
            var now = clock.Now;
            towns.Step((float)(now - steppedAt));
            steppedAt = now;
            roster.Step();
            newDay.Step();
            // Closing one takes nobody else off the list.
            foreach (var link in links) link.Step();
            links.RemoveAll(link => link.IsClosed);
        }
    }

    /// <summary>As if its process were killed: nothing more is written.</summary>
    public void Break() => Close(false);

    public void Dispose() => Close(true);

    void Close(bool saves)
    {
        // It waits for its answers, and they for their turn.
        web.Dispose();
        using (Turn())
        {
            if (isClosed) return;
            isClosed = true;
            loginDoor.Dispose();
            gateDoor.Dispose();
            foreach (var link in links) link.Close();
            if (saves) roster.Save();
            database.Dispose();
        }
    }

    static int Next(int port, int by) => port == 0 ? 0 : port + by;

    /// <summary>The server's own turn, among those of its guests.</summary>
    Turns.Turn Turn() => turns.Take(Turns.Own).Result;

    void Welcome(Socket socket, Desk desk) => _ = Serve(new(socket, desk, turns, clock));

    async Task Serve(Link link)
    {
        using (await turns.Take(link.Guest))
        {
            if (isClosed) link.Close();
            else
                links.Add(link);
            foreach (var kind in links.Where(one => !one.IsClosed).GroupBy(one => one.Player != null))
                if (kind.Count() > MostOfAKind) kind.GroupBy(one => one.Guest).MaxBy(crowd => crowd.Count())!.First().Close();
        }
        await link.Listen();
    }
}
