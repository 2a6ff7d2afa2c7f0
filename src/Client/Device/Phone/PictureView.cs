/// <summary>Where a picture lies behind a frame, and which part of it shows there.</summary>
sealed class PictureView(Vector2 frame)
{
    const float Largest = 8;

    Vector2 picture, least;
    float zoom = 1;

    /// <summary>In the frame's units.</summary>
    public Vector2 Size => least * zoom;
    /// <summary>From the frame's middle to the picture's.</summary>
    public Vector2 Offset { get; private set; }

    /// <param name="fills">The frame is full from the start; else the whole picture shows.</param>
    public void Begin(float width, float height, bool fills)
    {
        picture = new(width, height);
        var (x, y) = (frame.X / width, frame.Y / height);
        least = picture * (fills ? Math.Max(x, y) : Math.Min(x, y));
        (zoom, Offset) = (1, default);
    }

    public void Move(Vector2 by)
    {
        var most = Vector2.Max(default, (Size - frame) / 2);
        Offset = Vector2.Clamp(Offset + by, -most, most);
    }

    /// <summary>About the frame's middle.</summary>
    public void Zoom(float factor)
    {
        var before = zoom;
        zoom = Math.Clamp(zoom * factor, 1, Largest);
        Offset *= zoom / before;
        Move(default);
    }

    /// <summary>In the picture's pixels, from its upper left.</summary>
    public (int X, int Y, int Width, int Height) Part()
    {
        var scale = Size.X / picture.X;
        var seen = Vector2.Min(frame, Size) / scale;
        var middle = picture / 2 + new Vector2(-Offset.X, Offset.Y) / scale;
        var corner = Vector2.Max(default, middle - seen / 2);
        return ((int)corner.X, (int)corner.Y, Math.Max(1, (int)MathF.Round(seen.X)), Math.Max(1, (int)MathF.Round(seen.Y)));
    }
}
