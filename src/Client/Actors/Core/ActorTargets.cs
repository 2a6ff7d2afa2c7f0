/*
 * Keeps actor.curTarget and what hangs on it: the mark on the target, the health panels, the hate
 * arrow and the camera's direction. Choices by id and by switching end in actor.SetTarget, while
 * SetHateTarget writes the field directly and may also clear it. ReadAttackRange supplies
 * attackDist for both the search in ChangeTarget and the range check in CheckTargetDistance.
 * ignoreTargets grows with each switch, is handed to the search, and is emptied when
 * ActorPresence.OnDead runs.
 */
using Battle;
using CustomEventSystem;
using Engine;
using ServerShared;

/// <summary>Whom the actor has chosen, and what the player sees of it.</summary>
sealed class ActorTargets(Actor actor) : ActorSide(actor)
{
    // Seconds between two looks at whether the target is in range.
    const float checkTargetDistFreq = 0.4f;

    /// <summary>
    /// Seconds until the next look; it starts at 0, so the first call with a living target looks at
    /// once.
    /// </summary>
    float checkTargetTime;

    /// <summary>Map units, without the two radii.</summary>
    public float attackDist { get; private set; } = 3;
    /// <summary>Ids already chosen while the player switches through the enemies.</summary>
    public readonly Dictionary<int, bool> ignoreTargets = [];

    /// <summary>
    /// Anyone but a hero, and a hero without a card, keeps the range of 3.
    /// </summary>
    public void ReadAttackRange()
    {
        if (Info.IsHero && DataListManager.Inst.GetData("HeroCard", Info.baseId) is { } card) attackDist = card.GetFloat("AttackRange");
    }

    public void SetTarget(int id)
    {
        // The same id again changes nothing; in particular the actor doesn't turn to face it anew.
        if (actor.curTarget != null && actor.curTarget.GetId() == id) return;
        actor.SetTarget(CharacterManager.Inst.GetActorById(id), true);
    }

    public void SetTarget(Actor? target, bool isForward)
    {
        // A missing or dead target leaves the old choice in place, so this method can't be used to
        // clear it.
        if (target == null || !target.IsAlive()) return;
        // Has to come before the assignment: ShowChoice finds the old target in actor.curTarget
        // and takes the mark off it. Without a current player actor the comparison gives false and
        // nothing is shown.
        if (target != actor.curTarget && PLAYER.CurrentActor.OrNull()?.IsEnemy(target) == true) ShowChoice(target);
        actor.curTarget = target;
        if (isForward) actor.FaceTarget();
    }

    public void ChangeTarget()
    {
        if (!actor.IsAlive()) return;
        var target = CharacterManager.Inst.PlayerSearchTarget(actor, attackDist, ignoreTargets);
        if (target == null || target.GetId() == actor.GetTargetId()) return;
        // Noted for the next search: after a switch to id 7, the following call hands over 7 as
        // already chosen.
        ignoreTargets[target.GetId()] = true;
        actor.SetTarget(target, true);
    }

    /// <summary>The panel of the other kind closes before the right one opens.</summary>
    public void UpdateHpUI(Actor target)
    {
        var isBoss = target is MonsterActor monster && monster.IsBoss();
        EventManager.Dispatch(isBoss ? EventConst.UI_MONSTER_CANCEL : EventConst.UI_BOSS_CANCEL, target.GetId());
        EventManager.Dispatch(isBoss ? EventConst.UI_BOSS_CHECKED : EventConst.UI_MONSTER_CHECKED, target.GetId());
    }

    /// <summary>
    /// Id 0 stands for nobody on either side. The old target's arrow is hidden, and curTarget
    /// becomes null if there is no new one.
    /// </summary>
    public void SetHateTarget(int oldTargetInstanceId, int newTargetInstanceId)
    {
        if (oldTargetInstanceId != 0) HideArrow(CharacterManager.Inst.GetActorById(oldTargetInstanceId).OrNull()?.hateEffDown);
        actor.curTarget = newTargetInstanceId == 0 ? null : CharacterManager.Inst.GetActorById(newTargetInstanceId);
        // The arrow is made once and kept in hateEffDown, so later calls stop here.
        if (newTargetInstanceId == 0 || actor.hateEffDown != null) return;
        var isLarge = Info.IsMonster && actor.GetMonsterSizeType() != 0;
        actor.hateEffDown = EffectFactory.GetEffect(isLarge ? "Eff_GuaiWu_ChouHenJianTou_03" : "Eff_GuaiWu_ChouHenJianTou_02", actor);
        actor.hateEffDown.Start();
        HideArrow(actor.hateEffDown);
    }

    public void CheckTargetDistance(float deltaTime)
    {
        var target = actor.curTarget;
        // Who has just died wears no mark any more.
        if (target == null || !target.IsAlive()) return;
        // The look comes in the call after the timer has run out: with frames of 0.15, 0.4 falls
        // to 0.25, 0.1 and -0.05, and the fourth call looks. The timer stands still while there is
        // no living target.
        if (checkTargetTime > 0)
        {
            checkTargetTime -= deltaTime;
            return;
        }
        checkTargetTime = checkTargetDistFreq;
        // Measured from edge to edge: range 3 with radii 0.5 and 1 reaches 4.5. The comparison is
        // between squares, here against 20.25, which saves the root.
        var reach = attackDist + target.Radius + actor.Radius;
        target.ShowCanAttackImage(Info.hp > 0 && GameUtil.DisPower(actor.Position, target.Position) <= reach * reach);
    }

    public void CheckTargetDis(string eventType, List<string> args)
    {
        // Only the actor that the HUD follows reacts. Its controller is made at the first such
        // event and is switched on before Init if it was disabled.
        if (PLAYER.hudTargetActor != actor) return;
        var controller = actor.hubController ??= new();
        if (!controller.enabled)
        {
            controller.enabled = true;
            controller.SetEnable();
        }
        controller.Init(actor, eventType, args);
    }

    /// <summary>
    /// A target takes precedence over the dungeon's direction; with neither, the camera only
    /// changes whom it follows.
    /// </summary>
    public void SetMainCameraFollow(bool isInitCamera)
    {
        var camera = CameraController.Inst.BattleCamera;
        camera.ChangeFollowTarget(actor.Transform, isInitCamera);
        if (actor.curTarget != null)
        {
            camera.TurnOn(actor.curTarget.Transform.Position);
            UpdateHpUI(actor.curTarget);
        }
        else if (DungeonsWay() is { } point) camera.TurnOn(point);
    }

    /// <summary>Turns the camera the way that the dungeon begins.</summary>
    public void FaceDungeon()
    {
        if (DungeonsWay() is { } point) CameraController.Inst.BattleCamera.SetCameraForward(point);
    }

    /// <summary>
    /// Map points have x and y, the world has its height between them: 10,20 for an actor at height
    /// 2 becomes 10,2,20. Null if there is no dungeon or it names no point.
    /// </summary>
    Vector3? DungeonsWay() =>
        DungeonLibrary.GetDungeon(MapManager.Inst.DungeonOf(MapManager.Inst.ZoneID))?.DefaultForwardPos is { } point ? new(point.x, actor.Transform.Position.Y, point.y) : null;

    // Only of the actor that the player leads.
    void ShowChoice(Actor target)
    {
        // With this actor in focus the panel and both marks change. With nobody in focus only the
        // panel does, and only if this actor shares its base id with the player's current one.
        var focus = BattleManager.Inst.playerFocusActor;
        if (focus == actor)
        {
            UpdateHpUI(target);
            target.ShowTargetImage();
            if (actor.curTarget != null) actor.curTarget.HideTargetImage();
        }
        else if (focus == null && Info.baseId == PLAYER.CurrentActorInfo.baseId) UpdateHpUI(target);
    }

    static void HideArrow(BaseEffect? arrow)
    {
        // The effect can exist while its prefab doesn't, so both are checked.
        if (arrow != null && arrow.Prefab != null) arrow.Prefab.SetActive(false);
    }
}
