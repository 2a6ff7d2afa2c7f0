/*
 * Passes a panel's opening, closing, parking and return to one static hook. The hook runs before
 * the animation starts, so it can act in the middle of a change, and if it throws, the animation
 * is skipped.
 */
namespace Client.Tests.Ui;

/// <summary>A panel without a script that tells the test of its hooks.</summary>
public class Probe : Panel_Lua
{
    public static Action<Probe, string>? Hook { get; set; }

    protected override void OnOpen(object? param)
    {
        Hook?.Invoke(this, "open");
        UIAnimationController.OpenUI(animationMode, Object, maskName);
    }

    protected override void OnClose()
    {
        Hook?.Invoke(this, "close");
        UIAnimationController.CloseUI(animationMode, Object, maskName);
    }

    public override void OnLoadingAutoHide() => Hook?.Invoke(this, "park");
    public override void OnLoadingAutoShow() => Hook?.Invoke(this, "return");
}
