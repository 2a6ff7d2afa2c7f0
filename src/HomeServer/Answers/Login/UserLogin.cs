using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>The login server's only question. It sends everybody on to the gate, which alone can say that a secret is wrong.</summary>
sealed class UserLogin(Accounts accounts, Roster roster, string version, Func<int> gatePort) : Answer<MSG_CB_USER_LOGIN>
{
    /// <summary>Ids of this server: for guests who came by its own address, and from there on for those who know it by another name, as from outside of its router.</summary>
    public const int ByAddress = 1, ByName = 2;

    protected override void Take(Link link, MSG_CB_USER_LOGIN ask)
    {
        if (ask.Version != version)
        {
            link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.BadVersion });
            return;
        }
        var token = roster.AddTicket(accounts.Open(ask.AccountName, ask.Token), link.Guest);
        // None means the host that was asked. Older games don't know that: whom the address serves hears it.
        var gate = ask.MainId >= ByName ? "" : link.Address.ToString();
        link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.Success, GateIp = gate, GatePort = gatePort(), Token = token });
    }
}
