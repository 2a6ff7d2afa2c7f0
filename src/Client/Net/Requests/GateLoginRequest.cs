namespace NetWork;

static class GateLoginRequest
{
    /// <param name="token">From the login server's answer.</param>
    [Unbuilt] public static void Send(int token) { }
}
