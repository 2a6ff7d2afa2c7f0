using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.People;

/// <summary>A hero, dressed and ready to move.</summary>
sealed class Person : IFigure
{
    readonly Hero hero;
    readonly PersonRig rig;
    readonly Dictionary<string, Clip<Pose>> clips;

    public Person(Hero hero)
    {
        this.hero = hero;
        rig = new PersonRig(hero.Name, hero.Look, hero.Dress);
        foreach (var w in hero.Weapons)
        {
            var length = (w.Shape.Vertices.Max(v => v.Position.Y), -w.Shape.Vertices.Min(v => v.Position.Y));
            if (w.Right) rig.Dress.WeaponR = length;
            else rig.Dress.WeaponL = length;
        }
        var body = new PersonBody(rig);
        body.Build();
        hero.Wear(new Outfit(rig, body.Shape), rig.Dress);
        Shape = body.Shape;
        clips = hero.Clips.Concat(Moves.Stage(First("std"), First("astd"))).ToDictionary(c => c.Name);

        Pose First(string name) => hero.Clips.First(c => c.Name == name).At(0);
    }

    public string Name => hero.Name;
    public string Family => "Hero";
    public float Size => hero.Look.Size;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; }
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<(string, string)> OtherNames =>
        [("preview_std", "std"), ("preview_rstd", "win"), ("preview_born", "born"), ("WHborn", "trans"), ("WHhide", "preview_recall"), ("fall", "born")];
    public IEnumerable<Held> Held =>
        hero.Weapons.Select(w => new Held(w.Name, w.Right ? PersonBones.WeaponR : PersonBones.WeaponL, w.Shape, w.Skeleton, w.Follow));

    public Take Take(string name)
    {
        var hem = new HemSwing(rig);
        return Ground.Settle(Recorder.Record(clips[name], rig.Strands, p => rig.Stand(new Joints(hero.Look, p)), (_, p) => rig.Body(new Joints(hero.Look, p)), (stance, p, step, wave) =>
        {
            var joints = new Joints(hero.Look, p);
            rig.SetHem(stance, joints, hem.Step(joints, rig.HemPoints(joints), step, wave));
        }), Shape, Skeleton);
    }
}
