/*
 * Connects a ready-made battle layout to the Stage: its named children must exist when OnCreate
 * runs. OnCreate finds them, adds the Card, Disc and Drawn scripts and hooks up the handlers,
 * which act on the Stage. OnLateUpdate then copies the state of the battle back into clock, boss
 * scroll, cards and skills. The field front links the two directions: a click on a card sets it,
 * and the late update marks the hero at that place as steered and shows his skills.
 */
namespace Gallery.Battles;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Gallery.Skin;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Drawn = Gallery.Skin.Drawn;

/// <summary>What stands at the edges of the battle: the boss, the flow of time, the party and the skills of the hero in front.</summary>
sealed class Edges : Script
{
    const string Numerals = "壹贰叁肆伍陆柒捌玖拾";
    /// <summary>
    /// The order matters: ShowSkills fills the places from the front and keeps the last one for the
    /// soul skill.
    /// </summary>
    static readonly string[] discs = ["Skill1", "Skill2", "Skill3", "Soul"];
    static readonly Color ink = Color.Parse("2A2421"), vermilion = Color.Parse("C4361F");

    public Stage Stage = null!;
    public FightCamera View = null!;

    readonly Card[] cards = new Card[5];
    readonly Disc[] skills = new Disc[discs.Length];
    Drawn stick = null!;
    Label clock = null!, speed = null!;
    Image bossLife = null!;
    // Its place in the party.
    int front = 2;

    public Toggle Pause { get; private set; } = null!;
    public Button Step { get; private set; } = null!;
    public Toggle Faster { get; private set; } = null!;
    public Toggle Auto { get; private set; } = null!;
    public string PlaceName => Part<Label>("Place/Name").Text;
    public IEnumerable<string> Signs => skills.Select(static s => s.Sign);
    /// <summary>The first skill of the hero in front.</summary>
    public Disc First => skills[0];

    protected override void OnCreate()
    {
        Pause = Switch("Pause", on => Stage.IsPaused = on);
        Auto = Switch("Auto", on => Stage.Auto = on);
        // The toggle flips with each click, but speed has three stages. On the way from 2 to 4 the
        // click switches it off, so it is silently set on again; raising OnChanged here would
        // double the speed once more.
        Faster = Switch("Speed", _ =>
        {
            Stage.Speed = Stage.Speed >= 4 ? 1 : Stage.Speed * 2;
            Faster.SetSilently(Stage.Speed > 1);
        });
        Step = AddStep();
        (clock, speed, bossLife) = (Part<Label>("Clock"), Part<Label>("Speed/Sign"), Part<Image>("Boss/Life/Fill"));
        for (int i = 0; i < cards.Length; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and all cards would
            // set front to 5 once the loop is over.
            int place = i;
            SceneObject card = Transform.Find($"Team/Hero{i + 1}")!.Object;
            cards[i] = card.Add<Card>();
            card.Get<Button>()!.OnClick.Add(() => front = place);
        }
        for (int i = 0; i < discs.Length; i++) skills[i] = Transform.Find(discs[i])!.Object.Add<Disc>();
        stick = Transform.Find("Stick")!.Object.Add<Drawn>();
        Part<Button>("Attack").OnClick.Add(() => Stage.CastAll());
        // Comes last so that the step button made above gets its sound as well.
        foreach (Button button in Object.AllInChildren<Button>(true)) button.OnClick.Add(() => Stage.Voices.Play("UI_button"));
    }

    protected override void OnLateUpdate()
    {
        View.Way = stick.Way;
        int seconds = (int)Stage.Seconds;
        Write(clock, $"{seconds / 60:00}:{seconds % 60:00}");
        Write(speed, Stage.Speed > 1 ? $"×{Stage.Speed:0}" : "倍");
        // A single step pauses, too.
        if (Pause.IsOn != Stage.IsPaused) Pause.IsOn = Stage.IsPaused;
        // Wave 3 picks the third numeral, 叁. The clamp keeps the index inside the string: wave 0
        // shows 壹, and 12 shows 拾.
        Write(Part<Label>("Place/Level/Sign"), Numerals.Substring(Math.Clamp(Stage.Wave, 1, Numerals.Length) - 1, 1));
        ShowBoss();
        // Ends as the place of the last living hero in the order of the dictionary, or -1 if none
        // lives.
        int living = -1;
        bool fell = false;
        foreach (Fighter hero in Stage.Fighters.Values)
        {
            // Places count from 1, while front and cards count from 0; foes and heroes outside the
            // five places have no card.
            if (hero.IsFoe || hero.Place is < 1 or > 5) continue;
            hero.IsSteered = hero.Place - 1 == front;
            Card card = cards[hero.Place - 1];
            (card.Life, card.Energy, card.IsSteered) = (hero.MaxHp > 0 ? (float)hero.Hp / hero.MaxHp : 0, hero.Skills?[hero.Skills.Soul] ?? 0, hero.IsSteered);
            if (hero.IsSteered) ShowSkills(hero);
            if (!hero.IsDead) living = hero.Place - 1;
            else fell |= hero.IsSteered;
        }
        // Whoever led him leads another one.
        if (fell && living >= 0) front = living;
    }

    void ShowBoss()
    {
        SceneObject scroll = Transform.Find("Boss")!.Object;
        scroll.SetActive(Stage.Boss.Exists());
        if (!Stage.Boss.Exists()) return;
        // Max keeps a MaxHp of 0 from being a divisor; 450 of 600 gives 0.75 and "75%".
        float share = Math.Clamp((float)Stage.Boss.Hp / Math.Max(1, Stage.Boss.MaxHp), 0, 1);
        bossLife.FillAmount = share;
        Write(Part<Label>("Boss/Percent"), $"{share * 100:0}%");
        Write(Part<Label>("Boss/Layers"), "");
        Write(Part<Label>("Boss/Names/Name"), Stage.Boss.Object.Name);
    }

    /// <summary>
    /// Sorts the hero's skills onto the discs. The soul skill goes to the last one wherever it
    /// stands among the ids, the others fill the rest in order, and what no longer fits is left
    /// out. The hero must have Skills.
    /// </summary>
    void ShowSkills(Fighter hero)
    {
        int next = 0;
        string taken = "";
        foreach (int skill in hero.Skills!.Ids)
        {
            if (skill == hero.Skills.Soul) skills[^1].Show(Stage, hero, skill);
            else if (next < skills.Length - 1)
            {
                skills[next].Show(Stage, hero, skill, taken);
                // The sign is read after Show, and each later disc is told which signs are already
                // taken.
                taken += skills[next++].Sign;
            }
        }
    }

    /// <summary>
    /// Hooks act to a toggle of the layout, together with its sound and the colour of its sign.
    /// </summary>
    Toggle Switch(string name, Action<bool> act)
    {
        Toggle toggle = Part<Toggle>(name);
        Label sign = Part<Label>(name + "/Sign");
        toggle.OnChanged.Add(on =>
        {
            act(on);
            Stage.Voices.Play("UI_general_pitchonbox");
            // Reads the toggle again instead of using on, because act may have set it anew, as the
            // speed switch does.
            sign.Color = toggle.IsOn ? vermilion : ink;
        });
        return toggle;
    }

    Button AddStep()
    {
        SceneObject made = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/SmallButton")!, Transform);
        // The template is a toggle. That has to go at once, before the Button is added, so that
        // only one control answers a press.
        Objects.DestroyNow(made.Get<Toggle>());
        made.Transform.Find("On")!.Object.SetActive(false);
        ((RectTransform)made.Transform).Place(Vector2.One, new(-164, -18), new(38, 38));
        made.Transform.Find("Sign")!.Object.Get<Label>()!.Text = "步";
        Button button = made.Add<Button>();
        button.OnClick.Add(() => Stage.Step());
        return button;
    }

    /// <summary>
    /// Path and component must both exist, as nothing here checks for null.
    /// </summary>
    T Part<T>(string path) where T : Component => Transform.Find(path)!.Object.Get<T>()!;

    /// <summary>
    /// Leaves a label alone while its text is unchanged, since this is called every frame.
    /// </summary>
    static void Write(Label label, string text)
    {
        if (label.Text != text) label.Text = text;
    }
}
