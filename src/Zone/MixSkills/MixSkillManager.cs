/*
 * Runs the clock of the combined skill while the dungeon is in its Started state. When stopped, it
 * waits out the delays and then rolls about once a second; a success draws a pair and a tree and
 * opens the offer. While started, each CheckEnableMixSkill may light one node and restart the time
 * limit, and a lit leaf leads to Strike. A finished strike, a timeout or the caster's death goes
 * through GoToStopState, which clears the offer for the next round.
 */
namespace ZoneServerLib;

/// <summary>Offers two heroes a combined skill from time to time, which others light up with theirs.</summary>
/// <remarks>All times are in seconds.</remarks>
public partial class MixSkillManager
{
    protected readonly DungeonMap curDungeon;
    readonly MixSkillModel model;
    protected MixSkillComposeHero? heroCompose;
    MixSkillTree? tree;
    MixSkillState state = MixSkillState.Stopped;
    int startedCount;
    float startedTimeLeft;
    float cdTimeLeft;
    float checkProbabilityTimeLeft = 1;
    float lastStopedElapsed;
    float enableTimeLeft;

    public MixSkillManager(DungeonMap dungeon, MixSkillModel model)
    {
        curDungeon = dungeon;
        this.model = model;
        startedTimeLeft = model.S;
        cdTimeLeft = model.F;
    }

    public void Update(float dt)
    {
        if (curDungeon.State != DungeonState.Started) return;
        if (state == MixSkillState.Started) CheckInStartedState(dt);
        else
            CheckInStoppedState(dt);
    }

    void CheckInStoppedState(float dt)
    {
        // The elapsed time from which the chance grows starts only after this first delay. After
        // model.L offers nothing more is rolled.
        if (Wait(ref startedTimeLeft, dt) || startedCount >= model.L) return;
        lastStopedElapsed += dt;
        // The waits run one after the other, since a running one keeps the next from being called.
        // If MayOffer refuses, the check timer stays spent and the question returns in the next
        // frame.
        if (startedCount > 0 && Wait(ref cdTimeLeft, dt) || Wait(ref checkProbabilityTimeLeft, dt) || !MayOffer) return;
        checkProbabilityTimeLeft = 1;
        if (CheckProbability() && GenerateMixSkill()) GoToStartState();
    }

    protected virtual bool MayOffer => true;

    /// <summary>Once its time is over.</summary>
    protected virtual bool MayEnd => true;

    /// <summary>
    /// The call that uses up the time still answers true: 1 second in steps of 0.4 gives true three
    /// times, then false.
    /// </summary>
    static bool Wait(ref float timeLeft, float dt)
    {
        if (timeLeft <= 0) return false;
        timeLeft -= dt;
        return true;
    }

    protected virtual void CheckInStartedState(float dt)
    {
        if ((enableTimeLeft -= dt) <= 0 && MayEnd || heroCompose is { Hero_1.IsDead: true }) GoToStopState();
    }

    /// <summary>In percent, growing with the time since the last offer.</summary>
    public bool CheckProbability()
    {
        // After a stop the elapsed time includes the cooldown, which is taken off again. With K 2
        // and F 30, 40 seconds give (40 - 30) * 2 = 20 percent while fewer than L offers were
        // made; before the first offer, 10 seconds give the same.
        var chance = startedCount == 0
            ? (int)(lastStopedElapsed * model.K)
            : (int)((lastStopedElapsed - model.F) * model.K) - 100 * Math.Max(startedCount - model.L + 1, 0);
        return RAND.Range(1, 100) <= chance;
    }

    public void GoToStartState()
    {
        // Set before the broadcast, since GenerateMixSkillMsg returns an empty record in any other
        // state.
        state = MixSkillState.Started;
        startedCount++;
        enableTimeLeft = model.EnableLeftTime;
        BroadcastTreeInfo();
    }

    public void GoToStopState()
    {
        state = MixSkillState.Stopped;
        cdTimeLeft = model.F;
        checkProbabilityTimeLeft = 1;
        lastStopedElapsed = 0;
        tree = null;
        heroCompose = null;
        BroadcastTreeInfo();
    }

    /// <summary>A party member of that job cast the skill of its real body.</summary>
    public void CheckEnableMixSkill(int jobValue)
    {
        if (state != MixSkillState.Started || tree?.EnbaleNodeByValue(tree.Root, jobValue) == null) return;
        // Told is what was left, though the time starts anew.
        BroadcastTreeInfo();
        enableTimeLeft = model.EnableLeftTime;
        if (LitLeaf is { } leaf) Strike(leaf);
    }

    protected MixSkillNode? LitLeaf => tree?.CheckEnbaledLeaf(tree.Root);

    protected virtual void Strike(MixSkillNode leaf)
    {
        // Needs heroCompose, which GoToStopState clears, so the two calls cannot change places.
        MixSkillEffect(leaf);
        GoToStopState();
    }

    public void BroadcastTreeInfo() => curDungeon.BroadCast(GenerateMixSkillMsg());

    /// <returns>An empty record when nothing is on offer.</returns>
    public MSG_ZGC_MIX_SKILL GenerateMixSkillMsg()
    {
        var msg = new MSG_ZGC_MIX_SKILL();
        if (heroCompose == null || tree == null || state != MixSkillState.Started) return msg;
        msg.InstanceId1 = heroCompose.Hero_1.InstanceId;
        msg.InstanceId2 = heroCompose.Hero_2.InstanceId;
        msg.ComposeId = heroCompose.ComposeId;
        // In milliseconds: 12.5 seconds go out as 12500.
        msg.LeftTime = (int)(enableTimeLeft * 1000);
        msg.TotalTime = (int)(model.EnableLeftTime * 1000);
        foreach (var node in tree.ToList)
            msg.Tree.Add(new MSG_ZGC_MIX_SKILL_NODE
            {
                Job = node.Value,
                Enabled = node.Enabled,
                BuffId = BuffLibrary.GetBuffModel(node.BuffId) == null ? 0 : node.BuffId,
            });
        return msg;
    }
}
