/*
 * Shows labels on two sheets, plain and outlined ones on the left, links and alignment on the
 * right. Build makes both sheets before the helpers fill them at fixed places, so a helper that
 * grows taller runs into the next one. The link test goes through a LinkTeller, whose callback
 * writes both the visible answer and the variable that the check reads.
 */
using System.Numerics;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.Text;

namespace Gallery.Interface;

/// <summary>What texts can do: sizes, borders, colours, links, pictures, wrapping, rare signs.</summary>
public sealed class Texts : InterfaceScene
{
    const string Poem = "君不见黄河之水天上来，奔流到海不复回。君不见高堂明镜悲白发，朝如青丝暮成雪。（人生得意须尽欢，莫使金樽空对月。）";

    public override string Title => "文字 · text in every form";

    protected override void Build()
    {
        base.Build();
        SceneObject left = Picture(Root, "Left", 30, 30, 590, 660, Skin.Sheet()).Object, right = Picture(Root, "Right", 660, 30, 590, 660, Skin.Sheet()).Object;
        Sizes(left);
        Borders(left);
        Links(right);
        Alignment(right);
    }

    void Sizes(SceneObject panel)
    {
        float y = 20;
        foreach (var size in (float[])[12, 15, 20, 28, 40, 50])
        {
            Text(panel, $"{size} 云栖墨台 Ink 0123", 30, y, 540, size * 1.5f, size);
            // The six sizes add up to 165, so y ends at 20 + 165 * 1.45 + 6 * 2 = 271.25, which
            // leaves room for the rare signs above the numbers at 355.
            y += size * 1.45f + 2;
        }
        Text(panel, "生僻字 𠀀𠮷 龘靐 · 표 ひらがな Ωж · 😀🐉", 30, y + 5, 540, 40, 24);
    }

    void Borders(SceneObject panel)
    {
        string[] words = ["7205", "暴 18642", "+860"];
        Color[] colors = [Color.White, Palette.Vermilion, Palette.Jade];
        for (var i = 0; i < words.Length; i++)
        {
            var number = Text(panel, words[i], 30 + i * 180, 355, 190, 70, 36);
            (number.Color, number.OutlineWidth, number.OutlineColor) = (colors[i], 4, i == 1 ? Palette.Gold : Palette.Ink);
        }
        var dark = Picture(panel, "Dark", 30, 440, 530, 190, color: Palette.Ink);
        var text = Text(dark.Object, Poem, 20, 10, 490, 170, 22, TextAlign.UpperLeft);
        (text.Color, text.LineSpacing) = (Palette.Paper, 1.1f);
        // The 490 is the width given to the text above; change both together.
        Check("a long text breaks into lines inside its rectangle", () => text.Lines.Lines.Count > 2 && text.Lines.Width <= 490);
    }

    void Links(SceneObject panel)
    {
        var clicked = "";
        var coin = Skin.Coin();
        var answer = Text(panel, "", 30, 130, 530, 40);
        var rich = Place(panel, "Rich", 30, 30, 530, 100).Object.Add<RichLabel>();
        (rich.FontSize, rich.Color, rich.Sprites) = (24, Palette.Ink, new SpriteSheet { Sprites = [coin] });
        // The sprite's name must be the one Skin.Coin gives its sprite, and the link ids are what
        // LinkTeller passes on.
        rich.Text = "<link=\"hero\"><color=#DB3A22>[顾长川]</color></link> 以 <sprite name=\"coin\"> 300 买下 <link=\"sword\"><color=#1FA287>[青锋剑]</color></link>，点一点名字。";
        // LinkTeller looks for the RichLabel on its own object, so it has to sit here. The
        // assignment inside the string keeps the id for the check.
        rich.Object.Add<LinkTeller>().Tell = id => answer.Text = $"点到了：{clicked = id}";
        Do("click the second link", () => ClickLink(rich, 1));
        Check("its id arrived", () => clicked == "sword");
    }

    static void Alignment(SceneObject panel)
    {
        for (var i = 0; i < 9; i++)
        {
            // Three to a row: i = 5 is column 2, row 1, at x 390 and y 300. The same i picks the
            // alignment, so the nine boxes run through the values 0 to 8.
            var box = Picture(panel, "Box", 30 + i % 3 * 180, 190 + i / 3 * 110, 170, 100, Skin.Slip(), Palette.Mist);
            Text(box.Object, "左中右\n上下", 6, 4, 158, 92, 20, (TextAlign)i);
        }
        var narrow = Picture(panel, "Narrow", 30, 530, 530, 100, Skin.Slip(), Palette.Paper);
        var cut = Text(narrow.Object, Poem, 10, 6, 510, 88, 20, TextAlign.UpperLeft);
        cut.Truncates = true;
    }
}
