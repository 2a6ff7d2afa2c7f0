namespace Engine;

/// <summary>Makes the delayed calls of one actor, on the time of that actor.</summary>
public class DelayActionEngine
{
    readonly List<BaseDelayAction> mAddList = [];
    BaseActor? mCaster;
    bool mWork;
    float mTimeline;

    public void Init() { }

    public void Clear() { }

    public void SetCaster(BaseActor caster) => (mCaster, mTimeline, mWork) = (caster, 0, true);

    public void AddAction(BaseDelayAction action)
    {
        action.startTime = mTimeline + action.delay;
        mAddList.Add(action);
    }

    public void Remove(BaseDelayAction? action)
    {
        if (action != null) mAddList.Remove(action);
    }

    public void StopAll() => mAddList.Clear();

    public void Process(float delta)
    {
        if (!mWork) return;
        mTimeline += delta;
        // Each leaves before it runs: it may add and stop others.
        for (var i = 0; i < mAddList.Count;)
        {
            var action = mAddList[i];
            if (action.startTime >= mTimeline)
            {
                i++;
                continue;
            }
            mAddList.RemoveAt(i);
            action.Start();
        }
    }
}
