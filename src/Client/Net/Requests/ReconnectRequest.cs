namespace NetWork;

/// <summary>Takes up a session whose connection was lost.</summary>
static class ReconnectRequest
{
    /// <summary>Goes out a second later.</summary>
    [Unbuilt] public static void Send() { }
}
