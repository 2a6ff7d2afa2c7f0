/*
 * Builds the battle's buttons, clock and boss scroll out of bare scene objects and refreshes them
 * from the Stage. OnCreate lays everything out through Add, Place, Sheet and Text. The buttons
 * write to the Stage, and OnLateUpdate reads it back, so the labels also follow changes made
 * elsewhere. Only references to the parts are kept here, no battle state. Stage has to be assigned
 * before the first late update.
 */
namespace Gallery.Battles;

using System;
using System.Numerics;
using CommonUtility;
using Gallery.Interface;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Text;

/// <summary>Buttons for the flow of time, the clock, and the boss's life.</summary>
sealed class Controls : Script
{
    public Stage Stage = null!;

    Label clock = null!, bossName = null!, result = null!;
    SceneObject boss = null!;
    RectTransform bossLife = null!;

    public Button Pause { get; private set; } = null!;
    public Button Step { get; private set; } = null!;
    public Button Faster { get; private set; } = null!;

    protected override void OnCreate()
    {
        // The handlers read Stage when they are clicked, so OnCreate can run before the field is
        // set.
        Pause = Add("停", 122, () => Stage.IsPaused = !Stage.IsPaused);
        Step = Add("步", 74, () => Stage.Step());
        // Speed goes 1, 2, 4 and then back to 1.
        Faster = Add("倍", 26, () => Stage.Speed = Stage.Speed >= 4 ? 1 : Stage.Speed * 2);
        clock = Text(Place(Transform, Vector2.One, new(-26, -64), new(134, 22)), 16, TextAlign.MiddleRight);

        Image scroll = Sheet(Place(Transform, new(0.5f, 1), new(0, -12), new(504, 50)));
        boss = scroll.Object;
        bossName = Text(Place(boss.Transform, new(0, 1), new(20, -5), new(460, 22)), 19, TextAlign.MiddleLeft);
        RectTransform track = Place(boss.Transform, new(0.5f, 0), new(0, 9), new(464, 10));
        track.Object.Add<Image>().Color = Color.Parse("D8CBB0");
        bossLife = Place(track, new(0, 0.5f), default, new(464, 10));
        bossLife.Object.Add<Image>().Color = Color.Parse("9A4636");

        result = Text(Place(Transform, new(0.5f), new(0, 60), new(600, 160)), 110, TextAlign.MiddleCenter);
        (result.OutlineWidth, result.OutlineColor) = (6, Skin.Paper);
    }

    protected override void OnLateUpdate()
    {
        int seconds = (int)Stage.Seconds;
        // Pause outranks speed: after 125 seconds at double speed the clock reads "×2  02:05", but
        // while paused 停 stands in front.
        string speed = Stage.IsPaused ? "停" : Stage.Speed > 1 ? $"×{Stage.Speed:0}" : "";
        string time = $"{speed}  {seconds / 60:00}:{seconds % 60:00}";
        if (clock.Text != time) clock.Text = time;
        boss.SetActive(Stage.Boss.Exists());
        // ActiveSelf carries the answer of Exists from the line above; the pattern alone only
        // rules out null.
        if (Stage.Boss is { } b && boss.ActiveSelf)
        {
            // With 300 of 1200 life the share is 0.25, so the label says 25% and the bar is 116 of
            // 464 wide. A MaxHp of 0 counts as empty instead of being divided by.
            float share = b.MaxHp > 0 ? float.Clamp((float)b.Hp / b.MaxHp, 0, 1) : 0;
            bossName.Text = $"{b.Object.Name}   {share * 100:0}%";
            bossLife.SizeDelta = new(464 * share, 10);
        }
        // Null leaves the label blank while nothing is decided; whatever else isn't Success reads
        // as a defeat.
        result.Text = Stage.Result switch { null => "", DungeonResult.Success => "胜", _ => "败" };
        result.Color = Stage.Result == DungeonResult.Success ? Skin.Vermilion : Skin.Ink;
    }

    Button Add(string sign, float fromRight, Action act)
    {
        Image slip = Sheet(Place(Transform, Vector2.One, new(-fromRight, -18), new(38, 38)));
        Text(Place(slip.Transform, new(0.5f), default, new(38, 38)), 20, TextAlign.MiddleCenter).Text = sign;
        Button button = slip.Object.Add<Button>();
        button.OnClick.Add(act);
        return button;
    }

    static RectTransform Place(Transform parent, Vector2 anchor, Vector2 position, Vector2 size)
    {
        var place = (RectTransform)SceneObject.Create<RectTransform>("Part", parent).Transform;
        place.Place(anchor, position, size);
        return place;
    }

    static Image Sheet(RectTransform place)
    {
        Image sheet = place.Object.Add<Image>();
        (sheet.Sprite, sheet.Kind) = (Skin.Sheet(), ImageKind.Sliced);
        return sheet;
    }

    /// <summary>
    /// Labels take no hits, so a sign lying over its button doesn't catch the pointer itself.
    /// </summary>
    static Label Text(RectTransform place, float size, TextAlign align)
    {
        Label label = place.Object.Add<Label>();
        (label.FontSize, label.Align, label.Color, label.TakesHits, label.Wraps) = (size, align, Skin.Ink, false, false);
        return label;
    }
}
