/*
 * Looks for somebody to hate and for a ready skill, and goes on to MONSTER_ATTACK when a skill has
 * a target. Start looks at once, and turns to MONSTER_FOLLOW if there is an enemy but no skill for
 * it. Later looks come every SearchTick and wait here until a skill is ready. FindTarget does the
 * work for both and changes the hate target on the way.
 */
namespace ZoneServerLib;

/// <summary>Waits for an enemy and for a skill that reaches one.</summary>
public class FsmMonsterSearchState(Monster monster) : FsmBaseState(monster, FsmStateType.MONSTER_SEARCH)
{
    const float SearchTick = 0.2f;
    const int MaxCandidates = 10;

    protected new readonly Monster monster = monster;
    readonly List<FieldObject> targetList = [];

    protected override void Start(FsmStateType prevState)
    {
        if (FindTarget()) GoToNextState(FsmStateType.MONSTER_ATTACK);
        else if (monster.HateManager?.Target != null) GoToNextState(FsmStateType.MONSTER_FOLLOW);
    }

    protected override void Update(float dt)
    {
        // Tick stands first, so that the search runs only when the period is over.
        if (!Tick(dt, SearchTick) || !FindTarget()) return;
        monster.OnMoveStop();
        monster.BroadCastStop();
        GoToNextState(FsmStateType.MONSTER_ATTACK);
    }

    protected override void End(FsmStateType nextState)
    {
        // The state object lives on between visits and would otherwise hold on to these fighters.
        targetList.Clear();
        base.End(nextState);
    }

    /// <summary>Chooses whom to hate, unless there is somebody already.</summary>
    /// <returns>Whether a ready skill has a target.</returns>
    public bool FindTarget()
    {
        // Without a hate manager, or with a target already chosen, only the skill is checked.
        if (monster.HateManager is { Target: null } hate)
        {
            targetList.Clear();
            monster.GetEnemyInSplash(monster, SplashType.Circle, monster.Position, monster.Position, monster.SearchRange,
                0, 0, targetList, MaxCandidates);
            if (targetList.Count > 0) hate.SetTarget(ChooseTarget());
        }
        return monster.SkillEngine?.TryFetchOneSkill(out _, out _, out _) ?? false;
    }

    /// <summary>Wanders around its home; searching monsters stand still so far.</summary>
    public void StartSearching()
    {
        monster.SetDestination(NextSearchPosition(), MoveType.COMMON);
        monster.OnMoveStart(1);
        monster.BroadCastMove();
    }

    Vec2 NextSearchPosition() =>
        monster.FindWalkablePos(monster.GenCenter, monster.SearchRange) ?? monster.GenCenter.Clone();

    // The first hero in sight keeps the choice.
    FieldObject ChooseTarget()
    {
        // Needs at least one candidate. With no visible hero, HateRatio 3, 5, 5 and RangePower 9,
        // 16, 4, the choice moves from the first to the second by ratio, then to the third as the
        // nearer one.
        var choice = targetList[0];
        for (var i = 1; i < targetList.Count && choice is not Hero { Hiding: false }; i++)
            if (targetList[i].HateRatio > choice.HateRatio
                || targetList[i].HateRatio == choice.HateRatio && RangePower(targetList[i]) < RangePower(choice))
                choice = targetList[i];
        return choice;
    }

    double RangePower(FieldObject other) => Vec2.GetRangePower(monster.Position, other.Position);
}
