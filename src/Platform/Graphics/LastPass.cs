using Platform.Core;

namespace Platform.Graphics;

/// <summary>
/// Brings the picture of this camera, and of those before it, to the window through a material; "_MainTex" is the picture
/// with all its pixels and its alpha channel. What later cameras draw stays untouched.
/// </summary>
public sealed class LastPass : Component
{
    public Material? Material { get; set; }
}
