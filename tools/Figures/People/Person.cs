namespace Figures.People;

using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

/// <summary>A hero, dressed and ready to move.</summary>
sealed class Person : IFigure
{
    // Loops run a few rounds first, until cloth and hair repeat themselves too.
    const int Rounds = 3;

    readonly Hero hero;
    readonly PersonRig rig;
    readonly Dictionary<string, Clip<Pose>> clips;

    public Person(Hero hero)
    {
        this.hero = hero;
        rig = new PersonRig(hero.Name, hero.Look, hero.Dress);
        foreach (Weapon w in hero.Weapons)
        {
            (float, float) length = (w.Shape.Vertices.Max(v => v.Position.Y), -w.Shape.Vertices.Min(v => v.Position.Y));
            if (w.Right) rig.Dress.WeaponR = length;
            else rig.Dress.WeaponL = length;
        }
        var body = new PersonBody(rig);
        body.Build();
        hero.Wear(new Outfit(rig, body.Shape), rig.Dress);
        Shape = body.Shape;
        clips = hero.Clips.ToDictionary(c => c.Name);
    }

    public string Name => hero.Name;
    public string Family => "Hero";
    public float Size => hero.Look.Size;
    public Skeleton Skeleton => rig.Skeleton;
    public Shape Shape { get; }
    public IReadOnlyList<string> ClipNames => [.. clips.Keys];
    public IEnumerable<(string, int, Shape)> Held =>
        hero.Weapons.Select(w => (w.Name, w.Right ? PersonBones.WeaponR : PersonBones.WeaponL, w.Shape));

    public Take Take(string name)
    {
        Clip<Pose> clip = clips[name];
        int count = (int)MathF.Round(clip.Length * clip.Rate);
        float step = clip.Length / count, waves = MathF.Max(1, MathF.Round(clip.Length * .65f)) * Circle / count;
        Swing[] swings = [.. rig.Strands.Select(s => new Swing(s))];
        var hem = new HemSwing();
        var frames = new List<Stance>();
        for (int i = clip.Loop ? -count * Rounds : -clip.Rate; i <= count; i++)
        {
            float time = clip.Loop ? (i + count * Rounds) % count * step : Math.Max(0, i * step);
            var joints = new Joints(hero.Look, clip.At(time));
            Stance stance = rig.Stand(joints);
            Capsule[] body = rig.Body(joints);
            foreach (Swing swing in swings) swing.Step(stance, step, i * waves, body);
            rig.SetHem(stance, joints, hem.Step(joints, rig.HemPoints(joints), step, i * waves));
            if (i >= 0) frames.Add(stance);
        }
        if (clip.Loop) frames[^1] = frames[0];
        return new(name, clip.Length, clip.Loop, frames);
    }
}
