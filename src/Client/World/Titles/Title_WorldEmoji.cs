/// <summary>A speech bubble; it may outlive the actor by the rest of its show.</summary>
public class Title_WorldEmoji : BaseTitle
{
    CanvasGroup group = null!;
    PlayEmoticon? m_playEmoticon;
    Sequence? seq;
    Tween? fade;
    bool canDestroy;

    public void AddEmoji(int id, bool isVanish) => Show("WorldEmoticon", id, isVanish);

    /// <param name="id">Row of "DynamicEmoticon".</param>
    public void AddStoryPlotEmoji(int id) => Show("DynamicEmoticon", id, true);

    public void HideEmoji() => (group.Alpha, Transform.LocalScale) = (0, Vector3.Zero);

    /// <summary>The actor is gone: a bubble that is being shown ends first.</summary>
    public void Clean()
    {
        if (seq is not { IsPlaying: true })
        {
            Objects.Destroy(Object);
            return;
        }
        canDestroy = true;
        Transform.SetParent(UGUIRoot.Inst.RootContainer, true);
    }

    protected override void OnAwake()
    {
        group = Object.Get<CanvasGroup>()!;
        group.Alpha = 0;
        m_playEmoticon = OBJ.CreateUIObject("UI/Widget/Chat/DynamicEmoticon", Transform.Find("DynamicEmoji"), true).OrNull()?.Get<PlayEmoticon>();
    }

    void Show(string table, int id, bool isVanish)
    {
        if (DataListManager.Inst.GetData(table, id) is not { } mData)
        {
            EngineLog.Error($"{table} has no row {id}");
            return;
        }
        if (m_playEmoticon == null) return;
        var length = m_playEmoticon.Play(table == "WorldEmoticon" ? mData.GetString("emojiName") : mData.Name, !isVanish);
        // There is no such emoticon: no empty bubble, and what shows goes on.
        if (length == 0) return;
        seq?.Kill();
        fade?.Kill();
        seq = null;
        if (isVanish) Vanish(length);
        else (group.Alpha, Transform.LocalScale) = (1, Vector3.One);
    }

    /// <param name="length">Seconds between coming and going.</param>
    void Vanish(float length)
    {
        HideEmoji();
        seq = new Sequence(this)
            .Append(Transform.ScaleTo(1, .3f).Eased(Ease.OutBack).OnStart(() => fade = group.FadeTo(1, .4f)))
            .Wait(length)
            .Append(Transform.ScaleTo(1.1f, .1f).OnStart(() => fade = group.FadeTo(0, .2f)))
            .Append(Transform.ScaleTo(0, .3f));
        seq.OnComplete(() =>
        {
            if (canDestroy) Objects.Destroy(Object);
        });
    }
}
