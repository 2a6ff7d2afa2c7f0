using System.Diagnostics.CodeAnalysis;

namespace Platform.Core;

public static class EngineObjectExtensions
{
    public static bool Exists([NotNullWhen(true)] this EngineObject? o) => o is { IsDestroyed: false };

    /// <summary>The object itself, or a true null once it is destroyed: for ?. and ??.</summary>
    public static T? OrNull<T>(this T? o) where T : EngineObject => o is { IsDestroyed: false } ? o : null;
}
