namespace Platform.Graphics;

struct DrawEntry
{
    public IDrawn What;
    public Material? Material;
    public int Part, Order, Queue;
    /// <summary>Along the camera's view.</summary>
    public float Distance;
}
