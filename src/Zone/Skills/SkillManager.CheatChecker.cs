namespace ZoneServerLib;

public partial class SkillManager
{
    /// <summary>For a judge of suspicious cast requests; battles on the player's own machine have none.</summary>
    public class CheatChecker
    {
        public int ErrorCount { get; set; }
        public int ErrorLog { get; set; }
        public DateTime LastLogTime { get; set; }
    }

    readonly CheatChecker cheatChecker = new();
}
