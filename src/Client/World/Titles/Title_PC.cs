using CustomEventSystem;

/// <summary>The name of a player's character.</summary>
public class Title_PC : Script
{
    Label mText = null!;
    Actor? mActor;

    // Names of the town's own people stand back behind those of players.
    const float FolkAlpha = .55f;

    public void Init(Actor actor)
    {
        mActor = actor;
        Write();
        if (actor.Info.uid < 0) mText.Color = mText.Color with { A = FolkAlpha };
    }

    // After a change of language the titles are shown anew.
    protected override void OnEnable() => Write();

    protected override void OnCreate()
    {
        mText = Transform.Find("TitleText")!.Object.Get<Label>()!;
        // Also while it is hidden, or it would never come back.
        EventManager.AddListener(EventConst.UI_HIDE_HERONAME, Show);
    }

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.UI_HIDE_HERONAME, Show);

    void Write()
    {
        if (mActor != null) mText.Text = Words.NameOf(mActor.Info.uid, mActor.Info.name);
    }

    void Show(object? isShown)
    {
        if (isShown is bool on) Object.SetActive(on);
    }
}
