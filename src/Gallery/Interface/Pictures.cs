/*
 * Fills one sheet from top to bottom: ways to draw a sprite, then partial fills beside masks, then
 * cards faded by their groups. Build makes the sheet first, as the four helpers place their
 * children on it in its own units. Masks and Groups also hand delegates to Do and Check, which
 * work on the very objects laid out here. Their order counts: the last check looks for what the
 * step before it has changed.
 */
using System.Numerics;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Text;

namespace Gallery.Interface;

/// <summary>Images of every kind, masks, groups, and meshes made by hand.</summary>
public sealed class Pictures : InterfaceScene
{
    public override string Title => "图像与遮罩 · images and masks";

    protected override void Build()
    {
        base.Build();
        var sheet = Picture(Root, "Sheet", 30, 30, 1220, 660, Skin.Sheet()).Object;
        Kinds(sheet);
        Fillings(sheet);
        Masks(sheet);
        Groups(sheet);
    }

    static void Caption(SceneObject sheet, string text, float x, float y) => Text(sheet, text, x, y, 180, 30, 15, TextAlign.MiddleCenter);

    static void Kinds(SceneObject sheet)
    {
        Picture(sheet, "Simple", 30, 30, 180, 110, Skin.Slip(), Palette.Gold).Kind = ImageKind.Simple;
        Picture(sheet, "Sliced", 230, 30, 180, 110, Skin.Slip(), Palette.Gold);
        Picture(sheet, "Tiled", 430, 30, 180, 110, Skin.Slip(), Palette.Gold).Kind = ImageKind.Tiled;
        // The ring's sprite is square, so in a box of 180 by 110 it comes out 110 by 110 and stays
        // round.
        Picture(sheet, "Aspect", 630, 30, 180, 110, Skin.Ring(), Palette.Gold).PreserveAspect = true;
        Place(sheet, "Star", 860, 30, 110, 110).Object.Add<Star>().Color = Palette.Vermilion;
        Picture(sheet, "Dusk", 1010, 30, 180, 110).Object.Add<Dusk>();
        string[] names = ["拉伸 simple", "九宫 sliced", "平铺 tiled", "保持比例 aspect", "自绘 own mesh", "渐变 modifier"];
        // Steps of 196 follow pictures that are not evenly spaced: the first and last captions
        // match exactly (30 and 30 + 5 * 196 = 1010), those between are off by 12 at most.
        for (var i = 0; i < names.Length; i++) Caption(sheet, names[i], 30 + i * 196, 145);
    }

    static void Fillings(SceneObject sheet)
    {
        for (var i = 0; i < 5; i++)
        {
            var image = Picture(sheet, "Filled", 40 + i * 130, 195, 100, 100, Skin.Slip(), Palette.Jade);
            (image.Kind, image.FillMethod, image.FillAmount) = (ImageKind.Filled, (FillMethod)i, 0.7f);
            Caption(sheet, $"{(FillMethod)i}", i * 130, 300);
            image.Object.Add<Breathing>();
        }
    }

    void Masks(SceneObject sheet)
    {
        var round = Picture(sheet, "Round", 720, 195, 120, 120, Skin.Disc(), Palette.Mist);
        round.Object.Add<Mask>();
        // The same disc moved by 20 inside the first, so the words show just where the two discs
        // overlap.
        var inside = Picture(round.Object, "Inside", 20, 20, 120, 120, Skin.Disc(), Palette.Vermilion);
        inside.Object.Add<Mask>();
        Text(inside.Object, "云栖墨台云栖墨台云栖墨台", 0, 0, 120, 120, 28);
        Caption(sheet, "形状 two shapes", 690, 320);

        var window = Place(sheet, "Window", 900, 195, 120, 120).Object.Add<RectMask>();
        Picture(window.Object, "Back", 0, 0, 120, 120, color: Palette.Mist);
        var turned = Picture(window.Object, "Turned", 20, 20, 120, 120, Skin.Slip(), Palette.Jade);
        turned.Transform.LocalEulerAngles = new Vector3(0, 0, 20);
        Caption(sheet, "矩形 rectangle", 870, 320);

        var tilted = Place(sheet, "Tilted", 1070, 195, 110, 110).Object.Add<RectMask>();
        tilted.Transform.LocalEulerAngles = new Vector3(0, 0, -15);
        // Reaches from -50 to 170 across a window of 110, so the edge one sees is the mask's and
        // not the picture's own.
        var back = Picture(tilted.Object, "Back", -50, -50, 220, 220, color: Palette.Gold);
        Text(back.Object, "斜的窗", 55, 90, 120, 40, 30);
        Caption(sheet, "斜的 turned", 1040, 320);
        Do("look at the cut-off corner", () => Hand.Move(Hand.CenterOf(window)));
        Check("what a mask hides is not hit", () =>
        {
            // The window is 120 wide, so 70 from its centre is 10 past its edge, where the shifted
            // picture would still lie if nothing cut it. The factor turns units of the layout into
            // pixels: at a height of 1440, 70 becomes 140.
            var outside = Hand.CenterOf(window) + new Vector2(70, 0) * (Hand.Height / 720f);
            return HitTest.First(Hand.CenterOf(turned), out _) == turned && HitTest.First(outside, out _) != turned;
        });
    }

    void Groups(SceneObject sheet)
    {
        Material grey = new(Shader.Find("UI/Gray")!);
        for (var i = 0; i < 4; i++)
        {
            var card = Picture(sheet, "Card", 40 + i * 290, 390, 260, 220, Skin.Sheet());
            Text(card.Object, $"{100 - i * 25} %", 20, 20, 200, 50, 32);
            Button(card.Object, "按钮", 20, 120, 140);
            Picture(card.Object, "Coin", 180, 24, 52, 52, Skin.Coin()).Material = i % 2 == 0 ? null : grey;
            card.Object.Add<CanvasGroup>().Alpha = 1 - i * 0.25f;
        }
        // Looked up after the loop, when all four cards exist, so that the last group is the card
        // at 25 %.
        var last = sheet.AllInChildren<CanvasGroup>()[^1];
        Do("let the pointer through the last card", () => last.BlocksRaycasts = false);
        Check("the sheet behind is hit", () => HitTest.First(Hand.CenterOf(last), out _)?.Name == "Sheet");
    }
}
