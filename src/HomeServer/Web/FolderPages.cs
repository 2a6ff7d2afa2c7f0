namespace HomeServer;

/// <summary>Gives out the files below a folder, and nothing beside it.</summary>
public sealed class FolderPages(string folder)
{
    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public WebReply Answer(WebRequest request)
    {
        if (request.Method != "GET" || request.Path.Contains('\0')) return WebReply.NotFound;
        var file = Path.GetFullPath(root + request.Path.TrimStart('/'));
        return file.StartsWith(root, StringComparison.Ordinal) ? WebReply.File(file) : WebReply.NotFound;
    }
}
