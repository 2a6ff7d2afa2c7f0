using System;

namespace Gallery;

/// <param name="Act">Runs once, when the step begins.</param>
/// <param name="Holds">Asked after each frame until it is true; a check asks only once.</param>
/// <param name="Seconds">How long it may take.</param>
/// <param name="IsOutside">It hangs on something that does not follow the game's clock.</param>
sealed record GalleryStep(string Name, Action? Act, Func<bool>? Holds, float Seconds, bool IsOutside = false);
