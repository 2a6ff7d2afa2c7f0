/*
 * Shows the progress of a scene change as a bar, driven by the phases that FrameworkManager tells.
 * After the last phase it waits a moment and reports that it is finished, which starts the arrival
 * in the map.
 */
using CustomEventSystem;

/// <summary>Covers a change of place, and says when it may be seen.</summary>
[Unbuilt]
public class LoadingStandIn : Panel_Lua
{
    public Image Bar = null!;
    public Label Place = null!;

    protected override void OnAwake()
    {
        base.OnAwake();
        EventManager.AddListener(EventConst.UPDATE_LOADING_PHASE, Advance);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.RemoveListener(EventConst.UPDATE_LOADING_PHASE, Advance);
    }

    protected override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Place.Text = param is int zone ? DataListManager.Inst.GetData("Zone", zone)?.GetString("mapName") ?? "" : "";
        Bar.FillAmount = 0;
    }

    void Advance(object? param)
    {
        if (!IsVisible() || param is not LoadingPhase phase) return;
        // A Finish still waiting from an earlier change must not end this one.
        CancelCalls();
        // The bar follows the order in which the phases come, not their numbers: SceneLoaded is 2
        // but comes before AssetUnloaded, which is 1.
        Bar.FillAmount = phase switch { LoadingPhase.None => .1f, LoadingPhase.SceneLoaded => .4f, LoadingPhase.AssetUnloaded => .7f, _ => 1 };
        if (phase == LoadingPhase.ResPreloaded) CallLater(Finish, .1f);
    }

    void Finish()
    {
        EventManager.Dispatch(EventConst.PANEL_LOADING_FINISHED);
        EventManager.Dispatch(EventConst.PANEL_LOADING_CLOSE);
    }
}
