using System;
using System.IO;

namespace Platform.Files;

public static class WritableFolder
{
    /// <summary>Makes it if need be, before somebody takes the trouble to fill it.</summary>
    /// <returns>The full path.</returns>
    /// <exception cref="FormatException">Nothing can be written there; the text says why.</exception>
    public static string Make(string path)
    {
        try
        {
            var folder = Directory.CreateDirectory(path).FullName;
            // Only a file shows whether one may.
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
            return folder;
        }
        catch (UnauthorizedAccessException)
        {
            throw new FormatException($"You may not write in {path}");
        }
        catch (Exception e) when (e is IOException or ArgumentException)
        {
            throw new FormatException($"Nothing can be written in {path}: {e.Message}");
        }
    }
}
