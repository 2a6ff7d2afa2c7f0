/// <summary>Plays every effect of a folder and removes from the copies what never shows.</summary>
[Unbuilt]
public class CheckAllEffStart : Script
{
    public string path = "Effect/Eff_Prefab/";
    /// <summary>Seconds from one effect to the next.</summary>
    public float waitTime = 3;
}
