namespace BattleClientLib;

/// <summary>Finds room round a target where no other player or hero stands. Monsters never count.</summary>
sealed class FreePlace(Actor owner)
{
    // Map units between two fighters who don't touch.
    const float Gap = 0.2f;
    const int StepsEachWay = 12, DegreesOfStep = 6;

    public bool CheckCollision(Vec2 point)
    {
        foreach (var other in CharacterManager.Inst.ActorList.Values)
        {
            if (other == null || other == owner || !other.Info.IsPC && !other.Info.IsHero) continue;
            var room = owner.Radius + other.Radius + Gap;
            if (GameUtil.DisPower(point, other.Position) < room * room) return true;
        }
        return false;
    }

    /// <returns>The nearest free point of the circle, else the last one tried.</returns>
    public Vec2 GetNonCollisionPos(Actor target, float skillDistance, float margin)
    {
        var radius = target.Radius + owner.Radius + skillDistance - margin;
        var toOwner = owner.Position - target.Position;
        toOwner.Normalize();
        var point = target.Position;
        for (var step = 1; step <= StepsEachWay; step++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var way = toOwner.Clone();
                way.Rotate((float)(side * step * DegreesOfStep));
                point = target.Position + way * radius;
                if (!CheckCollision(point)) return point;
            }
        return point;
    }
}
