/*
 * Keeps the battle stage, the mix skills and the walks that heroes make towards new monsters.
 * InitMixSkillManager must find a model before UpdateMixSkill and CheckEnableMixSKill have a
 * manager to work with. BroadCastMonsterGen2Hero moves the heroes at once and stores a record,
 * which CheckBroadCastMonsterGeneratedWalk sends when its wait is over.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    // By generator; the latest walk counts.
    readonly Dictionary<int, MonsterGeneratedWalk> monsterGeneratedWalkInfo = [];
    MixSkillManager? mixSkillManager;
    protected int battleStage = 1;

    public CalledSouls Souls { get; } = new();

    public void AddBattleStage()
    {
        battleStage++;
        OnBattleStageChange();
    }

    /// <summary>Never goes back.</summary>
    public void SetBattleStage(int stage)
    {
        // At stage 3, a call with 2 leaves 3, but OnBattleStageChange runs all the same.
        battleStage = Math.Max(battleStage, stage);
        OnBattleStageChange();
    }

    public virtual void OnBattleStageChange() { }

    public void InitMixSkillManager()
    {
        // Without a model the manager stays null and the calls on it do nothing.
        if (MixSkillLibrary.GetMixSkillModel(DungeonModel.MixSkillPolicy) is { } model)
            mixSkillManager = model.Patient ? new PatientMixSkillManager(this, model) : new(this, model);
    }

    public void UpdateMixSkill(float dt)
    {
        Souls.Update();
        mixSkillManager?.Update(dt);
    }

    /// <summary>The player has called it.</summary>
    public void CallSoul(Skill soul)
    {
        // Calls are noted only under the patient manager.
        if (mixSkillManager is PatientMixSkillManager) Souls.Call(soul);
    }

    public void CheckEnableMixSKill(FieldObject caster)
    {
        if (caster is PlayerChar player) mixSkillManager?.CheckEnableMixSkill((int)player.Job);
        else if (caster is Hero hero) mixSkillManager?.CheckEnableMixSkill((int)hero.GetJobType());
    }

    /// <summary>Sends the heroes ahead when monsters appear; the client hears of it when those are born.</summary>
    public void BroadCastMonsterGen2Hero(int genId, Vec2 direction, float bornTime)
    {
        foreach (var hero in HeroList.Values)
            hero.SetWalkStraightVec(genId, direction, bornTime);
        var record = new MSG_ZGC_MONSTER_GENERATED_WALK { GenId = genId, WalkVecX = direction.x, WalkVecY = direction.y };
        monsterGeneratedWalkInfo[genId] = new(record, bornTime);
    }

    public void CheckBroadCastMonsterGeneratedWalk(float dt)
    {
        foreach (var walk in monsterGeneratedWalkInfo.Values)
        {
            // Sent records stay in the dictionary, so this flag is what stops a second broadcast.
            // A wait of 1 with steps of 0.4 runs out in the third step.
            if (walk.Synced) continue;
            walk.WaitTime -= dt;
            if (walk.WaitTime > 0) continue;
            walk.Synced = true;
            BroadCast(walk.Record);
        }
    }
}
