using System.Linq;

namespace ZoneServerLib;

/// <summary>Offers two heroes a combined skill from time to time, which others light up with theirs.</summary>
/// <remarks>All times are in seconds.</remarks>
public partial class MixSkillManager
{
    readonly DungeonMap curDungeon;
    readonly MixSkillModel model;
    MixSkillComposeHero? heroCompose;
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
        if (Wait(ref startedTimeLeft, dt) || startedCount >= model.L) return;
        lastStopedElapsed += dt;
        if (startedCount > 0 && Wait(ref cdTimeLeft, dt) || Wait(ref checkProbabilityTimeLeft, dt) || MayBeOver) return;
        checkProbabilityTimeLeft = 1;
        if (CheckProbability() && GenerateMixSkill()) GoToStartState();
    }

    /// <summary>Whoever has just fallen may have been the last foe: his death counts only a moment later, and so long the dice wait.</summary>
    bool MayBeOver => curDungeon.IsDecided || curDungeon.MonsterList.Values.Any(foe => foe.IsDead);

    static bool Wait(ref float timeLeft, float dt)
    {
        if (timeLeft <= 0) return false;
        timeLeft -= dt;
        return true;
    }

    void CheckInStartedState(float dt)
    {
        var leaf = LitLeaf;
        if (heroCompose is { Hero_1.IsDead: true })
        {
            if (leaf != null) TellLoss(leaf);
            GoToStopState();
        }
        else if (leaf != null) Strike(leaf);
        else if ((enableTimeLeft -= dt) <= 0) GoToStopState();
    }

    /// <summary>In percent, growing with the time since the last offer.</summary>
    public bool CheckProbability()
    {
        var chance = startedCount == 0
            ? (int)(lastStopedElapsed * model.K)
            : (int)((lastStopedElapsed - model.F) * model.K) - 100 * Math.Max(startedCount - model.L + 1, 0);
        return RAND.Range(1, 100) <= chance;
    }

    public void GoToStartState()
    {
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

    MixSkillNode? LitLeaf => tree?.CheckEnbaledLeaf(tree.Root);

    /// <summary>Between two waves it would hit nobody: it waits for the next foe, however long that takes.</summary>
    void Strike(MixSkillNode leaf)
    {
        if (heroCompose is { Hero_1: { IsDead: false } caster } && FindTargets(caster).Count == 0) return;
        MixSkillEffect(leaf);
        GoToStopState();
    }

    /// <summary>A whole tree that vanishes has struck, for all that the client knows.</summary>
    void TellLoss(MixSkillNode leaf)
    {
        leaf.Enabled = false;
        BroadcastTreeInfo();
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
