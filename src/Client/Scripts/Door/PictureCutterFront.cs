/// <summary>Writes pictures only into the game's own folders.</summary>
static class PictureCutterFront
{
    public static void Cut(PictureCutter cutter, string file, int longest, Action<string> done) => cutter.Cut(PlayerFolders.Check(file), longest, done);
}
