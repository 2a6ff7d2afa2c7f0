/*
 * Finds the root of the sources by climbing from the folder of the running program, one parent at
 * a time, until a folder holds Game.slnx; above the topmost folder it throws.
 */
using System;
using System.IO;

namespace Helpers;

public static class Repository
{
    /// <summary>Where the sources lie.</summary>
    public static string Root { get; } = Find(AppContext.BaseDirectory);
    public static string Content { get; } = Path.Combine(Root, "content");

    static string Find(string folder) =>
        File.Exists(Path.Combine(folder, "Game.slnx")) ? folder : Find(Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("Game.slnx"));
}
