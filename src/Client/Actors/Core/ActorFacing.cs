using ServerShared;

/// <summary>Turns the actor smoothly toward <see cref="MovingActor.lookAngle"/>.</summary>
sealed class ActorFacing(MovingActor actor) : ActorSide<MovingActor>(actor)
{
    // Of the way that is left, in a second.
    const float TurnSpeed = 8;

    // Degrees about each axis.
    Vector3 forward;

    public void SetForward(Vec2 start, Vec2 end)
    {
        if (start != end) SetForward(end.x - start.x, end.y - start.y);
    }

    public void SetForward(float forwardX, float forwardY) => actor.lookAngle = CalcForwardAngle(forwardX, forwardY);

    public void SetForwardImmediate(int angle)
    {
        actor.lookAngle = angle;
        Face(angle);
    }

    public void InitDungeonForward()
    {
        if (DungeonLibrary.GetDungeon(MapManager.Inst.DungeonOf(MapManager.Inst.ZoneID)) is not { } dungeon) return;
        SetForward(actor.Position, dungeon.DefaultForwardPos);
        SetForwardImmediate((int)actor.lookAngle);
    }

    public void ProcessForward()
    {
        // As angles: 360 and 0 are the same.
        if (MathF.Abs(MathF.IEEERemainder(forward.Y - actor.lookAngle, 360)) < 0.001f) return;
        Face(Angles.Lerp(forward.Y, actor.lookAngle, TurnSpeed * Time.Delta));
        Info.lookAngle = (int)forward.Y;
    }

    // Straight along +y is 360, not 0.
    static float CalcForwardAngle(float x, float y)
    {
        var angle = Angles.Between(Vector3.UnitZ, new(x, 0, y));
        return x > 0 ? angle : 360 - angle;
    }

    // The short way round leads past both ends of a circle.
    void Face(float angle)
    {
        forward.Y = angle < 0 ? angle + 360 : angle > 360 ? angle - 360 : angle;
        actor.Transform.EulerAngles = forward;
    }
}
