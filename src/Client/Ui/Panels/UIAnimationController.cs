using CustomEventSystem;

/// <summary>The short moves of panels, tips and texts.</summary>
public static class UIAnimationController
{
    /// <param name="maskName">The child that darkens the screen and keeps its size.</param>
    [Unbuilt] public static void OpenUI(UIAnimationMode mode, SceneObject panel, string maskName) { }

    /// <summary>Ends with the panel inactive.</summary>
    [Unbuilt]
    public static void CloseUI(UIAnimationMode mode, SceneObject panel, string maskName)
    {
        if (mode == UIAnimationMode.PanelScale) panel.SetActive(false);
    }

    [Unbuilt] public static void OpenTipsScale(SceneObject go) => go.SetActive(true);
    [Unbuilt] public static void CloseTipsScale(SceneObject go) => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_ITEMTIPS);
    [Unbuilt] public static void CloseSkillTipScale(SceneObject go) => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_SKILLTIP);
    [Unbuilt] public static void ObjectScale(SceneObject go) { }

    [Unbuilt] public static void RollText(Label text, float startValue, float endValue) { }
    [Unbuilt] public static void RollTMPU(RichLabel text, float duration, string endValue) => text.Text = endValue;
    [Unbuilt] public static void SetTextOutlineColor(RichLabel text, Color color, float width) { }

    [Unbuilt] public static void StartObjectShake(SceneObject go, Vector3 strength) { }

    /// <summary>Flies along a bow, whose middle x and y bend.</summary>
    [Unbuilt] public static Tween ParabolaMove(Transform tran, Vector3 targetVec, float time, float x, float y) => tran.MoveTo(targetVec, time);
}
