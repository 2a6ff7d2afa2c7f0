using System.Text;

namespace HomeServer;

/// <param name="Body">None when a file follows.</param>
public sealed record WebReply(int Status, string Type, byte[] Body)
{
    public static readonly WebReply NotFound = Text("not found", status: 404), Refused = Text("refused", status: 403), Bad = Text("bad request", status: 400);

    public static WebReply Text(string text, string type = "text/plain", int status = 200) => new(status, type + "; charset=utf-8", Encoding.UTF8.GetBytes(text));

    /// <summary>The file's content as it is; not found without one.</summary>
    public static WebReply File(string? path) => System.IO.File.Exists(path) ? new(200, "application/octet-stream", System.IO.File.ReadAllBytes(path)) : NotFound;
}
