namespace HomeServer;

/// <summary>Changes something for good: however often a client has to ask, it is done once.</summary>
abstract class LastingAnswer<TAsk> : PlayerAnswer<TAsk> where TAsk : class, IMessage<TAsk>, new()
{
    public sealed override void Take(Link link, ReadOnlySpan<byte> record)
    {
        if (link.Player is not Player { Answered: var answered } || answered.Repeat(link, Id, record)) return;
        answered.Begin(Id, record);
        try
        {
            base.Take(link, record);
        }
        finally
        {
            answered.End(link);
        }
    }
}
