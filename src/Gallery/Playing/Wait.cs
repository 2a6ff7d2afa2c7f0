using System;

namespace Gallery.Playing;

/// <param name="Holds">Asked after each frame.</param>
/// <param name="Seconds">How long it may take, on the client's own clock.</param>
public sealed record Wait(string What, Func<bool> Holds, float Seconds = 30);
