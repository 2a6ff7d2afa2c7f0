using Platform.Core;

namespace Platform.Interface;

public sealed class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Signal OnClick { get; } = new();

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsUsable) OnClick.Raise();
    }

    public void OnSubmit(PointerEvent e)
    {
        if (IsUsable) OnClick.Raise();
    }
}
