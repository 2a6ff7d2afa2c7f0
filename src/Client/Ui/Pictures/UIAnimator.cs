/// <summary>Plays the animations of the table "UIAnimator": once, or an intro and then a loop.</summary>
public class UIAnimator : Script
{
    public AnimController? mAnimator;
    public Action? OnPlayStart;
    public Action? OnPlayEnd;

    [Unbuilt]
    public void PlayerAni(string aniName, Action? onPlayStart, Action? onPlayEnd)
    {
        onPlayStart?.Invoke();
        onPlayEnd?.Invoke();
    }

    [Unbuilt] public void StopAni() { }
    [Unbuilt] public void PlayCurAni() { }
}
