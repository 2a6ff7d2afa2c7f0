namespace HomeServer;

/// <summary>Somebody who plays. They stay for a while when their link breaks.</summary>
sealed class Player(Account account, Character character, Town town, Walker walker) : IPlayer
{
    public Account Account => account;
    public int Uid => character.Uid;
    public Character Character { get => character; set => character = value; }

    /// <summary>Opens this session again after the link broke.</summary>
    public Token Token { get; init; } = new();

    /// <summary>The server began anew meanwhile, and doesn't know what it had answered.</summary>
    public bool IsRestored { get; set; }

    /// <summary>None while the link is broken.</summary>
    public Link? Link { get; set; }

    /// <summary>When it broke.</summary>
    public double LostAt { get; set; }

    /// <summary>The town where they are or to which they will return.</summary>
    public Town Town { get; set; } = town;
    public Walker Walker { get; set; } = walker;

    public Answered Answered { get; } = new();

    /// <summary>None while they are in town.</summary>
    public Visit? Visit { get; set; }

    /// <summary>The one in which they were when they had to log in anew, or whose result could not be kept: it may still come.</summary>
    public Visit? LastVisit { get; set; }

    /// <summary>Rewards that lie in the digging game: those of the run under way, and of the next one.</summary>
    public DigRun? Dig { get; set; }
    public DigRun? NextDig { get; set; }
    /// <summary>What the client lays out as long as it hasn't heard of the next one.</summary>
    public DigRun? KnownDig { get; set; }

    /// <summary>The zone to which they fly; 0 for who stays on the ground.</summary>
    public int Landing { get; set; }

    /// <summary>Whom the arena offered last, by uid.</summary>
    public List<int> Challengers { get; set; } = [];

    /// <summary>What all hear of this one in a second: moods, rings, victories in the arena. More would only drown them.</summary>
    public Measure Signs { get; } = new(5, 1);

    /// <summary>To whom they walk after a flight.</summary>
    public MSG_CG_AUTOPATHFINDING? Flight { get; set; }

    public void Send<T>(T record) where T : IMessage<T>
    {
        Answered.Note(record);
        Link?.Send(record);
    }
}
