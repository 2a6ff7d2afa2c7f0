using Engine;

/// <summary>The one or two battle souls that stand beside the actor or in its place.</summary>
[Unbuilt]
sealed class ActorSouls(Actor actor) : ActorSide(actor)
{
    public void CreateSoulModel() { }
    public void PlaySoulAnim(string animID, bool isForced) { }
    public void PlaySoulAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) { }
    public void PlaySkillAnim(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) { }
    public void GetSoulActorModel(out string? soul1, out string? soul2) => soul1 = soul2 = null;
    public bool IsNewBeastSoul() => false;
    public void AddSoulEffect(string name, float delay) { }
    public void RemoveSoulEff(string name) { }
    public void InitSoulRingEffect() { }
    public void PlayEffectSkill_1(bool isStart) { }
    public void PlayEffectSoulActor(bool isStart) { }
}
