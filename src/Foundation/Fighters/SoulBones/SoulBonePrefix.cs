/*
 * Plain data for a prefix; Section stays null until it is assigned.
 */
namespace ServerModels;

public class SoulBonePrefix
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public Section? Section { get; set; }
    public int Num { get; set; }
    public int Color { get; set; }
}
