/*
 * Raises its signal on a left click while the control is usable.
 */
namespace Platform.Interface;

public sealed class Button : Selectable, IPointerClickHandler
{
    public Signal OnClick { get; } = new();

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsUsable) OnClick.Raise();
    }
}
