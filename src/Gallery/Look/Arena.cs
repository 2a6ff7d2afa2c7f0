namespace Gallery.Look;

using System;
using System.Linq;
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Files;
using Platform.Graphics;
using Platform.Objects;

/// <summary>A fight above the mist.</summary>
public sealed class Arena : GalleryScene
{
    public override string Title => "云栖墨台 · a fight above the mist";

    Camera eye = null!;

    protected override void Build()
    {
        Objects.Copy(Resources.Load<SceneObject>("Scene/Arena/Arena")!);
        eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
        Vector3 middle = new(0, 1.12f, 0);
        eye.Transform.Position = middle + new Vector3(0, .5f, MathF.Sqrt(.75f)) * 12;
        eye.Transform.LookAt(middle);
        eye.FieldOfView = 42;
        eye.Object.Add<InkCamera>().Finish = Enum.Parse<Finish>(Environment.GetEnvironmentVariable("FINISH") ?? "Fine");

        Hero("Guardian", .95f, .35f, 78, "astd", ("TortoiseShield", "L"), ("RibbedRod", "R"));
        Hero("BladeDancer", 0, -1.4f, 78, "attack1", ("ThinSword", "R"));
        Hero("Lancer", 2.35f, 2.2f, 80, "attack1", ("Glaive", "R"));
        Hero("Scribe", -4, .05f, 48, "skill1", ("GreatBrush", "R"));
        Hero("Archer", -2.65f, 2.6f, 78, "attack1", ("TallBow", "L"));
        Put("Monster/InkWolf", -1.7f, .3f, -74, "attack1");
        Put("Monster/RockBoar", .18f, 2.8f, -84, "run");
        Put("Monster/InkWolf", 4.75f, 1.9f, -80, "injured");
        Put("Monster/InkDragon", 4.5f, -3.2f, -60, "astd");
    }

    static SceneObject Hero(string name, float x, float z, float turn, string clip, params (string Name, string Hand)[] weapons)
    {
        SceneObject hero = Put("Hero/" + name, x, z, turn, clip);
        foreach ((string weapon, string hand) in weapons)
        {
            SceneObject held = Objects.Copy(Resources.Load<SceneObject>($"Character/Weapon/{weapon}/{weapon}")!, hero.AllInChildren<Transform>(true).First(t => t.Name == "Dummy_Weapon_" + hand));
            held.Get<AnimController>()?.Play(clip);
        }
        return hero;
    }

    // Places as on the picture: x to the right, z towards the eye.
    static SceneObject Put(string path, float x, float z, float turn, string clip)
    {
        SceneObject figure = Objects.Copy(Resources.Load<SceneObject>($"Character/{path}/{AssetPath.Last(path)}")!);
        (figure.Transform.Position, figure.Transform.EulerAngles) = (new(-x, 0, z), new(0, -turn, 0));
        figure.Get<AnimController>()!.Play(clip);
        return figure;
    }
}
