using System;
using System.IO;

namespace Platform.Devices;

public static class AssetPath
{
    const string PackageMark = "!assets/", PackageUrlMark = "!/assets/";

    public static string Last(string path) => path[(path.LastIndexOf('/') + 1)..];
    public static string Extension(string path) => Path.GetExtension(Last(path));
    public static string WithoutExtension(string path) => path[..^Extension(path).Length];

    /// <summary>Paths into the installed package ("...!assets/x", "jar:file://...!/assets/x") lie in the streaming folder.</summary>
    public static string Resolve(string path) => InPackage(path) ?? path;

    /// <returns>The file in the streaming folder; none for any other path.</returns>
    /// <exception cref="FormatException">It leads out of the package.</exception>
    public static string? InPackage(string path)
    {
        int mark = path.IndexOf(PackageMark, StringComparison.Ordinal), length = PackageMark.Length;
        if (mark < 0) (mark, length) = (path.IndexOf(PackageUrlMark, StringComparison.Ordinal), PackageUrlMark.Length);
        if (mark < 0) return null;
        var inside = path[(mark + length)..];
        return IsInside(inside) ? Path.Combine(App.StreamingFolder, inside) : throw new FormatException($"{inside} leads out of the package");
    }

    /// <summary>No way up, no drive, no root: stays below the folder it is joined to.</summary>
    public static bool IsInside(string path) =>
        path.Length > 0 && !Path.IsPathRooted(path) && !path.Contains(':') && Array.IndexOf(path.Split('/', '\\'), "..") < 0;
}
