namespace HomeServer;

sealed class SaveGuideId(Characters characters) : PlayerAnswer<MSG_CG_SAVE_GUIDE_ID>
{
    protected override void Take(Player player, MSG_CG_SAVE_GUIDE_ID ask)
    {
        var character = player.Character with { GuideId = ask.GuideId };
        characters.SaveProgress(character);
        player.Character = character;
    }
}
