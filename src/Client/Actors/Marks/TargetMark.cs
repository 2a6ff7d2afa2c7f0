/// <summary>Marks the player's target over its head and tells whether it can be attacked.</summary>
[Unbuilt]
public class TargetMark : BaseTitle
{
    protected override void OnAwake() { }
    public override void Init(Actor actor, float offsetX, float offsetY) => base.Init(actor, offsetX, offsetY);

    public void ShowTargetImage() { }
    public void HideTargetImage() { }
    public void ShowCanAttack(bool canAttack) { }
    public bool IsShowTargetImage() => false;
}
