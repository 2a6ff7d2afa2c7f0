namespace Battle;

/// <summary>Fights for the player: attacks only, or the heroes' skills as well.</summary>
public class PlayerAutoAttack : Singleton<PlayerAutoAttack>
{
    public enum AutoAttackMode
    {
        NO_AUTO = 0,
        ONLY_ATTACK = 1,
        ALL_SKILL = 2,
    }

    public AutoAttackMode CurAutoMode { get; private set; }

    /// <summary>Holds the heroes while a solo dungeon is paused.</summary>
    public bool IsStopClientDungeon { get; set; }

    /// <summary>Pressed again, it ends.</summary>
    [Unbuilt] public void UseOnlyAttackMode() { }

    /// <summary>Pressed again, it ends.</summary>
    [Unbuilt] public void UseAllSkillMode() { }

    [Unbuilt] public void CancleAutoMode() => CurAutoMode = AutoAttackMode.NO_AUTO;

    public void StopAutoAttack() => CurAutoMode = AutoAttackMode.NO_AUTO;

    public bool IsUseAutoOnlyAttack() => CurAutoMode == AutoAttackMode.ONLY_ATTACK;

    public bool IsUseAutoAllSkill() => CurAutoMode == AutoAttackMode.ALL_SKILL;

    /// <summary>Keeps a skill type for the next chance to cast it.</summary>
    [Unbuilt] public void SetNextSkillId(int skillType) { }

    /// <summary>Called when the player's character is free to act again.</summary>
    [Unbuilt] public void AutoAttack() { }

    [Unbuilt] public bool CheckCastSkill() => false;

    [Unbuilt] public void CheckOnlyAttack() { }

    [Unbuilt] public bool IsHaveEnemy() => false;

    [Unbuilt] public void CheckHeroSkill() { }

    [Unbuilt] public void UseSkillEndTime(BattleClientLib.Skill skill) { }

    /// <param name="time">Seconds from now.</param>
    [Unbuilt] public void SetNextCheckTime(float time) { }
}
