using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;

namespace HomeServer;

/// <summary>The login server's only question. It sends everybody on to the gate, which alone can say that a secret is wrong, or a name not kept.</summary>
sealed class UserLogin(Accounts accounts, DiskShare disk, Roster roster, string version, Func<int> gatePort) : Answer<MSG_CB_USER_LOGIN>
{
    /// <summary>Ids of this server: for guests who came by its own address, and from there on for those who know it by another name, as from outside of its router.</summary>
    public const int ByAddress = 1, ByName = 2;
    /// <summary>Bytes for which a new name counts: its characters come with it, and all that they will own.</summary>
    const long NameSize = 1 << 20;

    protected override void Take(Link link, MSG_CB_USER_LOGIN ask)
    {
        if (ask.Version != version)
        {
            link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.BadVersion });
            return;
        }
        var account = accounts.Has(ask.AccountName) || disk.Take(link.Guest, NameSize) ? accounts.Open(ask.AccountName, ask.Token) : null;
        var token = roster.AddTicket(account, link.Guest);
        // None means the host that was asked. Older games don't know that: whom the address serves hears it.
        var gate = ask.MainId >= ByName ? "" : link.Address.ToString();
        link.Send(new MSG_BC_USER_LOGIN { Result = (int)ErrorCode.Success, GateIp = gate, GatePort = gatePort(), Token = token });
    }
}
