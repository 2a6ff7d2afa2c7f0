/// <summary>What floats over the head: titles, life bar and target mark. Each is made when first needed and then kept.</summary>
[Unbuilt]
sealed class ActorHeadUp(Actor actor) : ActorSide(actor)
{
    public void CreateTitleManager() { }
    public void UpdateTitlePosition() { }
    public void HideActorTitle() { }
    public void UpdatePCActorName(string name) { }
    public void ShowWorldEmoji(int id, bool isVanish) { }
    public void HideWorldEmoji() { }
    public void ShowWorldTitle() { }
    public void GetHpFromPool() { }
    public void ShowTargetImage() { }
    public void HideTargetImage() { }
    public void ShowCanAttackImage(bool canAttack) { }
    public void Destroy() { }
}
