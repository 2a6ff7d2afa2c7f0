using System;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.World;

namespace Looks;

/// <summary>One movement of a model as a row of moments, each painted when it is first needed.</summary>
sealed class CardFilm
{
    // A run needs more moments a second than somebody who breathes.
    const int Most = 8, MostAtRest = 3;
    const float Margin = 1.1f;

    readonly CardRow[] rows;

    public CardFilm(SceneObject model, AnimController moves, ClipState state)
    {
        (Model, Moves, State) = (model, moves, state.Name);
        rows = new CardRow[state.Name.EndsWith("std", StringComparison.Ordinal) ? MostAtRest : Math.Clamp((int)(state.Length * 12), 1, Most)];
        for (var i = 0; i < rows.Length; i++) rows[i] = new(this, (i + .5f) / rows.Length);
        var bounds = model.GetInChildren<SkinnedRenderer>(true)!.LocalBounds;
        Middle = bounds.Center.Y;
        Half = Math.Max(bounds.Extents.Y, MathF.Max(bounds.Extents.X, bounds.Extents.Z)) * Margin;
    }

    public SceneObject Model { get; }
    /// <summary>Of somebody who moves like this now.</summary>
    public AnimController Moves { get; set; }
    public string State { get; }
    /// <summary>Height of what stands in the middle of the card, and half its side.</summary>
    public float Middle { get; }
    public float Half { get; }

    /// <param name="time">In rounds of the clip.</param>
    public CardRow At(float time) => rows[Math.Clamp((int)((time - MathF.Floor(time)) * rows.Length), 0, rows.Length - 1)];

    /// <summary>Any moment that is painted already.</summary>
    public CardRow? Painted() => Array.Find(rows, static r => r.Place >= 0);

    /// <summary>More than one moment is painted.</summary>
    public bool HasSeveral => Painted() != Array.FindLast(rows, static r => r.Place >= 0);
}
