/*
 * Counts the buffs on one actor and shows them as effects, poses, UI events and locked controls.
 * AddBuff and RemoveBuff mirror each other: both tell the UI, change the counts by id and by type,
 * and then look up the client effect model, without which nothing more is shown. Break ends an
 * instance early and notes it in the broken list, which TakeEnd consults so that the server's
 * later word does not remove it twice. Monsters get effects by size and go idle when controlled;
 * other actors lose skills and joystick instead.
 */
using CustomEventSystem;
using Engine;
using ServerModels;
using ServerShared;

/// <summary>The buffs shown on the actor, counted by id and by type.</summary>
sealed class ActorBuffs(Actor actor) : ActorSide(actor)
{
    /// <summary>
    /// Active instances by buff type, kept in step with buffIdDict by Count, so that InBuffState
    /// needs no walk through the buffs.
    /// </summary>
    readonly Dictionary<int, int> overlayList = [];

    /// <summary>
    /// Holds the DeadEffName of running buffs marked IsDead, one entry for each instance, so two
    /// such buffs of the same name need two removals.
    /// </summary>
    public readonly List<string> effectList = [];
    /// <summary>
    /// Effects that go with the life bar, listed even while the real body keeps them from being
    /// played.
    /// </summary>
    public readonly List<string> hpEffectList = [];
    /// <summary>Active instances by buff id.</summary>
    public readonly Dictionary<int, int> buffIdDict = [];
    // Ended before their time. Their usual end is told as well.
    readonly List<int> broken = [];

    // Monsters of some size have effects of their own, one for each size.
    string? SizeOfMonster
    {
        get
        {
            var size = actor is MonsterActor ? actor.GetMonsterSizeType() : 0;
            return size == 0 ? null : size.ToString();
        }
    }

    public void AddBuff(int buffId)
    {
        NotificationUIAddBuff(buffId);
        // Counted before the looks are fetched, so a buff with no client effects still counts for
        // InBuffState.
        var type = Count(buffId, 1);
        if (BuffClientEffectLibrary.GetBuffClientEffectModel(buffId) is not { } looks) return;
        if (looks.ShowLifeBar) actor.GetHpFromPool();
        if (looks.IsDead) effectList.Add(looks.DeadEffName);
        var isControlled = actor.IsStopMoveBuff(type);
        if (isControlled)
        {
            // A skill under way and its alarm are stopped before the buff's own effects start.
            actor.InterruptionSkill();
            actor.RemoveSkillAlarm();
        }
        ShowEffects(looks);
        if (actor is MonsterActor)
        {
            if (type == BuffType.Dizzy) actor.mEffEngine!.End(BreakType.Dissy);
            if (isControlled) actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
        }
        else
        {
            // Monsters never come here, nor to Release in RemoveBuff: their control is the idle
            // state set above.
            if (isControlled) Hold();
            ParseBuffAddition(looks.Addition, true);
        }
        foreach (var effect in looks.HitEffect) Play(effect);
    }

    public void RemoveBuff(int buffId)
    {
        NotificationUIRemoveBuff(buffId);
        // The count falls first, so InBuffState no longer includes this instance when Release asks
        // what is still forbidden.
        var type = Count(buffId, -1);
        if (BuffClientEffectLibrary.GetBuffClientEffectModel(buffId) is not { } looks) return;
        if (looks.ShowLifeBar && actor.lifeBar != null) actor.lifeBar.HideShield();
        if (looks.IsDead) effectList.Remove(looks.DeadEffName);
        HideEffects(looks);
        // The closing effect is for the living only. A monster with a size plays its own variant,
        // RemoveMonsterEffect plus size, or nothing if that is empty.
        if (Info.hp > 0)
        {
            if (SizeOfMonster is not { } size) Play(looks.RemoveEffect);
            else if (looks.RemoveMonsterEffect != "") Play(looks.RemoveMonsterEffect + size);
        }
        if (actor is MonsterActor) return;
        if (actor.IsStopMoveBuff(type)) Release();
        ParseBuffAddition(looks.Addition, false);
    }

    public void RemoveSpecEndBuff(int buffId)
    {
        if (BuffClientEffectLibrary.GetBuffClientEffectModel(buffId) is not { } looks) return;
        Break(buffId);
        Play(looks.DisappearEffect);
    }

    public void Break(int buffId)
    {
        // One that waits to begin is told of the break, too, and begins all the same.
        if (buffIdDict.GetValueOrDefault(buffId) < 1) return;
        // Noted before the removal. With two instances running, a break leaves one; the server's
        // end for the broken one then only clears this note, and the next end removes the other.
        broken.Add(buffId);
        actor.RemoveBuff(buffId);
    }

    /// <summary>The server's word of a buff's end.</summary>
    public void TakeEnd(int buffId)
    {
        if (!broken.Remove(buffId)) actor.RemoveBuff(buffId);
    }

    public bool InBuffState(BuffType buffType) => overlayList.GetValueOrDefault((int)buffType) > 0;

    public void NotificationUIAddBuff(int buffId) => EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_ADD_BUFF, GetBuffUIStr(buffId));
    public void NotificationUIRemoveBuff(int buffId) => EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_REMOVE_BUFF, GetBuffUIStr(buffId));

    public string GetBuffUIStr(int buffId) => $"{actor.GetId()}|{buffId}";

    BuffType Count(int buffId, int change)
    {
        // A buff without a row counts as type 0 at its start and at its end alike, so the two
        // still balance.
        var type = Rows.Need("Buff", buffId)?.GetInt("BuffType") ?? 0;
        Count(buffIdDict, buffId, change);
        Count(overlayList, type, change);
        return (BuffType)type;
    }

    // An end that comes before its beginning waits as -1.
    static void Count(Dictionary<int, int> counts, int key, int change)
    {
        // An entry that would fall below 1 is dropped instead of kept at 0. An end that came early
        // stands at -1, and the late start brings it to 0 and out, so the buff does not stay
        // counted forever.
        if (!counts.TryGetValue(key, out var count)) counts.Add(key, change);
        else if (count + change < 1) counts.Remove(key);
        else counts[key] = count + change;
    }

    // In the real body the effects that go with the life bar wait.
    void ShowEffects(BuffClientEffectModel looks)
    {
        var size = SizeOfMonster;
        foreach (var name in size == null ? looks.EffName : looks.MonsterEffName)
        {
            if (name == "") continue;
            // Without a size the name stays as it is; with size 2, "fx" becomes "fx2". HideEffects
            // must build the same name to find the effect again.
            var effect = name + size;
            if (looks.ShowLifeBar) hpEffectList.Add(effect);
            if (!looks.ShowLifeBar || !Info.inRealBody) Play(effect);
        }
    }

    void HideEffects(BuffClientEffectModel looks)
    {
        var size = SizeOfMonster;
        foreach (var name in size == null ? looks.EffName : looks.MonsterEffName)
        {
            if (name == "") continue;
            actor.RemoveEff(name + size);
            if (looks.ShowLifeBar) hpEffectList.Remove(name + size);
        }
    }

    void Play(string effect)
    {
        if (effect != "") actor.AddEffectDelay(effect, 0, null);
    }

    void Hold()
    {
        if (actor.IsAlive()) EventManager.Dispatch(EventConst.UI_PROHIBIT_RELEASE_SKILL, actor.GetId());
        if (Info.IsPC && actor.IsMyActor) PLAYER.SetJoyStickEnable(false);
    }

    void Release()
    {
        // Skills and joystick are asked about separately, since another buff may still forbid one
        // and not the other. The dead get no skills back.
        if (actor.CanSkillByBuff() && actor.IsAlive()) EventManager.Dispatch(EventConst.UI_RESTORE_RELEASE_SKILL, actor.GetId());
        if (actor.CanMoveByBuff() && Info.IsPC && actor.IsMyActor) PLAYER.SetJoyStickEnable(true);
    }

    // "1:animation||…"; the end of any such entry brings the actor's own pose back.
    void ParseBuffAddition(string addition, bool isAdd)
    {
        // Entries of another type or with fewer than two parts are skipped; of several that match,
        // the last one stays.
        if (addition == "") return;
        foreach (var entry in DataWrapper.ParseArray(addition))
            if (entry.Split(':') is [var type, var value, ..] && IMCUtil.ToInt(type) == (int)Actor.BuffAdditionType.REPLACE_ASTD)
                actor.Clips.repleaceAstdAnim = isAdd ? value : null;
    }
}
