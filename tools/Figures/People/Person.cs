/*
 * Assembles one figure from a Role and records its clips. The constructor measures the weapons
 * into rig.Dress, builds the body, lets the role add its clothes to the same shape and collects
 * the clips by name. Take then records one of them, stepping the hem along with the body, and
 * passes the result through Ground.Settle.
 */
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.People;

/// <summary>Somebody dressed and ready to move.</summary>
sealed class Person : IFigure
{
    readonly Role role;
    readonly PersonRig rig;
    readonly Dictionary<string, Clip<Pose>> clips;

    public Person(Role role)
    {
        this.role = role;
        rig = new PersonRig(role.Name, role.Look, role.Dress);
        foreach (var w in role.Weapons)
        {
            // How far the weapon reaches above and below its origin: vertices from y -.2 to 1.1
            // give (1.1, .2).
            var length = (w.Shape.Vertices.Max(v => v.Position.Y), -w.Shape.Vertices.Min(v => v.Position.Y));
            if (w.Right) rig.Dress.WeaponR = length;
            else rig.Dress.WeaponL = length;
        }
        var body = new PersonBody(rig);
        body.Build();
        role.Wear(new Outfit(rig, body.Shape), rig.Dress);
        Shape = body.Shape;
        var all = role.Clips;
        if (role is Hero) all = all.Concat(Moves.Stage(First("std"), First("astd")));
        // Clip names must be unique, as ToDictionary throws on a duplicate.
        clips = all.ToDictionary(c => c.Name);

        // Throws if there is no clip of that name, so a Hero needs both std and astd.
        Pose First(string name) => role.Clips.First(c => c.Name == name).At(0);
    }

    public string Name => role.Name;
    public string Family => role.Family;
    public float Size => role.Look.Size;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; }
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<(string, string)> OtherNames => role.OtherNames;
    public IEnumerable<Held> Held =>
        role.Weapons.Select(w => new Held(w.Name, w.Right ? PersonBones.WeaponR : PersonBones.WeaponL, w.Shape, w.Skeleton, w.Follow));

    public Take Take(string name)
    {
        // Made anew for each take, so the swing of one clip does not run on into the next.
        var hem = new HemSwing(rig);
        return Ground.Settle(Recorder.Record(clips[name], rig.Strands, p => rig.Stand(new Joints(role.Look, p)), (_, p) => rig.Body(new Joints(role.Look, p)), (stance, p, step, wave) =>
        {
            var joints = new Joints(role.Look, p);
            rig.SetHem(stance, joints, hem.Step(joints, rig.HemPoints(joints), step, wave));
        }), Shape, Skeleton);
    }
}
