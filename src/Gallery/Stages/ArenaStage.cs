/*
 * Shows two line-ups through the stage's preview tool. The buttons call Show, which sets the
 * layout, the position and then the heroes; Look presses such a button and waits until the right
 * number of heroes stands there.
 */
using System.Linq;
using Platform.Core;

namespace Gallery.Stages;

/// <summary>Two line-ups on two small stages, in both layouts.</summary>
public sealed class ArenaStage : StageScene
{
    /// <summary>
    /// Five entries against six, parted by bars, with the hero's id in the middle.
    /// </summary>
    const string Ours = "1,1003,0|2,1001,0|3,1004,0|4,1005,0|5,1002,0", Theirs = "7,1002,0|8,1005,0|9,1001,0|10,1004,0|11,1003,0|12,1002,0";

    ArenaActorPreviewTool tool = null!;

    public override string Title => "阵容 · line-ups before a fight";

    protected override void Build()
    {
        Build("Arena");
        tool = Stage.Get<ArenaActorPreviewTool>()!;
        Button("排行", () => Show("Rank", Ours, false));
        Button("队伍", () => Show("Team", Theirs, false));
        Button("近看", () => Show("Rank", Theirs, true));
        Look("排行", "RankState", 2, 5);
        Look("队伍", "TeamState", 3, 6);
        Look("近看", "RankState", 2, 6);
        // Repeated after a line-up of six: a hero left over from it would make the count 6 instead
        // of 5.
        Look("排行", "RankState", 2, 5);
    }

    void Show(string state, string heroes, bool detail)
    {
        tool.SetShowState(state);
        tool.UseArenaDetailPos(detail);
        tool.ShowArenaActors(heroes);
    }

    void Look(string button, string layout, int left, int all)
    {
        Press(button);
        WaitUntil($"{all} stand there, {left} of them on the left", () => Heroes("ActorNode") == all && Heroes($"ActorNode/{layout}/ActorPreview1") == left);
    }

    /// <summary>
    /// A preview whose hero id is 0 counts as an empty place.
    /// </summary>
    int Heroes(string below) => Stage.Transform.Find(below)!.Object.AllInChildren<ActorPreview>().Count(hero => hero.GetHeroId() != 0);
}
