namespace HomeServer;

/// <summary>Somebody who walks through a town, whether a player leads them or the server.</summary>
sealed class Walker(MSG_GC_CHAR_SIMPLE_INFO looks, Ground ground)
{
    /// <summary>Units: nobody sees so short a step, but clients turn a figure that way.</summary>
    const float Hint = 0.01f;

    readonly List<Vector2> way = [];
    int corner;
    bool isSettingOut;

    public int Id => looks.InstanceId;
    public Vector2 Position { get; set; }

    /// <summary>Where they look, one unit long. All begin along +y, as in their own client.</summary>
    public Vector2 Facing { get; set; } = Vector2.UnitY;

    /// <summary>Units per second.</summary>
    public float Speed { get; init; } = 3.6f;
    public bool IsWalking => corner < way.Count;
    /// <summary>Where the way ends.</summary>
    public Vector2 Goal => IsWalking ? way[^1] : Position;

    /// <summary>The server chose the goal, so the player's own client must hear of the way.</summary>
    public bool IsLed { get; private set; }

    /// <summary>What the last bundle tells of this walker, unless they are to hear it themselves.</summary>
    public Range Own { get; set; }

    /// <summary>What the others haven't heard of yet.</summary>
    public bool IsNew { get; set; }
    public bool HasTurned { get; private set; }
    public bool HasStopped { get; private set; }

    /// <summary>Changed looks are told to everybody.</summary>
    public MSG_GC_CHAR_SIMPLE_INFO Looks
    {
        get
        {
            (looks.PosX, looks.PosY) = (Position.X, Position.Y);
            // Also for who stands: clients know no other speed for the figure, their own included.
            var goal = IsWalking ? way[corner] : Position + Facing * Hint;
            (looks.Speed, looks.DestX, looks.DestY) = (Speed, goal.X, goal.Y);
            return looks;
        }
    }

    /// <param name="short">Units before the goal at which the way ends.</param>
    /// <returns>False when no way leads there.</returns>
    public bool Go(Vector2 goal, bool isLed = false, float @short = 0)
    {
        var stood = !IsWalking;
        if (!ground.FindWay(Position, goal, way)) return false;
        isSettingOut |= stood;
        if (@short > 0) Shorten(@short);
        corner = 0;
        (IsLed, HasTurned, HasStopped) = (isLed, true, false);
        return true;
    }

    /// <param name="angle">Degrees from +y toward +x, as tables give them to a client that arrives; without one or with 0 the figure doesn't turn.</param>
    public void Turn(string? angle)
    {
        if (Parse.ToFloat(angle ?? "") is not 0 and var degrees) Facing = new(MathF.Sin(degrees * MathF.PI / 180), MathF.Cos(degrees * MathF.PI / 180));
    }

    /// <summary>The others see it. The player's own client has led the figure elsewhere.</summary>
    public void Halt()
    {
        if (IsWalking) (IsLed, HasTurned, HasStopped) = (false, false, true);
        way.Clear();
        (corner, isSettingOut) = (0, false);
    }

    public void Walk(float seconds)
    {
        // The others hear of the way only now, and need as long for it.
        if (isSettingOut)
        {
            isSettingOut = false;
            return;
        }
        for (var distance = Speed * seconds; IsWalking && distance > 0;)
        {
            var leg = way[corner] - Position;
            var length = leg.Length();
            if (length > 0) Facing = leg / length;
            if (length > distance)
            {
                Position += leg * (distance / length);
                return;
            }
            Position = way[corner++];
            distance -= length;
            if (IsWalking) HasTurned = true;
            else
                HasStopped = true;
        }
    }

    /// <summary>Puts what is new about this walker into an envelope, and counts it as told.</summary>
    public bool Tell(MSG_GC_BROADCAST_INFO envelope, MSG_GC_FieldObject_MOVE move, MSG_ZGC_CHARACTER_STOP stop)
    {
        if (!IsNew && !HasTurned && !HasStopped) return false;
        envelope.CharSimpleInfo = IsNew ? Looks : null;
        envelope.Move = HasTurned && IsWalking ? move : null;
        envelope.Stop = HasStopped ? stop : null;
        (move.InstanceId, move.PoxX, move.PoxY, move.Speed) = (Id, Position.X, Position.Y, Speed);
        if (IsWalking) (move.DestPosX, move.DestPosY) = (way[corner].X, way[corner].Y);
        (stop.InstanceId, stop.PoxX, stop.PoxY) = (Id, Position.X, Position.Y);
        IsNew = HasTurned = HasStopped = false;
        return true;
    }

    void Shorten(float by)
    {
        var from = way.Count > 1 ? way[^2] : Position;
        var leg = way[^1] - from;
        way[^1] = leg.Length() > by ? way[^1] - leg * (by / leg.Length()) : from;
    }
}
