namespace HomeServer;

sealed class SaveMainLineId(Characters characters) : PlayerAnswer<MSG_CG_SAVE_MAIN_LINE_ID>
{
    protected override void Take(Player player, MSG_CG_SAVE_MAIN_LINE_ID ask)
    {
        var character = player.Character with { MainLineId = ask.MainLineId };
        characters.SaveProgress(character);
        player.Character = character;
    }
}
