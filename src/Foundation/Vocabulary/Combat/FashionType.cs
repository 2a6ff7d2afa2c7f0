/*
 * Names the fashion slots; 0 is Other, which an unset value also gives.
 */
namespace CommonUtility;

public enum FashionType
{
    Other = 0,
    Weapon = 1,
    Head = 2,
    Face = 3,
    Clothes = 4,
    Back = 5,
}
