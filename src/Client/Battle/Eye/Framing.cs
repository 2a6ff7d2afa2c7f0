namespace Battle;

/// <summary>The last step of the battle camera: it levels, shifts and widens the view until all who fight stand in what the interface leaves free.</summary>
/// <remarks>Never more than it must.</remarks>
[RunOrder(PictureOrder.Framed)]
public class Framing : Script
{
    /// <summary>Seconds between two looks at the interface.</summary>
    const float Look = .25f;
    /// <summary>Degrees.</summary>
    const float Widest = 85;
    // How fast the view follows, as shares a second; faster by Hurry for each unit that it lags behind.
    const float Shifting = 4, Hurry = 8, Widening = 14, Narrowing = 1.2f, Gliding = 14;
    /// <summary>Units a second, so that no lag is ever taken up in a leap.</summary>
    const float Fastest = 7;
    /// <summary>Seconds in which the first fighters get their models, one after the other, and nobody sees it yet.</summary>
    const float Building = .3f;
    /// <summary>Nobody stands nearer before the camera, in units.</summary>
    const float Nearest = 6;
    /// <summary>Units over the ground, for the eye.</summary>
    const float Lowest = .8f;
    /// <summary>Units over a head, for the name, and beside a body.</summary>
    const float Over = .75f, Beside = .3f;
    /// <summary>Units beside the middle of a huge head or chest.</summary>
    const float Mane = 1.6f;
    /// <summary>Up there nobody sees who waits for his birth; and how high he will stand.</summary>
    const float Hidden = 100, Grown = 1.6f;
    /// <summary>Of the free area, kept for those who move on.</summary>
    const float Margin = .05f;
    /// <summary>Share of the room for a shift in which the view stays as it is. Of the rest most is left over the heads, where souls rise, and beside a full corner.</summary>
    const float Calm = .3f, Spared = .8f;
    /// <summary>The same over the heads in a window higher than wide, where the signs below need room, too.</summary>
    const float SparedHigh = .35f;
    /// <summary>Units before the nearest fighter in which the place hides nobody.</summary>
    const float Clear = 1.2f;
    /// <summary>Units from the hero whom the camera follows; others fight a battle of their own.</summary>
    internal const float Reach = 14;
    /// <summary>Units before that, from which there is room for who comes.</summary>
    const float Early = 1.5f;

    readonly List<Vector3> seen = [];
    Camera eye = null!;
    BattleCameraController? rig;
    // Whose entrance it is: a shot that he carries shows him alone.
    Actor? star;
    FreeArea free = FreeArea.Whole;
    Vector2 shift;
    float back, nearest, nearestFallen;
    Vector3 ledPosition, shownPosition;
    Quaternion ledRotation, shownRotation;
    float ledView, shownView, slope, sinceLook = Look, sinceNew = Building;
    bool isShown, isNew = true;
    // The frame in which a shot has left its picture here.
    int handed = -2;

    protected override void OnCreate()
    {
        eye = Object.Get<Camera>()!;
        rig = Object.GetInParents<BattleCameraController>().OrNull() ?? CameraController.Inst.OrNull()?.BattleCamera;
        star = Object.GetInParents<MonsterActor>().OrNull();
        Object.GetOrAdd<FramingRest>();
    }

    // After a shot the picture goes on as it was.
    protected override void OnEnable() => isNew = Time.FrameCount > handed + 1;

    protected override void OnDisable()
    {
        Rest();
        var next = rig.OrNull()?.mainCamera.OrNull()?.Object.Get<Framing>();
        if (next == null || next == this || isNew) return;
        (next.shift, next.slope, next.back, next.free, next.handed) = (shift, slope, back, free, Time.FrameCount);
    }

    /// <summary>Gives the camera back to those who lead it.</summary>
    internal void Rest()
    {
        if (!isShown) return;
        isShown = false;
        if (Transform.LocalPosition == shownPosition) Transform.LocalPosition = ledPosition;
        if (Transform.LocalRotation == shownRotation) Transform.LocalRotation = ledRotation;
        if (eye.FieldOfView == shownView) eye.FieldOfView = ledView;
    }

    protected override void OnLateUpdate()
    {
        if (rig == null) return;
        var t = Transform;
        (ledPosition, ledRotation, ledView) = (t.LocalPosition, t.LocalRotation, eye.FieldOfView);
        if (rig.mainCamera == eye) Level();
        Gather();
        if (rig.mainCamera == eye) rig.IsFramed = seen.Count > 0;
        if (seen.Count > 0) Frame();
        else isNew = true;
        (shownPosition, shownRotation, shownView, isShown) = (t.LocalPosition, t.LocalRotation, eye.FieldOfView, true);
    }

    // The rig carries the camera turned to one side, so what lowers the rig would make the picture lean. A shake may.
    void Level() => Transform.EulerAngles = Transform.EulerAngles with { Z = CameraController.Inst.OrNull()?.Object.Get<ShakeCamera>().OrNull()?.Roll ?? 0 };

    void Frame()
    {
        LookAtInterface();
        Follow();
        var t = Transform;
        t.Position += t.Right * shift.X + t.Up * shift.Y - t.Forward * back;
        eye.FieldOfView = MathF.Atan(slope) * 360 / MathF.PI;
        (eye.Values ??= new()).Set("_Sight", star == null ? Math.Min(nearest, nearestFallen + back) - Clear : 0);
    }

    static bool IsFar(Actor actor, Transform followed)
    {
        var way = actor.Place.viewPosition with { Y = 0 } - followed.Position with { Y = 0 };
        return way.LengthSquared() > (Reach + Early) * (Reach + Early);
    }

    // Points from the camera: to the right, up, ahead.
    void Gather()
    {
        seen.Clear();
        nearestFallen = float.MaxValue;
        var followed = rig!.Target;
        if (followed == null) return;
        var toCamera = eye.WorldToCamera;
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
        {
            if (actor == null) continue;
            // He needs no room, but is seen whole.
            if (actor.Info is { IsHero: true, IsDead: true })
            {
                var fallen = Vector3.Transform(actor.Transform.Position, toCamera).Z;
                if (fallen > 0) nearestFallen = Math.Min(nearestFallen, fallen);
            }
            if (star != null ? actor != star : !Fights(actor) || IsFar(actor, followed)) continue;
            var (foot, head) = (actor.Transform.Position, actor.GetDummyByName("Dummy_Head").Position);
            if (IsComing(actor) || star != null && head.Y < Grown)
            {
                var at = actor.Place.At;
                (foot, head) = (new(at.X, 0, at.Y), new(at.X, Grown, at.Y));
            }
            Vector3 place = Vector3.Transform(foot, toCamera), side = new(actor.IsHuge ? 0 : actor.Radius + Beside, 0, 0);
            seen.Add(place - side);
            seen.Add(place + side);
            var crown = Vector3.Transform(head + new Vector3(0, actor.IsHuge ? 0 : Over, 0), toCamera);
            if (!actor.IsHuge)
            {
                seen.Add(crown);
                continue;
            }
            seen.Add(crown - new Vector3(Mane, 0, 0));
            seen.Add(crown + new Vector3(Mane, 0, 0));
            // An entrance looks him in the face.
            if (star != null) continue;
            var chest = Vector3.Transform(actor.GetDummyByName("Dummy_Hit").Position, toCamera);
            seen.Add(chest - new Vector3(Mane, 0, 0));
            seen.Add(chest + new Vector3(Mane, 0, 0));
        }
    }

    // The fallen foe is seen until he is gone, the fallen hero when it is over, and there is room already for one who will be born.
    static bool Fights(Actor actor) =>
        actor.Info is { isBattleMode: true, isVisable: true } && actor.IsCreatedModel() && (actor.Info.IsMonster || !actor.Info.IsDead || LastPicture.IsBegun)
        && (IsComing(actor) || actor.Object.ActiveInHierarchy && actor.Transform.Position.Y < Hidden);

    static bool IsComing(Actor actor) => actor.Info.isBorning && (!actor.Object.ActiveInHierarchy || actor.Transform.Position.Y >= Hidden);

    void LookAtInterface()
    {
        sinceLook += Time.UnscaledDelta;
        if (sinceLook < Look) return;
        var panel = UIManager.Inst.GetPanel("Panel_Battle");
        if (panel == null || !panel.IsVisible())
        {
            free = FreeArea.Whole;
            return;
        }
        sinceLook = 0;
        // With the interface the picture begins anew.
        if (free == FreeArea.Whole) isNew = true;
        free = FreeArea.Of((RectTransform)panel.Transform);
    }

    void Follow()
    {
        sinceNew = isNew && rig!.mainCamera == eye ? 0 : sinceNew + Time.Delta;
        StepBack();
        var (from, to) = (free.Low + new Vector2(Margin), free.High - new Vector2(Margin));
        var aspect = eye.Aspect;
        var led = MathF.Tan(eye.FieldOfView * MathF.PI / 360);
        if (isNew) shift = default;
        var needed = Math.Clamp(Math.Max(Needed(0, from.X * aspect, to.X * aspect), Needed(1, from.Y, to.Y)), led, MathF.Tan(Widest * MathF.PI / 360));
        slope = isNew ? needed : slope + (needed - slope) * Share(needed > slope ? Widening : Narrowing);
        slope = Math.Max(slope, led);
        Vector2 goal = new(NearestShift(0, from.X * aspect, to.X * aspect), NearestShift(1, from.Y, to.Y));
        // An entrance begins below the ground.
        if (star != null) goal.Y = Math.Max(Lowest - Transform.Position.Y, goal.Y);
        if (isNew) shift = goal;
        var step = (goal - shift) * Share(Shifting + Hurry * (goal - shift).Length());
        shift += step.Length() > Most ? Vector2.Normalize(step) * Most : step;
        isNew = false;
    }

    /// <returns>Half the height of the picture, one unit from the camera, in which any two find room.</returns>
    float Needed(int axis, float from, float to)
    {
        var most = 0f;
        foreach (var one in seen)
            foreach (var other in seen)
                most = Math.Max(most, (one[axis] - other[axis]) / (to * one.Z - from * other.Z));
        return most;
    }

    /// <returns>Of the shifts with which all are inside, and keep some room, the one nearest to the present.</returns>
    float NearestShift(int axis, float from, float to)
    {
        float least = float.MinValue, most = float.MaxValue;
        foreach (var one in seen)
        {
            least = Math.Max(least, one[axis] - to * one.Z * slope);
            most = Math.Min(most, one[axis] - from * one.Z * slope);
        }
        if (least > most) return (least + most) / 2;
        var kept = (most - least) * (1 - Calm);
        var first = kept * (axis == 0 ? KeptRight : KeptAbove);
        return Math.Clamp(isNew ? 0 : shift[axis], least + first, most - kept + first);
    }

    // Shares of the kept room.
    float KeptRight => free.HasCorner ? 1 - Spared : .5f;
    float KeptAbove => eye.Aspect < 1 && star == null ? SparedHigh : Spared;

    void StepBack()
    {
        nearest = float.MaxValue;
        foreach (var one in seen) nearest = Math.Min(nearest, one.Z);
        var goal = Math.Max(0, Nearest - nearest);
        back = isNew ? goal : back + Math.Clamp((goal - back) * Share(Shifting + Hurry * MathF.Abs(goal - back)), -Most, Most);
        for (var i = 0; i < seen.Count; i++) seen[i] = seen[i] with { Z = Math.Max(1, seen[i].Z + back) };
        nearest += back;
    }

    // Units in this frame.
    float Most => sinceNew < Building ? float.MaxValue : Fastest * Time.Delta;

    float Share(float haste) => 1 - MathF.Exp(-(rig!.IsGliding ? Math.Max(Gliding, haste) : haste) * Time.Delta);
}
