/*
 * Finds the newest picture files for the cutter's grid, and answers with an empty list when the
 * folder is missing or can't be read.
 */
using System.IO;
using System.Linq;

/// <summary>Where the system keeps the player's pictures.</summary>
static class PictureFolder
{
    /// <summary>
    /// Folders without access are skipped instead of ending the search, and the depth limit keeps a
    /// deep tree from holding it up.
    /// </summary>
    static readonly EnumerationOptions everywhere = new() { IgnoreInaccessible = true, RecurseSubdirectories = true, MaxRecursionDepth = 3 };

    public static string Path { get; set; } = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures);

    static PictureFolder() => Statics.Reset(typeof(PictureFolder));

    /// <summary>The newest first. On any thread.</summary>
    public static List<string> Newest(int count)
    {
        try
        {
            // The query is lazy. Spreading it into a list here runs it inside the try, so that
            // errors met on the way are caught too.
            return !Directory.Exists(Path) ? [] : [.. new DirectoryInfo(Path).EnumerateFiles("*", everywhere)
                .Where(static file => file.Extension.ToLowerInvariant() is ".jpg" or ".jpeg" or ".png" or ".webp")
                .OrderByDescending(static file => file.LastWriteTimeUtc).Take(count).Select(static file => file.FullName)];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return []; }
    }
}
