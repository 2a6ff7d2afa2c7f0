namespace Gallery.Look;

using System;
using System.Linq;
using System.Numerics;
using Gallery.Interface;
using Gallery.World;
using Looks;
using Platform.Animation;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Text;
using Platform.Tweens;
using Platform.World;

/// <summary>Five heroes against a dragon and its beasts, again and again: everybody strikes in the same moment.</summary>
public sealed class Arena : InterfaceScene
{
    const int Ui = 5;
    /// <summary>Seconds into each round.</summary>
    const float Strike = 1.2f;

    public override string Title => "云栖墨台 · a fight above the mist";

    Camera eye = null!;

    protected override void Build()
    {
        base.Build();
        Root.Layer = Ui;
        Camera front = Root.Get<Canvas>()!.Camera!;
        (front.CullingMask, front.Clear, front.Depth) = (1 << Ui, ClearMode.Depth, 10);
        Add("Scene/Arena/Arena");
        eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
        Vector3 middle = new(0, 1.12f, 0);
        eye.Transform.Position = middle + new Vector3(0, .5f, MathF.Sqrt(.75f)) * 12;
        eye.Transform.LookAt(middle);
        (eye.FieldOfView, eye.CullingMask) = (42, ~(1 << Ui));
        eye.Object.Add<InkCamera>();

        SceneObject wolf = Figure("Monster/InkWolf", -1.7f, .3f, -74), struck = Figure("Monster/InkWolf", 4.75f, 1.9f, -80);
        wolf.Add<Cues>().Play(0, "astd").Play(Strike - .35f, "skill1").Play(2.3f, "astd");
        struck.Add<Cues>().Play(0, "astd").Play(Strike - .1f, "attack3").Play(Strike + .2f, "injured").At(Strike - .02f, () => Glow(struck, 2.5f)).At(Strike + .18f, () => Glow(struck, 1)).Play(2.2f, "astd");
        SceneObject boar = Figure("Monster/RockBoar", .18f, 2.8f, -84), dragon = Figure("Monster/InkDragon", 4.5f, -3, -62);
        boar.Add<Cues>().Play(0, "arun");
        dragon.Add<Cues>().Play(0, "astd").Play(Strike - .08f, "attack1").Play(2.4f, "astd");

        SceneObject guardian = Hero("Guardian", .95f, .35f, 50, ("TortoiseShield", "L"), ("RibbedRod", "R"));
        guardian.Add<Cues>().Play(0, "astd").Play(Strike + .3f, "attack2").Play(2.5f, "astd");
        Standing(guardian, .72f, 2, 2, 3);

        SceneObject dancer = Hero("BladeDancer", 0, -1.4f, 78, ("ThinSword", "R"));
        Cues leap = dancer.Add<Cues>();
        leap.Height = Curve.Parse($"0 0; {Strike - .4f:0.00} 0 0 0; {Strike:0.00} 1.25 0 0; {Strike + .45f:0.00} 0 -2 0; 3.2 0");
        SceneObject slash = Add("Effect/slash", dancer);
        slash.Transform.LocalPosition = new(0, .5f, .1f);
        leap.Play(0, "astd").Play(Strike - .32f, "soul_end").Play(2.3f, "astd").Show(Strike - .08f, slash, 1);

        SceneObject hit = At(Add("Effect/hit"), 4.02f, 1.02f, 2.01f), lancer = Hero("Lancer", 2.35f, 2.2f, 80, ("Glaive", "R"));
        lancer.Add<Cues>().Play(0, "astd").Play(Strike - .3f, "attack1").Play(2.2f, "astd").Show(Strike - .04f, Add("Effect/thrust", lancer), 1).Show(Strike, hit, 1);
        Standing(lancer, .66f, 2, 3, 4);

        SceneObject archer = Hero("Archer", -2.65f, 2.6f, 78, ("TallBow", "L"));
        archer.Add<Cues>().Play(0, "astd").Play(Strike - .2f, "attack1").Play(2.2f, "astd").Send(Strike + .1f, Add("Effect/arrow"), Seen(-2, 1.25f, 2.6f), Seen(-.2f, .8f, 2.75f), .14f);
        Standing(archer, .62f, 1, 2, 3);

        SceneObject scribe = Hero("Scribe", -4, .05f, 48, ("GreatBrush", "R")), crane = Add("Effect/crane");
        crane.GetInChildren<AnimController>()!.Play("arun");
        scribe.Add<Cues>().Play(0, "soul_start").Play(.64f, "soul_loop").Play(2.3f, "soul_end").Show(.5f, Rings(scribe), 2)
            .Send(Strike - .3f, crane, Seen(-3, 1.5f, .3f), Seen(3.4f, 2.2f, -2.4f), 1.1f);
        SceneObject soul = Figure("Soul/SpiritCrane", -4.7f, -2.2f, 30);
        soul.GetInChildren<SkinnedRenderer>()!.SharedMaterials = [new Material(Shader.Find("CharacterShader_Rim_Alpha")!)];
        soul.Get<AnimController>()!.Play("soul_loop");

        Tag(guardian, "沈磐", .62f);
        Tag(dancer, "裴惊鸿", .88f);
        Tag(lancer, "顾长川", .74f);
        Tag(scribe, "云笺", .93f, height: 2.4f);
        Tag(archer, "燕疏", .55f);
        Tag(wolf, "墨影狼", .81f, true, 1.75f);
        Tag(boar, "岩鬃彘", .44f, true, 1.55f);
        Tag(struck, "角墨狼", .18f, true, 2.1f);
        Color white = Color.Parse("FFF9EA");
        Number(struck, "18642", 38, Color.Parse("D8381F"), Skin.Paper, new(-.2f, 2.8f, 0), 7);
        Number(dragon, "7205", 27, white, Skin.Ink, new(1.6f, 3.9f, 1.2f), 4);
        Number(wolf, "2310", 22, white, Skin.Ink, new(-.9f, 1.5f, 0), -5);
        PropertyBlock seen = new();
        WaitUntil("everybody strikes", () => hit.ActiveSelf && slash.ActiveSelf);
        Check("the struck wolf glows", () =>
        {
            struck.GetInChildren<SkinnedRenderer>()!.GetBlock(seen);
            return seen.GetFloat("_HitGlow") > 1;
        });
        WaitUntil("the effects are over", () => !hit.ActiveSelf && !slash.ActiveSelf);
        Number(guardian, "+860", 22, Color.Parse("1D8F78"), Skin.Paper, new(-.8f, 2.3f, 0));
    }

    void Tag(SceneObject who, string name, float life, bool isFoe = false, float height = 2.15f)
    {
        RectTransform place = Place(Root, name, 0, 0, 90, 30);
        place.Pivot = new(.5f, 0);
        Label label = Text(place.Object, name, 0, 0, 90, 20, 15, TextAlign.MiddleCenter);
        (label.Color, label.OutlineWidth, label.OutlineColor) = (isFoe ? Color.Parse("7A2A1D") : Skin.Ink, 2, Skin.Paper);
        Image bar = Picture(place.Object, "Life", 13, 21, 64, 7, color: Skin.Ink);
        Picture(bar.Object, "Empty", 1, 1, 62, 5, color: Color.Parse("D8CBAE"));
        Picture(bar.Object, "Full", 1, 1, 62 * life, 5, color: Color.Parse(isFoe ? "9A4636" : "4E7A58"));
        NameTag tag = place.Object.Add<NameTag>();
        (tag.Owner, tag.Eye, tag.Above) = (who.Transform, eye, new(0, height, 0));
    }

    /// <summary>Jumps up at the strike.</summary>
    void Number(SceneObject who, string text, float size, Color color, Color outline, Vector3 above, float tilt = 0)
    {
        Label label = Text(Root, text, 0, 0, 260, 60, size, TextAlign.MiddleCenter);
        (label.Color, label.OutlineWidth, label.OutlineColor) = (color, 3, outline);
        (label.RectTransform.Pivot, label.Transform.LocalEulerAngles) = (new(.5f, .5f), new(0, 0, tilt));
        NameTag tag = label.Object.Add<NameTag>();
        (tag.Owner, tag.Eye, tag.Above) = (who.Transform, eye, above);
        Tween pop = label.Transform.ScaleTo(1, .16f).Keep();
        who.Get<Cues>()!.Show(Strike + .02f, label.Object, .9f).At(Strike + .021f, () =>
        {
            label.Transform.LocalScale = new(1.7f);
            pop.Restart();
        });
    }

    static SceneObject Rings(SceneObject hero)
    {
        SceneObject set = Add("Effect/SoulRings_5", hero);
        for (int i = 1; i <= 5; i++) Add($"Effect/Eff_Hero_SoulRing_Preview_{i}", set.Transform.Find($"Eff_hunhuan_guadian2_0{i}")!.Object);
        return set;
    }

    static void Standing(SceneObject hero, float radius, params int[] colors)
    {
        for (int i = 0; i < colors.Length; i++)
        {
            SceneObject ring = Add($"Effect/Eff_Hero_SoulRing_Preview_{colors[i]}", hero);
            PropertyBlock block = new();
            block.Set("_Radius", radius + i * .16f);
            block.Set("_Height", .03f + i * .004f);
            ring.GetInChildren<Renderer>()!.SetBlock(block);
        }
    }

    static void Glow(SceneObject who, float strength)
    {
        PropertyBlock block = new();
        block.Set("_HitGlow", strength);
        block.Set("_HitColor", Color.Parse("F2CC85"));
        who.GetInChildren<SkinnedRenderer>()!.SetBlock(block);
    }

    static SceneObject Hero(string name, float x, float z, float turn, params (string Name, string Hand)[] weapons)
    {
        SceneObject hero = Figure("Hero/" + name, x, z, weapons);
        hero.Transform.EulerAngles = new(0, -turn, 0);
        return hero;
    }

    static SceneObject Figure(string path, float x, float z, float turn)
    {
        SceneObject figure = Figure(path, x, z);
        figure.Transform.EulerAngles = new(0, -turn, 0);
        return figure;
    }

    internal static SceneObject Figure(string path, float x, float z, params (string Name, string Hand)[] weapons)
    {
        SceneObject figure = At(Add($"Character/{path}/{AssetPath.Last(path)}"), x, 0, z);
        foreach ((string weapon, string hand) in weapons)
            Add($"Character/Weapon/{weapon}/{weapon}", figure.AllInChildren<Transform>(true).First(t => t.Name == "Dummy_Weapon_" + hand).Object);
        return figure;
    }

    // As on the picture: x to the right, z towards the eye.
    static Vector3 Seen(float x, float y, float z) => new(-x, y, z);

    static SceneObject At(SceneObject what, float x, float y, float z)
    {
        what.Transform.Position = Seen(x, y, z);
        return what;
    }

    internal static SceneObject Add(string path, SceneObject? parent = null) => Objects.Copy(Resources.Load<SceneObject>(path)!, parent?.Transform);
}
