/// <summary>Takes a hero into its real-body form and back.</summary>
sealed class ActorRealBody(Actor actor) : ActorSide(actor)
{
    // Seconds: until the form ends, and what is left of it then for the way back.
    float realBodyResetTime = -1, realBodyResetDuring;

    /// <summary>
    /// The second argument is the whole length, the first the part before the reset: 5 and 7 count
    /// down 5 seconds and leave 2 for the way back. A reset time of zero or less starts no
    /// countdown.
    /// </summary>
    public void SetRealBodyResetTime(float resetTime, float during) =>
        (realBodyResetTime, realBodyResetDuring) = (resetTime, during - resetTime);

    public void CheckRealBody(float deltaTime)
    {
        // While the model isn't created yet the difference stays, so the change is made up for in
        // a later call.
        if (actor.InRealBody != Info.inRealBody && actor.isCreatedActor) Change(Info.inRealBody);
        if (realBodyResetTime <= 0) return;
        realBodyResetTime -= deltaTime;
        // Passes this line once per countdown: with 0.02 left, a frame of 0.03 gives -0.01 and the
        // reset runs; the next call already returns at the check above.
        if (realBodyResetTime > 0) return;
        ShowSoul(actor.soulActor1, false);
        ShowSoul(actor.soulActor2, false);
        MoveShadow(false);
        // The souls are put away by now, but actor.InRealBody keeps its value until the record's
        // flag changes and Change runs.
        actor.FsmManager.SetNextFsmStateType(FsmStateType.REAL_BODY_RESET_CLIENT, true, realBodyResetDuring);
    }

    public void SetRealBodyOnBodyAttackStart()
    {
        if (Info.inRealBody && actor.soulActor1 != null) actor.soulActor1.OnBodyAttackStart();
    }

    public void PlayRealBodyHideEffect()
    {
        if (actor.baseClientData?.Get("RealBodyHideEff") is { } effect) actor.AddEffectDelay(effect, 0, null);
    }

    /// <summary>
    /// The flag is set first, so the next CheckRealBody finds no difference. Shadow, camera and
    /// health effects depend on the first soul; the second is switched even if there is no first.
    /// </summary>
    void Change(bool enters)
    {
        actor.InRealBody = enters;
        if (Relations.IsMine(actor)) PLAYER.CurrentActor.OrNull()?.SetUISkillMask(enters, Info.baseId, Info.IsHero);
        if (actor.soulActor1 != null)
        {
            ShowSoul(actor.soulActor1, enters);
            MoveShadow(enters);
            if (enters) PlayCamera();
            // The effects are taken off for the time of the form and started anew on leaving it;
            // the loop only reads the list, which supplies the names both times.
            foreach (var effect in actor.Buffs.hpEffectList)
            {
                if (enters) actor.RemoveEff(effect);
                else actor.AddEffectDelay(effect, 0, null);
            }
        }
        ShowSoul(actor.soulActor2, enters);
    }

    static void ShowSoul(BattleSoulActor? soul, bool fights)
    {
        if (soul == null) return;
        if (fights) soul.UseBattleSoulState();
        else soul.CancleBattleSoulState();
    }

    // The shadow belongs to whoever is seen: a beast, or the hero again.
    void MoveShadow(bool toSoul)
    {
        // Without a beast as first soul, outside dungeon maps or without a shadow at work, the
        // shadow stays with whoever has it.
        if (actor.soulActor1 == null || !actor.soulActor1.IsBeastSoul() || !MapManager.Inst.IsDungeonMap() || actor.sm == null || actor.sm.work == null) return;
        actor.sm.work.SetWorkInfo(toSoul ? actor.soulActor1 : actor, WorkMode.Dungeon);
    }

    void PlayCamera()
    {
        // A missing row counts as 0, which means no camera animation.
        var animation = actor.baseClientData?.GetInt("RealBodyCameraId") ?? 0;
        if (animation <= 0 || !MapManager.Inst.IsDungeonMap() || MapManager.Inst.IsArenaBattle() || !Relations.IsMine(actor)) return;
        CameraController.Inst.BattleCamera.StartCameraAnim(actor.Object, animation, null, false);
    }
}
