using CustomEventSystem;

/// <summary>The badge that a character has earned.</summary>
public class Title_NickName : Script
{
    // By row of "Title_Client", for the whole life.
    readonly Dictionary<int, SceneObject> effObjDic = [];
    Actor? mActor;
    SceneObject? nowEff;
    Transform effNode = null!;

    public void Init(Actor actor)
    {
        mActor = actor;
        ChangeTitle(actor.Info.titleId);
    }

    /// <summary>0 hides it.</summary>
    public void ChangeTitle(int id)
    {
        Object.SetActive(id != 0);
        if (id != 0) ShowTitle(id);
    }

    public void ShowTitle(int id)
    {
        if (DataListManager.Inst.GetData("Title_Client", id) is not { } mData)
        {
            EngineLog.Error($"Title_Client has no row {id}");
            return;
        }
        Transform.LocalPosition = new(0, mData.GetFloat("positonY"), 0);
        Transform.LocalScale = new(mData.GetFloat("size"));
        if (mData.GetString("effect") is not { Length: > 0 } effect) return;
        // An effect may have a life of its own.
        if (!effObjDic.TryGetValue(id, out var shown) || shown == null)
        {
            if (UI.AddEffect(effNode, effect) is not { } made) return;
            effObjDic[id] = shown = made;
        }
        if (nowEff != null) nowEff.SetActive(false);
        shown.SetActive(true);
        nowEff = shown;
    }

    protected override void OnCreate()
    {
        effNode = Transform.Find("EffNode")!;
        // Also while it is hidden, or it would never come back.
        EventManager.AddListener(EventConst.UI_HIDE_NICKNAME, Show);
    }

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.UI_HIDE_NICKNAME, Show);

    void Show(object? isShown)
    {
        if (isShown is bool on && mActor != null && mActor.Info.titleId != 0) Object.SetActive(on);
    }
}
