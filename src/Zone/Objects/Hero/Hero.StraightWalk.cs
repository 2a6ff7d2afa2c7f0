namespace ZoneServerLib;

// Ordered walks by a fixed offset, towards monsters that have just appeared.
public partial class Hero
{
    const int oneSideWalkId = 1;

    // Generators whose walk is made.
    readonly HashSet<int> usedGenerateMonsterId = [];

    int curStraightWalkId;
    Vec2? curStraightWalkVec;
    Vec2? oneSideWalkVec;
    bool beginFSMWalkWait;

    /// <summary>Ids of the one-side walks that are made.</summary>
    public List<int> OneSideWalkVecs { get; } = [];

    /// <summary>Seconds until the ordered walk starts.</summary>
    public float FSMWaitTime { get; protected set; }

    /// <summary>Orders a straight walk, as when monsters appear ahead; each id is walked once.</summary>
    /// <param name="wait">Seconds before it starts.</param>
    public void SetWalkStraightVec(int id, Vec2 vec, float wait)
    {
        curStraightWalkId = id;
        curStraightWalkVec = vec;
        FSMWaitTime = wait;
        beginFSMWalkWait = true;
    }

    public void SetHeroOneSideWalkVec(Vec2 vec) => oneSideWalkVec = vec;

    bool TryWalkStraight(float dt)
    {
        if (!beginFSMWalkWait) return false;
        FSMWaitTime -= dt;
        if (FSMWaitTime > 0) return false;
        beginFSMWalkWait = false;
        FSMWaitTime = 0;
        if (curStraightWalkId < 1 || curStraightWalkVec is null || !usedGenerateMonsterId.Add(curStraightWalkId))
            return false;
        WalkStraight(curStraightWalkVec, curStraightWalkId);
        return true;
    }

    // The id is always the same, so a hero walks like this once.
    bool TryWalkOneSide()
    {
        if (oneSideWalkVec is null || OneSideWalkVecs.Contains(oneSideWalkId)) return false;
        OneSideWalkVecs.Add(oneSideWalkId);
        WalkStraight(oneSideWalkVec, 1);
        return true;
    }

    void WalkStraight(Vec2 vec, int id) =>
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_WALK_STRAIGHT, false, CShapeCustomExtend.Tuple.Create(vec, id));
}
