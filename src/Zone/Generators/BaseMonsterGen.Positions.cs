/*
 * Decides where a generator's monsters appear. The base constructor runs InitGenPos once, after
 * Model and GenCenter are set, and it fills the list or the queue, depending on the kind of the
 * row. CalcGenPos then serves each monster that was given no position of its own.
 */
namespace ZoneServerLib;

public partial class BaseMonsterGen
{
    const float Step = 0.5f;

    readonly List<Vec2> genPosList = [];
    readonly Queue<Vec2> genPosQueue = [];

    /// <summary>Where the next monster appears.</summary>
    public Vec2 CalcGenPos()
    {
        // A kind whose store is empty fails its guard and falls to the default, the map's begin
        // position.
        switch (Model.GenPosType)
        {
            case MonsterGenPosType.CircleRandom when genPosList.Count > 0:
                return genPosList[RAND.Range(0, genPosList.Count - 1)];
            case MonsterGenPosType.Queue when genPosQueue.TryDequeue(out var next):
                // The position goes back to the end, so A, B, C are used in turn and then A again.
                genPosQueue.Enqueue(next);
                return next;
            case MonsterGenPosType.Target:
                return new();
            default:
                return curMap?.BeginPosition ?? new();
        }
    }

    void InitGenPos(FieldMap map)
    {
        if (Model.GenPosType == MonsterGenPosType.Queue)
            foreach (var item in StringSplit.GetArray("|", Model.GenPosParam))
                genPosQueue.Enqueue(new Vec2(item));
        else if (Model.GenPosType == MonsterGenPosType.CircleRandom) FindFreePositions(map);
    }

    // A square, whatever the name of the kind says.
    void FindFreePositions(FieldMap map)
    {
        // Both ends count: a range of 1 tries 5 by 5 points. Several share a cell, as 1.5, 2 and
        // 2.5 all round to 2.
        for (var x = GenCenter.x - Model.GenRange; x <= GenCenter.x + Model.GenRange; x += Step)
            for (var y = GenCenter.y - Model.GenRange; y <= GenCenter.y + Model.GenRange; y += Step)
                if (map.IsWalkableAt((int)MathF.Round(x), (int)MathF.Round(y))) genPosList.Add(new(x, y));
        if (genPosList.Count == 0)
            Log.Warn("map {0} monster regen id {1} gen pos count is 0, check it!", map.MapId, Id);
    }
}
