namespace HomeServer;

/// <summary>Shows the player's own picture, or the hero's face in its place. What nobody sees any more isn't kept.</summary>
sealed class ShowFaceJpg(Database database, FileStore files) : Deed<MSG_CG_SHOW_FACEJPG, MSG_ZGC_SHOW_FACEJPG>(database)
{
    string face = "";

    protected override MSG_ZGC_SHOW_FACEJPG Echo(MSG_CG_SHOW_FACEJPG ask) => new();

    protected override ErrorCode Do(Player player, MSG_CG_SHOW_FACEJPG ask, MSG_ZGC_SHOW_FACEJPG reply)
    {
        face = files.Face(player.Uid);
        if (!ask.ShowFaceJpg) files.Forget(player.Uid, face);
        return face == "" && ask.ShowFaceJpg ? ErrorCode.NotExist : ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_SHOW_FACEJPG ask)
    {
        if (!ask.ShowFaceJpg && face != "") files.Delete(face);
    }
}
