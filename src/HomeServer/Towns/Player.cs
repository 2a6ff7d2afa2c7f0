namespace HomeServer;

/// <summary>Somebody who plays. They stay for a while when their link breaks.</summary>
sealed class Player(Account account, Character character, Town town, Walker walker) : IPlayer
{
    public Account Account => account;
    public int Uid => character.Uid;
    public Character Character { get => character; set => character = value; }

    /// <summary>Opens this session again after the link broke.</summary>
    public Token Token { get; } = new();

    /// <summary>None while the link is broken.</summary>
    public Link? Link { get; set; }

    /// <summary>When it broke.</summary>
    public double LostAt { get; set; }

    /// <summary>The town where they are or to which they will return.</summary>
    public Town Town { get; set; } = town;
    public Walker Walker { get; set; } = walker;

    /// <summary>None while they are in town.</summary>
    public Visit? Visit { get; set; }

    /// <summary>Rewards that lie in the digging game: those of the run under way, and of the next one.</summary>
    public DigRun? Dig { get; set; }
    public DigRun? NextDig { get; set; }
    public bool IsFlyingToTreasure { get; set; }

    /// <summary>Whom the arena offered last, by uid.</summary>
    public List<int> Challengers { get; set; } = [];

    /// <summary>What all hear of this one in a second: moods, rings, victories in the arena. More would only drown them.</summary>
    public Measure Signs { get; } = new(5, 1);

    /// <summary>Whom a flight leads to.</summary>
    public MSG_CG_AUTOPATHFINDING? Flight { get; set; }

    public void Send<T>(T record) where T : IMessage<T> => Link?.Send(record);
}
