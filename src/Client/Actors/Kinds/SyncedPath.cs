/// <summary>The last positions that went to the server for the player's own character, so that their echo moves nobody.</summary>
sealed class SyncedPath
{
    const int Longest = 10;
    // On no map.
    const float Nowhere = 9999;

    readonly Queue<Vec2> mStorePath = [];

    public void Save(float x, float y)
    {
        var point = mStorePath.Count < Longest ? new() : mStorePath.Dequeue();
        (point.x, point.y) = (x, y);
        mStorePath.Enqueue(point);
    }

    public void Clear()
    {
        foreach (var point in mStorePath) (point.x, point.y) = (Nowhere, Nowhere);
    }

    public bool Contains(float x, float y)
    {
        foreach (var point in mStorePath)
            if (point.x == x && point.y == y) return true;
        return false;
    }
}
