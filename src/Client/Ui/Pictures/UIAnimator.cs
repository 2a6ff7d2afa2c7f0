/*
 * Turns a key of the table into a running animation. PlayerAni stops what ran before, reads the
 * row, loads its controller into mAnimator, and lets the row's type choose between PlayOnce and
 * PlayLoop. Both start the animator at once and leave the later step, the end callback or the
 * change to the loop, to a routine kept in waiting. StopAni stops that routine together with the
 * animator.
 */
using System.Collections;

/// <summary>Plays the animations of the table "UIAnimator": once, or an intro and then a loop.</summary>
public class UIAnimator : Script
{
    const string Folder = "Effect/Eff_UI_Animatior/";

    public AnimController? mAnimator;
    public Action? OnPlayStart;
    public Action? OnPlayEnd;

    ControllerAsset? mOverrideController;
    Data? curData;
    string curAniName = "";
    /// <summary>Waits for the end, or for the loop.</summary>
    Routine? waiting;

    public void PlayerAni(string aniName, Action? onPlayStart, Action? onPlayEnd)
    {
        // Must come before the callbacks are replaced: EndAfter reads OnPlayEnd only when its wait
        // is over, so an old wait would call the new listener too early. It also means that a
        // missing row or controller leaves the animator disabled.
        StopAni();
        curAniName = aniName;
        curData = DataListManager.Inst.GetData("UIAnimator", aniName);
        if (curData == null)
        {
            EngineLog.Error($"Data {aniName} not find. ");
            return;
        }
        var path = Folder + curData.GetString("controller_path");
        mOverrideController = ResManager.Inst.ResLoad<ControllerAsset>(path);
        if (mOverrideController == null)
        {
            EngineLog.Error($"path: {path} not find Controller. ");
            return;
        }
        mAnimator!.Controller = mOverrideController;
        (OnPlayStart, OnPlayEnd) = (onPlayStart, onPlayEnd);
        // Another type starts nothing: the animator stays disabled and neither callback is called.
        switch (curData.GetInt("type"))
        {
            case 0: PlayOnce(curData.GetString("name")); break;
            case 1: PlayLoop(curData.GetString("start_ani"), curData.GetString("loop_ani")); break;
        }
    }

    public void StopAni()
    {
        if (mAnimator != null) mAnimator.Enabled = false;
        Stop(waiting);
    }

    public void PlayCurAni()
    {
        mAnimator!.Enabled = true;
        mAnimator.CrossFade(curAniName, 0);
    }

    // Nothing plays of itself.
    protected override void OnEnable()
    {
        if (mAnimator != null) mAnimator.Enabled = false;
    }

    void PlayOnce(string name)
    {
        mAnimator!.Enabled = true;
        mAnimator.Play(name);
        OnPlayStart?.Invoke();
        // The wait serves the callback alone, so without a listener none is started. StopAni
        // before the end means that OnPlayEnd is not called.
        if (OnPlayEnd != null) waiting = Run(EndAfter(LengthOf(name)));
    }

    void PlayLoop(string intro, string loop)
    {
        mAnimator!.Enabled = true;
        mAnimator.CrossFade(intro, 0);
        OnPlayStart?.Invoke();
        // Only the change to the loop is awaited; OnPlayEnd is not called for this type.
        waiting = Run(LoopAfter(new LoopAniData(loop, LengthOf(intro))));
    }

    IEnumerator EndAfter(float seconds)
    {
        yield return new Seconds(seconds);
        OnPlayEnd?.Invoke();
    }

    IEnumerator LoopAfter(LoopAniData next)
    {
        yield return new Seconds(next.second);
        mAnimator!.CrossFade(next.loopClipName, 0);
    }

    // Without such a clip the wait ends in the next frame.
    float LengthOf(string name)
    {
        // Compares clip names, while Play and CrossFade get the same string, so state and clip
        // must share one name for the wait to fit.
        foreach (var clip in mOverrideController!.Clips)
            if (clip.Name == name) return clip.Length;
        return -1;
    }
}
