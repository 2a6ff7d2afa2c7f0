using System.Collections;
using CustomEventSystem;

/// <summary>Measures the way to a server again and again.</summary>
sealed class ServerPing(Script owner)
{
    const int TooLong = 999;
    /// <summary>Smaller changes are not worth telling.</summary>
    const int Change = 21;

    static readonly Seconds whileWaiting = new(.1f), betweenTwo = new(2);

    Routine? routine;

    /// <summary>In milliseconds, as told last; negative before the first answer.</summary>
    public int LastValue { get; private set; } = -1000;

    public void Start(string address)
    {
        routine?.Stop();
        routine = owner.Run(Measure(address));
    }

    internal void Refresh(int value)
    {
        if (!(value > 0 && LastValue < 0) && Math.Abs(value - LastValue) < Change) return;
        LastValue = value;
        EventManager.Dispatch(EventConst.REFRESH_SERVER_PING, value);
    }

    IEnumerator Measure(string address)
    {
        // Many machines answer no echo at all, which says nothing about the way to them.
        var answers = false;
        while (true)
        {
            using (Echo echo = new(address))
            {
                for (var looks = 0; !echo.Done; looks++)
                {
                    yield return whileWaiting;
                    if (looks <= 20) continue;
                    if (answers) Refresh(TooLong);
                    break;
                }
                if (echo.Done)
                {
                    answers = true;
                    Refresh(echo.Milliseconds);
                }
            }
            yield return betweenTwo;
        }
    }
}
