using Engine;

/// <summary>What a previewed hero holds in one hand; it follows his animations.</summary>
/// <param name="hand">"L" or "R", as the columns are named.</param>
sealed class PreviewWeapon(ActorPreview preview, string hand)
{
    // Of the new clip.
    const float FadeShare = 0.03f;

    SceneObject? weapon;
    AnimController? animator;
    BaseDelayAction? waiting;
    // Seconds.
    float showDelay, hideDelay;

    /// <param name="row">Of "HeroCardClient".</param>
    public void Bind(Data row, ActorPreviewShaderManager? sm)
    {
        (showDelay, hideDelay) = (row.GetFloat($"Preview_Weapon_{hand}_Show"), row.GetFloat($"Preview_Weapon_{hand}_Hide"));
        var id = row.GetInt("Weapon_" + hand);
        if (id <= 0 || preview.mObject == null || Rows.Need("Model", id) is not { } model) return;
        var point = TransformUtil.FindTransform(preview.mObject.Transform, model.GetString("dummy"));
        var path = ActorModel.PathOf(model);
        weapon = point == null ? null : OBJ.CreateObject(path, null, true);
        if (weapon == null)
        {
            EngineLog.Error($"Hero {preview.GetHeroId()} can't hold weapon {id}: {(point == null ? model.GetString("dummy") : path)} is missing");
            return;
        }
        // Its own scale: the stage may just be growing with its panel.
        weapon.Transform.SetParent(point, false);
        (weapon.Transform.LocalPosition, weapon.Transform.LocalRotation) = (default, Quaternion.Identity);
        if (sm != null) sm.UpdateOutline(weapon, model.GetFloat("outlineSize"), preview.ParseColor(model.GetString("outlineColor")));
        animator = weapon.Get<AnimController>();
        if (animator == null) return;
        (animator.RootMotion, animator.Culling) = (false, Culling.Always);
        var controller = ActorMotion.Override("WeaponBaseAnimatorController");
        if (ActorMotion.AddClips(path + "_AnimationList", controller) != null) animator.Controller = controller;
    }

    public void Play(string animID)
    {
        if (animator != null && animator.Object.ActiveInHierarchy) animator.CrossFade(animID, FadeShare);
    }

    /// <summary>At once, whatever still waits.</summary>
    public void Show(bool isVisible)
    {
        Cancel();
        SetActive(isVisible);
    }

    /// <summary>After the delay of the table. Who is there already comes or goes all the same.</summary>
    public void ShowLater(bool isVisible)
    {
        if (weapon == null) return;
        Cancel();
        var delay = isVisible ? showDelay : hideDelay;
        if (delay > 0)
        {
            if (weapon.ActiveInHierarchy == isVisible) SetActive(!isVisible);
            waiting = preview.AddDelayAction(delay, () => SetActive(isVisible));
        }
        else SetActive(isVisible);
    }

    void Cancel()
    {
        if (waiting is { isStart: false }) preview.mDelayActionEngine!.Remove(waiting);
        waiting = null;
    }

    void SetActive(bool isVisible)
    {
        if (weapon == null || weapon.ActiveSelf == isVisible) return;
        weapon.SetActive(isVisible);
        // Whoever is shown again begins with his first state.
        if (isVisible && animator != null) animator.Play(preview.mCurrentAnimID);
    }
}
