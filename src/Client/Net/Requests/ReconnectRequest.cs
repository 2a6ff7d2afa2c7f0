using System.Collections;
using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Takes up a session whose connection was lost.</summary>
static class ReconnectRequest
{
    static Routine? waiting;

    /// <summary>Goes out a second later.</summary>
    public static void Send()
    {
        // The one before belongs to a connection that is lost by now.
        waiting?.Stop();
        waiting = GameManager.Inst.Run(SendLater());
    }

    static IEnumerator SendLater()
    {
        // Real seconds: a paused battle must not hold up the connection.
        for (var time = 0f; time < 1; time += Time.UnscaledDelta) yield return null;
        waiting = null;
        if (NET.Protocol is not { NeedsKey: false }) yield break;
        NET.Send(new MSG_CG_RECONNECT_LOGIN
        {
            Token = PLAYER.offlineToken,
            Uid = PLAYER.uid,
            AccountName = PLAYER.accountName,
            OldBlowFish = PLAYER.OldBlowFish ?? "",
        });
    }
}
