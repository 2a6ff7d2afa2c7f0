/// <summary>Adds a shake to the pose in which the camera is led meanwhile, also during a glide.</summary>
sealed class ShakenEye(Camera camera)
{
    Vector3 restPosition, restAngles, shownPosition;
    Quaternion shownRotation;
    float restView, shownView;
    // Of a camera that came into the shake of another.
    (Vector3 Position, Vector3 Angles, float View)? own;

    public Camera Camera => camera;
    /// <summary>Degrees by which the shake tilts the picture now.</summary>
    public float Roll { get; private set; }

    /// <param name="angles">Degrees.</param>
    /// <param name="view">Degrees that the field of view gains.</param>
    public void Show(Vector3 offset, Vector3 angles, float view)
    {
        Roll = angles.Z;
        if (camera == null) return;
        var t = camera.Transform;
        // What differs from the last shake was set by whoever leads the camera.
        if (t.LocalPosition != shownPosition) restPosition = t.LocalPosition;
        if (t.LocalRotation != shownRotation) restAngles = t.LocalEulerAngles;
        if (camera.FieldOfView != shownView) restView = camera.FieldOfView;
        (t.LocalPosition, t.LocalEulerAngles, camera.FieldOfView) = (restPosition + offset, restAngles + angles, restView + view);
        (shownPosition, shownRotation, shownView) = (t.LocalPosition, t.LocalRotation, camera.FieldOfView);
    }

    public void Rest()
    {
        Show(default, default, 0);
        if (own is { } home && camera != null) (camera.Transform.LocalPosition, camera.Transform.LocalEulerAngles, camera.FieldOfView) = home;
        own = null;
    }

    /// <summary>Another camera goes on shaking, around the same place; at rest it has its own again.</summary>
    public ShakenEye GoOnWith(Camera next)
    {
        Rest();
        var t = next.Transform;
        ShakenEye eye = new(next) { own = (t.LocalPosition, t.LocalEulerAngles, next.FieldOfView) };
        (t.LocalPosition, t.LocalEulerAngles, next.FieldOfView) = (restPosition, restAngles, restView);
        return eye;
    }
}
