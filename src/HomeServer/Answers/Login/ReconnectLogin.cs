namespace HomeServer;

/// <summary>Goes on where the link broke.</summary>
sealed class ReconnectLogin(Roster roster, Arrival arrival, Travel travel, HomeClock clock) : Answer<MSG_CG_RECONNECT_LOGIN>
{
    protected override void Take(Link link, MSG_CG_RECONNECT_LOGIN ask)
    {
        if (link.Player != null) return;
        var player = roster.Find(ask.Uid);
        // By whatever name they came: an account has several.
        if (player == null || !player.Token.Opens(ask.Token))
        {
            // Who stayed away too long, or longer than the server, guesses nothing.
            if (player != null) link.Miss();
            link.Send(new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.Fail });
            return;
        }
        if (player.Link is { } old)
        {
            // It only looks open. The client asks again in a second.
            old.Close();
            link.Send(new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.NotClosed });
            return;
        }
        Roster.Join(player, link);
        link.Send(new MSG_GC_TIME_SYNC { TimeStamp = clock.Date });
        // Told the time twice, which no other server does by chance, clients know that they may ask again for all to which no answer came.
        if (!player.IsRestored) link.Send(new MSG_GC_TIME_SYNC { TimeStamp = clock.Date });
        player.IsRestored = false;
        link.Send(new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.Success });
        player.Answered.Return(link);
        arrival.TellAgain(player);
        travel.Return(player);
    }
}
