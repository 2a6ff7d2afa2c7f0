/// <summary>Marks the player's target over its head and tells whether it can be attacked.</summary>
public class TargetMark : BaseTitle
{
    Image targetImage = null!;
    /// <summary>
    /// Made for the first target that can be attacked and kept from then on; later it is only
    /// switched on and off.
    /// </summary>
    SceneObject? eff;
    bool isCanAttack;

    protected override void OnAwake() => targetImage = Transform.Find("TargetImage")!.Object.Get<Image>()!;

    public override void Init(Actor actor, float offsetX, float offsetY)
    {
        base.Init(actor, offsetX, offsetY);
        targetImage.Object.SetActive(false);
    }

    public void ShowTargetImage() => Switch(targetImage.Object, true);

    public void HideTargetImage()
    {
        targetImage.Object.SetActive(false);
        // Cleared so that the next ShowCanAttack(true) counts as a change and switches the effect
        // on again.
        isCanAttack = false;
        Switch(eff, false);
    }

    public void ShowCanAttack(bool canAttack)
    {
        ShowTargetImage();
        // The image is shown before this return, because a hidden mark must come back even when
        // the state is the same.
        if (canAttack == isCanAttack) return;
        isCanAttack = canAttack;
        if (canAttack && eff == null) eff = UI.AddEffect(targetImage.Transform, "Eff_UI_Guangbiao");
        else Switch(eff, canAttack);
        UI.UpdateSpriteImage(targetImage, "battle_field", canAttack ? "battle_field_targetImage1" : "battle_field_targetImage2");
    }

    public bool IsShowTargetImage() => targetImage.Object.ActiveSelf;

    /// <summary>
    /// Null passes, so eff may be handed in before it has been made.
    /// </summary>
    static void Switch(SceneObject? obj, bool on)
    {
        if (obj != null && obj.ActiveSelf != on) obj.SetActive(on);
    }
}
