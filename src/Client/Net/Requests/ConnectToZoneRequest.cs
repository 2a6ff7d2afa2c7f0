using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Enters the world with one of the player's characters.</summary>
static class ConnectToZoneRequest
{
    /// <param name="param">The character's uid.</param>
    public static void Send(object? param)
    {
        var uid = IMCUtil.ToInt(param?.ToString());
        if (uid == -1) return;
        PLAYER.uid = CFG.lastPlayCharacterUid = uid;
        NET.Send(new MSG_CG_TO_ZONE { Uid = uid });
    }
}
