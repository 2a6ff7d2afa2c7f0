using System.IO;

namespace Platform.Devices;

public static class WholeFile
{
    /// <summary>Whoever stops the program midway leaves the old file or the new one, never half of one.</summary>
    public static void Write(string file, byte[] bytes)
    {
        using (var stream = File.Create(file + ".new"))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        File.Move(file + ".new", file, true);
    }
}
