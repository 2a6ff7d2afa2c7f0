/*
 * Plain writable data for one attribute: type number, value and quality.
 */
namespace ServerModels;

public class SoulBoneNature
{
    public int NatureType;
    public int Value;
    public int Quality;
}
