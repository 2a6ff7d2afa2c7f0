/*
 * Plain data for a suit bonus; NatureTypes starts as an empty list, while Section stays null until
 * assigned.
 */
using System.Collections.Generic;

namespace ServerModels;

/// <summary>What several bones worn together add.</summary>
public class SoulBoneSuitPart
{
    public int Id { get; set; }
    public Section? Section { get; set; }
    public int PartCount { get; set; }
    public List<int> NatureTypes = [];
    public int Percent { get; set; }
}
