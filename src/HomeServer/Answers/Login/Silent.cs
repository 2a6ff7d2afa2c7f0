namespace HomeServer;

/// <summary>Needs no answer: that it came is all it tells.</summary>
sealed class Silent<TAsk> : Answer<TAsk> where TAsk : class, IMessage<TAsk>, new()
{
    protected override void Take(Link link, TAsk ask) { }
}
