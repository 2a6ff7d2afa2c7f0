namespace Battle;

/// <summary>Directs a scripted battle: its plot, and what the guide's scripts ask of it.</summary>
/// <remarks>A hero id is that of the hero's card.</remarks>
[Unbuilt]
public class BattleGuideManager : Singleton<BattleGuideManager>
{
    /// <summary>The plot waits for it.</summary>
    public bool isStartBattle;

    /// <summary>Which sound of the first camera shot comes next, 1 or 2.</summary>
    public int playSoundStage = 1;

    /// <summary>Seconds since that shot began.</summary>
    public float playSoundTimer;
    public bool isPlaySound;

    public void InitBattleGuideConfig(Data guideBattleData) { }

    public void OnStartBattle() => isStartBattle = true;

    public void OnLeaveBattle() => isStartBattle = false;

    public void PauseBattle(bool isPause) { }

    /// <param name="duration">Seconds.</param>
    public void PlayCameraAnim(int cameraId, int duration) { }

    public void OnCameraAnimStop() { }

    // Old guides call it; the player's own character always shows.
    public void SetPlayerShow(bool isShow) { }

    public void SetHeroStopFight(bool isStop, int id) { }

    public void SetHeroShow(bool isShow, int id) { }

    public void SetHeroPos(int heroId, float x, float y) { }

    public bool IsPlayerHero(int id) => false;

    /// <summary>Sends a hero on its way, also while the battle is paused.</summary>
    public void SetHeroMovePos(int heroId, float destX, float destY) { }

    public void SetSkillEnergyFull(int heroId, int skillId) { }

    public void DoSkill(int heroId, int skillId) => SetSkillEnergyFull(heroId, skillId);
}
