using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>The login server's only question. It sends everybody on to the gate, which alone can say that a secret is wrong.</summary>
sealed class UserLogin(Accounts accounts, Roster roster, string version, Func<int> gatePort) : Answer<MSG_CB_USER_LOGIN>
{
    protected override void Take(Link link, MSG_CB_USER_LOGIN ask)
    {
        if (ask.Version != version)
        {
            link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.BadVersion });
            return;
        }
        var token = roster.AddTicket(accounts.Open(ask.AccountName, ask.Token), link.Guest);
        link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.Success, GateIp = link.Address, GatePort = gatePort(), Token = token });
    }
}
