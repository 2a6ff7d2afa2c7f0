/*
 * Plain data tying a smelting cost to a colour and an optional section.
 */
namespace ServerModels;

public class SoulBoneSmeltCost
{
    public int Id { get; set; }
    public int Color { get; set; }
    public int Cost { get; set; }
    public Section? Section { get; set; }
}
