/// <summary>Whom the actor has chosen, and what the player sees of it.</summary>
[Unbuilt]
sealed class ActorTargets(Actor actor) : ActorSide(actor)
{
    /// <summary>Map units, without the two radii.</summary>
    public float attackDist { get; set; } = 3;
    /// <summary>Ids already chosen while the player switches through the enemies.</summary>
    public readonly Dictionary<int, bool> ignoreTargets = [];

    public void ReadAttackRange()
    {
        if (!Info.IsHero) return;
        var range = DataListManager.Inst.GetData("HeroCard", Info.baseId)?.GetFloat("AttackRange") ?? 0;
        if (range > 0) attackDist = range;
    }

    public void SetTarget(int id) { }
    public void SetTarget(Actor? target, bool isForward) { }
    public void ChangeTarget() { }
    public void UpdateHpUI(Actor target) { }
    public void SetHateTarget(int oldTargetInstanceId, int newTargetInstanceId) { }
    public void CheckTargetDistance(float deltaTime) { }
    public void CheckTargetDis(string eventType, List<string> args) { }
    public void SetMainCameraFollow(bool isInitCamera) { }
}
