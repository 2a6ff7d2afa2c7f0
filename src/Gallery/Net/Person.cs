/*
 * Moves a dot over the map: Walk and Stand set the goal, and OnUpdate closes in on it and places
 * the rect from the cell position.
 */
using System.Numerics;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Net;

/// <summary>A named dot on its way.</summary>
sealed class Person : Script
{
    /// <summary>In cells of the map.</summary>
    public Vector2 Position { get; set; }
    public Vector2 Goal { get; private set; }
    float speed;

    /// <param name="speed">Cells a second.</param>
    public void Walk(Vector2 goal, float speed) => (Goal, this.speed) = (goal, speed);

    public void Stand(Vector2 at) => Position = Goal = at;

    protected override void OnUpdate()
    {
        var (way, step) = (Goal - Position, speed * Time.Delta);
        // Taking the goal within the last step prevents overshooting and keeps a zero way from
        // being normalized to NaN.
        Position = way.Length() <= step ? Goal : Position + Vector2.Normalize(way) * step;
        ((RectTransform)Transform).AnchoredPosition = (Position + new Vector2(0.5f)) * TownMap.Scale;
    }
}
