/*
 * Sets up a villager who holds an open scroll before him with both hands. The scroll belongs to
 * the right hand alone; the left one is only posed beside it, so both swing by the same tiny
 * amount to stay together. Dress is not overridden, since nothing he wears needs a loose line.
 */
using static Figures.People.PersonBones;

namespace Figures.People.Folk;

/// <summary>Reads while he walks: a pale gown with dark borders, a square cap.</summary>
sealed class Student : Villager
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.02f, Bulk = .9f, Shoulder = .175f, Skin = Rgb("F0D6BC"), Robe = Rgb("D5D9CF"), Lining = Rgb("F4EEDF"), Trim = Rgb("2F3A4A"), Band = Rgb("8E9AA2"), Hem = Rgb("2F3A4A"), Legs = Rgb("CFC8B6"),
        Boots = Rgb("2B2A2C"), Sash = Rgb("2F3A4A"), Skirt = .96f, Flare = .22f, Folds = 7, WideSleeves = true,
    };

    /// <summary>
    /// Head bends by 20 towards the scroll, and the bend stays in each clip because they all start
    /// from this pose.
    /// </summary>
    protected override Pose Stand { get; } = new()
    {
        Chest = V(0, 6, 0), Head = V(4, 20, 0), HandR = V(-.08f, -.2f, .32f), ElbowR = V(-1, -.8f, 0), WeaponR = V(0, 1, -.25f), HandL = V(.08f, -.24f, .33f), ElbowL = V(1, -.8f, 0),
    };

    protected override (float R, float L) Swing => (.02f, .02f);

    public override void Wear(Outfit o, Dress d)
    {
        o.Face.Hair(.46f);
        // Four sides make the tube square, and it widens from .085 to .092 on its way up.
        o.Shape.Part().Tube([o.R.AtHead(0, .13f, -.03f), o.R.AtHead(0, .25f, -.035f)], [.085f, .092f], Look.Sash, [Head], flat: .8f, sides: 4, rings: 2, round: false);
        new Wares(o, true).Scroll();
    }
}
