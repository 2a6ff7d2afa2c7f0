/// <summary>Tells which link of the rich text beside it was clicked.</summary>
public class TMPUTextLinkSelector : Script, IPointerClickHandler
{
    /// <summary>Gets the link's id.</summary>
    public Action<string>? linkCallback;

    RichLabel? text;

    public void OnPointerClick(PointerEvent eventData)
    {
        if (text == null || eventData.Button != PointerButton.Left) return;
        var link = text.FindLink(eventData.Position, text.Canvas.OrNull()?.EventCamera);
        if (link >= 0) linkCallback?.Invoke(text.LinkId(link));
    }

    protected override void OnCreate() => text = Object.Get<RichLabel>();
}
