/*
 * Ties a delay to a key, an instance and a skill, unchecked.
 */
namespace ZoneServerLib;

public class SkillDelayInfo
{
    public string Key { get; set; } = "";
    public int InstanceId { get; set; }
    public int SkillId { get; set; }

    /// <summary>Seconds.</summary>
    public float Delay { get; set; }
}
