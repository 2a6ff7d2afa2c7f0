/*
 * Keeps one Mark per id for the owner, gives it counts and time, and broadcasts its count. AddMark
 * creates a mark on first use; Update ages the marks and drops those whose count is below 1
 * afterwards. Both end in LockWhenEnough, which raises MarkEnough inside the call, so a listener
 * may add or remove marks while Update still runs. That is why Update walks a copy and defers its
 * own removals.
 */
namespace ZoneServerLib;

/// <summary>The marks that a fighter bears.</summary>
/// <remarks>A full mark says so in every frame until somebody removes it, which may happen while it says so.</remarks>
public class MarkManager
{
    readonly FieldObject owner;
    readonly Dictionary<int, Mark> markList = [];
    readonly List<int> removeList = [];
    readonly List<Mark> updateList = [];

    public MarkManager(FieldObject owner) => this.owner = owner;

    /// <param name="field">Who gives the mark.</param>
    public void AddMark(FieldObject field, int id, int count)
    {
        if (!markList.TryGetValue(id, out var mark))
        {
            if (MarkLibrary.GetMarkModel(id) is not { } model)
            {
                Log.Warn("create mark {0} failed: no such model", id);
                return;
            }
            markList.Add(id, mark = Mark.CreateMark(model));
        }
        // A refused addition ends here: no broadcast, no lock and no AddMark event.
        if (!mark.Add(field.InstanceId, count)) return;
        BroadcastMark(mark);
        LockWhenEnough(mark);
        if (field.SubcribedMessage(TriggerMessageType.AddMark)) field.DispatchMessage(TriggerMessageType.AddMark, id);
    }

    public Mark? GetMark(int id) => markList.GetValueOrDefault(id);

    public void RemoveMark(int id)
    {
        if (!markList.TryGetValue(id, out var mark)) return;
        // Comes before the broadcast, which reads CurCount, so clients get the count after the
        // reset.
        mark.Reset();
        BroadcastMark(mark);
        markList.Remove(id);
    }

    public void ReduceMarkCount(int markId, int num) => GetMark(markId)?.Reduce(num);

    public void BroadcastMark(Mark? mark)
    {
        if (mark != null)
            owner.BroadCast(new MSG_ZGC_MARK
            {
                InstanceId = owner.InstanceId, MarkId = mark.Id, MarkType = (int)mark.Type, Count = mark.CurCount,
            });
    }

    public void Update(float dt)
    {
        if (markList.Count == 0) return;
        updateList.AddRange(markList.Values);
        foreach (var mark in updateList)
        {
            // A listener called earlier in this loop may have removed the mark, or put a new one
            // under the same id; only the very object still listed goes on.
            if (GetMark(mark.Id) != mark) continue;
            var count = mark.CurCount;
            mark.Update(dt);
            if (mark.CurCount != count) BroadcastMark(mark);
            if (mark.CurCount < 1) removeList.Add(mark.Id);
            else
                LockWhenEnough(mark);
        }
        updateList.Clear();
        foreach (var id in removeList)
            markList.Remove(id);
        removeList.Clear();
    }

    void LockWhenEnough(Mark mark)
    {
        if (!mark.Enough()) return;
        owner.DispatchMessage(TriggerMessageType.MarkEnough, mark.Id);
        mark.Lock();
    }
}
