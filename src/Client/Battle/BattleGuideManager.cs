/*
 * Runs the triggers of a scripted battle and carries out what they can ask for: camera shots,
 * pauses, and heroes that are hidden, moved or charged. InitBattleGuideConfig fills the trigger
 * list, and OnUpdate checks it once isStartBattle is set. A hero exists twice, as the simulated
 * Hero that FindHero returns and as the visible Actor that FindActor returns, so showing and
 * placing must reach both. In a pause BattleClientManager steps nothing, and Walk moves the heroes
 * sent on their way instead. OnLeaveBattle must run before the next battle, because the same
 * instance serves it.
 */
using ZoneServerLib;

namespace Battle;

/// <summary>Directs a scripted battle: its plot, and what the guide's scripts ask of it.</summary>
/// <remarks>A hero id is that of the hero's card.</remarks>
public class BattleGuideManager : Singleton<BattleGuideManager>
{
    // Below the shot's own camera, and around it.
    const string ShotEffect = "Effect/Eff_Prefab/common/Eff_guide_shot_camera", GroundEffect = "Effect/Eff_Prefab/common/Eff_guide_shot_ground";
    /// <summary>The part of the scenery that gives way to the shot.</summary>
    const string Scenery = "MistRight";

    /// <summary>The plot waits for it.</summary>
    public bool isStartBattle;

    /// <summary>Which sound of the first camera shot comes next, 1 or 2.</summary>
    public int playSoundStage = 1;

    /// <summary>Seconds since that shot began.</summary>
    public float playSoundTimer;
    public bool isPlaySound;

    readonly List<BasePlotTrigger> triggerList = [];
    // Who walks although the battle is paused.
    readonly List<Hero> movingHeroList = [];
    /// <summary>
    /// Kept so that OnCameraAnimStop can destroy the effect and show the hidden scenery again. A
    /// battleSceneEff that is not null also tells OnLeaveBattle that a shot is still set up.
    /// </summary>
    SceneObject? battleSceneEff, sceneEffect;

    public void InitBattleGuideConfig(Data guideBattleData)
    {
        // "12||15" gives triggers 12 and 15. A missing text or empty parts give none, and an id
        // for which the factory returns null is skipped. The list is not emptied here; that is
        // left to OnLeaveBattle.
        foreach (var id in (guideBattleData.GetString("Triggers") ?? "").Split("||", StringSplitOptions.RemoveEmptyEntries))
            if (PlotTriggerFactory.CreateTrigger(Parse.ToInt(id)) is { } trigger) triggerList.Add(trigger);
    }

    public void OnStartBattle() => isStartBattle = true;

    public void OnLeaveBattle()
    {
        isStartBattle = isPlaySound = false;
        (playSoundStage, playSoundTimer) = (1, 0);
        triggerList.ForEach(static trigger => trigger.Dispose());
        // OnUpdate reads Count anew in each round, so emptying the list also ends its loop when a
        // trigger has led here.
        triggerList.Clear();
        movingHeroList.Clear();
        // Its node outlives the scene.
        if (battleSceneEff != null) OnCameraAnimStop();
    }

    public void PauseBattle(bool isPause)
    {
        BattleClientManager.Inst.BattlePause(isPause);
        // Once the battle runs again these heroes need no steps from Walk. Left in the list, they
        // would be walked on in the next pause and exempt from standing still.
        if (!isPause) movingHeroList.Clear();
    }

    /// <param name="duration">Seconds.</param>
    public void PlayCameraAnim(int cameraId, int duration)
    {
        var camera = CameraController.Inst.BattleCamera;
        // A second shot would overwrite battleSceneEff, and the first effect could no longer be
        // destroyed.
        if (camera.IsPlayingCameraAnim()) return;
        var node = BattleManager.Inst.GetSceneCameraNode()!;
        node.Transform.Position = default;
        camera.StartCameraAnim(node, cameraId, OnCameraAnimStop, false);
        // Set before the check below, so the sounds come even if no animation has begun.
        isPlaySound = true;
        // Without such an animation nobody would take back what follows.
        if (!camera.IsPlayingCameraAnim()) return;
        camera.SetCameraAnimDuration(duration);
        OBJ.CreateObject(ShotEffect, node.GetInChildren<Camera>(true).OrNull()?.Transform, true);
        battleSceneEff = OBJ.CreateObject(GroundEffect, node.Transform, true);
        sceneEffect = Objects.Find(Scenery);
        if (sceneEffect != null) sceneEffect.SetActive(false);
    }

    /// <summary>
    /// Reached as the callback of the camera animation and from OnLeaveBattle. The fields are
    /// cleared at the end, so a further call finds no effect or scenery to take back.
    /// </summary>
    public void OnCameraAnimStop()
    {
        CameraController.Inst.BattleCamera.StopCameraAnim();
        if (battleSceneEff != null) Objects.Destroy(battleSceneEff);
        if (sceneEffect != null) sceneEffect.SetActive(true);
        battleSceneEff = sceneEffect = null;
    }

    // Old guides call it; the player's own character always shows.
    public void SetPlayerShow(bool isShow) { }

    public void SetHeroStopFight(bool isStop, int id)
    {
        if (FindHero(id) is { } hero) hero.IsHeroStopFight = isStop;
    }

    public void SetHeroShow(bool isShow, int id)
    {
        // Only a living actor is found. For a fallen hero the visible half is left alone, while
        // Hiding is still set below.
        var actor = FindActor(id);
        if (actor != null)
        {
            actor.SetActorActive(isShow);
            if (isShow)
            {
                actor.ResetCurAnim();
                actor.PlayIdleAnim(true);
            }
        }
        if (FindHero(id) is { } hero) hero.Hiding = !isShow;
    }

    public void SetHeroPos(int heroId, float x, float y)
    {
        var actor = FindActor(heroId);
        if (actor != null)
        {
            // Moved alone, the simulated hero would leave its actor behind, and at the next pause
            // StopActors would make an actor more than 0.3 map units away walk there.
            actor.Info.UpdateCPos(x, y);
            actor.BindPosition(true, false);
        }
        FindHero(heroId)?.SetPosition(new Vec2(x, y));
    }

    public bool IsPlayerHero(int id)
    {
        var actor = PLAYER.CurrentActor;
        return actor != null && actor.Info.baseId == id;
    }

    /// <summary>Sends a hero on its way, also while the battle is paused.</summary>
    public void SetHeroMovePos(int heroId, float destX, float destY)
    {
        if (FindHero(heroId) is not { } hero) return;
        hero.SetDestination(new Vec2(destX, destY), MoveType.COMMON);
        hero.FsmManager?.SetNextFsmStateType(EnumerateUtility.FsmStateType.RUN, true);
        // Needed only in a pause, when nothing else steps the hero. Listed twice, it would be
        // stepped twice a frame and walk at double speed.
        if (BattleClientManager.Inst.IsBattlePause() && !movingHeroList.Contains(hero)) movingHeroList.Add(hero);
    }

    /// <summary>
    /// StopActors asks this with the actor's instance id, not the card id, and leaves such an actor
    /// walking.
    /// </summary>
    internal bool IsWalking(int instanceId) => movingHeroList.Exists(hero => hero.InstanceId == instanceId);

    public void SetSkillEnergyFull(int heroId, int skillId)
    {
        // The skill is looked up by its id, but its energy is filled by its type. If hero or skill
        // is missing, only an error is logged.
        if (FindHero(heroId) is not { } hero) EngineLog.Error($"[BattleGuideManager SetSkillEnergyFull]未找到伙伴 HeroId:{heroId}");
        else if (hero.SkillManager?.GetSkill(skillId) is not { } skill) EngineLog.Error($"[BattleGuideManager SetSkillEnergyFull]找不到技能:{skillId}");
        else hero.SkillManager.SetEnergyEnough(skill.SkillModel.Type);
    }

    public void DoSkill(int heroId, int skillId) => SetSkillEnergyFull(heroId, skillId);

    protected override void OnUpdate()
    {
        if (!isStartBattle) return;
        // A trigger may end the battle, and the list with it.
        for (var i = 0; i < triggerList.Count; i++)
            if (!triggerList[i].isFinish) triggerList[i].CheckCondition();
        if (BattleClientManager.Inst.IsBattlePause()) Walk();
        if (isPlaySound) PlaySounds();
    }

    void Walk()
    {
        var isSeen = false;
        // Backwards, because RemoveAt shifts the entries behind the removed one.
        for (var i = movingHeroList.Count - 1; i >= 0; i--)
        {
            var hero = movingHeroList[i];
            // The player's own hero is not stepped here and stays listed until the battle goes on
            // or is left.
            if (IsPlayerHero(hero.HeroId)) continue;
            hero.FsmUpdate(Time.Delta);
            isSeen = true;
            // Another step would let it fight.
            if (hero.FsmManager is not { CurFsmState: { FsmStateType: EnumerateUtility.FsmStateType.RUN, IsEnd: false } }) movingHeroList.RemoveAt(i);
        }
        // Once a frame, however many walk. A frame in which nobody was stepped is not recorded.
        if (isSeen) BattleClientManager.Inst.RecordPause(Time.Delta);
    }

    /// <summary>
    /// The stage makes each sound play once. If one slow frame takes the timer from 3.0 to 5.0,
    /// both play in it, since the stage is already 2 at the second test. Afterwards all is set back
    /// for another shot.
    /// </summary>
    void PlaySounds()
    {
        playSoundTimer += Time.Delta;
        if (playSoundTimer >= 3.13f && playSoundStage == 1)
        {
            SoundManager.Inst.PlayCue("Tutorial_bling");
            playSoundStage = 2;
        }
        if (playSoundTimer < 4.8f || playSoundStage != 2) return;
        SoundManager.Inst.PlayCue("Tutorial_roar");
        (isPlaySound, playSoundStage, playSoundTimer) = (false, 1, 0);
    }

    static Hero? FindHero(int id) => BattleClientManager.Inst.Player?.HeroMng.GetHero(id);

    static Actor? FindActor(int id)
    {
        // The search goes through the values because the card id is compared, not the key.
        foreach (var actor in CharacterManager.Inst.GetMyHeroActors().Values)
            if (actor != null && actor.IsAlive() && actor.Info.baseId == id) return actor;
        return null;
    }
}
