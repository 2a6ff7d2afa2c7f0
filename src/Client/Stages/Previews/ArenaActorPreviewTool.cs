/// <summary>A line-up of heroes on two small stages side by side.</summary>
public class ArenaActorPreviewTool : Script
{
    public RawImage? targetImage1, targetImage2;

    /// <summary>Call it before the first line-up.</summary>
    /// <param name="state">"Rank" puts two heroes on the first stage, anything else three.</param>
    [Unbuilt] public void SetShowState(string state) { }
    /// <param name="param">Uid, hero and god id of each hero: "7,12,0|7,15,3".</param>
    [Unbuilt] public void ShowArenaActors(string? param) { }
    /// <summary>For the heroes shown from now on.</summary>
    [Unbuilt] public void UseArenaDetailPos(bool use) { }
}
