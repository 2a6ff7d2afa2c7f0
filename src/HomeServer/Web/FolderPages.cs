using Microsoft.AspNetCore.Http;

namespace HomeServer;

/// <summary>Gives out the files below a folder, and nothing beside it.</summary>
public sealed class FolderPages(string folder)
{
    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public WebReply Answer(HttpRequest request)
    {
        if (request.Method != "GET" || request.Path.Value is not { } path) return WebReply.NotFound;
        var file = Path.GetFullPath(root + path.TrimStart('/'));
        return file.StartsWith(root, StringComparison.Ordinal) ? WebReply.File(file) : WebReply.NotFound;
    }
}
