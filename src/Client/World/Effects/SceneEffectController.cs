/// <summary>Lets a group of decorative effects run only while the player is near.</summary>
[Unbuilt]
public class SceneEffectController : Script
{
    public bool isParticle;
    /// <summary>Added to the radius of the group.</summary>
    public int offset = 20;
    public bool isAni;
    public int aniOffSet = 20;
    /// <summary>Frames from one look to the next, at least 1.</summary>
    public int updateRate = 5;

    /// <summary>Measures the group anew.</summary>
    public void OnEnterZone() { }
}
