/*
 * Builds the start page: twelve named figures around a fire, with a scrolling list of scenes in
 * front. Build lets the base make Eye and call BuildPlace, then sets up figures, tags, flames and
 * list, and queues steps and checks that run later. The field tags is shared: its count numbers
 * the figures during the loop, and a later check walks through it. A tap on a row only stores a
 * type in Chosen.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Gallery.Interface;
using Gallery.Look;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Interface;
using Platform.Maths;
using Platform.Particles;
using Platform.World;

namespace Gallery.World;

/// <summary>The first page: what the layer can do in one picture, with the list of all scenes in front of it.</summary>
public sealed class Opening : WorldScene
{
    // Right of the middle and towards the eye.
    static readonly Vector2 fire = new(-1.9f, .5f);
    static readonly Vector3 middle = new(0, 1.12f, 0);

    /// <summary>
    /// Order counts: the place in this list sets the life bar and the offset of the clip. The first
    /// part of Figure, Hero or Monster, steers how the tag is made.
    /// </summary>
    static readonly (string Name, string Figure, string Clip, float X, float Z, string Weapon, string Hand)[] cast =
    [
        ("沈磐", "Hero/Guardian", "astd", -5.3f, .9f, "TortoiseShield", "L"), ("裴惊鸿", "Hero/BladeDancer", "attack1", -4.1f, 2.9f, "ThinSword", "R"),
        ("顾长川", "Hero/Lancer", "astd", -1.9f, 3.6f, "Glaive", "R"), ("云笺", "Hero/Scribe", "skill1", .2f, 2.8f, "GreatBrush", "R"),
        ("燕疏", "Hero/Archer", "attack1", 1.3f, .9f, "TallBow", "L"), ("白露", "Hero/BladeDancer", "astd", -3.6f, -1, "ThinSword", "R"),
        ("墨影狼", "Monster/InkWolf", "astd", -6.3f, -1.3f, "", ""), ("角墨狼", "Monster/InkWolf", "attack1", 2.3f, -1.1f, "", ""),
        ("岩鬃彘", "Monster/RockBoar", "arun", -.2f, -1.3f, "", ""), ("墨蛟", "Monster/InkDragon", "astd", -2, -4.4f, "", ""),
        ("灵鹤", "Soul/SpiritCrane", "soul_loop", -5, -3.4f, "", ""), ("麒麟", "Soul/Qilin", "soul_loop", 1.2f, -3.6f, "", ""),
    ];

    readonly List<NameTag> tags = [];

    public override string Title => "画廊 Gallery";
    internal Type? Chosen { get; private set; }

    protected override void Build()
    {
        base.Build();
        var names = new Overhead(Root, Eye);
        foreach ((var name, var path, var clip, var x, var z, var weapon, var hand) in cast)
        {
            var figure = weapon.Length > 0 ? Props.Figure(path, x, z, 0, (weapon, hand)) : Props.Figure(path, x, z, 0);
            figure.Transform.LookAt(new(-fire.X, 0, fire.Y));
            figure.Get<AnimController>()!.Play(clip, 0, tags.Count * .13f);
            // Heroes share one height. Others get .2 above the top of their bounds, at most 3.7: a
            // top of 1.4 gives 1.6, one of 5 gives 3.7.
            var height = path.StartsWith("Hero") ? 2.3f : MathF.Min(3.7f, figure.GetInChildren<SkinnedRenderer>()!.LocalBounds.Max.Y + .2f);
            // Life falls from 1 for the first to .23 for the twelfth; a sixteenth would get less
            // than 0.
            tags.Add(names.Name(figure, name, 1 - tags.Count * .07f, height, path.StartsWith("Monster")));
        }
        var flames = Props.Add("Effect/burn");
        (flames.Transform.Position, flames.Transform.LocalScale) = (new(-fire.X, -.9f, fire.Y), new(1.5f));
        var sparks = flames.GetInChildren<ParticleSystem>()!;
        // Nobody burns here: the tongues stand closer.
        (sparks.Rate, sparks.ShapeSize) = (70, new(.5f, .5f, .35f));
        var list = Panel();
        WaitUntil("the fire burns", () => sparks.Count > 5);
        Do("scroll the list", () => Hand.Drag(list, new(0, 120)));
        Check("the list moved", () => list.Position.Y < .999f);
        var front = Root.Get<Canvas>()!.Camera!;
        Check("every name stands over its owner", () => tags.All(t =>
            MathF.Abs(Eye.WorldToScreen(t.Owner!.Position + t.Above).X - front.WorldToScreen(t.Transform.Position).X) < 3));
        Do("scroll it back", () => Hand.Wheel(list, 20));
    }

    protected override void BuildPlace()
    {
        Props.Add("Scene/Arena/Arena");
        // The vector has length 1 (.25 + .75 under the root), so the eye is 12 away from middle
        // and 30 degrees above it, at about (0, 7.12, 10.39). This replaces the place that the
        // base gave it.
        Eye.Transform.Position = middle + new Vector3(0, .5f, MathF.Sqrt(.75f)) * 12;
        Eye.Transform.LookAt(middle);
        Eye.Object.Add<InkCamera>();
    }

    ScrollView Panel()
    {
        var sheet = Picture(Root, "Sheet", 0, 0, 320, 640, Skin.Sheet());
        sheet.RectTransform.Place(new(1, .5f), new(-30, 0), new(320, 640));
        Text(sheet.Object, Title, 24, 16, 270, 40, 26);
        var view = Picture(sheet.Object, "View", 16, 66, 288, 556, color: Color.Clear).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        view.Horizontal = false;
        // 60 for a row and 44 for each of two headings, just as y grows below; change them
        // together, or the content no longer fits its rows.
        view.Content = Place(view.Object, "Content", 0, 0, 288, GalleryScenes.All.Count * 60 + 2 * 44);
        var y = 0;
        foreach (var list in GalleryScenes.All.ToLookup(GalleryScenes.IsShowPiece).OrderByDescending(static l => l.Key))
        {
            Text(view.Content.Object, list.Key ? "观赏 · to look at" : "试验 · checks of the engine", 4, y + 8, 280, 28, 17);
            y += 44;
            foreach (var type in list) AddRow(view.Content.Object, type, ref y);
        }
        return view;
    }

    void AddRow(SceneObject list, Type type, ref int y)
    {
        var row = Button(list, "", 0, y, 288, 54);
        Text(row.Object, type.Name, 14, 4, 260, 26, 19);
        // Title belongs to an instance, so a scene is made just to read it.
        var title = Text(row.Object, GalleryScenes.Make(type).Title, 14, 29, 268, 20, 13);
        (title.Color, title.Wraps) = (Palette.Silk, false);
        row.OnClick.Add(() => Chosen = type);
        y += 60;
    }
}
