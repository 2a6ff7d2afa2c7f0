/// <summary>Uploads no other files of the player than pictures that the game itself has put into its folders.</summary>
static class PhotoPickManagerFront
{
    public static void PickPhotoCallback(PhotoPickManager photos, string path) => photos.PickPhotoCallback(PlayerFolders.Check(path));
}
