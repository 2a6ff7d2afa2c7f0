/// <summary>The name plate over a statue.</summary>
[Unbuilt]
public class CampLeaderTitle : Script
{
    public void Init(CampLeaderStatue statue, float offsetX, float offsetY, WorshipShowData? entry) { }
    public void BindPosition(Vector3 worldPosition) { }
}
