/*
 * Lays templates of the skin out on one page and tries them with steps. Build makes a window for
 * the bag and one for the settings, then Signs and Marks put discs, seals, bars and battle labels
 * straight on Root. Bag has Goods and People fill two pages and lets tabs switch between them. Bag
 * and Settings create their controls first and add the steps afterwards, because the steps'
 * lambdas hold on to those controls. Names, amounts and levels are samples written here, not rows
 * of the game's tables.
 */
using System;
using System.Linq;
using System.Numerics;
using Controls;
using Looks;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.Skins;

/// <summary>Every element of the game's own skin, in use.</summary>
public sealed class Skin : SheetScene
{
    /// <summary>
    /// Model is the name of a sprite in the Portraits sheet; the other two are only shown as text.
    /// </summary>
    static readonly (string Model, string Name, string Art)[] heroes =
        [("Guardian", "沈磐", "守"), ("BladeDancer", "裴惊鸿", "剑"), ("Lancer", "顾长川", "枪"), ("Scribe", "云笺", "笔"), ("Archer", "燕疏", "弓")];
    /// <summary>
    /// Matched by index with the sprites of UI/Items: a sheet with more than these 15 pictures
    /// would run past the end in Goods.
    /// </summary>
    static readonly string[] goods = ["铜钱", "玉佩", "药葫芦", "手卷", "书信", "灵草", "丹药", "魂骨", "魂环", "长剑", "皮甲", "钥匙", "木箱", "锦囊", "馒头"];

    public override string Title => "纸与墨 · the interface's skin";

    protected override void Build()
    {
        base.Build();
        Bag(Window("行囊", 36, 33, 822, 1014));
        Settings(Window("设置", 888, 33, 702, 636));
        Signs();
        Marks();
    }

    SceneObject Window(string title, float x, float y, float width, float height)
    {
        var window = Put("Control/Window", Root, x, y, width, height);
        Write(window, "Title", title);
        return window;
    }

    void Bag(SceneObject window)
    {
        // Both pages cover the same area of the window, so only one of them may be active at a
        // time.
        SceneObject things = Place(window, "Goods", 0, 0, 822, 1014).Object, people = Place(window, "People", 0, 0, 822, 1014).Object;
        Goods(things);
        People(people);
        people.SetActive(false);
        var group = Place(window, "Tabs", 42, 126, 738, 54).Object.Add<ToggleGroup>();
        Toggle[] tabs = [.. ((string[])["道具", "名册"]).Select((name, i) =>
        {
            var tab = Put("Control/Tab", group.Object, i * 174, 0);
            Write(tab, "Text", name);
            var toggle = tab.Get<Toggle>()!;
            toggle.Group = group;
            return toggle;
        })];
        // Set before the handlers are added; the pages already stand as this tab wants them.
        tabs[0].IsOn = true;
        // A toggle hands its new state to its page. When the group turns one tab off as the other
        // goes on, the old page hides by the same way.
        tabs[0].OnChanged.Add(things.SetActive);
        tabs[1].OnChanged.Add(people.SetActive);

        Do("open the list of heroes", () => Hand.Click(tabs[1]));
        // The page of heroes is hidden while this runs, so the search has to include inactive
        // objects.
        var third = people.AllInChildren<Toggle>(true)[2];
        Do("choose the third", () => Hand.Click(third));
        Check("he is chosen", () => third.IsOn);
        Do("turn the wheel", () => Hand.Wheel(third, -2));
        Do("go back to the items", () => Hand.Click(tabs[0]));
        // Goods names each slot after its sprite, which makes this path work. The check below
        // expects 丹药, at index 6 of goods, so the sprite Pill must have that index in its sheet.
        var pill = things.Part<Button>("Slots/Pill");
        Do("ask what the pill does", () => Hand.Click(pill));
        Check("the note tells it", () => things.Part<Label>("Note/Text").Text.Contains("丹药", StringComparison.Ordinal));
    }

    void Goods(SceneObject page)
    {
        Picture(page, "Page", 42, 177, 738, 543, Sprite("Skin", "Well"));
        SceneObject slots = Place(page, "Slots", 63, 201, 696, 510).Object, note = Put("Control/Note", page, 42, 741, 738, 114);
        Write(note, "Text", "轻点一件道具，看它的用处。");
        var number = 0;
        foreach (var item in Resources.Load<SpriteSheet>("UI/Items")!.Sprites)
        {
            // Six to a row, 118.5 apart: number 7 stands in column 1 and row 1, at 118.5 both
            // ways.
            var slot = Put("Control/Slot", slots, number % 6 * 118.5f, number / 6 * 118.5f);
            slot.Name = item.Name;
            slot.Part<Image>("Icon").Sprite = item;
            // Taken into a local for the click handler. number runs on to 24 after this loop, so a
            // handler that read goods[number] when clicked would be out of range.
            var name = goods[number];
            // Amounts below 100 that look mixed but are the same at each run: number 0 gives 31,
            // number 6 gives 283 % 100 = 83. The label stays empty for 1 or less.
            var count = (number * number * 7 + 31) % 100;
            Write(slot, "Count", count > 1 ? $"{count}" : "");
            slot.Get<Button>()!.OnClick.Add(() => Write(note, "Text", $"<color=#EDAA22>{name}</color>　共 {count} 件。\n收在行囊里，随时可用。"));
            number++;
        }
        // Goes on from the last item up to four full rows; after 15 pictures that makes 9 empty
        // slots.
        for (; number < 24; number++) Put("Control/Slot", slots, number % 6 * 118.5f, number / 6 * 118.5f).Transform.Find("Icon")!.Object.SetActive(false);
        Write(Put("Control/Button", page, 42, 894), "Text", "整理");
        var sell = Put("Control/Button", page, 258, 894);
        Write(sell, "Text", "出售");
        sell.Get<Button>()!.Interactable = false;
        Write(Put("Control/ButtonInk", page, 546, 891), "Text", "使用");
    }

    static void People(SceneObject page)
    {
        var view = Picture(page, "List", 42, 177, 738, 795, Sprite("Skin", "Well")).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        (view.Horizontal, view.Content) = (false, Place(view.Object, "Content", 0, 0, 714, 0));
        var column = view.Content.Object.Add<ColumnLayout>();
        (column.Spacing, column.Padding, column.ControlsWidth, column.ExpandsWidth) = (7.5f, new Vector4(12, 12, 6, 12), true, true);
        // Content starts with height 0 and grows to what its column of rows needs, which tells the
        // view how far it can scroll.
        view.Content.Object.Add<ContentFitter>().Vertical = Fit.Preferred;
        // A group apart from that of the tabs, so choosing a hero leaves the open tab alone.
        var group = view.Object.Add<ToggleGroup>();
        for (var i = 0; i < 15; i++)
        {
            // Fifteen rows from five heroes, each shown three times, with levels falling from 90
            // to 48.
            var (model, name, art) = heroes[i % heroes.Length];
            // The position does not matter here, as the column layout places the rows.
            var row = Put("Control/Row", view.Content.Object, 0, 0);
            row.Part<Image>("Icon").Sprite = Sprite("Portraits", model);
            Write(row, "Text", $"{name} · {art}");
            Write(row, "Value", $"{90 - i * 3} 级");
            row.Get<Toggle>()!.Group = group;
        }
        // Put on the page beside the content, so that it does not scroll away with the rows.
        view.VerticalBar = Put("Control/ScrollBar", page, 756, 186, 18, 777).Get<Scrollbar>();
    }

    void Settings(SceneObject window)
    {
        Text(window, "名字", 48, 126, 105, 63, 30);
        var name = Put("Control/Field", window, 165, 126, 489).Get<InputField>()!;
        Text(window, "去处", 48, 207, 105, 63, 30);
        var place = Put("Control/Dropdown", window, 165, 207, 330).Get<Dropdown>()!;
        place.AddOptions(["云栖墨台", "万兽渊", "落霞城"]);
        Text(window, "音乐", 48, 294, 105, 42, 30);
        var music = Put("Control/Slider", window, 165, 294, 375).Get<Slider>()!;
        var share = Text(window, "", 564, 294, 105, 42, 27);
        // Added before the value is set, so that setting 0.4 writes "40 %" into the empty label at
        // once.
        music.OnChanged.Add(v => share.Text = $"{v * 100:0} %");
        music.Value = 0.4f;
        Text(window, "画面", 48, 363, 105, 45, 30);
        var group = Place(window, "Finish", 165, 363, 495, 45).Object.Add<ToggleGroup>();
        for (var i = 0; i < 3; i++)
        {
            var choice = Put("Control/Choice", group.Object, i * 165, 0);
            Write(choice, "Text", ((string[])["素", "常", "精"])[i]);
            (choice.Get<Toggle>()!.Group, choice.Get<Toggle>()!.IsOn) = (group, i == 2);
        }
        Picture(window, "Rule", 45, 426, 612, 9, Sprite("Skin", "Rule"));
        SceneObject shake = Put("Control/Check", window, 48, 450), names = Put("Control/Check", window, 300, 450);
        Write(shake, "Text", "震动");
        Write(names, "Text", "显示名字");
        names.Get<Toggle>()!.IsOn = true;
        Write(Put("Control/Button", window, 48, 528), "Text", "还原");
        Write(Put("Control/ButtonInk", window, 432, 525), "Text", "保存");

        // The click must come before the typing, since letters go to the field that has the focus.
        Do("write a name", () => Hand.Click(name));
        Do("letter by letter", () => Hand.Type("墨客"));
        Check("it stands there", () => name.Text == "墨客");
        // Where a pixel is one unit of the page, 70 on a slider 375 wide adds about 0.19, enough
        // to lift 0.4 over the 0.5 that is checked.
        Do("turn the music up", () => Hand.Drag(music.Handle!, new Vector2(70, 0)));
        Check("it is louder", () => music.Value > 0.5f);
        Do("tick the box", () => Hand.Click(shake.Get<Toggle>()!.TargetGraphic!));
        Check("it is ticked", () => shake.Get<Toggle>()!.IsOn);
        Do("open the places", () => Hand.Click(place));
        // The second entry lies 129 page units below the middle of the closed control. The page is
        // 1080 high, so at a screen height of 720 this becomes 86 pixels. Subtracting goes down
        // because screen y grows upwards. A change to the height of the entries in the template
        // needs a new number here.
        Do("choose the second", () => Hand.Click(Hand.CenterOf(place) - new Vector2(0, 129 * Hand.Height / 1080f)));
        Check("it is chosen", () => place.Value == 1);
    }

    /// <summary>Skills on their discs, buffs on their seals.</summary>
    void Signs()
    {
        // Handed out in turn by number % 5, with no link to the skill itself.
        string[] rings = ["E8DFCB", "E0A024", "7A48B0", "2A2421", "C4361F"];
        var number = 0;
        foreach (var skill in Resources.Load<SpriteSheet>("UI/Skills")!.Sprites)
        {
            var disc = Put("Battle/Skill", Root, 900 + number % 6 * 108, 693 + number / 6 * 108);
            Write(disc, "Sign", "");
            // The picture lies over the disc and lets presses through to it.
            Picture(disc, "Icon", 18, 18, 57, 57, skill).TakesHits = false;
            disc.Part<Image>("Ring").Color = Color.Parse(rings[number % rings.Length]);
            number++;
        }
        number = 0;
        // Arguments are evaluated from left to right, and number++ yields the old value, so x and
        // y use the same number: the eighth seal, number 7, stands at x 900, y 981.
        foreach (var buff in Resources.Load<SpriteSheet>("UI/Buffs")!.Sprites)
            Picture(Root, buff.Name, 900 + number % 7 * 66, 915 + number++ / 7 * 66, 57, 57, buff);
        foreach (var (color, share, y) in ((string, float, float)[])[("4E7A58", 0.86f, 924), ("8E3326", 0.55f, 960), ("A98B4E", 0.3f, 996)])
        {
            var fill = Put("Control/Bar", Root, 1380, y, 210).Part<Image>("Fill");
            (fill.Color, fill.FillAmount) = (Color.Parse(color), share);
        }
    }

    /// <summary>What appears over the figures.</summary>
    void Marks()
    {
        Put("Battle/Cry", Root, 1689, 45);
        // The first tag keeps the template's name and colours and only gets its Steered mark; the
        // second is renamed and coloured as a foe.
        SceneObject own = Put("Battle/NameTag", Root, 1632, 630), foe = Put("Battle/NameTag", Root, 1782, 630);
        own.Transform.Find("Steered")!.Object.SetActive(true);
        Write(foe, "Name", "墨影狼");
        (foe.Part<Label>("Name").Color, foe.Part<Image>("Life/Fill").Color) = (Palette.Foe, Palette.FoeLife);
        Put("Battle/Number", Root, 1599, 705).Transform.LocalEulerAngles = new Vector3(0, 0, 6);
        (string Text, float Size, string Color, string Edge)[] numbers =
            [("7205", 40, "FFF9EA", "2A2421"), ("+860", 33, "1D8F78", "FBF3E2"), ("格挡", 33, "2A2421", "FBF3E2")];
        for (var i = 0; i < numbers.Length; i++)
        {
            // The boxes are 225 wide but only 114 apart, so neighbours overlap and longer texts
            // could run into each other.
            var label = Put("Battle/Number", Root, 1530 + i * 114, 780, 225).Part<Label>("Text");
            (label.Text, label.FontSize, label.Color, label.OutlineColor) =
                (numbers[i].Text, numbers[i].Size, Color.Parse(numbers[i].Color), Color.Parse(numbers[i].Edge));
        }
        var boss = Put("Battle/PlaceScroll", Root, 1794, 867);
        Put("Control/Seal", Root, 1644, 930, 72, 72);
        Write(boss, "Name", "万兽深渊");
    }
}
