namespace ZoneServerLib;

// The objects to which a spot is reckoned play no part in these tests.
public partial class Hero
{
    /// <summary>Whether a higher hero of the same owner is in the way.</summary>
    public bool CheckCollision(FieldObject? target, Vec2 pos)
    {
        if (currentMap == null) return false;
        foreach (var other in currentMap.GetHeros().Values)
            if (other != this && other.Owner == Owner && other.CollisionPriority > CollisionPriority && Touches(other, pos))
                return true;
        return false;
    }

    /// <summary>Of equal heroes the later one gives way.</summary>
    public bool CheckCollisionWithPriority(FieldObject? target, Vec2 pos)
    {
        if (currentMap == null) return false;
        foreach (var other in currentMap.GetHeros().Values)
            if (other != this && (other.CollisionPriority > CollisionPriority
                    || other.CollisionPriority == CollisionPriority && other.InstanceId < InstanceId) && Touches(other, pos))
                return true;
        return false;
    }

    public bool CheckAllCollision(Monster? monster, Vec2 pos)
    {
        if (currentMap == null) return false;
        foreach (var other in currentMap.GetHeros().Values)
            if (other != this && Overlaps(other, pos)) return true;
        foreach (var other in currentMap.GetMonsters().Values)
            if (Overlaps(other, pos)) return true;
        return false;
    }

    /// <returns>Whether a free spot around the target was found, and that spot or the own position.</returns>
    public CShapeCustomExtend.Tuple<bool, Vec2> GetNonCollisionPos(
        FieldObject target, Vec2 pos, float skillDis, float deltaLength) =>
        this.FindFreeSpot(target, target.Radius + Radius + skillDis - deltaLength, spot => CheckCollision(target, spot));

    bool Touches(Hero other, Vec2 pos) =>
        Vec2.GetDistance(other.Position, pos) < Radius + other.Radius + HeroLibrary.HeroCollisionRadius;

    bool Overlaps(FieldObject other, Vec2 pos)
    {
        var reach = Radius + other.Radius;
        return Vec2.DisPower(other.Position, pos) < reach * reach;
    }
}
