/*
 * Models a bow on five bones and derives its movement from the archer's. For each frame of a take,
 * Follow finds where the string is held, bends the limbs to suit and places the arrow. Build binds
 * the mesh to the same bones, so Follow moves the bow only by setting bones. The numbers of the
 * bones are the order in which Bones adds them.
 */
using Figures.Bones;
using Figures.Shapes;

namespace Figures.People;

/// <summary>Bends when the string is drawn; the arrow shows only while the hand holds it.</summary>
static class Bow
{
    const int Grip = 0, String = 1, Upper = 2, Lower = 3, Arrow = 4;
    const float Half = .78f, Brace = -.28f;

    /// <summary>
    /// Must stay above Weapon: static fields are set from top to bottom, and Weapon takes this one
    /// over when it is made.
    /// </summary>
    static readonly Skeleton skeleton = Bones();

    public static Weapon Weapon { get; } = new("TallBow", false, Build()) { Skeleton = skeleton, Follow = take => [.. take.Frames.Select(Follow)] };

    static Skeleton Bones()
    {
        var s = new Skeleton();
        s.Add("Grip", -1, default);
        s.Add("String", Grip, V(0, 0, Brace));
        s.Add("Upper", Grip, V(0, .3f, 0));
        s.Add("Lower", Grip, V(0, -.3f, 0));
        s.Add("Arrow", Grip, V(0, 0, Brace));
        return s;
    }

    static Stance Follow(Stance archer)
    {
        var s = new Stance(skeleton);
        // The right hand as seen from the left one, which holds the bow: the difference of places,
        // turned back by the left hand's own turn.
        var hand = Rotate(Quaternion.Inverse(archer.Turns[PersonBones.WeaponL]), archer.Places[PersonBones.WeaponR] - archer.Places[PersonBones.WeaponL]);
        var nock = Mix(V(0, 0, Brace), hand, Smooth(0, 1, archer.Draw));
        // At rest the nock is at Brace and the bend is 0; pulled back to -.53 it is .25 * 32 = 8.
        // The clamp stops the limbs at 14, however far the hand goes.
        var bend = Math.Clamp((Brace - nock.Z) * 32, -4, 14);
        s.Set(Upper, skeleton.Bones[Upper].Place, Turn(0, -bend, 0));
        s.Set(Lower, skeleton.Bones[Lower].Place, Turn(0, bend, 0));
        s.Set(String, nock, Quaternion.Identity);
        s.Set(Arrow, nock, Arc(Vector3.UnitZ, V(.02f, .02f, 0) - nock));
        // Up to a draw of .3 the arrow is still there, but shrunk to a thousandth.
        s.Sizes[Arrow] = archer.Draw > .3f ? Vector3.One : new(.001f);
        return s;
    }

    static Shape Build()
    {
        var s = new Shape(200);
        s.Part().Tube([V(0, -Half - .02f, -.24f), V(0, -Half + .1f, -.3f), V(0, -Half * .55f, -.02f), V(0, -.16f, .015f), V(0, 0, 0), V(0, .16f, .015f), V(0, Half * .55f, -.02f), V(0, Half - .1f, -.3f), V(0, Half + .02f, -.24f)],
            [.01f, .017f, .026f, .024f, .028f, .024f, .026f, .017f, .01f], Rgb("6B3F2A"), [Lower, Lower, Lower, Skin.Mix(Grip, Lower, .3f), Grip, Skin.Mix(Grip, Upper, .3f), Upper, Upper, Upper], sides: 7, rings: 26);
        s.Part(.5f).Tube([V(0, -.07f, 0), V(0, .07f, 0)], [.031f, .031f], Rgb("2F2A27"), [Grip], sides: 7);
        // The string is two tubes that meet at the String bone, so pulling that bone gives a sharp
        // corner while the outer ends stay with the limbs.
        s.Part(.4f).Tube([V(0, -Half, -.28f), V(0, 0, Brace)], [.0055f, .0055f], Rgb("3A332C"), [Lower, String], sides: 4, rings: 3, round: false);
        s.Tube([V(0, 0, Brace), V(0, Half, -.28f)], [.0055f, .0055f], Rgb("3A332C"), [String, Upper], sides: 4, rings: 3, round: false);
        s.Part(.6f).Tube([V(0, 0, Brace), V(0, 0, Brace + .78f)], [.009f, .009f], Rgb("5E4632"), [Arrow], sides: 5, rings: 2);
        s.Tube([V(0, 0, Brace + .76f), V(0, 0, Brace + .89f)], [.028f, .002f], Rgb("9AA0A0"), [Arrow], sides: 6, rings: 3, round: false);
        s.Tube([V(0, 0, Brace + .03f), V(0, 0, Brace + .16f)], [.026f, .02f], Rgb("EFE7D6"), [Arrow], Vector3.UnitY, .15f, 6, 3);
        return s;
    }
}
