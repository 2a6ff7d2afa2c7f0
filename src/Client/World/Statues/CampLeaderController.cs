/// <summary>Sets the statues of one camp on their pedestals after each loading.</summary>
[Unbuilt]
public class CampLeaderController : Script
{
    /// <summary>The first place first.</summary>
    public SceneObject[] leaderNode = [];
    [NotStored] public CampLeaderStatue?[] statues = new CampLeaderStatue?[3];
    /// <summary>The second camp stands on the left.</summary>
    public bool IsLeftCamp;
}
