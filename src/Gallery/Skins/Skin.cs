using System;
using System.Linq;
using System.Numerics;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Skins;

/// <summary>Every element of the game's own skin, in use.</summary>
public sealed class Skin : SheetScene
{
    static readonly (string Model, string Name, string Art)[] heroes =
        [("Guardian", "沈磐", "守"), ("BladeDancer", "裴惊鸿", "剑"), ("Lancer", "顾长川", "枪"), ("Scribe", "云笺", "笔"), ("Archer", "燕疏", "弓")];
    static readonly string[] goods = ["铜钱", "玉佩", "药葫芦", "手卷", "书信", "灵草", "丹药", "魂骨", "魂环", "长剑", "皮甲", "钥匙", "木箱", "锦囊", "馒头"];

    public override string Title => "纸与墨 · the interface's skin";

    protected override void Build()
    {
        base.Build();
        Bag(Window("行囊", 24, 22, 548, 676));
        Settings(Window("设置", 592, 22, 468, 424));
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
        SceneObject things = Place(window, "Goods", 0, 0, 548, 676).Object, people = Place(window, "People", 0, 0, 548, 676).Object;
        Goods(things);
        People(people);
        people.SetActive(false);
        var group = Place(window, "Tabs", 28, 84, 492, 36).Object.Add<ToggleGroup>();
        Toggle[] tabs = [.. ((string[])["道具", "名册"]).Select((name, i) =>
        {
            var tab = Put("Control/Tab", group.Object, i * 116, 0);
            Write(tab, "Text", name);
            var toggle = tab.Get<Toggle>()!;
            toggle.Group = group;
            return toggle;
        })];
        tabs[0].IsOn = true;
        tabs[0].OnChanged.Add(things.SetActive);
        tabs[1].OnChanged.Add(people.SetActive);

        Do("open the list of heroes", () => Hand.Click(tabs[1]));
        var third = people.AllInChildren<Toggle>(true)[2];
        Do("choose the third", () => Hand.Click(third));
        Check("he is chosen", () => third.IsOn);
        Do("turn the wheel", () => Hand.Wheel(third, -2));
        Do("go back to the items", () => Hand.Click(tabs[0]));
        var pill = things.Part<Button>("Slots/Pill");
        Do("ask what the pill does", () => Hand.Click(pill));
        Check("the note tells it", () => things.Part<Label>("Note/Text").Text.Contains("丹药", StringComparison.Ordinal));
    }

    void Goods(SceneObject page)
    {
        Picture(page, "Page", 28, 118, 492, 362, Sprite("Skin", "Well"));
        SceneObject slots = Place(page, "Slots", 42, 134, 464, 340).Object, note = Put("Control/Note", page, 28, 494, 492, 76);
        Write(note, "Text", "轻点一件道具，看它的用处。");
        var number = 0;
        foreach (var item in Resources.Load<SpriteSheet>("UI/Items")!.Sprites)
        {
            var slot = Put("Control/Slot", slots, number % 6 * 79, number / 6 * 79);
            slot.Name = item.Name;
            slot.Part<Image>("Icon").Sprite = item;
            var name = goods[number];
            var count = (number * number * 7 + 31) % 100;
            Write(slot, "Count", count > 1 ? $"{count}" : "");
            slot.Get<Button>()!.OnClick.Add(() => Write(note, "Text", $"<color=#EDAA22>{name}</color>　共 {count} 件。\n收在行囊里，随时可用。"));
            number++;
        }
        for (; number < 24; number++) Put("Control/Slot", slots, number % 6 * 79, number / 6 * 79).Transform.Find("Icon")!.Object.SetActive(false);
        Write(Put("Control/Button", page, 28, 596), "Text", "整理");
        var sell = Put("Control/Button", page, 172, 596);
        Write(sell, "Text", "出售");
        sell.Get<Button>()!.Interactable = false;
        Write(Put("Control/ButtonInk", page, 364, 594), "Text", "使用");
    }

    static void People(SceneObject page)
    {
        var view = Picture(page, "List", 28, 118, 492, 530, Sprite("Skin", "Well")).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        (view.Horizontal, view.Content) = (false, Place(view.Object, "Content", 0, 0, 476, 0));
        var column = view.Content.Object.Add<ColumnLayout>();
        (column.Spacing, column.Padding, column.ControlsWidth, column.ExpandsWidth) = (5, new Vector4(8, 8, 4, 8), true, true);
        view.Content.Object.Add<ContentFitter>().Vertical = Fit.Preferred;
        var group = view.Object.Add<ToggleGroup>();
        for (var i = 0; i < 15; i++)
        {
            var (model, name, art) = heroes[i % heroes.Length];
            var row = Put("Control/Row", view.Content.Object, 0, 0);
            row.Part<Image>("Icon").Sprite = Sprite("Portraits", model);
            Write(row, "Text", $"{name} · {art}");
            Write(row, "Value", $"{90 - i * 3} 级");
            row.Get<Toggle>()!.Group = group;
        }
        view.VerticalBar = Put("Control/ScrollBar", page, 504, 124, 12, 518).Get<Scrollbar>();
    }

    void Settings(SceneObject window)
    {
        Text(window, "名字", 32, 84, 70, 42, 20);
        var name = Put("Control/Field", window, 110, 84, 326).Get<InputField>()!;
        Text(window, "去处", 32, 138, 70, 42, 20);
        var place = Put("Control/Dropdown", window, 110, 138, 220).Get<Dropdown>()!;
        place.AddOptions(["云栖墨台", "万兽渊", "落霞城"]);
        Text(window, "音乐", 32, 196, 70, 28, 20);
        var music = Put("Control/Slider", window, 110, 196, 250).Get<Slider>()!;
        var share = Text(window, "", 376, 196, 70, 28, 18);
        music.OnChanged.Add(v => share.Text = $"{v * 100:0} %");
        music.Value = 0.4f;
        Text(window, "画面", 32, 242, 70, 30, 20);
        var group = Place(window, "Finish", 110, 242, 330, 30).Object.Add<ToggleGroup>();
        for (var i = 0; i < 3; i++)
        {
            var choice = Put("Control/Choice", group.Object, i * 110, 0);
            Write(choice, "Text", ((string[])["素", "常", "精"])[i]);
            (choice.Get<Toggle>()!.Group, choice.Get<Toggle>()!.IsOn) = (group, i == 2);
        }
        Picture(window, "Rule", 30, 284, 408, 6, Sprite("Skin", "Rule"));
        SceneObject shake = Put("Control/Check", window, 32, 300), names = Put("Control/Check", window, 200, 300);
        Write(shake, "Text", "震动");
        Write(names, "Text", "显示名字");
        names.Get<Toggle>()!.IsOn = true;
        Write(Put("Control/Button", window, 32, 352), "Text", "还原");
        Write(Put("Control/ButtonInk", window, 288, 350), "Text", "保存");

        Do("write a name", () => Hand.Click(name));
        Do("letter by letter", () => Hand.Type("墨客"));
        Check("it stands there", () => name.Text == "墨客");
        Do("turn the music up", () => Hand.Drag(music.Handle!, new Vector2(70, 0)));
        Check("it is louder", () => music.Value > 0.5f);
        Do("tick the box", () => Hand.Click(shake.Get<Toggle>()!.TargetGraphic!));
        Check("it is ticked", () => shake.Get<Toggle>()!.IsOn);
        Do("open the places", () => Hand.Click(place));
        Do("choose the second", () => Hand.Click(Hand.CenterOf(place) - new Vector2(0, 86 * Hand.Height / 720f)));
        Check("it is chosen", () => place.Value == 1);
    }

    /// <summary>Skills on their discs, buffs on their seals.</summary>
    void Signs()
    {
        string[] rings = ["E8DFCB", "E0A024", "7A48B0", "2A2421", "C4361F"];
        var number = 0;
        foreach (var skill in Resources.Load<SpriteSheet>("UI/Skills")!.Sprites)
        {
            var disc = Put("Battle/Skill", Root, 600 + number % 6 * 72, 462 + number / 6 * 72);
            Write(disc, "Sign", "");
            Picture(disc, "Icon", 12, 12, 38, 38, skill).TakesHits = false;
            disc.Part<Image>("Ring").Color = Color.Parse(rings[number % rings.Length]);
            number++;
        }
        number = 0;
        foreach (var buff in Resources.Load<SpriteSheet>("UI/Buffs")!.Sprites)
            Picture(Root, buff.Name, 600 + number % 7 * 44, 610 + number++ / 7 * 44, 38, 38, buff);
        foreach (var (color, share, y) in ((string, float, float)[])[("4E7A58", 0.86f, 616), ("8E3326", 0.55f, 640), ("A98B4E", 0.3f, 664)])
        {
            var fill = Put("Control/Bar", Root, 920, y, 140).Part<Image>("Fill");
            (fill.Color, fill.FillAmount) = (Color.Parse(color), share);
        }
    }

    /// <summary>What appears over the figures.</summary>
    void Marks()
    {
        Put("Battle/Cry", Root, 1126, 30);
        SceneObject own = Put("Battle/NameTag", Root, 1088, 420), foe = Put("Battle/NameTag", Root, 1188, 420);
        own.Transform.Find("Steered")!.Object.SetActive(true);
        Write(foe, "Name", "墨影狼");
        (foe.Part<Label>("Name").Color, foe.Part<Image>("Life/Fill").Color) = (Palette.Foe, Palette.FoeLife);
        Put("Battle/Number", Root, 1066, 470).Transform.LocalEulerAngles = new Vector3(0, 0, 6);
        (string Text, float Size, string Color, string Edge)[] numbers =
            [("7205", 27, "FFF9EA", "2A2421"), ("+860", 22, "1D8F78", "FBF3E2"), ("格挡", 22, "2A2421", "FBF3E2")];
        for (var i = 0; i < numbers.Length; i++)
        {
            var label = Put("Battle/Number", Root, 1020 + i * 76, 520, 150).Part<Label>("Text");
            (label.Text, label.FontSize, label.Color, label.OutlineColor) =
                (numbers[i].Text, numbers[i].Size, Color.Parse(numbers[i].Color), Color.Parse(numbers[i].Edge));
        }
        var boss = Put("Battle/PlaceScroll", Root, 1196, 578);
        Put("Control/Seal", Root, 1096, 620, 48, 48);
        Write(boss, "Name", "万兽深渊");
    }
}
