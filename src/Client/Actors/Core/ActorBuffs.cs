/// <summary>The buffs shown on the actor, counted by id and by type.</summary>
[Unbuilt]
sealed class ActorBuffs(Actor actor) : ActorSide(actor)
{
    public readonly List<string> effectList = [];
    public readonly List<string> hpEffectList = [];
    /// <summary>Active instances by buff id.</summary>
    public readonly Dictionary<int, int> buffIdDict = [];

    public void AddBuff(int buffId) { }
    public void RemoveBuff(int buffId) { }
    public void RemoveSpecEndBuff(int buffId) { }
    public bool InBuffState(BuffType buffType) => false;
    public void NotificationUIAddBuff(int buffId) { }
    public void NotificationUIRemoveBuff(int buffId) { }
}
