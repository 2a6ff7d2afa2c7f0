/// <summary>A leader of a camp, as shown to all.</summary>
public class WorshipShowData
{
    public int PcUid;
    /// <summary>In the language of the moment.</summary>
    public string Name { get => Words.NameOf(PcUid, field); set; } = "";
    /// <summary>1 to 3 stand as statues.</summary>
    public int Rank;
    public int HeroId = 6;
    public int Camp;
    public int Level;
    /// <summary>Battle power.</summary>
    public int ShowValue;
    public int Icon;
    /// <summary>From 1 on the hero shows its god form.</summary>
    public int GodId;

    public bool IsCorvaneCamp() => Camp == 1;
}
