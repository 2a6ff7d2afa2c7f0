public enum BulletType
{
    NONE = 0,
    STRAIGHT = 1,
    PARABOLA = 2,
}

/// <summary>Flies an effect from the caster to the target, which may move meanwhile.</summary>
public class BulletTween : Script
{
    /// <summary>How far the top of an arc lies above its start.</summary>
    public const float MaxY = 2.5f;

    public Vector3 fromPos;

    /// <summary>When it moves, the end point is read again.</summary>
    public Transform? target;
    public Transform? to;

    /// <summary>Seconds.</summary>
    public float duration = 2;
    public float speed = 10;
    public float verticalSpeed = 5;

    [Unbuilt] public void Play(BulletType type) { }
}
