using System.Text;

namespace HomeServer;

/// <summary>A form with texts and one file, as browsers and the client send it.</summary>
sealed class UploadForm
{
    readonly Dictionary<string, byte[]> parts = [];

    public byte[]? File => parts.GetValueOrDefault("file");

    public string Text(string name) => parts.TryGetValue(name, out var value) ? Encoding.UTF8.GetString(value) : "";

    /// <returns>None when the request holds no such form.</returns>
    public static UploadForm? Read(WebRequest request)
    {
        var type = request.Headers.GetValueOrDefault("content-type", "");
        var at = type.IndexOf("boundary=", StringComparison.OrdinalIgnoreCase);
        if (!type.StartsWith("multipart/form-data", StringComparison.OrdinalIgnoreCase) || at < 0) return null;
        var border = Encoding.Latin1.GetBytes("--" + type[(at + 9)..].Split(';')[0].Trim('"', ' '));
        var form = new UploadForm();
        for (var rest = request.Body.AsSpan(); rest.IndexOf(border) is >= 0 and var start;)
        {
            rest = rest[(start + border.Length)..];
            var (head, end) = (rest.IndexOf("\r\n\r\n"u8), rest.IndexOf(border));
            if (head < 0 || end < head + 6) break;
            if (Name(Encoding.UTF8.GetString(rest[..head])) is { } name) form.parts[name] = rest[(head + 4)..(end - 2)].ToArray();
        }
        return form;
    }

    static string? Name(string head)
    {
        // "filename=" ends alike.
        var at = head.IndexOf(" name=", StringComparison.OrdinalIgnoreCase);
        return at < 0 ? null : head[(at + 6)..].Split(';', '\r')[0].Trim('"', ' ');
    }
}
