using Platform.Core;

namespace Platform.Graphics;

/// <summary>Something that cameras show while it is in <see cref="Drawn"/>.</summary>
public interface IDrawn
{
    /// <summary>Its object gives the layer, and its place in the hierarchy decides between equals.</summary>
    Transform Transform { get; }

    /// <summary>Adds what this camera sees of it, nothing if it is out of view.</summary>
    void Collect(Camera camera, DrawList list);

    /// <param name="part">The number it was added with.</param>
    /// <param name="material">None for what was added without one and chooses its own passes.</param>
    void Draw(Painter painter, int part, Material? material, ShaderPass? pass);
}
