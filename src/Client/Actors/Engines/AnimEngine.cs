/*
 * Runs on a clock of its own, mTimeline, which Process moves on once SetCaster has switched the
 * engine on. AddAnim stamps an animation with its moments on that clock and queues it.
 * CheckAnimList starts what is due, Replace makes it Cur and breaks off the one before, and Follow
 * sets the stage flags and reports the end. Done keeps a finished animation from being reported as
 * broken off too.
 */
namespace Engine;

/// <summary>Plays the queued animations of one actor, one at a time, and tells who waits for their end.</summary>
/// <remarks>Every callback may queue or stop animations: look at <see cref="Cur"/> anew after each.</remarks>
public class AnimEngine
{
    readonly List<BaseAnim> mAddList = [];
    BaseActor? mCaster;
    string mLastAnim = "";
    bool mWork;
    float mTimeline;

    public BaseAnim? Cur { get; private set; }

    public void Init() { }

    public void Clear() { }

    public void SetCaster(BaseActor caster) => (mCaster, mTimeline, mWork) = (caster, 0, true);

    /// <summary>Without a delay the animation starts within the call.</summary>
    public void AddAnim(BaseAnim anim)
    {
        if (anim.Info == null) return;
        var length = anim.Info.During;
        anim.StartTime = mTimeline + anim.Delay;
        anim.EndTime = anim.StartTime + length;
        // A clip of 3.5 s that starts at 10 gets PreStageTime 11, PostStageTime 12.8 and EndTime
        // 13.5.
        anim.PreStageTime = anim.StartTime + length / 3.5f;
        anim.PostStageTime = anim.EndTime - length / 5;
        mAddList.Add(anim);
        if (anim.Delay == 0) CheckAnimList(0);
    }

    public void Process(float delta)
    {
        if (!mWork) return;
        mTimeline += delta;
        CheckAnimList(delta);
    }

    public void StopAll()
    {
        // Cur is emptied before the callback runs, so an animation that the callback queues isn't
        // wiped with the rest.
        var stopped = Cur;
        StopAllWithoutCallback();
        if (stopped is { Done: false }) stopped.OnAnimBreakDone();
    }

    public void StopAllWithoutCallback()
    {
        Cur?.Stop();
        Cur = null;
        mAddList.Clear();
    }

    /// <summary>Between two animations this asks for the last one.</summary>
    public bool IsPlaying(string name) => name == (Cur?.Info!.Name ?? mLastAnim);

    public string GetPlayingName() => Cur?.Info?.Name ?? "";

    void CheckAnimList(float delta)
    {
        for (var i = 0; i < mAddList.Count;)
        {
            var anim = mAddList[i];
            if (anim.StartTime > mTimeline)
            {
                i++;
                continue;
            }
            // Leaves the queue before it starts, as callbacks may change the list; i stays, since
            // the next entry slides into its place.
            mAddList.RemoveAt(i);
            anim.Start();
            Replace(anim);
        }
        if (Cur is { } cur) Follow(cur, delta);
    }

    void Replace(BaseAnim anim)
    {
        var old = Cur;
        Cur = anim;
        anim.PostStageStart = false;
        if (old == null || old.Done) return;
        old.Done = true;
        mLastAnim = old.Info!.Name;
        old.OnAnimBreakDone();
    }

    void Follow(BaseAnim cur, float delta)
    {
        cur.Process(delta);
        if (mTimeline > cur.PreStageTime) cur.PreStageDone = true;
        if (mTimeline > cur.PostStageTime) cur.PostStageStart = true;
        if (mTimeline >= cur.EndTime - 0.2f) cur.OnAnimBeforeDone();
        // OnAnimBeforeDone may have stopped or replaced this one; then no normal end is due.
        if (Cur != cur || cur.Done || mTimeline < cur.EndTime) return;
        cur.Done = true;
        cur.PostStageStart = false;
        mLastAnim = cur.Info!.Name;
        cur.OnAnimDone();
        // OnAnimDone may already have put a successor here.
        if (Cur == cur) Cur = null;
    }
}
