namespace HomeServer;

/// <summary>Brings the requests of one kind of connection to whoever answers them.</summary>
sealed class Desk(bool isEnciphered, Action<string> log)
{
    readonly Dictionary<uint, Answer> answers = [];

    public bool IsEnciphered => isEnciphered;

    /// <summary>Whoever comes here must log in soon. Elsewhere clients wait until somebody has typed a name.</summary>
    public bool NeedsLogin { get; init; }
    public Action<string> Log => log;

    /// <summary>Sends the sign of life to which clients answer.</summary>
    public required Action<Link> Beat { get; init; }
    public Action<Link> Leave { get; init; } = _ => { };

    public void Add(params ReadOnlySpan<Answer> more)
    {
        foreach (var answer in more) answers.Add(answer.Id, answer);
    }

    public void Take(Link link, uint id, ReadOnlySpan<byte> record)
    {
        if (!answers.TryGetValue(id, out var answer))
        {
            link.Complain($"[HomeServer] nobody answers request {id:x} of {record.Length} bytes");
            return;
        }
        try
        {
            answer.Take(link, record);
        }
        catch (Exception error)
        {
            // Without its message, which may quote a secret from the request.
            link.Complain($"[HomeServer {answer.GetType().Name}] {error.GetType().Name}, {record.Length} bytes{Place(error)}");
        }
    }

    static string Place(Exception error) => error is InvalidProtocolBufferException ? "" : "\n" + error.StackTrace;
}
