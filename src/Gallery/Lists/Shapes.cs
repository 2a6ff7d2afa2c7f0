/*
 * Sets out four kinds of drawing in one window: round portraits, gradient texts, an effect cut off
 * by its frame, and a player for picture sequences. Build makes the window, then every helper
 * fills its own corner of it. Circles and Gradients are there to be looked at, while Cut and
 * Frames also hand over steps with checks. The end of a sequence is learned from an event, so its
 * listener is added before the step that plays.
 */
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Gallery.Basics;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Text;
using Gradient = Platform.Animation.Gradient;

namespace Gallery.Lists;

/// <summary>Circles and rings, gradients, an effect that its frame cuts, frame pictures.</summary>
public sealed class Shapes : Skins.SheetScene
{
    public override string Title => "方圆 · circles, gradients, cut effects, frame pictures";

    protected override void Build()
    {
        base.Build();
        ReadTables();
        var sheet = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(sheet, "Title", "方圆");
        Circles(sheet);
        Gradients(sheet);
        Cut(sheet);
        Frames(sheet);
    }

    void Circles(SceneObject sheet)
    {
        string[] names = ["Guardian", "Lancer", "Archer"];
        for (var i = 0; i < names.Length; i++)
        {
            var face = Circle(sheet, 90 + i * 210, 150, names[i]);
            face.segements = 60;
            // The first portrait keeps its defaults; the second gets a thickness of 30 without
            // fill, the third the same thickness with fill.
            if (i > 0) (face.fill, face.thickness) = (i == 2, 30);
            if (i < 2) continue;
            face.Object.Add<EachFrame>().Show = () =>
            {
                // Runs from 0 to 1 every three seconds: at 7.5 seconds, 2.5 % 1 gives 0.5. Marking
                // the vertices dirty asks for a mesh with the new share.
                face.fillPercent = Time.RealNow / 3 % 1;
                face.SetVerticesDirty();
            };
        }
    }

    void Gradients(SceneObject sheet)
    {
        (float, UIGradientController.GradientType)[] kinds =
            [(720, UIGradientController.GradientType.Horizontal), (1080, UIGradientController.GradientType.Vertical)];
        foreach (var (x, kind) in kinds)
        {
            var text = Text(sheet, "朝霞", x, 150, 330, 180, 132, TextAlign.MiddleCenter);
            text.Color = Platform.Maths.Color.White;
            var gradient = text.Object.Add<UIGradientController>();
            (gradient._gradientType, gradient._gradientColor) = (kind, Gradient.Parse("#DB3A22 0; #EDAA22 0.5; #1FA287 1"));
        }
    }

    void Cut(SceneObject sheet)
    {
        var frame = Picture(sheet, "Frame", 90, 420, 540, 390, Sprite("Skin", "Well"));
        var mask = frame.Object.Add<UIEffectMask>();
        // Ends 30 short of the right edge of the frame, which is 540 wide, so an effect that
        // spreads further than that has to be cut.
        var spark = Place(frame.Object, "Spark", 500, 120, 10, 10);
        Do("put an effect at the edge", () =>
        {
            var effect = UI.AddEffect(spark, "Eff_UI_Guangbiao");
            mask.UpdateEffectObject(effect!);
        });
        Check("the frame cuts it", () =>
        {
            PropertyBlock values = new();
            spark.Object.GetInChildren<Renderer>()!.GetBlock(values);
            // Reads back what the renderer was really given. The second half rules out a match of
            // two zeros, which would pass if no bounds had been worked out.
            return values.GetFloat("_MaxX") == mask.MaxX && mask.MaxX > mask.MinX;
        });
    }

    void Frames(SceneObject sheet)
    {
        var player = Picture(sheet, "Frames", 960, 480, 240, 240).Object.Add<TowerAnim>();
        player.image = player.Object.Get<Image>();
        // Five sprites, so index 4 is the last one; the wait below relies on that and would fail
        // with an exception on a shorter sheet.
        player.list.Add(new() { name = "faces", aniSpeed = 0.25f, sprite = [.. Resources.Load<SpriteSheet>("UI/Portraits")!.Sprites.Take(5)] });
        var passes = 0;
        EventManager.AddListener(EventConst.UI_TOWER_ANIM_PLAY_END, _ => passes++);
        Do("play the pictures once", () => player.PlayAnim("faces", false));
        // One end event and the last picture still showing: the sequence ran through once and
        // stopped there.
        WaitUntil("all were shown", () => passes == 1 && player.image!.Sprite == player.list[0].sprite[4]);
        Do("play them for ever", () => player.PlayAnim("faces", true));
    }

    CircleImage Circle(SceneObject sheet, float x, float y, string name)
    {
        var rect = Place(sheet, name, x, y, 180, 180);
        rect.SetPivot(new Vector2(0.5f));
        var circle = rect.Object.Add<CircleImage>();
        circle.sprite = Sprite("Portraits", name);
        return circle;
    }
}
