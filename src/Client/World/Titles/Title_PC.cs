using CustomEventSystem;

/// <summary>The name of a player's character.</summary>
public class Title_PC : Script
{
    Label mText = null!;

    public void Init(Actor actor) => mText.Text = actor.Info.name;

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
