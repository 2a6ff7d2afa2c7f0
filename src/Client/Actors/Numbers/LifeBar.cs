/// <summary>Hit points and shield over a fighter, shown for two seconds after each change.</summary>
public class LifeBar : BaseTitle
{
    // Seconds that the slower bars take.
    const float SlideTime = 1.5f;
    const float hpHideTime = 2;

    Slider slider = null!, sliderHpDown = null!, shieldSlider = null!;
    Image mHp = null!, mBgHp = null!, shieldBg = null!;
    Transform hpNode = null!, node = null!, shieldNode = null!;
    /// <summary>
    /// Null until Slide first needs one; after that the same tween is aimed anew for each change.
    /// The null also tells UpdateHp and UpdateShieldHp that the slower bar still has to start from
    /// full.
    /// </summary>
    ValueTween<float>? tweener, shieldTweener;
    // Seconds since the last change, and what it left.
    float hpTimer, shieldTimer;
    long tempCurHp, tempCurShieldHp;

    protected override void OnAwake()
    {
        node = Transform.Find("Node")!;
        hpNode = node.Find("hpNode")!;
        (slider, sliderHpDown, mBgHp) = (Part<Slider>(hpNode, "Slider"), Part<Slider>(hpNode, "SliderHpDown"), Part<Image>(hpNode, "HpBg"));
        mHp = Part<Image>(slider.Transform, "Fill Area/HpImager");
        shieldNode = node.Find("shieldNode")!;
        (shieldBg, shieldSlider) = (Part<Image>(shieldNode, "shieldBg"), Part<Slider>(shieldNode, "shieldSlider"));
    }

    public override void Init(Actor actor, float offsetX, float offsetY)
    {
        if (actor.Info.IsMonster) node.Object.SetActive(actor is MonsterActor monster && monster.IsShowTitle());
        base.Init(actor, offsetX, offsetY);
        (hpTimer, shieldTimer, tempCurHp, tempCurShieldHp) = (0, 0, 0, 0);
        SetLifeBarUI(actor);
        UpdateHp(actor.Info.hp, actor.Info.maxHp);
        // Comes after UpdateHp, because a shield has the last word on hpNode. A value of 0 only
        // hides the shield and leaves hpNode as UpdateHp set it.
        UpdateShieldHp(0, 0);
    }

    public void SetLifeBarUI(Actor actor)
    {
        var isOwn = actor.IsMyActor || CharacterManager.Inst.GetIsMyHeroByHeroId(actor.Info.id);
        var isBoss = !isOwn && actor is MonsterActor monster && monster.IsBoss();
        // Own goes before foe. Without a current actor IsFoe is false, and whoever is neither own
        // nor a boss gets the partner's colour.
        mHp.Color = isOwn ? COLOR.PLAYER_HP_COLOR : isBoss || IsFoe(actor) ? COLOR.MONSTER_HP_COLOR : COLOR.PARTNER_HP_COLOR;
        SetSize(mBgHp, isBoss ? new(197, 20) : new(98, 15));
        SetSize(slider, isBoss ? new(200, 30) : new(100, 25));
        SetSize(sliderHpDown, isBoss ? new(200, 30) : new(100, 25));
        SetSize(shieldBg, isBoss ? new(182, 12) : new(82, 11));
        SetSize(shieldSlider, isBoss ? new(178, 6) : new(76, 5));
        shieldNode.LocalPosition = isBoss ? new(0, -28, 0) : default;
    }

    public void UpdateHp(long curHp, long maxHp)
    {
        var isWounded = curHp != 0 && curHp != maxHp;
        // IsFresh runs only for the wounded, so the timer stands still at 0 or full hit points. At
        // 80 of 100 the first call sets it to 0 and shows the bar; later calls with 80 add the
        // frame time until 2 is reached and the bar goes.
        Show(hpNode, isWounded && IsFresh(curHp, ref tempCurHp, ref hpTimer));
        // The same wound once more is a change.
        if (!isWounded) tempCurHp = 0;
        if (curHp == 0) return;
        slider.Max = sliderHpDown.Max = maxHp;
        slider.Value = curHp;
        // The slower bar starts from full only while it has no tween: a first call with 60 of 100
        // puts slider at 60 and lets sliderHpDown go from 100 to 60.
        if (tweener == null) sliderHpDown.Value = maxHp;
        Slide(ref tweener, sliderHpDown, curHp);
    }

    public void UpdateShieldHp(long curShieldHp, long maxShieldHp)
    {
        if (curShieldHp == 0)
        {
            HideShield();
            return;
        }
        // While there is a shield it alone decides.
        var isShown = IsFresh(curShieldHp, ref tempCurShieldHp, ref shieldTimer);
        Show(hpNode, isShown);
        Show(shieldNode, isShown);
        // HideShield leaves Max at 0, so a new shield comes through here even when it is as large
        // as the last one, and the bar jumps to its value instead of sliding.
        if (shieldSlider.Max != maxShieldHp)
        {
            shieldSlider.Max = maxShieldHp;
            shieldSlider.Value = curShieldHp;
            // Or it would go on to what was left of the last shield.
            shieldTweener?.ChangeEnd(curShieldHp);
            return;
        }
        if (shieldTweener == null) shieldSlider.Value = maxShieldHp;
        Slide(ref shieldTweener, shieldSlider, curShieldHp);
    }

    public void HideShield()
    {
        shieldSlider.Max = tempCurShieldHp = 0;
        Show(shieldNode, false);
    }

    /// <summary>The time of what is seen begins anew.</summary>
    internal void StayShown()
    {
        // A timer that has run out is left alone, so a bar that is already hidden doesn't come
        // back.
        if (hpTimer < hpHideTime) hpTimer = 0;
        if (shieldTimer < hpHideTime) shieldTimer = 0;
    }

    protected override void OnDestroy()
    {
        tweener?.Kill();
        shieldTweener?.Kill();
        tweener = shieldTweener = null;
    }

    static T Part<T>(Transform parent, string path) where T : class => parent.Find(path)!.Object.Get<T>()!;

    static void SetSize(Component part, Vector2 size) => ((RectTransform)part.Transform).Size = size;

    static bool IsFoe(Actor actor)
    {
        var own = PLAYER.CurrentActor;
        return own != null && own.IsEnemy(actor);
    }

    static void Show(Transform part, bool isShown)
    {
        if (part.Object.ActiveSelf != isShown) part.Object.SetActive(isShown);
    }

    /// <summary>
    /// With a Max of 1000, a gap of 2 or less no longer aims the tween anew, and it runs out its
    /// last course.
    /// </summary>
    static void Slide(ref ValueTween<float>? tween, Slider bar, float value)
    {
        if (tween == null) (tween = bar.ValueTo(value, SlideTime)).Keep();
        // Aimed anew for ever, it would never arrive; what nobody sees it walks by itself.
        else if (MathF.Abs(bar.Value - value) > bar.Max * 0.002f) tween.ChangeEnd(value);
    }

    /// <summary>
    /// The timer grows only by these calls, so it counts true seconds only with one call a frame
    /// for each value.
    /// </summary>
    static bool IsFresh(long value, ref long last, ref float timer)
    {
        if (value != last) (last, timer) = (value, 0);
        else timer += Time.Delta;
        return timer < hpHideTime;
    }
}
