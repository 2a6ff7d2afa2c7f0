using System.Security.Cryptography;
using System.Text;

namespace HotFix;

/// <summary>MD5 in hexadecimal digits: small ones for texts, capitals for bytes, since version lists compare them letter by letter.</summary>
static class Digests
{
    public static string? Of(string? text) => text == null ? null : Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
    public static string Of(Stream stream) => Convert.ToHexString(MD5.HashData(stream));
    public static string Of(byte[] bytes) => Convert.ToHexString(MD5.HashData(bytes));
}
