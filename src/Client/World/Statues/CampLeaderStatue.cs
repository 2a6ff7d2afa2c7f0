/// <summary>A leader's hero in stone.</summary>
public class CampLeaderStatue : Script
{
    protected WorshipShowData? worshipData;
    protected SceneObject? mObject;

    public int GetUid() => worshipData?.PcUid ?? 0;
    public WorshipShowData? GetWorshipShowData() => worshipData;
    public SceneObject? GetModelRoot() => mObject;

    [Unbuilt] public void InitHeroActor(WorshipShowData entry) => worshipData = entry;
    [Unbuilt] public virtual void UpdateCollider() { }
}
