using System.Text;
using Platform.Core;

namespace Platform.Files;

/// <summary>A file as it is: text in UTF-8, or any bytes.</summary>
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    string? text;

    public byte[] Bytes { get; } = bytes;
    public string Text => text ??= Decode(Bytes);

    static string Decode(byte[] bytes) =>
        bytes is [0xEF, 0xBB, 0xBF, ..] ? Encoding.UTF8.GetString(bytes, 3, bytes.Length - 3) : Encoding.UTF8.GetString(bytes);
}
