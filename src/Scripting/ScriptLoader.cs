using System.Collections.Generic;
using System.IO;
using System.Text;

namespace Scripting;

/// <summary>Finds the text of a script by name. The base looks through folders; a client adds bundles and resources.</summary>
public class ScriptLoader
{
    readonly List<string> searchPaths = [];

    /// <summary>Patterns with a "?" for the name, in the order in which they are tried.</summary>
    public IReadOnlyList<string> SearchPaths => searchPaths;

    /// <summary>Takes a folder or a whole pattern.</summary>
    public void AddSearchPath(string path)
    {
        path = path.Replace('\\', '/');
        if (!path.Contains('?')) path = path.TrimEnd('/') + "/?.lua";
        if (!searchPaths.Contains(path)) searchPaths.Add(path);
    }

    public virtual byte[]? ReadFile(string fileName)
    {
        var path = FindFile(fileName);
        return path == null ? null : File.ReadAllBytes(path);
    }

    /// <summary>What was tried in vain; it follows the "not found" message.</summary>
    public virtual string FindFileError(string fileName)
    {
        var tried = new StringBuilder();
        foreach (var pattern in searchPaths)
            tried.Append("\n\tno file '").Append(pattern.Replace("?", WithoutEnding(fileName))).Append('\'');
        return tried.ToString();
    }

    protected string? FindFile(string fileName)
    {
        if (fileName.Length == 0) return null;
        if (Path.IsPathRooted(fileName))
        {
            if (!fileName.EndsWith(".lua")) fileName += ".lua";
            return File.Exists(fileName) ? fileName : null;
        }
        var name = WithoutEnding(fileName);
        foreach (var pattern in searchPaths)
        {
            var path = pattern.Replace("?", name);
            if (File.Exists(path)) return path;
        }
        return null;
    }

    protected static string WithoutEnding(string fileName) => fileName.EndsWith(".lua") ? fileName[..^4] : fileName;
}
