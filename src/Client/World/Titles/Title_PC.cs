using CustomEventSystem;

/// <summary>The name of a player's character.</summary>
public class Title_PC : Script
{
    Label mText = null!;

    // Names of the town's own people stand back behind those of players.
    const float FolkAlpha = .55f;

    public void Init(Actor actor)
    {
        mText.Text = actor.Info.name;
        if (actor.Info.uid < 0) mText.Color = mText.Color with { A = FolkAlpha };
    }

    protected override void OnCreate()
    {
        mText = Transform.Find("TitleText")!.Object.Get<Label>()!;
        // Also while it is hidden, or it would never come back.
        EventManager.AddListener(EventConst.UI_HIDE_HERONAME, Show);
    }

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.UI_HIDE_HERONAME, Show);

    void Show(object? isShown)
    {
        if (isShown is bool on) Object.SetActive(on);
    }
}
