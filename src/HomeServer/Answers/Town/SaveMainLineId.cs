/*
 * Saves the main line id the same way as SaveGuideId: a failed write leaves the character in
 * memory as it was.
 */
namespace HomeServer;

sealed class SaveMainLineId(Database database, Characters characters) : PlayerAnswer<MSG_CG_SAVE_MAIN_LINE_ID>
{
    protected override void Take(Player player, MSG_CG_SAVE_MAIN_LINE_ID ask)
    {
        var character = player.Character with { MainLineId = ask.MainLineId };
        if (database.Change(() => characters.SaveProgress(character))) player.Character = character;
    }
}
