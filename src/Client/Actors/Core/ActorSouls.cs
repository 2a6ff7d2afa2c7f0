/*
 * Creates the battle souls named in the actor's client row and passes animations and effects on to
 * them. CreateSoulModel fills actor.soulActor1 and actor.soulActor2; before that, and for a soul
 * that isn't in step with the actor, the passing methods skip it. Whether the first soul is a
 * beast decides if PlaySkillAnim and AddSoulEffect may turn to the souls instead of the actor. The
 * ring effects go to a controller of their own and are dropped if there is none.
 */
using Engine;

/// <summary>The one or two battle souls that stand beside the actor or in its place.</summary>
sealed class ActorSouls(Actor actor) : ActorSide(actor)
{
    /// <summary>
    /// Works once: as soon as either soul exists, further calls return at the first check.
    /// </summary>
    public void CreateSoulModel()
    {
        if (actor.baseClientData is not { } row || actor.soulActor1 != null || actor.soulActor2 != null) return;
        actor.Clips.isReplaceWHAnim = row.GetBoolean("ReplaceWHAnim");
        if (row.Get("SoulModel") is not { } models) return;
        // Both lists are split at '|' and matched by index: models "a|b" with sounds "x|" give the
        // first soul the voice x and the second its own, b. Without a row in "HeroCardClient" the
        // sound list is empty and each soul uses its model's name.
        string[] souls = models.Split('|'), sounds = DataListManager.Inst.GetData("HeroCardClient", Info.baseId)?.GetString("SoulModel").Split('|') ?? [];
        for (var i = 0; i < souls.Length; i++)
        {
            var soul = new SceneObject("BattleSoul_" + souls[i]).Add<BattleSoulActor>();
            soul.Transform.SetParent(actor.Transform);
            // After the parent is set, so that the soul starts at the actor's own place and not at
            // an offset from it.
            soul.Transform.ResetLocal();
            soul.Init(actor, i);
            // Only a player's record in barrack mode reads a scale. The columns count from 1, the
            // loop from 0: the first soul reads SoulModelScale_1.
            var scale = Info is PlayerInfo { isBarrackMode: true } ? row.GetFloat($"SoulModelScale_{i + 1}") : 1;
            // A soul without an entry of its own in the list has the voice of its model.
            soul.CreateSoulModel(souls[i], i < sounds.Length && sounds[i] != "" ? sounds[i] : souls[i], actor.sm!, scale);
            if (i == 0) actor.soulActor1 = soul;
            else if (i == 1) actor.soulActor2 = soul;
        }
    }

    public void PlaySoulAnim(string animID, bool isForced)
    {
        // Follows has ruled out null, which is why the "!" holds here and in the methods below.
        if (Follows(actor.soulActor1)) actor.soulActor1!.PlayAnim(animID, isForced, true);
        if (Follows(actor.soulActor2)) actor.soulActor2!.PlayAnim(animID, isForced, true);
    }

    public void PlaySoulAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        if (Follows(actor.soulActor1)) actor.soulActor1!.PlayAnimDelay(name, delay, start, done, breakDone);
        if (Follows(actor.soulActor2)) actor.soulActor2!.PlayAnimDelay(name, delay, start, done, breakDone);
    }

    /// <summary>In the real body a beast acts alone, and nobody hears of the end.</summary>
    public void PlaySkillAnim(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        // Both conditions are needed. A beast outside the real body, or a real body without a
        // beast, leaves the animation to the actor with its callbacks intact.
        if (actor.InRealBody && IsBeast) PlaySoulAnimDelay(name, delay, start, null, null);
        else actor.PlayAnimDelay(name, delay, start, done, breakDone);
    }

    /// <summary>
    /// Gives null for a soul that isn't there.
    /// </summary>
    public void GetSoulActorModel(out string? soul1, out string? soul2) =>
        (soul1, soul2) = (actor.soulActor1.OrNull()?.GetBaseModelName(), actor.soulActor2.OrNull()?.GetBaseModelName());

    public bool IsNewBeastSoul() => actor.soulActor1 != null && actor.soulActor1.IsNewBeastSoul();

    public void AddSoulEffect(string name, float delay)
    {
        // With a beast the effect goes to the souls alone; if neither is in step with the actor,
        // it isn't shown at all.
        if (!IsBeast)
        {
            actor.AddEffectDelay(name, delay, null);
            return;
        }
        if (Follows(actor.soulActor1)) actor.soulActor1!.AddEffectDelay(name, delay, null);
        if (Follows(actor.soulActor2)) actor.soulActor2!.AddEffectDelay(name, delay, null);
    }

    public void RemoveSoulEff(string name)
    {
        if (Follows(actor.soulActor1)) actor.soulActor1!.RemoveEff(name);
        if (Follows(actor.soulActor2)) actor.soulActor2!.RemoveEff(name);
    }

    public void InitSoulRingEffect()
    {
        if (actor.soulRingEffCtrl == null) return;
        // Colours exist for heroes and monsters; other records hand null to the controller.
        actor.soulRingEffCtrl.InitSoulRingEffect(actor, Info switch
        {
            BattleClientLib.HeroInfo hero => hero.soulRingColors,
            MonsterInfo monster => monster.soulRingColors,
            _ => null,
        });
    }

    public void PlayEffectSkill_1(bool isStart)
    {
        if (actor.soulRingEffCtrl != null) actor.soulRingEffCtrl.PlayEffectSkill1(isStart);
    }

    public void PlayEffectSoulActor(bool isStart)
    {
        if (actor.soulRingEffCtrl != null) actor.soulRingEffCtrl.PlayEffectSoulActor(isStart);
    }

    /// <summary>
    /// The first soul alone decides; the second may be of either kind.
    /// </summary>
    bool IsBeast => actor.soulActor1 != null && actor.soulActor1.IsBeastSoul();

    static bool Follows(BattleSoulActor? soul) => soul != null && soul.IsActorSyncSoul();
}
