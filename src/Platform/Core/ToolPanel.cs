using System;
using Platform.Maths;

namespace Platform.Core;

/// <summary>
/// What a script for developers shows over everything: it names its texts and buttons anew in every frame, one below the other
/// unless a row is open.
/// </summary>
public abstract class ToolPanel
{
    /// <summary>Lets one script name its parts; the interface sets it.</summary>
    internal static Action<Script> Pass { get; set; } = static _ => { };

    public float FontSize { get; set; } = 26;
    public Color Color { get; set; } = Color.White;

    public abstract void Label(string text);
    /// <returns>True in the frame in which it is clicked.</returns>
    public abstract bool Button(string text, float width, float height);
    public abstract void Space(float size);
    /// <summary>Takes the room that the others leave.</summary>
    public abstract void FlexibleSpace();
    /// <summary>Until End, side by side.</summary>
    public abstract void BeginRow();
    public abstract void BeginColumn();
    public abstract void End();
}
