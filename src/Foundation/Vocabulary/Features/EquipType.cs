/*
 * Names the equipment slots; Head is 1 here but 2 in FashionType.
 */
namespace EnumerateUtility;

public enum EquipType
{
    Head = 1,
    Ring = 2,
    Cuff = 3,
    Shoe = 4,
}
