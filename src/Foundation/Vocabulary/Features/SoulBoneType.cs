/*
 * The six body places for soul bones, numbered from 1.
 */
namespace EnumerateUtility;

public enum SoulBoneType
{
    Skull = 1,
    RightHand = 2,
    RightLeg = 3,
    Body = 4,
    LeftHand = 5,
    LeftLeg = 6,
}
