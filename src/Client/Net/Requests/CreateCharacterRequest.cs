namespace NetWork;

static class CreateCharacterRequest
{
    /// <param name="param">Name, job and sex, joined by |.</param>
    [Unbuilt] public static void Send(object? param) { }
}
