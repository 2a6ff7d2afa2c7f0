using System;
using Platform.Core;

namespace Gallery.Playing;

/// <param name="Holds">Asked after each frame.</param>
/// <param name="Seconds">How long it may take, on the client's own clock.</param>
public sealed record Wait(string What, Func<bool> Holds, float Seconds = 30)
{
    public static Wait For(float seconds)
    {
        var end = 0f;
        return new("a moment", () => Time.RealNow >= (end = end == 0 ? Time.RealNow + seconds : end));
    }
}
