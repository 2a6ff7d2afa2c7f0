namespace HomeServer;

sealed class GateLogin(Roster roster, Accounts accounts, Characters characters) : Answer<MSG_CG_LOGIN>
{
    protected override void Take(Link link, MSG_CG_LOGIN ask)
    {
        if (link.Player != null) return;
        link.Account = roster.Check(ask.Token, ask.AccountId);
        if (link.Account == null)
        {
            link.Miss();
            // A name without an owner is a new one that couldn't be written down.
            link.Send(new MSG_GC_LOGIN_RESULT { Result = (int)(accounts.Has(ask.AccountId) ? ErrorCode.BadToken : ErrorCode.Fail) });
        }
        else if (characters.Of(link.Account) is [var last, ..]) link.Send(new MSG_GC_LOGIN_RESULT { Result = (int)ErrorCode.Success, Info = last.ToChoice() });
        else
            link.Send(new MSG_GC_NEED_CREATECHAR());
    }
}
