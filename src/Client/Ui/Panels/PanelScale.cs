using System.Runtime.CompilerServices;

/// <summary>Lets panels pop in and shrink away. The two never fight: each first puts back what the other had begun.</summary>
static class PanelScale
{
    // The mask darkens the screen behind the panel and must not shrink with it.
    const float MaskGrowth = 100;

    sealed class Move(SceneObject panel, string maskName, Vector3 scaleAtRest)
    {
        public Tween? Tween;

        public void End()
        {
            Tween?.Kill();
            moves.Remove(panel);
            panel.Transform.LocalScale = scaleAtRest;
            SetMask(panel, maskName, 1 / MaskGrowth);
        }
    }

    static readonly ConditionalWeakTable<SceneObject, Move> moves = [];

    public static void OpenPanelScale(SceneObject panel, string maskName)
    {
        var move = Begin(panel, maskName, Vector3.One);
        var t = panel.Transform;
        t.LocalScale *= 0.95f;
        move.Tween = new Sequence(panel).Append(t.ScaleTo(1.05f, 0.1f)).Append(t.ScaleTo(1, 0.1f)).Unscaled().OnComplete(move.End);
    }

    /// <summary>Ends with the panel inactive, unless it is open again.</summary>
    public static void ClosePanelScale(SceneObject panel, string maskName)
    {
        var move = Begin(panel, maskName, null);
        move.Tween = panel.Transform.ScaleTo(0.85f, 0.15f).Eased(Ease.InQuad).Unscaled().OnComplete(() =>
        {
            move.End();
            var own = panel.Get<IPanel>();
            if (own == null || !own.IsVisible()) panel.SetActive(false);
        });
    }

    static Move Begin(SceneObject panel, string maskName, Vector3? scaleAtRest)
    {
        if (moves.TryGetValue(panel, out var other)) other.End();
        Move move = new(panel, maskName, scaleAtRest ?? panel.Transform.LocalScale);
        moves.Add(panel, move);
        SetMask(panel, maskName, MaskGrowth);
        return move;
    }

    static void SetMask(SceneObject panel, string maskName, float scaleNum)
    {
        if (string.IsNullOrEmpty(maskName)) return;
        var mask = panel.Transform.Find(maskName);
        if (mask != null) mask.LocalScale *= scaleNum;
    }
}
