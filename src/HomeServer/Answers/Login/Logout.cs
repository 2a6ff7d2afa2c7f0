namespace HomeServer;

/// <summary>Somebody goes to the title, or closes the game.</summary>
sealed class Logout(Roster roster) : Answer<MSG_CG_LOGOUT>
{
    protected override void Take(Link link, MSG_CG_LOGOUT ask) => roster.Leave(link);
}
