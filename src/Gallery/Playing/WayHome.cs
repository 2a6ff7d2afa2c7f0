using Platform.Core;
using Platform.Devices;

namespace Gallery.Playing;

/// <summary>Finds back to the town from anywhere: by Escape, and by what can be clicked where that leads nowhere.</summary>
public sealed class WayHome(OwnGame game, Newcomer player)
{
    const float Pause = .5f;
    /// <summary>Times that Escape may change nothing.</summary>
    const int Patience = 2;

    float next;
    string last = "";
    int tries;

    public static bool IsThere => Sight.Top == "Panel_Town" && FrameworkManager.Inst.IsZoneFramework() && !PLAYER.mapTransforming;

    public Wait Go(float seconds = 60) => new("the way back to town from " + Sight.Top, () =>
    {
        if (IsThere) return true;
        Look();
        return false;
    }, seconds);

    /// <summary>Call it in each frame.</summary>
    public void Look()
    {
        if (game.Hand.IsBusy || Time.RealNow < next && next - Time.RealNow <= Pause) return;
        next = Time.RealNow + Pause;
        var top = Sight.Top;
        tries = top == last ? tries + 1 : 0;
        last = top;
        if (top is "" or UIPanelName.PANEL_LOADING or UIPanelName.PANEL_WAIT) return;
        var isAway = !FrameworkManager.Inst.IsZoneFramework();
        if (top is "Panel_Battle" or "Panel_Replay" && Sight.Place(PanelKeys.Topmost()!, "Leave") is { } door) game.Hand.Click(door);
        // Away from town a question is about the way back; in town, about leaving the game.
        else if (isAway || tries > Patience) player.Look();
        else game.Hand.Tap(Key.Escape);
    }
}
