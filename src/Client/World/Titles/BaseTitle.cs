/// <summary>A piece of interface that follows a point of the world.</summary>
[RunOrder(PictureOrder.Titles)]
public class BaseTitle : Script
{
    /// <summary>Whatever lies behind the camera goes there, far outside the picture.</summary>
    static readonly Vector2 outside = new(-100_000);

    /// <summary>
    /// In units of the world, added to worldPosition before it is projected.
    /// </summary>
    protected float mOffsetX;
    protected float mOffsetY;
    /// <summary>Zero: not bound yet.</summary>
    protected Vector3 worldPosition;
    /// <summary>
    /// The point at the last placing; Offset clears it so that the next frame places the title
    /// anew.
    /// </summary>
    protected Vector3 lastWorldPosition;
    protected Vector3 viewCameraPos;
    protected float viewCameraFieldOfView;
    /// <summary>The point above the actor.</summary>
    protected Vector3 tempPos;
    /// <summary>
    /// Where the title was last placed within RootContainer. CampLeaderTitle measures the way to
    /// the head from here.
    /// </summary>
    protected Vector2 newPos;
    protected Actor? target;
    protected float maxDis = 60;
    /// <summary>
    /// Looked up anew in each late update, and null while there is no camera; derived classes test
    /// it after calling the base.
    /// </summary>
    protected Camera? cam;

    /// <summary>From the camera.</summary>
    public float Distance { get; private set; }

    Quaternion viewCameraRotation;
    Vector2 viewSize;

    protected override void OnCreate() => OnAwake();

    protected virtual void OnAwake() { }

    public virtual void Init(Actor actor, float offsetX, float offsetY)
    {
        target = actor;
        Offset(offsetX, offsetY);
    }

    public virtual void BindPosition(Vector3 worldPosition) => this.worldPosition = worldPosition;

    /// <summary>
    /// Projects the point above the actor into the interface, but only after the camera, its field
    /// of view, the container's size or the point has changed.
    /// </summary>
    protected override void OnLateUpdate()
    {
        cam = CameraController.Inst.OrNull()?.CurCamera.OrNull()?.mainCamera;
        var root = UGUIRoot.Inst;
        if (cam == null || root == null || root.UICamera == null || worldPosition == default) return;
        var eye = cam.Transform;
        var from = eye.Position;
        var (rotation, size) = (eye.Rotation, root.RootContainer.Size);
        // A new offset isn't compared here; it gets through because Offset clears
        // lastWorldPosition.
        if (from == viewCameraPos && rotation == viewCameraRotation && cam.FieldOfView == viewCameraFieldOfView && size == viewSize && worldPosition == lastWorldPosition) return;
        tempPos = worldPosition + new Vector3(mOffsetX, mOffsetY, 0);
        var seen = cam.WorldToScreen(tempPos);
        // A point behind the camera still gives an X and a Y, which would put the title in the
        // picture at a wrong place.
        if (seen.Z <= 0) newPos = outside;
        else if (!root.RootContainer.ScreenToLocal(new(seen.X, seen.Y), root.UICamera, out newPos)) return;
        // What was seen is remembered only after the title has been placed, so a failed conversion
        // is tried again in the next frame.
        Transform.LocalPosition = new(newPos, 0);
        (viewCameraPos, viewCameraRotation, viewCameraFieldOfView, viewSize, lastWorldPosition) = (from, rotation, cam.FieldOfView, size, worldPosition);
    }

    public virtual void SetTitleActive(bool active) => Object.SetActive(active);

    protected void Offset(float x, float y) => (mOffsetX, mOffsetY, lastWorldPosition) = (x, y, default);

    /// <summary>Whether a point is before the camera and inside its picture.</summary>
    protected static bool IsInPicture(Camera camera, Vector3 point)
    {
        var seen = camera.WorldToViewport(point);
        return seen is { Z: > 0, X: >= 0 and <= 1, Y: >= 0 and <= 1 };
    }

    /// <summary>Full size near the camera, half of it far away.</summary>
    protected void ScaleByDistance(Camera camera, Vector3 point)
    {
        Distance = Vector3.Distance(point, camera.Transform.Position);
        // With maxDis at 60 the size is 1.5 - Distance / 40: full up to 20 units, 0.75 at 30, and
        // half from 40 on.
        Transform.LocalScale = new(Math.Clamp(1.5f - Distance * (1.5f / maxDis), .5f, 1));
    }
}
