/// <summary>Tells which link of the rich text beside it was clicked.</summary>
public class TMPUTextLinkSelector : Script, IPointerClickHandler
{
    /// <summary>Gets the link's id.</summary>
    public Action<string>? linkCallback;

    [Unbuilt] public void OnPointerClick(PointerEvent eventData) { }
}
