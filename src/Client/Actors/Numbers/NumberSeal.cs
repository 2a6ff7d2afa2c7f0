namespace Engine;

/// <summary>A seal before a number: it fades and moves with it.</summary>
[RunOrder(PictureOrder.Numbers)]
public sealed class NumberSeal : Script
{
    const float Gap = 34;

    CanvasGroup group = null!;
    Label number = null!;

    protected override void OnCreate() => (group, number) = (Object.Get<CanvasGroup>()!, Object.GetInParents<Label>()!);

    protected override void OnLateUpdate()
    {
        group.Alpha = number.Color.A;
        ((RectTransform)Transform).AnchoredPosition = new(-number.PreferredWidth / 2 - Gap, 0);
    }
}
