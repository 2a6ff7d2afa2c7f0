using System;
using Platform.Animation;

namespace Looks;

/// <summary>Written as "_Drawn 0 0; 0.12 1": what moves, then seconds and values.</summary>
[Serializable]
public struct FlowValue
{
    /// <summary>As the shader calls it; "size" and "height" move the object itself.</summary>
    public string Name;
    public Curve Over;

    public static FlowValue Parse(string text)
    {
        var end = text.IndexOf(' ');
        return end > 0 ? new() { Name = text[..end], Over = Curve.Parse(text[end..]) } : throw new FormatException($"\"{text}\" is no name with a curve");
    }
}
