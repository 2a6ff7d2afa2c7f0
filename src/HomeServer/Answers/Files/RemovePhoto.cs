/*
 * Removes a photo in two steps: Do makes the store forget it within the change, and Done deletes
 * the file only once that is kept, as a deleted file can't be rolled back.
 */
namespace HomeServer;

sealed class RemovePhoto(Database database, FileStore files) : Deed<MSG_CG_REMOVE_PHOTO, MSG_ZGC_REMOVE_PHOTO>(database)
{
    protected override MSG_ZGC_REMOVE_PHOTO Echo(MSG_CG_REMOVE_PHOTO ask) => new() { PhotoName = ask.PhotoName };

    protected override ErrorCode Do(Player player, MSG_CG_REMOVE_PHOTO ask, MSG_ZGC_REMOVE_PHOTO reply) =>
        files.Forget(player.Uid, ask.PhotoName) ? ErrorCode.Success : ErrorCode.NotExist;

    protected override void Done(Player player, MSG_CG_REMOVE_PHOTO ask) => files.Delete(ask.PhotoName);
}
