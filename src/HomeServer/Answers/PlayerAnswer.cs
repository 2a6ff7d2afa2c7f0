namespace HomeServer;

/// <summary>Answers only those who are in the world.</summary>
abstract class PlayerAnswer<TAsk> : Answer<TAsk> where TAsk : class, IMessage<TAsk>, new()
{
    protected sealed override void Take(Link link, TAsk ask)
    {
        if (link.Player is Player player) Take(player, ask);
    }

    protected abstract void Take(Player player, TAsk ask);
}
