/// <summary>The place where the player is, seen from above. It is painted anew whenever the picture appears.</summary>
public class MapPicture : Script
{
    const int Pixels = 1024, Cells = 128;
    // Above the roofs, below the mist.
    const float Height = 13;
    /// <summary>Units of the world that stay around what can be walked on.</summary>
    const float Edge = 3;

    Vector2 corner;
    float side = 1;
    RenderTexture? picture;

    /// <summary>Parts of the picture, from its lower left corner.</summary>
    public Vector2 ShareOf(Vector3 place) => (new Vector2(place.X, place.Z) - corner) / side;
    public Vector3 PlaceOf(Vector2 share) => new(corner.X + share.X * side, 0, corner.Y + share.Y * side);

    protected override void OnEnable()
    {
        Measure();
        picture = RenderTextures.Take(Pixels, Pixels);
        var eye = new SceneObject("Above").Add<Camera>();
        (eye.Orthographic, eye.OrthographicSize, eye.OnlyPass, eye.Clear, eye.Background) = (true, side / 2, "Main", ClearMode.Color, Looks.Palette.Mist);
        (eye.Transform.Position, eye.Transform.EulerAngles) = (PlaceOf(new(0.5f)) with { Y = Height }, new(90, 0, 0));
        (eye.CullingMask, eye.Enabled, eye.Target) = (~(1 << CameraLayer.UI_LAYER | 1 << CameraLayer.ACTOR_LAYER), false, picture);
        Looks.Landscape.WithoutMist(eye.Render);
        Objects.DestroyNow(eye.Object);
        var shown = Object.Get<RawImage>();
        if (shown != null) shown.Texture = picture;
    }

    protected override void OnDisable()
    {
        var shown = Object.Get<RawImage>();
        if (shown != null) shown.Texture = null;
        RenderTextures.Give(picture);
        picture = null;
    }

    void Measure()
    {
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (var x = 0; x < Cells; x++)
            for (var z = 0; z < Cells; z++)
                if (MapManager.Inst.IsWalkableAt(x, z)) (low, high) = (Vector2.Min(low, new(x, z)), Vector2.Max(high, new(x, z)));
        if (low.X > high.X) (low, high) = (default, new(30));
        side = MathF.Max(high.X - low.X, high.Y - low.Y) + 2 * Edge;
        corner = (low + high) / 2 - new Vector2(side / 2);
    }
}
