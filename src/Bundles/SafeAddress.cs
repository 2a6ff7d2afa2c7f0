namespace HotFix;

/// <summary>Where scripts and what leads to them may come from: nobody can change them on their way.</summary>
public static class SafeAddress
{
    public static bool IsSafe(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);
}
