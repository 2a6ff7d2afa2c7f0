namespace Engine;

/// <summary>Draws a number where it can be read: beside others, off the loudest one's face, and small when a louder one shows.</summary>
[RunOrder(PictureOrder.Numbers)]
public sealed class NumberRoom : Script
{
    // What a number takes up, and how often it is lifted out of another's room.
    const float Wide = 130, High = 52;
    const int MostLifts = 4;
    // So far the loud one rises to leave a face free, and so many quiet ones show over one fighter.
    const float MostOver = 260;
    const int MostQuiet = 2;
    // What the loud one leaves free below the upper edge: the buttons there, and what it has yet to climb.
    const float Margin = 260;
    // Seconds in which each can be read, however many follow.
    const float Young = 0.4f;
    const float Quiet = 0.5f, QuietWords = 0.75f;

    static readonly List<NumberRoom> shown = [];
    static NumberRoom? loudest;

    DamageTips number = null!;
    CanvasShift shift = null!;
    SceneObject? seal;
    float? lift;
    float born;
    bool isQuiet;

    static NumberRoom() => Statics.Reset(typeof(NumberRoom));

    Vector2 Place => ((RectTransform)Transform).AnchoredPosition + Part;

    // The part that moves.
    Vector2 Part
    {
        get
        {
            var part = number.damageText.OrNull()?.Transform ?? number.damageImage.OrNull()?.Transform ?? number.regionBuff.OrNull();
            return part?.LocalPosition is { } p ? new(p.X, p.Y) : default;
        }
    }

    /// <summary>One at a time: all others are small and bear no seal.</summary>
    public void SetLoud(bool isLoud)
    {
        if (isLoud)
        {
            if (loudest != null && loudest != this) loudest.SetLoud(false);
            loudest = this;
        }
        isQuiet = !isLoud;
        // Words have smaller letters.
        shift.Scale = isLoud ? 1 : number.regionBuff != null ? QuietWords : Quiet;
        if (seal != null) seal.SetActive(isLoud);
        if (!isLoud) HideOldest();
    }

    protected override void OnCreate()
    {
        (number, shift) = (Object.Get<DamageTips>()!, Object.GetOrAdd<CanvasShift>());
        seal = Transform.Find("Label/Seal").OrNull()?.Object;
    }

    protected override void OnEnable()
    {
        shown.Add(this);
        (shift.Offset, shift.Scale, lift, isQuiet, born) = (default, 1, null, false, Time.Now);
    }

    protected override void OnDisable() => shown.Remove(this);

    // Once for each number, so that it doesn't jump when others go. While a shot of the camera hides and shrinks them all, nobody knows the room.
    protected override void OnLateUpdate()
    {
        if (lift != null || Transform.Parent!.LocalScale.X < 1) return;
        lift = loudest == this ? Math.Min(FindRoom(Over()), Left()) : FindRoom(0);
        shift.Offset = new(0, lift.Value);
    }

    void HideOldest()
    {
        var quiet = 0;
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i].number.target == number.target && shown[i].isQuiet && ++quiet > MostQuiet && Time.Now - shown[i].born >= Young) shown[i].shift.Scale = 0;
    }

    float FindRoom(float from)
    {
        var lifts = 0;
        while (lifts < MostLifts && IsTaken(Place + new Vector2(0, from + lifts * High * shift.Scale))) lifts++;
        return from + lifts * High * shift.Scale;
    }

    // How much higher it must be to stand over the head.
    float Over()
    {
        var (camera, root) = (CameraController.Inst.OrNull()?.CurCamera.OrNull()?.mainCamera, UGUIRoot.Inst);
        if (number.target == null || camera == null || root == null) return 0;
        var head = camera.WorldToScreen(number.target.GetDummyByName("Dummy_Head").Position);
        return root.RootContainer.ScreenToLocal(new(head.X, head.Y), root.UICamera, out var top) ? Math.Clamp(top.Y + High - Place.Y, 0, MostOver) : 0;
    }

    // How much higher it may be; below 0 for one that starts too high.
    float Left() => Math.Max(UGUIRoot.Inst.RootContainer.Size.Y / 2 - Margin - Place.Y, -MostOver);

    bool IsTaken(Vector2 place)
    {
        foreach (var other in shown)
        {
            if (other == this || other.lift is not { } lifted) continue;
            var away = Vector2.Abs(other.Place + new Vector2(0, lifted) - place);
            var size = (shift.Scale + other.shift.Scale) / 2;
            if (away.X < Wide * size && away.Y < High * size) return true;
        }
        return false;
    }
}
