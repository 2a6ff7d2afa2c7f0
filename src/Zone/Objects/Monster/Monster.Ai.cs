namespace ZoneServerLib;

public partial class Monster
{
    public override void FsmAIUpdate(float dt) => throw new NotImplementedException();

    public bool CheckCollision(Vec2 pos) => throw new NotImplementedException();

    /// <returns>Whether a free spot around the target was found, and that spot or the own position.</returns>
    public CShapeCustomExtend.Tuple<bool, Vec2> GetNonCollisionPos(
        FieldObject target, Vec2 pos, float skillDis, float deltaLength) => throw new NotImplementedException();
}
