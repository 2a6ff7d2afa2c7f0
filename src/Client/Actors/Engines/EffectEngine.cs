namespace Engine;

/// <summary>Starts the effects of one actor when they are due, and ends them.</summary>
public class EffectEngine
{
    // A life that the table gives as -1.
    const float Endless = 99999;

    readonly List<BaseEffect> mAddList = [], mProcessList = [];
    BaseActor? mCaster;
    bool mWork;
    float mTimeline, effectScale = 1;

    public void Init() { }

    public void Clear() { }

    public void SetCaster(BaseActor caster) => (mCaster, mTimeline, mWork) = (caster, 0, true);

    /// <summary>For effects that are added later.</summary>
    public void SetEffectScale(float scale) => effectScale = scale;

    public void AddEff(BaseEffect eff)
    {
        if (eff.Info == null) return;
        SetTimes(eff, eff.Info);
        eff.CreateEffect();
        eff.SetEffectScale(effectScale);
        mAddList.Add(eff);
    }

    public void PlayEffectIm(BaseEffect? eff)
    {
        if (eff?.Info == null || !mWork) return;
        SetTimes(eff, eff.Info);
        eff.CreateEffect();
        eff.Start();
        mProcessList.Add(eff);
    }

    public void Process(float delta)
    {
        if (!mWork) return;
        mTimeline += delta;
        for (var i = 0; i < mAddList.Count;)
        {
            var eff = mAddList[i];
            if (eff.StartTime >= mTimeline)
            {
                i++;
                continue;
            }
            mAddList.RemoveAt(i);
            mProcessList.Add(eff);
            eff.Start();
        }
        for (var i = 0; i < mProcessList.Count;)
        {
            var eff = mProcessList[i];
            if (eff.Prefab != null && eff.DestroyTime >= mTimeline)
            {
                i++;
                continue;
            }
            mProcessList.RemoveAt(i);
            eff.Clear();
        }
    }

    /// <summary>Stops one effect of that name.</summary>
    public void Remove(string name)
    {
        if (!RemoveFirst(mAddList, name)) RemoveFirst(mProcessList, name);
    }

    public void Remove(int id)
    {
        if (!RemoveFirst(mAddList, id)) RemoveFirst(mProcessList, id);
    }

    public void Stop(BreakType type)
    {
        StopBreakable(mAddList, type);
        StopBreakable(mProcessList, type);
    }

    /// <summary>The caster died or is stunned.</summary>
    public void End(BreakType type)
    {
        EndAll(mAddList, type);
        EndAll(mProcessList, type);
    }

    /// <summary>The caster goes for good: what still waits or would never end goes with it, the rest lives out its time.</summary>
    internal void OnCasterGone()
    {
        foreach (var eff in mAddList) eff.Clear();
        foreach (var eff in mProcessList)
            if (eff.Info!.Life >= Endless) eff.Clear();
        mAddList.Clear();
        mProcessList.Clear();
        // What is asked for from now on waits for the next caster, whose time begins at 0.
        (mTimeline, mWork) = (0, false);
    }

    /// <summary>Shows every running effect once more, with a fresh object.</summary>
    public void LogEff()
    {
        foreach (var eff in mProcessList)
        {
            eff.CreateEffect();
            eff.Start();
        }
    }

    void SetTimes(BaseEffect eff, EffectInfo info)
    {
        eff.StartTime = mTimeline + eff.Delay + eff.DynamicDelay;
        eff.DestroyTime = eff.StartTime + info.Life;
    }

    static bool RemoveFirst(List<BaseEffect> list, string name)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].Info!.Name == name) return StopAt(list, i);
        return false;
    }

    static bool RemoveFirst(List<BaseEffect> list, int id)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].Info!.ID == id) return StopAt(list, i);
        return false;
    }

    static bool StopAt(List<BaseEffect> list, int i)
    {
        var eff = list[i];
        list.RemoveAt(i);
        eff.Stop();
        return true;
    }

    static void StopBreakable(List<BaseEffect> list, BreakType type)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (list[i].CanBreak(type) && list[i].Stop()) list.RemoveAt(i);
    }

    static void EndAll(List<BaseEffect> list, BreakType type)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (list[i].End(type)) StopAt(list, i);
    }
}
