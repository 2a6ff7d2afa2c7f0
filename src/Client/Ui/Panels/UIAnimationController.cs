/*
 * Starts tweens on objects and texts without waiting for them, so what must follow a move hangs on
 * its completion. Panel moves go through PanelScale, which remembers the running one for each
 * panel. Tips instead kill the tweens on their transform before starting another, and a closing
 * tip sends CLOSE_UI only once it has shrunk.
 */
using System.Globalization;
using CustomEventSystem;

/// <summary>The short moves of panels, tips and texts. Panels and tips move on while the game's time stands still.</summary>
public static class UIAnimationController
{
    /// <param name="maskName">The child that darkens the screen and keeps its size.</param>
    public static void OpenUI(UIAnimationMode mode, SceneObject panel, string maskName)
    {
        if (mode == UIAnimationMode.PanelScale) PanelScale.OpenPanelScale(panel, maskName);
    }

    /// <summary>Ends with the panel inactive.</summary>
    public static void CloseUI(UIAnimationMode mode, SceneObject panel, string maskName)
    {
        if (mode == UIAnimationMode.PanelScale) PanelScale.ClosePanelScale(panel, maskName);
    }

    public static void OpenTipsScale(SceneObject go)
    {
        Tween.KillAll(go.Transform);
        // Set before the object is activated, so that the tip doesn't show at its old size first.
        go.Transform.LocalScale = new Vector3(0.01f);
        go.SetActive(true);
        go.Transform.ScaleTo(1, 0.3f).Unscaled();
    }

    public static void CloseTipsScale(SceneObject go) => CloseTip(go, UIPanelName.PANEL_ITEMTIPS);
    public static void CloseSkillTipScale(SceneObject go) => CloseTip(go, UIPanelName.PANEL_SKILLTIP);

    /// <summary>
    /// Runs on game time and ends at scale 1, whatever the scale was before.
    /// </summary>
    public static void ObjectScale(SceneObject go) =>
        new Sequence(go).Append(go.Transform.ScaleTo(1.35f, 0.2f)).Append(go.Transform.ScaleTo(1, 0.1f));

    /// <summary>Shows whole numbers on the way.</summary>
    public static void RollText(Label text, float startValue, float endValue) =>
        TransformTweens.Number(text, startValue, endValue, 0.5f, value => text.Text = ((long)MathF.Floor(value)).ToString(CultureInfo.InvariantCulture));

    public static void RollTMPU(RichLabel text, float duration, string endValue) => text.RollTo(endValue, duration);

    public static void SetTextOutlineColor(RichLabel text, Color color, float width) => (text.OutlineColor, text.OutlineWidth) = (color, width);

    public static void StartObjectShake(SceneObject go, Vector3 strength) =>
        new Sequence(go).Append(Shake(go, strength)).Append(Shake(go, -strength));

    /// <summary>Flies along a bow, whose middle x and y bend.</summary>
    public static Tween ParabolaMove(Transform tran, Vector3 targetVec, float time, float x, float y)
    {
        var start = tran.LocalPosition;
        var middle = start + new Vector3(targetVec.X * x, targetVec.Y * (y + 1), 0);
        // Keeps the bow upward when the target lies below. From a start at zero with y 0.5, a
        // target Y of -4 gives -6, turned here into 2; a target Y of 4 gives 6.
        if (targetVec.Y < 0) middle.Y = targetVec.Y - middle.Y;
        return tran.MoveAlong([start, middle, targetVec], time);
    }

    static Tween Shake(SceneObject go, Vector3 strength) => go.Transform.ShakeRotation(0.5f, strength, 25, 200, false);

    static void CloseTip(SceneObject go, string panel)
    {
        Tween.KillAll(go.Transform);
        go.Transform.ScaleTo(0.3f, 0.2f).Unscaled().OnComplete(() =>
        {
            // Back to full size before the event, whose listeners may hide or destroy the object.
            go.Transform.LocalScale = Vector3.One;
            EventManager.Dispatch(EventConst.CLOSE_UI, panel);
        });
    }
}
