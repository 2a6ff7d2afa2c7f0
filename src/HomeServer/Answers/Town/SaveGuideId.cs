/*
 * Saves the guide id in a copy of the character, which replaces the player's only once the
 * database has taken it.
 */
namespace HomeServer;

sealed class SaveGuideId(Database database, Characters characters) : PlayerAnswer<MSG_CG_SAVE_GUIDE_ID>
{
    protected override void Take(Player player, MSG_CG_SAVE_GUIDE_ID ask)
    {
        var character = player.Character with { GuideId = ask.GuideId };
        if (database.Change(() => characters.SaveProgress(character))) player.Character = character;
    }
}
