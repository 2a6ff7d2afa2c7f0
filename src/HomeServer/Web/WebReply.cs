using System.Text;

namespace HomeServer;

/// <param name="Body">Of known length; whoever sends it closes it.</param>
public sealed record WebReply(int Status, string Type, Stream Body)
{
    public static WebReply NotFound => Text("not found", status: 404);
    public static WebReply Refused => Text("refused", status: 403);
    public static WebReply Bad => Text("bad request", status: 400);

    public static WebReply Text(string text, string type = "text/plain", int status = 200) => new(status, type + "; charset=utf-8", new MemoryStream(Encoding.UTF8.GetBytes(text)));

    /// <summary>The file's content as it is; not found without one.</summary>
    public static WebReply File(string? path)
    {
        if (!System.IO.File.Exists(path)) return NotFound;
        // Who takes it slowly hinders nobody from deleting it.
        return new(200, "application/octet-stream", new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete));
    }
}
