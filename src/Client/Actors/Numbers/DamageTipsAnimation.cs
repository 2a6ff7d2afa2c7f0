/// <summary>Moves, scales and fades the parts of a number: one animation of each kind at a time, a new one replaces the old.</summary>
public class DamageTipsAnimation : Script
{
    [Unbuilt] public void PlayLocalMove(Transform? tran, Vector3 targetPos, float time, float delay = 0, Action? onComplete = null) => onComplete?.Invoke();

    /// <param name="yFactor">How much higher than its end the arc rises, as a share of the end's height.</param>
    [Unbuilt] public void PlayParabolaMove(Transform? tran, Vector3 targetVec, float time, float yFactor) { }

    [Unbuilt] public void PlayScaleAnimation(Transform tran, Vector3 scale, float time, float delay = 0, Action? onComplete = null) => onComplete?.Invoke();

    [Unbuilt] public void PlayFadeAnimation(Graphic obj, float alpha, float time, float delay = 0, Action? onComplete = null) => onComplete?.Invoke();

    [Unbuilt] public void PlayFadeAnimation(CanvasGroup cg, float alpha, float time, float delay = 0, Action? onComplete = null) => onComplete?.Invoke();
}
