namespace NetWork;

/// <summary>Enters the world with one of the player's characters.</summary>
static class ConnectToZoneRequest
{
    /// <param name="param">The character's uid.</param>
    [Unbuilt] public static void Send(object? param) { }
}
