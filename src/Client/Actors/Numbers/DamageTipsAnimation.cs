/*
 * Runs up to four animations at once on the parts of a number: a straight move, an arc, a scaling
 * and a fade. Each Play method notes its target, the value found at that moment and the end, and
 * starts the Clock of its kind. OnUpdate asks each running Clock for its progress t, writes the
 * value for it and then lets the Clock end, which may call back and start the next animation.
 * OnDisable stops them all without calling back.
 */
using SimpleEasing;

/// <summary>Moves, scales and fades the parts of a number: one animation of each kind at a time, a new one replaces the old.</summary>
public class DamageTipsAnimation : Script
{
    /// <summary>Where one animation stands. Times are in seconds of game time.</summary>
    struct Clock
    {
        float start, length, delay;
        Action? onComplete;

        public bool IsOn { get; private set; }

        /// <summary>
        /// A running animation of the kind is overwritten, and its onComplete is dropped without
        /// being called.
        /// </summary>
        public void Begin(float length, float delay = 0, Action? onComplete = null) =>
            (start, this.length, this.delay, this.onComplete, IsOn) = (Time.Now, length, delay, onComplete, true);

        /// <returns>False while it waits.</returns>
        public bool Step(out float t)
        {
            t = 0;
            if (delay > 0)
            {
                // The length counts from the frame that notices the end of the wait: a wait of 0.3
                // noticed at 0.32 starts at 0.32. This frame still returns false, so the first
                // step comes later.
                if (Time.Now - start >= delay) (delay, start) = (0, Time.Now);
                return false;
            }
            // After a slow frame t can pass 1. A length of 0 gives 1, so the animation ends in its
            // first step.
            t = length > 0 ? (Time.Now - start) / length : 1;
            return true;
        }

        /// <summary>What follows may begin the same kind anew.</summary>
        public void EndIfOver(float t)
        {
            if (t < 1) return;
            // Switched off and emptied before the call, since the callback may begin this same
            // clock; doing it afterwards would wipe out the new animation.
            IsOn = false;
            var done = onComplete;
            onComplete = null;
            done?.Invoke();
        }
    }

    readonly Vector3[] parabolaMovePath = new Vector3[3];
    /// <summary>
    /// Step and EndIfOver change these structs in place, so they must be called on the fields
    /// themselves: on a copy the changes would be lost.
    /// </summary>
    Clock move, parabola, scaling, fade;
    Transform? localMoveTran, parabolaMoveTran, scaleTran;
    Vector3 localMoveFrom, localMoveTo, scaleFrom, scaleTo;
    Graphic? fadeObj;
    CanvasGroup? fadeCanvasGroupObj;
    float alphaFrom, alphaTo;

    public void PlayLocalMove(Transform? tran, Vector3 targetPos, float time, float delay = 0, Action? onComplete = null)
    {
        if (tran == null) return;
        (localMoveTran, localMoveFrom, localMoveTo) = (tran, tran.LocalPosition, targetPos);
        move.Begin(time, delay, onComplete);
    }

    /// <param name="yFactor">How much higher than its end the arc rises, as a share of the end's height.</param>
    public void PlayParabolaMove(Transform? tran, Vector3 targetVec, float time, float yFactor)
    {
        if (tran == null) return;
        parabolaMoveTran = tran;
        // targetVec counts from here, whereas PlayLocalMove takes a final place.
        var from = tran.LocalPosition;
        (parabolaMovePath[0], parabolaMovePath[1], parabolaMovePath[2]) = (from, from + new Vector3(0, targetVec.Y * (yFactor + 1), 0), from + targetVec);
        parabola.Begin(time);
    }

    public void PlayScaleAnimation(Transform tran, Vector3 scale, float time, float delay = 0, Action? onComplete = null)
    {
        (scaleTran, scaleFrom, scaleTo) = (tran, tran.LocalScale, scale);
        scaling.Begin(time, delay, onComplete);
    }

    /// <summary>
    /// Both overloads share one clock, and each clears the other's target, so a new fade replaces
    /// the old one whichever it was.
    /// </summary>
    public void PlayFadeAnimation(Graphic obj, float alpha, float time, float delay = 0, Action? onComplete = null)
    {
        (fadeObj, fadeCanvasGroupObj, alphaFrom, alphaTo) = (obj, null, obj.Color.A, alpha);
        fade.Begin(time, delay, onComplete);
    }

    public void PlayFadeAnimation(CanvasGroup cg, float alpha, float time, float delay = 0, Action? onComplete = null)
    {
        (fadeObj, fadeCanvasGroupObj, alphaFrom, alphaTo) = (null, cg, cg.Alpha, alpha);
        fade.Begin(time, delay, onComplete);
    }

    protected override void OnUpdate()
    {
        float t;
        if (move.IsOn && localMoveTran != null && move.Step(out t))
        {
            localMoveTran.LocalPosition = Between(localMoveFrom, localMoveTo, localMoveTran.LocalPosition, t);
            move.EndIfOver(t);
        }
        if (parabola.IsOn && parabolaMoveTran != null && parabola.Step(out t))
        {
            parabolaMoveTran.LocalPosition = OnArc(parabolaMoveTran.LocalPosition.Z, t);
            parabola.EndIfOver(t);
        }
        if (scaling.IsOn && scaleTran != null && scaling.Step(out t))
        {
            scaleTran.LocalScale = Between(scaleFrom, scaleTo, scaleTran.LocalScale, t);
            // Comes after the scale is written, because the callback may take it as its start: the
            // second step of DamageMotion.ScaleTwice goes on from there.
            scaling.EndIfOver(t);
        }
        if (fade.IsOn && (fadeObj != null || fadeCanvasGroupObj != null) && fade.Step(out t))
        {
            // Equal alphas write nothing, but the clock still runs out and calls back.
            if (alphaFrom != alphaTo) SetAlpha(Linear(alphaFrom, alphaTo, t));
            fade.EndIfOver(t);
        }
    }

    // What a slow frame left over would run on in the next number that this object shows.
    protected override void OnDisable() => move = parabola = scaling = fade = default;

    static float Linear(float from, float to, float t) => EasingFunctions.Linear(from, to, t, false);

    // An axis on which nothing changes is left to whatever else moves the object.
    static Vector3 Between(Vector3 from, Vector3 to, Vector3 now, float t) => new(
        from.X == to.X ? now.X : Linear(from.X, to.X, t),
        from.Y == to.Y ? now.Y : Linear(from.Y, to.Y, t),
        from.Z == to.Z ? now.Z : Linear(from.Z, to.Z, t));

    Vector3 OnArc(float z, float t)
    {
        var (start, top, end) = (parabolaMovePath[0], parabolaMovePath[1], parabolaMovePath[2]);
        // The first half rises to the top and the second falls from it: t 0.25 is halfway through
        // the time of the rise, t 0.75 through that of the fall.
        var y = t <= 0.5f ? EasingFunctions.QuadOut(start.Y, top.Y, 2 * t, false) : EasingFunctions.QuadIn(top.Y, end.Y, 2 * t - 1, false);
        return new(Linear(start.X, end.X, t), y, z);
    }

    void SetAlpha(float alpha)
    {
        if (fadeObj != null) fadeObj.Color = fadeObj.Color.WithAlpha(alpha);
        else if (fadeCanvasGroupObj != null) fadeCanvasGroupObj.Alpha = alpha;
    }
}
