using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Takes up a session whose connection was lost.</summary>
sealed class ReconnectRequest
{
    // Seconds.
    const float Delay = 1;

    float time;
    bool isWaiting;

    /// <summary>Goes out a second later.</summary>
    public void Send() => (time, isWaiting) = (0, true);

    /// <summary>For a connection that is lost as well.</summary>
    public void Cancel() => isWaiting = false;

    /// <param name="deltaTime">Seconds.</param>
    public void Process(float deltaTime)
    {
        if (!isWaiting) return;
        time += deltaTime;
        if (time < Delay) return;
        isWaiting = false;
        NET.Send(new MSG_CG_RECONNECT_LOGIN
        {
            Token = PLAYER.offlineToken,
            Uid = PLAYER.uid,
            AccountName = PLAYER.accountName,
            OldBlowFish = PLAYER.OldBlowFish ?? "",
        });
    }
}
