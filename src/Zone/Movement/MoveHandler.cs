namespace ZoneServerLib;

/// <summary>A fighter's position, and its way along a path, segment by segment.</summary>
/// <remarks>Ask the host for its map when it is needed: fighters exist before the scene is loaded.</remarks>
public partial class MoveHandler
{
    readonly FieldObject owner;
    readonly Vec2 curPosition = new();
    readonly Vec2 curPositionCopy = new();

    /// <summary>The next move looks for a way around obstacles; true again after each path.</summary>
    public bool NeedFindPath { get; set; } = true;
    public bool UseNewJps { get; set; } = true;
    public bool NeedChangePathDestination { get; set; }

    /// <summary>One vector for all readings: copy what is kept.</summary>
    public Vec2 CurPosition
    {
        get
        {
            curPositionCopy.Init(curPosition);
            return curPositionCopy;
        }
    }

    /// <summary>Scratch for range tests.</summary>
    public Vec2 TmpVec { get; } = new();
    public Vec2 MoveFromPosition { get; } = new();
    public Vec2 MoveToPosition { get; } = new();
    public bool IsMoving { get; protected set; }
    public MoveType Movetype { get; set; }
    public bool IsMoveCommon => Movetype == MoveType.COMMON;
    public bool IsMoveCharge => Movetype == MoveType.CHARGE;

    /// <summary>Map units a second.</summary>
    public float MoveSpeed => owner.GetNatureValue(NatureType.PRO_SPD) * 0.0001f;

    /// <summary>Seconds for the current segment.</summary>
    public float Duration { get; protected set; }
    public float MoveDistance { get; protected set; }
    public int GenAngle { get; set; }
    public float timeNotMove { get; set; }

    public MoveHandler(FieldObject owner) => this.owner = owner;

    public Vec2 GetCurPosition() => CurPosition;

    public void SetPosition(float x, float y) => (curPosition.x, curPosition.y) = (x, y);

    public void MoveStop() => IsMoving = false;

    /// <summary>Places the owner without a way.</summary>
    public void Transmit(Vec2 destination)
    {
        if (!ZoneHost.Inst.HasMap) return;
        curPosition.Init(destination);
        owner.BroadcastSimpleInfo();
    }

    public void InitMoveSpeed() { }
}
