using Message.Client.Protocol.CGate;

namespace NetWork;

/// <summary>Takes up a session whose connection was lost.</summary>
sealed class ReconnectRequest
{
    // Seconds.
    const float Delay = 1, Patience = 15;

    float time, silence;
    bool isWaiting;

    public bool IsUnanswered { get; private set; }

    /// <summary>The gate is there again. That alone counts as a second of silence: some hang up each time at once.</summary>
    public void Expect() => (silence, IsUnanswered) = (silence + Delay, true);

    /// <summary>The gate has answered, or is given up.</summary>
    public void Settle() => (silence, IsUnanswered) = (0, false);

    /// <summary>Goes out a second later.</summary>
    public void Send() => (time, isWaiting, IsUnanswered) = (0, true, true);

    /// <summary>For a connection that is lost as well.</summary>
    public void Cancel() => isWaiting = IsUnanswered = false;

    /// <param name="deltaTime">Seconds.</param>
    /// <returns>False once a gate that is there has said nothing for too long.</returns>
    public bool Process(float deltaTime)
    {
        if (isWaiting && (time += deltaTime) >= Delay) Ask();
        return !IsUnanswered || (silence += deltaTime) < Patience;
    }

    void Ask()
    {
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
