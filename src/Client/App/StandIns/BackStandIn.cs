/*
 * Shows a way back to the login while the player is in a map and neither the town nor the loading
 * panel covers it.
 */
using CustomEventSystem;

/// <summary>Leads back to the login.</summary>
[Unbuilt]
public class BackStandIn : Script
{
    public SceneObject Way = null!;

    public void Return() => EventManager.Dispatch(EventConst.RESTART_LOGIN);

    protected override void OnUpdate()
    {
        var isNeeded = FrameworkManager.Inst.IsInMap && !UIManager.Inst.IsShowPanel("Panel_Town") && !UIManager.Inst.IsShowPanel(UIPanelName.PANEL_LOADING);
        if (Way.ActiveSelf != isNeeded) Way.SetActive(isNeeded);
    }
}
