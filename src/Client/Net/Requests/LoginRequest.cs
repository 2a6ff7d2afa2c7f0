namespace NetWork;

/// <summary>Asks the login server for a gate.</summary>
static class LoginRequest
{
    [Unbuilt] public static void Send() { }
}
