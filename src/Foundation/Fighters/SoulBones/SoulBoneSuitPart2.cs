using System.Collections.Generic;

namespace ServerModels;

/// <summary>What several bones of one colour, beast and prefix worn together add.</summary>
public class SoulBoneSuitPart2
{
    public int Id { get; set; }
    public int Color { get; set; }
    public int PartCount { get; set; }
    public List<int> NatureTypes = [];
    public int Percent { get; set; }
    public int Animal { get; set; }
    public int Prefix { get; set; }
}
