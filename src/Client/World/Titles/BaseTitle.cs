/// <summary>A piece of interface that follows a point of the world.</summary>
public class BaseTitle : Script
{
    protected float mOffsetX;
    protected float mOffsetY;
    /// <summary>Zero: not bound yet.</summary>
    protected Vector3 worldPosition;
    protected Vector3 lastWorldPosition;
    protected Vector3 viewCameraPos;
    protected float viewCameraFieldOfView;
    /// <summary>The point above the actor.</summary>
    protected Vector3 tempPos;
    protected Vector2 newPos;
    protected Actor? target;
    protected float maxDis = 60;
    protected Camera? cam;

    protected override void OnCreate() => OnAwake();

    protected virtual void OnAwake() { }

    public virtual void Init(Actor actor, float offsetX, float offsetY)
    {
        target = actor;
        mOffsetX = offsetX;
        mOffsetY = offsetY;
        lastWorldPosition = default;
    }

    public virtual void BindPosition(Vector3 worldPosition) => this.worldPosition = worldPosition;

    [Unbuilt] protected override void OnLateUpdate() { }

    public virtual void SetTitleActive(bool active) => Object.SetActive(active);
}
