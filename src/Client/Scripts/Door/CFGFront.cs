/// <summary>Reads every setting but the player's secret, which was one once.</summary>
static class CFGFront
{
    public static string? GetPlayerPrefsValue(string? key) => key == LocalAccount.OldKey ? "" : CFG.GetPlayerPrefsValue(key);
}
