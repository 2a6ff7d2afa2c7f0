/*
 * Ties a link to the account that its token opens, and answers with the account's first character,
 * or with a call to create one if there is none. A link that already has a player gets no answer.
 */
namespace HomeServer;

sealed class GateLogin(Roster roster, Characters characters) : Answer<MSG_CG_LOGIN>
{
    protected override void Take(Link link, MSG_CG_LOGIN ask)
    {
        if (link.Player != null) return;
        roster.Release(link);
        link.Account = roster.Check(ask.Token, ask.AccountId);
        if (link.Account == null)
        {
            link.Miss();
            link.Send(new MSG_GC_LOGIN_RESULT { Result = (int)ErrorCode.BadToken });
        }
        else if (characters.Of(link.Account) is [var first, ..]) link.Send(new MSG_GC_LOGIN_RESULT { Result = (int)ErrorCode.Success, Info = first.ToChoice() });
        else
            link.Send(new MSG_GC_NEED_CREATECHAR());
    }
}
