using Engine;

/// <summary>What a previewed hero holds in one hand.</summary>
/// <param name="hand">"L" or "R", as the columns are named.</param>
sealed class PreviewWeapon(ActorPreview preview, string hand)
{
    HeldWeapon? weapon;
    BaseDelayAction? waiting;
    // Seconds.
    float showDelay, hideDelay;

    /// <param name="row">Of "HeroCardClient".</param>
    public void Bind(Data row, ActorPreviewShaderManager? sm)
    {
        (showDelay, hideDelay) = (row.GetFloat($"Preview_Weapon_{hand}_Show"), row.GetFloat($"Preview_Weapon_{hand}_Hide"));
        var id = row.GetInt("Weapon_" + hand);
        if (id <= 0 || preview.mObject == null) return;
        weapon = HeldWeapon.Make(preview.mObject, id, $"Hero {preview.GetHeroId()}");
        if (weapon == null) return;
        if (sm != null) sm.UpdateOutline(weapon.Object, weapon.Row.GetFloat("outlineSize"), preview.ParseColor(weapon.Row.GetString("outlineColor")));
        if (weapon.Animator != null) weapon.Animator.Culling = Culling.Always;
    }

    public void Play(string animID) => weapon?.Play(animID);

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
            if (weapon.Object.ActiveInHierarchy == isVisible) SetActive(!isVisible);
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
        if (weapon == null || weapon.Object.ActiveSelf == isVisible) return;
        weapon.Object.SetActive(isVisible);
        // Whoever is shown again begins with his first state.
        if (isVisible && weapon.Animator != null) weapon.Animator.Play(preview.mCurrentAnimID);
    }
}
