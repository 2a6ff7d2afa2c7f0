using System.Linq;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>Finds back to the town from anywhere: by Escape, and by what can be clicked where that leads nowhere.</summary>
public sealed class WayHome(OwnGame game, Newcomer player)
{
    const float Pause = .5f;
    /// <summary>Times that Escape may change nothing.</summary>
    const int Patience = 2;
    /// <summary>Looks after which a name that somebody has scribbled is written anew.</summary>
    const int NamePatience = 12;

    float next;
    string last = "";
    int tries, doubts;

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
        if (game.Hand.IsBusy || game.Now < next) return;
        next = game.Now + Pause;
        var top = Sight.Top;
        tries = top == last ? tries + 1 : 0;
        last = top;
        if (top is "" or UIPanelName.PANEL_LOADING or UIPanelName.PANEL_WAIT) return;
        var isAway = !FrameworkManager.Inst.IsZoneFramework();
        var name = isAway ? PanelKeys.Topmost()!.Object.AllInChildren<InputField>().FirstOrDefault(static field => field.IsUsable) : null;
        // Not while a slow server is still being asked: by another name one would come back as somebody else.
        if (name != null && !Progress.IsEntering && ++doubts >= NamePatience) WriteName(name);
        else if (Door(top) is { } key && Sight.Place(PanelKeys.Topmost()!, key) is { } door) game.Hand.Click(door);
        // Away from town a question is about the way back; in town, about leaving the game.
        else if (isAway || tries > Patience) player.Look();
        else game.Hand.Tap(Key.Escape);
    }

    // In a battle a question's black button fights on.
    static string? Door(string top) => top switch
    {
        "Panel_Battle" or "Panel_Replay" => "Close",
        "Panel_Ask" when FrameworkManager.Inst.IsBattleFramework() => "Cancel",
        _ => null,
    };

    void WriteName(InputField field)
    {
        doubts = 0;
        game.Hand.Click(field);
        game.Hand.Tap(Key.End);
        foreach (var _ in field.Text) game.Hand.Tap(Key.Backspace);
        game.Hand.Type($"Ink{(int)game.Now}");
    }
}
