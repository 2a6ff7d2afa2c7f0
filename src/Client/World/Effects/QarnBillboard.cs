/// <summary>Turns its object to the viewer.</summary>
public class QarnBillboard : Script
{
    public enum AXIS_TYPE
    {
        AXIS_FORWARD = 0,
        AXIS_BACK = 1,
        AXIS_RIGHT = 2,
        AXIS_LEFT = 3,
        AXIS_UP = 4,
        AXIS_DOWN = 5,
    }

    public enum ROTATION
    {
        NONE = 0,
        RND = 1,
        ROTATE = 2,
    }

    public enum AXIS
    {
        X = 0,
        Y = 1,
        Z = 2,
    }

    /// <summary>To the camera itself, else to its plane.</summary>
    public bool cameraLookAt;
    public bool fixedObjectUp;
    /// <summary>Stays upright.</summary>
    public bool fixedStand;
    /// <summary>
    /// The side of the object that ends up towards the viewer. Face first points forward there,
    /// then turns the object by a quarter, half or three quarters.
    /// </summary>
    public AXIS_TYPE frontAxis;
    public ROTATION ratationMode;
    public AXIS ratationAxis = AXIS.Z;
    /// <summary>Degrees a second.</summary>
    public float rotationValue = 180;

    /// <summary>Degrees, new at each activation.</summary>
    float rndValue;

    /// <summary>
    /// A new random angle is drawn even while the script is disabled, but the object is turned at
    /// once only if it's enabled.
    /// </summary>
    public void UpdateBillboard()
    {
        rndValue = Chance.Between(0, 360);
        if (Enabled) Face();
    }

    protected override void OnEnable() => UpdateBillboard();
    protected override void OnUpdate() => Face();

    void Face()
    {
        var camera = Camera.Main;
        // Without a main camera the object keeps its last rotation.
        if (camera == null) return;
        var eye = camera.Transform;
        // Looking at the camera's position gives each object its own direction. Using the reverse
        // of the camera's forward gives all of them the same one, so they stand parallel to the
        // screen.
        var way = cameraLookAt ? eye.Position - Transform.Position : -eye.Forward;
        // This replaces the whole rotation, so the steps below build on it in a fixed order: front
        // side, upright, roll.
        Transform.Rotation = Angles.LookRotation(way, fixedObjectUp ? Transform.Up : eye.Up);
        var (front, degrees) = frontAxis switch
        {
            AXIS_TYPE.AXIS_BACK => (Vector3.UnitY, 180f),
            AXIS_TYPE.AXIS_RIGHT => (Vector3.UnitY, 270),
            AXIS_TYPE.AXIS_LEFT => (Vector3.UnitY, 90),
            AXIS_TYPE.AXIS_UP => (Vector3.UnitX, 90),
            AXIS_TYPE.AXIS_DOWN => (Vector3.UnitX, 270),
            _ => (Vector3.UnitY, 0),
        };
        if (degrees != 0) Transform.Rotate(front, degrees);
        // Pitch is cleared after the front side is chosen, since that turn can change it, and
        // before the roll, which would otherwise be partly undone.
        if (fixedStand) Transform.EulerAngles = Transform.EulerAngles with { X = 0 };
        // RND reuses the angle drawn at activation. With the camera's up and a roll about Z, a
        // value of 40 is therefore a steady tilt of 40 degrees and not a flicker.
        var roll = ratationMode switch { ROTATION.RND => rndValue, ROTATION.ROTATE => Time.Delta * rotationValue, _ => 0 };
        if (roll != 0) Transform.Rotate(ratationAxis switch { AXIS.X => Vector3.UnitX, AXIS.Y => Vector3.UnitY, _ => Vector3.UnitZ }, roll);
    }
}
