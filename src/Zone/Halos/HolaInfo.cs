namespace ZoneServerLib;

/// <summary>A halo on a map.</summary>
public class HolaInfo
{
    public int BuffId { get; set; }
    public int SkillLevel { get; set; }
}
