/*
 * Shows a page when OPEN_UI names its panel and hides it when CLOSE_UI does. It listens from
 * creation to destruction, so the page can be opened while it is hidden. Subclasses change what
 * happens through Show and Hide.
 */
using CustomEventSystem;

/// <summary>Opens and closes its page at the same events as the panel of that name.</summary>
[Unbuilt]
public class PanelStandIn : Script
{
    public string Panel = "";
    public SceneObject Page = null!;

    protected override void OnCreate()
    {
        EventManager.AddListener(EventConst.OPEN_UI, Open);
        EventManager.AddListener(EventConst.CLOSE_UI, Close);
        Page.SetActive(false);
    }

    protected override void OnDestroy()
    {
        EventManager.RemoveListener(EventConst.OPEN_UI, Open);
        EventManager.RemoveListener(EventConst.CLOSE_UI, Close);
    }

    protected virtual void Show(object? param) => Page.SetActive(true);
    protected virtual void Hide() => Page.SetActive(false);

    void Open(object? param)
    {
        // The event carries either a bare name or a UIParams; only the second can bring a
        // parameter for Show.
        if (param is string name && name == Panel) Show(null);
        else if (param is UIParams request && request.name == Panel) Show(request.param);
    }

    void Close(object? param)
    {
        if (param is string name && name == Panel) Hide();
    }
}
