/// <summary>Whoever has the token can log in as the player.</summary>
static class SDKUtilFront
{
    public static string Token => "";
}
