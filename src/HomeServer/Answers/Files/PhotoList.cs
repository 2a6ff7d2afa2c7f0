/*
 * Lists the album of the owner named in the request, who need not be the asker.
 */
namespace HomeServer;

sealed class PhotoList(FileStore files) : PlayerAnswer<MSG_CG_PHOTO_LIST>
{
    protected override void Take(Player player, MSG_CG_PHOTO_LIST ask) =>
        player.Send(new MSG_ZGC_PHOTO_LIST { OwnerUid = ask.OwnerUid, PhotoList = { files.Album(ask.OwnerUid) } });
}
