using Engine;

/// <summary>What a previewed hero holds in one hand.</summary>
/// <param name="hand">"L" or "R", as the columns are named.</param>
sealed class PreviewWeapon(ActorPreview preview, string hand)
{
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
        weapon = HeldWeapon.Make(preview.mObject, model, $"Hero {preview.GetHeroId()}", out animator);
        if (weapon != null && sm != null) sm.UpdateOutline(weapon, model.GetFloat("outlineSize"), preview.ParseColor(model.GetString("outlineColor")));
        if (animator != null) animator.Culling = Culling.Always;
    }

    public void Play(string animID) => HeldWeapon.Play(animator, animID);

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
