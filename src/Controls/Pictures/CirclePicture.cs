/// <summary>Lays a sprite over a circle around the pivot, as if its clear edges hadn't been cut away.</summary>
readonly struct CirclePicture
{
    readonly Vector2 scale;

    public CirclePicture(Sprite? sprite, Vector2 size)
    {
        if (sprite == null) return;
        Vector4 uv = sprite.Uv, padding = sprite.Padding;
        Vector2 low = new(uv.X, uv.Y), high = new(uv.Z, uv.W), extent = high - low;
        scale = extent / size;
        low -= extent * new Vector2(padding.X, padding.Y) / sprite.Size;
        high += extent * new Vector2(padding.Z, padding.W) / sprite.Size;
        Center = (low + high) / 2;
    }

    public Vector2 Center { get; }

    public Vector2 At(Vector2 point) => Center + scale * point;
}
