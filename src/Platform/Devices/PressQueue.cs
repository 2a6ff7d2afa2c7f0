using System.Collections.Generic;
using System.Numerics;

namespace Platform.Devices;

/// <param name="Button">0 left, 1 right, 2 middle.</param>
/// <param name="Place">Pixels from the top left of the whole screen, where the system tells it.</param>
public readonly record struct Press(int Button, bool IsDown, Vector2? Place = null);

/// <summary>Tells one movement of the mouse buttons in each frame, so that several quick clicks are as many.</summary>
public sealed class PressQueue
{
    /// <summary>The end of the present click and a whole one: on slow machines the game would else click on after the hand has stopped.</summary>
    const int MostWaiting = 3;

    readonly Queue<(Press Press, float Time)> waiting = new();

    public bool IsEmpty => waiting.Count == 0;

    /// <param name="now">Seconds, as for <see cref="Next"/>.</param>
    public void Add(Press press, float now)
    {
        if (!press.IsDown || waiting.Count < MostWaiting) waiting.Enqueue((press, now));
    }

    /// <returns>None when no button changes in this frame.</returns>
    public Press? Next(InputFrame input, float now)
    {
        while (waiting.TryDequeue(out var next))
        {
            if (next.Press.IsDown == input.IsHeld(next.Press.Button)) continue;
            input.Delay = now - next.Time;
            return next.Press;
        }
        return null;
    }
}
