/// <summary>Turns its object to the viewer.</summary>
[Unbuilt]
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
    public AXIS_TYPE frontAxis;
    public ROTATION ratationMode;
    public AXIS ratationAxis = AXIS.Z;
    /// <summary>Degrees a second.</summary>
    public float rotationValue = 180;

    public void UpdateBillboard() { }
}
