namespace HomeServer;

/// <summary>Takes a picture out of the album, or the player's face away.</summary>
sealed class RemovePhoto(Database database, FileStore files) : Deed<MSG_CG_REMOVE_PHOTO, MSG_ZGC_REMOVE_PHOTO>(database)
{
    string name = "";

    protected override MSG_ZGC_REMOVE_PHOTO Echo(MSG_CG_REMOVE_PHOTO ask) => new() { PhotoName = ask.PhotoName };

    protected override ErrorCode Do(Player player, MSG_CG_REMOVE_PHOTO ask, MSG_ZGC_REMOVE_PHOTO reply)
    {
        // Clients know a face by its owner only.
        name = ask.PhotoName == $"{player.Uid}" ? files.Face(player.Uid) : ask.PhotoName;
        return files.Forget(player.Uid, name) ? ErrorCode.Success : ErrorCode.NotExist;
    }

    protected override void Done(Player player, MSG_CG_REMOVE_PHOTO ask) => files.Delete(name);
}
