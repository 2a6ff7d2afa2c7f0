using CustomEventSystem;

namespace Battle;

/// <summary>Fights for the player: attacks only, or the heroes' skills as well.</summary>
/// <remarks>All times are seconds of the game's clock.</remarks>
public class PlayerAutoAttack : Singleton<PlayerAutoAttack>
{
    public enum AutoAttackMode
    {
        NO_AUTO = 0,
        ONLY_ATTACK = 1,
        ALL_SKILL = 2,
    }

    /// <summary>A hero whose cast ends this soon is asked for the next one.</summary>
    const float AlmostFree = 0.2f;

    float checkFreq = 0.2f;
    float heroCheckFreq = 2;
    float joystickEndTime = 1;
    float skillEndTime = 1;
    float nextCheckTime, heroNextCheckTime;
    bool lastUseJoystick;
    // A skill type that waits for its chance; 0 for none.
    int nextSkillType;

    public AutoAttackMode CurAutoMode { get; private set; }

    /// <summary>Holds the heroes while a solo dungeon is paused.</summary>
    [NotStored] public bool IsStopClientDungeon { get; set; }

    /// <summary>Pressed again, it ends.</summary>
    public void UseOnlyAttackMode() => Toggle(AutoAttackMode.ONLY_ATTACK);

    /// <summary>Pressed again, it ends.</summary>
    public void UseAllSkillMode() => Toggle(AutoAttackMode.ALL_SKILL);

    public void CancleAutoMode()
    {
        CurAutoMode = AutoAttackMode.NO_AUTO;
        nextCheckTime = heroNextCheckTime = nextSkillType = 0;
        Enabled = IsStopClientDungeon = false;
        PlayerSkillManager.Inst.ResetAttackTime();
        PLAYER.SetJoyStickEnable(false);
    }

    public void StopAutoAttack() => CurAutoMode = AutoAttackMode.NO_AUTO;

    public bool IsUseAutoOnlyAttack() => CurAutoMode == AutoAttackMode.ONLY_ATTACK;

    public bool IsUseAutoAllSkill() => CurAutoMode == AutoAttackMode.ALL_SKILL;

    /// <summary>Keeps a skill type for the next chance to cast it.</summary>
    public void SetNextSkillId(int skillType) => nextSkillType = skillType;

    /// <summary>Called when the player's character is free to act again.</summary>
    public void AutoAttack()
    {
        SetNextCheckTime(checkFreq);
        if (CheckCastSkill() && IsUseAutoOnlyAttack()) CheckOnlyAttack();
    }

    /// <returns>Whether the player lets the character alone.</returns>
    public bool CheckCastSkill()
    {
        var wasSteered = lastUseJoystick;
        lastUseJoystick = !PLAYER.isFindPathInClient && PLAYER.IsUsingJoystick;
        if (PLAYER.isFindPathInClient || lastUseJoystick) return false;
        if (wasSteered) SetNextCheckTime(joystickEndTime);
        return !wasSteered;
    }

    public void CheckOnlyAttack()
    {
        if (!IsHaveEnemy()) return;
        var actor = PLAYER.CurrentActor!;
        if (nextSkillType == 0)
        {
            if (actor.CanAttackByBuff()) PlayerSkillManager.Inst.DoAttack();
            return;
        }
        if (actor.FsmManager.CurFsmState.FsmStateType is FsmStateType.SKILL or FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT) return;
        var isCast = PlayerSkillManager.Inst.DoSkillBasic(nextSkillType);
        nextSkillType = 0;
        if (!isCast) actor.SetUISkillMask(false, actor.Info.baseId, false);
    }

    public bool IsHaveEnemy()
    {
        var actor = PLAYER.CurrentActor;
        return actor != null && (actor.GetTarget() != null || CharacterManager.Inst.IsHaveEnemy(actor));
    }

    /// <summary>Asks the scripts to cast what the heroes have ready.</summary>
    public void CheckHeroSkill()
    {
        heroNextCheckTime = Time.Now + heroCheckFreq;
        if (!IsUseAutoAllSkill()) return;
        foreach (var hero in CharacterManager.Inst.GetMyHeroActors().Values)
            if (hero != null && hero.IsAlive() && IsFree(hero)) EventManager.Dispatch(EventConst.CAST_ALL_HERO_SKILL, hero.GetId());
    }

    /// <summary>Called when a skill of the player ends.</summary>
    public void UseSkillEndTime(BattleClientLib.Skill skill)
    {
        if (skill.IsSkill()) SetNextCheckTime(skillEndTime);
        else if (skill.IsNormalAttack() || skill.IsRealBodyAttack()) nextCheckTime = 0;
    }

    /// <param name="time">Seconds from now.</param>
    public void SetNextCheckTime(float time) => nextCheckTime = Time.Now + time;

    protected override void InitAwake()
    {
        if (DataListManager.Inst.GetData("AutoAttackConfig", 1) is not { } row) return;
        (checkFreq, heroCheckFreq) = (row.GetFloat("PlayerCheckTime"), row.GetFloat("HeroCheckTime"));
        (joystickEndTime, skillEndTime) = (row.GetFloat("JoystickEndTime"), row.GetFloat("SkillEndTime"));
    }

    protected override void OnUpdate()
    {
        if (CurAutoMode == AutoAttackMode.NO_AUTO || IsStopClientDungeon) return;
        if (Time.Now >= heroNextCheckTime) CheckHeroSkill();
        // Nobody else begins when the character is idle.
        if (IsUseAutoOnlyAttack() && Time.Now >= nextCheckTime) AutoAttack();
    }

    void Toggle(AutoAttackMode mode)
    {
        Enabled = true;
        if (CurAutoMode != mode)
        {
            (CurAutoMode, nextCheckTime) = (mode, 0);
            return;
        }
        var actor = PLAYER.CurrentActor;
        if (nextSkillType > 0 && actor != null) actor.SetUISkillMask(false, actor.Info.baseId, false);
        CancleAutoMode();
    }

    static bool IsFree(Actor hero) => hero.FsmManager.CurFsmState switch
    {
        BattleClientLib.FsmSkillClientState cast => cast.LeftTime < AlmostFree,
        var state => state.FsmStateType != FsmStateType.PLAYER_WALK_STRAIGHT_CLIENT,
    };
}
