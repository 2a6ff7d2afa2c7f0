/// <summary>Watches which parts of an effect show within three seconds.</summary>
public class CheckEffIsStart : Script
{
    /// <summary>Seconds.</summary>
    const float Step = .02f, Watched = 3;

    /// <summary>What the copy was made from.</summary>
    public SceneObject? obj;

    readonly List<SceneObject> mObjList = [];
    /// <summary>By name alone: whether one of that name was active.</summary>
    readonly Dictionary<string, bool> mDicChildName = [];
    float mActiveTime;

    public bool IsAllStart { get; private set; }

    protected override void OnStart()
    {
        IsAllStart = false;
        Collect(Transform);
    }

    protected override void OnFixedStep()
    {
        if (mActiveTime > Watched) return;
        foreach (var part in mObjList)
            if (part != null) mDicChildName[part.Name] = part.ActiveSelf || mDicChildName.GetValueOrDefault(part.Name);
        mActiveTime += Step;
        if (mActiveTime >= Watched) Report();
    }

    // Children come after their own.
    void Collect(Transform node)
    {
        foreach (var child in node)
        {
            Collect(child);
            mObjList.Add(child.Object);
        }
    }

    void Report()
    {
        IsAllStart = true;
        foreach (var (name, wasActive) in mDicChildName)
        {
            if (wasActive) continue;
            IsAllStart = false;
            EngineLog.Info($"==修正=={Name}==删除未使用过的节点名称：{name}");
            var unused = mObjList.Find(part => part != null && part.Name == name);
            if (unused == null) continue;
            mObjList.Remove(unused);
            Objects.DestroyNow(unused);
        }
    }
}
