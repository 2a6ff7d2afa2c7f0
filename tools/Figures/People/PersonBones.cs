namespace Figures.People;

/// <summary>The one skeleton of all people, in this order.</summary>
static class PersonBones
{
    public const int Root = 0, Pelvis = 1, Spine = 2, Chest = 3, Neck = 4, Head = 5,
        ArmR = 6, ForearmR = 7, HandR = 8, WeaponR = 9, ArmL = 10, ForearmL = 11, HandL = 12, WeaponL = 13,
        ThighR = 14, ShinR = 15, FootR = 16, ThighL = 17, ShinL = 18, FootL = 19, SleeveR = 20, SleeveL = 21,
        Hair = 22, RibbonR = 26, RibbonL = 30, TailR = 34, TailL = 37, Hem = 40;

    /// <summary>Directions in which the skirt is held, each at the knee and at the hem.</summary>
    public const int HemSides = 12;
    public const int HairLength = 4, RibbonLength = 4, TailLength = 3;
}
