using Message.IdGenerator;

namespace HomeServer;

/// <summary>Answers one kind of request.</summary>
abstract class Answer
{
    public abstract uint Id { get; }
    public abstract void Take(Link link, ReadOnlySpan<byte> record);
}

abstract class Answer<TAsk> : Answer where TAsk : class, IMessage<TAsk>, new()
{
    // The records' own parsers draw from the pools of a client in the same process.
    readonly MessageParser<TAsk> parser = new(static () => new TAsk());

    public override uint Id => Id<TAsk>.Value is > 0 and var id ? id : throw new InvalidOperationException($"{typeof(TAsk).Name} has no number: see src/Protocol/Ids");

    public override void Take(Link link, ReadOnlySpan<byte> record) => Take(link, parser.ParseFrom(record));

    protected abstract void Take(Link link, TAsk ask);
}
