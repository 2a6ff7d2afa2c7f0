/// <summary>The place where the player is, seen from above and turned as he sees it: what lies ahead is above. It is painted anew whenever the picture appears.</summary>
public class MapPicture : Script
{
    const int Pixels = 1024, Cells = 128;
    // Above the roofs, below the mist.
    const float Height = 13;
    /// <summary>Units of the world that stay around what can be walked on.</summary>
    const float Edge = 3;

    // Seen with the view's own right and ahead.
    Vector2 corner;
    float side = 1, yaw;
    RenderTexture? picture;

    /// <summary>Parts of the picture, from its lower left corner.</summary>
    public Vector2 ShareOf(Vector3 place) => (Turn(new(place.X, place.Z), yaw) - corner) / side;
    /// <summary>Degrees, against the clock, by which a mark that points up must turn to look where somebody looks.</summary>
    public float TurnOf(Transform one) => yaw - one.EulerAngles.Y;

    protected override void OnEnable()
    {
        Measure();
        picture = RenderTextures.Take(Pixels, Pixels);
        var eye = new SceneObject("Above").Add<Camera>();
        var middle = Turn(corner + new Vector2(side / 2), -yaw);
        (eye.Orthographic, eye.OrthographicSize, eye.OnlyPass, eye.Clear, eye.Background) = (true, side / 2, "Main", ClearMode.Color, Looks.Palette.Mist);
        (eye.Transform.Position, eye.Transform.EulerAngles) = (new(middle.X, Height, middle.Y), new(90, yaw, 0));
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
        yaw = CameraController.Inst.Yaw;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (var x = 0; x < Cells; x++)
            for (var z = 0; z < Cells; z++)
            {
                if (!MapManager.Inst.IsWalkableAt(x, z)) continue;
                var cell = Turn(new(x, z), yaw);
                (low, high) = (Vector2.Min(low, cell), Vector2.Max(high, cell));
            }
        if (low.X > high.X) (low, high) = (default, new(30));
        side = MathF.Max(high.X - low.X, high.Y - low.Y) + 2 * Edge;
        corner = (low + high) / 2 - new Vector2(side / 2);
    }

    static Vector2 Turn(Vector2 at, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(at.X * cos - at.Y * sin, at.X * sin + at.Y * cos);
    }
}
