namespace HomeServer;

/// <summary>Goes on where the link broke.</summary>
sealed class ReconnectLogin(Roster roster, Travel travel, Guesses guesses) : Answer<MSG_CG_RECONNECT_LOGIN>
{
    protected override void Take(Link link, MSG_CG_RECONNECT_LOGIN ask)
    {
        if (link.Player != null || guesses.MustWait(link)) return;
        var player = roster.Find(ask.Uid);
        if (player == null || player.Token != ask.Token || player.Account.Name != ask.AccountName)
        {
            // Who stayed away too long, or longer than the server, guesses nothing.
            if (player != null) guesses.Miss(link);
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
        link.Send(new MSG_GC_RECONNECT_LOGIN { Result = (int)ErrorCode.Success });
        if (player.Visit is { } visit) visit.TellAgain(link);
        else if (player.Town.Has(player)) player.Town.ShowAgain(player);
        else
            travel.ToTown(player);
    }
}
