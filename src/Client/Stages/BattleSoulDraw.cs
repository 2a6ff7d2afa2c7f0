using System.Collections;
using CustomEventSystem;

/// <summary>Plays the animation of a drawn battle soul and tells by event when it counts as a success.</summary>
public class BattleSoulDraw : Script
{
    const float Speed = 2, SuccessAt = 0.3f;

    /// <summary>Share of the clip that is left out: the player may have drawn the stroke by hand.</summary>
    public float begin;

    ClipPlayer? anim;
    ClipState? animState;
    bool isSuccess;

    protected override void OnEnable() => Run(DoEnable());

    protected override void OnUpdate()
    {
        if (isSuccess || anim == null || animState == null || animState.NormalizedTime < SuccessAt) return;
        isSuccess = true;
        EventManager.Dispatch(EventConst.BATTLESOUL_DRAW_SUCCESS);
    }

    protected override void OnDisable()
    {
        isSuccess = false;
        if (anim != null && animState != null) (animState.Speed, animState.NormalizedTime) = (0, 0);
        StopAll();
    }

    // The clip may come later than this component.
    IEnumerator DoEnable()
    {
        isSuccess = false;
        while ((anim = Object.GetInChildren<ClipPlayer>()) == null) yield return EndOfFrame.Wait;
        animState = anim.Clip.OrNull() is { } clip ? anim[clip.Name] : null;
        if (animState != null) (animState.Speed, animState.NormalizedTime) = (Speed, begin);
    }
}
