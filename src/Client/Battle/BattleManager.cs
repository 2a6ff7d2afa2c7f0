/*
 * Listens to the events of a battle from InitBattle to EndBattle and turns them into camera work.
 * The battle's start gives the first hero the focus, and each focus event passes it on through
 * NextFocus. When the last enemy is beaten, OnDungeonForceMonster plays the closing shot and slow
 * motion from the tables, and DUNGEON_FORCE_MONSTER_END is dispatched when the slow motion ends.
 * LeaveBattleScene calls EndBattle and then clears what the battle left behind, while a battle
 * without a scene calls EndBattle alone.
 */
using System.Globalization;
using CustomEventSystem;

namespace Battle;

/// <summary>What every battle needs, online or local: its tables, the hero in focus, the camera's last shot.</summary>
public class BattleManager : Singleton<BattleManager>
{
    /// <summary>
    /// Serves both as the callback of the slow motion and as a direct call when there is no actor
    /// to show.
    /// </summary>
    static readonly Action tellSlowMotionEnd = static () => EventManager.Dispatch(EventConst.DUNGEON_FORCE_MONSTER_END);

    public static int winCondition;

    static BattleManager() => Statics.Reset(typeof(BattleManager));

    /// <summary>
    /// Static like winCondition, so both keep their values until LeaveBattleScene resets them.
    /// </summary>
    public static readonly Dictionary<int, bool> monsterCondition = [];

    /// <summary>Free for scripts, emptied after each battle.</summary>
    public readonly Dictionary<string, string> buffDict = [];

    /// <summary>Camera animations hang below it; it stays over scenes.</summary>
    public SceneObject? sceneCameraAnimNode;

    /// <summary>The hero that the camera follows.</summary>
    public HeroActor? playerFocusActor;

    // Places of the formation, in the order in which their heroes take the focus.
    readonly int[] focusPriority = [7, 6, 8, 4, 3, 5, 1, 0, 2];
    // Who had the focus in this round.
    readonly HashSet<int> ignoreTargets = [];
    /// <summary>
    /// Made by the first InitBattle and kept for later battles. StartBossSlowMotion relies on it,
    /// so InitBattle must have run before.
    /// </summary>
    SetTimeScaleDelay? timeDelay;
    bool isInitBattle;
    int curDungeonId;

    public SceneObject? GetSceneCameraNode() => sceneCameraAnimNode;

    /// <summary>Once a battle; further calls do nothing until it is left.</summary>
    public void InitBattle(int dungeonId)
    {
        // Without this a repeated call would register the listeners again. It also keeps the
        // dungeon id of the first call, which LeaveBattleScene uses.
        if (isInitBattle) return;
        (curDungeonId, isInitBattle) = (dungeonId, true);
        Tables.InitBattleLibraries();
        if (timeDelay == null) timeDelay = Object.GetOrAdd<SetTimeScaleDelay>();
        Register();
    }

    public void Register()
    {
        EventManager.AddListener(EventConst.DUNGEON_COMPLETE_FORCE_MONSTER, OnDungeonForceMonster);
        EventManager.AddListener(EventConst.ON_BATTLE_START, OnBattleStart);
        EventManager.AddListener(EventConst.CHANGE_BATTLE_PLAYER_FOCUS, OnChangePlayerFocus);
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_RESULT, OnResult);
    }

    /// <summary>
    /// Must name the same events and methods as Register; one missing here would still be called
    /// after the battle.
    /// </summary>
    public void UnRegister()
    {
        EventManager.RemoveListener(EventConst.DUNGEON_COMPLETE_FORCE_MONSTER, OnDungeonForceMonster);
        EventManager.RemoveListener(EventConst.ON_BATTLE_START, OnBattleStart);
        EventManager.RemoveListener(EventConst.CHANGE_BATTLE_PLAYER_FOCUS, OnChangePlayerFocus);
        EventManager.RemoveListener(EventConst.REQ_SOLO_DUNGEON_RESULT, OnResult);
    }

    /// <param name="param">Whether the battle starts for the first time.</param>
    public void OnBattleStart(object? param)
    {
        // Null or anything but a true bool counts as a later start.
        CameraController.Inst.BattleCamera.OnBattleStart(param is true);
        OnChangePlayerFocus(null);
    }

    /// <summary>Follows the next living hero, each once a round.</summary>
    public void OnChangePlayerFocus(object? param)
    {
        var next = NextFocus();
        // When all others have had their turn, a new round begins. With A, B and C the focus goes
        // A, B, C and then A again, for NextFocus passes over the present one. If only the focused
        // hero lives, both searches find nothing and the focus stays.
        if (next == null && ignoreTargets.Count > 0)
        {
            ignoreTargets.Clear();
            next = NextFocus();
        }
        if (next == null) return;
        next.SetMainCameraFollow(true);
        ignoreTargets.Add(next.GetId());
        // Must come before playerFocusActor is overwritten: the former hero stops searching for
        // targets by itself and its target loses the mark.
        if (playerFocusActor != null)
        {
            playerFocusActor.needAutoSearchTarget = false;
            playerFocusActor.GetTarget().OrNull()?.HideTargetImage();
        }
        playerFocusActor = next;
        next.needAutoSearchTarget = true;
    }

    /// <param name="param">Id of the last enemy.</param>
    public void OnDungeonForceMonster(object? param)
    {
        var actor = CharacterManager.Inst.GetActorById(IMCUtil.ToInt(param?.ToString()));
        if (actor == null) tellSlowMotionEnd();
        else if (FindLastShot(actor) is var (cameraAnimId, slowMotionId))
        {
            // Either id may be 0, and then that half is left out. For a hero the ids come from one
            // text: "12:3" means animation 12 and slow motion 3, and a text without exactly two
            // parts gives no shot.
            if (cameraAnimId > 0) PlayLastShot(actor, cameraAnimId);
            if (slowMotionId > 0) StartBossSlowMotion(actor, slowMotionId);
        }
    }

    public void StartBossSlowMotion(Actor monster, int slowMotionId)
    {
        // Without a row no slow motion begins, and so none reports its end.
        if (DataListManager.Inst.GetData("CameraSlowMotion", slowMotionId) is not { } row) return;
        timeDelay!.Begin(row.GetFloat("SlowMotionDelay"), row.GetFloat("SlowMotionTime"), row.GetFloat("SlowMotionDuration"), tellSlowMotionEnd);
    }

    public void MixSkillEffect(int instanceId, int composeId)
    {
        var striker = CharacterManager.Inst.GetActorById(instanceId);
        if (striker == null) return;
        var effect = DataListManager.Inst.GetData("MixSkillHero", composeId)?.GetString("MixSkillEffect");
        // A missing row or effect name costs only the effect; the strike below follows all the
        // same.
        if (!string.IsNullOrEmpty(effect)) striker.AddEffectDelay(effect, 0, null);
        Impact.StrikeAll(striker);
    }

    public void AddBuff(int instanceId, int buffId) => CharacterManager.Inst.GetActorById(instanceId).OrNull()?.AddBuff(buffId);

    public void RemoveBuff(int instanceId, int buffId) => CharacterManager.Inst.GetActorById(instanceId).OrNull()?.Buffs.TakeEnd(buffId);

    public void LeaveBattleScene()
    {
        // First, so that the listeners are gone before the state they write, such as
        // ignoreTargets, is cleared.
        EndBattle();
        PlayerSkillManager.Inst.ClearSkillData();
        PlayerAutoAttack.Inst.CancleAutoMode();
        winCondition = 0;
        monsterCondition.Clear();
        buffDict.Clear();
        ignoreTargets.Clear();
        UI.ChangeMainUIPos(true, true);
        EventManager.Dispatch(EventConst.UI_BATTLE_HERO_CLEAR_SKILL);
        var angle = curDungeonId < 1 ? null : DataListManager.Inst.GetData("Dungeon", curDungeonId)?.GetString("DesAngle");
        // The invariant culture reads "12.5" alike everywhere; one with a decimal comma could make
        // 125 of it. An empty or missing angle leaves the old value.
        if (!string.IsNullOrEmpty(angle)) PLAYER.tempLookAngle = float.Parse(angle, CultureInfo.InvariantCulture);
    }

    /// <summary>Of a battle without a scene this is all that is left.</summary>
    internal void EndBattle()
    {
        // Lets the next InitBattle through.
        isInitBattle = false;
        UnRegister();
        // Only looked up, not added: OnResult creates it after a victory, so it may not exist.
        if (Object.Get<LastPicture>() is { } picture) picture.Enabled = false;
    }

    protected override void InitAwake()
    {
        sceneCameraAnimNode = new("SceneCameraAnim");
        Objects.KeepOverScenes(sceneCameraAnimNode);
    }

    void OnResult(object? result)
    {
        // The result must be a boxed int, as BattleClientManager sends it. A boxed DungeonResult
        // would not match.
        if (result is (int)DungeonResult.Success) Object.GetOrAdd<LastPicture>().Begin();
    }

    HeroActor? NextFocus()
    {
        var heroes = CharacterManager.Inst.GetMyHeroActors().Values;
        // Places form the outer loop, so their order decides and not that of the actors. With
        // heroes at places 4 and 6, the one at 6 comes first. A hero at a place outside 0 to 8 is
        // not chosen.
        foreach (var place in focusPriority)
            foreach (var actor in heroes)
                if (actor != null && actor != playerFocusActor && actor is HeroActor hero && hero.heroInfo.formationPos == place
                    && hero.IsAlive() && !ignoreTargets.Contains(hero.GetId()))
                    return hero;
        return null;
    }

    /// <returns>Camera animation and slow motion, 0 for none; nothing where the tables have no shot for it.</returns>
    static (int CameraAnimId, int SlowMotionId)? FindLastShot(Actor actor) => actor switch
    {
        MonsterActor when DataListManager.Inst.GetData("Monster", actor.Info.baseId) is { } row =>
            (row.GetInt("DeadCameraAnimId"), row.GetInt("SlowMotionId")),
        HeroActor when DataListManager.Inst.GetData("GameConfig", "DefaultBattleEndCamera")?.GetString("default")?.Split(':') is [var camera, var slow] =>
            (IMCUtil.ToInt(camera), IMCUtil.ToInt(slow)),
        _ => null,
    };

    static void PlayLastShot(Actor actor, int cameraAnimId)
    {
        // The node takes the actor's place and rotation once, before the animation starts on it,
        // so the shot is set where the actor stood and does not follow it.
        var node = CharacterManager.Inst.CameraAnimFreeNode;
        (node.Position, node.Rotation) = (actor.Transform.Position, actor.Transform.Rotation);
        var camera = CameraController.Inst.BattleCamera;
        camera.StartCameraAnim(node.Object, cameraAnimId, null, false);
        camera.isAutoTransition = false;
    }
}
