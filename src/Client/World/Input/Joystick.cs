/*
 * Lets one holder at a time, a finger or the keys, steer, and reports the direction through
 * OnTouchMove in each frame of a drag. InputManager brings the finger in through the OnBgTouch
 * methods; OnUpdate waits out touchDownTime before TouchDown shows the stick. curFingerId names
 * the holder, and Move needs both isOnArea and isDragged. A pause silences the holder without
 * forgetting it, and Resume takes up a finger that is still down. The character's ClearSyncPath is
 * called at the start of a hold and again some time after its end.
 */
using System.Collections;

/// <summary>The stick that appears under the finger and makes the character walk. Keys hold the same stick, unseen.</summary>
public class Joystick : Script
{
    /// <summary>
    /// Both are negative, so Resume can tell a finger, which has 0 or more, from the keys and from
    /// nobody by the sign.
    /// </summary>
    const int NoFinger = -99999, KeyFinger = -1;
    /// <summary>A fade takes a fifth of a second.</summary>
    const float FadeSpeed = 5;
    /// <summary>Seconds until the finger is asked for again after a pause.</summary>
    const float ResumeTime = .1f;

    static readonly Seconds waitForSeconds = new(1.5f);

    /// <summary>Seconds from the touch until the stick takes it.</summary>
    public float touchDownTime = .1f;
    /// <summary>The area in which the base is placed; its pivot is where the base is anchored.</summary>
    public SceneObject touchBg = null!;
    public SceneObject joystickBg = null!;
    public SceneObject control = null!;
    /// <summary>How far the knob moves, in units of the canvas.</summary>
    public float controlRadius = 200;
    /// <summary>The base stays where it is.</summary>
    public bool locked;

    public Action? OnTouchDown;
    /// <summary>Gets the direction, of length 1.</summary>
    public Action<Vector2>? OnTouchMove;
    public Action? OnTouchUp;
    public Action? OnFadeOutEnd;

    CanvasGroup canvasGroup = null!;
    Canvas parentCanvas = null!;
    Vector2 selfDefaultPosition, touchPosition, touchOrigin, keyDirection;
    Vector3 ctrlDefaultLocalPos;
    JoyStickFade fade;
    /// <summary>
    /// touchDownStartTime and delaySetPauseTime hold the seconds left, not a moment, and -1 means
    /// that nothing is awaited.
    /// </summary>
    float startAlpha, fadeStartTime, touchDownStartTime = -1, delaySetPauseTime;
    int curFingerId = NoFinger;
    bool isStarted, isOnArea, isDragged, isPauseTouchMove, mVisible = true;
    Routine? clearing;

    public bool visible
    {
        get => mVisible;
        set
        {
            mVisible = value;
            // Before OnCreate the value is just kept; OnCreate sets it once more to apply it.
            if (!isStarted) return;
            foreach (var shown in (ReadOnlySpan<SceneObject>)[joystickBg, control])
                if (shown.Get<Image>() is { } image) image.Enabled = value;
        }
    }

    internal bool IsHeldByKeys => curFingerId == KeyFinger;

    public void OnBgTouchDown(TouchMsg msg)
    {
        // Ends the hold of the keys first, so that listeners hear its OnTouchUp, and isOnArea is
        // false for the test below.
        if (IsHeldByKeys) TouchUp();
        // Kept during a pause too, because Resume looks for this finger.
        curFingerId = msg.fingerId;
        if (!isPauseTouchMove && !isOnArea) TakeTouch(msg);
    }

    public void OnBgTouchDrag(TouchMsg msg)
    {
        // Drags within the wait are dropped, so the stick opens where the finger went down.
        if (msg.fingerId != curFingerId || !isOnArea) return;
        isDragged = true;
        touchPosition = new(msg.Position.X, msg.Position.Y);
    }

    /// <summary>Whether it was the finger on the stick.</summary>
    public bool OnBgTouchUp(TouchMsg msg)
    {
        if (msg.fingerId != curFingerId) return false;
        SetFadeOut();
        touchPosition = new(msg.Position.X, msg.Position.Y);
        TouchUp();
        ClearPathLater();
        ResetDelayPauseTime();
        return true;
    }

    /// <summary>As a finger would, but at once and unseen. A finger on the stick goes before.</summary>
    internal void HoldByKeys(Vector2 direction)
    {
        // Stored before the test, since the keys may turn while they already hold the stick; then
        // this is all that the call does.
        keyDirection = direction;
        if (isPauseTouchMove || curFingerId != NoFinger) return;
        BeginPath();
        (curFingerId, isOnArea, isDragged) = (KeyFinger, true, true);
        OnTouchDown?.Invoke();
    }

    internal void LetGoOfKeys()
    {
        if (!IsHeldByKeys) return;
        TouchUp();
        ClearPathLater();
    }

    /// <summary>At rest and unseen, whoever holds it; nobody is told.</summary>
    public void Reset()
    {
        isOnArea = isDragged = isPauseTouchMove = false;
        (curFingerId, touchDownStartTime, fade) = (NoFinger, -1, JoyStickFade.None);
        // The canvas group and the resting places are known from OnCreate on, and
        // SetJoyStickActive may be called earlier.
        if (!isStarted) return;
        control.Transform.LocalPosition = ctrlDefaultLocalPos;
        ReturnBase();
        canvasGroup.Alpha = 0;
    }

    /// <summary>The finger may stay down meanwhile: afterwards it begins anew where it is then.</summary>
    public void PauseJoyStick(bool isPause)
    {
        ResetDelayPauseTime();
        touchDownStartTime = -1;
        if (!isPause)
        {
            // The pause stays in force until OnUpdate has counted this down and calls Resume.
            delaySetPauseTime = ResumeTime;
            return;
        }
        control.Transform.LocalPosition = ctrlDefaultLocalPos;
        SetFadeOut();
        ClearPathLater();
        // The holder, isOnArea and isDragged are left alone. That is why keys held through the
        // pause steer again as soon as this flag falls.
        isPauseTouchMove = true;
    }

    public void ResetDelayPauseTime() => delaySetPauseTime = -1;
    public bool IsUsingJoystick() => isOnArea && isDragged && !isPauseTouchMove;

    public void SetJoyStickActive(bool active)
    {
        Reset();
        Object.SetActive(active);
    }

    protected override void OnCreate()
    {
        canvasGroup = joystickBg.Get<CanvasGroup>()!;
        canvasGroup.Alpha = 0;
        // From its anchor, so that it fits any window.
        selfDefaultPosition = ((RectTransform)joystickBg.Transform).AnchoredPosition;
        parentCanvas = Canvas.Above(control.Transform)!;
        ctrlDefaultLocalPos = control.Transform.LocalPosition;
        isStarted = true;
        visible = mVisible;
        if (touchBg.Get<NoDrawingRayCast>() is { } area) area.Enabled = false;
    }

    protected override void OnDisable()
    {
        if (isStarted) Reset();
    }

    protected override void OnUpdate()
    {
        StepFade();
        // With .1 seconds and frames of .04 the rest is .06, .02 and -.02, so the third frame
        // calls TouchDown, which sets -1 and thereby ends the count.
        if (touchDownStartTime >= 0 && (touchDownStartTime -= Time.Delta) <= 0) TouchDown();
        if (isDragged) Move();
        if (delaySetPauseTime > 0 && (delaySetPauseTime -= Time.Delta) <= 0) Resume();
    }

    void TakeTouch(TouchMsg msg)
    {
        touchDownStartTime = touchDownTime;
        touchPosition = new(msg.Position.X, msg.Position.Y);
        BeginPath();
    }

    void BeginPath()
    {
        ClearPath();
        // A clearing left over from the last release would otherwise strike in the middle of the
        // new walk.
        Stop(clearing);
        ResetDelayPauseTime();
    }

    void TouchDown()
    {
        touchDownStartTime = -1;
        SetFadeIn();
        isOnArea = true;
        // A locked base doesn't come to the finger, so the way is measured from the knob, and a
        // touch beside it points somewhere at once. Otherwise the way starts at zero under the
        // finger.
        if (locked) touchOrigin = ScreenPoints.FromWorld(control.Transform.Position, parentCanvas.EventCamera);
        else
        {
            touchOrigin = touchPosition;
            if (((RectTransform)touchBg.Transform).ScreenToLocal(touchPosition, parentCanvas.EventCamera, out var point))
                ((RectTransform)joystickBg.Transform).AnchoredPosition = point;
        }
        OnTouchDown?.Invoke();
    }

    void Move()
    {
        if (isPauseTouchMove || !isOnArea) return;
        if (IsHeldByKeys)
        {
            // Passed on as it came, so the caller of HoldByKeys must give a length of 1. The knob
            // stays at rest.
            OnTouchMove?.Invoke(keyDirection);
            return;
        }
        // Pixels become units of the canvas: at a scale of 1.5, 450 pixels to the right are 300
        // units. With a radius of 200 the knob stops at 200, and the listeners get (1, 0) however
        // far the finger is.
        var way = (touchPosition - touchOrigin) / parentCanvas.ScaleFactor;
        var distance = way.Length();
        // Also keeps the division below from a length of zero.
        if (distance < .01f) return;
        way /= distance;
        control.Transform.LocalPosition = ctrlDefaultLocalPos + new Vector3(way, 0) * Math.Min(distance, controlRadius);
        OnTouchMove?.Invoke(way);
    }

    void TouchUp()
    {
        isOnArea = isDragged = false;
        (touchDownStartTime, curFingerId) = (-1, NoFinger);
        control.Transform.LocalPosition = ctrlDefaultLocalPos;
        // Called last, so a listener that asks IsUsingJoystick already gets false.
        OnTouchUp?.Invoke();
    }

    void Resume()
    {
        if (curFingerId >= 0)
        {
            InputManager.Inst.GetTouchByFingerId(curFingerId, out var msg);
            if (msg is { Type: TouchType.Down or TouchType.Move })
            {
                // Drags are ignored again until the new wait is over and TouchDown has set a fresh
                // origin.
                isOnArea = false;
                TakeTouch(msg);
                InputManager.Inst.UpdateStartTouchMsg(msg);
            }
        }
        isPauseTouchMove = false;
    }

    void SetFadeIn() => Fade(JoyStickFade.FadeIn);
    void SetFadeOut() => Fade(JoyStickFade.FadeOut);
    /// <summary>
    /// Starts from the present alpha, so a fade that turns back halfway doesn't jump: out from .4,
    /// it is at .2 after a tenth of a second.
    /// </summary>
    void Fade(JoyStickFade to) => (fade, startAlpha, fadeStartTime) = (to, canvasGroup.Alpha, Time.Now);

    void StepFade()
    {
        if (fade == JoyStickFade.None) return;
        var isIn = fade == JoyStickFade.FadeIn;
        var alpha = float.Lerp(startAlpha, isIn ? 1 : 0, Math.Clamp((Time.Now - fadeStartTime) * FadeSpeed, 0, 1));
        // The last .02 is skipped, and the alpha ends at exactly 1 or 0.
        if (isIn ? alpha >= .98f : alpha <= .02f) (alpha, fade) = (isIn ? 1 : 0, JoyStickFade.None);
        canvasGroup.Alpha = alpha;
        // What follows is for a fade-out that has just ended; the base goes home when it can no
        // longer be seen moving.
        if (isIn || fade != JoyStickFade.None) return;
        OnFadeOutEnd?.Invoke();
        if (!locked) ReturnBase();
    }

    void ReturnBase()
    {
        var rect = (RectTransform)joystickBg.Transform;
        rect.AnchoredPosition = selfDefaultPosition;
        rect.LocalPosition = rect.LocalPosition with { Z = 0 };
    }

    void ClearPathLater()
    {
        if (!Object.ActiveInHierarchy) return;
        // A second release within the wait starts it anew instead of adding another clearing.
        Stop(clearing);
        clearing = Run(DelayClearSavePath());
    }

    IEnumerator DelayClearSavePath()
    {
        yield return waitForSeconds;
        ClearPath();
    }

    static void ClearPath()
    {
        var actor = PLAYER.CurrentActor;
        if (actor != null) actor.ClearSyncPath();
    }
}
