namespace HomeServer;

/// <summary>Puts a picture that came over the web into the album.</summary>
sealed class UploadPhoto(Database database, FileStore files) : Deed<MSG_CG_UPLOAD_PHOTO, MSG_ZGC_UPLOAD_PHOTO>(database)
{
    protected override MSG_ZGC_UPLOAD_PHOTO Echo(MSG_CG_UPLOAD_PHOTO ask) => new() { PhothName = ask.PhotoName };

    protected override ErrorCode Do(Player player, MSG_CG_UPLOAD_PHOTO ask, MSG_ZGC_UPLOAD_PHOTO reply) => files.AddToAlbum(player.Uid, ask.PhotoName);
}
